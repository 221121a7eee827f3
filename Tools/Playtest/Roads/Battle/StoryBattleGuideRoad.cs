/*
 * Walks a beginner from the chapter's shelf through two scripts, the guided deck screen, the fight
 * and the closing story. On the deck screen the steps alternate between hearing the guide up to a
 * numbered point and tapping the control for that point, so their order has to follow the guide's
 * own. The paragraph model fetched at the start is read again at the end, to see that the story
 * now counts as read.
 */
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.Story.StoryBattle;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>A beginner reads chapter 1 through its battle, which is guided and fought with one lent stone, and is offered what follows.</summary>
sealed class StoryBattleGuideRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.ForgetGuides(knowsOthers: true);
        var paragraph = DomainModelManager.GetStoryMainParagraphModel(8)!;
        StorySelectScene.ToNextScene(PresenterType.mainStory, new() { MainChapterModel = paragraph.StoryMainChapterModel });
        await walk.Shelf<StorySelectMainStoryView>();
        await walk.Tap(walk.Row(1).Object);
        // Both scripts end in a dialog, and answer 1 leads on: from the first script to the
        // second, and from the second to the battle's deck.
        foreach (var script in (string[])["AdvS01_0001_0001_0001", "AdvS01_0001_0001_0002"])
        {
            await walk.Story(script);
            await walk.SkipStory();
            await walk.Answer<TextDialogS>(1);
        }
        await walk.Scene(SceneType.StoryBattle);
        await walk.HearGuideUntil(12);
        await walk.TapThroughGuide(DeckWalk.View.ActivePanel.GetChaostone(1).Object);
        await walk.HearGuideUntil(15);
        await walk.TapThroughGuide(Walk.All<RentalSelectDialogView>()[0].FirstPanel.Object);
        await walk.HearGuideUntil(30, 176, 18, 25, 27);
        // Checked before the start button is pressed, so that the fight is known to use the lent
        // stone with id 81.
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
        // The story can end with a dialog or with a change of scene, so either one stops the
        // reading. Waiting for just one of them would miss the other ending.
        await walk.ReadUntil(static () => DialogManager.Waiting.Count > 0 || SceneManager.CurrentSceneType != SceneType.StoryAdv, "read the story to its end");
        await walk.Stop("read");
        Walk.Expect(paragraph.ReadState == CReadState.Read);
    });
}
