using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// The blow of one hero, from the right into the one who is struck, in units of the small figures. It passes before him within a few frames, stands
/// there for a moment, and burns out behind the one whom it has struck. It is there only while it plays.
/// </summary>
public sealed class HeroStroke : WorldDrawn
{
    public const int BehindFighters = -2;

    const float Seconds = .5f, Arrival = .07f, Stays = .16f, Scar = .3f;

    /// <summary>It lies on its target, and leaves the heroes to be seen.</summary>
    const float Aside = -2, Narrow = .8f;

    /// <summary>Its number in the game's data; 0 strikes for all who have no stroke of their own.</summary>
    [Field] int _hero;

    [Field] StrokeForm _form;

    StrokeMesh? _mesh;
    double _start;
    float _size;

    public int Hero => _hero;

    /// <summary>Of those who strike together each only draws one line, in its own direction; none for whoever strikes alone.</summary>
    public float? Direction { get; set; }

    /// <param name="order">of the fighters, before whom it passes</param>
    public void Play(int order, float size)
    {
        (_start, SortingOrder, _size, Direction) = (Clock.UnscaledTime, order, size, null);
        Object.SetActive(true);
        World.Touch();
    }

    protected override void OnUpdate()
    {
        var time = Clock.UnscaledTime - _start;
        if (time > Stays) SortingOrder = BehindFighters;
        if (time > Seconds) Object.SetActive(false);
        World.Touch();
    }

    protected override void Draw(Pen pen)
    {
        var time = (float)(Clock.UnscaledTime - _start);
        var (came, gone) = (Math.Clamp(time / Arrival, 0, 1), Math.Clamp((time - Stays) / (Seconds - Stays), 0, 1));
        if (gone >= 1) return;
        _mesh ??= new(Color);
        _mesh.Clear();
        var stroke = new StrokeBrush(_mesh, 1 - (1 - came) * (1 - came), gone, float.Lerp(1, Scar, gone));
        if (Direction is { } direction) StrokeForms.DrawLine(stroke, direction);
        else
        {
            if (_hero > 0) stroke.Ground();
            StrokeForms.Draw(stroke, _form);
        }
        pen.Canvas.Translate(Aside, 0);
        pen.Canvas.Scale(Narrow * _size, _size);
        _mesh.Draw(pen, MathF.Min(1, (1 - gone) / .7f));
    }

    protected override void OnDestroyed() => _mesh?.Dispose();
}
