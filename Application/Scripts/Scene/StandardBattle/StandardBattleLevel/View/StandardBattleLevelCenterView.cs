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
    /// <summary>Below 1 there is room round the leader for what is held far out.</summary>
    [Field] float _share = 1;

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

    public void SetBtlLive2D(CharaModel chara)
    {
        var (x, y, scale) = GetLive2DPositionY(chara.Chara);
        _battleLive2DChr.Init(chara.GetBattleLive2DLoadPath(), InstanceId);
        _battleLive2DChr.SetPosition(new(x - _aside, y - UsualY, 0));
        _battleLive2DChr.SetScale(new Vector3(_share * scale / UsualScale));
        _battleLive2DChr.View();
    }

    protected override void OnDestroyed() => _battleLive2DChr.Release();
}
