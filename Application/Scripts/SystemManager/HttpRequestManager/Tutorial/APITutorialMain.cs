using Api.App.Classes.Tutorial;

namespace Pelso.SystemManager.HttpRequest.Tutorial;

/// <summary>Tells the server how far the first tutorial has come.</summary>
public static class APITutorialMain
{
    const string APIURL = "/api/tutorial/main";

    public sealed record Result;

    /// <summary>The current step is done.</summary>
    public static Task<Result> Request(CancellationToken cancellationToken)
    {
        var done = DomainModelManager.GetUserStatusModel().MainTutorialProgress;
        return Send(GetNextMainTutorialProgress(done), () => AdjustManager.SendTutorial(done), cancellationToken);
    }

    public static Task<Result> Request(CMainTutorialProgress progress, CancellationToken cancellationToken) => Send(progress, null, cancellationToken);

    public static CMainTutorialProgress GetNextMainTutorialProgress(CMainTutorialProgress mainTutorialProgress) =>
        Enum.GetValues<CMainTutorialProgress>().SkipWhile(step => step != mainTutorialProgress).ToList() is [_, var next, ..]
            ? next
            : throw new ArgumentException($"no step follows {mainTutorialProgress}", nameof(mainTutorialProgress));

    static async Task<Result> Send(CMainTutorialProgress progress, Action? report, CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<MainRequest, MainResponse>(APIURL, new() { MainTutorialProgress = (int)progress }, cancellationToken);
        report?.Invoke();
        await User.APIUserProfile.Apply(null, response.UUser, cancellationToken);
        return new();
    }
}
