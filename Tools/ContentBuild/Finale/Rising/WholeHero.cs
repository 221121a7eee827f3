using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero in the suit from head to foot, mostly in the pose of the rarest card, as large as the picture allows. What is lowest touches its lower edge.
/// </summary>
/// <param name="Body">its outline, without what is on the back</param>
/// <param name="Eyes">alone</param>
/// <param name="Unit">of the head, in pixels</param>
sealed record WholeHero(SKImage Picture, SKImage Body, SKImage Eyes, float Unit, SKPoint Eye)
{
    public const int Width = 1200, Height = 800;

    /// <summary>Of the sheet on which a small likeness finds room, whatever the hero reaches out with.</summary>
    const int Sheet = 450;

    /// <summary>Pixels per unit of the head on that sheet, and on the picture, from which a long train runs out below.</summary>
    const float Small = .15f, Least = .47f, Most = 1.05f;

    const float Edge = 10;

    /// <summary>From the lens, in centimetres, so that the weapon grows.</summary>
    const float Close = 150;

    /// <summary>From the middle of the face, in its units.</summary>
    const float EyeAside = 26;

    static readonly Reach _onHip = new(new(30, -14, 10), new(1, -.4f, .4f));

    /// <summary>With the weapon raised, or towards us, and the free hand on the hip. A long thin one would be stiff if it were level.</summary>
    static readonly Lunge _upright = new(Place.World.Turned(6, 4, 2), new(new(36, 10, 14), new(.9f, .44f, .2f)), _onHip),
        _coming = _upright with { Strike = new(new(28, -4, 34), new(.75f, 0, .65f), 0, 1.1f) },
        _pointing = _upright with { Strike = new(new(30, 0, 32), new(.72f, .52f, .46f), 0, 1.1f) },
        _alighting = _pointing with { Lean = Place.World.Turned(14, 4, 14) };

    /// <param name="comes">with the weapon towards us, also who flies, crouches or sleeps on the card</param>
    public static WholeHero Paint(LookBook book, Studio studio, OwnWays ways, CardLook card, bool comes = false)
    {
        var (change, middle) = (ways.Change(card.Hero), new SKPoint(Sheet / 2f, Sheet * .4f));
        var look = card with { Face = book.Suit(card.Hero).Face, Turn = change.Float("head", card.Turn), Wind = change.Float("blown", card.Wind) };
        var (glory, suit) = (Glory.Of(look, middle), book.Suit(card.Hero));
        var proud = new ProudStatue(comes ? new NearStatue(Coming(ways, glory, suit), Close) : Pose(ways, glory, suit), PridePart.Back);
        var likeness = SculptPainter.Of(book, studio, look, new(Sheet, Sheet), middle, Small, (_, _) => proud);
        using var shape = likeness.Shape(FigurePart.All);
        var painted = Bounds(shape);
        var larger = Math.Clamp(MathF.Min((Width - 2 * Edge) / painted.Width, (Height - 2 * Edge) / painted.Height), Least / Small, Most / Small);
        // the face is in the middle, as far as there is room for what the hero reaches out with
        var room = MathF.Max(0, Width / 2f - Edge - painted.Width * larger / 2);
        var (aside, below) = (Math.Clamp((painted.MidX - middle.X) * larger, -room, room), painted.Height * larger - (Height - 2 * Edge));
        var view = SKMatrix.CreateTranslation(-painted.MidX, -painted.Top)
            .PostConcat(SKMatrix.CreateScaleTranslation(larger, larger, Width / 2f + aside, MathF.Max(-below, 0) + Edge));
        var (face, unit) = (view.MapPoint(middle), Small * larger);
        var whole = likeness.On(new(Width, Height), face, unit);
        using var figure = whole.Paint();
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        var picture = Brushes.Picture.Draw(Width, Height, c =>
        {
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, print);
            if (below <= 0) return;
            c.Wash(SKBlendMode.DstIn, new SKPoint(0, Height - MathF.Min(160, 2 * below)), new SKPoint(0, Height), Tone.White, Tone.White.Fade(0));
        });
        var body = whole.Of(form => !proud.IsProud(form), true).Shape(FigurePart.All);
        return new(picture, body, whole.Eyes(look.Face), unit, face + new SKPoint(EyeAside * unit, 0));
    }

    static Statue Coming(OwnWays ways, Glory glory, Suit suit) => ways.Card(suit.Hero) switch
    {
        OnCard.Crouches => SteppingStatue.Low(ways.Statue(suit.Hero), _coming with { IsBroad = true }),
        OnCard.Flies or OnCard.Sleeps => SteppingStatue.Alighting(glory.Shadow(suit), _alighting),
        _ => new LungingStatue(glory.Shadow(suit), suit.Weapon is Weapon.Pin or Weapon.Ruler ? _pointing : _coming),
    };

    static Statue Pose(OwnWays ways, Glory glory, Suit suit) =>
        ways.Card(suit.Hero) is OnCard.Flies or OnCard.Sleeps ? new LungingStatue(glory.Blow(suit), _upright) : glory.Statue(suit);

    public static SKRect Bounds(SKImage shape)
    {
        var solid = Solid(shape);
        return new(solid.Min(static at => at.X), solid.Min(static at => at.Y), solid.Max(static at => at.X) + 1, solid.Max(static at => at.Y) + 1);
    }

    public static List<SKPoint> Solid(SKImage shape)
    {
        using var pixels = shape.PeekPixels();
        var span = pixels.GetPixelSpan<uint>();
        var (width, solid) = (pixels.Width, new List<SKPoint>());
        for (var i = 0; i < span.Length; i++)
            if (span[i] >> 24 > 128) solid.Add(new(i % width, i / width));
        return solid;
    }
}
