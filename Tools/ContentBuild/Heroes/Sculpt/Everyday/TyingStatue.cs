using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Kneels beside us on one knee, ties the laces of the other foot, and looks up. His bag is not on him, as its strap would hang loose, his trousers are darker
/// than usual, as his jacket lies on them, and that has no white shoulders, which would cut his arms in two. One would see the street between thin legs.
/// </summary>
sealed class TyingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(.88f).WithShoulders(1.12f).WithLegs(1.22f), wear with
    {
        Extra = Extra.None, Jacket = wear.Jacket! with { Kind = JacketKind.Stand, Hem = 350 },
        Bottom = BottomKind.Trousers, BottomColor = Tone.Hex("D8B07C"),
    })
{
    static readonly Place _view = Place.World.Turned(24, 28);
    static readonly Stuff _lace = Stuff.Of("FFF8E8", glow: .5f), _seat = Stuff.Of("D8B07C");

    protected override Place Hips { get; } = _view.Turned(0, 24, 0);
    protected override Place Chest => _view.Turned(-14, 41, 4) with { Origin = Hips.At(0, 24, 13) };
    public override float Away => 69;
    public override Vector3 Eyes => base.Eyes + Vector3.UnitY * 4.2f;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -38, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // he sits on his heel, and his trousers are seen between his thighs
        clay.Ball(_seat, _view with { Origin = Hips.Origin + _view.Way(15, -18, -6) }, 36, 20, 13, body.Body.Group);
        var ankle = Hips.Origin + _view.Way(8, -24.5f, 49);
        body.Leg(1, ankle, _view.Way(.62f, .3f, 1), _view.Way(.1f, 0, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-25, -31, -14), _view.Way(-.2f, -.6f, 1), _view.Way(-.1f, -1, .5f));
        var knot = ankle + _view.Way(-.5f, 1.2f, 9.4f);
        clay.Ball(_lace, _view with { Origin = knot }, 1.3f, 1.1f, 1);
        foreach (var side in new[] { -1, 1 })
        {
            // each hand draws a loop tight, and the ends hang down
            var seen = Place.World.Turned(side * 24, 28);
            var held = body.Pinch(side, knot + _view.Way(side * 10.5f, 8, 0), _view.Way(side, .3f, .3f), seen.Way(side * -.8f, -.8f, .5f),
                seen.Way(side * .3f, .5f, .8f));
            Vector3 At(float share, float off) => Vector3.Lerp(knot, held, share) + _view.Way(0, off, 0);
            clay.Tube(_lace, _view.Front, [new(knot, .5f), new(At(.45f, 1.5f), .8f, .3f, .3f), new(At(1.05f, .5f), .8f, .3f, .3f),
                new(At(.5f, -1.3f), .8f, .3f, .3f), new(knot, .5f)], null, 0, 40, 12);
            clay.Tube(_lace, _view.Front, [new(knot, .5f), new(knot + _view.Way(side * 2.4f, -1.6f, 1.6f), .6f, .3f, .3f),
                new(knot + _view.Way(side * 4.2f, -5.6f, 1.4f), .6f, .3f, .3f)], null, 0, 20, 12);
        }
    }
}
