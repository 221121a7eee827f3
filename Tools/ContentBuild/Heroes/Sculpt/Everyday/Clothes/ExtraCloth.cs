using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is worn over all else.</summary>
/// <param name="cloth">the outermost of what lies on the trunk</param>
sealed class ExtraCloth(Sculpture clay, StatueBody body, Drape cloth, HeroLook look, Costume wear, bool isSeated)
{
    /// <summary>Of a muffler, by how many light threads cross there.</summary>
    readonly Stuff[] _checks = [.. new[] { 0, .2f, .44f }.Select(light => new Stuff(wear.ExtraColor.Mix(Tone.White, light)) { Kind = "muffler" })];

    readonly Stuff _own = new(wear.ExtraColor), _gold = new(Shades.Brass.Base, Finish.Metal), _star = Stuff.Of("FFD66B", glow: .7f),
        _team = new(look.Team.Color(), Finish.Leather), _deep = new(look.Team.Deep(), Finish.Leather), _night = new(look.Team.Deep());

    public void Add()
    {
        switch (wear.Extra)
        {
            case Extra.Muffler: Muffler(); break;
            case Extra.Pendant: Pendant(_own); break;
            case Extra.Apron: Apron(); break;
            case Extra.TeamGear when look.Team == Team.Compass: Strap(); break;
            case Extra.TeamGear when look.Team == Team.Pulse: Scarf(); break;
            case Extra.TeamGear when look.Team == Team.Prism: Pendant(_team); break;
            case Extra.TeamGear when look.Team == Team.Tuner && !wear.Has(Trim.Headphones): Headphones(); break;
            case Extra.TeamGear when look.Team == Team.Lantern: HalfCape(); break;
        }
    }

    /// <summary>Flat on the chest, tied at the waist, and open in folds below, where it lies on the lap of who sits.</summary>
    void Apron()
    {
        clay.Bib(body, cloth, _own, _gold, .3f, .2f);
        clay.Sheet(at => at.Z is > .6f and < 1 || at.Y * 7 % 1 < .12f * at.X ? _own.Fold : _own, (u, v) =>
            cloth.On(.31f, .25f + (v - .5f) * .46f, 1.8f) + (isSeated ? body.Hips.Way((v - .5f) * 20 * u, -1 - 6 * u * u * u, 17 * u)
                : body.Hips.Way((v - .5f) * 12 * u, -46 * u, (5 + 1.2f * MathF.Sin(v * 44)) * u)), .4f, null, 40, 80);
        clay.Belt(body, _ => _own, .31f, .026f, 2.6f);
    }

    /// <summary>Wound round twice, with one end in front that comes out of it gathered.</summary>
    void Muffler()
    {
        Stuff Checked(Vector3 at) => _checks[(at.X * 9 % 1 < .45f ? 1 : 0) + (at.Y * 4 % 1 < .45f ? 1 : 0)];
        for (var i = 0; i < 2; i++)
        {
            var lift = i;
            clay.Tube(Checked, Vector3.UnitY, [.. Enumerable.Range(0, 25).Select(k =>
            {
                var turn = k / 24f;
                return new Ring(body.On(.835f + lift * .045f - .03f * MathF.Sin(turn * MathF.Tau), turn, 3.6f - lift * .3f), 3.9f - lift * .4f);
            })], (t, turn) => .5f * Pleat(t, turn + lift * .3f, 5), 0, 110, 36);
        }
        clay.Sheet(at => at.X > .93f && at.Y * 16 % 1 < .35f ? _checks[2] : Checked(at with { X = at.X * .55f, Y = at.Y * .7f }), (u, v) =>
            cloth.On(.805f - (wear.HasShortEnd ? .19f : .365f) * u, .27f, 3 - .5f * u)
            + body.Chest.Way((v - .5f) * -(6 + 5 * Vectors.Step(0, .3f, u)), 0, 1.1f * MathF.Sin(v * 9 + u * 3) * Vectors.Step(0, .2f, u)), .8f, null, 40, 24);
    }

    /// <summary>Cloth that is wound round a neck is gathered, in folds that run on slantwise.</summary>
    static float Pleat(float along, float around, int count) => MathF.Sin((along * count + around * 2 + .1f * MathF.Sin(along * 19)) * MathF.Tau);

    void Pendant(Stuff stone)
    {
        foreach (var side in new[] { -1, 1 })
            clay.Tube(_gold, body.Chest.Front, [.. Enumerable.Range(0, 9).Select(i =>
                new Ring(cloth.On(.82f - i * .026f, .25f + side * .09f * (1 - i / 8f), .5f), .34f))], null, 0, 24, 8);
        clay.Gem(stone, _gold, cloth.Spot(.595f, .25f, .7f), 1.9f, 2.6f);
    }

    /// <summary>It runs over a shoulder down to the other hip, and back behind.</summary>
    void Strap()
    {
        clay.Tube(_deep, body.Chest.Front, [.. Enumerable.Range(0, 25).Select(i =>
        {
            var round = i / 24f;
            // the belt covers where it passes the hip
            var high = 1.9f - 2.6f * MathF.Pow(MathF.Sin(round * MathF.PI), 14);
            return new Ring(cloth.On(.515f + .285f * MathF.Cos(round * MathF.Tau), .42f - round, high), 1.9f, .5f, .5f);
        })], null, 0, 110, 16);
        clay.Ball(_gold, cloth.Spot(.6f, .218f, 2.2f), 2.6f, 2.6f, 1.1f);
        clay.Ball(_team, cloth.Spot(.6f, .218f, 3), 1.7f, 1.7f, .9f);
    }

    /// <summary>They rest round the neck.</summary>
    void Headphones()
    {
        var white = Stuff.Of("F4F6FF", Finish.Leather);
        clay.Tube(white, Vector3.UnitY, [.. Enumerable.Range(0, 17).Select(i => new Ring(body.On(.83f, .4f + i / 16f * .7f, 2.6f), 1.3f))], null, 0, 50, 16);
        foreach (var side in new[] { -1, 1 })
        {
            var cup = Place.Along(body.Chest.At(side * 9, 11.5f, 12.5f), body.Chest.Way(side * -.2f, 1, 0), body.Chest.Way(side * .35f, .1f, 1));
            clay.Ball(white, cup, 4.2f, 4.8f, 2.2f);
            clay.Ball(_team, cup.To(0, 0, 1.4f), 2.8f, 3.2f, 1.4f);
        }
    }

    /// <summary>Over one shoulder and the arm below it, in folds that open downwards. A chain with a brooch holds it on the chest.</summary>
    void HalfCape()
    {
        Hang();
        var chest = body.Chest;
        var button = cloth.Spot(.7f, .13f, .9f);
        var (from, sag) = (chest.At(1, 14, 14.4f), chest.Way(0, -4.4f, 1.4f));
        for (var i = 0; i <= 12; i++)
            clay.Ball(_gold, chest with { Origin = Vector3.Lerp(from, button.Origin, i / 12f) + sag * MathF.Sin(i / 12f * MathF.PI) }, .75f, .75f, .75f);
        clay.Ball(_gold, button, 1.5f, 1.5f, .9f);
        clay.Gem(_team, _gold, chest.To(0, 14.4f, 16.4f).Turned(0, -14), 2.4f, 2.8f);
    }

    void Hang() => clay.As(FigurePart.Loose, () => clay.Sheet(at =>
    {
        if (at.Z < 1.1f || at.X is > .9f and < .92f) return _gold;
        if (!wear.HasPlainCape && ClothPrint.Shows(PrintKind.Star, (at.Y * 9 % 1 - .5f) * 26, (at.X - .74f) * 62)) return _star;
        var fold = Fold(at.Y);
        return at.X > .3f && MathF.Abs(fold - MathF.Round(fold)) < .13f * at.X ? _night.Fold : _night;
    }, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos((.5f + 1.1f * v + .16f * (1 - v) * u) * MathF.PI);
        var wave = (1.6f * MathF.Abs(MathF.Sin(Fold(v) * MathF.PI)) - .8f) * 2.4f * u;
        var top = body.Chest.At(cos * 25, 17 + 5 * cos * cos, sin * 15 - 1);
        // it ends on the upper arm, and hangs lower in front
        return u < .3f ? Vector3.Lerp(body.Chest.At(cos * 8.5f, 18.5f, sin * 8 - 1), top, u / .3f)
            : Vector3.Lerp(top, body.Chest.At(cos * (35 + wave), -8 + 18 * cos * cos, sin * (22 + wave) - 1), MathF.Pow((u - .3f) / .7f, .9f));
    }, .5f, _gold, 50, 120));

    /// <summary>No two of them are equally wide.</summary>
    static float Fold(float across) => across * 7 + .3f * MathF.Sin(across * 17);

    void Scarf()
    {
        clay.Tube(at => Pleat(at.X, at.Y, 4) < -.72f ? _team.Fold : _team, Vector3.UnitY, [.. Enumerable.Range(0, 25).Select(i =>
            new Ring(body.On(.84f - .04f * MathF.Sin(i / 24f * MathF.Tau), i / 24f, 1.7f), 1.7f, 2.6f, 2.6f))],
            (t, turn) => .5f * Pleat(t, turn, 4), 0, 110, 36);
        foreach (var side in new[] { -1, 1 })
            clay.Leaf(Place.Along(cloth.On(.79f, .25f, 1.8f), body.Chest.Way(side * .5f, -1, .1f), body.Chest.Front), _ => _team, 11, 3, side * .8f);
    }
}
