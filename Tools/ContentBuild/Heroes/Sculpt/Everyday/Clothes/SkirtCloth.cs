/*
 * Shapes a skirt as one sheet, standing through Add or seated through Lie, where u runs from waist
 * to hem and v across the cloth. Both bend the sheet with Fold, and Look colours it from the same
 * Fold, so the dark lines land in the valleys of the relief. Change the slant of the folds in one
 * place and it must change in the others.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A skirt in pleats or wide folds.</summary>
sealed class SkirtCloth(Sculpture clay, StatueBody body, Costume wear, Fabrics fabrics)
{
    /// <summary>
    /// Must be whole: Fold(1) is then Fold(0) plus this count, and the pleats meet where the sheet
    /// closes.
    /// </summary>
    readonly int _folds = wear.Bottom switch { BottomKind.LongSkirt => 9, BottomKind.Flared => 8, _ => 15 };

    /// <summary>It lies on the hips, and swings to the side to which they or the wind push it.</summary>
    public void Add(Vector3 wind)
    {
        const float lying = 13;
        var (length, flare) = wear.Bottom switch { BottomKind.LongSkirt => (72f, 17f), BottomKind.Flared => (45, 16), _ => (36, 11) };
        // below a coat there is no room
        if (wear.Jacket is { Hem: > 600 }) flare *= .8f;
        // Hips whose up axis leans towards +X push the cloth to the other side: a lean of .2
        // without wind gives -8, so below swings is .5 and far .19.
        var push = wind.X - 40 * body.Hips.Up.X;
        // a hoodie hangs over its pleats
        var isUnder = wear.Top.Kind == TopKind.Hoodie;
        var (swings, far) = (push > 0 ? 0 : .5f, .38f * MathF.Min(1, MathF.Abs(push) / 16));
        clay.As(FigurePart.Loose, () => clay.Sheet(Look, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            var (lies, aside) = (MathF.Min(length * u, lying), MathF.Cos((v - swings) * MathF.Tau));
            var down = length * u - lies;
            // Runs from -1 in a crease to .6 on a ridge. The .5 * u shifts creases by .16 of a
            // fold at the hem, which Look repeats.
            var wave = 1.6f * MathF.Abs(MathF.Sin(Fold(v) * MathF.PI + .5f * u)) - 1;
            // Zero while the cloth still lies on the hips, then up to the full flare at the hem,
            // 1.38 times that on the side it swings to.
            var reach = flare * MathF.Pow(down / (length - lying), 1.2f) * (1 + far * aside)
                + wave * (isUnder ? 3.6f * MathF.Max(0, u - .3f) : .15f + 2.8f * u);
            return body.On(.285f - lies * .0111f, v, (isUnder ? .1f : 1.2f) + lies * .09f) + body.Hips.Way(cos * reach, 0, sin * reach) - Vector3.UnitY
                * (down * (1 - .42f * far * aside * u)) + wind * (u * u * (1 + .25f * wave));
        }, .5f, fabrics.Seam, 50, 150));
    }

    /// <summary>No two folds are equally wide.</summary>
    float Fold(float across) => across * _folds + .3f * MathF.Sin(across * MathF.Tau * 3 + 1);

    /// <summary>It lies on both thighs, and falls over the knees.</summary>
    public void Lie(Vector3 left, Vector3 right)
    {
        var hips = body.Hips;
        var (from, knees, apart) = (hips.At(0, 3, 1), (left + right) / 2, Vector3.Distance(left, right) / 2);
        var way = (knees - from).Unit();
        var place = Place.Along(from, way, hips.Up + hips.Front * .3f);
        var length = Vector3.Distance(from, knees) + (wear.Bottom == BottomKind.Flared ? 24 : 20);
        clay.Sheet(Look, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos((.5f - v) * 4.1f);
            var wave = -.5f * MathF.Cos((Fold(v) + .16f * u) * MathF.Tau) * (.4f + 1.2f * u);
            var (wide, high) = (15.5f + (apart + 12 - 15.5f) * u + wave, 13 - 1.4f * u + wave);
            // Centimetres of cloth more than 6 past the knees: 14 at the hem if 20 were added to
            // the length, 18 if 24.
            var over = MathF.Max(0, length * u - Vector3.Distance(from, knees) - 6);
            // what begins lower falls less, so that the hem is level
            var hem = MathF.Min(1, over / 12);
            // The side edges curl under the thighs, where cos falls to about -.46; towards the hem
            // this floor rises to 0 and opens them out.
            var lies = MathF.Max(cos, hem - 1);
            return place.At(-sin * wide, length * u - over * .62f, lies * high) - hips.Up * MathF.Max(0, over * .9f - (1 - lies) * high * hem);
        }, .5f, fabrics.Seam, 50, 240);
    }

    /// <summary>Darker in the depth of each fold.</summary>
    Stuff Look(Vector3 at)
    {
        if (at.X is > .9f and < .93f && wear.Motif != Motif.Waves) return fabrics.TopTrim;
        var fold = Fold(at.Y) + .16f * at.X;
        var cloth = wear.Motif switch { Motif.Waves => Waves(at), Motif.Curtain => Curtain(at), _ => fabrics.Bottom };
        return MathF.Abs(fold - MathF.Round(fold)) < .02f + .1f * at.X ? cloth.Fold : cloth;
    }

    static readonly Stuff _foam = new(Tone.White), _deep = new(SkirtMotifs.Deep), _shallow = new(SkirtMotifs.Shallow),
        _under = new(SkirtMotifs.Under.Mix(Tone.Hex("6A1E48"), .8f)), _gold = new(Tone.Gold);

    Stuff Waves(Vector3 at)
    {
        // Each is above 0 below its wave's edge. The 15 and 13 crests are whole numbers, so the
        // pattern closes round the skirt.
        var (near, far) = (at.X - .84f + .11f * Crest(at.Y * 15 + .4f), at.X - .7f + .14f * Crest(at.Y * 13));
        return MathF.Abs(near) < .013f || near < 0 && MathF.Abs(far) < .013f ? _foam : near > 0 ? _shallow : far > 0 ? _deep : fabrics.Bottom;

        // it rises slowly, and breaks
        static float Crest(float along) => along % 1 is var part && part < .82f ? part * part / .67f : (1 - part) / .18f;
    }

    /// <summary>Held up at every fold.</summary>
    Stuff Curtain(Vector3 at)
    {
        var between = Fold(at.Y) - MathF.Floor(Fold(at.Y));
        // The edge hangs at .56 beside a fold and at .76 midway between two, as .8 * .5 * .5 is
        // .2.
        var below = at.X - .56f - .8f * between * (1 - between);
        return below > .04f ? _under : below > 0 ? _gold : fabrics.Bottom;
    }
}
