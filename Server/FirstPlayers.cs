using Pelso.Server.Areas;

namespace Pelso.Server;

/// <summary>Makes the player that the starting option asks for, in a data folder that has none.</summary>
static class FirstPlayers
{
    /// <summary>The player waits under it until somebody comes; no header can say it, for its first character.</summary>
    const string Waiting = " waiting";

    public static void Prepare(GameServer server)
    {
        if (server.Options.FirstPlayer == FirstPlayer.None || server.Players.Any()) return;
        server.Arrange(Waiting, visit =>
        {
            UserArea.Create(visit, "ナギサ", "ナギサ", 1);
            var player = visit.Player;
            player.User.MainTutorialProgress = (int)CMainTutorialProgress.TutorialEnd;
            player.User.SubTutorialFlags = long.MaxValue;
            player.User.HasConsentRequested = true;
            foreach (var type in new[] { 1, 2 }) player.SetNote($"consent {type}", "1");
            if (server.Options.FirstPlayer == FirstPlayer.Linked) player.SetNote(TransferArea.Account, ServerOptions.SampleAccount);
        });
    }

    /// <summary>The first installation that asks gets the player whose tutorial is over.</summary>
    public static Player? Claim(GameServer server, string installation)
    {
        if (server.Options.FirstPlayer is FirstPlayer.None or FirstPlayer.Linked || !GameServer.IsId(installation)) return null;
        if (server.Players.Find(Waiting) is not { } player) return null;
        server.Players.Move(player, installation);
        return player;
    }
}
