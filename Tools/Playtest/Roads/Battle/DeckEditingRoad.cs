/*
 * Edits the decks of the hero menu and follows one of them into a battle. The local functions Page
 * and Pick carry out the paging and the choice of stones, and read the screen through DeckWalk's
 * View, Deck and Stones. Deck 5 is the last one paged to, so it is the one filled, rearranged and
 * renamed, and later expected beside the battles. No save control is pressed: changing the scene
 * must store the deck, which is why the stored data are checked after it.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog.BattleLinkSkill;
using Pelso.Scene.Dialog.BattleRecommend;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.DeckNameChange;
using Pelso.Scene.StandardBattle.StandardBattleLevel;
using Pelso.Scene.Torix.TorixBattleDeck;
using static Pelso.Playtest.DeckWalk;

namespace Pelso.Playtest.Roads;

/// <summary>The decks of the hero menu: paged in every way, filled, rearranged, renamed, saved by leaving, and taken into a battle.</summary>
sealed class DeckEditingRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        TorixBattleDeckScene.ToNextScene();
        await walk.Scene(SceneType.TorixBattleDeck);
        await Page(walk.Tap("previousButton"), 6);
        await Page(walk.Tap("DeckTab3"), 3);
        await Page(walk.Drag("loopScrollRect", new(-300, 0)), 4);
        await Page(walk.Driver.Scroll(Screen.Size / 2, -1), 5);
        await Page(walk.Tap("DeckTab2"), 2);
        await Page(walk.Tap("nextButton"), 3);
        await Page(walk.Tap("DeckTab5"), 5);

        await walk.Tap("autoButton");
        await walk.Tap("青");
        await walk.Answer<BattleRecommendDialog>(1);
        await walk.Stop("filled", static () => !Stones.Contains(-1));
        // The effect has to be seen before its end is awaited; a wait for none alone could pass
        // before it had begun.
        await walk.Until(static () => Walk.All<BattleDeckPlayEffect>().Count == 1, "see what the skills add");
        await walk.Until(static () => Walk.All<BattleDeckPlayEffect>().Count == 0, "see it go");
        var filled = Stones;
        // With a, b, c, d in the slots, picking a for slot 4 swaps it with d and gives d, b, c, a.
        // Picking b for slot 2, where it already lies, takes it out and leaves d, -1, c, a.
        await Pick(4, filled[0]);
        await Pick(2, filled[1]);
        Walk.Expect(Stones.SequenceEqual([filled[3], -1, filled[2], filled[0]]));

        var stone = Engine.Platform.Driver.Middle(DeckWalk.View.ActivePanel.GetChaostone(3).Object);
        await walk.Driver.HoldUntil(stone, Walk.IsOpen<ChaostoneDetailDialog>);
        await walk.Dialog<ChaostoneDetailDialog>();
        await walk.Back();
        await walk.Tap("linkSkillButton");
        await walk.Answer<BattleLinkSkillDialog>();
        await walk.Tap("nameButton");
        await walk.Tap("focusButton");
        Walk.Expect(Engine.Events.EventSystem.Current!.Selected?.Name == "inputField");
        // The name begins with an unclosed bold tag, and the checks below expect the same
        // characters, tag included, both in the stored deck and on the screen.
        await walk.Fill("inputField", "<b>青い三人");
        await walk.Answer<DeckNameChangeDialog>(1);
        await walk.Stop("edited");

        StandardBattleLevelScene.ToNextScene();
        await walk.Scene(SceneType.StandardBattleLevel);
        Walk.Expect(BattleDeckControl.SelectedDeck is { DeckNo: 5, DeckName: "<b>青い三人", ChaostoneNo2: -1 } saved && saved.ChaostoneNo4 == filled[0]);
        Walk.Expect(walk.IsShown("<b>青い三人"), "the deck that was left to be the one beside the battles");
        walk.Game.CheckBooks();

        await walk.Tap("selectButton", 1);
        await walk.Scene(SceneType.StandardBattleDeck);
        Walk.Expect(Deck.DeckNo == 5);
        await walk.Tap("startButton");
        await walk.SkipFight();
        await walk.PassRewards();
        await walk.Tap("next");
        await walk.Scene(SceneType.StandardBattleLevel);

        // The gesture has already begun when it is passed in, so each Page must be awaited before
        // the next one is written. The deck number, the panel's place within 1 of the strip's, and
        // the lit tab must all agree.
        async Task Page(Task gesture, int deckNo)
        {
            await gesture;
            await walk.Wait(1.5);
            var view = DeckWalk.View;
            Walk.Expect(Deck.DeckNo == deckNo && Math.Abs(view.ActivePanel.Transform.Position.X - view.Strip.Position.X) < 1, $"deck {deckNo} in the middle");
            Walk.Expect(walk.Driver.Find($"DeckTab{deckNo}")!.GetComponent<OskorToggle>()!.IsOn);
        }

        // Slots count from 1, as in ChaostoneNo1. A stone that is already in the deck is moved or
        // taken out by being picked.
        async Task Pick(int col, long chaostoneNo)
        {
            await walk.TapSlot(col);
            await walk.Dialog<ChaostoneListDialog>();
            await walk.PickStone(chaostoneNo);
        }
    });
}
