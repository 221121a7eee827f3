/*
 * Borrows another player's stone for a story battle, from the offers through sorting and details
 * to the start. Deck 6 is selected before the battle is entered, and the road expects it to be
 * empty. The two refusals are checked while the lent stone is in place, and an own stone then
 * makes the start possible.
 */
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.FriendChaostoneDetail;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.Dialog.SortFilterWithTab.RentalChaostone;
using static Pelso.Playtest.DeckWalk;

namespace Pelso.Playtest.Roads;

/// <summary>Another player's stone is looked at and borrowed; it cannot fight alone, and no second one can be borrowed.</summary>
sealed class BorrowingRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        LocalSaveManager.SetInt(nameof(PelsoLocalSaveKey.BattleDeckSelectedNo), 6);
        EnterStoryBattle(11);
        await walk.Dialog<RentalSelectDialog>();
        await walk.Tap("sortButton");
        await walk.Tap("sortParent/赤");
        await walk.Answer<SortFilterRentalChaostoneDialog>(1);
        await walk.Stop("by red", "感情の大きさ");
        await walk.Tap("orderTypeButton");
        await walk.Tap("chaostoneListButton");
        await walk.Dialog<ChaostoneListDialog>();
        await walk.Tap("rentalButton");
        await walk.Dialog<RentalSelectDialog>();
        await walk.Drag("grid", new(0, 200));
        await walk.Wait(2);
        await walk.Hold("Offer/iconButton", 1);
        await walk.Dialog<FriendChaostoneDetailDialog>();
        await walk.Tap("cardImageBtn");
        await walk.Back();
        await walk.Dialog<FriendChaostoneDetailDialog>();
        await walk.Back();
        await walk.Dialog<RentalSelectDialog>();
        await walk.Tap("Offer/button", 1);
        // A FriendId of -1 means that nothing is borrowed.
        await walk.Stop("borrowed", static () => Deck.FriendId != -1);

        await walk.Tap("startButton");
        await walk.Answer<TextDialogS>();
        await walk.TapSlot(3);
        await walk.Dialog<ChaostoneListDialog>();
        Walk.Expect(!walk.IsShown("rentalButton"));
        // The own stone must show another card than the one in slot 1, so the first stone with a
        // different CardId is taken.
        await walk.PickStone(DomainModelManager.AllChaostoneModelCollection.First(static stone => stone.CardId != Deck.GetChaostoneModel(1).CardId)
            .ChaostoneNo);
        await walk.Tap("startButton");
        await walk.Scene(SceneType.StoryAdv);
        // Neither slot may have been written to the stored deck, although the battle was started
        // with stones.
        Walk.Expect(DomainModelManager.GetBattleDeckModel(6) is { ChaostoneNo1: -1, ChaostoneNo3: -1 });
    });
}
