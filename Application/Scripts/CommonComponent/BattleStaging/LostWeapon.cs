using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The weapon of a beaten hero flies out of the open hand, and is gone before the suit is.</summary>
public sealed class LostWeapon : Component
{
    const string Weapon = "weapon";

    const double Seconds = 1.05;

    /// <summary>From when on it fades, as a share of its time.</summary>
    const float Fading = .7f;

    /// <summary>In front of all fighters, and of the claw that has struck.</summary>
    const int BeforeAll = 20;

    /// <summary>As it leaves the hand, and by how much more until it is gone.</summary>
    const float Turned = -55, Turning = -260;

    /// <summary>From the hand to where it is as soon as all stand still, clear of the claw, and to where it is gone.</summary>
    static readonly Vector2 _torn = new(3, 5), _away = new(.6f, 6);

    [Field] Figure _hero = null!, _thing = null!;

    public Figure Figure => _thing;

    /// <summary>Shortly before the blow, in whose own frame there is no time for it.</summary>
    public void Prepare()
    {
        if (_hero.Rig is not { } rig || rig.FindNode(Weapon) < 0) return;
        _thing.Rig = rig.Only(i => rig.Parts[i].Name.StartsWith(Weapon, StringComparison.Ordinal));
        (_thing.Transform.LocalScale, _thing.SortingOrder) = (_hero.Transform.LocalScale, BeforeAll);
    }

    /// <summary>From where the hero has held it until now.</summary>
    public async Task TaskFly(CancellationToken token)
    {
        if (_thing.Player is not { } thing) return;
        var held = thing.Rig.FindNode(Weapon);
        Object.SetActive(true);
        try
        {
            _thing.Play(BattleMotion.Guard, false)!.Seek(1);
            _thing.Animate(0);
            Turn(0);
            var grip = StagingMoves.PointOf(_thing, thing.Place(held));
            await StagingMoves.Over(Seconds, share =>
            {
                Turn(Turned + Turning * share * share);
                _thing.Transform.LocalPosition = new(grip + Vector2.Lerp(_torn, _away, share) - StagingMoves.PointOf(_thing, thing.Place(held)), 0);
                _thing.Color = SKColors.White.WithAlpha((byte)(byte.MaxValue * Math.Clamp((1 - share) / (1 - Fading), 0, 1)));
            }, token);
        }
        finally
        {
            Object.SetActive(false);
            _thing.Rig = null;
        }
    }

    void Turn(float angle) => (_thing.Transform.LocalPosition, _thing.Transform.Angle) = (default, angle);
}
