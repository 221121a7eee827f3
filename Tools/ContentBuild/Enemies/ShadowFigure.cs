/*
 * Builds an enemy from a flame, a core and two floating claws, without legs or a body. The flame
 * lies at depth 20 between the far claw at 12 and the near one at 70. Core and claws hang on the
 * joint "bust", so what moves it carries them along, and each claw adds a motion of its own.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>A silence before it has put anything on: the mask in a dark flame, and claws of crystal that float beside it.</summary>
sealed class ShadowFigure(Puppet puppet, SKColor colour) : EnemyFigure(puppet, colour)
{
    static readonly SKColor Dark = Tone.Hex("1A1040"), Lit = Tone.Hex("4A34A0");

    /// <summary>
    /// Flame darkens the place round 16,-262 to set off the mask; move both together.
    /// </summary>
    protected override (float X, float Y, float Size) Mask => (16, -262, 1.7f);

    protected override void Lost(SKCanvas c) => LostThings.Umbrella(c);

    protected override void Build()
    {
        Puppet.Bend("Flutter", "bust", RigChannel.ScaleY, .03f);
        Claw("far", -1, 12);
        Trunk("flame", 20, new(0, -130), Flame);
        // All four lines start at the core's 12,-96, where Flame also has its glow.
        Core("bust", 24, 12, -96, 24, $"12,-96 44,-126 38,-152|12,-96 -26,-120 -22,-150|12,-96 36,-54 26,-26|12,-96 -20,-62 -12,-34");
        Claw("near", 1, 70);
    }

    void Flame(SKCanvas c)
    {
        using var back = Curve.Closed($"-118,-190 -176,-300 -128,-392 -150,-470! -64,-424 -34,-500! 20,-430 78,-492! 92,-412 156,-440! 140,-356 180,-270 "
            + "128,-180 104,-110 176,-40 196,8! 128,-14 96,14! 52,-12 14,16! -30,-12 -76,14! -118,-18 -186,10! -150,-60 -96,-110");
        Solid(c, back, Lit, Dark, () =>
        {
            c.Spot(16, -262, 210, 220, Dark.Fade(.95f), .3f);
            // Each streak leans outwards as it rises: the first goes from -78.4,-230 over
            // -112,-305 to -117.6,-380. The middle height is divided as whole numbers, which is
            // exact as long as top + low is even.
            foreach (var (x, top, low) in new[] { (-112, -380, -230), (-40, -440, -330), (70, -430, -330), (136, -360, -230) })
                c.Stroke($"{x * .7f},{low} {x},{(top + low) / 2} {x * 1.05f},{top}", 15, Stone.Base.Fade(.5f), .7f);
            // These spread downwards, from half of x at -120 to 1.2 times x at 6.
            foreach (var x in new[] { -120, -66, -8, 54, 116 })
                c.Stroke($"{x * .5f},-120 {x * .7f},-60 {x * 1.2f},6", 16, Lit.Mix(Tone.White, .2f).Fade(.5f), .7f);
            c.Spot(12, -96, 110, 90, Stone.Base.Fade(.55f), .1f);
        }, 3.4f);
    }

    /// <summary>Three crystals on a joint that nothing holds.</summary>
    void Claw(string name, int side, float depth)
    {
        // The far claw hangs 46 higher than the near one, so the two do not look like a mirrored
        // pair.
        var (x, y) = (side > 0 ? 196f : -196, side > 0 ? -150f : -196);
        Joint(name, "bust", x, y);
        // The sign of side makes one claw rise while the other sinks.
        Puppet.Bend("Idle", name, RigChannel.Y, side * 9);
        Blow(name, RigChannel.Angle, side > 0 ? -20 : 34, 30);
        // The middle crystal is the longest, and the others stand 24 beside it and turn 26 away
        // from it: -12, 14 and 40 for the near claw, -40, -14 and 12 for the far one.
        for (var i = -1; i <= 1; i++) Crystal(name + i, depth + i * .1f, name, x + i * 24, y, side * 14 + i * 26, i == 0 ? 104 : 78, 17);
    }
}
