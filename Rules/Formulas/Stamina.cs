using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.Rules;

/// <summary>RP grows back by the minute and BP by the day; what items bring beyond the maximum is kept apart and spent first.</summary>
public static class Stamina
{
    static readonly TimeSpan Point = TimeSpan.FromMinutes(CRPRecovery.RPRecoveryRequiredTime);

    /// <summary>What has grown back by now, when all of it will be back at <paramref name="full"/>.</summary>
    public static int RecoveredRP(DateTimeOffset full, DateTimeOffset now) => (int)Math.Clamp(CRPMax.RPMax - (full - now) / Point, 0, CRPMax.RPMax);

    public static int RP(UStatus status, DateTimeOffset now) => RecoveredRP(status.RPRecoveryDate, now) + status.RPOverPt;
    public static int BP(UStatus status) => status.BP + status.BPOverPt;

    /// <summary>Changes nothing when there is too little, or the count is below 1.</summary>
    public static bool TrySpendRP(UStatus status, long count, DateTimeOffset now)
    {
        if (count < 1 || count > RP(status, now)) return false;
        var over = (int)Math.Min(count, status.RPOverPt);
        status.RPOverPt -= over;
        if (count > over) status.RPRecoveryDate = (status.RPRecoveryDate > now ? status.RPRecoveryDate : now) + Point * (count - over);
        return true;
    }

    public static bool TrySpendBP(UStatus status, long count)
    {
        if (count < 1 || count > BP(status)) return false;
        var over = (int)Math.Min(count, status.BPOverPt);
        (status.BPOverPt, status.BP) = (status.BPOverPt - over, status.BP - (int)count + over);
        return true;
    }

    /// <summary>A clock that was set back may have left the date further off than all points take.</summary>
    public static void Correct(UStatus status, DateTimeOffset now)
    {
        if (status.RPRecoveryDate > now + Point * CRPMax.RPMax) status.RPRecoveryDate = now + Point * CRPMax.RPMax;
    }

    /// <summary>What passes <paramref name="most"/> is lost.</summary>
    public static void AddRP(UStatus status, long count, DateTimeOffset now, int most = CRPMax.RPMaxOverflow)
    {
        Correct(status, now);
        var added = (int)Math.Clamp(count, 0, Math.Max(0, most - RP(status, now)));
        var missing = CRPMax.RPMax - RecoveredRP(status.RPRecoveryDate, now);
        status.RPRecoveryDate = added >= missing ? now : status.RPRecoveryDate - Point * added;
        status.RPOverPt += Math.Max(0, added - missing);
    }

    public static void AddBP(UStatus status, long count, int most = CBPMax.BPMaxOverflow)
    {
        var added = (int)Math.Clamp(count, 0, Math.Max(0, most - BP(status)));
        var below = Math.Clamp(CBPMax.BPMax - status.BP, 0, added);
        (status.BP, status.BPOverPt) = (status.BP + below, status.BPOverPt + added - below);
    }
}
