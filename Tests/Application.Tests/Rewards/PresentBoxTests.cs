/*
 * Tests the present box with an experienced player whose box is refilled by the tests that need
 * known contents. Fill changes the server's rows, Open and Filter drive the dialogs, and the
 * results are read from the shown texts or the client's models. Some tests skip the dialogs and
 * call the text helpers directly, for the route and the time left. Contents have to be arranged
 * before the box is opened, since the dialog shows what it fetched on opening.
 */
using Pelso.CommonComponent;
using Pelso.Engine.Interface;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.PresentBox;
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Server;
using Pelso.Server.Books;

namespace Pelso.Application.Tests.Rewards;

public sealed class PresentBoxTests : IDisposable
{
    readonly PlayedGame _game = new(new(FirstPlayer.Experienced));

    /// <summary>
    /// Read anew on each use, so it reflects the screen at that moment.
    /// </summary>
    static List<string> Texts => Walk.All<Text>().ConvertAll(static text => text.Value);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Pages_and_count_follow_a_receipt_and_a_filter_and_the_filter_is_kept() => _game.Play(async walk =>
    {
        // 52 presents need a second page, and receiving one leaves 51.
        Fill([Reward.Diamonds(1), Reward.Diamonds(2), .. Enumerable.Repeat(Reward.Coins(1), 50)]);
        await Open(walk);
        await walk.Tap("2");
        await walk.Tap("getButton");
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Stop("one less", static () => Texts.Contains("51/500件"));

        // No card is in the box, so a notice comes and then the filter again. Answering that
        // leaves the former list, whose second page button is still there.
        await Filter(walk, "カード");
        await walk.Answer<TextDialogM>();
        await walk.Answer<FilterDialog>();
        Assert.True(walk.IsShown("buttonList.1"));

        // One of the two diamonds was received above, so a single present is left and no second
        // page.
        await Filter(walk, "ダイヤ");
        await walk.Dialog<PresentBoxDialog>();
        Assert.Single(Walk.All<PresentBoxItemPresentView>());
        Assert.False(walk.IsShown("buttonList.1"));

        // Closes and reopens the box to show that the filter is kept. Receiving all then takes
        // only the remaining diamond: 51 becomes 50, and the coins stay.
        await walk.Answer<PresentBoxDialog>();
        await walk.Wait(1);
        await Open(walk);
        await walk.Press(1);
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Stop("only the diamonds are gone", static () => Texts.Contains("50/500件"));
    });

    [Fact]
    public void A_card_that_has_run_out_during_its_draw_gets_the_notice_and_no_error() => _game.Play(async walk =>
    {
        long number = 0;
        _game.Arrange(visit =>
        {
            // Expires one second before the visit's own time, so it is stored but can no longer be
            // received.
            PresentBox.Put(visit, CAllItemGetRouteType.PresentBox, Reward.Card(5), visit.Now.AddSeconds(-1));
            // The highest number is taken as that of the present just put in; the rows already
            // there have lower ones.
            number = visit.Rows<UPresentBoxContent>().Max(static present => present.PresentBoxContentNo);
        });
        // Calls the opening directly, since the test is about a present that runs out after it was
        // chosen.
        PresentBoxCommon.OpenPresentBox(number, static _ => { }, default);
        await walk.Dialog<TextDialogS>();
        Assert.Contains(string.Format(NormalDialog.Body(6), 1), Texts);
        await walk.Answer<TextDialogS>();
        await walk.Dialog<PresentBoxDialog>();
    });

    [Fact]
    public void What_there_is_no_room_for_keeps_nothing_else_from_coming() => _game.Play(async walk =>
    {
        // The item has to be one the player already holds, so that a full stack of MaxNum more
        // cannot fit.
        var full = DomainModelManager.AllItemModelCollection.First(static item => item.HasItem);
        // The coins come after a hundred presents that find no room, so they arrive only if those
        // do not hold up the rest.
        Fill([.. Enumerable.Repeat(Reward.Item(full.ID, full.MaxNum), 100), Reward.Coins(7)]);
        // Read before the receipt, because the model is updated by it.
        var coins = DomainModelManager.GetUserStatusModel().Coin;
        await Open(walk);
        await walk.Press(1);
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Answer<TextDialogS>();
        Assert.Equal(coins + 7, DomainModelManager.GetUserStatusModel().Coin);
    });

    [Fact]
    public void The_back_key_ends_a_release_and_leaves_the_box_open() => _game.Play(async walk =>
    {
        // One alone would be drawn first.
        Fill([Reward.Card(5), Reward.Card(5)]);
        await Open(walk);
        await walk.Press(1);
        // This notice comes before the cards are released; the back key is pressed once early in
        // the release and once after a longer wait.
        await walk.Answer<TextDialogS>();
        await walk.Wait(3);
        await walk.Back();
        await walk.Wait(12);
        await walk.Back();
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Dialog<PresentBoxDialog>();
    });

    [Fact]
    public void Every_route_has_a_text_and_names_what_it_came_from() => _game.Play(_ =>
    {
        // Taken from the world's own data so that the name can be looked up again through the
        // client's model.
        var counter = _game.Server.Game.World.Basic.MExchange![0];
        // Exchange and limited login routes get the counter's StringId, the others 2. That 2 is
        // what the gacha name and the login count below are expected to show.
        string TextOf(CAllItemGetRouteType route) => RouteText.OfPresent(route,
            route is CAllItemGetRouteType.Exchange or CAllItemGetRouteType.LoginBonusLimited ? counter.StringId : 2, "note");

        Assert.All(Enum.GetValues<CAllItemGetRouteType>(), route => Assert.NotEmpty(TextOf(route)));
        Assert.Contains(DomainModelManager.GetExchangeModel(counter.ExchangeId)!.ExchangeName, TextOf(CAllItemGetRouteType.Exchange));
        Assert.Contains(StringCategory.GashaName.Text("GashaName2"), TextOf(CAllItemGetRouteType.Gasha));
        Assert.Contains("2", TextOf(CAllItemGetRouteType.LoginBonusTotal));
        return Task.CompletedTask;
    });

    /// <summary>
    /// Units are cut off, not rounded: 47 hours give 1 day, and 86340 seconds, a minute short of a
    /// day, give 23 hours. Below a minute, and long after the end, the text is the same, so no
    /// negative time appears.
    /// </summary>
    [Fact]
    public void The_time_left_is_told_in_its_largest_whole_unit() => _game.Play(static _ =>
    {
        (double Seconds, string Text)[] cases = [(47 * 3600, "あと1日"), (86340, "あと23時間"), (3599, "あと59分"), (30, "まもなく期限"), (-90000, "まもなく期限")];
        // Measured from the last request's date, the same reference that the expected texts
        // assume, not from the machine's clock.
        foreach (var (seconds, text) in cases) Assert.Equal(text, PresentBoxCommon.GetLimitTime(HttpRequestManager.LastRequestDate.AddSeconds(seconds)));
        Assert.Equal("期限なし", PresentBoxCommon.GetLimitTime(Pelso.Rules.GameCalendar.Never));
        return Task.CompletedTask;
    });

    void Fill(Reward[] rewards) => _game.Arrange(visit =>
    {
        // ToList copies the rows first, because Remove changes the table that is being walked.
        foreach (var old in visit.Rows<UPresentBoxContent>().ToList()) PresentBox.Remove(visit, old, CPresentBoxLogType.Delete);
        foreach (var reward in rewards) PresentBox.Put(visit, CAllItemGetRouteType.PresentBox, reward);
    });

    /// <summary>
    /// Returns once the box is shown. The opening task runs on until the box is closed, so awaiting
    /// it here would block the caller.
    /// </summary>
    static Task Open(Walk walk)
    {
        PresentBoxDialog.OpenPresent(null, default).Forget();
        return walk.Dialog<PresentBoxDialog>();
    }

    /// <summary>
    /// Ends with the filter confirmed and leaves what follows to the caller: the box if something
    /// matches, a notice if nothing does.
    /// </summary>
    static async Task Filter(Walk walk, string kind)
    {
        await walk.Tap("filterButton");
        await walk.Dialog<FilterDialog>();
        await walk.Tap(kind);
        await walk.Answer<FilterDialog>(1);
    }
}
