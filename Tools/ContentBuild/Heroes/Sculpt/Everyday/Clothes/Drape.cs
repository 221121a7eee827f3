using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth that hangs round a trunk from the shoulders. Bands that lie on it finish its hem and its front.</summary>
/// <param name="hem">where it ends on the trunk, as its neck</param>
/// <param name="ease">how far it stands off</param>
/// <param name="fit">what it does at its hem</param>
sealed class Drape(StatueBody body, float hem, float neck, float ease, DrapeFit fit)
{
    /// <summary>Wool hangs from the armpits behind; in front folds would be cuts in its ribs.</summary>
    static readonly Creases _woollen = new(.8f, new(new(.66f, .6f), new(.42f, .7f), .045f, 1), new(new(.66f, .9f), new(.4f, .8f), .045f, -1));

    /// <summary>Of the trunk, from the crotch to the chin.</summary>
    const float Height = 62;

    static readonly Creases _folds = new(.8f,
        new(new(.32f, .04f), new(.46f, .16f), .045f, 1), new(new(.32f, .46f), new(.47f, .34f), .05f, 1),
        new(new(.67f, .05f), new(.53f, .17f), .045f, 1), new(new(.67f, .45f), new(.51f, .33f), .05f, 1),
        new(new(.33f, .17f), new(.44f, .23f), .03f, 1), new(new(.66f, .6f), new(.42f, .7f), .045f, 1), new(new(.66f, .9f), new(.4f, .8f), .045f, -1));

    /// <summary>A wrap is drawn smooth over the chest by its sash, and gathered only above that.</summary>
    static readonly Creases _wrapped = new(.8f, new(new(.32f, .04f), new(.46f, .16f), .045f, 1), new(new(.32f, .46f), new(.47f, .34f), .05f, 1));

    /// <summary>How far it hangs on below its hem, in centimetres, and how far it spreads there.</summary>
    public (float Length, float Spread, Vector3 Wind) Tails { get; init; }

    /// <summary>Half of what it leaves open in front, as a share of the girth; 0 closes it.</summary>
    public float Gap { get; init; }

    /// <summary>Whether there are folds on it; under a jacket they would push through that.</summary>
    public bool IsPlain { get; init; }

    public bool IsWoollen { get; init; }

    Creases Folds => IsWoollen ? _woollen : Neckline != null ? _wrapped : _folds;

    /// <summary>How high it reaches on the trunk, by the share of the girth from the middle of the front; without it, to the neck all round.</summary>
    public Func<float, float>? Neckline { get; init; }

    float Length => (neck - hem) * Height + Tails.Length;

    /// <summary>A point so far off the cloth.</summary>
    public Vector3 On(float t, float turn, float off = 0) => body.On(t, turn, Reach(t, turn) + off) + Fallen(t, turn);

    /// <summary>The same as a place that looks away from the body.</summary>
    public Place Spot(float t, float turn, float off = 0) =>
        body.Spot(t, turn, Reach(t, turn) + off) is var spot ? spot with { Origin = spot.Origin + Fallen(t, turn) } : default;

    const int Rows = 20, Columns = 44;

    ClothNet? _net;
    Vector3[] _fallen = [];

    /// <summary>How far a place of the cloth has moved as that came to rest.</summary>
    Vector3 Fallen(float t, float turn)
    {
        if (IsPlain) return default;
        if (_net == null) Settle();
        return _net!.Between(_fallen, (neck - t) / (neck - hem) * (Rows - 1), turn);
    }

    void Settle()
    {
        (float T, float Turn)[] spots = [.. Enumerable.Range(0, Rows * Columns)
            .Select(i => (neck - i / Columns * (neck - hem) / (Rows - 1), i % Columns / (float)Columns))];
        Place[] rest = [.. spots.Select(at => body.Spot(at.T, at.Turn, Reach(at.T, at.Turn)))];
        _net = new ClothNet([.. rest.Select(static place => place.Origin)], Columns, [.. spots.Select(at => IsLoose(at.T, at.Turn))])
            .Weave(Tails.Length > 0 ? .02f : .07f, .8f).Settle((row, column, at) =>
            {
                var place = rest[row * Columns + column];
                // an open jacket lies on whatever is worn below it
                var within = Vector3.Dot(place.Origin - at, place.Front) - (Gap > 0 ? -.6f : ease * .3f);
                return within > 0 ? at + place.Front * within : at;
            });
        _fallen = [.. _net.Points.Select((at, i) => at - rest[i].Origin)];
    }

    /// <summary>So far above its hem cloth stays where it is sewn to be. A short open jacket would bag there.</summary>
    float Held => Gap > 0 ? hem < .28f ? .1f : .24f : fit == DrapeFit.Free ? -1 : .04f;

    /// <summary>Cloth hangs on the shoulders and the arms, and is held by a belt or a ribbed hem; the borders of an open front stay straight.</summary>
    bool IsLoose(float t, float turn) => t < .74f && t > hem + Held
        && !(t > .54f && MathF.Abs(MathF.IEEERemainder(turn, .5f)) < .09f) && (Gap == 0 || MathF.Abs(MathF.IEEERemainder(turn - .25f, 1)) > Gap + .03f);

    float Reach(float t, float turn)
    {
        var side = MathF.Abs(turn - MathF.Floor(turn) - .25f);
        // it falls straight from the chest
        var chest = 1.3f * StatueBody.Bump(t, .53f, .1f) * StatueBody.Bump(side, 0, .2f);
        var above = t - hem;
        return fit switch
        {
            // it swells over the belt that holds it
            DrapeFit.Tucked => .3f + (ease + chest + (IsPlain ? 0 : .9f) * StatueBody.Bump(above, .1f, .06f)) * Vectors.Step(.035f, .09f, above),
            DrapeFit.Gathered => ease + chest + 1.1f * StatueBody.Bump(above, .1f, .06f) - .5f * Vectors.Step(.05f, 0, above)
                + (IsPlain ? 0 : 3 * StatueBody.Bump(t, .39f, .1f)),
            _ => ease + chest + 1.1f * Vectors.Step(.2f, 0, above) + PastWaist(t),
        };
    }

    /// <summary>How far one that nothing holds stands off the waist.</summary>
    float PastWaist(float t) => Tails.Length > 0 ? 4.4f * StatueBody.Bump(t, .32f, .14f)
        : IsPlain ? 0
        : Gap > 0 ? 3.6f * StatueBody.Bump(t, .38f, .14f) + .8f * Vectors.Step(.4f, .2f, t)
        : 2 * StatueBody.Bump(t, .36f, .1f);

    /// <summary>A point on what hangs on, so many centimetres below its hem.</summary>
    public Vector3 Below(float down, float turn, float off) => Hanging((neck - hem) * Height + down, turn, off);

    /// <param name="down">from the neck, in centimetres</param>
    Vector3 Hanging(float down, float turn, float off)
    {
        var t = neck - down / Height;
        if (t >= hem || Tails.Length == 0) return On(t, turn, off);
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        var (far, wave) = ((hem - t) * Height / Tails.Length, MathF.Sin(turn * MathF.Tau * 6 + 1));
        var reach = Tails.Spread * MathF.Pow(far, 1.2f) + 1.8f * wave * far;
        return On(hem, turn, off) + body.Hips.Way(cos * reach, 0, sin * reach) - Vector3.UnitY * (far * Tails.Length) + Tails.Wind * (far * far);
    }

    /// <param name="look">by place on the trunk</param>
    public void Add(Sculpture clay, Func<Vector3, Stuff> look, Stuff? lining = null)
    {
        var drawn = IsPlain ? look : Folds.Drawn(look);
        clay.Sheet(mark => drawn(new(neck - Down(mark.X, Turn(mark.Y, mark.X)) / Height, Turn(mark.Y, mark.X), mark.Z)), (u, v) =>
        {
            var turn = Turn(v, u);
            var down = Down(u, turn);
            var t = neck - down / Height;
            // hem and front hang straight
            var free = IsPlain ? 0 : Vectors.Step(hem + .04f, hem + .1f, t) * (Gap > 0 ? Vectors.Step(.03f, .12f, MathF.Min(v, 1 - v)) : 1);
            // where a sleeve comes out of it, folds would fray the seam
            free *= 1 - Vectors.Step(.5f, .6f, t) * Vectors.Step(.1f, .17f, MathF.Abs(MathF.IEEERemainder(turn - .25f, .5f)));
            // below its deepest folds lies something else
            return Hanging(down, turn, .7f * free * MathF.Max(0, Folds.High(t, turn - MathF.Floor(turn))));
        }, .5f, lining, 100, 160, body.Group);
    }

    float Down(float u, float turn)
    {
        var cut = Neckline == null ? 0 : (neck - Neckline(MathF.Abs(MathF.IEEERemainder(turn - .25f, 1)))) * Height;
        return cut + u * (Length - cut);
    }

    // what is closed has its seam behind
    float Turn(float v, float down) => Gap > 0 ? .25f + Open(down) + (1 - 2 * Open(down)) * v : v - .25f;

    /// <summary>Both sides of a front fall apart towards the hem.</summary>
    /// <param name="down">from 0 at the neck to 1</param>
    float Open(float down) => Gap * (1 + .8f * down * down);

    /// <summary>A band round its hem.</summary>
    /// <param name="high">in centimetres</param>
    public void Hem(Sculpture clay, Func<Vector3, Stuff> look, float high) =>
        clay.Sheet(look, (u, v) => Hanging(Length + .4f - high * (1 - u), Turn(v, 1), .55f), .7f, null, 10, 160);

    /// <summary>Bands along both sides of its front.</summary>
    /// <param name="wide">in centimetres</param>
    /// <param name="above">how far above its hem they end</param>
    /// <param name="below">how far below its neck they begin</param>
    public void Front(Sculpture clay, Func<Vector3, Stuff> look, float wide, float above, float below)
    {
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(look, (u, v) =>
            {
                var down = below + u * (Length - above - below);
                return Hanging(down, .25f + side * (Open(down / Length) + wide / 82 * (side > 0 ? v : 1 - v) - .004f), .6f);
            }, .6f, null, 80, 6);
    }
}
