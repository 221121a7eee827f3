using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What a weapon does to the struck one: before the body, and below the face.</summary>
public sealed class StrokeCut() : BriefStroke(arrival: .05f, stays: .22f, seconds: .42f)
{
    /// <summary>Of every second blow.</summary>
    const float Flatter = .3f;

    /// <summary>The claw itself would hide the place where it hits.</summary>
    const int BeforeHeroesAndClaw = 19;

    /// <summary>Among the fighters, when an enemy is struck.</summary>
    [Field] int _order;

    HeroStroke? _stroke;
    float _direction;
    bool _isAlone, _isOnHeroes;

    /// <param name="direction">in radians, against the clock</param>
    /// <param name="length">it burns as long as all stand still</param>
    /// <param name="isAlone">no stroke of the hero fills the place behind it</param>
    public void Play(HeroStroke stroke, float direction, float size, float length, bool isAlone, bool isOnHeroes = false)
    {
        (_stroke, _direction, _isAlone, _isOnHeroes) = (stroke, direction, isAlone, isOnHeroes);
        Play(isOnHeroes ? BeforeHeroesAndClaw : _order, size, length);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        if (_stroke is not { } stroke) return;
        var mesh = stroke.Mesh;
        mesh.Clear();
        var brush = new StrokeBrush(mesh, came, gone, 1 - gone);
        StrokeHits.Cut(brush, stroke.Form, stroke.IsRising ? _direction * Flatter : _direction, _isAlone);
        mesh.Draw(pen, MathF.Min(1, 2 * (1 - gone)));
        // As paint, white that dies would be grey on a dark body.
        mesh.Clear();
        StrokeHits.Contact(brush, stroke.Form, 1 / Size, _isOnHeroes);
        mesh.Draw(pen, 1, SKBlendMode.Plus);
        MaskSplinters.Draw(pen, came, gone);
    }
}
