/*
 * Holds the loaded figures of a battle, keyed by place, along with two background figures. Heroes,
 * their clothes and enemies have a dictionary each, so the same place can be used once in all
 * three. Adding to a taken place replaces its figure.
 */
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The figures of a battle by their places. A summary has only the heroes.</summary>
public sealed class StandardBattleIngameSpine
{
    readonly Dictionary<CharaPosition, Rig?> _dataCharas = [], _dataClothes = [], _dataEnemeies = [];

    public Rig? SpecialAttackBackground { get; set; }
    public Rig? FinishBackground { get; set; }

    public void AddChara(CharaPosition position, Rig? figure) => _dataCharas[position] = figure;
    public void AddCloths(CharaPosition position, Rig? figure) => _dataClothes[position] = figure;
    public void AddEnemey(CharaPosition position, Rig? figure) => _dataEnemeies[position] = figure;
    /// <summary>
    /// Null comes back both for a place never added and for one added with a null figure, so
    /// callers can't tell the two apart.
    /// </summary>
    public Rig? GetCharaSkeletonDataAsset(CharaPosition position) => _dataCharas.GetValueOrDefault(position);
    public Rig? GetClothesSkeletonDataAsset(CharaPosition position) => _dataClothes.GetValueOrDefault(position);
    public Rig? GetEnemeySkeletonDataAsset(CharaPosition position) => _dataEnemeies.GetValueOrDefault(position);
}
