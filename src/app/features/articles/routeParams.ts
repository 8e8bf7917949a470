declare module '@/navigation/routeParams' {
  interface RouteParams {
    LifestyleArticlesList: { exclusiveChannelId?: string | number };
    FashionArticlesList: { exclusiveChannelId?: string | number };
    ArticleDetails: { type: string; data: object };
  }
}

export {};
