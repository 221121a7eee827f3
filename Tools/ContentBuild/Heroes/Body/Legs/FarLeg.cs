namespace Pelso.ContentBuild.Heroes;

/// <summary>The leg that is further from the light lies in the shadow of the other one and of the whole body.</summary>
static class FarLeg
{
    /// <summary>What becomes of white there. Skin stays warm, and wool pale.</summary>
    public static readonly SKColor Cloth = new(0xBC, 0xB4, 0xD2), Skin = new(0xF0, 0xE0, 0xE4), Wool = new(0xCC, 0xD0, 0xEC);

    /// <param name="white">what becomes of white</param>
    /// <param name="within">where the shadow lies; by default all over</param>
    public static void Draw(SKCanvas c, Action paint, SKColor white, SKPath? within = null) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        paint();
        using var filter = ClearShade.Of(white);
        using var shade = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        c.Save();
        if (within != null) c.ClipPath(within, SKClipOperation.Intersect, true);
        c.SaveLayer(shade);
        paint();
        c.Restore();
        c.Restore();
    });

    /// <summary>The same for trousers, which are as light at the hip as the seat: the shadow begins on the inner side of the thigh, and widens.</summary>
    public static void DrawTrousers(SKCanvas c, Frame frame, int side, Action paint, SKColor white)
    {
        const float beyond = 400, floor = 1400;
        using var dark = Curve.Closed($@"{-side * beyond},{Frame.Crotch - 40}! 0,{Frame.Crotch - 40}! {side * 20},{frame.Low(560)} {side * 42},{frame.Low(640)}
            {side * 66},{frame.Low(740)} {side * 106},{frame.Low(808)}! {side * beyond},{frame.Low(830)}! {side * beyond},{floor}! {-side * beyond},{floor}!");
        Draw(c, paint, white, dark);
    }
}
