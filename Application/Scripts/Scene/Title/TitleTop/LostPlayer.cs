using Pelso.Scene.Dialog;
using Pelso.Server.Frame;

namespace Pelso.Scene.Title.TitleTop;

/// <summary>Before a new player is made: is there an old one, whom the device or the server has lost?</summary>
static class LostPlayer
{
    /// <summary>False when the player stays on the title, or goes on with the old one.</summary>
    public static async Task<bool> IsGivenUp(CancellationToken cancellationToken)
    {
        LocalSaveManager.Save();
        // Nobody could go on with an id that is not stored; the next check tells why.
        if (!LocalSaveManager.IsStored) return true;
        var server = ServerInside.Game;
        string? name = null;
        try
        {
            if (!LocalSaveManager.WasForgotten) name = server?.FindOnlyPlayer();
        }
        catch (Refusal damage)
        {
            using (ScreenTapManager.SuspendHolds())
                await HttpRequestErrorDialog.Open(new("players", damage.StatusCode, damage.ErrorCode, damage.Message), cancellationToken);
            await BootManager.RebootApplication();
            return false;
        }
        if (name != null)
            return await IsNewWanted("Player_Found", "Player_GoOn", () => server!.GiveOnlyPlayer(HttpRequestManager.GetUUID()), Text.Literal(name));
        if (!LocalSaveManager.ContainsInt(PelsoLocalSaveKey.UserId)) return true;
        if (server != null && ServerInside.DateOfCopy is { } date)
            return await IsNewWanted("Player_MissingButCopied", "Player_PutBack", server.PutCopyBack, Folder(server.File), date);
        return await Ask("Player_Missing", null, cancellationToken, server == null ? HttpRequestManager.BaseURL : Folder(server.File)) == 1;

        async Task<bool> IsNewWanted(string text, string wayBack, Action restore, params object[] words)
        {
            if (await Ask(text, wayBack, cancellationToken, words) == 0) return true;
            restore();
            LocalSaveManager.ForgetSetAside();
            await BootManager.RebootApplication();
            return false;
        }
    }

    static string Folder(string file) => Text.Literal(Path.GetDirectoryName(file)!);

    /// <param name="wayBack">the caption of the second button; without one there is only the choice to begin anew or not</param>
    public static async Task<int> Ask(string text, string? wayBack, CancellationToken cancellationToken, params object[] words)
    {
        var anew = StringCategory.UISystem.Text("Save_BeginAnew");
        using var taps = ScreenTapManager.SuspendHolds();
        return await NormalDialog.Ask(StringCategory.UISystem.Text("Save_Title"), StringCategory.UISystem.Text(text, words),
            wayBack == null ? [BotButton.Cancel, BotButton.Pink(anew)] : [BotButton.Gray(anew), BotButton.Pink(StringCategory.UISystem.Text(wayBack))],
            cancellationToken);
    }
}
