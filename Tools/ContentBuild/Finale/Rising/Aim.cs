using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>Paints heroes of any reach so that all their weapons end at one place.</summary>
/// <param name="Tip">that place on the picture</param>
/// <param name="Reach">how far to the left of it the face is, if the weapon is long enough</param>
/// <param name="Steep">how far below the face the weapon ends, seen from the face, in degrees</param>
/// <param name="Least">pixels per unit of the head</param>
/// <param name="High">where the screen ends, below the picture's upper edge: no hair or ear is above it</param>
sealed record Aim(SKSizeI Size, SKPoint Tip, float Reach, float Steep, float Least, float Most, float High)
{
    /// <param name="ahead">of the light where the weapon ends, if there is any</param>
    public byte[] Paint(Lunge lunge, Func<Lunge, FilmHero> pose, SKColor ahead = default)
    {
        var aim = End(pose(lunge)) - FilmHero.Middle;
        var hero = pose(lunge.Tilted(Steep - MathF.Atan2(aim.Y, aim.X) * 180 / MathF.PI));
        var reach = End(hero) - FilmHero.Middle;
        var larger = Math.Clamp(Reach / reach.X, Least / FilmHero.Small, Most / FilmHero.Small);
        larger = MathF.Min(larger, (Tip.Y - High) / (reach.Y + FilmHero.Middle.Y - hero.Crown()));
        using var picture = hero.Paint(Size, Tip - reach.Times(larger), FilmHero.Small * larger);
        return hero.Shining(picture, ahead);
    }

    static SKPoint End(FilmHero hero) => hero.Solid().MaxBy(static at => at.X);
}
