/*
 * Lays two lights over the eyes of a figure in each late update. It looks up the nodes eye0 and
 * eye1, puts _eyes midway between them, turned along their line, and sets _left and _right at
 * equal distances on its X axis.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Keeps two lights in the eyes of an enemy's mask, however that moves and leans.</summary>
public sealed class BurningEyes : Component
{
    [Field] Transform _eyes = null!, _left = null!, _right = null!;
    [Field] Figure _figure = null!;

    WorldDrawn[] _fires = [];

    protected override void OnCreated() => _fires = [.. _eyes.Object.GetComponentsInChildren<WorldDrawn>(true)];

    protected override void OnLateUpdate()
    {
        // whoever strikes comes before the heroes
        foreach (var fire in _fires) fire.SortingOrder = _figure.SortingOrder;
        // Without a player or an eye0, the lights stay where they last were.
        if (_figure.Player is not { } enemy || enemy.Rig.FindNode("eye0") is not (>= 0 and var first)) return;
        var (left, right) = (StagingMoves.PointOf(_figure, enemy.Place(first)), StagingMoves.PointOf(_figure, enemy.Place(enemy.Rig.FindNode("eye1"))));
        // Ordered by X, the angle stays within 90 degrees either way, even if the figure is
        // mirrored.
        if (left.X > right.X) (left, right) = (right, left);
        var apart = right - left;
        (_eyes.LocalPosition, _eyes.Angle) = (new((left + right) / 2, 0), MathF.Atan2(apart.Y, apart.X) * 180 / MathF.PI);
        _right.LocalPosition = new(apart.Length() / 2, 0, 0);
        _left.LocalPosition = -_right.LocalPosition;
    }
}
