using Pelso.Definitions;

namespace Pelso.Rules;

public static class Stamina
{
    /// <summary>What has grown back by now, when all of it will be back at <paramref name="full"/>.</summary>
    public static int RecoveredRP(DateTimeOffset full, DateTimeOffset now)
    {
        var missing = (full - now) / TimeSpan.FromMinutes(CRPRecovery.RPRecoveryRequiredTime);
        return (int)Math.Clamp(CRPMax.RPMax - missing, 0, CRPMax.RPMax);
    }
}
