using Pelso.Scene.Adv;
using Pelso.Scene.Dialog;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StoryBattle;

namespace Pelso.Scene.Story.StorySelect;

public sealed partial class StorySelectFacilitator
{
    bool _isChoosing;

    /// <summary>Starts the story, or says what opens it. Until that is over, no other row counts.</summary>
    public async Task Choose(StoryEntry story)
    {
        if (_isChoosing || SceneManager.IsMoving) return;
        _isChoosing = true;
        try
        {
            SoundManager.PlaySe(story.Obstacle == null ? DialogButtonSEType.Confirm : DialogButtonSEType.Tap);
            await (story.Obstacle is { } obstacle ? obstacle(Token) : Begin(story, Token));
        }
        finally
        {
            _isChoosing = false;
        }
    }

    async Task Begin(StoryEntry story, CancellationToken cancellationToken)
    {
        (Data.IsBattleSkip, Data.IsVoiceDL, AdvUtil.IsAdvAuto) = (false, true, false);
        if (!await StoryDownloadDialog(story.Script, cancellationToken)) return;
        AdvUtil.Scenario = AdvScenarioId.Of(story.Script);
        if (story.Model is StoryMainParagraphModel paragraph)
        {
            // The way back from the battle's deck leads to this chapter, also from the favourites.
            Data.MainChapterModel = paragraph.StoryMainChapterModel;
            Data.IsBattleSkip = await BattleSkipQuestion.Ask(paragraph, cancellationToken);
            if (paragraph.StoryMainBattleModel is { } battle && !Data.IsBattleSkip)
            {
                StoryBattleScene.ToNextScene(new(battle, Playback(), Playback()));
                return;
            }
        }
        SoundManager.Stop(SoundManager.PlayType.BGM);
        StoryAdvScene.ToNextScene(Playback());

        StoryAdvScene.SceneArgs Playback() => new() { ViewPresenterType = _viewPresenterType, StoryData = Data };
    }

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
        if (sizes.AllSize == sizes.VoiceIgnore) return true;
        var answer = await StoryDLDialog.Open(sizes, cancellationToken);
        Data.IsVoiceDL = answer.IsVoiceDL;
        return answer.MoveAdv;
    }

    static async Task<StoryDLDialog.DialogArgs> Measure(string path, CancellationToken cancellationToken)
    {
        using var hold = ScreenTapManager.HoldTap();
        using var unload = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            var (master, script) = await AdvUtil.LoadScript(path, cancellationToken, unload.Token);
            var (all, withoutVoices) = AdvUtil.GetStoryDLSize(script, master);
            return new(ResourceManager.GetDownloadSize(all), ResourceManager.GetDownloadSize(withoutVoices));
        }
        finally
        {
            unload.Cancel();
        }
    }
}
