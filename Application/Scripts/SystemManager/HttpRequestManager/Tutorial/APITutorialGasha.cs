/*
 * Runs the tutorial's card draw in two steps that must follow each other. APITutorialGasha draws,
 * stores the pending result in ServerDataManager and returns the cards for display; it may be
 * called again for another draw. APITutorialGashaFix then confirms the draw on the server, drops
 * the pending result and either tells the caller that a synthesis is needed or downloads the
 * cards' resources itself.
 */
using Api.App.Classes.Gasha;
using Api.App.Classes.Tutorial;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.SystemManager.HttpRequest.Tutorial;

/// <summary>Draws the first ten cards. They only wait on the server, and each call replaces them.</summary>
public static class APITutorialGasha
{
    public sealed record TutorialTmpCardInfo(CardModel CardModel, bool IsNew) : APIGasha.ResultCardInfo(CardModel, IsNew);

    public sealed record Result(List<TutorialTmpCardInfo> TutorialTmpCardInfoList);

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var gashaId = DomainModelManager.GetTutorialGashaModel().GashaId;
        // The progress goes with the draw itself, so no separate APITutorialMain report is made
        // for this step.
        var response = await GashaApi.Tutorial.Call(
            new() { GashaId = gashaId, MainTutorialProgress = (int)CMainTutorialProgress.GashaIngame }, cancellationToken);
        ServerDataManager.UpdateUTmpTutorialGashaResult(response.UTmpTutorialGashaResult);
        return new(APIGasha.CardsOf(response.CardList!).ConvertAll(static card => new TutorialTmpCardInfo(card.CardModel, card.IsNew)));
    }
}

/// <summary>Keeps the cards that wait.</summary>
public static class APITutorialGashaFix
{
    public sealed record Result(bool IsNeedSynthesis);

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        // The server confirms first. If this throws, the pending result below is not deleted and
        // the draw can still be confirmed.
        var response = await TutorialApi.FixGasha.Call(new() { MainTutorialProgress = (int)CMainTutorialProgress.ResearchDeck }, cancellationToken);
        ServerDataManager.DeleteUTmpTutorialGashaResult();
        // The synthesis fetches the cards' files itself.
        if (APIGasha.LeavesCopies(response.UpdateInfo)) return new(true);
        // Held until the method is left, also when the download throws.
        using var loading = ResourceManager.HoldNowLoading();
        // The background download is halted while the cards' files are fetched in the foreground,
        // and started again once they are here.
        ResourceManager.StopDownloadTutorialBack();
        await ResourceManager.DownloadTutorialCardResources(true, true, cancellationToken);
        ResourceManager.StartDownloadTutorialBack();
        return new(false);
    }
}
