using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// The blow of one hero, from the right into the one who is struck, in units of the small figures, all behind the fighters, so that no face is covered.
/// </summary>
public sealed class HeroStroke() : BriefStroke(arrival: .07f, stays: .4f, seconds: .76f)
{
    public const int BehindFighters = -2;

    const float Scar = .3f;

    /// <summary>Its number in the game's data; 0 strikes for all who have no stroke of their own.</summary>
    [Field] int _hero;

    [Field] StrokeForm _form;

    /// <summary>By how much farther off than the others the hero stands, in order to shoot.</summary>
    [Field] float _range;

    /// <summary>Of the weapon or wings: so much farther off the hero stands who raises it before the last blow.</summary>
    [Field] float _breadth;

    StrokeMesh? _mesh;
    Vector2? _from;

    public int Hero => _hero;
    public float Range => _range;
    public float Breadth => _breadth;
    internal StrokeForm Form => _form;

    /// <summary>Comes from below, so that two blows of the same hero differ. What falls or breaks the floor cannot.</summary>
    public bool IsRising { get; set => field = value && _form is not (StrokeForm.Smash or StrokeForm.Quake or StrokeForm.Bolts or StrokeForm.Wave); }

    internal StrokeMesh Mesh => _mesh ??= new(Color);

    /// <param name="from">the weapon that shoots, seen from the struck one</param>
    public void Play(float size, Vector2? from = null)
    {
        // what rises is drawn upside down
        _from = from * new Vector2(1, IsRising ? 1 : -1) / size;
        Play(BehindFighters, size);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        Mesh.Clear();
        var stroke = new StrokeBrush(Mesh, 1 - (1 - came) * (1 - came), gone, float.Lerp(1, Scar, gone));
        if (_hero > 0) stroke.Ground();
        Mesh.IsRising = IsRising;
        StrokeForms.Draw(stroke, _form, _from);
        Mesh.Draw(pen, MathF.Min(1, (1 - gone) / .7f));
    }

    protected override void OnDestroyed() => _mesh?.Dispose();
}
