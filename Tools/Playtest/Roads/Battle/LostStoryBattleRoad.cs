/*
 * Drives one defeat from the chapter's shelf to the result screen and back. ToDeck makes the same
 * taps before the fight and after it, so its second call shows that the chapter's row still opens
 * the way to the deck. The pause of notifications is checked in the story and again once the
 * result is left.
 */
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>One weak stone loses a story's battle; its chapter comes back, and leads to the battle again.</summary>
sealed class LostStoryBattleRoad : Road
{
    /// <summary>
    /// Used twice: as the row that ToDeck taps and, padded to four digits, as the end of the
    /// script's name, so 3 gives AdvS01_0001_0001_0003.
    /// </summary>
    const int Paragraph = 3;

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        LocalSaveManager.SetInt(nameof(PelsoLocalSaveKey.BattleDeckSelectedNo), 6);
        StorySelectScene.ToNextScene(PresenterType.mainStory, new() { MainChapterModel = DomainModelManager.GetStoryMainChapterModel(2) });
        await ToDeck();
        await walk.Tap("chaostoneListButton");
        await walk.Dialog<ChaostoneListDialog>();
        // The lowest Score makes the loss expected below likely. At least one stone has to exist,
        // or there is no number to pick.
        await walk.PickStone(DomainModelManager.AllChaostoneModelCollection.MinBy(static stone => stone.Score)!.ChaostoneNo);
        await walk.Tap("startButton");
        await walk.Story($"AdvS01_0001_0001_{Paragraph:D4}");
        Walk.Expect(NotificationManager.IsPause);
        await walk.SkipStory();
        await walk.Scene(SceneType.StandardBattleIngame);
        await walk.SkipFight();
        Walk.Expect(FightWalk.Stamps is ["LOSE"]);
        await walk.Tap("next");
        Walk.Expect(!NotificationManager.IsPause);
        await ToDeck();

        async Task ToDeck()
        {
            await walk.Shelf<StorySelectMainStoryView>();
            await walk.Tap(walk.Row(Paragraph).Object);
            await walk.Answer<TextDialogS>();
            await walk.Dialog<RentalSelectDialog>();
        }
    });
}
