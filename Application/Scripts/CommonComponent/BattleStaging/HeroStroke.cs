using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The blow of one hero, from the right into the one who is struck, in units of the small figures. It is there only while it plays.</summary>
public sealed class HeroStroke : WorldDrawn
{
    const float Seconds = .62f, Arrival = .1f, Stay = .2f;

    /// <summary>It lies on its target, and leaves the heroes to be seen.</summary>
    const float Aside = -2, Narrow = .8f;

    /// <summary>Its number in the game's data; 0 strikes for all who have no stroke of their own.</summary>
    [Field] int _hero;

    [Field] StrokeForm _form;

    StrokeMesh? _mesh;
    double _start;

    public int Hero => _hero;

    public void Play()
    {
        _start = Clock.UnscaledTime;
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
        var (came, gone) = (Math.Clamp(time / Arrival, 0, 1), Math.Clamp((time - Stay) / (Seconds - Stay), 0, 1));
        if (gone >= 1) return;
        _mesh ??= new(Color);
        _mesh.Clear();
        var stroke = new StrokeBrush(_mesh, 1 - (1 - came) * (1 - came), gone * gone);
        stroke.Ground();
        StrokeForms.Draw(stroke, _form);
        stroke.Impact();
        pen.Canvas.Translate(Aside, 0);
        pen.Canvas.Scale(Narrow, 1);
        _mesh.Draw(pen, MathF.Min(1, (1 - gone) / .5f));
    }

    protected override void OnDestroyed() => _mesh?.Dispose();
}
