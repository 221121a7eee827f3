/*
 * Walks one player through fifty daily logins, from 1 May to 19 June, and compares all bonuses
 * after each.
 */
using Api.App.Classes.User;

namespace Pelso.Server.Tests;

public sealed class LoginBonusTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public void Fifty_days_bring_the_weeks_card_in_step_each_months_bonuses_one_birthday_and_the_wish_for_a_review()
    {
        _device.Now = new(2026, 5, 1, 12, 0, 0, TimeSpan.FromHours(9));
        _device.Arrange(static visit => visit.Player.User.PlayerBirthday = "0520");
        for (var day = 1; day <= 50; day++, _device.Now = _device.Now.AddDays(1))
        {
            _device.StartUp();
            var mine = _device.Server.Ask(UserApi.Login).User!;
            // The first of a month brings two limited bonuses, the second to tenth one, later days
            // none. Day 32 is 1 June, so it expects two again, while its weekly card stands at (32
            // - 1) % 7 + 1 = 4.
            var limited = _device.Now.Day switch { 1 => 2, <= 10 => 1, _ => 0 };
            Assert.Equal((day, (day - 1) % 7 + 1, day <= 7, limited, day == 20, day == 50), (
                mine.ULogin![0].TotalLoginCount, mine.UNormalLoginBonus![0].LoginCount, mine.UBeginnerLoginBonus!.Count == 1, mine.ULimitedLoginBonus!.Count,
                mine.UPlayerBirthdayLoginBonus!.Count == 1, _device.Look(static visit => visit.Player.User.StoreLeadViewFlags == 1)));
        }
    }
}
