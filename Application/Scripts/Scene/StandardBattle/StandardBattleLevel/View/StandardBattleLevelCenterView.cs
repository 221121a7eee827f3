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
        1 => (0, -275, .24f),
        2 => (0, -300, .245f),
        4 => (0, -300, .255f),
        5 => (0, -300, .235f),
        6 => (0, -315, .255f),
        11 => (0, -300, .25f),
        12 => (-80, -335, .245f),
        13 => (0, -300, .23f),
        _ => (0, -300, .24f),
    };

    /// <summary>By how much a leader steps aside and back, so that the weapon is in sight beside the list.</summary>
    static (float X, float Y, float Scale) StepBack(CChara chara) => (int)chara switch
    {
        1 => (-145, 80, .79f),
        2 => (-134, 0, .69f),
        6 => (-100, 90, .84f),
        7 => (-145, 25, .79f),
        9 => (-90, 90, .9f),
        10 => (-105, -25, .9f),
        12 => (5, 15, .9f),
        13 or 17 => (-125, 10, .88f),
        _ => (-90, 10, .88f),
    };

    public void SetBtlLive2D(CharaModel chara)
    {
        var (x, y, scale) = GetLive2DPositionY(chara.Chara);
        var (left, up, smaller) = StepBack(chara.Chara);
        _battleLive2DChr.Init(chara.GetBattleLive2DLoadPath(), InstanceId);
        _battleLive2DChr.SetPosition(new(x + left - _aside, y + up - UsualY, 0));
        _battleLive2DChr.SetScale(new Vector3(scale * smaller / UsualScale));
        _battleLive2DChr.View();
    }

    protected override void OnDestroyed() => _battleLive2DChr.Release();
}
