namespace Pelso.ContentBuild.Heroes;

/// <summary>The same haircut from behind: what frames the face falls from the crown to the nape instead.</summary>
static class BackHair
{
    const string Skull = "-84,48! -118,14 -130,-50 -118,-103 -78,-146 0,-166 78,-146 118,-103 130,-50 118,14 84,48! 44,74 0,78 -44,74";

    /// <summary>The same under hair that covers the neck.</summary>
    const string Bob = "-92,92! -122,20 -130,-50 -118,-103 -78,-146 0,-166 78,-146 118,-103 130,-50 122,20 92,92! 48,106 0,108 -48,106";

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
        var half = outline.Where(p => p.Y > foot - 60).Select(p => MathF.Abs(p.X)).DefaultIfEmpty(78).Max() * .94f;
        var isCut = hair.Of(HairLayer.Fringe).Any(p => p.End == LockEnd.Blunt);
        // above a shaven neck all hair is combed up
        if (hair.IsShaven) (foot, half) = (72, 80);
        return hair with
        {
            Parts =
            [
                new(HairLayer.Cap, 0, LockEnd.Plain, mass == null ? Skull : Bob),
                .. hair.Of(HairLayer.Side).Select(Mirrored),
                .. hair.Of(HairLayer.Top).Where(p => p.End == LockEnd.Spike).Select(Mirrored),
                .. isCurly ? Curls() : Ends.Select(end => Falling(end.X * half, foot * (1 - end.Up) - (mass == null ? MathF.Abs(end.X) * 34 : 0), foot,
                    end.Width, isCut)),
                .. hair.Of(HairLayer.Back).Select(p => Mirrored(p) with { Layer = HairLayer.Top }),
                .. hair.Of(HairLayer.Top).Where(p => p.End != LockEnd.Spike).Select(Mirrored),
                .. hair.Of(HairLayer.Tie).Select(Mirrored),
            ],
        };
    }

    static HairPart Falling(float x, float y, float foot, float width, bool isCut)
    {
        var round = Math.Clamp(x * 1.25f, -122, 122);
        var line = FormattableString.Invariant(foot < 180
            ? (FormattableString)$"{x * .16f},-150 {round * .82f},-100 {round},-10 {x * .92f},{y}"
            : $"{x * .16f},-150 {round * .82f},-104 {round},-20 {(round + x) / 2},{foot * .4f} {x},{y}");
        return new(HairLayer.Top, width * (foot < 180 ? .84f : 1), isCut ? LockEnd.Blunt : LockEnd.Plain, line);
    }

    /// <summary>Waves that turn outwards at their ends, the outer ones higher up.</summary>
    static IEnumerable<HairPart> Curls() =>
        from end in Ends
        let x = end.X * 96
        let y = 92 - MathF.Abs(end.X) * 30 - end.Up * 130
        let out1 = end.X < 0 ? -1 : 1
        select new HairPart(HairLayer.Top, end.Width * .8f, LockEnd.Curl, FormattableString.Invariant(
            $"{x * .2f},-150 {x * .8f + out1 * 12},-104 {x * 1.16f},-56 {x * .96f},-12 {x * 1.12f},{y * .5f} {x * .92f},{y} {x + out1 * 20},{y + 26}"));

    static HairPart Mirrored(HairPart part) => part with
    {
        Line = string.Join(' ', part.Line.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(point => point[0] == '-' ? point[1..] : "-" + point)),
    };
}
