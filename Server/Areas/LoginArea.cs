/*
 * Answers the login route: the day's first login notes the date, reports the deed and lets
 * LoginBonuses fill the answer, while later ones get it empty.
 */
using Api.App.Classes.User;

namespace Pelso.Server.Areas;

sealed class LoginArea : IArea
{
    const string LastLogin = "last login";

    public void Add(Routes routes) => routes.Add(UserApi.Login, Login);

    public static LoginResponse Login(Visit visit)
    {
        var answer = LoginBonuses.Nothing();
        var today = $"{visit.Today:O}";
        if (visit.Player.Note(LastLogin) == today) return answer;
        visit.Player.SetNote(LastLogin, today);
        visit.Report(Deed.Login);
        new LoginBonuses(visit, answer).Grant();
        return answer;
    }
}
