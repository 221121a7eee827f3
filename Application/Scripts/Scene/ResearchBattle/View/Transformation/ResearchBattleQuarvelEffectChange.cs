using System.Numerics;
using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The hero's own way into the suit. Its shots follow each other by themselves as soon as it is shown.</summary>
public sealed class ResearchBattleQuarvelEffectChange : Component
{
    /// <summary>The hero in everyday clothes and in the suit.</summary>
    [Field] Image _oldSelf = null!;

    /// <summary>The suit close by, where it comes over hand, feet and head.</summary>
    [Field] ResearchBattleQuarvelEffectSuitPart[] _suitParts = null!;

    /// <summary>What shines in the colour of the weapon's light.</summary>
    [Field] Image[] _lights = null!;
    [Field] SKColor _color, _deep;
    [Field] float _tilt;
    [Field] Vector2 _heart;

    /// <summary>Behind what is seen close by.</summary>
    public SKColor Deep => _deep;

    /// <summary>How far the camera is turned at first, in degrees.</summary>
    public float Tilt => _tilt;

    /// <summary>Of the shadow that lands, seen from where it stands.</summary>
    public Vector2 Heart => _heart;

    /// <summary>What flies about the hero.</summary>
    public Sprite Piece => Object.GetComponentInChildren<Particles>(true)!.Sprite;

    public void SetHero(Sprite clothes, Sprite suit)
    {
        _oldSelf.Sprite = clothes;
        _oldSelf.Material!.SetColor("_Color", _color);
        foreach (var part in _suitParts) part.SetSuit(suit, _color);
        foreach (var light in _lights) light.Color = _color;
    }
}
