using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// What is on the feet: plate, laced, heeled, soft or winged, over the same lasts as everyday shoes.
/// </summary>
sealed class SuitShoes(SuitKit kit) : SuitPiece(kit)
{
    readonly Shades _boots = new SuitLegwear(kit).Low;

    /// <summary>Half the width of the leg above the shoe, and how much wider the shaft is that the shoe grows out of.</summary>
    readonly float _ankle = (13.5f * kit.Look.Build.Leg / 42 + 5.4f) / kit.Frame.Foot, _ease = new SuitLegwear(kit).Ease;

    const float Top = -46, Depth = 44.5f;

    /// <summary>Who climbs or swings a blade needs thick soles of rubber.</summary>
    bool IsRugged => Suit.Legs == SuitLegs.Laced || Suit.Below == SuitBelow.Joggers;

    /// <summary>A cat needs no heels.</summary>
    bool IsFlat => IsRugged || IsSoft || Suit.Below == SuitBelow.Bolt;

    bool IsSoft => Suit.Legs is SuitLegs.Winged or SuitLegs.Slippers && Suit.Below != SuitBelow.Gown;

    /// <summary>The foot below the body is turned half towards us; small figures all look to the right, and there it points at us.</summary>
    ShoeLast Last(int side) => side == Frame.Free ? ShoeLast.Aside : Frame.IsSmall ? ShoeLast.Ahead : ShoeLast.Between;

    public override void Add()
    {
        var legs = new Legs(Puppet, Frame);
        foreach (var (side, name) in Frame.Sides)
        {
            var (x, y) = (Frame.AnkleJoint(side).X, Frame.Ankle);
            Puppet.Parameter("Sole" + name, 0, 1, steps: true);
            // a foot that is kicked up behind shows its other side
            foreach (var kicked in new[] { false, true })
            {
                var (state, mirror) = (kicked ? 1 : 0, side < 0 != kicked);
                Puppet.Part((kicked ? "kicked" : "shoe") + name, Depth + side * Frame.Stance.Near, legs.Foot(name), c => c.Move(x, y,
                    () => Shoe(c, kicked ? ShoeLast.Aside : Last(side)), Frame.Foot, mirror: mirror), 24)
                    .In("Sole" + name, state);
                if (Suit.Legs == SuitLegs.Winged)
                    Mount((kicked ? "kickedWing" : "heelWing") + name, 45.8f, "shin" + name, new(x, y - 10), new(x + (mirror ? -90 : 90), y - 80),
                        c => c.Move(x, y - 2, () => Wing(c), mirror: mirror), .5f).In("Sole" + name, state);
            }
        }
        if (Suit.Weapon == Weapon.Anchor && !Frame.IsSmall) ShadeWeapon();
    }

    /// <summary>The sole of a foot that rests on the weapon keeps the light from it.</summary>
    void ShadeWeapon()
    {
        const float behind = 16;
        Puppet.Parameter("Footrest", 0, 1, steps: true);
        Puppet.Part("soleShadow", behind, Puppet.On("footR"), c => c.Move(Frame.AnkleJoint(1).X, Frame.Ankle, () =>
        {
            using var sole = Curve.Closed(ShoeLast.Aside.Heeled);
            using var shadow = sole.Moved(3, 9);
            c.Soft(shadow, Tone.Ink.Fade(.75f), 1.6f);
        }, Frame.Foot)).In("Footrest", 1);
    }

    void Shoe(SKCanvas c, ShoeLast last)
    {
        var a = _ankle * _ease;
        using (var sole = Curve.Closed(IsFlat ? last.Sole : last.Heeled))
            c.Part(sole, Shades.Of(IsRugged ? Tone.Paper.Mix(_boots.Base, .1f) : IsSoft ? Tone.Paper : Tone.Night.Mix(_boots.Base, .12f)), 2.8f, .5f);
        using var upper = Curve.Closed($"{-a},{Top}! {a},{Top}! {last.Upper}");
        var instep = new Ribbon(Curve.Points(last.Instep), _ => 10);
        c.SaveLayer();
        c.Save();
        c.ClipPath(upper, SKClipOperation.Difference, true);
        c.Rim(upper, _boots.Line, 2.8f);
        c.Restore();
        GrowOut(c, Top + 14);
        c.Restore();
        c.SaveLayer();
        c.Fill(upper, _boots.Base);
        c.Inside(upper, () =>
        {
            using var shade = Curve.Closed(last.Shaded);
            c.Shade(shade, _boots);
            c.Bounce(upper, _boots, 3);
            if (Suit.Legs != SuitLegs.Slippers) last.Polish(c, _boots, isNew: true);
            Cap(c, last);
        });
        GrowOut(c, -6);
        c.Restore();
        if (Suit.Legs == SuitLegs.Greaves && Suit.Below != SuitBelow.Bolt) c.Inside(upper, () => Plates(c, last, instep));
        Front(c, last, instep);
    }

    /// <summary>Each lies over the next one towards the toes, and round the foot.</summary>
    void Plates(SKCanvas c, ShoeLast last, Ribbon instep)
    {
        foreach (var t in new[] { .84f, .5f, .16f })
        {
            var (at, across) = (instep.Point(t, 0), last.Across.Times(40));
            Sew(c, $@"{at.X - across.X},{at.Y - across.Y - 12}! {at.X},{at.Y - 17} {at.X + across.X},{at.Y + across.Y - 12}!
                {at.X + across.X},{at.Y + across.Y + 8}! {at.X},{at.Y + 13} {at.X - across.X},{at.Y - across.Y + 8}!", Metal, Metal.Light, 1.8f, stuff: Steel);
        }
    }

    /// <summary>Foot and shaft are one piece of leather: neither colour nor outline begins anew at the ankle.</summary>
    void GrowOut(SKCanvas c, float whole)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, Top + 2), new(0, whole), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(fade);
    }

    /// <summary>What those boots have over the toes that must stand most.</summary>
    Shades? Toecap => Suit.Legs == SuitLegs.Laced ? Panel : Suit.Legs != SuitLegs.Boots ? null : Suit.Boot switch
    {
        BootTrim.Cog => Metal,
        BootTrim.Rule => Colour,
        // of the same rubber as their soles
        BootTrim.Sun => Panel,
        _ => null,
    };

    /// <summary>Over the toes, and where boots are of one piece a seam of metal above the sole.</summary>
    void Cap(SKCanvas c, ShoeLast last)
    {
        if (Suit.Legs is SuitLegs.Slippers) return;
        if (Toecap is { } tone)
        {
            using var cap = Curve.Closed($"{last.Toe} 90,40! 90,100! -60,100!");
            c.Line(cap, tone.Line, 3.4f);
            c.Fill(cap, tone.Light, tone.Base, tone.Shade);
            c.Crescent(cap, new(3.4f, 3), Tone.White.Thin(.4f));
        }
        if (Suit.Legs == SuitLegs.Laced) return;
        using var welt = new Ribbon(Curve.Points(last.Welt), _ => 2.4f).Outline;
        c.Line(welt, Metal.Line, 2.4f);
        c.Fill(welt, Metal.Base);
    }

    void Front(SKCanvas c, ShoeLast last, Ribbon instep)
    {
        var (a, toes) = (_ankle, instep.End);
        switch (Suit.Legs)
        {
            case SuitLegs.Greaves: break;
            case SuitLegs.Slippers when Suit.Below == SuitBelow.Gown:
                Sew(c, $"{-a - 4},-34! 0,-18 {a + 4},-34! {a + 8},-2 0,14 {-a - 8},-2", Panel, Glow, 2);
                Stud(c, toes.X * .4f, 8, 8);
                break;
            case SuitLegs.Slippers:
                Fluff(c, [(-a + 1, -18, 9), (a - 1, -18, 9), (-a * .4f, -15, 10), (a * .45f, -15, 10)]);
                Fluff(c, [(toes.X, toes.Y + 4, 8)]);
                break;
            case SuitLegs.Laced:
                // it comes down out of the shaft
                var front = new Ribbon([.. Curve.Points(last.Shin)[..^1], .. Curve.Points(last.Instep)], _ => 10);
                using (var tongue = front.Slice(0, .95f, _ => -.8f, _ => .8f)) c.Fill(tongue, Frame.IsSmall ? _boots.Lit(8) : Panel.Base);
                for (var t = .04f; t < .86f; t += .13f)
                    foreach (var way in new[] { -1, 1 })
                    {
                        var (high, low) = (front.Point(t, way), front.Point(t + .1f, -way));
                        c.Trace($"{high.X},{high.Y}! {low.X},{low.Y}!", _boots.Line, 4.2f);
                        c.Trace($"{high.X},{high.Y}! {low.X},{low.Y}!", Glow.Mix(Tone.White, .3f), 2.5f);
                    }
                break;
            default:
                c.Stroke($"{-a - 2},10 {instep.Point(.5f, 0).X},{instep.Point(.5f, 0).Y} {a + 4},6", 2.6f, _boots.Line.Thin(.7f), end: .5f);
                break;
        }
    }

    void Wing(SKCanvas c)
    {
        foreach (var (turn, length) in new[] { (52f, 62f), (30, 86), (8, 106) })
            c.Move(0, 0, () =>
            {
                using var feather = Curve.Closed($"-9,4! -16,{-length * .5f} 2,{-length}! 15,{-length * .55f} 11,0!");
                Sew(c, feather, Panel, _boots.Base, 3);
            }, turn: turn);
        Stud(c, 0, 2, 11);
    }
}
