/*
 * Uses one recovery item, pages through the item log, and follows the first item of four more
 * shelves to the screen where it is used. The road needs a player who holds something on each of
 * these shelves, hence the Hoarder. UseFirst presses the use button and waits for nothing after
 * it, as the outcome differs: a dialog for recovery, another scene for the rest.
 */
using Pelso.Scene.InventoryList;
using Pelso.Scene.Item.ItemList;
using Pelso.Server.Books;

namespace Pelso.Playtest.Roads;

/// <summary>A recovery item is used on the spot, and the first thing of every other shelf leads to where it is used.</summary>
sealed class ItemsRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Hoarder);

    /// <summary>
    /// The lowest index among the visible rows tells how far the log is scrolled: 0 at the top,
    /// more below it.
    /// </summary>
    static int FirstRow => Walk.All<ListView>()[0].Shown.Min(static cell => cell.Index);

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var rp = DomainModelManager.GetUserStatusModel().RP;
        // The whole RP is spent first, so that there is something to recover and any RP above 0 at
        // the end must come from the item.
        await walk.Meanwhile( visit => visit.PayRP(rp));
        await walk.ByMenu("itemButton", SceneType.ItemList);
        var held = ItemShelves.Entries(ItemListView.InventoryListTabType.Recovery)[0];
        await UseFirst(walk);
        await walk.Dialog<RecoveryDialogRp>();
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        await walk.Settle("recovered");
        // The entry keeps the count it was made with, while its model has the present one: an
        // entry of 5 needs a model of 4.
        Walk.Expect(held.ItemModel!.Num == held.Num - 1 && DomainModelManager.GetUserStatusModel().RP > 0);

        await walk.Tap("getLogItemButton");
        await walk.Stop("log");
        await walk.Driver.Scroll(Screen.Size / 2, -8);
        await walk.Stop("scrolled", static () => FirstRow > 0);
        // The log was scrolled down before this, so row 0 in view shows that a new page starts at
        // its top.
        await walk.Tap("pageButtons.1");
        await walk.Stop("second page", static () => FirstRow == 0);

        (string Tab, SceneType Place)[] shelves =
        [
            ("strengthenItemButton", SceneType.TorixTop), ("dearnessItemButton", SceneType.DearnessTop),
            ("exchangeItemButton", SceneType.ExchangeList), ("otherItemButton", SceneType.GashaTop),
        ];
        foreach (var (tab, place) in shelves)
        {
            await walk.Tap(tab);
            await walk.Stop(tab);
            await UseFirst(walk);
            await walk.Scene(place);
            // The item has led away from the list, so it is opened again before the next tab can
            // be tapped.
            ItemListScene.ToNextScene();
            await walk.Scene(SceneType.ItemList);
        }
    });

    static async Task UseFirst(Walk walk)
    {
        await walk.Tap(Walk.All<ItemListItemPanel>()[0].Object);
        await walk.Answer<ItemListDetailDialog>(1);
    }
}
