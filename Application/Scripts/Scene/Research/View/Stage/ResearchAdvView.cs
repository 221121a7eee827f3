using Pelso.Scene.Adv;

namespace Pelso.Scene.Research;

/// <summary>Plays an episode over the run screen. It begins and ends under the run's cover.</summary>
public sealed class ResearchAdvView : ResearchViewBase
{
    [Field] AdvController advController = null!;

    public void SetResearchLogOpenTask(Func<Task> open) => advController.ResearchLogOpenTask = open;

    /// <returns>the first option, for an episode without a choice</returns>
    public async Task<EpChoiceType> TaskAdvPlay(ResearchProgressUserData.DataAdv episode)
    {
        EpChoiceType? choice = null;
        Object.SetActive(true);
        advController.ChoiceSelectAct = taken => choice = taken == EpChoiceType.None ? EpChoiceType.Choice_1 : taken;
        advController.SetAdvEndTask(() =>
        {
            advController.SendResearchAdvChoice();
            return Task.CompletedTask;
        });

        // The cover lets taps through to the buttons of a script that has not started.
        using (ScreenTapManager.HoldTap())
        {
            await TaskLoad(episode);
            await FadeResearchManager.FadeOut(Token);
        }
        Play(episode);
        await Frames.Until(() => choice != null, Token);
        ResearchLogManager.DeleteResearchAdv();
        episode.SetFavoriteBookmark(advController.GetFavorite(), advController.GetBookMark());
        await FadeResearchManager.FadeIn(Token);
        episode.IsAuto |= AdvUtil.IsAdvAuto;
        advController.Release();
        Object.SetActive(false);
        return choice!.Value;
    }

    async Task TaskLoad(ResearchProgressUserData.DataAdv episode)
    {
        await Frames.Next(Token);
        advController.SetUpLibrary();
        AdvUtil.Scenario = new(false, episode.Param1, episode.Param2, episode.Param3, episode.Param4, episode.Param5);
        advController.SetTutorial(episode.IsTutorial);

        // The engine starts in the mode that this flag names, and would find that of the last story there.
        AdvUtil.IsAdvAuto = episode.IsAuto;
        await advController.InitializeResearchAdv();
        await advController.WaitLoadAsset();
    }

    void Play(ResearchProgressUserData.DataAdv episode)
    {
        advController.RegisterCommands();
        ResearchLogManager.CreateResearchAdv();
        if (episode.EpCardId > 0) ResearchLogManager.SetAdvStoryCardId(episode.EpCardId);
        if (episode.IsSetStoryNum) ResearchLogManager.SetAdvStoryNum(episode.StoryNum);
        advController.SetFavorite(episode.IsFavorite);
        advController.SetBookMark(episode.IsBookmark);
        advController.SetAutoChoiceSelect(episode.IsAuto ? episode.AutoChoiseType : EpChoiceType.None);
        advController.SetCardModel(episode.AdvCardModel);
        advController.SetResearchEpRewardInfo(episode.ChoiceRewardInfoResearchEp);
        advController.SetCharaEpRewardInfo(episode.ChoiceRewardInfoCharaEp);
        advController.SetSupportEpRewardInfo(episode.ChoiceRewardInfoSupportEp);
        advController.SetAreaEpRewardInfo(episode.ChoiceRewardInfoAreaEp);
        advController.AdvPlay();
    }
}
