/*
 * Draws every hero's suit small, turns each picture into a mask of filled pixels and compares the
 * masks pair by pair. Shape makes the masks in parallel, with a rig, player and bitmap of its own
 * for each.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using SkiaSharp;

namespace Pelso.Content.Tests.Heroes;

public sealed class SuitTests
{
    const int Width = 96, Height = 150;

    /// <summary>In a battle and as the shadow of a transformation the outline alone tells who it is.</summary>
    [Fact]
    public void No_two_suits_have_the_same_outline()
    {
        var book = new LookBook(Checkout.Find());
        var shapes = book.Suits.AsParallel().Select(suit => (suit.Hero, Filled: Shape(book, suit.Hero))).ToList();

        // The share is what both fill divided by what either fills: 300 of 400 pixels is 0.75 and
        // passes. Each pair is taken once, with the lower number first.
        Assert.Empty(
            from one in shapes
            from other in shapes
            where one.Hero < other.Hero
            let both = one.Filled.Zip(other.Filled)
            let shared = both.Count(p => p.First && p.Second) / (float)both.Count(p => p.First || p.Second)
            where shared > .8f
            select $"{one.Hero} and {other.Hero} share {shared:P0}");
    }

    static bool[] Shape(LookBook book, int hero)
    {
        var rig = ContentBuild.Heroes.Figure.Of(book, book.Hero(hero), Suit.Number, .2f);
        using var player = new RigPlayer(rig) { Sways = false };
        player.Solve(0);
        using var bitmap = new SKBitmap(Width, Height);
        using var canvas = new SKCanvas(bitmap);
        // 1200 units fill the width, so a unit is 0.08 pixels. The shift comes after the scale and
        // counts in units, which puts the origin at pixel (48, 32).
        canvas.Scale(Width / 1200f);
        canvas.Translate(600, 400);
        player.Draw(canvas);
        return Array.ConvertAll(bitmap.Pixels, pixel => pixel.Alpha > 128);
    }
}
