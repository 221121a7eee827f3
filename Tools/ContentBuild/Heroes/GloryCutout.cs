using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cuts a hero in the suit out of the light of the rarest card.</summary>
static class GloryCutout
{
    const float Outline = 5;

    /// <summary>The hero's card, with a blow in place of a moment in which nobody strikes.</summary>
    public static CardLook CardOf(LookBook book, int hero)
    {
        var card = book.Cards.First(card => card.Hero == hero && card.Rarity == Rarity.Ssr);
        if (Glory.Of(card, default).Statue(book.Suit(hero)) != null) return card;
        return card with { Pose = book.Poses.FirstOrDefault(pose => pose.Name == $"strike.{hero}")?.Name ?? card.Pose };
    }

    public static SKImage Shoot(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale, float rim) =>
        Shoot(book, studio, card, size, face, scale, rim, out _);

    /// <param name="face">where the face is in the picture</param>
    /// <param name="rim">width of the white rim; without one there is only an outline</param>
    /// <param name="weapon">where the hand holds it in the picture, if the hero is drawn flat</param>
    public static SKImage Shoot(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale, float rim, out SKPoint? weapon)
    {
        weapon = null;
        using var figure = SculptPainter.Of(book, studio, card, size, face, scale)?.Paint() ?? Flat(book, studio, card, size, face, scale, out weapon);
        return Picture.Draw(size.Width, size.Height, c =>
        {
            if (rim > 0) c.Silhouette(figure, Tone.White, rim);
            c.Silhouette(figure, Tone.Ink, rim > 0 ? rim / 3 : Outline);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        });
    }

    static SKImage Flat(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale, out SKPoint? weapon)
    {
        var (glory, rig) = (Glory.Of(card, face), Figure.Of(book, book.Hero(card.Hero), Suit.Number, scale));
        using var atlas = rig.Atlas;
        rig = rig.Bent(glory.Folds);
        using var player = Posed(rig);
        var view = Studio.View(player, face, scale, card.Turn * .6f);
        var held = player.Place(rig.FindNode("weapon"));
        weapon = view.MapPoint(held.X, held.Y);
        return new LitFigure(glory.Light, glory.Own, face, scale).Shoot(rig, Posed, size, view, view);

        RigPlayer Posed(Rig part) => studio.Pose(part, card.Pose, card.Face is "gentle" or "closed" ? "confident" : card.Face, .6f);
    }
}
