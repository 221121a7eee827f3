/*
 * Takes a chosen story from the tap to its playing. MoveStoryAdv first settles the download, then
 * goes to the story scene, or for a main paragraph with a battle asks about skipping it and may go
 * to the battle scene instead. The answers are written to Data, which travels along in the
 * arguments. Whichever way it ends, the list that was showing is told to accept choices again.
 */
using Pelso.Scene.Adv;
using Pelso.Scene.Dialog;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StoryBattle;

namespace Pelso.Scene.Story.StorySelect;

public sealed partial class StorySelectFacilitator
{
    /// <summary>Plays the story, or for a paragraph with a battle leads to its deck first. The list hears of it if the scene stays.</summary>
    public async Task MoveStoryAdv(StoryEntry story)
    {
        // Taken before the first wait, so that the reset reaches the list that was showing at the
        // tap, even if _nowPresenter has changed since.
        IStorySelectReset resetTarget = _nowPresenter!;
        try
        {
            // The download check reads the scenario too.
            AdvUtil.Scenario = AdvScenarioId.Of(story.Script);
            (Data.IsBattleSkip, Data.IsVoiceDL, AdvUtil.IsAdvAuto) = (false, true, false);
            // A refusal or a failed measurement ends here without a move; the finally block still
            // frees the list.
            if (!await StoryDownloadDialog(story.Script, Token)) return;
            if (story.Model is StoryMainParagraphModel { StoryMainBattleModel: { } battle } paragraph) await MoveStoryBattleDeck(paragraph, battle);
            else MoveAdvProcess();
            // Holds back the reset until the move is over, so that a second row cannot be chosen
            // during it.
            await Frames.Until(static () => !SceneManager.IsMoving, Token);
        }
        finally
        {
            resetTarget.ResetMove();
        }
    }

    async Task MoveStoryBattleDeck(StoryMainParagraphModel paragraph, StoryMainBattleModel battle)
    {
        // The way back from the deck leads to this chapter, also from the favourites.
        Data.MainChapterModel = paragraph.StoryMainChapterModel;
        Data.IsBattleSkip = await BattleSkipQuestion.Ask(paragraph, Token);
        // With the battle skipped, the paragraph plays like any other story; otherwise the battle
        // scene gets two sets of arguments.
        if (Data.IsBattleSkip) MoveAdvProcess();
        else StoryBattleScene.ToNextScene(new(battle, Playback(), Playback()));
    }

    void MoveAdvProcess()
    {
        SoundManager.Stop(SoundManager.PlayType.BGM);
        StoryAdvScene.ToNextScene(Playback());
    }

    /// <summary>
    /// Each call makes new arguments, but they share the one Data object, so later changes to the
    /// choices are seen through all of them.
    /// </summary>
    StoryAdvScene.SceneArgs Playback() => new() { ViewPresenterType = ViewPresenterType, StoryData = Data };

    /// <returns>whether the story is to be played</returns>
    async Task<bool> StoryDownloadDialog(string script, CancellationToken cancellationToken)
    {
        StoryDLDialog.DialogArgs sizes;
        try
        {
            sizes = await Measure(script, cancellationToken);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            await LoadFailure.Tell(error, cancellationToken);
            return false;
        }
        // Equal sizes mean that leaving out the voices would save nothing, so nobody is asked and
        // IsVoiceDL stays true as MoveStoryAdv set it.
        if (sizes.AllSize == sizes.VoiceIgnore) return true;
        var answer = await StoryDLDialog.Open(sizes, cancellationToken);
        Data.IsVoiceDL = answer.IsVoiceDL;
        return answer.MoveAdv;
    }

    static async Task<StoryDLDialog.DialogArgs> Measure(string path, CancellationToken cancellationToken)
    {
        using var hold = ScreenTapManager.HoldTap();
        // A source of its own for what the script loads: it ends with the caller's token, or
        // earlier, once the sizes are known.
        using var unload = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            var (master, script) = await AdvUtil.LoadScript(path, cancellationToken, unload.Token);
            var (all, withoutVoices) = AdvUtil.GetStoryDLSize(script, master);
            return new(ResourceManager.GetDownloadSize(all), ResourceManager.GetDownloadSize(withoutVoices));
        }
        finally
        {
            // Disposing a source does not cancel it, so this is done by hand, after success as
            // after failure.
            unload.Cancel();
        }
    }
}
