/*
 * Moves the first tutorial forward on the server. The Request without a step reads the current one
 * from the user status, works out its successor and passes it to the Request that sends a given
 * step; only then is the finished step reported to analytics.
 */
using Api.App.Classes.Tutorial;
using static Pelso.Definitions.CMainTutorialProgress;

namespace Pelso.SystemManager.HttpRequest.Tutorial;

/// <summary>Reports how far the first tutorial has come.</summary>
public static class APITutorialMain
{
    public sealed record Result;

    /// <summary>The current step is done.</summary>
    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        // Kept in a local because the status may have moved on after the call, while analytics
        // must get the step just finished and not the next.
        var done = DomainModelManager.GetUserStatusModel().MainTutorialProgress;
        var result = await Request(GetNextMainTutorialProgress(done), cancellationToken);
        AdjustManager.SendTutorial(done);
        return result;
    }

    /// <summary>
    /// Sends the step to arrive at, not the one that is done, and reports nothing to analytics.
    /// </summary>
    public static async Task<Result> Request(CMainTutorialProgress progress, CancellationToken cancellationToken)
    {
        await TutorialApi.Main.Call(new() { MainTutorialProgress = (int)progress }, cancellationToken);
        return new();
    }

    /// <summary>
    /// Picks the smallest defined value above the current one, so gaps between the numbers do no
    /// harm: with steps 10, 20 and 40, 20 leads to 40. The start and the end need their own arms
    /// ahead of the general one, as they are defined values too. The end and undefined numbers
    /// throw, which stops Request before anything is sent.
    /// </summary>
    public static CMainTutorialProgress GetNextMainTutorialProgress(CMainTutorialProgress mainTutorialProgress) => mainTutorialProgress switch
    {
        // The start is the first prologue already.
        TutorialStart => PrologueAdv2,
        TutorialEnd => throw new ArgumentException($"初回チュートリアルは既に終了しています mainTutorialProgress{mainTutorialProgress}"),
        _ when Enum.IsDefined(mainTutorialProgress) => Enum.GetValues<CMainTutorialProgress>().First(step => step > mainTutorialProgress),
        _ => throw new ArgumentException($"存在しない初回チュートリアルIDです mainTutorialProgress{mainTutorialProgress}"),
    };
}
