/*
 * Poses a standing figure with both arms round a drawer of cards, and more cards in the air about
 * it. Pose places the drawer from the chest and the hands from the drawer, then scatters the cards
 * round the eyes. Card shapes each of them as a bent sheet and colours it with Face or Back. The
 * dice have fixed seeds, so each build scatters the cards alike, but one draw more or less shifts
 * all that come after it.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Has both arms round a drawer full of cards, in a rain of thousands more. Thin arms would be lost under it, and dark red sleeves mud in the shade.
/// </summary>
sealed class HuggingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(1.2f), wear with { Top = wear.Top with { Color = Tone.Hex("FF5A64"), Accent = Tone.Hex("FFFAF0") } })
{
    static readonly Place _view = Place.World.Turned(0, 10);
    // _lattice reads the kind of _back and must stay behind it, as static fields are set in the
    // order they are written.
    static readonly Stuff _paper = Stuff.Of("FFFCF4"), _red = Stuff.Of("E2424E"), _ink = Stuff.Of("A8A0C8"), _letter = Stuff.Of("3A2468"),
        _wood = Stuff.Of("C98A4E", Finish.Wood), _edge = Stuff.Of("8A4A38"), _gold = Stuff.Of("F2B640", Finish.Metal),
        _back = Stuff.Of("E8485E"), _lattice = Stuff.Of("FFC8B0") with { Kind = _back.Kind };

    /// <summary>She forgets none of them.</summary>
    static readonly Inscription[] _names =
        [.. new[] { "ハル", "ソラト", "カナタ", "ロク", "イツキ", "ヒナギ" }.Select(static name => Inscription.Across(7, 3.6f, 2.3f, name))];

    protected override Place Hips { get; } = _view.Turned(-10, 0, 6);
    protected override Place Chest => _view.Turned(-4, 8, -7) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-16, 5, 4);
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var box = _view.Turned(-6, 8, -7) with { Origin = Chest.Origin + _view.Way(1, -3, 19) };
        clay.IsBefore = true;
        Drawer(clay, box);
        body.Arm(-1, box.At(-9, -5.4f, 7.2f), _view.Way(-1, -.6f, .1f), box.Way(1, -.06f, 0), box.Way(0, .1f, 1)).Relax(10, 8);
        body.Arm(1, box.At(11, -2.4f, 7.4f), _view.Way(1, -.6f, .1f), box.Way(-1, .1f, 0), box.Way(0, .1f, 1)).Relax(10, 8);
        clay.IsBefore = false;
        body.Stand();
        var dice = new Random(4000);
        for (var i = 0; i < 60; i++)
        {
            // The last number of each range is left out, so every card lies at least 25 behind the
            // eyes.
            var at = new Vector3(dice.Next(-90, 91), dice.Next(-110, 70), dice.Next(-150, -24));
            // on her hair one would be a hat
            if (at is { X: > -22 and < 26, Y: > 12 }) continue;
            var place = (Place.World with { Origin = Eyes + at }).Turned(dice.Next(-40, 41), dice.Next(-36, 37), dice.Next(360));
            // Two cards in five show their backs, for a draw of 0 or 1 out of 0 to 4.
            Card(clay, place, .8f + dice.NextSingle(), i, dice.Next(5) < 2);
        }
        // Four cards set by hand in front of the eyes, the larger bulge on all of them; i + 2
        // gives them the last four names.
        foreach (var (i, (at, yaw, roll)) in new[]
        {
            (new Vector3(-27, 22, 46), 24, 28), (new(-25, -44, 50), -28, -34), (new(25, -38, 44), 30, 20), (new(21, -31.5f, 9), -20, 12),
        }.Index())
            Card(clay, (Place.World with { Origin = Eyes + at }).Turned(yaw, 20, roll), 1.6f, i + 2);
    }

    /// <summary>It has been too small for long.</summary>
    static void Drawer(Sculpture clay, Place box)
    {
        clay.Plate(static _ => _wood, _edge, box, [(-13.5f, -9), (13.5f, -9), (13.5f, 6), (-13.5f, 6)], 6.5f, .5f);
        // Dice of its own, so changes in the drawer leave the flying cards where they are.
        var dice = new Random(7);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 3; i++)
            {
                // The middle row is shifted by 3, to -5.6, 3 and 11.6, so its cards show in the
                // gaps of the rows at -8.6, 0 and 8.6.
                var aside = -8.6f + 8.6f * i + row % 2 * 3;
                // A card is 13 high, so in the first row its foot is near 10.6 - 6.5 = 4.1, below
                // the drawer's top at 6, and it seems to stick in it. Each further row is .8
                // higher and 3.2 deeper.
                var card = box.To(aside, 10.6f + row * .8f + dice.Next(-8, 9) * .1f, 3.6f - row * 3.2f);
                // The roll grows with the distance from the middle, which fans the row out.
                Card(clay, card.Turned(dice.Next(-8, 9), -8, aside + dice.Next(-5, 6)), .3f, row * 3 + i);
            }
    }

    /// <param name="bend">how far its middle bulges, in centimetres</param>
    static void Card(Sculpture clay, Place place, float bend, int of, bool isTurned = false) => clay.Sheet(
        isTurned ? Back : mark => Face(mark, _names[of % _names.Length]),
        (u, v) => place.At((v - .5f) * 9, (.5f - u) * 13, bend * MathF.Sin(u * MathF.PI)), .25f, null, 52, 36);

    /// <summary>A star, and below it name and trade.</summary>
    static Stuff Face(Vector3 mark, Inscription name)
    {
        // mark.X runs down the card and mark.Y across it, both from 0 to 1; times 13 and 9 they
        // give the distance to the nearest edge in centimetres.
        var (aside, edge) = (MathF.Abs(mark.Y - .5f), MathF.Min(MathF.Min(mark.X, 1 - mark.X) * 13, MathF.Min(mark.Y, 1 - mark.Y) * 9));
        if (edge is > .45f and < .85f) return _gold;
        if (IsStar(mark.X - .3f, mark.Y - .5f)) return _red;
        if (name.Shows((mark.Y - .5f) * 9, (.64f - mark.X) * 13)) return _letter;
        return mark.X is > .81f and < .84f && aside < .26f ? _ink : _paper;
    }

    static Stuff Back(Vector3 mark)
    {
        // The lattice is drawn in centimetres, so its lines cross squarely on a card that is not
        // square.
        var (x, y) = (mark.Y * 9, mark.X * 13);
        if (MathF.Min(MathF.Min(x, 9 - x), MathF.Min(y, 13 - y)) < .7f) return _paper;
        // Lines run 2 apart, wherever x + y or x - y is near an odd number. The 20 keeps x - y
        // above zero, as % keeps the sign and a negative rest would never come near 1.
        return MathF.Abs((x + y) % 2 - 1) < .17f || MathF.Abs((x - y + 20) % 2 - 1) < .17f ? _lattice : _back;
    }

    // Takes shares of the card, not centimetres: 22 over 9 and 31 over 13 are nearly the same
    // scale, so the star is hardly stretched. The minus turns down into up.
    static bool IsStar(float down, float aside) => ClothPrint.Shows(PrintKind.Star, aside * 22, -down * 31);
}
