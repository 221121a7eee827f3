using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Holds the place of the fight.</summary>
public sealed class ResearchBattleBackgroundView : ViewBase
{
    static readonly Vector2 Screen = new(667, 375);

    /// <summary>Half the size of its picture, beyond which no zoom and no tremor must look.</summary>
    [Field] Vector2 _place;

    /// <summary>So that the zooms have room.</summary>
    [Field] float _scaleTimes = 1;

    BattleBackground _background = null!;

    public void SetBackgroundObject(Func<Transform, BattleBackground> create)
    {
        _background = create(Transform);
        _background.Object.SetLayer(Object.Layer, true);
        _background.SetScaleTimes(_scaleTimes);
    }

    /// <summary>It lies mirrored.</summary>
    public void SetZoom((Vector2 Shift, Vector2 Growth) zoom, bool isSet)
    {
        var room = Vector2.Max(Vector2.Zero, _place * _scaleTimes * (Vector2.One + zoom.Growth) - Screen);
        _background.SetZoom((Vector2.Clamp(zoom.Shift * new Vector2(-1, 1), -room, room), zoom.Growth), isSet);
    }

    public void PreparePictures() => _background.PreparePictures();

    public void SetMaterialAlpha(float alpha) => _background.SetMaterialAlpha(alpha);
}
