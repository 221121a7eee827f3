/*
 * Lays a sleeper's head on a keyboard that is seen from its far side. Pose hangs the keyboard from
 * the eyes, so it follows the head, then puts one arm on it and builds it as part of the ground.
 * Keyboard sets out case, keys, panel and dials along the axes of that place, and Front colours
 * the panel point by point.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has fallen asleep on his keyboard, one key before the end of the tune. Cream sleeves would be grey in his shade.</summary>
sealed class DozingStatue(HeroLook look, Costume wear) : EverydayStatue(look,
    wear with { Top = wear.Top with { Color = Tone.Hex("8CA0F4"), Accent = Tone.Hex("FFF6E0") } })
{
    const float Key = 4.2f;

    static readonly Place _view = Place.World.Turned(8, 24);
    static readonly Stuff _case = Stuff.Of("F0604E", Finish.Enamel), _side = Stuff.Of("A83248", Finish.Enamel), _black = Stuff.Of("2A2450", Finish.Leather),
        _white = Stuff.Of("FFFCF6", Finish.Enamel), _gap = Stuff.Of("B8B4D8"), _screen = new(Tone.Hex("A8F0C0"), Finish.Crystal, .7f),
        _digit = Stuff.Of("1E4A4A"), _knob = Stuff.Of("FFE08A", Finish.Enamel),
        _last = new(Tone.Hex("FFE27A"), Finish.Crystal, .8f), _steel = Stuff.Of("D4DCF4", Finish.Leather), _hole = Stuff.Of("4A4478"),
        _dial = Stuff.Of("34305E", Finish.Leather), _lamp = new(Tone.Hex("7AF0C0"), Finish.Crystal, 1);
    static readonly Inscription _name = Inscription.Across(15, 4, 2.4f, "DOREMI"), _time = Inscription.Across(12, 5.6f, 5.2f, "4:50");

    protected override Place Hips { get; } = _view.Turned(0, 24);
    protected override Place Chest => _view.Turned(-8, 44, -46) with { Origin = Hips.At(-8, 25, 10) };
    protected override bool IsSeated => true;
    public override Vector3 Eyes => Chest.At(0, 26, 4) + new Vector3(-4, 1, 9);
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // The keys take the axes of the view, not those of the bent chest, so they stay level with
        // it while the head only sets where they are.
        var keys = _view with { Origin = Eyes + _view.Way(0, -12, 0) };
        body.Arm(1, keys.At(17.4f, 8.4f, 22.5f), _view.Way(1, -.1f, .6f), _view.Way(-1, -.1f, .1f), _view.Way(-.1f, 1, .1f)).Relax(17, 5);
        clay.As(FigurePart.Ground, () => Keyboard(clay, keys));
    }

    /// <summary>Its name beside the loudspeaker.</summary>
    static Stuff Front(Vector3 at)
    {
        if (_name.Shows(at.X + 11.6f, at.Y - 3)) return _side;
        // The digits lie within the screen, so they must be asked for before it.
        if (_time.Shows(at.X + 11.6f, at.Y + 1.4f)) return _digit;
        if (MathF.Abs(at.X + 11.6f) < 7.2f && MathF.Abs(at.Y + 1.4f) < 2.7f) return _screen;
        if (at.X is < -36 or > -21 || MathF.Abs(at.Y) > 3.7f) return _steel;
        // The loudspeaker has rows of holes 1.2 apart, with every odd row moved by half a step;
        // below the middle % 2 gives -1, which moves it the other way to the same pattern. At
        // (-24.6, 1.2) the row is 1 and x is -20.5 + .5 = -20, the middle of a hole; at (-24, 1.2)
        // x is -19.5, which is steel.
        var row = MathF.Round(at.Y / 1.2f);
        var (x, y) = (at.X / 1.2f + row % 2 * .5f, at.Y / 1.2f - row);
        return MathF.Pow(x - MathF.Round(x), 2) + y * y < .1f ? _hole : _steel;
    }

    /// <summary>Its last key is at the left, for he sits opposite.</summary>
    /// <param name="keys">above their ends</param>
    static void Keyboard(Sculpture clay, Place keys)
    {
        const float end = -27;
        // Planks take half their size: from the middle at 90, 121 to each side reaches from -31 to
        // 211, round keys that run from -27 to 183.
        clay.Plank(_case, _side, new(keys.At(end + 117, -3, 20), keys.Right, -keys.Front, keys.Up), 121, 26, 2.4f);
        clay.Plank(_case, _side, new(keys.At(end + 117, -.6f, 39), keys.Right, -keys.Front, keys.Up), 121, 7, 1.6f);
        for (var i = 0; i < 50; i++)
        {
            // The middle of key i: key 0 is at -24.9, and keys 4 to 6, at -8.1, -3.9 and .3, are
            // those held down.
            var x = end + (i + .5f) * Key;
            // his cheek holds some of them down
            var high = x is > -12 and < 4 ? -.8f : 0;
            clay.Plank(i == 0 ? _last : _white, _gap, new(keys.At(x, high, 14), keys.Right, -keys.Front, keys.Up), Key / 2 - .03f, 17, 1);
            // A black key sits on the left edge of key i. Leaving out remainders 1 and 4 makes
            // groups of two (at 2 and 3) and three (at 5, 6 and 7); key 0 has no neighbour on its
            // left.
            if (i > 0 && i % 7 is not (1 or 4))
                clay.Plank(_black, _black, new(keys.At(x - Key / 2, 1.6f, 21), keys.Right, -keys.Front, keys.Up), 1.2f, 9.6f, 1.3f);
        }
        Place panel = new(keys.At(end + 42, 1.1f, 39), keys.Right, -keys.Front, keys.Up);
        clay.Plate(Front, _steel, panel, [(-38, -4.8f), (60, -4.8f), (60, 4.8f), (-38, 4.8f)], .5f, .25f, 0, false);
        for (var i = 0; i < 4; i++)
        {
            var dial = panel.To(-1 + i * 6.4f, -.4f, .3f);
            clay.Tube(_dial, dial.Up, [new(dial.At(0, 0, 0), 2.3f), new(dial.At(0, 0, 1.6f), 2.1f), new(dial.At(0, 0, 1.9f), 1.7f)], null, 0, 12, 30);
            // Angle 0 points along the dial's up axis and grows towards its right, so the four
            // marks stand at -1.6, -.3, 1 and 2.3 radians. They lie at height 2, just over the top
            // at 1.9.
            var (sin, cos) = MathF.SinCos(i * 1.3f - 1.6f);
            clay.Tube(_knob, dial.Front, [new(dial.At(sin * .5f, cos * .5f, 2), .28f), new(dial.At(sin * 1.7f, cos * 1.7f, 2), .28f)], null, 0, 8, 10);
            clay.Ball(_lamp, dial.To(3.2f, 3, .2f), .5f, .5f, .4f);
        }
    }
}
