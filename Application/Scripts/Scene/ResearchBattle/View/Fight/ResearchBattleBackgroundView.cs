using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Holds the place of the fight.</summary>
public sealed class ResearchBattleBackgroundView : ViewBase
{
    BattleBackground _background = null!;

    public void SetBackgroundObject(Func<Transform, BattleBackground> create)
    {
        _background = create(Transform);
        _background.Object.SetLayer(Object.Layer, true);
    }

    /// <summary>It lies mirrored.</summary>
    public void SetZoom((Vector2 Shift, Vector2 Growth) zoom, bool isSet) => _background.SetZoom((zoom.Shift * new Vector2(-1, 1), zoom.Growth), isSet);
    public void SetMaterialAlpha(float alpha) => _background.SetMaterialAlpha(alpha);
}
