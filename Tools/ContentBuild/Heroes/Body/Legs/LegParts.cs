using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Everything below the waist.</summary>
sealed partial class LegParts(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    readonly Shades _skin = Shades.Skin(look.Skin), _cloth = Shades.Of(wear.BottomColor).Crisp;
    readonly Legs _legs = new(puppet, frame) { Calves = .89f };

    /// <summary>Where a knitted cuff begins.</summary>
    const float Ribbed = .84f;

    /// <summary>How thick a sock is.</summary>
    const float Sock = 1.6f;

    /// <summary>Whether the shoe lies over the leg, and not the trousers' hem over the shoe.</summary>
    bool Shod => !wear.HasTrousers || wear.Bottom is BottomKind.Slim or BottomKind.Joggers || Tucked;

    bool Tucked => wear.Bottom == BottomKind.Cargo && wear.Shoes == ShoeKind.Boot;

    public void Add()
    {
        if (!wear.Skirted)
        {
            var seat = puppet.Part("pelvis", 19, _legs.Seat(), Pelvis, 9);
            trunk.Round(seat, 6, carried: _legs.SeatShare);
            foreach (var (side, name) in Frame.Sides) _legs.Fill(seat, side, name);
        }
        foreach (var (side, name) in Frame.Sides)
        {
            var knee = wear.HasTrousers ? _legs.Cut(side, wear.Bottom, Tucked) : _legs.Close(side, AtKnee(side) == _skin ? 0 : Sock);
            _legs.Add(side, name, 23, Legs.Knee(knee), AtKnee(side), c => Leg(c, side), bare: IsBare(side), isTurned: false,
                sewnOn: OnKnee(side));
            var shoes = new Shoes(wear, wear.Socks?.Times(Legs.Receding(AtKnee(side), IsBare(side))), !Shod);
            puppet.Parameter("Sole" + name, 0, 1, steps: true);
            // a foot that is kicked up behind shows its other side
            foreach (var kicked in new[] { false, true })
                puppet.Part((kicked ? "kicked" : "shoe") + name, 23 + side * frame.Stance.Near + (Shod ? .5f : -1), _legs.Foot(name), c => Lit(c, side, () =>
                    c.Move(frame.AnkleJoint(side).X, frame.Ankle, () => shoes.Draw(c, kicked || PointsAside(side)), frame.Foot,
                        mirror: side < 0 != kicked)), 24).In("Sole" + name, kicked ? 1 : 0);
        }
        if (wear.Skirted) new SkirtParts(puppet, frame, wear).Add();
        if (wear.Bottom == BottomKind.Overall) new BibParts(puppet, frame, wear, trunk).Add();
    }

    /// <summary>The further foot of a stride turns its toes to us, or both would point away from each other. Below a leg that goes far out it can't.</summary>
    bool PointsAside(int side)
    {
        const float far = 30;
        return frame.PointsOutwards(side) && (side == frame.Free || side != frame.Stance.Further || frame.Stance.On(side).Raised > far);
    }

    /// <summary>Of an odd pair, one is longer.</summary>
    float SockTop(int side) => side > 0 && wear.Has(Trim.OddSocks) ? wear.SockTop - 222 : wear.SockTop;

    /// <summary>The same as a place on the leg.</summary>
    float SockFrom(int side) => Math.Clamp((SockTop(side) - 478) / (1084 - 478), 0, .95f);

    /// <summary>Whether skin is seen above the sock.</summary>
    bool IsBare(int side) => !wear.HasTrousers && SockTop(side) > 600;

    Shades AtKnee(int side) => wear.HasTrousers ? _cloth : wear.Socks is { } socks && SockTop(side) < 750 ? Shades.Of(socks) : _skin;

    /// <summary>What lies on a knee in one piece, however that is bent.</summary>
    Action<SKCanvas>? OnKnee(int side)
    {
        var worn = wear.HasTrousers ? new TrouserMotifs(_legs.Cut(side, wear.Bottom, Tucked), side, wear).OnKnee
            : new LegTrims(look, wear).OnKnee(_legs.Close(side, 2), side);
        if (AtKnee(side) == _skin) return c => Lit(c, side, () =>
        {
            var leg = _legs.Close(side);
            c.Above(wear.Socks == null ? frame.Ankle : leg.Point(SockFrom(side), 0).Y, () => Knee(c, leg, wear.Socks == null || SockFrom(side) > .56f));
            worn?.Invoke(c);
        }, FarLeg.Skin);
        return worn == null ? null : c => Lit(c, side, () => worn(c));
    }

    void Leg(SKCanvas c, int side)
    {
        if (wear.HasTrousers) Lit(c, side, () => Trouser(c, _legs.Cut(side, wear.Bottom, Tucked), side));
        else Bare(c, side);
        Lit(c, side, () => new LegTrims(look, wear).Draw(c, wear.HasTrousers ? _legs.Cut(side, wear.Bottom, Tucked) : _legs.Close(side, 2), side),
            wear.HasTrousers ? null : FarLeg.Wool);
    }

    /// <param name="dusk">what becomes of white on the far leg, if it comes out of the shadow of a hem</param>
    void Lit(SKCanvas c, int side, Action paint, SKColor? dusk = null)
    {
        if (side == frame.Stance.Near) paint();
        else if (dusk is { } white) FarLeg.Draw(c, paint, white);
        else FarLeg.DrawTrousers(c, frame, side, paint, FarLeg.Cloth);
    }

    void Trouser(SKCanvas c, Ribbon leg, int side)
    {
        // where it rests on the shoe, or is gathered
        const float ankle = 1, boot = .86f;
        var ends = wear.Bottom == BottomKind.Joggers ? Ribbed + .03f : Shod && wear.Shoes == ShoeKind.Boot ? boot : ankle;
        using var end = LegTrims.Tube(leg, .9f, 1, _ => 1.05f);
        c.Fill(end, _cloth.Base.Mix(_cloth.Shade, .5f));
        var (motif, seams) = (new TrouserMotifs(leg, side, wear), new TrouserSeams(leg, side, _cloth, look.Accent, wear.Jacket?.Color ?? _cloth.Shade));
        Legs.Cloth(c, leg, side, _cloth, 0, 1, () =>
        {
            seams.Draw(c, wear.Bottom);
            motif.Draw(c);
        }, () =>
        {
            new TrouserFolds(leg, side, frame.Stance.On(side)) { Broader = wear.Motif == Motif.Turnups ? .3f : 0 }.Draw(c, _cloth, ends);
            seams.DrawOver(c, wear.Bottom);
            motif.DrawOverFolds(c);
        });
        if (wear.Bottom is BottomKind.Cargo or BottomKind.Overall) ThighPocket(c, leg, side);
        motif.DrawOver(c);
        if (wear.Motif == Motif.Turnups) return;
        if (wear.Bottom == BottomKind.Joggers)
        {
            Ribbing(c, leg);
            return;
        }
        var (from, tone) = wear.Bottom switch
        {
            BottomKind.Overall => (.892f, Shades.Of(wear.BottomColor.Mix(Tone.White, .45f))),
            _ => (.98f, _cloth),
        };
        using var cuff = LegTrims.Tube(leg, from, 1, _ => 1.04f);
        c.Part(cuff, tone, 1.8f, .4f);
    }

    /// <summary>A knitted cuff gathers the leg above the shoe.</summary>
    void Ribbing(SKCanvas c, Ribbon leg)
    {
        const float to = .95f;
        var wool = Shades.Of(wear.Patch);
        using var cuff = LegTrims.Tube(leg, Ribbed, to, t => .98f + .32f * t);
        c.Part(cuff, wool, 2, .4f);
        c.Inside(cuff, () =>
        {
            for (var u = -1.2f; u < 1.3f; u += .26f)
            {
                using var rib = leg.Slice(Ribbed, 1, _ => u, _ => u + .09f);
                c.Fill(rib, wool.Line.Thin(.5f));
            }
        });
    }

    /// <summary>The shadow of shirt and jacket on the seat. It ends where the thighs begin, as those go their own way.</summary>
    void UnderHem(SKCanvas c)
    {
        const float wide = 300, thighs = 474;
        var shirt = MathF.Min(TorsoParts.Hem(wear) + 16, thighs);
        // a short jacket throws its own, which swings with it
        var jacket = wear.Jacket is { } open && JacketParts.IsLong(open) ? thighs : shirt;
        var front = JacketParts.Front(jacket) - 15;
        using var shade = Curve.Closed($"{-wide},300! {wide},300! {wide},{jacket - 6}! {front},{jacket + 4}! {front - 8},{shirt + 8}! 0,{shirt + 9} "
            + $"{8 - front},{shirt + 8}! {-front},{jacket + 4}! {-wide},{jacket - 6}!");
        c.Shade(shade, _cloth);
    }

    /// <summary>It sits on the outside, goes round the thigh with the cloth below, and lies in the same shadow.</summary>
    void ThighPocket(SKCanvas c, Ribbon leg, int side)
    {
        var (on, far) = (new LegPlanes(leg, side), side > 0 && !frame.Stance.On(side).IsFlat);
        foreach (var (depth, tone, shape) in new[] { (5f, _cloth, "103,24! 60,25 18,24! 20,31 24,37.4! 44,39 78,38.8 104,37! 106,30"),
            (3, Shades.Of(wear.Bottom == BottomKind.Overall ? wear.Top.Color : wear.Patch), "105,22.6! 60,23.6 14,22.6! 16,26.4! 60,28 106,26.8!") })
            on.Paint([shape], cloth =>
            {
                c.Throw(cloth, 1, depth);
                c.Part(cloth, tone, 2, .4f);
                if (far) c.Inside(cloth, () => on.Paint(["140,18! 62,18! 54,26 62,32 56,42! 140,42!"], shade => c.Shade(shade, tone)));
            });
        var button = leg.Point(.262f, -.6f * side);
        using var round = Geo.Disc(button.X, button.Y, 3.6f);
        c.Part(round, Shades.Brass, 1.2f, 0);
    }

    void Pelvis(SKCanvas c)
    {
        const float y = 436;
        var x = trunk.Width(y, 2) - (wear.Bottom == BottomKind.Overall ? 2 : 0);
        using var shape = _legs.Pelvis(y, x);
        c.Above(Frame.Crotch - 24, () => c.Part(shape, _cloth, 2.1f, 0));
        // seen between the legs as soon as one is raised, and drawn out between spread ones
        c.Below(Frame.Crotch - 24, () => c.Part(shape, _cloth, 2, 0));
        c.Inside(shape, () =>
        {
            if (wear.Bottom == BottomKind.Joggers) Stripe(13, .83f, -40, 1.4f, look.Accent);
            if (wear.Motif == Motif.Braid)
            {
                Stripe(17, .78f, -40, 1.4f, wear.Jacket!.Accent);
                Stripe(10, .87f, 6, .92f, _cloth.Base);
            }
            UnderHem(c);
        });
        c.Stroke($"2,452 3,486 0,{Frame.Crotch - 7}", 2, _cloth.Line.Thin(.6f), .3f);
        foreach (var side in new[] { -1, 1 })
            c.Stroke($"{side * x * .56f},{y + 12} {side * x * .7f},{y + 32} {side * (frame.Hip - 4)},{y + 48}", 2.4f, _cloth.Line.Thin(.8f), .5f, .5f);
        if (wear.Bottom != BottomKind.Overall) Belt(c, x, y);

        // it begins at the belt, and goes on down the thigh
        void Stripe(float inside, float within, float outside, float without, SKColor color)
        {
            foreach (var side in new[] { -1, 1 })
            {
                using var stripe = Curve.Poly(side * (x - inside), y, side * (x - outside), y, side * frame.Hip * without, 530, side * frame.Hip * within, 530);
                c.Fill(stripe, color);
            }
        }
    }

    void Belt(SKCanvas c, float x, float y)
    {
        using var belt = new Ribbon(Curve.Points($"{10 - x},{y + 6} 0,{y + 12} {x - 10},{y + 6}"), _ => 7.5f).Outline;
        c.Part(belt, Shades.Of(wear.BottomColor.Mix(Tone.Ink, .45f)), 1.8f, .4f);
        using var buckle = Curve.Closed($"-12,{y + 2}! 12,{y + 2}! 12,{y + 21}! -12,{y + 21}!");
        c.Part(buckle, Shades.Brass, 1.6f, .5f);
    }
}
