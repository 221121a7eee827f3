/*
 * Poses a crouching figure with one hand near its knee and a fish hanging from the other. Pose
 * sets the legs first, since the resting arm is placed from what one leg returns, then pinches at
 * a point beside the eyes and passes the result to Fish as the tail. Fish measures all its parts
 * from there, and Skin colours the body point by point.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Crouches among cats, and holds up what the meeting is about.</summary>
sealed class ChairingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-6, 12);
    static readonly Stuff _back = Stuff.Of("5FB8F4", Finish.Leather, .15f) with { Kind = "fish" },
        _belly = Stuff.Of("F4FAFF", Finish.Leather, .15f) with { Kind = "fish" }, _fin = Stuff.Of("3A7ACC", Finish.Leather) with { Kind = "fish" },
        _white = Stuff.Of("FFF6D0"), _eye = Stuff.Of("221F3E", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(6, 6, 4);
    protected override Place Chest => _view.Turned(-4, 18, -6) with { Origin = Hips.At(0, 29, 5) };
    protected override bool IsSeated => true;
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(1, Hips.Origin + _view.Way(15, -26, 16), _view.Way(.8f, 1, .9f), _view.Way(.4f, 0, 1));
        var knee = body.Leg(-1, Hips.Origin + _view.Way(-15, -26, 16), _view.Way(-.8f, 1, .9f), _view.Way(-.4f, 0, 1));
        body.Arm(-1, knee + _view.Way(9, 5, 10), _view.Way(-1, .1f, -.5f), _view.Way(.7f, -.7f, .3f), _view.Way(.1f, .5f, 1)).Relax(22, 5);
        clay.IsBefore = true;
        Fish(clay, body.Pinch(1, Eyes + new Vector3(24, 0, 18), new(1, -1, -.1f), new(-.3f, 1, .1f), new(.5f, .1f, .8f)));
        clay.IsBefore = false;
    }

    /// <summary>Its back is to the left, and one eye looks at us.</summary>
    /// <param name="tail">by which it hangs</param>
    static void Fish(Sculpture clay, Vector3 tail)
    {
        var at = Place.World.Turned(8, 0, 8) with { Origin = tail };
        // The rings run from the tail to the snout, so X in Skin grows towards the head; in
        // reverse order its markings would land at the wrong end.
        clay.Tube(Skin, at.Front, [new(at.At(0, -1, 0), 1.2f, .8f, .8f), new(at.At(0, -4, 0), 1.7f, 1, 1), new(at.At(-.4f, -10, 0), 5, 2, 2),
            new(at.At(-.4f, -16.5f, 0), 6.8f, 2.6f, 2.6f), new(at.At(0, -23, 0), 5.6f, 2.4f, 2.4f), new(at.At(.6f, -27.5f, 0), 3, 1.6f, 1.6f),
            new(at.At(.8f, -29, 0), .8f)], null, 0, 160, 120);
        Fin((0, -2.6f), (2.4f, 1), (6.4f, 6), (1.4f, 3.4f), (0, 2.6f), (-1.4f, 3.4f), (-6.4f, 6), (-2.4f, 1));
        Fin((-4.6f, -20), (-4, -9), (-7.6f, -10), (-9.6f, -14), (-9, -18.6f));
        Fin((5, -17), (8.4f, -11.6f), (7.6f, -9.6f), (4, -11));
        clay.Ball(_white, at.To(-.8f, -24, 1.7f), 1.9f, 1.9f, .9f);
        // Lies .7 further out than the white, which would otherwise cover it.
        clay.Ball(_eye, at.To(-.8f, -24, 2.4f), 1.2f, 1.2f, .6f);

        void Fin(params (float, float)[] outline) => clay.Plate(_ => _fin, _fin, at, outline, .4f, .3f);
    }

    static Stuff Skin(Vector3 at)
    {
        var aside = (at.Y - .25f) * 12;
        // A curved line behind the head: at Y = .25 it lies at X = .66, and at Y = .35 aside is
        // 1.2, which moves it tailwards to about .643. It is tested first, so it wins over the
        // scales.
        if (MathF.Abs(at.X - .66f + .012f * aside * aside) < .012f) return _fin;
        // each scale ends in an arc, and every second row is shifted
        var (along, row) = (at.X * 15 % 1, MathF.Floor(at.X * 15));
        // 0 in the middle of a scale and 1 at its borders, so the arc runs from .25 of the row's
        // length to .85.
        var across = MathF.Abs((at.Y * 15 + row * .5f + 1) % 1 - .5f) * 2;
        var isScale = at.X is > .24f and < .62f && MathF.Abs(along - .25f - .6f * across * across) < .1f;
        return isScale ? _fin : at.Y is > .29f and < .8f ? _back : _belly;
    }
}
