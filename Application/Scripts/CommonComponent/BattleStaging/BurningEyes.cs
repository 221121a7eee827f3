using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Keeps two lights in the eyes of an enemy's mask, however that moves and leans.</summary>
public sealed class BurningEyes : Component
{
    /// <summary>From the middle of the mask to the middle between its eyes.</summary>
    static readonly Vector2 Brow = new(.26f, .1f);

    [Field] Transform _eyes = null!;
    [Field] Figure _figure = null!;

    protected override void OnUpdate()
    {
        if (_figure.Player is not { } enemy || enemy.Rig.FindNode("gaze") is not (>= 0 and var gaze)) return;
        var head = enemy.Rig.FindNode("head");
        var (rest, now) = (enemy.Rig.Nodes[gaze].Pivot - enemy.Rig.Nodes[head].Pivot, enemy.Place(gaze) - enemy.Place(head));
        var (size, lean) = (_figure.Transform.LocalScale, MathF.Atan2(now.Y, now.X) - MathF.Atan2(rest.Y, rest.X));
        var place = enemy.Place(gaze) + Vector2.Transform(Brow * new Vector2(1, -1), Matrix3x2.CreateRotation(lean));
        // a blow may have thrown it over
        var thrown = _figure.Transform.Angle;
        var turn = Matrix3x2.CreateRotation(thrown * MathF.PI / 180);
        _eyes.LocalPosition = _figure.Transform.LocalPosition + new Vector3(Vector2.Transform(place * new Vector2(size.X, -size.Y), turn), 0);
        _eyes.Angle = thrown - lean * MathF.Sign(size.X) * 180 / MathF.PI;
    }
}
