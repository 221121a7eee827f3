namespace Pelso.ContentBuild.Heroes;

/// <summary>What work, weather and stones from the sky leave on a surface.</summary>
static class Marks
{
    /// <summary>Spreads marks evenly over a shape, but in no rows.</summary>
    /// <param name="apart">how far they lie from each other</param>
    /// <param name="mark">gets the place, and a share by which no two are alike</param>
    public static void Strewn(this SKCanvas c, SKPath shape, float apart, Action<SKPoint, float> mark) => c.Inside(shape, () =>
    {
        var box = shape.Bounds;
        for (var i = 1; i <= box.Width * box.Height / apart / apart; i++)
            mark(new(box.Left + i * .7548777f % 1 * box.Width, box.Top + i * .5698403f % 1 * box.Height), i * .6180340f % 1);
    });

    /// <summary>A hollow: the wall towards the light lies in the shade, and the one across from it shines.</summary>
    /// <param name="light">the way to the light, as long as the walls are broad</param>
    public static void Hollow(this SKCanvas c, SKPath rim, SKPoint light, Shades tone)
    {
        using (var lip = rim.Moved(light.X * .3f, light.Y * .3f)) c.Line(lip, tone.Light, light.Length * .5f);
        c.Fill(rim, tone.Base);
        c.Crescent(rim, light.Times(-1), tone.Shade);
        c.Crescent(rim, light.Times(.6f), tone.Light);
    }
}
