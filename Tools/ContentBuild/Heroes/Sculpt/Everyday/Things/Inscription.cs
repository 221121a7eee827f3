using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Words on a strip of paper, from top to bottom.</summary>
sealed class Inscription
{
    const int Letter = 40;

    readonly SKBitmap _ink;

    public Inscription(string words)
    {
        using var picture = Picture.Draw(Letter + 12, Letter * (words.Length + 1), c =>
        {
            foreach (var (i, letter) in words.Index())
                c.Text(letter.ToString(), Letter / 2f + 6, Letter * (i + 1f), TextStyle.Label.At(Letter), SKColors.Black, Align.Center);
        });
        _ink = SKBitmap.FromImage(picture);
    }

    /// <param name="across">by the share of the paper, as what follows</param>
    public bool Shows(float across, float down) =>
        _ink.GetPixel((int)(Math.Clamp(across, 0, .999f) * _ink.Width), (int)(Math.Clamp(down, 0, .999f) * _ink.Height)).Alpha > 127;
}
