/*
 * Sends the favorite and bookmark flags of an episode to the server, with one class and endpoint
 * for each of four episode kinds. The typed model parameter keeps an id from reaching the wrong
 * endpoint. None of the methods touches the model it is given.
 */
using Api.App.Classes.Episode;

namespace Pelso.SystemManager.HttpRequest.Episode;

public static class APIEpisodeUpdateChara
{
    /// <summary>
    /// Both flags go out on each call, so a caller that changes one must pass the present value of
    /// the other.
    /// </summary>
    public static Task Request(CharaEpModel charaEpModel, bool isFavorite, bool isBookmark, CancellationToken cancellationToken) =>
        EpisodeApi.UpdateChara.Call(new() { CharaEpId = charaEpModel.ID, IsFavorite = isFavorite, IsBookmark = isBookmark }, cancellationToken);
}

public static class APIEpisodeUpdateResearch
{
    public static Task Request(ResearchEpModel researchEpModel, bool isFavorite, bool isBookmark, CancellationToken cancellationToken) =>
        EpisodeApi.UpdateResearch.Call(new() { ResearchEpId = researchEpModel.ID, IsFavorite = isFavorite, IsBookmark = isBookmark }, cancellationToken);
}

public static class APIEpisodeUpdateResearchArea
{
    public static Task Request(AreaEpModel areaEpModel, bool isFavorite, bool isBookmark, CancellationToken cancellationToken) =>
        EpisodeApi.UpdateResearhArea.Call(new() { ResearchAreaEpId = areaEpModel.ID, IsFavorite = isFavorite, IsBookmark = isBookmark }, cancellationToken);
}

public static class APIEpisodeUpdateSupport
{
    public static Task Request(SupportEpModel supportEpModel, bool isFavorite, bool isBookmark, CancellationToken cancellationToken) =>
        EpisodeApi.UpdateSupport.Call(new() { SupportEpId = supportEpModel.ID, IsFavorite = isFavorite, IsBookmark = isBookmark }, cancellationToken);
}
