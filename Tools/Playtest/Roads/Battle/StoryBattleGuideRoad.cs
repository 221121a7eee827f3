using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.Story.StoryBattle;

namespace Pelso.Playtest.Roads;

/// <summary>The first battle of the story: guided, with one lent stone, and on through the story and its staging to the end.</summary>
sealed class StoryBattleGuideRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.ForgetGuides();
        DeckWalk.EnterStoryBattle(8);
        await walk.Scene(SceneType.StoryBattle);
        await walk.HearGuideUntil(12);
        await walk.TapThroughGuide(DeckWalk.View.ActivePanel.GetChaostone(1).Object);
        await walk.HearGuideUntil(15);
        await walk.TapThroughGuide(Walk.All<RentalSelectDialogView>()[0].FirstPanel.Object);
        await walk.HearGuideUntil(30, 176, 18, 25, 27);
        Walk.Expect(DeckWalk.Deck is { IsExistOtherDataOnly: true, RentalChaostoneId: 81 });
        await walk.ReadGuideHelp();
        await walk.HearGuideUntil(32);
        await walk.TapScreen();
        await walk.Wait(2);
        walk.Picture("start");
        await walk.TapThroughGuide(Walk.All<StoryBattleMainCenterView>()[0].StartButton.Object);
        await walk.Scene(SceneType.StoryAdv);
        Walk.Expect(DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StoryBattle));
        await walk.ReadUntil(static () => SceneManager.CurrentSceneType == SceneType.StandardBattleIngame, "reach the battle");
        await walk.Scene(SceneType.StandardBattleIngame);
        await walk.SkipFight();
        await walk.Tap("next");
        await walk.Scene(SceneType.StoryAdv);
        await walk.ReadUntil(static () => DialogManager.Waiting.Count > 0 || SceneManager.CurrentSceneType != SceneType.StoryAdv, "read the story to its end");
    });
}
