using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The edge of a weapon where it passes through the struck one: before the body, and below the face.</summary>
public sealed class StrokeCut() : BriefStroke(arrival: .05f, stays: .34f, seconds: .52f)
{
    /// <summary>Among the fighters.</summary>
    [Field] int _order;

    HeroStroke? _stroke;
    float _direction;

    /// <param name="direction">in radians, against the clock</param>
    public void Play(HeroStroke stroke, float direction, float size)
    {
        (_stroke, _direction) = (stroke, direction);
        Play(_order, size);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        if (_stroke is not { } stroke) return;
        var mesh = stroke.Mesh;
        mesh.Clear();
        StrokeForms.DrawLine(new StrokeBrush(mesh, came, gone, 1 - gone), _direction);
        mesh.Draw(pen, 1 - gone);
    }
}
