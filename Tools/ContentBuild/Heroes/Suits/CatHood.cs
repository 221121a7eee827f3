using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hood behind the hair, with the ears of a cat.</summary>
sealed class CatHood(SuitKit kit) : SuitPiece(kit)
{
    public override void Add()
    {
        if (Suit.Head != SuitHead.Ears) return;
        Puppet.Part("backHood", 8, Puppet.On("hairFront"), Hood);
        Puppet.Part("nearEar", 165, Puppet.On("hairFront"), NearEar);
    }

    void Hood(SKCanvas c)
    {
        Ear(c, -1, $"-122,-84! -140,-180 -124,-262! -64,-216 -22,-164!");
        Sew(c, Curve.Both($"0,-196 70,-186 126,-126 142,-30 128,70 96,140! 0,160!"), Tinted(.3f), Glow, 4);
    }

    /// <summary>The other one stands in hair that is swept back over the hood.</summary>
    void NearEar(SKCanvas c)
    {
        c.SaveLayer();
        c.Move(4, -46, () => Ear(c, 1, $"122,-84! 168,-182 128,-262! 64,-216 22,-164!"));
        using var rising = SKShader.CreateLinearGradient(new(92, -156), new(78, -204), [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = rising, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
        c.Restore();
    }

    void Ear(SKCanvas c, int side, FormattableString outline)
    {
        Sew(c, outline, Tinted(.3f), Glow, 4);
        using var inner = Curve.Closed($"{side * 104},-112! {side * 118},-176 {side * 110},-214! {side * 66},-188 {side * 50},-160!");
        c.Fill(inner, Colour.Base, Colour.Base.Mix(Tone.White, .45f));
    }
}
