using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

sealed partial class CrescentStatue
{
    /// <summary>What lies on her lap. The moon does not reach the farther knee.</summary>
    static readonly (Stuff[] Cloth, Stuff Woven, Stuff Border) _wrap = Brocade(0), _farther = Brocade(.5f);

    static (Stuff[] Cloth, Stuff Woven, Stuff Border) Brocade(float glow)
    {
        Stuff[] cloth = [.. Stuff.Run("8C62CC", "E8A4F0", Finish.Cloth, kind: "wrap").Select(stuff => stuff with { Glow = glow })];
        return (cloth, Stuff.On(cloth[6], "FFC8F0"), Stuff.Of("F0709C", glow: glow));
    }

    /// <summary>She sits with one leg over the other, in wide trousers.</summary>
    void Lap(Sculpture clay)
    {
        (Vector3 Knee, Place Ankle) near = hasStar ? (new(16, 9.5f, 34), Place.Along(new(13, -20, 30), new(0, .9f, .3f), new(.1f, -.35f, .9f)))
            : (new(27, 10, 30), Place.Along(new(23, -29, 35), new(.26f, .96f, .05f), new(.8f, -.3f, .5f)));
        (Vector3 Knee, Place Ankle) far = hasStar ? (new(27, 11, 20), Place.Along(new(25, -21, 20), new(0, .9f, .3f), new(.1f, -.35f, .9f)))
            : (new(36, 4, 18), Place.Along(new(9, -33, 25), new(.64f, .74f, .2f), new(.3f, -.6f, .7f)));
        // the one behind lies in the shade of the other, and ends higher
        Leg(clay, -1, near, hasStar ? .64f : .74f, _skirt);
        Leg(clay, 1, far, hasStar ? .7f : .64f, hasStar ? _dusky : _behind);
        if (!hasStar) return;
        var seat = new Vector2(22, 16);
        var lap = new LapCloth(Limb(-1, near, .74f), Limb(1, far, .7f), seat);
        clay.As(FigurePart.Loose, () => lap.Lay(clay, Apron, 19));
        // it has come to see the star
        clay.As(FigurePart.Guest, () => MoonHare.Sit(clay, Place.World.Turned(-52) with { Origin = lap.On(seat.X, seat.Y) }));
    }

    /// <summary>Her robe has a border of brocade, and stars are woven into it.</summary>
    Stuff Apron(Vector3 at)
    {
        var on = StatueWear.Pleated(at with { X = MathF.Max(0, at.X - LapCloth.Edge) }, LapCloth.Folds);
        var (cloth, woven, border) = at.Y < .33f ? _farther : _wrap;
        if (at.X > .965f || at.Z < .9f && at.X > LapCloth.Edge || at.X is > .82f and < .835f) return _gilt;
        if (at.X > .82f) return MoonCloth.IsBrocade(StatueWear.Pleat(at, LapCloth.Folds) + 1, (at.X - .9f) * 9 + 2.5f) ? _gilt : border;
        return MoonCloth.IsBrocade(on.Y * 11, at.X * 7 + .4f) ? woven
            : Stuff.Of(cloth, .04f + .86f * Vectors.Step(LapCloth.Edge + .12f, LapCloth.Edge - .08f, at.X - Knee(at.Y)));

        // light reaches farther down over both knees than between them
        static float Knee(float across) => .3f * MathF.Max(StatueBody.Bump(across, .5f, .065f), StatueBody.Bump(across, .2f, .065f)) - .1f;
    }

    /// <param name="hem">where it ends on the shin, from 0 to 1</param>
    void Leg(Sculpture clay, int side, (Vector3 Knee, Place Ankle) leg, float hem, Stuff[] cloth)
    {
        var (limb, folds) = (Limb(side, leg, hem), side < 0 ? _lap : _farLap);
        clay.Sheet(folds.Drawn(at => Weave(at.X, Turn(at.Y), cloth), Turn), (u, v) =>
        {
            var front = Vector3.Lerp(Vector3.UnitY, _hips.Front, Vectors.Step(.35f, .7f, u));
            var at = Sculpture.On(Sculpture.Between(limb, u), Sculpture.Section(limb, u, front), Turn(v), folds.High(u, Turn(v)));
            // the seat presses it flat
            return u < .5f ? at with { Y = MathF.Max(at.Y, u * 12 - 9) } : at;
        }, .25f, _valley, 120, 120, clay.NewBody()).Calm(121, 8, 4);
        Foot(clay, side, leg.Knee, leg.Ankle);

        // its seam is below
        static float Turn(float across) => (1.75f - across) % 1;
    }

    /// <summary>What the robe lies on: pressed flat below where she sits, and wider towards the hem.</summary>
    Ring[] Limb(int side, (Vector3 Knee, Place Ankle) leg, float hem)
    {
        var (hip, knee, shin) = (_hips.At(side * 7, 2, 0), leg.Knee, leg.Ankle.Origin - leg.Knee);
        var (slim, close) = hasStar ? (.8f, .7f) : (1, 1);
        // a knee is round, however much it is bent
        var (above, below, calf, end) = (Vector3.Lerp(hip, knee, .7f), knee + shin * .18f, knee + shin * hem * .57f, knee + shin * hem);
        Ring Cap(float round) => new(Vector3.Lerp((above + below) / 2, knee, round), 6.4f * close, 7.8f * close, 3.6f);
        return
        [
            new(_hips.At(side * 5, 6, -3), 9.4f, 8.4f, 11), new(hip, 10 * slim, 8.4f * slim, 11.4f * slim),
            new(Vector3.Lerp(hip, knee, .4f), 8.4f * slim, 7.6f * slim, 9 * slim), new(above, 7 * close, 7 * close, 5.6f),
            .. hasStar ? (Ring[])[Cap(.86f), new(below, 3.2f, 5, 4.6f), new(calf, 4.2f, 4.5f, 6.2f), new(end, 5.6f, 5.6f, 6.4f)]
                : [Cap(.6f), new(below, 6.2f, 5.8f, 6.6f), new(calf, 5.1f, 5.2f, 6.2f), new(end, 6.4f, 5.6f, 6.4f)],
        ];
    }

    /// <summary>Folds of her lap: two from the hollow of the knee, one below its cap, two from the hem. Around: 0 is towards us, .25 above.</summary>
    static readonly Creases _lap = new(1.5f, new(new(.54f, -.22f), new(.36f, .04f), .05f, -.7f), new(new(.57f, -.22f), new(.57f, .08f), .05f, .7f),
        new(new(1.14f, .02f), new(.7f, .1f), .06f, 1.4f), new(new(1.14f, .2f), new(.66f, .17f), .07f, 1.6f),
        new(new(.66f, -.16f), new(.63f, .1f), .04f, -1.2f));

    /// <summary>Of the leg behind one sees little but its knee, and that is smooth.</summary>
    static readonly Creases _farLap = new(1.5f, new Crease(new(1.14f, .02f), new(.78f, .1f), .06f, 1.4f));

    Stuff Weave(float along, float around, Stuff[] cloth) => along is > .93f and < .965f ? _gilt
        : cloth == _dusky && along < .93f && MoonCloth.IsWave(along, around) ? _ebb
        : cloth != _skirt ? Stuff.Of(cloth, hasStar ? 1.6f * along - .75f : .12f + along * .8f)
        : MoonCloth.IsMoon(along, around) ? _spark : along < .93f && MoonCloth.IsWave(along, around) ? _foam
        : Stuff.Of(cloth, hasStar ? MathF.Max(1.6f * along - .98f, .5f * Top(along, around))
            : MathF.Max(along * 1.3f - .3f, .3f * Vectors.Step(.1f, .95f, Bulge(along, around))));

    /// <summary>What looks up of a thigh and its knee, from where the shin falls away in the shade.</summary>
    static float Top(float along, float around)
    {
        var aside = around - MathF.Round(around);
        return Vectors.Step(.008f, -.008f, along - .605f + 2.4f * (aside - .13f) * (aside - .13f))
            * Vectors.Step(-.03f, 0, aside - .12f * Vectors.Step(.5f, .1f, along));
    }

    /// <summary>How much of the light from above lies on a knee, from 0 to 1.</summary>
    static float Bulge(float along, float around) =>
        MathF.Exp(-MathF.Pow((along - .53f) / .085f, 2) - MathF.Pow((around - .1f - MathF.Round(around - .1f)) / .13f, 2));

    void Foot(Sculpture clay, int side, Vector3 knee, Place ankle)
    {
        clay.Legs[side] = (knee, ankle.Origin);
        var (sock, sole) = hasStar && side > 0 ? (_farSock, _farSole) : (_sock, _violet);
        var shin = ankle.Origin - knee;
        // above its calf the robe is closer
        var foot = clay.NewGroup();
        clay.Tube(sock, ankle.Front with { Y = 0 }, [new(knee + shin * .46f, 4, 2.9f, 5), new(knee + shin * .6f, 4.4f, 2.9f, 5.4f),
            new(knee + shin * .8f, 2.4f, 2.4f, 2.8f), new(knee + shin * .94f, 2, 2.3f, 3), new(ankle.Origin, 2.1f, 2.6f, 3.6f),
            new(ankle.At(0, -3, -1), 2.2f)], null, foot, 60, 40);
        clay.Shoe(ankle, at => MathF.Abs(at.Y - .25f) is var off && at.X is > .5f and < .74f && MathF.Abs(off - (.74f - at.X) * .8f) < .035f ? _red
            : hasStar && at.X is > .72f and < .92f && MathF.Abs(at.Y - .25f) < .012f ? _dim : sock,
            sole, hasStar ? 1 : 1.5f, .66f, foot, hasStar ? -shin.Unit() : null);
    }
}
