namespace Pelso.ContentBuild.Heroes;

/// <summary>With a flap, and sewn on a vest above the waist.</summary>
static class BreastPocket
{
    /// <param name="light">of the cloth under it, which falls on it too</param>
    public static void Draw(SKCanvas c, Shades cloth, float x, float y, SKPicture light)
    {
        using var bag = Curve.Closed($"{x - 21},{y}! {x + 21},{y}! {x + 20},{y + 40}! {x + 13},{y + 46}! {x - 13},{y + 46}! {x - 20},{y + 40}!");
        using var flap = Curve.Closed($"{x - 23},{y - 4}! {x + 23},{y - 4}! {x + 22},{y + 11}! {x},{y + 20}! {x - 22},{y + 11}!");
        foreach (var piece in new[] { bag, flap })
        {
            c.Throw(piece, 2, 5);
            c.Part(piece, cloth, 2, .3f);
            c.Inside(piece, () => c.DrawPicture(light));
        }
        using var snap = Geo.Disc(x, y + 10, 5);
        c.Part(snap, Shades.Brass, 1.8f, .3f);
    }
}
