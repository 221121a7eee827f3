namespace Pelso.ContentBuild.Heroes;

/// <summary>The leg that is further from the light lies in the shadow of the other one and of the whole body.</summary>
static class FarLeg
{
    /// <summary>Skin stays warm there, and white wool stays white.</summary>
    public static readonly SKColor Cloth = new(0xC8, 0xC0, 0xE8), Skin = new(0xE8, 0xC8, 0xD2), Wool = new(0xDE, 0xD9, 0xF2);

    public static void Draw(SKCanvas c, Action paint, SKColor dusk) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        paint();
        // it is still as light as the seat where it begins
        using var shader = SKShader.CreateLinearGradient(new(0, Frame.HipY + 10), new(0, Frame.Crotch + 70), [SKColors.White, dusk], SKShaderTileMode.Clamp);
        using var veil = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Modulate };
        c.DrawPaint(veil);
    });
}
