using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The figures of a battle, each list in the order of the places. A summary has only the heroes.</summary>
public sealed record StandardBattleIngameSpine
{
    public required List<Rig?> Charas { get; init; }
    public List<Rig?> Clothes { get; init; } = [];
    public List<Rig?> Enemies { get; init; } = [];
    public Rig? SpecialAttackBackground { get; init; }
    public Rig? FinishBackground { get; init; }
}
