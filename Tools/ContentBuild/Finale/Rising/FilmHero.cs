using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Finale;

/// <summary>A whole hero in the air, drawn in the suit, as the films before a fight show them. What is ahead is nearer to us.</summary>
sealed class FilmHero : IDisposable
{
    /// <summary>While the weapon strikes.</summary>
    public const string Face = "fierce";

    public const float Edge = 14;

    /// <summary>Pixels per unit of the figure on a small likeness.</summary>
    const float Small = .18f;

    const int Likeness = 520;

    readonly RigPlayer _player;
    readonly SKColor _light;
    readonly SKMatrix _seen;

    /// <summary>What the hero covers, in the likeness's pixels from the face on.</summary>
    readonly SKPoint[] _solid;

    public FilmHero(LookBook book, Studio studio, CardLook card, FilmMoment moment)
    {
        _light = Glory.Of(card, default).Light.Key;
        _player = studio.Pose(card.Hero, Suit.Number, OwnPose(book, moment.Pose, card.Hero), moment.Face, moment.Wind);
        _seen = Studio.View(_player, default, 1, 0).PostConcat(CardPainter.Seen(default, 0, -moment.Ahead));
        using var likeness = Draw(new(Likeness, Likeness), new(Likeness / 2f, Likeness / 2f), Small);
        _solid = [.. WholeHero.Solid(likeness).Select(static at => at - new SKPoint(Likeness / 2f, Likeness / 2f))];
    }

    /// <summary>Some hold a weapon that needs a pose of its own.</summary>
    public static string OwnPose(LookBook book, string pose, int hero) => book.Poses.Any(own => own.Name == $"{pose}.{hero}") ? $"{pose}.{hero}" : pose;

    /// <summary>As large as a square allows.</summary>
    public byte[] Whole(int side)
    {
        var (left, top, right, low) = (_solid.Min(static at => at.X), _solid.Min(static at => at.Y), _solid.Max(static at => at.X), _solid.Max(static at => at.Y));
        var larger = (side - 2 * Edge) / MathF.Max(right - left, low - top);
        return Shining(new(side, side), new SKPoint(side / 2f, side / 2f) - new SKPoint((left + right) / 2, (top + low) / 2).Times(larger), Small * larger);
    }

    /// <summary>As large as the picture allows, with the tip of the weapon, which is ahead to the right, at a place.</summary>
    public byte[] Pointing(SKSizeI size, SKPoint at)
    {
        var tip = _solid.MaxBy(static at => at.X);
        var larger = MathF.Min((at.X - Edge) / (tip.X - _solid.Min(static at => at.X)), MathF.Min((at.Y - Edge) / (tip.Y - _solid.Min(static at => at.Y)),
            (size.Height - Edge - at.Y) / (_solid.Max(static at => at.Y) - tip.Y)));
        return Shining(size, at - tip.Times(larger), Small * larger);
    }

    /// <summary>In the light of the own power.</summary>
    /// <param name="face">where it is</param>
    public byte[] Shining(SKSizeI size, SKPoint face, float scale)
    {
        using var hero = Draw(size, face, scale);
        return Picture.Photo(size.Width, size.Height, c =>
        {
            c.Aura(hero, _light.Thin(.4f), 14);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        });
    }

    SKImage Draw(SKSizeI size, SKPoint face, float scale)
    {
        const int finer = 2;
        using var large = Picture.Draw(size.Width * finer, size.Height * finer, c =>
        {
            c.Concat(_seen.PostConcat(SKMatrix.CreateScaleTranslation(scale * finer, scale * finer, face.X * finer, face.Y * finer)));
            _player.Draw(c);
        });
        return Picture.Draw(size.Width, size.Height,
            c => c.DrawImage(large, SKRect.Create(size.Width, size.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }

    public void Dispose() => _player.Dispose();
}
