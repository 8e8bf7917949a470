declare module '@/navigation/routeParams' {
  interface RouteParams {
    PlanYourVisitDetails: { dailyChartData?: object; weeklyChartData?: object; yearlyChartData?: object };
  }
}

export {};
