/*
 * The constructor signs a player in on a temporary folder; each test then removes or damages the
 * save or the server's database there and starts the game again. Start is one such run on the
 * shared folder, and GoOn accepts the way back that the dialog offers and returns to the title.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Application.Tests.Title;

/// <summary>Somebody has played on this folder, and the next start finds a part of it gone.</summary>
public sealed class LostPlayerTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-lost").FullName;

    public LostPlayerTests() => Start(new(Server.FirstPlayer.Beginner), static walk => walk.SignIn());

    string Players => Path.Combine(_folder, "server", "server.sqlite");

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void A_player_whose_save_is_gone_goes_on()
    {
        Directory.Delete(Path.Combine(_folder, "files", "SystemDump"), true);
        Start(Setup.Fresh, static async walk =>
        {
            await walk.TapToStart();
            await GoOn(walk, "Player_GoOn");
        });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Players_that_are_gone_or_damaged_come_back_from_the_copy(bool isDamaged)
    {
        // Without this further start there is no copy yet: Nobody_begins_anew_unawares leaves it
        // out and is told Player_Missing.
        Start(Setup.Fresh, static walk => walk.Wait(1));
        if (isDamaged) File.WriteAllText(Players, new string('x', 5000));
        else File.Delete(Players);
        Start(Setup.Fresh, async walk =>
        {
            // A damaged database brings up the dialog without a tap, a missing one only after the
            // tap to start.
            if (!isDamaged) await walk.TapToStart();
            await GoOn(walk, "Player_PutBack");
        });
    }

    [Fact]
    public void Nobody_begins_anew_unawares()
    {
        File.Delete(Players);
        Start(Setup.Fresh, async walk =>
        {
            await walk.TapToStart();
            await walk.Dialog<TextDialogS>();
            Assert.True(walk.IsShown(StringCategory.UISystem.Text("Player_Missing", Path.GetDirectoryName(Players))));
            await walk.Answer<TextDialogS>(0);
            await walk.Wait(1);
            // Having declined, the player must not be led on to another dialog, such as one to
            // register.
            Assert.Empty(DialogManager.Waiting);
        });
    }

    static async Task GoOn(Walk walk, string button)
    {
        await walk.Dialog<TextDialogS>();
        Assert.True(walk.IsShown(StringCategory.UISystem.Text(button)));
        await walk.Answer<TextDialogS>(1);
        await walk.ComeBackToTitle();
        // False means that the game still knows its player, so no new one would be created.
        Assert.False(HttpRequestManager.IsNeedCreateUser);
    }

    void Start(Setup setup, Func<Walk, Task> visit)
    {
        // The game is disposed before Start returns, so the tests can change its files afterwards.
        using var game = new PlayedGame(setup, _folder);
        game.Run(visit);
    }
}
