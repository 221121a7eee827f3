using Pelso.Scene.Adv;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Story.StoryBattle;
using Pelso.Scene.Story.StorySelect;
using Pelso.SystemManager.HttpRequest.Story;

namespace Pelso.Scene.Story.StoryAdv;

/// <summary>A story out of the library: to its battle, or else reported, rewarded, and followed by the next or by the list.</summary>
public sealed class StoryAdvPresenterMain(Roles roles, StoryAdvScene.SceneArgs args) : StoryAdvPresenterBase(roles)
{
    PlayedStory _story = null!;

    protected override void AdvPrepare()
    {
        // From the developers' list of scenes nothing has been chosen.
        if (AdvUtil.Scenario == default) AdvUtil.Scenario = new(true, 1, 1, 0, 1);
        Adv.IsVoiceDL = args.StoryData.IsVoiceDL;
    }

    /// <summary>By now the library has sent its marks, which it does after this scene has been prepared.</summary>
    protected override void SetModelData()
    {
        _story = PlayedStory.Of(AdvUtil.Scenario);
        Adv.SetResumeCommandIndex(args.ResumeCommandIndex);
        Adv.SetFavorite(_story.IsFavorite);
        Adv.SetContinuousPlay(args.IsContinuous);
    }

    protected override async Task AdvEnd()
    {
        if (Adv.GetResumeCommandIndex() is not 0 and var battle)
        {
            // The rest is played by another visit, which begins with the mark that is stored.
            if (PlayedStory.ParagraphOf(AdvUtil.Scenario) is { } paragraph && paragraph.IsFavorite != Adv.GetFavorite())
                await APIStoryUpdateAll.AdvMainStoryUpdateRequest(paragraph, Adv.GetFavorite(), Token);
            ToBattle(battle);
            return;
        }
        await View.ShowGround();
        args.IsContinuous = Adv.GetContinuous();
        if (await _story.Report(Adv.GetFavorite(), Token) is { IsFirstTime: true } result)
        {
            var rewards = result.FirstReadRewardList.FindAll(static reward => reward.RewardType != CCommonRewardType.Album);
            await RewardGetDialog.Open(new(rewards, AdvUtil.IsAdvAuto, false, RewardGetDialog.TitleType.StoryReward), Token);
        }
        if (!await SetUpNextAdvScenario()) StorySelectScene.ToNextScene(args.ViewPresenterType, args.StoryData);
    }

    /// <summary>Without a battle to go to, the story goes on as if it had been skipped.</summary>
    void ToBattle(int resumeCommandIndex)
    {
        if (args is { StoryData.IsBattleSkip: false, BattleArgs: { } battle })
        {
            battle.AdvResumeCommandIndex = resumeCommandIndex;
            SceneManager.MoveTo(SceneType.StandardBattleIngame, battle).Forget("story battle");
            return;
        }
        args.ResumeCommandIndex = resumeCommandIndex;
        StoryAdvScene.ToNextScene(args);
    }

    /// <returns>whether a move has been asked for</returns>
    async Task<bool> SetUpNextAdvScenario()
    {
        if (args.ViewPresenterType == PresenterType.favStory || _story.Next() is not { } next) return false;
        var paragraph = PlayedStory.ParagraphOf(next);
        if (!args.IsContinuous && !await AskToContinue(paragraph?.HasBattle == true ? 50 : 49)) return false;
        AdvUtil.Scenario = next;
        var data = args.StoryData;
        if (paragraph != null)
        {
            (data.MainChapterModel, data.MainPartModel) = (paragraph.StoryMainChapterModel, DomainModelManager.GetStoryMainPartModel(paragraph.Part));
            data.IsBattleSkip = await BattleSkipQuestion.Ask(paragraph, Token);
        }
        if (paragraph?.StoryMainBattleModel is not { } battle) StoryAdvScene.ToNextScene(Following(args.IsContinuous));
        else if (data.IsBattleSkip) StoryAdvScene.ToNextScene(Following(false));
        else StoryBattleScene.ToNextScene(new(battle, Following(false), Following(false)));
        return true;

        StoryAdvScene.SceneArgs Following(bool isContinuous) =>
            new() { ViewPresenterType = args.ViewPresenterType, StoryData = data, IsContinuous = isContinuous };
    }

    async Task<bool> AskToContinue(int body) => await NormalDialog.Ask(NormalDialog.Title(25), NormalDialog.Body(body),
        [BotButton.Gray(NormalDialog.Button(2)), BotButton.Pink(NormalDialog.Button(1)).Tapping], Token) == 1;
}
