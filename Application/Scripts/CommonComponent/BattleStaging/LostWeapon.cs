using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The weapon of a beaten hero flies out of the open hand, and is gone before the suit is.</summary>
public sealed class LostWeapon : Component
{
    const string Weapon = "weapon";

    const double Seconds = 1.05;

    /// <summary>Shares of its way and of its time: where it is as soon as all stand still, and from when on it fades.</summary>
    const float Torn = .78f, Fading = .7f;

    /// <summary>The claw too.</summary>
    const int BeforeAll = 20;

    const float Turning = -300;

    static readonly Vector2 _way = new(.6f, 5.2f);

    [Field] Figure _hero = null!, _thing = null!;

    public Figure Figure => _thing;

    /// <summary>Shortly before, as the picture of the blow itself has no time for it.</summary>
    public void Prepare()
    {
        if (_hero.Rig is not { } rig || rig.FindNode(Weapon) < 0) return;
        RigSwitch never = new(0, 1, 0);
        _thing.Rig = rig with
        {
            Parts = [.. rig.Parts.Select(part => part.Name.StartsWith(Weapon, StringComparison.Ordinal) ? part : part with { Switches = [never] })],
        };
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
                Turn(Turning * share * share);
                _thing.Transform.LocalPosition = new(grip + _way * float.Lerp(Torn, 1, share) - StagingMoves.PointOf(_thing, thing.Place(held)), 0);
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
