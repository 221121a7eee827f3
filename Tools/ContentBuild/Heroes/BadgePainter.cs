/*
 * Paints flat marks and gear on a canvas for one hero, whose team, build, outfit and marks decide
 * what appears. The public methods are layers that the caller places between its own: what lies
 * behind neck or head, the gear on the body, the thing in the hand, and the marks on face and
 * head. Each of them picks by team or by mark and hands the drawing to a private method or draws
 * it in place. Emblem is the shared stamp: it draws at a fixed size round the origin, and callers
 * move and shrink it with Ink.At.
 */
namespace Pelso.ContentBuild.Heroes;

/// Team emblems, the piece of gear that marks each team, things held in the hand, and small marks on head and face.
sealed class BadgePainter(SKCanvas c, Hero hero)
{
    /// <summary>
    /// Worked out once from the hero; the deep team colour and the accent are made into tones where
    /// they are needed.
    /// </summary>
    readonly Tone team = Tone.Of(hero.Team.Color), metal = Tone.Of(hero.Outfit.Metal);

    /// <summary>
    /// Walks round the centre in half steps, taking the outer radius on even steps and the inner on
    /// odd ones, so there are twice as many corners as points. It starts straight up, as y grows
    /// downwards. With 4 points, radii 46 and 12 and no turn, the first corner is (0, -46) and the
    /// next, 45 degrees on, about (8.5, -8.5).
    /// </summary>
    public static SKPath StarShape(float x, float y, float outer, float inner, int points, float turn = 0)
    {
        var xy = new List<float>();
        for (int i = 0; i < points * 2; i++)
        {
            float a = MathF.PI * i / points - MathF.PI / 2 + turn, r = i % 2 == 0 ? outer : inner;
            xy.Add(x + MathF.Cos(a) * r);
            xy.Add(y + MathF.Sin(a) * r);
        }
        return Curve.Poly([.. xy]);
    }

    /// Emblem in one colour inside a circle of radius 50.
    public static void Emblem(SKCanvas c, TeamMark mark, SKColor color)
    {
        // Both helpers draw in the one colour given, F filling a shape and L stroking an open
        // line, so an emblem has to read by its outline alone.
        void F(SKPath p) => Ink.Fill(c, p, color);
        void L(string points, float w = 8) => Ink.Stroke(c, Curve.Open(points), color, w);
        switch (mark)
        {
            case TeamMark.Compass:
                F(StarShape(0, 0, 46, 12, 4));
                Ink.Stroke(c, Curve.Oval(0, 0, 30, 30), color, 6);
                break;
            case TeamMark.Pulse: L("-44,4! -22,4! -10,-32! 10,34! 22,-8! 28,4! 44,4!", 9); break;
            case TeamMark.Tuner:
                L("-18,-40! -18,-6 0,12 18,-6 18,-40!", 9); L("0,10! 0,42!", 9);
                L("-34,-30 -40,-14 -34,2", 6); L("34,-30 40,-14 34,2", 6);
                break;
            case TeamMark.Prism:
                Ink.Stroke(c, Curve.Poly(0, -36, 34, 26, -34, 26), color, 8);
                L("-46,0! -18,-4!", 6); L("14,-8! 46,-18!", 5); L("16,0! 47,0!", 5); L("20,8! 46,18!", 5);
                break;
            case TeamMark.Lantern:
                F(Curve.Closed("10,-42! -26,-34 -40,0 -26,34 10,42! -10,24 -16,0 -10,-24"));
                F(Curve.Closed("20,-20! 34,2 30,18 20,22 10,18 8,4"));
                break;
            case TeamMark.Guide: F(Curve.Poly(-4, -46, 14, -10, -4, 8, -24, -8)); F(Curve.Poly(20, -12, 40, 12, 4, 44, 0, 14)); F(Curve.Poly(-26, 0, -8, 14, -10, 40, -36, 18)); break;
        }
    }

    // ---- team gear on the body

    public void TeamGear(Func<float, float> slope)
    {
        // Shoulder and neck widths steer the gear, so that it fits each build; slope gives the
        // height of the shoulder line at a distance from the middle.
        float s = hero.Build.Shoulder, n = hero.Build.Neck;
        switch (hero.Team.Mark)
        {
            case TeamMark.Compass: Strap(slope, s); break;
            case TeamMark.Pulse: Bandana(n); break;
            case TeamMark.Tuner: Headphones(n); break;
            // The condition governs the pin alone: an arm in front of the chest drops it, while
            // the lanyard is drawn in either case.
            case TeamMark.Prism: if (hero.Pose.Right != ArmPose.Front) Pin(new SKPoint(s * 0.52f, 272)); Lanyard(n); break;
            case TeamMark.Lantern: HalfCape(slope, s, n); break;
            case TeamMark.Guide: Pin(new SKPoint(-s * 0.55f, 268)); break;
        }
    }

    /// The part of the gear that lies behind the neck.
    public void GearBehind()
    {
        // Just the headphones have a rear half. Its ends at n + 31, 204 are where the arms in
        // Headphones begin, and both are 6.5 wide, so change the two together or the band breaks
        // at the neck.
        float n = hero.Build.Neck;
        if (hero.Team.Mark == TeamMark.Tuner)
            Ink.Part(c, new Ribbon(Curve.Points($"{-n - 31},204 {-n - 26},160 0,136 {n + 26},160 {n + 31},204"), _ => 6.5f).Outline, Tone.Of("#F7F8FF"), 2, new(-3, -2));
    }

    /// <summary>
    /// Runs from the shoulder at negative x across the chest to the opposite hip. The pouch is
    /// painted after the band and hides its lower end.
    /// </summary>
    void Strap(Func<float, float> slope, float s)
    {
        float x = s * 0.62f;
        var band = new Ribbon(Curve.Points($"{-x},{slope(x) - 8} {-x * 0.5f},270 {x * 0.35f},380 {hero.Build.Hip + 12},500"), _ => 10);
        Ink.Part(c, band.Outline, Tone.Of(hero.Team.Deep), 2.2f, new(-2, 5));
        Ink.Fill(c, band.Slice(0, 1, _ => -0.15f, _ => 0.15f), Ink.Alpha(team.Light, 0.9f));
        Pouch(hero.Build.Hip + 4, 486);
        // The buckle sits 40 percent of the way along the band's middle line, so it stays on the
        // strap for every build.
        SKPoint at = band.Point(0.40f, 0);
        Ink.At(c, at.X, at.Y, () =>
        {
            Ink.Part(c, Curve.Oval(0, 0, 23, 23), metal, 2.2f, new(-4, -4));
            Ink.Fill(c, Curve.Oval(0, 0, 17, 17), Palette.Night);
            // Shrunk to 0.3, the emblem's radius of 50 becomes 15, which fits the dark disc of 17.
            Ink.At(c, 0, 0, () => Emblem(c, TeamMark.Compass, SKColors.White), 0.3f, 0.3f, 14);
        });
    }

    void Pouch(float x, float y) => Ink.At(c, x, y, () =>
    {
        Tone leather = Tone.Of(hero.Team.Deep);
        Ink.Part(c, Curve.Closed("-32,-22! 32,-22! 36,20 26,36 -26,36 -36,20"), leather, 2.3f, new(-8, -5));
        Ink.Part(c, Curve.Closed("-34,-26! 34,-26! 36,0 0,14 -36,0"), Tone.Of(hero.Team.Color), 2, new(-6, -4));
        Ink.Part(c, Curve.Closed("-7,2! 7,2! 7,18! -7,18!"), metal, 1.6f, new(-2, -2));
    }, 1, 1, 8);

    /// <summary>
    /// The cloth widens with the neck, but the zigzag has fixed points from -70 to 70. It is
    /// therefore drawn inside the cloth, which cuts off what sticks out.
    /// </summary>
    void Bandana(float n)
    {
        SKPath cloth = Curve.Closed($"{-n - 14},156! 0,186 {n + 14},156! {n + 26},184 {n * 0.4f},240 4,268! {-n * 0.4f},240 {-n - 26},184");
        Ink.Part(c, cloth, team, 2.3f, new(-7, -5));
        Ink.Inside(c, cloth, () =>
        {
            Ink.Stroke(c, Curve.Open("-70,206! -26,214! -14,190! 2,236! 14,206! 22,214! 70,206!"), SKColors.White, 5);
            Ink.Fill(c, Ribbon.Stroke($"{-n - 16},166 0,198 {n + 16},166", 4), Ink.Alpha(team.Line, 0.5f));
        });
    }

    /// <summary>
    /// Paints the front half of the band and then the cups, which cover the ends of its arms. Each
    /// side is the other with x multiplied by -1, and the tilt changes sign with it.
    /// </summary>
    void Headphones(float n)
    {
        Tone shell = Tone.Of("#F7F8FF");
        foreach (int m in new[] { -1, 1 })
            Ink.Part(c, new Ribbon(Curve.Points($"{m * (n + 31)},204 {m * (n + 27)},176 {m * (n + 15)},156"), _ => 6.5f).Outline, shell, 2, new(-3, -2));
        foreach (int m in new[] { -1, 1 })
            Ink.At(c, m * (n + 30), 214, () =>
            {
                Ink.Part(c, Curve.Closed("-17,-24 17,-24 23,0 17,26 -17,26 -23,0"), shell, 2.3f, new(-5, -4));
                Ink.Part(c, Curve.Oval(0, 1, 14, 16), team, 1.8f, new(-4, -3));
                Ink.At(c, 0, 1, () => Emblem(c, TeamMark.Tuner, SKColors.White), 0.2f, 0.2f);
            }, 1, 1, m * -14);
    }

    /// <summary>
    /// Both cords run to within 3 of the middle at y 352. The glass has its tip at 346 and is
    /// painted later, so it hides where they end.
    /// </summary>
    void Lanyard(float n)
    {
        foreach (int m in new[] { -1, 1 }) Ink.Part(c, new Ribbon(Curve.Points($"{m * (n + 10)},166 {m * 26},270 {m * 3},352"), _ => 3.4f).Outline, team, 1.5f);
        SKPath glass = Curve.Poly(0, 346, 24, 392, -24, 392);
        Ink.Outline(c, glass, Tone.Of(hero.Team.Deep).Line, 2.2f);
        Ink.Fill(c, glass, SKColors.White, Ink.Slanted(-24, 390, 24, 360, SKColor.Parse("#FF9AD0"), SKColor.Parse("#FFF0A8"), SKColor.Parse("#8CF0E0"), SKColor.Parse("#7AB0FF")));
        Ink.Fill(c, Curve.Poly(0, 352, 4, 384, -16, 388), Ink.Alpha(SKColors.White, 0.65f));
    }

    /// <summary>
    /// Covers the shoulder at positive x only; the cord crosses the neck from the other side to
    /// hold it. The lantern comes last, over the cord's end.
    /// </summary>
    void HalfCape(Func<float, float> slope, float s, float n)
    {
        Tone cape = Tone.Of(hero.Team.Deep);
        SKPath p = Curve.Closed($"{n + 4},{slope(n) - 10}! {s * 0.8f},{slope(s * 0.8f) - 10} {s + 18},226 {s + 34},320 {s + 40},392! {s * 0.72f},372 {s * 0.40f},398! {s * 0.30f},300 {n - 6},232");
        Ink.Part(c, p, cape, 2.4f, new(-9, -5));
        Ink.Inside(c, p, () =>
        {
            // The x values are fractions of the shoulder width and the y values are absolute. With
            // a shoulder of 100 the star at 1.04 lies at 104, past the shoulder but still on the
            // cape, which reaches about 134 there.
            foreach ((float x, float y, float r) in new[] { (0.5f, 250f, 6f), (0.86f, 280f, 8f), (0.62f, 322f, 5f), (1.04f, 336f, 6f), (0.8f, 226f, 4f) })
                Ink.Fill(c, StarShape(s * x, y, r, r * 0.35f, 4), Palette.Gold);
            // Repeats the cape's lower edge 6 higher, so a change to that edge has to be made here
            // too. The ends overshoot and are cut by the cape.
            Ink.Stroke(c, Curve.Open($"{s + 42},386 {s * 0.72f},366 {s * 0.40f},392"), Palette.Gold, 5);
        });
        var cord = new Ribbon(Curve.Points($"{-n - 20},{slope(n + 20) - 2} -6,232 {n + 10},226"), _ => 3);
        Ink.Part(c, cord.Outline, Tone.Of("#FFD66B"), 1.6f);
        Ink.At(c, n + 8, 232, () =>
        {
            Ink.Glow(c, 0, 6, 42, 42, Ink.Alpha(Palette.Gold, 0.55f));
            Ink.Part(c, Curve.Closed("-10,-12! 10,-12! 15,4 9,20! -9,20! -15,4"), Tone.Of("#FFE9A0"), 2);
            Emblem20(TeamMark.Lantern, SKColor.Parse("#C9782A"));
        });
        // Sets the emblem 4 lower than the clasp's origin, at a radius of 11, to sit in the
        // lantern's body.
        void Emblem20(TeamMark m, SKColor color) => Ink.At(c, 0, 4, () => Emblem(c, m, color), 0.22f, 0.22f);
    }

    /// <summary>
    /// A diamond reaching 17 each way leaves room for a circle of about 12, and the emblem at 0.2
    /// takes 10. The Guide pin has a colour of its own instead of the team's.
    /// </summary>
    void Pin(SKPoint at) => Ink.At(c, at.X, at.Y, () =>
    {
        Ink.Part(c, Curve.Poly(0, -17, 17, 0, 0, 17, -17, 0), Tone.Of(hero.Team.Mark == TeamMark.Guide ? "#5FE3FF" : hero.Team.Color), 2, new(-4, -4));
        Ink.At(c, 0, 0, () => Emblem(c, hero.Team.Mark, SKColors.White), 0.2f, 0.2f);
    });

    // ---- held in front of the chest: a phone or a crystal, with the fingers closed round it

    public void Held(SKPoint wrist, int side) => Ink.At(c, wrist.X - 12 * side, wrist.Y - 26, () =>
    {
        // The order closes the hand: the palm is painted first, then the crystal or phone, then
        // fingers and thumb over it. The whole drawing is scaled sideways by side, so that must be
        // 1 or -1; zero would flatten it to nothing.
        Tone skin = Tone.Skin(hero.Face.Skin);
        Ink.Part(c, Curve.Closed("-16,-14 14,-18 22,8 18,34 -8,38 -20,14"), skin, 1.8f);
        if (hero.Team.Mark == TeamMark.Prism)
        {
            SKPath stone = Curve.Poly(-4, -66, 20, -36, 14, 12, -8, 26, -24, -4, -22, -42);
            Ink.Glow(c, 0, -22, 64, 64, Ink.Alpha(Palette.Yellow, 0.5f));
            Ink.Part(c, stone, Tone.Of("#FFC531"), 2.2f, new(-9, -6));
            Ink.Fill(c, Curve.Poly(-4, -62, 0, -34, -18, -6, -19, -40), Ink.Alpha(SKColors.White, 0.7f));
        }
        else
        {
            SKPath phone = Curve.Closed("-22,-56! 20,-60! 25,-54! 27,26! 22,32! -18,34! -23,28! -26,-50!");
            Ink.Part(c, phone, Tone.Of(hero.Accent), 2.2f, new(-5, -3));
            Ink.Part(c, Curve.Closed("-17,-49 -3,-50 -2,-32 -16,-31"), Tone.Of("#2B2A4A"), 1.2f);
            Ink.Fill(c, Curve.Oval(-9.5f, -44, 3, 3), Palette.Cyan);
            Ink.At(c, 3, -4, () => Emblem(c, hero.Team.Mark, Ink.Alpha(SKColors.White, 0.95f)), 0.26f, 0.26f);
        }
        // Four equal fingers, each 11.5 below the last: their upper edges start at -16, -4.5, 7
        // and 18.5.
        for (int i = 0; i < 4; i++)
            Ink.Part(c, Curve.Closed($"10,{-15 + i * 11.5f} 26,{-16 + i * 11.5f} 30,{-10 + i * 11.5f} 25,{-5 + i * 11.5f} 9,{-5 + i * 11.5f} 5,{-10 + i * 11.5f}"), skin, 1.6f, new(-2, -2.5f));
        Ink.Part(c, Curve.Closed("-27,22 -24,-2 -17,-14 -10,-10 -11,4 -14,26"), skin, 1.6f, new(-3, -2));
    }, side, 1, side * -6);

    // ---- on head and face

    public void BehindHead()
    {
        // Without this mark nothing lies behind the head here. The two buns are mirrored by the
        // sign of m, but their shading falls the same way on both.
        if (!hero.Marks.HasFlag(Mark.Buns)) return;
        Tone hair = Tone.Of(hero.Hair.Color);
        foreach (int m in new[] { -1, 1 })
        {
            Ink.Part(c, Curve.Closed($"{m * 62},-160 {m * 84},-198 {m * 124},-196 {m * 142},-156 {m * 122},-116 {m * 80},-112"), hair, 2.2f, new(-8, -7), new(26, 24));
            Ink.Fill(c, Ribbon.Stroke($"{m * 72},-134 {m * 104},-174 {m * 130},-150 {m * 106},-130", 4), Ink.Alpha(hair.Line, 0.6f));
        }
    }

    public void OnFace(float turn)
    {
        SKColor dark = Tone.Skin(hero.Face.Skin).Line;
        // A turned head slides its features sideways by different amounts: 11 for each unit of
        // turn here, 13 for the fang, 12 for the glasses and 6 for clips and moon. A turn of 0.5
        // moves the freckles by 5.5.
        float x = turn * 11;
        if (hero.Marks.HasFlag(Mark.Freckles))
            foreach ((float fx, float fy) in new[] { (-66f, 50f), (-55f, 57f), (-44f, 51f), (66f, 50f), (55f, 57f), (44f, 51f), (-6f, 46f), (7f, 45f) }) Ink.Fill(c, Curve.Oval(fx + x, fy, 2.1f, 1.9f), Ink.Alpha(dark, 0.5f));
        if (hero.Marks.HasFlag(Mark.Mole)) Ink.Fill(c, Curve.Oval(34 + x, 72, 2.2f, 2.2f), Ink.Alpha(dark, 0.95f));
        if (hero.Marks.HasFlag(Mark.Plaster)) Ink.At(c, -58 + x, 62, () =>
        {
            Ink.Part(c, Curve.Closed("-19,-6 -14,-7.5 14,-7.5 19,-6 20,0 19,6 14,7.5 -14,7.5 -19,6 -20,0"), Tone.Of("#FFD79A"), 1.5f);
            Ink.Fill(c, Curve.Closed("-7,-6 7,-6 7,6 -7,6"), SKColor.Parse("#FFF2D8"));
        }, 1, 1, -16);
    }

    public void OnFaceTop(float turn)
    {
        // The fang hangs from the upper lip, so it is left out while the mouth is shut. It moves
        // with the turn by 13.
        if (hero.Marks.HasFlag(Mark.Fang) && hero.Mood.MouthOpen > 0) Ink.Fill(c, Curve.Poly(5 + turn * 13, 82, 11 + turn * 13, 81, 8.5f + turn * 13, 91), SKColors.White);
    }

    /// <summary>
    /// Marks are independent and may be combined; later ones lie over earlier ones, with the
    /// headset on top. Glasses, clips and moon follow the turn, while beret, earrings, ribbons and
    /// headset keep their place.
    /// </summary>
    public void OnHead(float turn)
    {
        float x = turn * 6;
        if (hero.Marks.HasFlag(Mark.Glasses)) Glasses(turn * 12);
        if (hero.Marks.HasFlag(Mark.Beret)) Beret();
        if (hero.Marks.HasFlag(Mark.HairClip)) foreach (int i in new[] { 0, 1 }) Ink.Part(c, Curve.Closed($"{62 + x + i * 5},{-84 + i * 17}! {92 + x + i * 4},{-72 + i * 17}! {90 + x + i * 4},{-63 + i * 17}! {60 + x + i * 5},{-75 + i * 17}!"), Tone.Of(i == 0 ? hero.Accent : "#FFD66B"), 1.8f);
        if (hero.Marks.HasFlag(Mark.Earring)) foreach (int m in new[] { -1, 1 }) Ink.Part(c, Curve.Poly(m * 104, 44, m * 104 + 7, 58, m * 104, 74, m * 104 - 7, 58), Tone.Of(hero.Accent), 1.7f, new(-2, -2));
        if (hero.Marks.HasFlag(Mark.Ribbon)) foreach (int m in new[] { -1, 1 }) HairRibbon(m);
        if (hero.Marks.HasFlag(Mark.Moon)) Ink.At(c, -84 + x, -84, () =>
        {
            Ink.Part(c, Curve.Closed("6,-26! -18,-16 -22,6 -8,24 16,24! -2,14 -8,0 -4,-14"), Tone.Of("#FFD66B"), 1.9f, new(-3, -2));
            Ink.Part(c, StarShape(12, -2, 10, 4, 4), Tone.Of("#FFF4C8"), 1.4f);
        }, 1, 1, -12);
        if (hero.Marks.HasFlag(Mark.Headset)) Headset();
    }

    /// <summary>
    /// Here x is the shift already worked out from the turn, not the turn itself.
    /// </summary>
    void Glasses(float x)
    {
        Tone frame = Tone.Of("#3A4A8A");
        foreach (int m in new[] { -1, 1 })
        {
            SKPath lens = Curve.Closed($"{m * 16 + x},-10 {m * 50 + x},-17 {m * 84 + x},-10 {m * 86 + x},20 {m * 72 + x},46 {m * 48 + x},50 {m * 24 + x},44 {m * 14 + x},18");
            Ink.Fill(c, lens, Ink.Alpha(SKColor.Parse("#D8F0FF"), 0.16f));
            // The offsets of the glint are not mirrored, so the light slants the same way across
            // both lenses; the lens cuts it to shape.
            Ink.Inside(c, lens, () => Ink.Fill(c, Curve.Poly(m * 50 + x + 14, -20, m * 50 + x + 26, -20, m * 50 + x + 2, 54, m * 50 + x - 10, 54), Ink.Alpha(SKColors.White, 0.28f)));
            // The wide dark stroke goes under a narrower one in the base colour, which leaves a
            // dark edge of 1 on either side.
            Ink.Stroke(c, lens, frame.Line, 4.2f);
            Ink.Stroke(c, lens, frame.Base, 2.2f);
            // The arm's outer end takes only 0.3 of the shift, since it is held at the ear. With x
            // = 12 the right arm runs from 98 to 107.6 and the left from -74 to -100.4.
            Ink.Stroke(c, Curve.Open($"{m * 86 + x},4! {m * 104 + x * 0.3f},0!"), frame.Line, 4);
        }
        Ink.Stroke(c, Curve.Open($"{-15 + x},8 {x},2 {15 + x},8"), frame.Line, 4);
    }

    /// <summary>
    /// Cap, band, stalk and badge are laid over each other in that order, in a frame that is tilted
    /// as a whole. The emblem's radius becomes 12 on a badge of 15.
    /// </summary>
    void Beret()
    {
        Tone felt = Tone.Of(hero.Accent);
        Ink.At(c, 14, -132, () =>
        {
            Ink.Part(c, Curve.Closed("-112,18 -124,-24 -84,-66 -4,-80 84,-62 126,-18 108,22 40,2 -40,2"), felt, 2.4f, new(-12, -10), new(60, 46));
            Ink.Part(c, new Ribbon(Curve.Points("-108,22 -40,0 40,0 106,24"), _ => 8).Outline, Tone.Of(Ink.Mix(felt.Base, Palette.Ink, 0.25f)), 2);
            Ink.Part(c, new Ribbon(Curve.Points("2,-78 6,-90 12,-96"), _ => 4).Outline, felt, 2);
            Ink.Part(c, Curve.Oval(-62, -18, 15, 15), metal, 2, new(-3, -3));
            Ink.At(c, -62, -18, () => Emblem(c, hero.Team.Mark, Palette.Night), 0.24f, 0.24f);
        }, 1, 1, 9);
    }

    /// <summary>
    /// The sign m picks the side and the tilt, while s mirrors the two loops about the knot. The
    /// knot is painted last because both loops end in a point beneath it.
    /// </summary>
    void HairRibbon(int m)
    {
        Tone silk = Tone.Of(hero.Accent);
        Ink.At(c, m * 92, -116, () =>
        {
            foreach (int s in new[] { -1, 1 }) Ink.Part(c, Curve.Closed($"0,0! {s * 20},-22 {s * 42},-18 {s * 40},14 {s * 20},16"), silk, 2, new(-4, -5));
            Ink.Part(c, Curve.Closed("-9,-9 9,-9 9,9 -9,9"), silk, 2, new(-3, -3));
        }, 1, 1, m * 34);
    }

    /// <summary>
    /// The cups cover the ends of the band at 113. The rest is one-sided on purpose of the drawing:
    /// a fin at positive x, and at negative x a thin arm whose end is hidden by the mouthpiece.
    /// </summary>
    void Headset()
    {
        Tone shell = Tone.Of("#3A3478");
        Ink.Part(c, new Ribbon(Curve.Points("-113,-14 -112,-90 -66,-158 0,-178 66,-158 112,-90 113,-14"), _ => 6).Outline, shell, 2, new(-2, -4));
        foreach (int m in new[] { -1, 1 })
        {
            Ink.Part(c, Curve.Closed($"{m * 102},-22 {m * 122},-20 {m * 130},10 {m * 122},42 {m * 102},44 {m * 97},10"), shell, 2.2f, new(-5, -4));
            Ink.Part(c, Curve.Poly(m * 116, -8, m * 124, 11, m * 116, 30, m * 108, 11), Tone.Of("#5FE3FF"), 1.5f);
        }
        Ink.Part(c, Curve.Poly(118, -24, 134, -74, 128, -18), Tone.Of("#FF5C93"), 1.8f);
        Ink.Part(c, new Ribbon(Curve.Points("-112,38 -96,82 -58,98"), _ => 2.6f).Outline, shell, 1.4f);
        Ink.Part(c, Curve.Oval(-55, 98, 8, 5.5f), Tone.Of("#FF5C93"), 1.6f);
    }
}
