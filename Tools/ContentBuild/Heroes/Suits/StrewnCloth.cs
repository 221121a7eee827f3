namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth printed all over: what is strewn on it grows larger and closer together towards the hem, and lies in its folds.</summary>
static class StrewnCloth
{
    /// <param name="from">from where down, as a share of the cloth's height, and to where</param>
    /// <param name="motif">gets its number</param>
    public static void Draw(SKCanvas c, Drapery cloth, int count, float from, float size, Action<int> motif, float to = .97f)
    {
        for (var i = 0; i < count; i++)
        {
            var (across, down) = (.04f + .92f * ((i + .5f) * .7548777f % 1), from + (to - from) * MathF.Sqrt((i + .5f) * .5698403f % 1));
            var at = cloth.At(across, down);
            c.Move(at.X, at.Y, () => motif(i), size * (.45f + .55f * (down - from) / (to - from)), i * 47);
        }
    }
}
