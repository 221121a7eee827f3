using Pelso.Definitions;

namespace Pelso.Rules.Battle;

/// <param name="Value">Hundredths of a percent of a stone's base value, a class event's bonus included.</param>
/// <param name="Triggers">Colours, classes or characters, as the type has it.</param>
/// <param name="Targets">Character groups that gain.</param>
public sealed record BattleSkill(
    CChaoskillEffectType Type, int Value, IReadOnlyList<long> Triggers, IReadOnlyList<long> Targets);
