using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using SkiaSharp;

namespace Pelso.Content.Tests.Heroes;

public sealed class CardTests
{
    const int Coarse = 8, Width = CardPainter.Width / Coarse, Height = CardPainter.Height / Coarse;

    static readonly RigSwitch[] _never = [new(0, 0, 0)];

    [Fact]
    public void The_weapons_of_the_rarest_cards_are_not_cut_off()
    {
        const float whole = .8f;
        var book = new LookBook(Checkout.Find());

        Assert.Empty(
            from shown in book.Cards.Where(card => card.Rarity == Rarity.Ssr && !IsDrawnByScene(card)).AsParallel()
                .Select(card => (card.Hero, Share: Inside(book, card))).ToList()
            where shown.Share < whole
            select $"{book.Hero(shown.Hero).Name} shows {shown.Share:P0}");
    }

    /// <summary>Some scenes have a weapon of their own in place of the figure's.</summary>
    static bool IsDrawnByScene(CardLook card) => Glory.Of(card, CardPainter.Face(card)).Hides("weapon", false);

    /// <summary>The share of the weapon that lies within the picture.</summary>
    static float Inside(LookBook book, CardLook card)
    {
        var (studio, face) = (new Studio(book), new SKPoint(Width + CardPainter.Face(card).X / Coarse, Height + CardPainter.Face(card).Y / Coarse));
        using var posed = SculptPainter.Of(book, studio, card, new(Width * 3, Height * 3), face, CardPainter.Scale(card) / Coarse)?.Shape(FigurePart.Weapon);
        using var bitmap = posed != null ? SKBitmap.FromImage(posed) : Flat(book, studio, card);
        var painted = bitmap.Pixels.Index().Where(pixel => pixel.Item.Alpha > 128)
            .Select(pixel => (X: pixel.Index % (Width * 3), Y: pixel.Index / (Width * 3)));
        return (float)painted.Average(at => at.X is >= Width and < Width * 2 && at.Y is >= Height and < Height * 2 ? 1 : 0);
    }

    static SKBitmap Flat(LookBook book, Studio studio, CardLook card)
    {
        var rig = ContentBuild.Heroes.Figure.Of(book, book.Hero(card.Hero), card.Costume, .25f);
        rig = rig with
        {
            Parts = [.. rig.Parts.Select(part => part.Name.StartsWith("weapon", StringComparison.Ordinal) ? part : part with { Switches = _never })],
        };
        using var player = studio.Pose(rig, card.Pose, card.Face, card.Wind);
        var bitmap = new SKBitmap(Width * 3, Height * 3);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(Width, Height);
        canvas.Scale(1f / Coarse);
        canvas.Concat(GloryPainter.WeaponView(card, player));
        player.Draw(canvas);
        return bitmap;
    }
}
