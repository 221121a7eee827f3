using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// The blow of one hero, from the right into the one who is struck, in units of the small figures. It comes within a few frames, stands there for
/// a moment and burns out, all behind the fighters, so that no face is covered. It is there only while it plays.
/// </summary>
public sealed class HeroStroke : WorldDrawn
{
    public const int BehindFighters = -2;

    const float Seconds = .6f, Arrival = .07f, Stays = .24f, Scar = .3f;

    /// <summary>Its number in the game's data; 0 strikes for all who have no stroke of their own.</summary>
    [Field] int _hero;

    [Field] StrokeForm _form;

    StrokeMesh? _mesh;
    double _start;
    float _size;

    public int Hero => _hero;

    internal StrokeMesh Mesh => _mesh ??= new(Color);

    public void Play(float size)
    {
        (_start, SortingOrder, _size) = (Clock.UnscaledTime, BehindFighters, size);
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
        if (gone >= 1) return;
        Mesh.Clear();
        var stroke = new StrokeBrush(Mesh, 1 - (1 - came) * (1 - came), gone, float.Lerp(1, Scar, gone));
        if (_hero > 0) stroke.Ground();
        StrokeForms.Draw(stroke, _form);
        pen.Canvas.Scale(_size, _size);
        Mesh.Draw(pen, MathF.Min(1, (1 - gone) / .7f));
    }

    protected override void OnDestroyed() => _mesh?.Dispose();
}
