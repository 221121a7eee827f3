namespace Api.App.Classes.Deck;

public static class DeckApi
{
    public static readonly ApiEndpoint<ResearchRequest, ResearchResponse> Research = new("/api/deck/research");
    public static readonly ApiEndpoint<BattleRequest, BattleResponse> Battle = new("/api/deck/battle");
    public static readonly ApiEndpoint<DearnessRequest, DearnessResponse> Dearness = new("/api/deck/dearness");
}
