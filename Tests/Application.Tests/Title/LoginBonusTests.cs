/*
 * Follows the login bonus from the queue in the scene's arguments to the reward dialog and the
 * coins paid. xUnit makes a new instance for each test, so each has its own game with a beginner
 * as its player.
 */
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Title.TitleLoginBonus;
using Pelso.Server;
using static Pelso.Scene.Title.TitleLoginBonus.TitleLoginBonusModelLoginStatus;

namespace Pelso.Application.Tests.Title;

public sealed class LoginBonusTests : IDisposable
{
    readonly PlayedGame _game = new(new(FirstPlayer.Beginner));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_visit_takes_one_bonus_in_their_order() => _game.Play(static walk =>
    {
        var (args, kinds) = (new TitleLoginBonusScene.SceneArgs(walk.Login!), new List<LoginType?>());
        // An empty birthday bonus is queued by hand, so that this kind has its place in the order
        // too.
        args.PlayerBirthdayLoginBonusInfos.Enqueue(new(new(), []));
        while (args.IsPending) kinds.Add(new TitleLoginBonusModelLoginStatus(args).CurrentLoginType);
        Assert.Equal([LoginType.Limited, LoginType.Limited, LoginType.Beginner, LoginType.Normal, LoginType.PlayerBirthday], kinds);
        return Task.CompletedTask;
    });

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tap_cuts_the_stamp_short(bool isTapped) => _game.Play(async walk =>
    {
        TitleLoginBonusScene.ToNextScene(walk.Login!);
        await walk.Scene(SceneType.TitleLoginBonus);
        if (isTapped) await walk.TapScreen();
        await walk.Wait(.7);
        // After .7 the dialog is open only if a tap cut the stamp short; otherwise it comes later,
        // and the next line waits for it.
        Assert.Equal(isTapped, Walk.IsOpen<RewardReceiptCompleteDialog>());
        await walk.Dialog<RewardReceiptCompleteDialog>();
        Assert.All(Walk.All<TitleLoginBonusIconView>(), static icon => Assert.True(icon.Anim.GetState() is { Name: "Get", Time: >= 1 }));
    });

    [Fact]
    public void Without_arguments_it_leads_home() => _game.Play(static async walk =>
    {
        await SceneManager.MoveTo(SceneType.TitleLoginBonus, null);
        await walk.Scene(SceneType.HomeTop);
    });

    [Fact]
    public void Closed_in_the_middle_it_has_paid_exactly_once()
    {
        var (before, paid) = (0, 0);
        _game.Run(async walk =>
        {
            await walk.Boot();
            before = DomainModelManager.GetUserStatusModel().Coin;
            TitleLoginBonusScene.ToNextScene((await walk.SignIn())!);
            await walk.Scene(SceneType.TitleLoginBonus);
            // The run ends with the bonus screen just reached and no dialog answered, yet the
            // coins must already be there.
            paid = DomainModelManager.GetUserStatusModel().Coin;
        });
        _game.Play(walk =>
        {
            // The second sign-in reports no new login, and the coins equal those of the first run,
            // so nothing was paid twice.
            Assert.Equal((false, true, paid), (walk.Login!.IsLoggedIn, paid > before, DomainModelManager.GetUserStatusModel().Coin));
            return Task.CompletedTask;
        });
    }
}
