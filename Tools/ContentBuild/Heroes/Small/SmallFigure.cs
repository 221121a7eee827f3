using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A small figure, two and a half heads tall, that looks to the right. Feet stand at y 440; the arm and leg nearer to us are "L",
/// and the weapon is in the other hand, towards the enemy.
/// </summary>
sealed class SmallFigure(Puppet puppet, HeroLook look, SmallWear wear, SmallHead head)
{
    const float Line = 3.6f, Depth = .8f;

    public void Add()
    {
        Joints();
        if (head.HasBack)
        {
            puppet.Node("hairBack", "head", 0, -40, new RigSpring(new(0, 200), 55, 6, .9f, .6f, 1.5f));
            puppet.Edged("hairBack", 10, puppet.Along(p => p.Y, (-60, "head"), (150, "hairBack")), head.DrawBack, 60);
        }
        foreach (var (side, name) in Frame.Sides)
        {
            var near = side < 0;
            Arm(side, name, near);
            Leg(side, name, near);
        }
        if (wear.Coat == 2) Tails();
        puppet.Edged("torso", 40, puppet.Along(p => p.Y, (190, "chest"), (280, "hips")), Torso, 40);
        if (wear.Skirt)
        {
            puppet.Node("skirt", "hips", 0, 244, new RigSpring(new(0, 330), 80, 8, .9f, .4f, .8f));
            puppet.Edged("skirt", 44, puppet.Along(p => p.Y, (240, "hips"), (320, "skirt")), Skirt, 30);
        }
        puppet.Part("gear", 50, puppet.On("chest"), Gear);
        Head();
    }

    /// <summary>One whole head, and patches for what the other faces and shut lids change.</summary>
    void Head()
    {
        puppet.Edged("head", 100, puppet.On("head"), c => head.DrawFace(c, SmallHead.Faces[0]));
        foreach (var (i, face) in SmallHead.Faces.Index())
        {
            if (i > 0) Patch("face" + face, 101, SmallHead.Features, face, false).In("Face", i);
            if (head.CanBlink(face)) Patch("blink" + face, 102, SmallHead.Eyes, face, true).In("Face", i).While("Eyes", -1, .4f);
        }

        Piece Patch(string name, float depth, SKRect box, string face, bool isBlinking) => puppet.Part(name, depth, puppet.On("head"), c =>
        {
            c.ClipRect(box);
            head.DrawFace(c, face, isBlinking);
        });
    }

    void Joints()
    {
        Footing.Add(puppet, 290, 112);
        foreach (var name in new[] { "Hips", "Chest", "Tilt" }) puppet.Parameter(name, -60, 60);
        puppet.Parameter("PlaceR", 0, 2, steps: true);
        // The legs do not lean along, so that the feet stay on the ground.
        puppet.Node("legs", "center", 0, 290);
        puppet.Bend("Lean", "legs", RigChannel.Angle, -1);
        puppet.Node("hips", "center", 0, 285);
        puppet.Bend("Hips", "hips", RigChannel.Angle, 1);
        puppet.Node("chest", "hips", 0, 240);
        puppet.Bend("Chest", "chest", RigChannel.Angle, 1);
        puppet.Bend("Breath", "chest", RigChannel.ScaleY, .02f);
        puppet.Node("head", "chest", 0, 122, new RigSpring(new(0, -120), 320, 20, .3f, .4f, .7f));
        puppet.Bend("Tilt", "head", RigChannel.Angle, 1);
        foreach (var (side, name) in Frame.Sides)
        {
            Frame.Limb(puppet, side, "arm" + name, "chest", Shoulder(side), "elbow" + name, "fore" + name, Shoulder(side) + new SKPoint(0, 50), "Arm" + name,
                "Fore" + name);
            Frame.Limb(puppet, side, "leg" + name, "legs", Hip(side), "knee" + name, "shin" + name, Hip(side) + new SKPoint(0, 62), "Leg" + name,
                "Shin" + name);
            puppet.Parameter("Foot" + name, -120, 120);
            puppet.Node("foot" + name, "shin" + name, Hip(side).X, 412);
            puppet.Bend("Foot" + name, "foot" + name, RigChannel.Angle, -side);
        }
    }

    static SKPoint Shoulder(int side) => new(side * 41, 148);
    static SKPoint Hip(int side) => new(side * 24, 294);

    void Arm(int side, string name, bool near)
    {
        var joint = Shoulder(side);
        var hold = puppet.Along(p => p.Y, (joint.Y + 32, "arm" + name), (joint.Y + 50, "elbow" + name), (joint.Y + 68, "fore" + name));
        if (wear.Suit is { } suit && !near) Arms(suit, joint + new SKPoint(0, 104));
        var (arm, _) = puppet.Edged("arm" + name, near ? 110 : 14, hold, c =>
        {
            Shades Far(Shades tone) => near ? tone : tone.Far;
            using (var hand = Geo.Disc(joint.X, joint.Y + 110, 20)) c.Part(hand, Far(wear.Hand), Line, .5f);
            if (wear.BareArms) Strip(c, joint, 0, 100, Ribbon.Widths(18, 17, 15), Far(wear.Skin));
            var end = wear.BareArms ? 50f : 98;
            Strip(c, joint, -8, end, Ribbon.Widths(21, 22, wear.Costume?.Top.Sleeves == SleeveKind.Wide ? 27 : 21), Far(wear.Sleeve));
            using var cuff =
                Curve.Closed(
                    $"{joint.X - 23},{joint.Y + end - 12}! {joint.X + 23},{joint.Y + end - 12}! {joint.X + 24},{joint.Y + end + 3}! "
                        + $"{joint.X - 24},{joint.Y + end + 3}!");
            c.Part(cuff, Far(wear.Cuff), 3, .5f);
            if (wear.Suit == null) return;
            using var glove =
                Curve.Closed($"{joint.X - 25},{joint.Y + 56}! {joint.X + 25},{joint.Y + 56}! {joint.X + 21},{joint.Y + 98}! {joint.X - 21},{joint.Y + 98}!");
            c.Part(glove, Far(wear.Cuff), 3, .6f);
        }, 15);
        if (!near) Forth(arm, 108);
    }

    void Arms(Suit suit, SKPoint hand)
    {
        puppet.Parameter("Weapon", 0, 1, steps: true);
        puppet.Parameter("Blade", -180, 180);
        puppet.Node("weapon", "foreR", hand.X, hand.Y);
        // What is worn on the arm or aimed along it does not turn in the hand.
        var isWorn = suit.Weapon is Weapon.Gauntlet or Weapon.Claw or Weapon.Cannon;
        if (!isWorn && suit.Weapon != Weapon.Bow) puppet.Bend("Blade", "weapon", RigChannel.Angle, -1);
        var weapons = new Weapons(look, suit, Tone.Gold);
        var (weapon, edge) = puppet.Edged("weapon", isWorn ? 15 : 13, puppet.On("weapon"), c => c.Move(hand.X, hand.Y, () => weapons.Draw(c), 1.05f));
        edge.In("Weapon", 1);
        Forth(weapon.In("Weapon", 1), isWorn ? 109 : 107).In("Weapon", 1);
    }

    /// <summary>The far arm and what it holds can come before body and head.</summary>
    Piece Forth(Piece piece, float depth) => puppet.Again(piece.While("PlaceR", -1, 1.5f), piece.Name + "Before", depth).In("PlaceR", 2);

    static void Strip(SKCanvas c, SKPoint joint, float from, float to, Func<float, float> width, Shades tone)
    {
        using var strip = new Ribbon([new(joint.X, joint.Y + from), new(joint.X, joint.Y + (from + to) / 2), new(joint.X, joint.Y + to)],
            t => width(t) * (t < .16f ? MathF.Sqrt(1 - MathF.Pow(1 - t / .16f, 2)) : 1)).Outline;
        c.Part(strip, tone, Line, Depth);
    }

    void Leg(int side, string name, bool near)
    {
        var joint = Hip(side);
        var hold = puppet.Along(p => p.Y, (joint.Y + 42, "leg" + name), (joint.Y + 62, "knee" + name), (joint.Y + 82, "shin" + name));
        Shades Far(Shades tone) => near ? tone : tone.Far;
        puppet.Edged("leg" + name, near ? 24 : 20, hold, c =>
        {
            Strip(c, joint, -14, 126, Ribbon.Widths(26, 24, 21), Far(wear.BareLegs ? wear.Skin : wear.Suit != null ? wear.Sock : wear.Bottom));
            if (wear.BareLegs && wear.Costume?.Socks != null)
                Strip(c, joint, wear.Costume.SockTop < 700 ? 0 : 66, 126, Ribbon.Widths(23, 22, 21), Far(wear.Sock));
            if (wear.Costume?.Bottom == BottomKind.Shorts) Strip(c, joint, -14, 44, Ribbon.Widths(28, 30, 30), Far(wear.Bottom));
            if (wear.Suit != null) Strip(c, joint, 56, 126, Ribbon.Widths(26, 25, 23), Far(wear.Shoe));
        }, 20);
        puppet.Edged("foot" + name, near ? 23 : 19, puppet.On("foot" + name), c => c.Move(joint.X, 414, () =>
        {
            using var shoe = Curve.Closed($"-23,-12! 20,-14! 29,0 45,8 46,22! -22,22! -26,6");
            c.Part(shoe, Far(wear.Shoe), Line, .7f);
            using var sole = Curve.Closed($"-24,17! 48,17! 46,27! -22,27!");
            c.Part(sole, Shades.Of(wear.Suit == null ? Tone.Paper : Tone.Gold), 3, .3f);
        }));
    }

    /// <summary>The back of a long coat, behind the legs.</summary>
    void Tails()
    {
        puppet.Node("tails", "hips", 0, 250, new RigSpring(new(0, 390), 45, 5, 1, .5f, 2));
        puppet.Edged("tails", 17, puppet.Along(p => p.Y, (250, "hips"), (390, "tails")), c =>
        {
            using var coat = Curve.Both($"0,200! 50,204! 76,388! 24,372 0,380");
            c.Part(coat, (wear.Suit == null ? wear.Outer! : wear.Cuff).Far, Line, Depth);
        }, 40);
    }

    void Torso(SKCanvas c)
    {
        using var torso = Curve.Both($"0,114! 28,114! 52,138 50,200 47,292! 0,300");
        c.Part(torso, wear.Top, Line, Depth);
        c.Inside(torso, () => Print(c));
        if (!wear.Skirt)
        {
            using var pelvis = Curve.Both($"0,264 49,256! 52,306! 0,320");
            c.Part(pelvis, wear.Suit != null ? wear.Sock : wear.Bottom, Line, Depth);
        }
        if (wear.Costume?.Bottom == BottomKind.Overall)
        {
            using var bib = Curve.Both($"0,186! 30,186! 35,238 51,260! 52,304! 0,316!");
            c.Part(bib, wear.Bottom, Line, Depth);
        }
        if (wear.Outer is not { } outer) return;
        foreach (var side in new[] { -1, 1 })
        {
            var hem = wear.Coat == 2 ? 336f : 280;
            // the near side is wider, since the figure is turned
            var inner = side < 0 ? 8f : -20;
            using var half =
                Curve.Closed(
                    $"{side * 24},112! {side * 56},134 {side * 56},200 {side * (wear.Coat == 2 ? 65 : 55)},{hem}! {side * 24 - inner},{hem + 4}! "
                        + $"{side * 20 - inner},200 {side * 18 - inner * .5f},150");
            c.Part(half, outer, Line, Depth);
            if (wear.Suit == null && wear.Costume?.Jacket?.Has(JacketDetail.Ribbed) != true) continue;
            c.Inside(half, () =>
            {
                using var band = Curve.Poly(-90, hem - 15, 90, hem - 15, 90, hem + 20, -90, hem + 20);
                c.Fill(band, wear.Trim.Base);
            });
        }
    }

    void Print(SKCanvas c)
    {
        var accent = wear.Costume?.Top.Accent ?? Tone.White;
        switch (wear.Costume?.Top.Print)
        {
            case PrintKind.Stripes:
                for (var i = 0; i < 5; i++)
                {
                    using var stripe = Curve.Poly(-70, 150 + i * 26, 70, 150 + i * 26, 70, 161 + i * 26, -70, 161 + i * 26);
                    c.Fill(stripe, accent);
                }
                break;
            case PrintKind.Star:
                using (var star = Geo.Star(8, 206, 24, 5, .42f)) c.Fill(star, accent);
                break;
            case PrintKind.Bolt:
                using (var bolt = Curve.Poly(14, 176, -14, 214, 4, 214, -4, 246, 26, 204, 8, 204)) c.Fill(bolt, accent);
                break;
        }
    }

    void Skirt(SKCanvas c)
    {
        using var skirt = Curve.Both($"0,250 47,242! 78,316! 40,328 0,332");
        c.Part(skirt, wear.Bottom, Line, Depth);
        c.Inside(skirt, () =>
        {
            for (var i = -2; i <= 2; i++)
            {
                using var pleat = Ribbon.Stroke($"{i * 17},246 {i * 22},290 {i * 29},336", 4, .7f);
                c.Fill(pleat, wear.Bottom.Line.Thin(.6f));
            }
            using var hem = Ribbon.Stroke($"-84,306 -40,318 0,321 40,318 84,306", 7, .5f, .9f);
            c.Fill(hem, wear.Trim.Base);
        });
    }

    void Gear(SKCanvas c)
    {
        if (wear.Suit is { } suit)
        {
            SuitGear(c, suit);
            return;
        }
        var (team, deep) = (Shades.Of(look.Team.Color()), Shades.Of(look.Team.Deep()));
        switch (look.Team)
        {
            case Team.Compass:
                using (var strap = new Ribbon(Curve.Points($"-40,128 0,198 46,270"), _ => 6.5f).Outline) c.Part(strap, deep, 3, .3f);
                using (var compass = Geo.Disc(4, 204, 13)) c.Part(compass, Shades.Of(Tone.Gold), 3, .3f);
                break;
            case Team.Pulse:
                using (var scarf = Curve.Closed($"-42,114! 4,134 44,114! 46,140 12,194! -38,146")) c.Part(scarf, team, Line, .6f);
                break;
            case Team.Tuner:
                foreach (var side in new[] { -1, 1 })
                {
                    using var cup = Curve.Oval(side * 38 + 5, 146, 16, 20);
                    c.Part(cup, Shades.Of(Tone.Paper), 3.2f, .5f);
                    using var pad = Curve.Oval(side * 38 + 5, 146, 8.5f, 11.5f);
                    c.Fill(pad, team.Base);
                }
                break;
            case Team.Prism:
                using (var band = Curve.Open($"-22,118! 10,190! 36,118!")) c.Line(band, deep.Base, 5);
                using (var glass = Curve.Poly(10, 186, 29, 221, -9, 221)) c.Part(glass, team, 3, .4f);
                break;
            case Team.Lantern:
                using (var cape = Curve.Closed($"8,112! 58,130 74,194 78,238! 46,226 26,240! 16,180")) c.Part(cape, deep, Line, .7f);
                using (var lantern = Geo.Disc(12, 138, 12)) c.Part(lantern, Shades.Of(Tone.Hex("FFE9A0")), 3, .3f);
                break;
            default:
                using (var tie = Curve.Closed($"-6,124! 14,124! 12,190 4,204! -4,190")) c.Part(tie, Shades.Of(Tone.Pink), 3, .3f);
                break;
        }
    }

    void SuitGear(SKCanvas c, Suit suit)
    {
        using (var belt = Curve.Both($"0,256 50,246! 52,266! 0,278")) c.Part(belt, Shades.Of(Tone.Night), 3.2f, .4f);
        using (var buckle = Curve.Poly(4, 250, 20, 266, 4, 284, -12, 266)) c.Part(buckle, Shades.Of(Tone.Gold), 3, .4f);
        c.Spot(5, 190, 46, 46, suit.Glow.Fade(.7f));
        c.Facets([new(5, 162), new(25, 182), new(20, 206), new(5, 220), new(-10, 206), new(-15, 182)], suit.Stone.Color(), .45f, 3);
        foreach (var side in new[] { -1, 1 })
        {
            using var wing = Curve.Closed($"{side * 12 + 4},142! {side * 30 + 2},110! {side * 62},100! {side * 58},138 {side * 34},160!");
            c.Part(wing, wear.Cuff, 3.2f, .5f);
            c.Inside(wing, () => c.Line(wing, suit.Glow, 6));
        }
    }
}
