namespace Pelso.ContentBuild.Heroes;

/// <summary>The warm light of a lantern in the right hand: the nearer something is, the more of it is lit, and always within the outline.</summary>
static class LanternLight
{
    /// <summary>The outline stays dark.</summary>
    const float Line = 3.6f, Soft = .8f;

    /// <summary>How wide the light lies on a form, and between which heights of the resting figure it grows from nothing to its full strength.</summary>
    readonly record struct Reach(float Wide, float None, float Full);

    static readonly (string Form, Reach Reach)[] _forms =
    [
        // an arm that lifts the lantern turns its inner side down to it
        ("armR", new(-12, 190, 280)), ("foreR", new(-14, 230, 280)), ("elbowRimR", new(-14, 230, 280)),
        ("capeBack", new(34, 760, 260)), ("jacketR", new(11, 900, 300)),
    ];

    public static bool Covers(string part) => IsHand(part) || _forms.Any(form => part.StartsWith(form.Form, StringComparison.Ordinal));

    static bool IsHand(string part) => part.StartsWith("hand", StringComparison.Ordinal) && part.EndsWith('R');

    public static void Draw(SKCanvas c, string part, SKColor glow, Action<SKCanvas> paint)
    {
        var reach = IsHand(part) ? new(-16, 300, 301) : _forms.First(form => part.StartsWith(form.Form, StringComparison.Ordinal)).Reach;
        var line = Line * MathF.Sign(reach.Wide);
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            foreach (var (share, light) in new[] { (1f, new SKColor(0xFF, 0x6A, 0x20).Thin(.5f)), (.62f, glow.Thin(.95f)) })
                c.Layer(SKBlendMode.Screen, () =>
                {
                    WeaponLight.Flat(c, form, SKBlendMode.SrcOver, Away(line), Soft, light);
                    WeaponLight.Flat(c, form, SKBlendMode.DstOut, Away(line + reach.Wide * share), Soft, SKColors.White);
                    using var shader = SKShader.CreateLinearGradient(new(0, reach.None), new(0, reach.Full), [SKColors.Transparent, SKColors.White],
                        SKShaderTileMode.Clamp);
                    using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
                    c.DrawPaint(fade);
                });
        });
    }

    static SKMatrix Away(float far) => SKMatrix.CreateTranslation(-far, MathF.Abs(far) * .2f);
}
