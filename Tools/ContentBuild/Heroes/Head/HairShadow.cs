using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Locks that hang over the shoulders throw their shadow on what is worn there.</summary>
static class HairShadow
{
    /// <summary>Locks that end above it do not reach the chest.</summary>
    const float Collar = 170;

    public static void Add(Puppet puppet, HairLook look, Piece body)
    {
        HairLock[] hanging = [.. look.Of(HairLayer.Side).Select(part => new HairLock(part, look.Shine)).Where(static one => one.Band.End.Y > Collar)];
        if (hanging.Length == 0) return;
        puppet.Part("hairShadow", 79.5f, puppet.On("hairFront"), c =>
        {
            using var locks = hanging.Select(static one => one.Outline).United();
            using var fallen = locks.Moved(15, 10);
            c.Fill(fallen, Tone.Hex("4A2A9A").Fade(.32f));
        }, 40).Within(body);
    }
}
