using System.Collections;
using System.Reflection;
using Pelso.Server.Frame;

namespace Pelso.Playtest;

/// <summary>The server's side of the player who is playing.</summary>
public static class Books
{
    static readonly MethodInfo Table = typeof(ServerDataManager).GetMethod(nameof(ServerDataManager.GetTable), BindingFlags.Static | BindingFlags.NonPublic)!;

    /// <summary>Changes the player by the server's rules. The device learns of it with the next answers that have a place for it.</summary>
    public static void Arrange(this PlayedGame game, Action<Visit> work) => game.Server.Game.Arrange(HttpRequestManager.GetUUID(), work);

    /// <summary>Fails unless the device holds what a fresh snapshot holds.</summary>
    /// <param name="except">tables for which the answers so far had no list, or which the calls drop on purpose</param>
    public static void CheckBooks(this PlayedGame game, params Type[] except)
    {
        var differences = game.Server.Game.Arrange(HttpRequestManager.GetUUID(), visit => HeldRows.Differences(
            type => except.Contains(type) ? null : (IEnumerable?)Table.MakeGenericMethod(type).Invoke(null, null), visit.Player.Rows.ToSnapshot()));
        if (differences.Count > 0) throw new PlayFailure(string.Join('\n', differences));
    }
}
