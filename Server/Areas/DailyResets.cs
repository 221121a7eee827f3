using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Server.Players;

namespace Pelso.Server.Areas;

/// <summary>What begins anew with each day of the game.</summary>
static class DailyResets
{
    public static void Run(Player player)
    {
        var status = player.Status;
        status.BP = Math.Max(status.BP, CBPMax.BPMax);
        player.Rows.Of<UStatus>().Put(status);
        player.Rows.Of<UGashaDiamondPaidDailyLimited>().Clear();
    }
}
