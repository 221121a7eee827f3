using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Server.Areas;
using Pelso.Server.Players;

namespace Pelso.Server;

/// <summary>Makes the player that the starting option asks for, in a data folder that has none.</summary>
static class FirstPlayers
{
    /// <summary>The player waits under it until somebody comes; no header can say it, for its first character.</summary>
    const string Waiting = " waiting";

    public static void Prepare(GameServer server)
    {
        if (server.Options.FirstPlayer == FirstPlayer.None || server.Players.Any()) return;
        server.Players.InTransaction(() =>
        {
            var player = UserArea.Create(server, Waiting, "ナギサ", "ナギサ", 1);
            player.User.MainTutorialProgress = Enum.GetValues<CMainTutorialProgress>().Cast<int>().Max();
            player.User.SubTutorialFlags = long.MaxValue;
            player.User.HasConsentRequested = true;
            player.Rows.Of<UUser>().Put(player.User);
            foreach (var type in new[] { 1, 2 }) player.SetNote($"consent {type}", "1");
            if (server.Options.FirstPlayer == FirstPlayer.Linked) player.SetNote(TransferArea.Account, ServerOptions.SampleAccount);
            server.Players.Save(player);
            return player;
        });
    }

    /// <summary>The first installation that asks gets the player whose tutorial is over.</summary>
    public static Player? Claim(GameServer server, string installation)
    {
        if (server.Options.FirstPlayer != FirstPlayer.Experienced || installation.Length == 0 || server.Players.Find(Waiting) is not { } player) return null;
        server.Players.Move(player, installation);
        return server.Players.Find(installation);
    }
}
