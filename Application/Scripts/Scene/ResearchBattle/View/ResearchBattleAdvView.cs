/*
 * Plays one story scene from load to release and returns the favourite and bookmark marks as they
 * stand when it ends. TaskAdvPlay loads the scene while the screen is covered, uncovers it, starts
 * playback and waits frame by frame until the end callback has set a flag. The screen is covered
 * again before anything is released.
 */
using Pelso.CommonComponent.ResearchLog;
using Pelso.Scene.Adv;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Plays the closing episode. It begins and ends under the run's cover.</summary>
public sealed class ResearchBattleAdvView : CancellableView, IResearchLogView
{
    [Field] AdvController advController = null!;
    [Field] ResearchLogView _logView = null!;

    public ResearchLogView LogView => _logView;

    public void SetResearchLogOpenTask(Func<Task> open) => advController.ResearchLogOpenTask = open;

    public async Task<(bool IsFavorite, bool IsBookmark)> TaskAdvPlay(AdvScenarioId script, bool isAuto, (bool IsFavorite, bool IsBookmark) marks)
    {
        var hasEnded = false;
        advController.Object.SetActive(true);
        // Registered before the load, so the callback is in place however soon playback ends. It
        // only sets the flag that the wait below polls.
        advController.SetAdvEndTask(() =>
        {
            hasEnded = true;
            advController.SendResearchAdvChoice();
            return Task.CompletedTask;
        });
        AdvUtil.IsAdvAuto = isAuto;
        await TaskLoad(script);
        await FadeResearchManager.FadeOut(Token);
        advController.RegisterCommands();
        advController.SetFavorite(marks.IsFavorite);
        advController.SetBookMark(marks.IsBookmark);
        advController.AdvPlay();
        advController.ResumeAdvAuto();
        await Frames.Until(() => hasEnded, Token);
        // Read before ReleaseAll, so the result does not depend on what the release leaves behind.
        marks = (advController.GetFavorite(), advController.GetBookMark());
        await FadeResearchManager.FadeIn(Token);
        advController.ReleaseAll();
        advController.Object.SetActive(false);
        return marks;
    }

    async Task TaskLoad(AdvScenarioId script)
    {
        await Frames.Next(Token);
        advController.SetUpLibrary();
        AdvUtil.Scenario = script;
        await advController.InitializeResearchAdv();
        await advController.WaitLoadAsset();
    }
}
