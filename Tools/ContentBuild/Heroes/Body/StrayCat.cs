using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It sits on the shoulder of whoever feeds it.</summary>
sealed class StrayCat(Puppet puppet, Frame frame, Shades collar)
{
    public void Add()
    {
        const float size = .9f;
        var x = -frame.Shoulder * 1.1f;
        var y = frame.Slope(x) + 4;
        puppet.Node("cat", "chest", x, y);
        puppet.Node("catTail", "cat", x - 34, y - 20, new RigSpring(new(x - 60, y + 120), 30, 3, .2f, 0, 7));
        puppet.Part("catTail", 164, puppet.On("catTail"),
            c => c.Move(x, y, () => c.Cord($"34,-22 62,-6 70,50 52,96 70,132", Fur, 25, 19), size, mirror: true), 30);
        puppet.Part("cat", 165, puppet.On("cat"), c => c.Move(x, y, () => Sitting(c), size, mirror: true));
    }

    static readonly Shades Fur = Shades.Of(Tone.Hex("F4EDE6"));

    void Sitting(SKCanvas c)
    {
        var (dark, tan) = (Tone.Hex("4A3F4E"), Tone.Hex("E59A4E"));
        using var body = Curve.Closed($"-30,-112 4,-118 34,-84 54,-36 48,-4 20,2 -36,2 -44,-6 -36,-40");
        c.Part(body, Fur, 3.4f, 1.4f);
        c.Inside(body, () =>
        {
            c.Spot(40, -70, 34, 34, tan, .8f);
            c.Spot(50, -16, 26, 24, dark, .8f);
        });
        foreach (var paw in new[] { -32, -10 }) c.Part($"{paw - 10},-46! {paw + 10},-46! {paw + 11},-8 {paw + 8},3 {paw - 12},3 {paw - 13},-8", Fur, .3f);
        using var head = Curve.Closed($"-62,-132 -58,-158 -54,-188! -34,-170 -6,-170 14,-188! 20,-158 24,-130 6,-106 -42,-106");
        c.Part(head, Fur, 3.4f, 1.1f);
        c.Inside(head, () =>
        {
            c.Spot(12, -168, 26, 30, dark, .85f);
            c.Spot(-56, -172, 22, 24, tan, .85f);
        });
        foreach (var eye in new[] { -36, -4 })
        {
            c.Spot(eye, -138, 7.5f, 9, Tone.Hex("FFC531"), .9f);
            c.Spot(eye, -138, 3, 8, Tone.Ink, .9f);
        }
        c.Spot(-20, -125, 4, 3, Tone.Pink, .9f);
        c.Trace($"-29,-120 -24,-117 -20,-120 -16,-117 -11,-120", Fur.Line, 2);
        c.Part($"-48,-108! -20,-98 8,-108! 4,-96 -20,-88 -44,-96", collar, .3f);
    }
}
