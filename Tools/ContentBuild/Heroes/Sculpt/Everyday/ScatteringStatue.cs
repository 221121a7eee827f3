/*
 * Poses a figure on one foot, with a large card held out, a fan of five in the other hand and a
 * seeded scatter of cards around her. Card makes them all: it bends a sheet and colours it point
 * by point through Face or Back. In their marks X runs down the card and Y across it. IsLight
 * stays set from the first arm to the last card and is then put back.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Turns in a rain of cards, and gives us one of the thousands; the other hand has a fan of them. Thin arms would be hoses in the air, and dark red
/// sleeves mud in the shade.
/// </summary>
sealed class ScatteringStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(.84f), wear with { Top = wear.Top with { Color = Tone.Hex("FF5A64"), Accent = Tone.Hex("FFF0B0") }, HasHighNape = true })
{
    static readonly Place _view = Place.World.Turned(0, -10);
    static readonly Stuff _paper = Stuff.Of("FFFCF4", glow: 1), _red = Stuff.Of("E2424E"), _ink = Stuff.Of("A8A0C8"),
        _gold = Stuff.Of("F2B640", Finish.Metal), _back = Stuff.Of("E8485E"), _lattice = Stuff.Of("FFC8B0") with { Kind = _back.Kind };

    // Built from _paper, so it has to come after it.
    static readonly Stuff[] _print = Inscription.Print(_paper, "3A2468");

    /// <summary>She forgets none of them.</summary>
    static readonly Inscription[] _names =
        [.. new[] { "ハル", "ソラト", "カナタ", "ロク", "イツキ", "ヒナギ" }.Select(static name => Inscription.Across(7, 3.6f, 2.3f, name))];

    protected override Place Hips { get; } = _view.Turned(-30, 2, 18);
    protected override Place Chest => _view.Turned(8, 14, -20) with { Origin = Hips.At(-1, 30, 1) };
    protected override Vector3 Wind => new(-26, 5, 4);
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 1.8f, 0);
    protected override Vector2 Shrug => new(6.5f, 0);
    public override float Away => 118;

    public override bool Hides(string part) => part == "back0";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var given = Place.World.Turned(-14, -38, 12) with { Origin = body.Shoulder(1) + new Vector3(-8, -17.2f, 40) };
        // the cards would darken the hands
        clay.IsLight = true;
        body.Arm(1, given.At(10, .8f, -3), new(.5f, .3f, -.7f), given.Way(-.85f, -.5f, .1f), -given.Front).Carry(1.5f);
        // Longer axes enlarge the card to about 15.8 by 24.7, while the untouched front keeps the
        // bulge at 1.1. The hand goes by the unscaled place, so its 10 is just beyond the edge at
        // 7.9.
        Card(clay, given with { Right = given.Right * 1.75f, Up = given.Up * 1.9f }, 1.1f, 0);
        var fan = Place.World.Turned(6, 0, 12) with { Origin = body.Shoulder(-1) + new Vector3(-12.5f, 31, 29) };
        body.Arm(-1, fan.At(-.5f, -3, -3), new(-.5f, -.8f, .6f), fan.Up, -fan.Front).Carry(3);
        // The tilts run from -52 to 52 round a pivot 10 below the middle of the cards, and steps
        // of .6 forward keep them apart. Names 1 to 5 join name 0 on the given card, so the hands
        // show all six.
        for (var i = 0; i < 5; i++) Card(clay, fan.Turned(0, 0, -52 + 26 * i).To(0, 10, .6f * i - .6f), .3f, i + 1);
        body.Leg(-1, Hips.Origin + new Vector3(4, -88, 0), new(-.1f, 0, 1), new(-.3f, 0, 1));
        body.Leg(1, Hips.Origin + new Vector3(14, -60, -44), new(.4f, -.3f, 1), new(.2f, -1, .1f));
        // The fixed seed repeats the same scatter. The order of draws counts: the first skip comes
        // before the later draws and the second after them, so moving either changes the cards
        // that follow.
        var dice = new Random(4000);
        for (var i = 0; i < 60; i++)
        {
            var at = new Vector3(dice.Next(-90, 91), dice.Next(-110, 70), dice.Next(-150, -24));
            // beside the arm that threw them they would hide its outline
            if (at is { X: < -8 and > -56, Y: < 34 and > -50 }) continue;
            var place = (Place.World with { Origin = Eyes + at }).Turned(dice.Next(-40, 41), dice.Next(-36, 37), dice.Next(360));
            var (bend, isTurned) = (.8f + dice.NextSingle(), dice.Next(5) < 2);
            // round the other one they would be dark scraps
            if (at is { X: > 40 and < 80, Y: < -40 }) continue;
            Card(clay, place, bend, i, isTurned);
        }
        foreach (var (i, (at, yaw, roll)) in new[]
        {
            (new Vector3(-27, 22, 46), 24, 28), (new(-25, -44, 50), -28, -34),
        }.Index())
            Card(clay, (Place.World with { Origin = Eyes + at }).Turned(yaw, 20, roll), 1.6f, i + 2);
        clay.IsLight = false;
    }

    /// <param name="bend">how far its middle bulges, in centimetres</param>
    static void Card(Sculpture clay, Place place, float bend, int of, bool isTurned = false) => clay.Sheet(
        isTurned ? Back : mark => Face(mark, _names[of % _names.Length]),
        (u, v) => place.At((v - .5f) * 9, (.5f - u) * 13, bend * MathF.Sin(u * MathF.PI)), .25f, null, 52, 36);

    /// <summary>A star, and below it name and trade.</summary>
    static Stuff Face(Vector3 mark, Inscription name)
    {
        // edge is the distance to the nearest side, in centimetres of a card of 9 by 13.
        var (aside, edge) = (MathF.Abs(mark.Y - .5f), MathF.Min(MathF.Min(mark.X, 1 - mark.X) * 13, MathF.Min(mark.Y, 1 - mark.Y) * 9));
        if (edge is > .45f and < .85f) return _gold;
        if (IsStar(mark.X - .3f, mark.Y - .5f)) return _red;
        if (name.Covers((mark.Y - .5f) * 9, (.64f - mark.X) * 13) is > 0 and var ink) return Stuff.Of(_print, ink * 2);
        return mark.X is > .81f and < .84f && aside < .26f ? _ink : _paper;
    }

    static Stuff Back(Vector3 mark)
    {
        var (x, y) = (mark.Y * 9, mark.X * 13);
        if (MathF.Min(MathF.Min(x, 9 - x), MathF.Min(y, 13 - y)) < .7f) return _paper;
        // Lines lie where the sum or the difference of x and y is odd. As % keeps the sign, 20
        // lifts the difference above zero: at x 3, y 6 it turns -3 into 17, which hits a line,
        // where -3 would give 2 and miss.
        return MathF.Abs((x + y) % 2 - 1) < .17f || MathF.Abs((x - y + 20) % 2 - 1) < .17f ? _lattice : _back;
    }

    // 22 to 31 is close to 9 to 13, so the star is hardly stretched on a card; the minus turns
    // down into up.
    static bool IsStar(float down, float aside) => ClothPrint.Shows(PrintKind.Star, aside * 22, -down * 31);
}
