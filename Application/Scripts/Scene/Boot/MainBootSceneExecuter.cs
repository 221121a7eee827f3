using Pelso.Live2D;

namespace Pelso.Scene.Boot;

/// <summary>Boots the application when the first scene has been built, then removes itself.</summary>
public sealed class MainBootSceneExecuter : Component
{
    [Field] RequiredPrefab _requiredPrefab = null!;

    protected override void OnStart() => Run().Forget("boot");

    async Task Run()
    {
        var scenes = SceneInstanceCreater.CreateAllSceneList();
        // A reboot finds what the run before has left.
        FilmController.ReleaseAll();
        try
        {
            await BootManager.InitApplication(_requiredPrefab, scenes, scenes.First(static scene => scene.SceneType == SceneType.MainBoot), null, Object.Token);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            await BootManager.ReportFailure(fault, false);
            return;
        }
        SceneManager.MoveTo(SceneType.TitleTop, null).Forget("title");
        Object.Destroy();
    }
}
