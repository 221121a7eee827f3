using Pelso.Scene.Dialog;

namespace Pelso.Scene.Title.TitleTop;

/// <summary>Before a new player is made: is there an old one, whom the device or the server has lost?</summary>
static class LostPlayer
{
    /// <summary>False when the player stays on the title, or goes on with the old one.</summary>
    public static async Task<bool> IsGivenUp(CancellationToken cancellationToken)
    {
        var server = ServerInside.Game;
        if (!LocalSaveManager.WasForgotten && server?.FindOnlyPlayer() is { } name)
            return await IsNewWanted("Player_Found", "Player_GoOn", () => server.GiveOnlyPlayer(HttpRequestManager.GetUUID()), Text.Literal(name));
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
