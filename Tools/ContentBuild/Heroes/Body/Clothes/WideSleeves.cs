using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Sleeves in which forty cards have room. Each is one cloth that hangs from the whole forearm, straight down however that turns: painted as if the arm
/// pointed aside, it goes along with the elbow at its one end and with the wrist at the other.
/// </summary>
/// <param name="print">of the blossoms that come down from the shoulders, if there are any</param>
/// <param name="armed">the right arm stretches a weapon towards us</param>
sealed class WideSleeves(Puppet puppet, Frame frame, Shades cloth, Shades lining, SKColor? print = null, bool armed = false)
{
    static readonly SKColor _blossom = Tone.Hex("FF8CB8");

    /// <summary>The shade below the forearm: of a sleeve that hangs still, and of one that is drawn up to the hand.</summary>
    const string _still = @"26,-6! 58,5 104,9 170,6! 166,34 160,86 146,148! 151,92 150,48 138,20! 118,15 100,14 82,15! 92,44 94,92 84,176!
        82,104 76,58 64,18! 58,44 44,78 26,104! 42,68 46,36 42,8!",
        _swung = @"26,-6! 58,4 110,8 170,6! 168,24 164,52 156,78! 157,50 154,32 146,18! 138,70 122,132 98,196! 114,126 122,68 120,16!
        98,14 82,14 70,15! 72,48 66,86 50,132! 56,82 56,44 46,9!";

    public void Add()
    {
        // a hanging arm still shows this much of its width
        const float slack = 66, behind = 52;
        foreach (var (side, name) in Frame.Sides)
        {
            var (elbow, wrist) = (frame.Elbow(side), frame.Wrist(side));
            var aside = elbow + new SKPoint(side * Frame.Forearm, 0);
            Hung("Elbow", elbow, default, 62);
            Hung("Wrist", wrist, wrist - aside, -54);
            var from = elbow.X - side * behind;
            var hold = puppet.Along(p => (p.X - from) * side, (0, "sleeveElbow" + name), (Frame.Forearm + slack, "sleeveWrist" + name));
            var sleeve = puppet.Part("sleeve" + name, 80.05f + side * .3f, hold,
                c => c.Move(from, elbow.Y, () => Sleeve(c, side < 0, Narrow), mirror: side < 0), 24);
            sleeve.In("Place" + name, (float)ArmPlace.Beside);
            puppet.Again(sleeve, $"sleeve{name}Before", 172.05f + side * .3f).In("Place" + name, (float)ArmPlace.Before);
            Widen(side, name, hold, from);
            // a hand that hangs loosely from a spread arm, or holds something up, comes out of the opening
            var hem = puppet.Part("sleeveHem" + name, 80.3f + side * .3f, hold, c => c.Move(from, elbow.Y, () =>
            {
                using var near = Curve.Closed($"110,-60! 230,-60! 230,320! 110,320!");
                c.Inside(near, () =>
                {
                    c.Trace($"172,0! 168,60 172,170 176,250", Tone.Hex("A83A6A").Fade(.42f), 15);
                    Front(c, side < 0, Narrow);
                });
            }, mirror: side < 0), 24).In("Place" + name, (float)ArmPlace.Beside);
            puppet.Again(hem, "sleeveHemHolding" + name, hem.Depth).In("Place" + name, (float)ArmPlace.Beside).In("Hand" + name, (float)HandShape.Carry);
            hem.In("Hand" + name, (float)HandShape.Loose);

            // a forearm before the body has the sleeve on its other side
            void Hung(string joint, SKPoint at, SKPoint shift, float inwards)
            {
                var (plumb, end) = ($"plumb{joint}{name}", $"sleeve{joint}{name}");
                puppet.Node(plumb, "fore" + name, at.X, at.Y, new RigSpring(new(at.X, at.Y + 250), 44, 6, .3f, 0, 1.4f));
                Frame.Plumb(puppet, plumb, side, "Arm", "Fore");
                var swept = -side * (side == frame.Free ? 4 : 26);
                puppet.Bend("Breath", plumb, RigChannel.Angle, (-1, swept), (1, swept));
                // along a hanging arm it would be seen from its edge
                puppet.Bend("Arm" + name, plumb, RigChannel.Angle, (22, -swept), (42, 0));
                puppet.Node(end, plumb, at.X, at.Y);
                foreach (var (channel, amount) in new[] { (RigChannel.X, shift.X), (RigChannel.Y, shift.Y) })
                    puppet.Bend("Breath", end, channel, (-1, amount), (1, amount));
                puppet.Bend("Fore" + name, end, RigChannel.X, (-60, side * inwards), (-25, 0));
            }
        }
    }

    /// <summary>Where the cloth ends towards the body: below the elbow, or, from an arm that is spread, in one curve from the shoulder to the hem.</summary>
    static readonly (string Hem, string Above) Narrow = ("74,272 32,226 6,150 -4,34!", "0,-14 24,-30"),
        Wide = ("78,272 38,226 6,150 -22,54 -58,-36 -84,-62!", "-46,-70! 0,-34 32,-26"),
        // below the round shoulder of an arm with a weapon, whose own line is the upper one
        Drawn = ("78,272 38,226 6,150 -22,54 -58,-36!", "-52,-34! 0,-16 32,-22");

    /// <summary>An arm that is spread draws the cloth out as far as the shoulder. It slips back behind the elbow when the arm sinks.</summary>
    void Widen(int side, string name, Hold hold, float from)
    {
        const float joined = 84, begins = 34, armpit = -70, full = -62;
        var elbow = frame.Elbow(side);
        var wing = puppet.Part("sleeveWing" + name, 80.06f + side * .3f, hold, c => c.Move(from, elbow.Y, () =>
        {
            c.SaveLayer();
            Sleeve(c, side < 0, armed && side > 0 ? Drawn : Wide);
            using var shader = SKShader.CreateLinearGradient(new(armpit, 0), new(joined, 0),
                [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent],
                [0, (full - armpit) / (joined - armpit), (begins - armpit) / (joined - armpit), 1], SKShaderTileMode.Clamp);
            using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
            c.DrawPaint(fade);
            c.Restore();
        }, mirror: side < 0), 24);
        puppet.Morph(wing, "Arm" + name, (22, Slipped), (42, null), (95, null), (130, Slipped));
        wing.In("Place" + name, (float)ArmPlace.Beside).While("Fore" + name, -30, 60);

        SKPoint Slipped(SKPoint place) => new(from + side * joined, elbow.Y + joined);
    }

    /// <summary>The elbow is on the left, and on the right one looks into the sleeve.</summary>
    /// <param name="inner">the edge towards the body, from the hem up, and how it goes on over the arm, without a line</param>
    void Sleeve(SKCanvas c, bool mirrored, (string Hem, string Above) inner)
    {
        using var inside = Curve.Closed($"150,-22! 178,-14 198,4 212,70 212,180 192,312! 150,240 140,60");
        c.Part(inside, lining.Far, 3, 0);
        c.Inside(inside, () => c.Hanging(inside, lining.Far, mirrored, (40, $"176,280 172,120 168,-20")));
        Front(c, mirrored, inner);
    }

    void Front(SKCanvas c, bool mirrored, (string Hem, string Above) inner)
    {
        // it grows out of the sleeve of the upper arm, without a line there
        const string outer = "42,-31 60,-34 88,-36 124,-31 172,-15! 160,60 164,170 192,312! 156,284 118,290";
        c.Trace($"{outer} {inner.Hem}", cloth.Line, 6);
        using var shape = Curve.Closed($"{outer} {inner.Hem} {inner.Above}");
        c.Fill(shape, cloth.Base);
        c.Inside(shape, () =>
        {
            c.Down(shape, 110, 300, cloth.Base, lining.Base.Mix(cloth.Base, .15f));
            if (print is { } color) Strewn(c, color);
            if (mirrored) Petals(c);
            else Tree(c);
            c.Hanging(shape, cloth, mirrored, (56, $"44,244 66,120 128,-10"), (62, $"112,300 112,150 146,-20"), (36, $"78,282 84,170 136,0"),
                (46, $"166,304 146,180 156,-10"));
            // the forearm lies on it like a ridge, and the cloth fans out from where elbow and wrist hold it
            using (var below = Curve.Closed(mirrored ? _still : _swung)) c.Shade(below, cloth);
            c.Trace($"168,-40 156,60 160,170 184,300! 154,279 118,284 78,267 38,222 14,160", Tone.Gold, 6);
        });
    }

    static void Strewn(SKCanvas c, SKColor color)
    {
        foreach (var (x, y, size) in new[] { (-38f, -34f, .9f), (-4, 2, 1), (40, -10, .7f), (30, 48, .95f), (86, -8, .95f), (76, 62, .65f), (130, 12, .7f) })
            c.Move(x, y, () => Prints.Blossom(c, color), size, x * 5);
    }

    /// <summary>A bough of plum in full bloom, put on the silk with a brush.</summary>
    void Tree(SKCanvas c)
    {
        var bark = lining.Shade;
        c.Stroke($"196,272 156,242 122,196 112,140", 7, bark, .1f);
        c.Stroke($"150,236 114,244 76,232", 4.6f, bark, .1f);
        foreach (var (x, y, size) in new[] { (152f, 236f, 1.3f), (122, 194, 1.1f), (96, 240, 1.05f), (113, 148, .72f), (168, 196, .7f) })
            c.Move(x, y, () => Prints.Blossom(c, _blossom), size, x * 3);
        foreach (var (x, y) in new[] { (72, 230), (128, 162), (176, 262) }) c.Spot(x, y, 6, 5, _blossom, .8f);
    }

    /// <summary>On the other sleeve the wind has them already.</summary>
    void Petals(SKCanvas c)
    {
        c.Stroke($"184,250 150,262 112,256 84,232", 6.5f, lining.Line, .1f);
        c.Stroke($"140,260 122,240 116,222", 4.4f, lining.Line, .1f);
        foreach (var (x, y, size) in new[] { (150f, 252f, 1.05f), (112, 222, .85f), (92, 240, .66f), (126, 264, .72f), (172, 228, .6f) })
            c.Move(x, y, () => Prints.Blossom(c, _blossom), size, x * 5);
        foreach (var (x, y, turn) in new[] { (60, 214, 20), (76, 186, -40), (44, 176, 60), (104, 172, 10), (70, 148, 35), (132, 194, -20), (126, 136, -50) })
            c.Move(x, y, () =>
            {
                using var petal = Curve.Closed($"-8,0! -2,-5 7,-3! 4.5,0! 7,3! -2,5");
                c.Fill(petal, _blossom);
            }, turn: turn);
    }
}
