declare module '@/navigation/routeParams' {
  interface RouteParams {
    MovieDetails: { data: object; movies?: object[] };
    MovieDetailsTrailer: { trailerType?: string; trailerId?: string };
  }
}

export {};
