using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitBacks
{
    /// <summary>Amber glass between dark veins; the near pair is a little larger than the far one, and the lower wings are redder.</summary>
    void Butterfly()
    {
        // they show on both sides of a large head
        var (wide, near, far, aside) = Frame.IsSmall ? (1.3f, 22, -12, 16) : (1, 0, -6, 40);
        // the far one is deeper in colour, so that the sword stands out from it; on a small figure less so, as the wings are golden in the film before it
        var (deep, rim) = Frame.IsSmall ? ("FFB02E", "E47A1C") : ("F0821E", "B8440E");
        foreach (var (name, depth, size, turn, left, root, tip) in new[]
        {
            ("wingRight", 2.6f, 1.06f, far, false, deep, rim), ("wingNear", 3.2f, 1.2f, near, true, "FFCC3C", "FF8A1E"),
        })
            Mount(name, depth, "chest", new(-20, 230), new(left ? -360 : 300, -60), c => c.Move(left ? -aside : aside, 236, () => Wing(c,
                "0,0! 34,-110 130,-236 270,-314 392,-322 456,-268 450,-186 396,-108 290,-50 150,-10", Tone.Hex(root), Tone.Hex(tip)),
                size * wide, turn, left), .7f);
        if (!Frame.IsSmall)
        {
            // in a lunge both stay raised and leave her head free, the far one foreshortened behind the shoulder of the sword's arm
            const float lunge = 34;
            Puppet.Bend("Lean", "wingNear", RigChannel.Angle, (0, 0), (lunge, -8));
            Puppet.Bend("Lean", "wingRight", RigChannel.Angle, (0, 0), (lunge, -34));
            Puppet.Bend("Lean", "wingRight", RigChannel.X, (0, 0), (lunge, 90));
            Puppet.Bend("Lean", "wingRight", RigChannel.ScaleX, (0, 0), (lunge, -.3f));
        }
        foreach (var (name, depth, size, left, root, tip) in new[]
        {
            ("wingLowRight", 2.5f, .84f, false, "E0701E", "A8380E"), ("wingLow", 3, .92f, true, "FF9A3A", "E04A1E"),
        })
            Mount(name, depth, "chest", new(-20, 260), new(left ? -260 : 220, 470), c => c.Move(left ? -16 : 16, 270, () => Wing(c,
                "0,0! 90,-34 206,-16 288,50 298,138 248,208 160,226 84,184 34,96", Tone.Hex(root), Tone.Hex(tip)), size * wide, mirror: left), .7f);
    }

    /// <param name="outline">begins at the root; a vein runs to each of its other points</param>
    void Wing(SKCanvas c, string outline, SKColor root, SKColor tip)
    {
        const float border = 16, ring = .7f;
        using var wing = Curve.Closed(outline);
        var ends = Curve.Points(outline)[1..];
        c.Rim(wing, Panel.Line, 3);
        c.Fill(wing, default, ends[ends.Length / 2], root.Mix(Tone.White, .5f), root, root.Mix(tip, .6f), tip);
        c.Inside(wing, () =>
        {
            foreach (var end in ends) c.Trace($"0,0! {end.X},{end.Y}!", Panel.Base, 5);
            foreach (var (from, to) in ends.Zip(ends.Skip(1)))
            {
                var middle = Curve.Mix(from, to, .5f);
                c.Trace($"{from.X * ring},{from.Y * ring}! {middle.X * .84f},{middle.Y * .84f} {to.X * ring},{to.Y * ring}!", Panel.Base, 6);
                using var pane = Geo.Star(middle.X * .88f, middle.Y * .88f, 17, 4, .66f, 2);
                c.Fill(pane, Glow);
            }
            c.Line(wing, Panel.Base.Mix(Panel.Line, .3f), border * 2);
            foreach (var (from, to) in ends.Skip(1).Zip(ends.Skip(2)))
                foreach (var share in new[] { .2f, .7f })
                {
                    var eye = Curve.Mix(from, to, share).Times(.985f);
                    c.Spot(eye.X, eye.Y, 6, 6, Glow.Mix(Tone.White, .5f), .9f);
                }
        });
    }
}
