using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A finished picture of a hero, and where the face is on it.</summary>
/// <param name="Scale">pixels per unit of the figure</param>
sealed record Portrait(SKImage Picture, SKPoint Face, float Scale)
{
    /// <summary>A smaller picture of it.</summary>
    /// <param name="view">units of the figure from left to right, around the face; 0 shows everything</param>
    public byte[] Cut(int width, int height, float view) => Brushes.Picture.Photo(width, height, c =>
    {
        var wide = view == 0 ? Picture.Width : MathF.Min(view * Scale, Picture.Width);
        var tall = MathF.Min(wide * height / width, Picture.Height);
        var left = view == 0 ? 0 : Math.Clamp(Face.X - wide / 2, 0, Picture.Width - wide);
        var top = view == 0 ? 0 : Math.Clamp(Face.Y - MathF.Max(205 * Scale, tall * .3f), 0, Picture.Height - tall);
        c.DrawImage(Picture, SKRect.Create(left, top, wide, tall), SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    });
}

/// <summary>Paints a card's picture once, in full size; every smaller one is cut from it.</summary>
sealed class CardPainter(Studio studio, Backdrops backdrops)
{
    public const int Width = 960, Height = 1344;

    public Portrait Paint(CardLook card)
    {
        var scale = 1.42f * card.Zoom;
        var colour = card.Colour.Color();
        var seed = card.Hero * 31 + card.Variation;
        using var player = studio.Pose(card.Hero, card.Costume, card.Pose, card.Face, card.Rarity == Rarity.Ssr ? .9f : card.Pose == "run" ? .7f : .16f);
        var stand = new SKPoint(Width * (.5f + card.X), Height * (.34f + card.Y));
        using var shot = Studio.Shoot(player, Width, Height, stand, scale, card.Turn);
        using var figure = Picture.Draw(Width, Height, c =>
        {
            if (card.Prop.LiesBehind()) Hold(c);
            c.DrawImage(shot, 0, 0, SKSamplingOptions.Default);
            if (!card.Prop.LiesBehind()) Hold(c);
            Shine(c, colour);
        });
        void Hold(SKCanvas c)
        {
            var hand = player.Place(player.Rig.FindNode("handR"));
            c.Save();
            c.Translate(stand.X, stand.Y);
            c.RotateDegrees(card.Turn, 0, 110);
            c.Scale(scale);
            c.Translate(hand.X, hand.Y - 26);
            c.Draw(card.Prop, colour);
            c.Restore();
        }

        var node = player.Place(player.Rig.FindNode("face"));
        var turned = SKMatrix.CreateRotationDegrees(card.Turn, 0, 110).MapPoint(new SKPoint(node.X, node.Y).Times(scale));
        var picture = Picture.Draw(Width, Height, c =>
        {
            Background(c, card, colour);
            if (card.Rarity == Rarity.Ssr) Glory(c, colour, stand);
            c.Drift(card.Drift, Width, Height, colour, seed, 0);
            c.Glow(stand.X, stand.Y + 200, 620, colour.Mix(Tone.White, .5f).Fade(.30f));
            c.Silhouette(figure, card.Rarity == Rarity.Ssr ? colour.Mix(Tone.White, .8f) : Tone.White, 4, Tone.Ink.Fade(.42f));
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            Front(c, card, colour, seed);
        });
        return new Portrait(picture, stand + turned, scale);
    }

    /// <summary>Light from the upper left, the picture's colour from below.</summary>
    static void Shine(SKCanvas c, SKColor colour)
    {
        using var light = SKShader.CreateLinearGradient(new(0, 0), new(Width, Height),
            [new SKColor(0xFF, 0xF4, 0xD8, 70), new SKColor(0xFF, 0xF4, 0xD8, 0), Tone.Dusk.Mix(colour, .4f).Fade(.17f)], [0, .45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, BlendMode = SKBlendMode.SrcATop };
        c.DrawRect(0, 0, Width, Height, paint);
    }

    void Background(SKCanvas c, CardLook card, SKColor colour)
    {
        c.DrawImage(backdrops.Get(card.Place, card.Hour, Width, Height), 0, 0, SKSamplingOptions.Default);
        using var all = Geo.Round(Geo.Box(0, 0, Width, Height), 0);
        c.Fill(all, colour.Mix(Tone.White, .55f).Fade(.22f), colour.Fade(.08f), Tone.Dusk.Fade(.42f));
    }

    /// <summary>Rays and a crown of crystals behind a hero at the height of power.</summary>
    static void Glory(SKCanvas c, SKColor colour, SKPoint at)
    {
        for (var i = 0; i < 18; i++)
            c.Move(at.X, at.Y, () =>
            {
                using var ray = Curve.Poly(-16, -120, 16, -120, 90, -1700, -90, -1700);
                c.Fill(ray, new SKPoint(0, -200), new SKPoint(0, -1300), colour.Mix(Tone.White, .6f).Fade(.42f), colour.Fade(0));
            }, turn: i * 20 + 7);
        for (var i = 0; i < 9; i++)
            c.Move(at.X, at.Y + 40, () => c.Crystal(0, -330 - i % 2 * 40, 66, 190 + i % 3 * 60, colour, 0, .96f), turn: -100 + i * 25);
    }

    static void Front(SKCanvas c, CardLook card, SKColor colour, int seed)
    {
        using var all = Geo.Round(Geo.Box(0, 0, Width, Height), 0);
        c.Fill(all, new SKPoint(0, Height * .66f), new SKPoint(0, Height), Tone.Dusk.Fade(0), Tone.Night.Fade(.34f));
        c.Glow(0, 0, 900, Tone.Hex("FFF6D8").Fade(.40f));
        using var blur = SKImageFilter.CreateBlur(3, 3);
        using var near = new SKPaint { ImageFilter = blur };
        c.SaveLayer(near);
        c.Drift(card.Drift == Drift.None ? Drift.Lights : card.Drift, Width, Height, colour, seed + 7, 1);
        c.Restore();
        if (card.Rarity != Rarity.Ssr) return;
        foreach (var (x, y, r) in new[] { (.10f, .28f, 40f), (.90f, .40f, 52f), (.16f, .62f, 30f), (.82f, .16f, 30f), (.93f, .70f, 36f) }) c.Sparkle(Width * x, Height * y, r);
    }
}
