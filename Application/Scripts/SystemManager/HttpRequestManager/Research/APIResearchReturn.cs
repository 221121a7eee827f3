using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Fetches the rest of an unfinished run.</summary>
public static class APIResearchReturn
{
    public static async Task<Result> Request(CancellationToken token)
    {
        if (await ResearchApi.Return.TrySend(token) is not ({ } answer, _)) return new(true, null);
        await new RunRows(null, answer.UResearchLog)
        {
            Places = answer.UResearchResearchPlace, Requests = answer.UResearchResearchRequest, Chaoskills = answer.UResearchChaoskill,
            Boxes = answer.UResearchEventItemBox, Effects = answer.UResearchActivatedSupportEffect,
        }.Rebuild(token);
        return new(false, RunRows.Run);
    }

    /// <param name="IsDifferentVersion">the run was begun under other rules and cannot go on</param>
    public sealed record Result(bool IsDifferentVersion, ResearchModel? ResearchModel);
}
