using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The leg that is further from the light lies in the shadow of the other one and of the whole body.</summary>
static class FarLeg
{
    /// <summary>What becomes of white there. Skin stays warm, and wool pale.</summary>
    public static readonly SKColor Cloth = new(0xBC, 0xB4, 0xD2), Skin = new(0xE2, 0xCC, 0xD8), Wool = new(0xCC, 0xD0, 0xEC);

    /// <param name="side">on which it is</param>
    /// <param name="white">what becomes of white</param>
    /// <param name="hip">trousers are as light there as the seat; socks and skin come out of the shadow of a hem</param>
    public static void Draw(SKCanvas c, int side, Action paint, SKColor white, bool hip) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        paint();
        using var filter = ClearShade.Of(white);
        using var shade = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        c.Save();
        if (hip)
        {
            using var dark = Dark(side);
            c.ClipPath(dark, SKClipOperation.Intersect, true);
        }
        c.SaveLayer(shade);
        paint();
        c.Restore();
        c.Restore();
    });

    /// <summary>The shadow begins on the inner side of the thigh, and widens until it goes all round.</summary>
    static SKPath Dark(int side)
    {
        const float crotch = Frame.Crotch, beyond = 400, floor = 1400;
        return Curve.Closed($@"{-side * beyond},{crotch - 40}! 0,{crotch - 40}! {side * 22},{crotch + 6} {side * 52},{crotch + 70} {side * 104},{crotch + 150}!
            {side * beyond},{crotch + 190}! {side * beyond},{floor}! {-side * beyond},{floor}!");
    }
}
