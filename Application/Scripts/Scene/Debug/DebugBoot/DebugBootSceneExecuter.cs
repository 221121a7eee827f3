/*
 * Boots the program with the developers' scene added to the full scene list and passed as the boot
 * scene, then destroys its own object.
 */
using Pelso.Scene.Boot;

namespace Pelso.Scene.Debug;

/// <summary>Boots as the program does, but stays on the list of scenes.</summary>
public sealed class DebugBootSceneExecuter : Component
{
    [Field] RequiredPrefab _requiredPrefab = null!;

    protected override void OnStart() => Run().Forget("boot");

    async Task Run()
    {
        var bootScene = new DebugBootScene();
        try
        {
            await BootManager.InitApplication(_requiredPrefab, [.. SceneInstanceCreater.CreateAllSceneList(), bootScene], bootScene, null, Object.Token);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            // After a failure the object is kept; a cancellation is not reported.
            await BootManager.ReportFailure(fault, false);
            return;
        }
        Object.Destroy();
    }
}
