namespace Pelso.ContentBuild.Heroes;

/// <summary>Where on a head hair falls, from the whorl to its widest place.</summary>
/// <param name="Middle">of what is seen there</param>
/// <param name="Half">half of its width</param>
/// <param name="Dome">all of it above the neck, if nothing else covers that</param>
sealed record Scalp(SKPoint Whorl, float Middle, float Half, string? Dome = null)
{
    public static readonly Scalp Back = new(new(-10, -136), 0, 129, "-129,-46 -118,-103 -78,-148 0,-167 78,-148 118,-103 129,-46 110,20! 0,30! -110,20!");

    /// <summary>Behind the ear of somebody who looks to the right.</summary>
    public static readonly Scalp Side = new(new(-34, -150), -60, 70);
}
