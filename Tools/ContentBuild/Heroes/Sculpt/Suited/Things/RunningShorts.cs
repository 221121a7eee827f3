using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Satin shorts over a runner's tights, with a border and a slit at the outer side.</summary>
sealed class RunningShorts(Sculpture clay, StatueBody body, Stuff satin, Stuff trim, Stuff seam)
{
    /// <summary>Behind the outer side, which is at .5; 0 is the inner one, .25 the front.</summary>
    const float Slit = .6f;

    /// <summary>A long stride pulls at the groin, from where most folds run out.</summary>
    static readonly Creases _stride = new(1.1f, new(new(.34f, .02f), new(.84f, .3f), .05f, 1.1f), new(new(.36f, -.06f), new(.9f, .12f), .05f, .9f),
        new(new(.3f, .06f), new(.5f, .42f), .045f, -1), new(new(.06f, .4f), new(.5f, .34f), .04f, .8f));

    /// <summary>On the leg that is ahead the knee smooths them.</summary>
    static readonly Creases _ahead = new(1.1f, new Crease(new(.4f, .05f), new(.86f, .26f), .05f, .9f));

    public void Leg(int side, Vector3 knee)
    {
        var (hips, root) = (body.Hips, body.Hips.At(side * 5.4f, -2, 0));
        var thigh = knee - root;
        Ring[] way = [new(hips.At(side * 4.4f, 10, .5f), side > 0 ? 7.6f : 7, 9, 9), new(hips.At(side * 5, 3, .4f), side > 0 ? 9.8f : 9.5f, 10.6f, 11.2f),
            new(root + thigh * .14f, 10.6f, 11.4f, 11.2f), new(root + thigh * .32f, 10.8f, 11.6f, 11),
            new(root + thigh * (side > 0 ? .54f : .31f), side > 0 ? 10 : 11.6f, side > 0 ? 10 : 12.4f, side > 0 ? 10.4f : 11.4f)];
        var folds = side > 0 ? _ahead : _stride;
        clay.Sheet(folds.Drawn(Look, Around), (u, v) =>
        {
            var t = u * (1 - .07f * StatueBody.Bump(Around(v), Slit, .03f));
            var fold = u * u * (.3f * MathF.Sin(v * MathF.Tau * 4 + 1)) + folds.High(u, Around(v));
            return Sculpture.On(Sculpture.Between(way, t), Sculpture.Section(way, t, hips.Front), 1 - v, fold);
        }, .5f, satin.Fold, 70, 150, body.Group);

        float Around(float v) => side > 0 ? 1 - v : (v + .5f) % 1;

        // moved aside so far that the border cuts none of them; between the legs they would be torn
        bool IsSpark(Vector3 at) => at.X > .2f && Around(at.Y) is > .32f and var around && around < (side > 0 ? .41f : .73f)
            && StatueWear.IsStar(Around(at.Y) * 8 + .07f, at.X * 4.4f, .52f);

        Stuff Look(Vector3 at)
        {
            var off = MathF.Abs(Around(at.Y) - Slit);
            return at.X > .93f || off < .014f ? trim : at.X is > .88f and < .9f || IsSpark(at) ? seam : satin;
        }
    }
}
