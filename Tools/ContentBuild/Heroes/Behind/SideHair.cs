/*
 * Turns a haircut made for the front view into one for a head in profile. Of swaps the parts for
 * fixed side shapes and carries over only spikes and tails, while its ends and lengths follow the
 * given hair. Mane gives the long hair behind the ear, or null if there is none. Both measure with
 * Foot against Long, so that Of leaves out its plain falling locks just when Mane supplies hair.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>The same haircut from the side, for a face that looks to the right.</summary>
static class SideHair
{
    const string Skull = "66,-85! 86,-114 56,-150 -14,-166 -86,-149 -126,-98 -130,-30 -116,14 -92,40! -44,36 -22,14 -2,-20! 18,-58 42,-76";

    /// <summary>What is seen below the ear.</summary>
    const string Nape = "10,-140! -70,-130 -104,-50 -100,14 -88,42 -70,56! -22,44! 20,-20!";

    /// <summary>A head that is shaven below: the hair on its top, the shaven side from temple to nape, and what lies behind both.</summary>
    const string Tuft = "70,-92! 78,-116 52,-150 -10,-162 -70,-150 -104,-112 -100,-88! -40,-80 20,-82",
        Shorn = "34,-96! 26,-66 12,-50 10,-24! -10,-16 -24,10 -28,44! -56,64 -86,60 -112,22 -126,-40 -118,-96 -90,-126! -20,-110",
        Skullcap = "34,-96! 10,-20 -20,40! -56,64 -86,60 -112,22 -126,-40 -118,-96 -90,-126! -20,-130";

    /// <summary>From so far down on it hangs, and does not follow the skull.</summary>
    const float Long = 200;

    /// <summary>Long hair behind the ear.</summary>
    public static Mane? Mane(HairLook hair) => Foot(hair) is > Long and var foot
        ? new FallingMane(hair, Scalp.Side, foot, 86, hair.Of(HairLayer.Fringe).Any(p => p.End == LockEnd.Blunt)) : null;

    /// <summary>
    /// The lowest point of the first Mass part decides, held between 84 and 500: one that reaches
    /// 620 counts as 500. Without such a part it is 84 for hair that stands and 96 for other hair.
    /// </summary>
    static float Foot(HairLook hair) =>
        Math.Clamp(hair.Of(HairLayer.Mass).FirstOrDefault() is { } mass ? Curve.Points(mass.Line).Max(p => p.Y) : hair.Stands ? 84 : 96, 84, 500);

    public static HairLook Of(HairLook hair)
    {
        // Shaven hair keeps its spikes just as they are, without the turn that Spike gives them
        // below.
        if (hair.IsShaven)
            return hair with
            {
                Parts =
                [
                    new(HairLayer.Mass, 0, LockEnd.Plain, Skullcap), new(HairLayer.Shaven, 0, LockEnd.Plain, Shorn), new(HairLayer.Cap, 0, LockEnd.Plain, Tuft),
                    .. hair.Parts.Where(p => p.End == LockEnd.Spike),
                ],
            };
        // It takes at least seven curled parts; with six the hair still counts as straight.
        var isCurly = hair.Parts.Count(p => p.End == LockEnd.Curl) > 6;
        // Curls win over a blunt fringe.
        var end = isCurly ? LockEnd.Curl : hair.Of(HairLayer.Fringe).Any(p => p.End == LockEnd.Blunt) ? LockEnd.Blunt : LockEnd.Plain;
        var foot = Foot(hair);
        // Blunt fringes end higher: the first at 14 instead of 26.
        var low = end == LockEnd.Blunt ? -12 : 0;
        // Works on a copy, so the look passed in keeps its parts. Back parts come along if the
        // hair stands or if they start above -70.
        return hair with
        {
            Parts =
            [
                new(HairLayer.Mass, 0, LockEnd.Plain, Nape),
                new(HairLayer.Cap, 0, LockEnd.Plain, Skull),
                .. hair.Parts.Where(p => p.End == LockEnd.Spike).Select(Spike),
                .. hair.Of(HairLayer.Back).Where(p => hair.Stands || Curve.Points(p.Line)[0].Y < -70).Select(Behind),
                .. isCurly ? Curls() : foot > Long ? [] : [Fall(-128, .84f, 70), Fall(-104, 1, 96), Fall(-66, .93f, 92), Fall(-30, .8f, 66)],
                new(HairLayer.Top, 46, end == LockEnd.Blunt ? end : LockEnd.Plain, foot > Long ? "-6,-136 22,-86 20,0 12,120" : "-6,-136 18,-90 14,-20 2,58"),
                new(HairLayer.Fringe, 62, end, $"-14,-146 22,-122 40,-70 12,{26 + low}"),
                new(HairLayer.Fringe, 58, end, $"-10,-148 40,-126 66,-68 34,{14 + low}"),
                new(HairLayer.Fringe, 78, end, $"-6,-148 56,-131 92,-76 62,{6 + low}"),
                new(HairLayer.Fringe, 54, end, $"-2,-150 70,-134 110,-80 92,{-8 + low * .3f:0}"),
                new(HairLayer.Fringe, 20, LockEnd.Plain, "0,-150 74,-131 118,-85 112,-34"),
            ],
        };

        // A share of 1 ends at the foot: Fall(-104, 1, 96) with a foot of 96 ends at -75.2,96. The
        // invariant format matters, because a decimal comma would read as the one between x and y.
        HairPart Fall(float x, float share, float width) => new(HairLayer.Top, width * .8f, end,
            FormattableString.Invariant($"-20,-142 {-60 + x * .5f},-110 {x - 8},-20 {x * .8f + 8},{foot * share}"));
    }

    /// <summary>
    /// Odd rows shift by 28 to fill the gaps of the others. The two lower rows stop short of x =
    /// -10 to leave the face free, which makes 3, 3, 2 and 2 curls.
    /// </summary>
    static IEnumerable<HairPart> Curls() =>
        from row in Enumerable.Range(0, 4)
        from column in Enumerable.Range(0, 3)
        let x = -104 + column * 62 + row % 2 * 28
        let y = -140 + row * 58
        where x < (row < 2 ? 50 : -10)
        select new HairPart(HairLayer.Top, 88, LockEnd.Curl, $"{x},{y - 50} {x + 18},{y - 20} {x + 16},{y + 14} {x - 12},{y + 32}");

    /// <summary>Those that stand up stay; those at both sides all point backwards.</summary>
    static HairPart Spike(HairPart part)
    {
        // The last point tells whether a spike stands up: above -150 its line stays. Otherwise 40
        // and -40 both become -46.
        var line = Curve.Points(part.Line);
        return part with
        {
            Layer = HairLayer.Top,
            Line = line[^1].Y < -150 ? part.Line : string.Join(' ', line.Select(p => FormattableString.Invariant($"{-MathF.Abs(p.X) - 6},{p.Y}"))),
        };
    }

    /// <summary>A tail hangs behind the head, whichever side it is bound on.</summary>
    static HairPart Behind(HairPart part) => part with
    {
        Layer = HairLayer.Top,
        Line = string.Join(' ', Curve.Points(part.Line).Select(p => FormattableString.Invariant($"{-MathF.Abs(p.X) - 20},{p.Y}"))),
    };
}
