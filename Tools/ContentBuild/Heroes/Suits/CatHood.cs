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
        using var far = Curve.Closed($"-122,-84! -140,-180 -124,-262! -64,-216 -22,-164!");
        Ear(c, -1, far);
        Sew(c, Curve.Both($"0,-196 70,-186 126,-126 142,-30 128,70 96,140! 0,160!"), Tinted(.3f), Glow, 4);
    }

    /// <summary>The other one stands in hair that is swept back over the hood, and a lock covers its root.</summary>
    void NearEar(SKCanvas c) => c.Move(4, -46, () =>
    {
        using var hair = Curve.Closed($"-4,-44! 20,-134! 58,-154 104,-146 156,-106! 186,-44!");
        using var ear = Curve.Closed($"122,-84! 168,-182 128,-262! 64,-216 22,-164!");
        c.Save();
        c.ClipPath(hair, SKClipOperation.Difference, true);
        Ear(c, 1, ear);
        var line = Shades.Hair(Look.Hair.Color).Line;
        // it grows out of the dark of the hair
        c.Inside(ear, () => c.Layer(SKBlendMode.SrcOver, () => c.Line(hair, line.Fade(.7f), 36), 9));
        c.Restore();
        c.Inside(ear, () => c.Line(hair, line, 3));
    });

    void Ear(SKCanvas c, int side, SKPath outline)
    {
        Sew(c, outline, Tinted(.3f), Glow, 4);
        using var inner = Curve.Closed($"{side * 104},-112! {side * 118},-176 {side * 110},-214! {side * 66},-188 {side * 50},-160!");
        c.Fill(inner, Colour.Base, Colour.Base.Mix(Tone.White, .45f));
    }
}
