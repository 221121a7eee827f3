using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Plates on the knees of those who run, climb and kneel, and on the shins of fighters. Each stays before its knee, however far that bends.</summary>
sealed class SuitKnees(SuitKit kit) : SuitPiece(kit)
{
    public override void Add()
    {
        var isPlated = Suit.Legs == SuitLegs.Greaves;
        if (!isPlated && (Suit.Legs == SuitLegs.Winged || Suit.Below is not (SuitBelow.Baggy or SuitBelow.Tutu or SuitBelow.Leaves)))
            return;
        foreach (var (side, name) in Frame.Sides)
        {
            var hold = isPlated ? Puppet.Along(p => p.Y, (Frame.Knee, "shin" + name), (Frame.Ankle, "ankle" + name)) : Puppet.On("knee" + name);
            Puppet.Part("kneeGuard" + name, 44.1f + side * Frame.Stance.Near, hold, c =>
            {
                if (isPlated) Receding(c, side, () => Greave(c, new Legs(Puppet, Frame).Close(side, 6)));
                else c.Move(Frame.KneeJoint(side).X, Frame.Knee, () => Guard(c), Look.Build.Leg / 42);
            });
        }
    }

    /// <summary>Steel on the leg behind is darker, or the coat before it would be lost on it.</summary>
    void Receding(SKCanvas c, int side, Action paint) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        paint();
        if (side == Frame.Stance.Near && Suit.Below == SuitBelow.Bolt) c.DrawColor(Tone.Hex("9A98CC"), SKBlendMode.Modulate);
    });

    static Shades Steely { get; } = Shades.Of(Tone.Hex("A8C8F8"));

    /// <summary>It begins above the knee, lies round the shin with a ridge in front, and ends in a point before the foot.</summary>
    void Greave(SKCanvas c, Ribbon leg)
    {
        var tone = Suit.Below == SuitBelow.Flames ? Metal : Frame.IsSmall ? Colour : Steely;
        using var plate = Curve.Closed($@"{At(.44f, 0)}! {At(.475f, -.86f)} {At(.55f, -1.2f)}! {At(.7f, -1.08f)} {At(.84f, -1)} {At(.96f, 0)}!
            {At(.84f, 1)} {At(.7f, 1.08f)} {At(.55f, 1.2f)}! {At(.475f, .86f)}");
        c.Rim(plate, tone.Line, 3);
        c.Fill(plate, tone.Light, tone.Base, tone.Base, tone.Shade);
        c.Inside(plate, () =>
        {
            using (var away = leg.Slice(.4f, 1, _ => -1.4f, _ => -.06f)) c.Fill(away, tone.Shade.Mix(tone.Line, .2f));
            using (var sky = leg.Slice(.5f, .86f, _ => .2f, t => .2f + .4f * MathF.Sin((t - .5f) / .36f * MathF.PI)))
                c.Fill(sky, tone.Light.Mix(Tone.White, .4f));
            // polished steel mirrors a dark horizon beside the sky, and the lit ground below it
            using (var horizon = leg.Slice(.49f, .93f, t => -.06f - .4f * MathF.Sin((t - .49f) / .44f * MathF.PI), _ => -.06f))
                c.Fill(horizon, tone.Shade.Mix(tone.Line, .62f));
            using (var ground = leg.Slice(.5f, .86f, _ => -.9f, t => -.9f + .26f * MathF.Sin((t - .5f) / .36f * MathF.PI)))
                c.Fill(ground, tone.Light.Mix(tone.Base, .4f));
            // the kneecap has a plate of its own, which lies over the other one
            c.Cord($"{At(.55f, 1.3f)} {At(.6f, .6f)} {At(.62f, 0)}! {At(.6f, -.6f)} {At(.55f, -1.3f)}", Metal, 8, 4);
            Border(c, plate, tone, Metal.Base, 3.4f);
        });
        var cap = leg.Point(.545f, 0);
        c.Move(cap.X, cap.Y, () =>
        {
            using var mount = Curve.Poly(0, -21, 15, 0, 0, 21, -15, 0);
            c.Throw(mount, 2, 4);
            Forge(c, mount, 1.8f);
            c.Facets([new(0, -13), new(9, 0), new(0, 13), new(-9, 0)], Stone.Base, .4f, 1.4f);
        });

        string At(float along, float across) => FormattableString.Invariant($"{leg.Point(along, across).X},{leg.Point(along, across).Y}");
    }

    void Guard(SKCanvas c)
    {
        switch (Suit.Below)
        {
            case SuitBelow.Baggy: Pad(c); break;
            case SuitBelow.Leaves: Leaf(c); break;
            default: Sew(c, $"0,34! -29,4 -27,-23 -10,-27 0,-14! 10,-27 27,-23 29,4", Colour, Panel.Light, 3.2f, stuff: Steel); break;
        }
    }

    /// <summary>A quilted patch, sewn on for whoever falls often.</summary>
    void Pad(SKCanvas c)
    {
        Sew(c, $"-27,-36! 0,-42 27,-36! 33,-4 25,30 0,44! -25,30 -33,-4", Cloth, Panel.Base, 4);
        foreach (var y in new[] { -14, 12 }) c.Stroke($"-23,{y - 3} 0,{y + 4} 23,{y - 3}", 3, Cloth.Line.Thin(.7f), .5f, .2f);
    }

    /// <summary>Of thick hide, for whoever kneels to aim.</summary>
    void Leaf(SKCanvas c)
    {
        Sew(c, $"0,-52! 24,-30 35,2 24,28 0,46! -24,28 -35,2 -24,-30", Boots, Metal.Base, 3.4f);
        c.Stroke($"0,-42 2,-4 0,38", 4, Boots.Line, .2f);
        foreach (var side in new[] { -1, 1 })
            foreach (var y in new[] { -14, 6, 24 }) c.Stroke($"0,{y} {side * 12},{y - 8} {side * 22},{y - 18}", 3, Boots.Line, .1f);
    }
}
