/*
 * Rigs and paints a cat on one shoulder of a puppet. Add hangs a cat node on the chest and a
 * springing tail node on the cat, then gives both a part with a painting callback. The painters
 * work in the cat's own coordinates; Move brings them to the shoulder, smaller and mirrored, so a
 * larger x in Lying, Leg and Head ends up further left.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It lies over the shoulder of whoever feeds it, with its paws and tail hanging down.</summary>
sealed class StrayCat(Puppet puppet, Frame frame, Shades collar)
{
    static readonly Shades Fur = Shades.Of(Tone.Hex("F4EDE6"));
    static readonly SKColor Dark = Tone.Hex("4A3F4E"), Tan = Tone.Hex("E59A4E");

    public void Add()
    {
        const float size = .95f;
        var x = -frame.Shoulder * 1.06f;
        var y = frame.Slope(x) + 26;
        puppet.Node("cat", "chest", x, y);
        // Node positions don't pass through the mirrored Move, so they are written as x minus
        // something. The painted root of the tail at 48,22 lands near x - 46, y + 21.
        puppet.Node("catTail", "cat", x - 54, y - 10, new RigSpring(new(x - 80, y + 120), 30, 3, .2f, 0, 7));
        puppet.Part("catTail", 164, puppet.On("catTail"),
            c => c.Move(x, y, () => c.Cord($"48,22 78,40 84,92 72,130 88,158", Fur, 24, 18), size, mirror: true), 30);
        puppet.Part("cat", 165, puppet.On("cat"), c => c.Move(x, y, () => Lying(c), size, mirror: true));
    }

    static void Shadow(SKCanvas c) => c.Stroke($"-38,18 -8,44 18,60 42,88", 26, Tone.Ink.Thin(.45f), .5f, .5f);

    void Lying(SKCanvas c)
    {
        Shadow(c);
        // This leg goes under the body, which hides its top; the other two come after the body and
        // lie over it.
        Leg(c, 50, 26, 80);
        using var body = Curve.Closed($"-34,6 -36,-30 -6,-52 26,-44 52,-16 66,20 62,46 42,48 14,44 -10,22");
        c.Part(body, Fur, 3.4f, 1.4f);
        c.Inside(body, () =>
        {
            c.Spot(30, -44, 30, 24, Tan, .8f);
            c.Spot(66, 18, 22, 26, Dark, .8f);
        });
        c.Stroke($"30,26 26,4 44,-8", 3, Fur.Line.Thin(.7f), .3f);
        Leg(c, 10, -4, 54);
        Leg(c, -14, -6, 40);
        Head(c);
    }

    static void Leg(SKCanvas c, float x, float top, float low)
    {
        // With x 50, top 26 and low 80 the leg starts 19 wide, swells to 24 at the paw and ends at
        // y 83.
        c.Part($"{x - 9},{top}! {x + 10},{top}! {x + 9},{low - 16} {x + 12},{low - 5} {x},{low + 3} {x - 12},{low - 5} {x - 9},{low - 16}", Fur, .5f);
        foreach (var toe in new[] { -4, 4 }) c.Trace($"{x + toe},{low - 6}! {x + toe},{low}!", Fur.Line, 1.8f);
    }

    /// <summary>Turned to the face beside it.</summary>
    void Head(SKCanvas c)
    {
        c.Part($"-42,-30! -8,-20 14,-36! 12,-20 -10,-8 -40,-16", collar, .3f);
        using var head = Curve.Closed($"-60,-60 -56,-76 -56,-108! -34,-90 -20,-91 -8,-88 12,-110! 15,-76 19,-56 18,-36! 2,-26 -28,-19 -52,-27 -63,-44");
        c.Part(head, Fur, 3.4f, 1.1f);
        c.Inside(head, () =>
        {
            c.Spot(10, -88, 24, 30, Dark, .85f);
            c.Spot(-56, -92, 16, 24, Tan, .85f);
        });
        // The eye at -47 is narrower than the one at -15, which is what makes the head look
        // turned.
        foreach (var (x, wide) in new[] { (-47f, 6f), (-15f, 8.5f) })
        {
            c.Spot(x, -55, wide, 9, Tone.Hex("FFC531"), .9f);
            c.Spot(x - 1, -55, 2.8f, 8, Tone.Ink, .9f);
            c.Stroke($"{x - wide - 1},-58 {x},-65 {x + wide + 2},-59", 3.6f, Tone.Ink, .4f, .4f);
        }
        c.Spot(-38, -42, 4, 3, Tone.Pink, .9f);
        c.Trace($"-48,-36 -42,-33 -38,-37 -32,-32 -26,-35", Fur.Line, 2);
    }
}
