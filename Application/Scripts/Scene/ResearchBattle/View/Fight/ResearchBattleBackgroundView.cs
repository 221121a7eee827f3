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

    public void SetZoom((Vector2 Shift, Vector2 Growth) zoom, bool isSet) => _background.SetZoom(zoom, isSet);
    public void SetMaterialAlpha(float alpha) => _background.SetMaterialAlpha(alpha);
}
