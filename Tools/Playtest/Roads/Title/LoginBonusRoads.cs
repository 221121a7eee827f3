using Api.App.Classes.PartsResponse;
using Pelso.Scene.Title.TitleLoginBonus;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Roads;

/// <summary>From a day's first login through its bonuses to the home screen; a second login has none.</summary>
abstract class LoginBonusRoad(int bonuses) : Road
{
    public override void Go(PlayedGame game) => game.Play(async walk =>
    {
        TitleLoginBonusScene.ToNextScene(await Login(walk));
        Walk.Expect(await walk.PassBonuses() == bonuses);
        await walk.PassNews();
        Walk.Expect(!(await APIUserLogin.Request(default)).IsLoggedIn);
    });

    protected virtual Task<APIUserLogin.Result> Login(Walk walk) => Task.FromResult(walk.Login!);

    protected static Task<APIUserLogin.Result> NextDay(Walk walk)
    {
        walk.Game.Time.Pass(TimeSpan.FromDays(1));
        return APIUserLogin.Request(default);
    }
}

/// <summary>Both limited bonuses, the beginner's and the week's.</summary>
sealed class FirstDayRoad() : LoginBonusRoad(4)
{
    public override Setup Setup => new(FirstPlayer.Beginner);
}

/// <summary>The beginner's card and the week's come to their end.</summary>
sealed class SeventhDayRoad() : LoginBonusRoad(3)
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    protected override async Task<APIUserLogin.Result> Login(Walk walk)
    {
        walk.Game.Arrange(static visit => visit.Rows<UBeginnerLoginBonus>().Single().LoginCount = visit.Rows<ULogin>().Single().TotalLoginCount = 6);
        var login = await NextDay(walk);
        Walk.Expect(login.BeginnerLoginBonusInfoList is [{ IsCompleted: true }] && login.NormalLoginBonusInfo.LoginCount == 7);
        return login;
    }
}

/// <summary>Born on a leap day, in a year that has none.</summary>
sealed class BirthdayRoad() : LoginBonusRoad(2)
{
    public override Setup Setup => new() { Now = Setup.At(2027, 2, 27) };

    protected override Task<APIUserLogin.Result> Login(Walk walk)
    {
        walk.Game.Arrange(static visit => visit.Player.User.PlayerBirthday = "0229");
        return NextDay(walk);
    }
}
