namespace Pelso.ContentBuild.Heroes;

/// <summary>How high a head is above the eyes. Hair and whatever lies on it are painted for a high one.</summary>
static class CrownHeight
{
    /// <summary>Above this place a lower skull begins, and this much higher it has its full share.</summary>
    const float Brow = -4, Soft = 36;

    /// <summary>How much narrower it grows on its way up, or it would be flat on top.</summary>
    const float Round = .0042f;

    public static void Apply(Puppet puppet, HeroLook look)
    {
        if (look.Crown < 1) puppet.Reshape("head", p => Lowered(p, 1 - look.Crown));
    }

    static SKPoint Lowered(SKPoint p, float share)
    {
        var above = Brow - p.Y;
        if (above <= 0) return p;
        var full = above < Soft ? above * above / (2 * Soft) : above - Soft / 2;
        return new(p.X * (1 - share * Round * full), p.Y + share * full);
    }
}
