namespace Pelso.ContentBuild.Heroes;

/// <summary>What a hat makes of hair and marks.</summary>
static class HattedLook
{
    /// <summary>The head that is under it: a hat presses upright hair down.</summary>
    public static HeroLook Under(HeroLook look, Suit suit)
    {
        const float crown = -120, temple = -60, brim = 134;
        // a cat grins to one side
        if (suit.Head == SuitHead.Ears) return look with { Mouth = RestingMouth.Lopsided, Hair = look.Hair.Each(SweptBack) };
        // whoever turns so far aside would have the plaster at the mouth
        if (suit.Head == SuitHead.Winged) return look with { Marks = look.Marks & ~Mark.Plaster };
        // on stage they wear another rose and a hat, which no lock hides
        if (suit.Head is SuitHead.Roses or SuitHead.TopHat)
            return look with { Marks = look.Marks & ~Mark.Rose, Hair = look.Hair with { Parts = [.. look.Hair.Parts.Where(static part => !part.IsOver)] } };
        // of flowers only a few petals would look out below a tiara, and of a screw only its half below goggles
        if (suit.Head is SuitHead.Circlet or SuitHead.Bulb) look = look with { Marks = look.Marks & ~Mark.HairClip };
        if (suit.Head is SuitHead.Headband or SuitHead.Circlet or SuitHead.Goggles or SuitHead.Bulb)
            return look with { Hair = look.Hair with { Parts = [.. look.Hair.Parts.Select(part => part with { IsOver = IsAtTemple(part) }),
                .. suit.Head switch { SuitHead.Circlet => Temples, SuitHead.Bulb => Wisps, _ => [] }] } };
        // a shield that is pushed up lies on whatever would stand
        if (suit.Head == SuitHead.Visor)
            return look with { Hair = look.Hair with { Parts = [.. look.Hair.Parts.Where(
                part => part.End != LockEnd.Spike || Curve.Points(part.Line)[^1].Y > temple)] } };
        // beside cap and gown, pale hair would take the light from the face
        if (suit.Head == SuitHead.Nightcap)
            look = look with { Marks = look.Marks & ~Mark.Sheep, Hair = look.Hair with { Color = look.Hair.Color.Mix(suit.Boots, .34f) } };
        // the brim would cut off locks that fly up
        if (suit.Head == SuitHead.Brim)
            look = look with { Hair = look.Hair with { Parts = [.. Tail, .. look.Hair.Parts.Where(static part => !IsOfTail(part))] } };
        return suit.Head is not (SuitHead.Cap or SuitHead.Brim or SuitHead.Nightcap) ? look
            : look with { Hair = look.Hair with { Parts = [.. look.Hair.Parts.Where(part => part.Layer is HairLayer.Mass or HairLayer.Cap ||
                Curve.Points(part.Line).All(p => p.Y > -186 && (p.Y > temple || MathF.Abs(p.X) < brim)) && Curve.Points(part.Line)[^1].Y > crown),
                .. suit.Head == SuitHead.Cap ? Quiff : []] } };
    }

    /// <summary>No spike may stand beside the ears like one more of them: the crest bows down behind the near one.</summary>
    static HairPart SweptBack(HairPart part)
    {
        const float low = -100, ear = 100;
        return part is not { Layer: HairLayer.Top, End: LockEnd.Spike } ? part : part with
        {
            Line = string.Join(' ', Curve.Points(part.Line).Select(static p =>
                $"{p.X:0},{(p.X > ear && p.Y < low ? low + (p.Y - low) * .7f : p.Y):0}")),
        };
    }

    /// <summary>For a fighter who is seen whole: of long hair no end may show below a wide sleeve.</summary>
    public static HeroLook Tied(HeroLook look, Suit suit) => suit.Head switch
    {
        SuitHead.Comb => look with { Hair = look.Hair.Each(static part => IsLong(part) ? Gathered : part) },
        SuitHead.Aerial => look with { Hair = look.Hair.Each(Raised) },
        SuitHead.Leaf => look with { Hair = look.Hair with { Parts = [.. look.Hair.Parts.Select(Blown)] } },
        SuitHead.Roses => look with { Hair = look.Hair.Each(Shortened) },
        _ => look,
    };

    /// <summary>No tip may look out above the raised arm.</summary>
    static HairPart Shortened(HairPart part) => Cut(part, static point => point.X < 250);

    /// <summary>That of small figures ends above their sleeves.</summary>
    static bool IsLong(HairPart part) => part.Layer == HairLayer.Mass && Curve.Points(part.Line).Max(static p => p.Y) > 400;

    /// <summary>So narrow that it stays behind the back.</summary>
    static readonly HairPart Gathered = new(HairLayer.Mass, 0, LockEnd.Plain,
        @"-106,-78 -122,0 -124,100 -118,240 -114,380 -124,570! -96,520 -88,470! -84,560 -92,650! -50,580 -30,500!
            -20,580 0,680! 30,600 40,500! 60,560 62,600! 98,380 112,240 118,100 120,0 106,-78 0,-142");

    /// <summary>A tail that ends at the shoulder.</summary>
    static HairPart Raised(HairPart part) => Cut(part, static point => point.Y < 186);

    /// <summary>What hangs behind ends where it leaves its room.</summary>
    static HairPart Cut(HairPart part, Func<SKPoint, bool> hasRoom) => part.Layer != HairLayer.Back ? part
        : part with { Line = string.Join(' ', part.Line.Split(' ').TakeWhile(point => hasRoom(Curve.Points(point)[0]))) };

    /// <summary>The tail streams away behind the head that looks along the arrow, and no string lies on it.</summary>
    static HairPart Blown(HairPart part)
    {
        const float crown = -100, wind = 24 * MathF.PI / 180;
        var line = Curve.Points(part.Line);
        if (part.Layer == HairLayer.Tie) return part with { Line = "-26,-194 -64,-174 -86,-134" };
        if (part.Layer != HairLayer.Back || line[0].Y > crown) return part;
        var (tie, (sin, cos)) = (new SKPoint(-98, -150), MathF.SinCos(wind));
        return part with
        {
            Line = string.Join(' ', line.Select(p => new SKPoint(-p.X, p.Y) - tie)
                .Select(p => tie + new SKPoint(p.X * cos - p.Y * sin, p.X * sin + p.Y * cos)).Select(static p => $"{p.X + 26:0},{p.Y - 8:0}")),
        };
    }

    /// <summary>No cap holds this hair: it bursts out below the peak.</summary>
    static readonly HairPart[] Quiff =
    [
        new(HairLayer.Top, 100, LockEnd.Spike, "60,-116 -70,-138 -132,-164 -158,-204"),
        new(HairLayer.Top, 96, LockEnd.Spike, "60,-114 -70,-108 -134,-120 -178,-146"),
        new(HairLayer.Top, 112, LockEnd.Spike, "60,-114 -50,-142 -120,-178 -138,-232"),
        new(HairLayer.Top, 112, LockEnd.Spike, "60,-112 -60,-118 -138,-136 -176,-178"),
        new(HairLayer.Top, 92, LockEnd.Spike, "62,-114 -40,-94 -124,-92 -174,-118"),
        new(HairLayer.Top, 66, LockEnd.Spike, "70,-114 40,-100 -24,-82"),
    ];

    /// <summary>It falls from below the brim.</summary>
    static readonly HairPart[] Tail =
    [
        new(HairLayer.Back, 86, LockEnd.Plain, "-101,-38 -153,-42 -208,8 -232,112 -206,246"),
        new(HairLayer.Back, 52, LockEnd.Plain, "-101,-32 -149,-14 -188,50 -202,146 -162,240"),
        new(HairLayer.Back, 30, LockEnd.Plain, "-101,-32 -143,-6 -172,56 -170,128 -136,190"),
    ];

    static bool IsOfTail(HairPart part) => part.Layer == HairLayer.Back && Curve.Points(part.Line)[0].X < 0;

    /// <summary>Small ones, under which a strap runs on.</summary>
    static readonly HairPart[] Wisps = [.. new[] { -1, 1 }.SelectMany(static side => new HairPart[]
    {
        new(HairLayer.Top, 26, LockEnd.Soft, $"{side * 96},-118 {side * 116},-84 {side * 126},-40 {side * 118},20") { IsOver = true },
        new(HairLayer.Top, 22, LockEnd.Soft, $"{side * 86},-126 {side * 104},-96 {side * 112},-56 {side * 102},-14") { IsOver = true },
    })];

    /// <summary>They hang over both ends of what runs round the head.</summary>
    static readonly HairPart[] Temples =
    [
        new(HairLayer.Top, 34, LockEnd.Soft, "-86,-112 -116,-72 -124,-10 -112,70") { IsOver = true },
        new(HairLayer.Top, 34, LockEnd.Soft, "86,-112 116,-72 124,-10 112,70") { IsOver = true },
    ];

    /// <summary>Whether a lock stands out to a side.</summary>
    static bool IsAtTemple(HairPart part) => part.Layer == HairLayer.Top && MathF.Abs(Curve.Points(part.Line)[0].X) > 60;
}
