using Pelso.Server.Areas;
using Pelso.Server.Prepared;

namespace Pelso.Server;

/// <summary>Makes the player that the starting option asks for, in a data folder that has none.</summary>
static class FirstPlayers
{
    /// <summary>The player waits under it until somebody comes; no header can say it, for its first character.</summary>
    const string Waiting = " waiting";

    public static void Prepare(GameServer server)
    {
        if (server.Options.FirstPlayer == FirstPlayer.None || server.Players.Any()) return;
        switch (server.Options.FirstPlayer)
        {
            case FirstPlayer.Beginner: server.Arrange(Waiting, Beginner.Make); break;
            case FirstPlayer.Experienced: Experienced.Make(server, Waiting); break;
            case FirstPlayer.Hoarder: server.Arrange(Waiting, Hoarder.Make); break;
            case FirstPlayer.Linked: server.Arrange(Waiting, Link); break;
        }
    }

    /// <summary>The first installation that asks gets the player whose tutorial is over.</summary>
    public static Player? Claim(GameServer server, string installation)
    {
        if (server.Options.FirstPlayer is FirstPlayer.None or FirstPlayer.Linked || !GameServer.IsId(installation)) return null;
        if (server.Players.Find(Waiting) is not { } player) return null;
        server.Players.Move(player, installation);
        return player;
    }

    static void Link(Visit visit)
    {
        Beginner.Register(visit);
        visit.Player.User.SubTutorialFlags = long.MaxValue;
        visit.Player.SetNote(TransferArea.Account, ServerOptions.SampleAccount);
    }
}
