using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero in the suit, leaning with the body: first as a shadow against the light, then close by and in full colour.</summary>
sealed class RisenHero(LookBook book)
{
    /// <summary>Units of the figure from the picture's upper to its lower edge.</summary>
    const float Whole = 1130, Near = 760;

    readonly Studio _studio = new(book);

    public byte[] InColour(CardLook card) => Paint(card, new(1600, 900), Near, .36f, (c, shot) =>
    {
        using var figure = shot.Take(static _ => true);
        using var lit = shot.Lit(card);
        c.Aura(figure, card.Colour.Color().Mix(Tone.White, .55f), 26);
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default);
        c.Bloom(figure, .2f);
    });

    /// <summary>Solid, within a thin line of gold. Wings and cloaks are a little lighter, else the hero would be a lump.</summary>
    public byte[] Shadow(CardLook card) => Paint(card, new(1120, 630), Whole, .33f, (c, shot) =>
    {
        var hair = shot.Rig.Parts.Index().First(static part => part.Item.Name is "mass" or "backScalp").Index;
        using var back = shot.Take(i => i < hair);
        using var hero = shot.Take(i => i >= hair);
        foreach (var (part, colour) in new[] { (back, "35248A"), (hero, "1B1150") })
        {
            c.Silhouette(part, Tone.Gold.Mix(Tone.White, .25f), 3.4f);
            c.Silhouette(part, Tone.Hex(colour), 0);
        }
    });

    /// <param name="height">where the face is, as a share of the picture's height</param>
    byte[] Paint(CardLook card, SKSizeI size, float view, float height, Action<SKCanvas, Shot> paint)
    {
        var (face, scale) = (new SKPoint(size.Width / 2f, size.Height * height), size.Height / view);
        var rig = Heroes.Figure.Of(book, book.Hero(card.Hero), card.Costume, scale);
        using var atlas = rig.Atlas;
        var shot = new Shot(rig, part => _studio.Pose(part, card.Stance, card.Face, .5f), size, face, scale,
            book.Pose(card.Stance).Values["Lean"]);
        return Picture.Photo(size.Width, size.Height, c => paint(c, shot));
    }

    sealed record Shot(Rig Rig, Func<Rig, RigPlayer> Pose, SKSizeI Size, SKPoint Face, float Scale, float Turn)
    {
        /// <param name="shows">by a part's number, from the rearmost</param>
        public SKImage Take(Func<int, bool> shows)
        {
            using var whole = Pose(Rig);
            return Planes.Shoot(Rig.Only(shows), Pose, Size, Studio.View(whole, Face, Scale, Turn), Scale);
        }

        /// <summary>In the light of the card's scene.</summary>
        public SKImage Lit(CardLook card)
        {
            using var whole = Pose(Rig);
            var (glory, view) = (Glory.Of(card, Face), Studio.View(whole, Face, Scale, Turn));
            return new LitFigure(glory.Light, glory.Own, Face, Scale).Shoot(Rig, Pose, Size, view, view);
        }
    }
}
