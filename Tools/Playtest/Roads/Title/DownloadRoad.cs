namespace Pelso.Playtest.Roads;

/// <summary>A player on a new device downloads past the heroes' pages, enters at one tap the next time, and keeps house.</summary>
sealed class DownloadRoad : Road
{
    public override Setup Setup => new() { IsDownloaded = false };

    public override void Go(PlayedGame game)
    {
        game.Run(static async walk =>
        {
            await walk.TapToStart();
            await walk.ConfirmSize();
            await walk.Arrive();
        });
        game.Run(static async walk =>
        {
            await walk.TapToStart();
            await walk.Arrive();
        });
        game.Run(static async walk =>
        {
            await walk.DownloadAll();
            await walk.ClearCache();
            await walk.Repair();
        });
    }
}
