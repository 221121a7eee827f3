using System.Numerics;
using Pelso.Live2D;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>The leader of the deck, ready for battle.</summary>
public sealed class StandardBattleLevelCenterView : Component
{
    const int InstanceId = 1;

    /// <summary>The place in the table that stands for a model as it is made.</summary>
    const float UsualY = -300, UsualScale = .25f;

    [Field] BattleLive2dChr _battleLive2DChr = null!;
    /// <summary>How far left of the picture's middle the leader stands, to leave room for a weapon held out to the right.</summary>
    [Field] float _aside;

    public static (float X, float Y, float Scale) GetLive2DPositionY(CChara chara) => (int)chara switch
    {
        1 => (-145, -195, .19f),
        2 => (-130, -285, .195f),
        3 => (-85, -285, .21f),
        4 => (-60, -290, .225f),
        5 => (-100, -290, .205f),
        6 => (-100, -225, .215f),
        7 => (-145, -275, .19f),
        9 => (-90, -210, .215f),
        10 => (-105, -325, .215f),
        12 => (-75, -320, .22f),
        13 => (-120, -290, .205f),
        17 => (-130, -290, .21f),
        _ => (-90, -290, .215f),
    };

    public void SetBtlLive2D(CharaModel chara)
    {
        var (x, y, scale) = GetLive2DPositionY(chara.Chara);
        _battleLive2DChr.Init(chara.GetBattleLive2DLoadPath(), InstanceId);
        _battleLive2DChr.SetPosition(new(x - _aside, y - UsualY, 0));
        _battleLive2DChr.SetScale(new Vector3(scale / UsualScale));
        _battleLive2DChr.View();
    }

    protected override void OnDestroyed() => _battleLive2DChr.Release();
}
