using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero in the air twice, side by side in one pose: in everyday clothes, and as the body of light that takes their place. Small below
/// them is where eyes and mouth are, and what of the second one shines.
/// </summary>
sealed class Becoming(LookBook book, Studio studio, OwnWays ways)
{
    /// <summary>Of the picture of each. Feet and much of the shins are below it.</summary>
    const int Width = 1000, Height = 830, Small = 5;

    /// <summary>Above the head, beside the hands, and where a wing fades that is wider.</summary>
    const int Top = 76, Edge = 20, Soft = 70;

    /// <summary>How much of the hero one sees, from the head down.</summary>
    const float Seen = .64f;

    /// <summary>Painted so much larger, as the lines round small fingers would hide their colour.</summary>
    const float Finer = 1.3f;

    static readonly (string Column, int Side)[] _hands = [("strike", 1), ("free", -1)];

    public static string Face(TextRow row) => row["face"] is { Length: > 0 } own ? own : FilmHero.Assured;

    public static bool Sleeps(TextRow row) => Face(row) == "peeping";

    public static Lunge Pose(TextRow row) => new(Place.World.Turned(row.Float("yaw"), row.Float("pitch"), row.Float("roll")),
        row.Word<Gesture>("strike").Reach(), row.Word<Gesture>("free").Reach(), Bow: row.Float("bow"));

    /// <param name="floating">how the light holds the hero</param>
    public byte[] Paint(CardLook card, Lunge floating)
    {
        var (glory, clay) = (Glory.Of(card, default), new Sculpture());
        var suited = new UnarmedStatue(ways.Statue(card.Hero));
        suited.Build(clay);
        var look = card with { Face = Face(ways.Change(card.Hero)), Pose = FilmHero.Pose, Turn = 4, Rise = .5f };
        var light = FilmHero.Bathed(glory.Light);
        var fists = _hands.Where(hand => ways.Change(card.Hero).Word<Gesture>(hand.Column).IsFist()).Select(static hand => hand.Side).ToList();
        var twin = new EverydayTwin(book.Hero(card.Hero), book.Wear(card.Hero, 1), clay, fists);
        SculptPainter[] painters =
        [
            Painter(look with { Costume = 1 }, new LungingStatue(twin, floating), light),
            Painter(look, new StatueOfLight(new LungingStatue(suited, floating), true), BodyOfLight.Within(light)),
        ];
        List<SKPoint>[] solid = [.. painters.Select(Solid)];
        var (top, bottom) = (solid.Min(static each => each.Min(static at => at.Y)), solid.Max(static each => each.Max(static at => at.Y)));
        var arms = solid[0].Where(at => at.Y < FilmHero.Middle.Y + (bottom - top) * .3f).Select(static at => at.X).ToList();
        var larger = MathF.Min((Height - Top) / (Seen * (bottom - top)), (Width - 2 * Edge) / (arms.Max() - arms.Min()));
        var face = new SKPoint(Width / 2f + (FilmHero.Middle.X - (arms.Min() + arms.Max()) / 2) * larger, Top + (FilmHero.Middle.Y - top) * larger);
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        return Picture.Photo(Width * painters.Length, Height + Height / Small, c =>
        {
            var (size, at, scale) = (new SKSizeI((int)(Width * Finer), (int)(Height * Finer)), face.Times(Finer), FilmHero.Small * larger * Finer);
            using var clothed = painters[0].On(size, at, scale).Paint();
            var light = new BodyOfLight(painters[1].On(size, at, scale), book.Suit(card.Hero));
            using var shining = light.Paint(clothed, at, scale);
            using var body = light.Body();
            foreach (var (i, figure) in new[] { clothed, shining }.Index())
                c.DrawImage(figure, SKRect.Create(i * Width, 0, Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), print);
            var soft = ways.Change(card.Hero).Int("fades", Soft);
            foreach (var (edge, inside) in new[] { (Width, Width + soft), (2 * Width, 2 * Width - soft) })
            {
                c.Save();
                c.ClipRect(SKRect.Create(Math.Min(edge, inside), 0, soft, Height));
                c.Wash(SKBlendMode.DstIn, new SKPoint(edge, 0), new SKPoint(inside, 0), Tone.White.Fade(0), Tone.White);
                c.Restore();
            }
            // eyes and mouth, which nothing covers
            using var free = new SKPaint { Color = SKColors.Red, IsAntialias = true };
            c.DrawCircle(face.X / Small, Height + (face.Y + 24 * FilmHero.Small * larger) / Small, 56 * FilmHero.Small * larger / Small, free);
            c.DrawImage(body, SKRect.Create(Width / Small, Height, Width / Small, Height / Small),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });

        SculptPainter Painter(CardLook dressed, Statue statue, GloryLight lamp) => new(book, studio, dressed,
            new NearStatue(statue, 115), lamp, new(FilmHero.Likeness, FilmHero.Likeness), FilmHero.Middle, FilmHero.Small);

        static List<SKPoint> Solid(SculptPainter painter)
        {
            using var shape = painter.Shape(FigurePart.All);
            return WholeHero.Solid(shape);
        }
    }
}
