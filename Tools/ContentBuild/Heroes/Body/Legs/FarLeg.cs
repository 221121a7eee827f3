namespace Pelso.ContentBuild.Heroes;

/// <summary>The leg that is further from the light lies in the shadow of the other one and of the whole body.</summary>
static class FarLeg
{
    /// <summary>What white becomes there. Skin stays warm, and wool pale.</summary>
    public static readonly SKColor Cloth = new(0xDA, 0xD4, 0xE0), Skin = new(0xF0, 0xE4, 0xEC), Wool = new(0xE2, 0xE4, 0xF6);

    public static void Draw(SKCanvas c, Action paint, SKColor white) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        paint();
        using var filter = ClearShade.Of(white);
        using var shade = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        c.SaveLayer(shade);
        paint();
        // it is still as light as the seat where it begins
        using var shader = SKShader.CreateLinearGradient(new(0, Frame.HipY + 10), new(0, Frame.Crotch + 70), [SKColors.Transparent, SKColors.White],
            SKShaderTileMode.Clamp);
        using var deeper = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(deeper);
        c.Restore();
    });
}
