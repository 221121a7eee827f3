namespace Pelso.ContentBuild.Heroes;

/// <summary>A finished picture of a hero, and where the face is on it.</summary>
/// <param name="Scale">pixels per unit of the figure</param>
sealed record Portrait(SKImage Picture, SKPoint Face, float Scale)
{
    /// <summary>A smaller picture of it.</summary>
    /// <param name="view">units of the figure from left to right, around the face; 0 shows everything</param>
    /// <param name="crown">units that it shows above the eyes at least</param>
    public byte[] Cut(int width, int height, float view, float crown = 0) => Brushes.Picture.Photo(width, height, c =>
    {
        var wide = view == 0 ? Picture.Width : MathF.Min(view * Scale, Picture.Width);
        var tall = MathF.Min(wide * height / width, Picture.Height);
        var left = view == 0 ? 0 : Math.Clamp(Face.X - wide / 2, 0, Picture.Width - wide);
        var top = view == 0 ? 0 : Math.Clamp(Face.Y - MathF.Max(crown * Scale, tall * .37f), 0, Picture.Height - tall);
        c.DrawImage(Picture, SKRect.Create(left, top, wide, tall), SKRect.Create(width, height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    });
}
