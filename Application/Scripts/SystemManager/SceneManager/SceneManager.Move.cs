namespace Pelso.SystemManager;

public sealed partial class SceneManager
{
    /// <summary>
    /// Changes the screen. Taps are off from the call on; a second move waits for the first. When a step fails the player
    /// stays on the old screen, or gets a message and a way to the title where that is gone already.
    /// </summary>
    public static Task MoveTo(SceneType nextSceneType, ISceneArgs? nextSceneArgs)
    {
        var hold = ScreenTapManager.HoldTap();
        SleepManager.EnableSleep();
        ClearInterruptScene();
        return Manager.Move(nextSceneType, nextSceneArgs, hold);
    }

    async Task Move(SceneType nextSceneType, ISceneArgs? nextSceneArgs, IDisposable hold)
    {
        using var source = new CancellationTokenSource();
        var over = new TaskCompletionSource();
        var before = _moving;
        _moving = over.Task;
        var move = new SceneMove(this, nextSceneType, nextSceneArgs, source.Token);
        try
        {
            await before;
            await move.Run();
        }
        catch (Exception fault) when (move.IsOutdated)
        {
            // The player has closed the game or gone to the title, and the managers that a step still asked for are gone.
            throw new OperationCanceledException("the scene system has ended", fault);
        }
        catch (Exception fault)
        {
            await move.Undo();
            Log.Error($"move to {nextSceneType}", fault);
            hold.Dispose();
            // Under the curtain of a run there is nothing to stay on.
            await BootManager.ReportFailure(fault, canStay: !move.HasLeft && _currentFacilitator?.CanStay == true && !FadeResearchManager.IsIn);
            throw;
        }
        finally
        {
            source.Cancel();
            hold.Dispose();
            over.SetResult();
        }
    }

    /// <summary>One change of screen: the steps of the leaving and of the entering scene, interleaved.</summary>
    sealed class SceneMove(SceneManager manager, SceneType type, ISceneArgs? args, CancellationToken token)
    {
        int _era;
        SceneObject? _root;
        ISceneFacilitator? _next;

        /// <summary>The scene system has ended or started anew since; what is on the screen is not this move's.</summary>
        public bool IsOutdated => _era != manager._era;

        /// <summary>The old screen is gone.</summary>
        public bool HasLeft { get; private set; }

        public async Task Run()
        {
            // A move that has waited for its turn may find the program on its way back to the title.
            var current = manager._currentFacilitator ?? throw new OperationCanceledException("there is no scene to leave");
            _era = manager._era;
            var scene = manager.FindScene(type);
            MethodCompiler.CompileAround(scene.GetType());
            var next = _next = manager._nextFacilitator = scene.CreateFacilitator(args, _root = manager.CreateSceneRoot(type, "Scene"));
            await Step(current.BeforeSceneChange(token));
            await Step(next.Download(token));
            using (ResourceManager.HoldNowLoading())
            {
                await Step(next.Load(token));
                await Step(next.Init(token));
                await Step(Frames.Next(token));
            }
            HasLeft = true;
            await Step(current.End(token));
            await Step(Task.WhenAll(current.FadeOut(token), next.FadeIn(token), HeaderManager.OnChangeScene(type, next, token)));
            await Step(current.Unload(token));
            (manager._currentScene, manager._currentSceneArgs, manager._currentFacilitator) = (scene, args, next);
            manager._nextFacilitator = null;
            Log.Info($"scene {type}");
            StorageMenuManager.OnChangeScene(type);
            // The new scene may take long to start, and this flow would hold the old one until then.
            current = null;
            Garbage.Collect();
            await next.Start(token);
        }

        /// <summary>Takes away what was half built.</summary>
        public async Task Undo()
        {
            if (_next == null) _root?.Destroy();
            if (_next == null || manager._nextFacilitator != _next) return;
            manager._nextFacilitator = null;
            try { await _next.Unload(CancellationToken.None); }
            catch (Exception fault) { Log.Error($"unload {type}", fault); }
        }

        async Task Step(Task step)
        {
            await step;
            if (IsOutdated) throw new OperationCanceledException("the scene system has ended");
        }
    }
}
