namespace Pelso.SystemManager.HttpRequest.Tutorial;

/// <summary>For developers: names a step without having played the ones before it.</summary>
public static class APITutorialMainSkip
{
    public static Task Request(CMainTutorialProgress mainTutorialProgress, CancellationToken cancellationToken) =>
        APITutorialMain.Request(mainTutorialProgress, cancellationToken);
}
