using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Keeps a fire on the weapon of a hero, however that is turned.</summary>
public sealed class FireAlongWeapon : Component
{
    [Field] WeaponFire _blade = null!;
    [Field] Figure _figure = null!;

    protected override void OnLateUpdate()
    {
        if (_figure.Player is not { } hero || hero.Rig.FindNode("tip") is not (>= 0 and var tip)) return;
        var way = hero.Place(tip) - hero.Place(hero.Rig.FindNode("weapon"));
        _blade.Way = Vector2.Normalize(way * new Vector2(MathF.Sign(_figure.Transform.LocalScale.X), -1));
    }
}
