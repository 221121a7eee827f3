using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Adv;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StoryBattle;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest;

/// <summary>Steps on the deck screens.</summary>
public static class DeckWalk
{
    /// <summary>The deck that is on show.</summary>
    public static BattleDeckData Deck => Walk.All<BattleDeckView>()[0].ActivePanel.Deck!;

    public static long[] Stones => [.. Deck.GetAllChaostoneModel().Select(static slot => slot.ChaostoneNo)];

    /// <summary>As the library does for a paragraph with a battle.</summary>
    public static void EnterStoryBattle(long battleId)
    {
        var battle = DomainModelManager.GetStoryMainBattleModelById(battleId)!;
        var paragraph = DomainModelManager.GetStoryMainParagraphModel(battle.StoryMainParagraphId)!;
        AdvUtil.Scenario = AdvScenarioId.Of(paragraph.GetAdvScriptPath());
        var data = new StorySelectData { MainChapterModel = paragraph.StoryMainChapterModel, IsVoiceDL = true };
        StoryBattleScene.ToNextScene(new(battle, Story(), Story()));

        StoryAdvScene.SceneArgs Story() => new() { ViewPresenterType = PresenterType.mainStory, StoryData = data };
    }

    extension(Walk walk)
    {
        /// <summary>The player has heard neither guide to battles.</summary>
        public Task ForgetGuides()
        {
            const long Others = ~(1L << (int)CSubTutorialType.StoryBattle | 1L << (int)CSubTutorialType.StandardBattle);
            walk.Game.Arrange(static visit => visit.Player.User.SubTutorialFlags &= Others);
            ServerDataManager.GetUUser().SubTutorialFlags &= Others;
            return TutorialManager.SwitchToDownloadResource(default);
        }

        public async Task TapSlot(int col)
        {
            await walk.Until(static () => Walk.IsAtRest && DialogManager.Waiting.Count == 0, "see the deck");
            await walk.Wait(.5);
            await walk.Driver.Tap(Engine.Platform.Driver.Middle(Walk.All<BattleDeckView>()[0].ActivePanel.GetChaostone(col).Object));
        }
    }
}
