/*
 * Marks five stones on the sale screen, takes two out of the choice by locking one and lending
 * another, sells the remaining three, and then picks a stone in the list dialog. Cells, Icon and
 * Marked read the state from the icons, so they know just the part of the grid that is shown. The
 * stones owned before the sale are kept, to find out afterwards which are gone and what they
 * should have paid.
 */
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Torix.TorixChaostoneSell;

namespace Pelso.Playtest.Roads;

/// <summary>Stones are chosen, locked, lent and sold, and one of the rest is picked for a slot.</summary>
sealed class ChaostoneSaleRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        TorixChaostoneSellScene.ToNextScene();
        await walk.Scene(SceneType.TorixChaostoneSell);
        var before = SampleChaostones.All;
        for (var i = 0; i < 5; i++) await walk.Tap(Icon(i));
        await Mark(walk, 1, "lockBtn");
        // Index 1 has to hold a different stone by now, since the count of 3 below needs two
        // different stones to leave the five.
        await Mark(walk, 1, "rentalBtn");
        int[] marked = [.. Marked()];
        Walk.Expect(marked.Length == 3, "a locked and a lent stone to leave the choice");
        await walk.Tap("orderTypeButton");
        await walk.Stop("turned");
        // Marked sees shown cells only, so an empty result means that the chosen stones have moved
        // out of view. Turning back has to bring the same indexes again.
        Walk.Expect(!Marked().Any());
        await walk.Tap("orderTypeButton");
        await walk.Stop("turned back");
        Walk.Expect(Marked().SequenceEqual(marked), "the marks to follow their stones");

        var coins = DomainModelManager.GetUserStatusModel().Coin;
        await walk.Tap("sellButton");
        // Answer 0 leaves the stones unsold, so the dialog has to open a second time, where answer
        // 1 sells them.
        await walk.Answer<ChaostoneSellDialog>(0);
        await walk.Tap("sellButton");
        await walk.Answer<ChaostoneSellDialog>(1);
        await walk.Answer<TextDialogS>();
        var sold = before.FindAll(static stone => DomainModelManager.GetChaostoneModel(stone.ID) == null);
        Walk.Expect(sold.Count == 3 && DomainModelManager.GetUserStatusModel().Coin - coins == SellRewardInfo.GetRewardList(sold).Sum(static r => r.Coins));
        walk.Game.CheckBooks();

        // The dialog's task stays open while the walk works in it, and is awaited at the end for
        // the choice that was made.
        var picked = ChaostoneListDialog.Open(new() { IsRentalDisplay = true }, CancellationToken.None);
        await walk.Dialog<ChaostoneListDialog>();
        await walk.Hold("grid/iconButton");
        await walk.Tap("closeButton");
        await walk.Tap("grid/iconButton", 2);
        Walk.Expect(await picked is { IsCancel: false, IsNext: false, Chaostone: not null });
    });

    static IEnumerable<(int Index, TorixChaostoneSellIcon Icon)> Cells => Walk.All<IconGrid>()[0].Shown<TorixChaostoneSellIcon>();

    static SceneObject Icon(int index) => Cells.First(cell => cell.Index == index).Icon.Object;

    /// <summary>
    /// Sorted by index, so that two readings can be compared with SequenceEqual whatever order the
    /// cells come in.
    /// </summary>
    static IEnumerable<int> Marked() => Cells.Where(static cell => cell.Icon.Object.FindBelow("selected")!.IsActive).Select(static cell => cell.Index).Order();

    static async Task Mark(Walk walk, int index, string button)
    {
        await walk.Driver.Hold(Engine.Platform.Driver.Middle(Icon(index)));
        await walk.Dialog<ChaostoneDetailDialog>();
        await walk.Tap(button);
        // Lending asks for a confirmation and locking does not, so the answer is given for this
        // button alone.
        if (button == "rentalBtn") await walk.Answer<TextDialogM>(1);
        await walk.Tap("closeButton");
        await walk.Wait(1);
        await walk.Stop($"after {button}", static () => Walk.IsAtRest);
    }
}
