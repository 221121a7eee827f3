/*
 * Runs the story viewer: Prepare fills the list, and each choice starts Play, which builds a
 * stage, loads the script and plays it in rounds until no resume index is left. A stage serves one
 * Play only; it is destroyed, and the list shown again, however the play ends.
 */
using Pelso.Scene.Debug;

namespace Pelso.Scene.Adv;

/// <summary>Plays the script that is picked in the viewer, on past its battles, and returns to the list.</summary>
public sealed class AdvStart(Roles roles) : PresenterBase(roles)
{
    readonly StoryViewerModel _model = roles.Model<StoryViewerModel>();
    readonly AdvScrollView advScrollView = roles.View<AdvScrollView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        advScrollView.Init(_model.Scripts, () => Play(advScrollView.SelectAssetName, advScrollView.IsResearch).Forget("a script in the viewer"));
        Bind(advScrollView.OnBack, DebugBootScene.ToNextScene, DialogButtonSEType.Cancel);
        SoundManager.Stop(SoundManager.PlayType.BGM);
        return Task.CompletedTask;
    }

    async Task Play(string name, bool isResearch)
    {
        var adv = _model.CreateStage();
        try
        {
            var (master, script) = await AdvUtil.LoadScript($"{PelsoPathGetter.ScenarioDataBasePath}{name}.asset", Token, adv.Object.Token);
            adv.NotViewScene = AdvUtil.IsAdvAuto = false;
            adv.SetAdvViewResumeCommandIndex(advScrollView.ResumeScenarioIndex);
            // The script is loaded once; after Release, a resume index other than 0 starts another
            // round with the same data.
            do
            {
                // Each round needs a source of its own, as a completed one cannot be reset.
                var ended = new TaskCompletionSource();
                adv.SetAdvEndTask(() => Task.FromResult(ended.TrySetResult()));
                adv.SetUpLibrary();
                adv.SetDataSets(master, script);
                await (isResearch ? adv.InitializeResearchAdv() : adv.InitializeAdv());
                await adv.WaitLoadAsset();
                adv.RegisterCommands();
                adv.AdvPlay();
                await ended.Task.WaitAsync(Token);
                // Completing the source can resume this method from inside the stage's own end
                // task, so a frame passes before the stage is released.
                await Frames.Next(Token);
                adv.Release();
            }
            while (adv.GetResumeCommandIndex() != 0);
        }
        finally
        {
            adv.Object.Destroy();
            advScrollView.SetActive(true);
        }
    }
}
