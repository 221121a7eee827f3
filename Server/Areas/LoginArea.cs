using Api.App.Classes.User;

namespace Pelso.Server.Areas;

sealed class LoginArea : IArea
{
    const string LastLogin = "last login";

    public void Add(Routes routes) => routes.Add(UserApi.Login, Login);

    public static LoginResponse Login(Visit visit)
    {
        var answer = new User { ULogin = [], UBeginnerLoginBonus = [], UNormalLoginBonus = [], ULimitedLoginBonus = [], UPlayerBirthdayLoginBonus = [] };
        var today = $"{visit.Today:O}";
        if (visit.Player.Note(LastLogin) == today) return new() { Master = LoginBonuses.None, User = answer };
        visit.Player.SetNote(LastLogin, today);
        visit.Report(Deed.Login);
        var bonuses = new LoginBonuses(visit.World);
        bonuses.Grant(visit, answer);
        return new() { Master = bonuses.Rows, User = answer };
    }
}
