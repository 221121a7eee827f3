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
            return await IsNewWanted("Player_MissingButCopied", "Player_PutBack", server.PutCopyBack, server.File, date);
        return await Ask("Player_Missing", BotButton.Cancel, New, server?.File ?? HttpRequestManager.BaseURL) == 1;

        async Task<bool> IsNewWanted(string text, string button, Action restore, params object[] words)
        {
            if (await Ask(text, New with { Color = DialogButtonColor.Gray }, BotButton.Pink(StringCategory.UISystem.Text(button)), words) == 0) return true;
            restore();
            LocalSaveManager.ForgetSetAside();
            await BootManager.RebootApplication();
            return false;
        }

        async Task<int> Ask(string text, BotButton left, BotButton right, params object[] words)
        {
            using var taps = ScreenTapManager.SuspendHolds();
            return await NormalDialog.Ask(StringCategory.UISystem.Text("Save_Title"), StringCategory.UISystem.Text(text, words),
                [left, right], cancellationToken);
        }
    }

    static BotButton New => BotButton.Pink(StringCategory.UISystem.Text("Save_BeginAnew"));
}
