using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The edge of a weapon where it passes through the struck one: before the body, and below the face.</summary>
public sealed class StrokeCut : WorldDrawn
{
    const float Seconds = .52f, Arrival = .05f, Stays = .34f;

    /// <summary>Among the fighters.</summary>
    [Field] int _order;

    HeroStroke? _stroke;
    double _start;
    float _direction, _size;

    /// <param name="direction">in radians, against the clock</param>
    public void Play(HeroStroke stroke, float direction, float size)
    {
        (_stroke, SortingOrder, _direction, _size, _start) = (stroke, _order, direction, size, Clock.UnscaledTime);
        Object.SetActive(true);
        World.Touch();
    }

    protected override void OnUpdate()
    {
        if (Clock.UnscaledTime - _start > Seconds) Object.SetActive(false);
        World.Touch();
    }

    protected override void Draw(Pen pen)
    {
        var time = (float)(Clock.UnscaledTime - _start);
        var (came, gone) = (Math.Clamp(time / Arrival, 0, 1), Math.Clamp((time - Stays) / (Seconds - Stays), 0, 1));
        if (_stroke is not { } stroke || gone >= 1) return;
        var mesh = stroke.Mesh;
        mesh.Clear();
        StrokeForms.DrawLine(new StrokeBrush(mesh, came, gone, 1 - gone), _direction);
        pen.Canvas.Scale(_size, _size);
        mesh.Draw(pen, 1 - gone);
    }
}
