/*
 * Copies the damage reports of a request into records of its own, so that the staging can read
 * them without the request's type.
 */
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The server's word on the damage, whatever the kind of battle.</summary>
public sealed class StandardBattleIngameDamageInfo(int totalDamage, IEnumerable<DamageInfo> reports)
{
    public sealed record Damage(CBattleDeckPosition Position, int CombatPower, int BattleDamageCoefficient, int BattleDamege);

    public int TotalDamage => totalDamage;

    /// <summary>
    /// Built once at construction. The total is taken as given, not summed from these entries.
    /// </summary>
    public List<Damage> DamageInfo { get; } =
        [.. reports.Select(static report => new Damage(report.Position, report.CombatPower, report.BattleDamageCoefficient, report.BattleDamage))];
}
