namespace Pelso.ContentBuild.Heroes;

/// <summary>The leg that is further from the light lies in the shadow of the other one and of the whole body.</summary>
static class FarLeg
{
    static readonly SKColor _cool = new(0xC8, 0xC0, 0xE8), _rosy = new(0xE8, 0xC8, 0xD2);

    /// <param name="bare">skin stays warm there</param>
    /// <param name="from">the height at which the leg is still as light as the seat, and where it is as dark as it will be</param>
    public static void Draw(SKCanvas c, Action paint, float from, float to, bool bare) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        paint();
        using var shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [SKColors.White, bare ? _rosy : _cool], SKShaderTileMode.Clamp);
        using var veil = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Modulate };
        c.DrawPaint(veil);
    });
}
