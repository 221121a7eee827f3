/*
 * Playtest samples for the gacha screens and dialogs: the top page, the staging of a draw, its
 * result, replay, history and purchase. Each sample hands its base an opener, which moves to a
 * scene or opens a dialog, and Draws supplies the models, offers and card lists that the openers
 * use. Samples that need a particular state make it in Prepare, mostly through real draw requests,
 * and the opener then reads it back from the models. Pose brings the opened screen to the moment
 * to be shown. State made by a draw stays with the player, so Prepare first checks whether it is
 * already there.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Scene.Gasha;
using Pelso.Scene.Gasha.GashaHistory;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Gasha.GashaReplay;
using Pelso.Scene.Gasha.GashaTop;
using static Pelso.Playtest.Samples.Draws;

namespace Pelso.Playtest.Samples;

/// <summary>The gachas of the samples' date, and draws from them.</summary>
public static class Draws
{
    /// <summary>
    /// Looked up at each access rather than kept, so a sample asks for the model again after a
    /// draw. The ids 2 and 1 must exist at the samples' date, as the null-forgiving mark only
    /// silences the compiler.
    /// </summary>
    public static GashaModel Standard => DomainModelManager.GetGashaModel(2)!;
    public static GashaModel OfEvent => DomainModelManager.GetEventGashaModel(1)!;

    /// <summary>
    /// An unknown id passes here as null and fails only where the card is used.
    /// </summary>
    public static CardModel Card(long id) => DomainModelManager.GetCardModel(id)!;
    /// <summary>
    /// Builds the offer only; nothing is drawn until Request is called on it.
    /// </summary>
    public static GashaOffer Ten(GashaModel gasha) => Offer(gasha, CGashaLotteryType.TenShot);
    public static GashaOffer One(GashaModel gasha) => Offer(gasha, CGashaLotteryType.Single);

    /// <summary>Cards for the staging alone: nothing is drawn.</summary>
    public static void Stage(params long[] cards) => GashaIngameScene.ToNextScene(new()
    {
        RollType = cards.Length > 1 ? GashaRollType.EventTenShotRoll : GashaRollType.EventSingleRoll, GashaId = OfEvent.GashaId,
        Datas = GashaRollData.Of(OfEvent, cards.Select(static id => new SystemManager.HttpRequest.Gasha.APIGasha.ResultCardInfo(Card(id), true))),
    });

    /// <summary>
    /// The size decides both the ten-shot flag and which tickets are attached, so that flag and
    /// tickets cannot disagree. Free and paid tickets are looked up separately by the same lottery
    /// type.
    /// </summary>
    static GashaOffer Offer(GashaModel gasha, CGashaLotteryType size) => new(gasha, size == CGashaLotteryType.TenShot)
    {
        Ticket = gasha.GashaTicketModelCollection.Find(ticket => ticket.GashaLotteryType == size),
        PaidTicket = gasha.GashaTicketPaidModelCollection.Find(ticket => ticket.GashaLotteryType == size),
    };
}

sealed class GashaTopSample() : SceneSample<GashaTopScene>(static () => GashaTopScene.ToNextScene(Standard.GashaId));

/// <summary>More tickets than the header has room for at full size.</summary>
sealed class GashaTopHoardedSample() : SceneSample<GashaTopScene>(static () => GashaTopScene.ToNextScene(Standard.GashaId))
{
    public override Setup Setup => new(FirstPlayer.Hoarder);
}

sealed class GashaTopEventSample() : SceneSample<GashaTopScene>(static () => GashaTopScene.ToNextScene(OfEvent.GashaId));

/// <summary>
/// This and the next sample name their gacha by id, as Draws has no property for it.
/// </summary>
sealed class GashaTopStartDashSample() : SceneSample<GashaTopScene>(static () => GashaTopScene.ToNextScene(4));

sealed class GashaTopFreeSample() : SceneSample<GashaTopScene>(static () => GashaTopScene.ToNextScene(5));

/// <summary>The gauge is full, and the draw of the day is taken.</summary>
sealed class GashaTopFullGaugeSample() : SceneSample<GashaTopScene>(static () => GashaTopScene.ToNextScene(Standard.GashaId))
{
    /// <summary>
    /// The gauge is put one below the limit and the daily draw then fills it, so one request gives
    /// both halves of the state. The row must be in place before the request.
    /// </summary>
    public override async Task Prepare(Walk walk)
    {
        // The daily draw can be taken only once; if it is gone, the state was made before and a
        // second request must not follow.
        if (Standard.CanDiamondPaidDaily) return;
        walk.Game.Arrange(static visit => visit.Rows<UGasha>().Put(new UGasha { GashaId = Standard.GashaId, SSRGauge = CGashaSSRLimit.GashaSSRLimit - 1 }));
        await new GashaOffer(Standard, false, IsDaily: true).Request(default);
    }
}

/// <summary>From the tap on the phone on, with the dice that give this omen.</summary>
abstract class GashaOmenSample(int roll, params long[] cards) : SceneSample<GashaIngameScene>(() => Stage(cards))
{
    /// <summary>
    /// Opens the scene while reseeding the dice, so that the omen's roll comes out as the sample
    /// asks.
    /// </summary>
    public override async Task Open(Walk walk)
    {
        // Searches for the first seed whose first roll from 1 to 99 equals the wanted one. The
        // upper bound of Next is exclusive, so a roll of 100 would never match and First would
        // throw after trying the whole range.
        var seed = Enumerable.Range(0, int.MaxValue).First(seed => new Random(seed).Next(1, 100) == roll);
        // Started but not yet awaited, because the reseeding below has to run while the scene
        // opens.
        var opening = base.Open(walk);
        await walk.Until(() =>
        {
            // Seeded again at each check, since rolls made while the scene loads would move the
            // dice on. The last seeding falls on the check that finds the prompt, so the tap
            // starts from a fresh sequence.
            Dice.Seed(seed);
            return walk.IsShown("prompt");
        }, "hear the phone");
        // Failures of the opening surface here, after the prompt was seen; the tap waits until the
        // opening is complete.
        await opening;
        await walk.TapScreen();
    }

    public override Task Pose(Walk walk) => walk.Wait(3.2);
}

/// <summary>
/// Two cards, hence the ten-shot staging, with a roll of 60; the next two samples stage a single
/// card with 30 and 95.
/// </summary>
sealed class GashaDoorSample() : GashaOmenSample(60, 2, 4);

sealed class GashaDoorNightSample() : GashaOmenSample(30, 1);

sealed class GashaDoorMessageSample() : GashaOmenSample(95, 21);

sealed class GashaResultSingleSample() : SceneSample<GashaIngameScene>(static () => Stage(21))
{
    public override async Task Pose(Walk walk)
    {
        await Roads.GachaWalk.SkipDraw(walk);
        await walk.Wait(1);
    }
}

/// <summary>
/// Ten cards with 4 in it twice, so the result page shows a repeated card.
/// </summary>
sealed class GashaResultSample() : SceneSample<GashaIngameScene>(static () => Stage(4, 8, 2, 12, 21, 16, 20, 4, 24, 6))
{
    public override async Task Pose(Walk walk)
    {
        await Roads.GachaWalk.SkipDraw(walk);
        await walk.Wait(1);
    }
}

/// <summary>
/// Plays three cards in the order given and names the home screen as the place to go afterwards.
/// </summary>
sealed class GashaReplaySample() : SceneSample<GashaReplayScene>(static () =>
    GashaReplayScene.ToNextScene(new() { TargetCardModelList = [Card(5), Card(2), Card(4)], AfterPlaybackScene = SceneType.HomeTop }))
{
    public override Task Pose(Walk walk) => walk.Wait(3.5);
}

/// <summary>
/// Card 2 alone is given its conversion item and a true flag; the other nine entries get null and
/// false. The list is built by hand, so no draw is needed.
/// </summary>
sealed class GashaHistorySample() : SceneSample<GashaHistoryScene>(static () => GashaHistoryScene.ToNextScene(new()
{
    History = new(),
    Data = [.. ((long[])[4, 8, 2, 12, 21, 16, 20, 4, 24, 6]).Select(Card).Select(static card =>
        new GashaHistoryScene.GashaHistoryData(card, card.CardId == 2 ? DomainModelManager.GetItemModel(card.ConversionItemId) : null, card.CardId == 2))],
}));

sealed class GashaHistoryDialogSample() : DialogSample<GashaHistoryDialog>(static token => new GashaHistoryLog().GashaHistoryDialogOpen(token))
{
    /// <summary>
    /// A ten-shot on the standard gacha and a single on the event one give the log entries of both
    /// sizes and from both gachas. The ten-shot count serves as the sign that this was done before.
    /// </summary>
    public override async Task Prepare(Walk walk)
    {
        if (Standard.TenShotCount > 0) return;
        await Ten(Standard).Request(default);
        await One(OfEvent).Request(default);
    }
}

sealed class GashaHistoryDialogEmptySample() : DialogSample<GashaHistoryDialog>(static token => GashaHistoryDialog.Open(new([]), token));

/// <summary>
/// The question comes from the same offer a real purchase would use, and the event gacha's top page
/// is passed along as the sample to go with the dialog.
/// </summary>
sealed class GashaPurchaseSample()
    : DialogSample<PurchaseConfirmDialog>(static token => PurchaseConfirmDialog.Open(Ten(OfEvent).Question(), token), new GashaTopEventSample());

sealed class GashaPurchaseTicketSample() : DialogSample<PurchaseConfirmDialog>(static token => PurchaseConfirmDialog.Open(Ten(Standard).Question(), token));

/// <summary>
/// The question is written out by hand instead of coming from an offer, so the shortage does not
/// depend on the gacha's own data; only name and id are taken from the event.
/// </summary>
sealed class GashaPurchaseShortageSample()
    : DialogSample<PurchaseConfirmDialog>(static token =>
        PurchaseConfirmDialog.Open(new(true, false, 150_000, OfEvent.GashaName, 10, false) { GashaId = OfEvent.GashaId }, token));

sealed class GashaPurchasePaidShortageSample()
    : DialogSample<PurchaseConfirmDialog>(static token =>
        PurchaseConfirmDialog.Open(new(true, false, 5_000, OfEvent.GashaName, 1, true) { GashaId = OfEvent.GashaId }, token));

sealed class GashaBonusSample() : DialogSample<GashaBonusDialog>(static token => GashaBonusDialog.Open(new(OfEvent), token))
{
    /// <summary>
    /// Makes sure of at least one ten-shot on the event gacha, and draws nothing if there was one
    /// already.
    /// </summary>
    public override Task Prepare(Walk walk) => OfEvent.TenShotCount == 0 ? Ten(OfEvent).Request(default) : Task.CompletedTask;
}

/// <summary>
/// Takes the first bonus of the event gacha, which must therefore have at least one.
/// </summary>
sealed class GashaRewardSample() : DialogSample<RewardConfirmDialog>(static token => RewardConfirmDialog.Open(new(OfEvent.GetGashaBonusInfoList()[0]), token));

sealed class GashaPickUpSample() : DialogSample<PickUpDialog>(static token => PickUpDialog.Open(new(OfEvent.PickupCardModelCollection), token));

sealed class GashaPickUpEmptySample() : DialogSample<PickUpDialog>(static token => PickUpDialog.Open(new([]), token));

sealed class GashaCardDetailSample() : DialogSample<GashaCardDetailDialog>(static token => GashaCardDetailDialog.Open(new(Card(21)), token));

sealed class GashaCardDetailStoneSample() : DialogSample<GashaCardDetailDialog>(static token => GashaCardDetailDialog.Open(new(Card(21)), token))
{
    public override async Task Pose(Walk walk)
    {
        // The buttons are tapped one after another, each tap awaited, so the dialog ends with all
        // three changes applied.
        foreach (var button in (string[])["imageChangeButton", "animationChangeButton", "maxLevelCardBtn"]) await walk.Tap(button);
        await walk.Wait(1);
    }
}

sealed class GashaProfileSample : DialogSample<TorixProfileDialog>;

sealed class GashaDetailSample() : DialogSample<GashaDetailDialog>(static token => DialogManager.Open<GashaDetailDialog>(null, token), new GashaTopSample());

sealed class GashaProvisionRatioSample : DialogSample<GashaProvisionRatioDialog>;

/// <summary>A gacha without a gauge has no odds for a full one.</summary>
sealed class GashaRateSample() : DialogSample<Scene.Dialog.WebViewDialogL>(static token =>
    GashaPageDialogs.GashaRateDialogOpen(DomainModelManager.GetGashaModel(4)!, token));
