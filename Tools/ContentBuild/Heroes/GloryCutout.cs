using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cuts a hero in the suit out of the light of the rarest card.</summary>
static class GloryCutout
{
    /// <summary>The hero's card, with a blow in place of a moment in which nobody strikes.</summary>
    public static CardLook CardOf(LookBook book, int hero)
    {
        var card = book.Cards.First(card => card.Hero == hero && card.Rarity == Rarity.Ssr);
        return card with { Pose = book.Poses.FirstOrDefault(pose => pose.Name == $"strike.{hero}")?.Name ?? card.Pose };
    }

    /// <param name="face">where the face is in the picture</param>
    /// <param name="rim">width of the white rim</param>
    public static SKImage Shoot(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale, float rim)
    {
        var (glory, rig) = (Glory.Of(card, face), Figure.Of(book, book.Hero(card.Hero), Suit.Number, scale));
        using var atlas = rig.Atlas;
        rig = rig.Bent(glory.Folds);
        using var player = Posed(rig);
        var view = Studio.View(player, face, scale, card.Turn * .6f);
        using var figure = new LitFigure(glory.Light, glory.Own, face, scale).Shoot(rig, Posed, size, view, view);
        return Picture.Draw(size.Width, size.Height, c =>
        {
            c.Silhouette(figure, Tone.White, rim);
            c.Silhouette(figure, Tone.Ink, rim / 3);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        });

        RigPlayer Posed(Rig part) => studio.Pose(part, card.Pose, card.Face is "gentle" or "closed" ? "confident" : card.Face, .6f);
    }
}
