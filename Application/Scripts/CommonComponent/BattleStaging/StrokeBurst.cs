using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The light of a blow, which bursts behind the struck one: its dark shape stands out, and one sees how it takes the blow.</summary>
public sealed class StrokeBurst() : BriefStroke(arrival: .05f, stays: .12f, seconds: .25f)
{
    HeroStroke? _stroke;

    public void Play(HeroStroke stroke, float size)
    {
        _stroke = stroke;
        Play(HeroStroke.BehindFighters, size);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        if (_stroke is not { } stroke) return;
        stroke.Mesh.Clear();
        StrokeHits.Burst(new(stroke.Mesh, came, gone, 1));
        stroke.Mesh.Draw(pen, 1 - gone);
    }
}
