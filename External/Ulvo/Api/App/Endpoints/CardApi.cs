namespace Api.App.Classes.Card;

public static class CardApi
{
    public static readonly ApiEndpoint<SynthesisResponse> Synthesis = new("/api/card/synthesis");
    public static readonly ApiEndpoint<LevelUpRequest, LevelUpResponse> LevelUp = new("/api/card/levelup");
    public static readonly ApiEndpoint<EvolutionRequest, EvolutionResponse> Evolution = new("/api/card/evolution");
    public static readonly ApiEndpoint<TrainingRequest, TrainingResponse> Training = new("/api/card/training");
    public static readonly ApiEndpoint<ChangeFavoriteRequest, ChangeFavoriteResponse> ChangeFavorite = new("/api/card/changefavorite");
    public static readonly ApiEndpoint<ChangeLeaderRequest, ChangeLeaderResponse> ChangeLeader = new("/api/card/changeleader");
}
