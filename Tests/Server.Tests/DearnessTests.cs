/*
 * Checks affinity with the heroes: daily touches, presents, costumes, rewards and phone messages.
 * Each test runs on its own newly registered player. Some state is set straight on the server with
 * `Arrange`, and the device sees it once a later answer carries the rows.
 */
using Api.App.Classes.DearnessLvChara;
using Api.App.Classes.Lime;
using Api.App.Classes.User;
using Api.App.Classes.VIPRoom;

namespace Pelso.Server.Tests;

/// <summary>The private room and the phone.</summary>
public sealed class DearnessTests : IDisposable
{
    readonly Device _device = new();

    /// <summary>
    /// Looks the row up again at each use, because merging an answer replaces the row object.
    /// </summary>
    UDearnessLvChara Hero => _device.Rows<UDearnessLvChara>()[0];

    public void Dispose() => _device.Dispose();

    [Fact]
    public void Three_knocks_a_day_give_points()
    {
        var before = Hero.DearnessPt;
        for (var knock = 0; knock < 3; knock++) _device.Call(VIPRoomApi.Touch, new() { CharaGroupId = 1 });
        Assert.Equal((433, 11), _device.Refused(VIPRoomApi.Touch, new() { CharaGroupId = 1 }));
        // Three touches bring 75 points together; the refused fourth adds neither points nor a
        // count.
        Assert.Equal((before + 75, 3), (Hero.DearnessPt, Hero.DailyTouchCount));
        _device.Now += TimeSpan.FromDays(1);
        // The login answer has to carry the hero's row, or the device would go on showing three
        // touches.
        Assert.Contains(_device.Call(UserApi.Login).User!.UDearnessLvChara!, static hero => hero.CharaGroupId == 1);
        Assert.Equal(0, Hero.DailyTouchCount);
    }

    [Fact]
    public void What_is_not_owned_or_reached_is_refused()
    {
        var before = Hero.DearnessPt;
        (int Status, int Error)[] refusals =
        [
            _device.Refused(VIPRoomApi.Present, new() { CharaGroupId = 1, DearnessItemId = 1, Num = int.MaxValue }),
            _device.Refused(VIPRoomApi.Present, new() { CharaGroupId = 1, DearnessItemId = 1, Num = -1 }),
            _device.Refused(VIPRoomApi.CostumeLive2DChange, new() { CharaId = 1, CostumeLive2DId = 101 }),
            _device.Refused(VIPRoomApi.CostumeLive2DChange, new() { CharaId = 2, CostumeLive2DId = 1 }),
            _device.Refused(DearnessLvCharaApi.GetReward, new() { CharaGroupId = 1, DearnessLvCharaIdList = [new() { DearnessLvCharaId = 20 }] }),
            _device.Refused(LimeApi.Read, new() { LimeMessageId = 10102 }),
            _device.Refused(LimeApi.Answer, new() { LimeAnswerId = 1010211 }),
        ];
        // Matches by position: the present beyond what is held gives 441, the reward not yet
        // reached 433, and the other five 400.
        Assert.Equal([441, 400, 400, 400, 433, 400, 400], refusals.Select(static refusal => refusal.Status));
        // Asks the server, since a refused call merges nothing and the device's copy could not
        // show a change.
        Assert.Equal(before, _device.Look(static visit => visit.Rows<UDearnessLvChara>().Need(1).DearnessPt));
    }

    [Fact]
    public void A_reward_is_paid_once_and_leaves_the_other_heroes_theirs()
    {
        // Both heroes gain the same 200 points, so only the request for hero 7 can make their
        // reward rows differ.
        _device.Arrange(static visit => Array.ForEach([7, 8], hero => Books.Affinity.Gain(visit, hero, 200)));
        Api.App.Classes.DearnessLvChara.GetRewardRequest request = new() { CharaGroupId = 7, DearnessLvCharaIdList = [new() { DearnessLvCharaId = 2 }] };
        _device.Call(DearnessLvCharaApi.GetReward, request);
        Assert.Equal(433, _device.Refused(DearnessLvCharaApi.GetReward, request).Item1);
        Assert.Equal([(7, true), (8, false)], _device.Rows<UDearnessLvCharaReward>().Where(static row => row.CharaGroupId is 7 or 8)
            .Select(static row => ((int)row.CharaGroupId, row.IsReceived)).Order());
        Assert.Contains(_device.Rows<ULimeMessage>(), static message => message.LimeMessageId == 10701);
    }
}
