/*
 * Covers changes to a player's profile and the item log. The tests send requests through one
 * Device and compare deed counts, the stored user or the log's rows. Current values are read from
 * the device's rows at each use, so a later request builds on what earlier ones changed.
 */
using Api.App.Classes.Item;
using Api.App.Classes.User;

namespace Pelso.Server.Tests;

/// <summary>The player's names, picture and honors, and the log of what came from where.</summary>
public sealed class ProfileTests : IDisposable
{
    readonly Device _device = new(FirstPlayer.Experienced);

    UUser User => _device.Rows<UUser>()[0];

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// Adds up the deed's counts over all its rows, so it does not matter under which subject a
    /// change was booked.
    /// </summary>
    long Times(Deed deed) => _device.Look(visit => visit.Counts(deed).Sum(static count => count.Ever));

    [Fact]
    public void Only_real_changes_are_counted()
    {
        var (profile, honor) = (Times(Deed.ProfileChange), Times(Deed.HonorChange));
        // Sends three requests, filling the fields that are not varied with the player's current
        // values. Only the three arguments can therefore cause a change.
        void Send(string name, int picture, long subHonor)
        {
            _device.Call(UserApi.Profile, new() { UserName = name, PlayerName = User.PlayerName, FirstPersonType = User.FirstPersonType });
            _device.Call(UserApi.ProfileIllust, new() { FavoriteCardId = User.FavoriteCardId, PlayerProfileIllustType = picture });
            _device.Call(UserApi.Honor, new() { HonorId1 = User.HonorId1, HonorId2 = subHonor });
        }

        Send(User.UserName!, User.PlayerProfileIllustType, -1);
        Assert.Equal((profile, honor), (Times(Deed.ProfileChange), Times(Deed.HonorChange)));
        Send("夜勤", (int)CPlayerProfileIllustType.EdEp1, 2);
        // Name and picture count as one profile change each, hence two; the new second honor adds
        // one.
        Assert.Equal((profile + 2, honor + 1), (Times(Deed.ProfileChange), Times(Deed.HonorChange)));
    }

    [Fact]
    public void What_is_refused_changes_nothing()
    {
        var before = (User.UserName, User.FavoriteCardId);
        // The user name is valid and new, and only the thirteen-character player name is too long.
        // A half-applied request would show up as a changed user name.
        _device.Refused(UserApi.Profile, new() { UserName = "夜勤", PlayerName = new('あ', 13), FirstPersonType = 1 });
        _device.Refused(UserApi.ProfileIllust, new() { FavoriteCardId = 9999, PlayerProfileIllustType = 1 });
        _device.Refused(UserApi.ProfileIllust, new() { FavoriteCardId = _device.Rows<UCard>()[0].CardId, PlayerProfileIllustType = 4 });
        // Read from the game's own state, not from the rows the device holds.
        Assert.Equal(before, _device.Look(static visit => (visit.Player.User.UserName, visit.Player.User.FavoriteCardId)));
    }

    [Fact]
    public void The_log_has_the_newest_first_and_fills_ten_pages_at_most()
    {
        _device.Arrange(static visit =>
        {
            // Each gift has a different amount, which identifies its row. Of 501 entries the
            // oldest, 1, must fall out, leaving 501 down to 2.
            for (var coins = 1; coins <= 501; coins++) visit.Give(CAllItemGetRouteType.ChaostoneSell, Reward.Coins(coins));
        });
        Assert.Equal(Enumerable.Range(2, 500).Reverse(), _device.Call(ItemApi.History).UAllItemGetLog!.Select(static row => row.Num));
    }
}
