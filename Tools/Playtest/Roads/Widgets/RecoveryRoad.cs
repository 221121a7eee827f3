/*
 * Refills both kinds of points through their real dialogs and checks each result against counts
 * set beforehand. Refill arranges the player on the server's side, signs in and then goes through
 * four purchases on the same account, so each expects what the one before has left. A dialog's
 * Open is kept as a task and awaited only after the answers, because it ends with the dialog.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Playtest.Samples;
using Pelso.Rules;

namespace Pelso.Playtest.Roads;

/// <summary>Points are refilled with items and with diamonds, and once the server finds no room for them.</summary>
sealed class RecoveryRoad : Road
{
    const long SmallBattery = 2;

    public override void Go(PlayedGame game)
    {
        // The day's login bonus would change what is counted below.
        game.Play(static _ => Task.CompletedTask);
        Refill(game);
    }

    static void Refill(PlayedGame game) => game.Run(async walk =>
    {
        await walk.Boot();
        game.Arrange(static visit =>
        {
            var status = visit.Player.Status;
            (status.RPRecoveryDate, status.RPOverPt, status.BP, status.BPOverPt) = (visit.Now.AddDays(9), 0, 0, 0);
            (status.DiamondFree, status.DiamondPaid) = (45, 0);
            Stamina.AddRP(status, 20, visit.Now);
            // With every other item at zero, the two batteries are the only items that can be
            // used.
            foreach (var item in visit.Rows<UItem>()) item.Num = 0;
            visit.Rows<UItem>().FindOrAdd(new() { ItemId = SmallBattery }).Num = 2;
        });
        await walk.SignIn();
        var token = Backdrop.Create().Token;
        var status = DomainModelManager.GetUserStatusModel();

        var list = RecoveryItemListDialogRp.Open(token);
        await Choose<RecoveryItemListDialogRp>(walk);
        await walk.Answer<RecoveryDialogRp>(0);
        await Choose<RecoveryItemListDialogRp>(walk);
        // The count goes from one to two, which uses up both batteries: RP rises from 20 to 60, 20
        // for each.
        await walk.Tap("plusButton");
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        Walk.Expect((await list).IsExecuted && status.RP == 60 && DomainModelManager.GetItemModel(SmallBattery)!.Num == 0);

        list = RecoveryItemListDialogRp.Open(token);
        await Choose<RecoveryItemListDialogRp>(walk);
        await walk.Tap("transactionsLawButton");
        await walk.Answer<WebViewDialogW>();
        await walk.Tap("maxButton");
        // The server's RP grows behind the client's back after the maximum was chosen, so the
        // request no longer fits and must fail without taking a diamond.
        game.Arrange(static visit => Stamina.AddRP(visit.Player.Status, 1, visit.Now));
        await walk.Press(1);
        await walk.Answer<HttpRequestErrorDialog>();
        Walk.Expect(!(await list).IsExecuted && status.DiamondTotal == 45);

        list = RecoveryItemListDialogBp.Open(token);
        await Choose<RecoveryItemListDialogBp>(walk);
        await walk.Tap("maxButton");
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        // Two points cost 40 of the 45 diamonds, 20 each.
        Walk.Expect((await list).IsExecuted && status is { BP: 2, DiamondTotal: 5 });

        list = RecoveryItemListDialogBp.Open(token);
        await Choose<RecoveryItemListDialogBp>(walk);
        // The 5 diamonds left don't pay for one more point, so the dialog must close without a
        // refill.
        await walk.Stop("too few diamonds", "購入へ");
        await walk.Press(1);
        Walk.Expect(!(await list).IsExecuted);
    });

    /// <summary>The first entry that can be used.</summary>
    static async Task Choose<TList>(Walk walk) where TList : IDialog
    {
        await walk.Dialog<TList>();
        await walk.Drag("viewport", new(0, 120));
        await walk.Wait(1);
        // The last button of a panel is the one that uses it, and it is off where nothing can be
        // used. First throws if none is on.
        await walk.Tap(Walk.All<RecoveryItemListDialogPanel>().Select(static panel => panel.Object.GetComponentsInChildren<Button>().Last())
            .First(static button => button.Interactable).Object);
    }
}
