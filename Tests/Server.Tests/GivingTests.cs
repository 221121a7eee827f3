/*
 * Checks how rewards are given, stored in the present box, collected and paid for. Most tests work
 * on the player directly through `Arrange` or `Look` with `visit.Give`, `visit.Pay` or
 * `PresentBox.Put`. A following call then shows what the device is told, and `UserApi.Comment`
 * with an empty request serves just to fetch those pending changes.
 */
using Api.App.Classes.PresentBoxContent;
using Api.App.Classes.User;
using static Pelso.Definitions.CCommonRewardType;

namespace Pelso.Server.Tests;

public sealed class GivingTests : IDisposable
{
    const long Notebook = 31;

    /// <summary>
    /// Where the rewards come from; the log and the presents must repeat it as route 501 and option
    /// 77.
    /// </summary>
    static readonly Source Counter = new(CAllItemGetRouteType.Exchange, 77);

    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public void Every_kind_of_reward_reaches_the_device_and_the_log()
    {
        var world = _device.Server.Game.World;
        // Adds an album and a BGM under new ids, so that the player cannot own them yet.
        world.Low.MAlbum!.Add(new() { AlbumId = 900 });
        world.Low.MBGM!.Add(new() { BGMId = 900 });
        var low = world.Low;
        Reward[] rewards =
        [
            new(DiamondFree, 0, 1), new(Coin, 0, 2), new(DiamondPaid, 0, 3), new(Item, 1, 4), new(DearnessItem, 2, 5), new(GashaTicket, 1, 6),
                new(Sticker, 1, 7),
            new(GashaPt, 2, 8), new(GashaTicketPaid, low.MGashaTicketPaid![0].GashaTicketPaidId, 9), new(Honor, 2, 1), new(BGM, 900, 1), new(Album, 900, 1),
            new(Voice, low.MVoice!.First(static voice => voice.VoiceGetOptionNum > 1).VoiceId, 1), new(BG, low.MBg![^1].BgGroupId, 1),
            new(CostumeLive2D, 101, 1), new(CostumeSD, 102, 1), new(CostumeSuit, 103, 1), new(DearnessStory, low.MDearnessStory![0].DearnessStoryId, 1),
            new(ClassStory, low.MClassStory![0].ClassStoryId, 1), new(LimeMessage, low.MLimeMessage![1].LimeMessageId, 1), new(EventStory, 101, 1),
                new(Card, 1, 1),
        ];
        // The list must hold each reward type exactly once, so a type added to the enum fails here
        // until it gets a row.
        Assert.Equal(Enum.GetValues<CCommonRewardType>().Order(), rewards.Select(static reward => reward.Type).Order());
        foreach (var reward in rewards)
        {
            _device.Arrange(visit => visit.Give(Counter, reward));
            var changes = _device.Call(UserApi.Comment, new()).UpdateInfo!.RewardUpdate!;
            // Asks for at least one filled list in the update, whichever table the reward belongs
            // to.
            Assert.True(Players.RowLists.Of(typeof(RewardUpdate)).Any(list => list.Member.GetValue(changes) is System.Collections.IList { Count: > 0 }),
                $"{reward}");
        }
        var log = _device.Look(static visit => visit.Rows<UAllItemGetLog>().Where(static row => row.RouteType != (int)CAllItemGetRouteType.StoryMain).ToList());
        // Gacha points have no picture to be logged with.
        Assert.Equal((rewards.Length - 1, 501, 77L), (log.Count, log[^1].RouteType, log[^1].RouteOptionId));
    }

    [Fact]
    public void What_does_not_fit_waits_in_the_box_until_there_is_room()
    {
        var room = _device.Look(static visit => visit.RoomFor(Reward.Item(Notebook, 1)));
        // Asks for five more than fit. `IsOver` is true for the whole gift although the coin fits.
        Assert.True(_device.Look(visit => visit.Give(Counter, Reward.Item(Notebook, room + 5), Reward.Coins(1))).IsOver);
        var present = _device.Call(PresentBoxContentApi.List).UPresentBoxContent!.Last();
        Assert.Equal((5, 501, 77L), (present.Num, present.RouteType, present.RouteOptionId));
        var full = _device.Call(PresentBoxContentApi.Get, Presents(present.PresentBoxContentNo));
        // With no room the present stays: one unreceived, nothing handed out, and the told count
        // equals the length of the list.
        Assert.Equal((1, 0, full.UPresentBoxContent!.Count),
            (full.UnreceivedCount, full.RewardList!.ItemEventInfo!.Count, full.UpdateInfo!.RewardUpdate!.PresentBoxContentCount));

        _device.Arrange(static visit => visit.Pay(Reward.Item(Notebook, 5)));
        // Names the same present twice, and it must still be paid only once, as five items.
        var got = _device.Call(PresentBoxContentApi.Get, Presents(present.PresentBoxContentNo, present.PresentBoxContentNo));
        Assert.Equal((0, 5), (got.UnreceivedCount, got.RewardList!.ItemEventInfo!.Single().Num));
        Assert.Equal((400, 2), _device.Refused(PresentBoxContentApi.Get, Presents(present.PresentBoxContentNo)));
    }

    [Fact]
    public void The_history_tells_what_became_of_each_present_and_begins_with_the_last()
    {
        var numbers = _device.Look(visit =>
        {
            visit.Rows<UPresentBoxContent>().Clear();
            // Runs out after an hour; the clock moves two, so this one is deleted while the six
            // cards are collected.
            PresentBox.Put(visit, Counter, Reward.Coins(1), visit.Now.AddHours(1));
            for (var copy = 0; copy < 6; copy++) PresentBox.Put(visit, Counter, Reward.Card(1));
            return visit.Rows<UPresentBoxContent>().Select(static present => present.PresentBoxContentNo).ToArray();
        });
        _device.Now = _device.Now.AddHours(2);
        var got = _device.Call(PresentBoxContentApi.Get, Presents(numbers));
        Assert.Equal((1, 5, 0), (got.DeletedCount, got.UpdateInfo!.RewardUpdate!.UTmpCard!.Count, got.UPresentBoxContent!.Count));
        // One entry per present, newest first. Only one present was coins, so the four entries of
        // type 3 are all cards.
        Assert.Equal([1, 4, 3, 3, 3, 3, 2], _device.Call(PresentBoxContentApi.History).UPresentBoxContentLog!.Select(static entry => entry.LogType));
    }

    [Fact]
    public void A_full_box_loses_its_oldest_present() => _device.Arrange(static visit =>
    {
        // One present too many pushes out the first, worth 1 coin. The box then begins with 2, and
        // the one lost is the last entry of the history.
        for (var num = 1; num <= PresentBox.Most + 1; num++) PresentBox.Put(visit, Counter, Reward.Coins(num));
        Assert.Equal((PresentBox.Most, 2, 1),
            (visit.Rows<UPresentBoxContent>().Count, visit.Rows<UPresentBoxContent>().First().Num, PresentBox.History(visit)[^1].Num));
    });

    /// <summary>
    /// The price is two units times `count`. Zero and negative prices must be refused too, and so
    /// must int.MaxValue, where doubling in 32 bits would wrap to -2.
    /// </summary>
    [Theory]
    [InlineData(Coin, 0, 0, 441)]
    [InlineData(Coin, 0, -1, 441)]
    [InlineData(Coin, 0, int.MaxValue, 441)]
    [InlineData(DiamondPaid, 0, 1, 441)]
    [InlineData(Item, 1, 1, 441)]
    [InlineData(Item, 9999, 1, 400)]
    [InlineData(Card, 4, 1, 400)]
    public void What_cannot_be_paid_is_refused(CCommonRewardType type, long id, int count, int status)
    {
        Assert.Equal(status, Assert.Throws<Refusal>(() => _device.Arrange(visit => visit.Pay(new Reward(type, id, 2).Times(count)))).StatusCode);
        // No status row may be waiting to be sent, so the refused payment left no change behind.
        Assert.Empty(_device.Call(UserApi.Comment, new()).UpdateInfo!.RewardUpdate!.UStatus!);
    }

    [Fact]
    public void Free_diamonds_go_first_and_an_item_used_up_is_sent_as_none()
    {
        var (free, notebooks) = (_device.Status.DiamondFree, _device.Rows<UItem>().Single(static item => item.ItemId == Notebook).Num);
        _device.Arrange(visit =>
        {
            visit.Give(Counter, Reward.PaidDiamonds(100));
            // Uses up the free diamonds and takes the other 30 from the 100 paid ones, which
            // leaves 70.
            visit.Pay(Reward.Diamonds(free + 30));
            visit.Pay(Reward.Item(Notebook, notebooks));
        });
        // The emptied item must be sent with a Num of 0; without that row the device would keep
        // showing the old number.
        Assert.Equal(0, _device.Call(UserApi.Comment, new()).UpdateInfo!.RewardUpdate!.UItem!.Single().Num);
        Assert.Equal((0, 70), (_device.Status.DiamondFree, _device.Status.DiamondPaid));
        // A change is sent once, so the next answer has no item left to tell.
        Assert.Empty(_device.Call(UserApi.Comment, new()).UpdateInfo!.RewardUpdate!.UItem!);
    }

    static GetRequest Presents(params long[] numbers) =>
        new() { PresentBoxContentNoList = [.. numbers.Select(static no => new PresentBoxContent { PresentBoxContentNo = no })] };
}
