namespace Pelso.ContentBuild.Heroes;

/// <summary>A thing is darker close round the hand that lies on it.</summary>
static class GripShadow
{
    /// <summary>What becomes of white there.</summary>
    static readonly SKColor _white = new(0xB4, 0x94, 0xBA);

    /// <param name="hand">paints what of the thing lies in the shadow</param>
    public static void Draw(SKCanvas c, Action<SKCanvas> thing, Action hand) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        thing(c);
        using var filter = ClearShade.Of(_white);
        using var shade = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        c.SaveLayer(shade);
        thing(c);
        c.Layer(SKBlendMode.DstIn, hand);
        c.Restore();
    });
}
