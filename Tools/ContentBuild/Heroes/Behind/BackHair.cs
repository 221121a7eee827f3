namespace Pelso.ContentBuild.Heroes;

/// <summary>The same haircut from behind: what frames the face falls from the crown to the nape instead, or is drawn to a tail.</summary>
sealed class BackHair
{
    /// <summary>What surely lies behind the locks.</summary>
    const string Skull = "-70,10! -110,-20 -112,-60 -100,-103 -66,-136 0,-150 66,-136 100,-103 112,-60 110,-20 70,10!";

    /// <summary>Where curls end, from the outside inwards, and how much above the lowest.</summary>
    static readonly (float X, float Up, float Width)[] _curls =
    [
        (-1.02f, .2f, 44), (1.04f, .24f, 40), (-.7f, .03f, 92), (.74f, .12f, 88), (-.36f, .2f, 24), (.44f, .26f, 22), (.3f, 0, 104), (-.24f, .11f, 98),
        (.02f, -.06f, 30), (-.56f, .24f, 18),
    ];

    public BackHair(HairLook hair)
    {
        var isCurly = hair.Parts.Count(p => p.End == LockEnd.Curl) > 6;
        var behind = hair.Of(HairLayer.Back).Select(Mirrored).ToArray();
        SKPoint[] knots = [.. behind.Where(IsTail).GroupBy(p => MathF.Sign(Root(p).X)).Select(side => Root(side.MaxBy(p => p.Width)!))];
        Loose = hair with
        {
            Parts =
            [
                new(HairLayer.Cap, 0, LockEnd.Plain, Skull),
                .. hair.Of(HairLayer.Side).Where(_ => knots.Length > 0 || isCurly).Select(Mirrored),
                .. hair.Of(HairLayer.Top).Where(p => p.End == LockEnd.Spike).Select(Mirrored),
                .. isCurly ? Curls() : [],
                .. behind.Where(p => knots.Length == 0 ? hair.Stands || isCurly : IsTail(p)).Select(p => p with { Layer = HairLayer.Top }),
                .. hair.Of(HairLayer.Tie).Select(Mirrored),
            ],
        };
        if (!isCurly) Mane = knots.Length > 0 ? new DrawnMane(hair, knots) : Falling(hair);
    }

    /// <summary>What stands off the head or hangs from it.</summary>
    public HairLook Loose { get; }

    /// <summary>What lies on it; curls do not.</summary>
    public Mane? Mane { get; }

    public bool CoversEars => Mane is FallingMane { IsShort: false };

    static FallingMane Falling(HairLook hair)
    {
        // above a shaven neck all hair is combed up
        var outline = hair.IsShaven || hair.Of(HairLayer.Mass).FirstOrDefault() is not { } mass ? [] : Curve.Points(mass.Line);
        var foot = Math.Clamp(outline.Select(p => p.Y).DefaultIfEmpty(92).Max(), 92, 520);
        var half = MathF.Min(150, outline.Where(p => p.Y > foot - 60).Select(p => MathF.Abs(p.X)).DefaultIfEmpty(70).Max());
        return new(hair, foot, half, hair.Of(HairLayer.Fringe).Any(p => p.End == LockEnd.Blunt));
    }

    static SKPoint Root(HairPart part) => Curve.Points(part.Line)[0];

    /// <summary>What is bound rises from there before it falls.</summary>
    static bool IsTail(HairPart part) => Curve.Points(part.Line)[1].Y < Root(part).Y;

    /// <summary>Waves that turn outwards at their ends, the outer ones higher up.</summary>
    static IEnumerable<HairPart> Curls() =>
        from end in _curls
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
