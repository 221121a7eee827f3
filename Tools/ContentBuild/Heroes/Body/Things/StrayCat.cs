using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It sits on the hand of whoever feeds it.</summary>
sealed class StrayCat(Puppet puppet, Frame frame, Shades collar)
{
    static readonly Shades Fur = new(Tone.Hex("FFF8F0"), Tone.Hex("C9BEDD"), Tone.White, Tone.Hex("4E3A5A"));
    static readonly SKColor Dark = Tone.Hex("4A4058"), Tan = Tone.Hex("E9A25C"), Rose = Tone.Hex("F2A0A4");

    public void Add()
    {
        const float size = 1.36f;
        var place = Frame.Down(frame.ArmJoint(-1), -1, Frame.UpperArm + Frame.Forearm * 1.06f);
        var (x, y) = (place.X, place.Y - 56);
        puppet.Node("cat", "foreL", place.X, place.Y);
        Frame.Plumb(puppet, "cat", -1, "Arm", "Fore");
        puppet.Node("catTail", "cat", x - 54, y - 10, new RigSpring(new(x - 80, y + 120), 30, 3, .2f, 0, 7));
        puppet.Part("catTail", 164, puppet.On("catTail"), c => c.Move(x, y, () => Tail(c), size), 30).In("HandL", (float)HandShape.Carry);
        puppet.Part("cat", 165, puppet.On("cat"), c => c.Move(x, y, () => Seated(c), size)).In("HandL", (float)HandShape.Carry);
        // an arm that lies before the body has its fingers round the cat
        puppet.Part("catFront", 173, puppet.On("cat"), c => c.Move(x, y, () => Front(c), size)).In("HandL", (float)HandShape.Carry);
    }

    static void Tail(SKCanvas c)
    {
        var tail = new Ribbon(Curve.Points("-34,22 -78,22 -98,52 -84,90 -92,124 -122,122"),
            t => (9 + 4 * MathF.Sin(t * 2.6f)) * MathF.Sqrt(MathF.Min(1, (1 - t) * 9)));
        using var outline = tail.Outline;
        c.Part(outline, Fur, 2, .5f);
        using var tip = tail.Slice(.72f, 1, _ => -1, _ => 1);
        c.Fill(tip, Dark);
    }

    /// <summary>One line leads from the neck over the back to the rump, which rests in the palm.</summary>
    static void Seated(SKCanvas c)
    {
        using var body = Curve.Closed($"26,-62 -16,-62! -36,-46 -54,-18 -63,8 -58,26 -40,37 0,39 28,37 40,8 38,-34");
        c.Part(body, Fur, 2.2f, 1);
        c.Inside(body, () =>
        {
            // a pale hand shows on dark fur
            Patch(c, Dark, $"-80,-80! -6,-80! -12,-44! -20,-40 -18,-22! -28,-16 -22,2! -30,10 -20,24! -26,34 -14,60! -90,60!");
            c.Stroke($"-8,44 -10,20 -24,6 -42,8", 2.8f, Dark.Mix(Fur.Line, .6f), .3f);
        });
    }

    void Front(SKCanvas c)
    {
        foreach (var (x, low) in new[] { (26f, 34f), (2f, 38f) }) Paw(c, x, low);
        Chest(c);
        Head(c);
    }

    static void Patch(SKCanvas c, SKColor color, FormattableString outline)
    {
        using var patch = Curve.Closed(outline);
        c.Fill(patch, color);
    }

    /// <summary>The fur hangs over both legs in tufts.</summary>
    static void Chest(SKCanvas c)
    {
        using var chest = Curve.Closed($"-22,-62! 42,-62! 44,-40 38,-18! 31,-21 27,-9! 18,-15 11,-3! 4,-13 -5,-8! -7,-18 -16,-17! -22,-36");
        c.Part(chest, Fur, 1.8f, .5f);
        foreach (var (x, y) in new[] { (2, -18), (20, -20) }) c.Stroke($"{x},{y - 13} {x + 1},{y - 6} {x - 1},{y}", 2, Fur.Shade.Mix(Fur.Line, .3f), .4f);
    }

    static void Paw(SKCanvas c, float x, float low)
    {
        using var leg = Curve.Closed($@"{x - 13},-34! {x + 13},-34! {x + 11},{low * .5f} {x + 11},{low - 15} {x + 14},{low - 6} {x},{low + 3} {x - 14},{low - 6}
            {x - 11},{low - 15} {x - 11},{low * .5f}");
        c.Throw(leg, 4, 5);
        c.Part(leg, Fur, 2, .6f);
        foreach (var toe in new[] { -4, 4 }) c.Stroke($"{x + toe},{low - 7} {x + toe * .9f},{low}", 1.8f, Fur.Line, end: .5f);
    }

    void Head(SKCanvas c) => c.Move(12, -90, () =>
    {
        c.Part($"-32,29! 0,41 32,29! 33,36 0,49 -33,36", collar, .3f);
        using var head = Curve.Closed($@"0,-40 17,-38! 42,-66! 46,-30! 48,-10 47,4 56,15! 47,17 50,26! 38,28 20,37 0,40
            -20,37 -38,28 -50,26! -47,17 -56,15! -47,4 -48,-10 -46,-30! -42,-66! -17,-38!");
        c.Part(head, Fur, 2.2f, .8f);
        c.Inside(head, () =>
        {
            Patch(c, Dark, $"-60,-80! -8,-80! -6,-24! -14,-28 -16,-14! -28,-18 -34,-4! -44,-8 -64,0!");
            Patch(c, Tan, $"60,-80! 12,-80! 13,-28! 21,-32 26,-22! 36,-26 44,-14! 60,-10!");
        });
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = Curve.Closed($"{side * 40},-54! {side * 41},-32 {side * 36},-26! {side * 30},-34! {side * 24},-36!");
            c.Fill(ear, Rose.Mix(side < 0 ? Dark : Tan, .25f));
            c.Move(side * 20, 2, () => Eye(c, side));
            foreach (var y in new[] { 14, 20 })
                c.Stroke($"{side * 30},{y} {side * 48},{y - 3} {side * 66},{y - 2 + (y - 14) * .8f}", 1.3f, Fur.Line.Thin(.7f), .2f);
        }
        using var nose = Curve.Closed($"-4,13 4,13 0,18!");
        c.Fill(nose, Rose.Mix(Tone.Pink, .4f));
        c.Stroke($"-10,21 -5,25 0,19", 1.8f, Fur.Line);
        c.Stroke($"10,21 5,25 0,19", 1.8f, Fur.Line);
    }, turn: 8);

    /// <summary>Half shut, as it is warm there.</summary>
    static void Eye(SKCanvas c, int side)
    {
        using var eye = Curve.Closed($"-11,-1! -5,-7 5,-7.5 11,-3! 7,8 -5,8.5");
        c.Down(eye, -8, 9, Tone.Hex("B8741A"), Tone.Hex("FFC531"), Tone.Hex("FFF3A0"));
        c.Inside(eye, () => c.Spot(0, 0, 3.6f, 10, Tone.Ink, .9f));
        using var gleam = Curve.Oval(-3.5f, -2.6f, 2.6f, 2.2f);
        c.Fill(gleam, Tone.White);
        c.Stroke($"{-12 - (side < 0 ? 3 : 0)},{(side < 0 ? -4 : 0)} -5,-7.5 5,-8 {12 + (side > 0 ? 3 : 0)},{(side > 0 ? -6 : -2)}", 3.2f, Fur.Line, end: .3f);
    }
}
