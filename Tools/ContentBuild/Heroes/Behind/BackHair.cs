namespace Pelso.ContentBuild.Heroes;

/// <summary>The same haircut from behind: what frames the face falls from the crown to the nape instead.</summary>
static class BackHair
{
    const string Skull = "-84,48! -118,14 -130,-50 -118,-112 -78,-164 0,-188 78,-164 118,-112 130,-50 118,14 84,48! 44,74 0,78 -44,74";

    /// <summary>Where the locks end, from the outside inwards, and how much above the lowest; few broad ones, and strands between them.</summary>
    static readonly (float X, float Up, float Width)[] Ends =
    [
        (-1.02f, .2f, 44), (1.04f, .24f, 40), (-.7f, .03f, 92), (.74f, .12f, 88), (-.36f, .2f, 24), (.44f, .26f, 22), (.3f, 0, 104), (-.24f, .11f, 98),
        (.02f, -.06f, 30), (-.56f, .24f, 18),
    ];

    public static HairLook Of(HairLook hair)
    {
        var isCurly = hair.Parts.Count(p => p.End == LockEnd.Curl) > 6;
        var mass = hair.Of(HairLayer.Mass).FirstOrDefault();
        var outline = mass == null ? [] : Curve.Points(mass.Line);
        var foot = Math.Clamp(outline.Select(p => p.Y).DefaultIfEmpty(100).Max(), 100, 520);
        var half = outline.Where(p => p.Y > foot - 60).Select(p => MathF.Abs(p.X)).DefaultIfEmpty(92).Max() * .94f;
        var isCut = hair.Of(HairLayer.Fringe).Any(p => p.End == LockEnd.Blunt);
        // hair that is combed up stands up from behind too, and leaves the neck free
        var raised = hair.Of(HairLayer.Fringe).Where(p => p.End == LockEnd.Spike).ToList();
        if (raised.Count > 3) (foot, half) = (72, 80);
        return hair with
        {
            Parts =
            [
                new(HairLayer.Cap, 0, LockEnd.Plain, Skull),
                .. hair.Of(HairLayer.Side).Select(Mirrored),
                .. hair.Of(HairLayer.Top).Where(p => p.End == LockEnd.Spike).Concat(raised).Select(p => Mirrored(p) with { Layer = HairLayer.Top }),
                .. isCurly ? Curls() : Ends.Select(end => Falling(end.X * half, foot * (1 - end.Up), foot, end.Width, isCut)),
                .. hair.Of(HairLayer.Back).Select(p => Mirrored(p) with { Layer = HairLayer.Top }),
                .. hair.Of(HairLayer.Top).Where(p => p.End != LockEnd.Spike).Select(Mirrored),
            ],
        };
    }

    /// <summary>For a face that looks back at us: long hair hangs from behind the far ear down the back.</summary>
    /// <param name="side">to which the face looks</param>
    public static HairLook OverShoulder(HairLook hair, int side)
    {
        hair = hair with { Parts = [.. hair.Parts.Where(p => p.Layer != HairLayer.Back || Curve.Points(p.Line)[^1].X * side < 0).Select(Behind)] };
        if (hair.Of(HairLayer.Mass).FirstOrDefault() is not { } mass) return hair;
        var outline = Curve.Points(mass.Line);
        var foot = outline.Max(p => p.Y);
        if (foot < 260) return hair with { Parts = [.. hair.Parts.Where(p => p != mass)] };
        var isCut = hair.Of(HairLayer.Fringe).Any(p => p.End == LockEnd.Blunt);
        return hair with
        {
            Parts =
            [
                // what would hang beside the far cheek lies before the shoulder
                .. hair.Parts.Where(p => p != mass && (p.Layer != HairLayer.Side || Curve.Points(p.Line)[^1] is var tip && (tip.Y < 110 || tip.X * side < 0))),
                .. Ends.Where(end => end.Width > 28).Select(end => Hanging(end.X, foot * (1 - end.Up * .4f), end.Width, isCut)),
            ],
        };

        // a tail keeps its root on the head, all else comes from behind the ear
        HairPart Behind(HairPart part)
        {
            var root = Curve.Points(part.Line)[0];
            return part.Layer != HairLayer.Back || root.Y < -70 ? part : part with
            {
                Line = FormattableString.Invariant($"{-side * 96},{root.Y} ") + part.Line[(part.Line.IndexOf(' ') + 1)..],
            };
        }

        HairPart Hanging(float x, float y, float width, bool isCut)
        {
            var (root, low) = (-side * (92 + x * 16), -side * 64 + x * 78);
            return new(HairLayer.Back, width, isCut ? LockEnd.Blunt : LockEnd.Plain,
                FormattableString.Invariant($"{root},{-34 + MathF.Abs(x) * 20} {-side * 104 + x * 30},60 {low - side * 10},{y * .55f} {low},{y}"));
        }
    }

    static HairPart Falling(float x, float y, float foot, float width, bool isCut)
    {
        var round = Math.Clamp(x * 1.25f, -122, 122);
        var line = FormattableString.Invariant(foot < 180
            ? (FormattableString)$"{x * .16f},-150 {round * .82f},-100 {round},-10 {x * .92f},{y}"
            : $"{x * .16f},-150 {round * .82f},-104 {round},-20 {(round + x) / 2},{foot * .4f} {x},{y}");
        return new(HairLayer.Top, width * (foot < 180 ? .84f : 1), isCut ? LockEnd.Blunt : LockEnd.Plain, line);
    }

    static IEnumerable<HairPart> Curls() =>
        from row in Enumerable.Range(0, 5)
        from column in Enumerable.Range(-2, 5)
        let x = (column + row % 2 * .5f) * 44
        let y = -110 + row * 46
        where MathF.Abs(x) < 112
        select new HairPart(HairLayer.Top, 60, LockEnd.Curl,
            FormattableString.Invariant($"{x * .7f},{y - 34} {x + 12},{y - 14} {x + 14},{y + 10} {x - 8},{y + 24}"));

    static HairPart Mirrored(HairPart part) => part with
    {
        Line = string.Join(' ', part.Line.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(point => point[0] == '-' ? point[1..] : "-" + point)),
    };
}
