using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands or flies behind the hero: the largest shape of most suits, and never the same twice.</summary>
abstract class BackPiece(SuitKit kit) : SuitPiece(kit)
{
    protected float S => Frame.Shoulder;

    /// <summary>What lies behind the hero is paler than what lies before, and dark where the body keeps the light away.</summary>
    protected override void Paint(SKCanvas c, float depth, Action<SKCanvas> paint)
    {
        if (depth > 10)
        {
            paint(c);
            return;
        }
        var keep = Suit.Back switch { SuitBack.Cog => 1, SuitBack.Panes or SuitBack.Stave => .86f, _ => .93f };
        var air = Tone.Hex("B4A8D8");
        using var pale = SKColorFilter.CreateColorMatrix(
            [keep, 0, 0, 0, Rest(air.Red), 0, keep, 0, 0, Rest(air.Green), 0, 0, keep, 0, Rest(air.Blue), 0, 0, 0, 1, 0]);
        using var far = new SKPaint { ColorFilter = pale };
        c.SaveLayer(far);
        paint(c);
        c.Layer(SKBlendMode.SrcATop, () => c.Spot(10, 320, S * 1.8f, 340, Tone.Hex("6A5CB0").Fade(.42f), .1f));
        c.Restore();

        float Rest(byte channel) => channel / 255f * (1 - keep);
    }

    /// <summary>A strap from the top of a shoulder to the other side of the waist.</summary>
    protected void Strap(int side, Shades tone) => Trunk.Round(Puppet.Part("strap" + side, 55.6f, Trunk.Hold, c =>
    {
        var (top, end) = (side * S * .56f, -side * (Frame.Waist + 4));
        var way = Curve.Points($"{top},{Frame.Slope(top) - 9} {top * .6f},240 {end * .34f},318 {end * 1.3f},384");
        using var strap = new Ribbon(way, _ => 9).Outline;
        // it goes on round the flank above the belt
        using var front = Curve.Both($"0,100! {S + 60},100! {S + 60},290! {Trunk.Width(330, 1)},330 {Trunk.Width(384, 1)},384! 0,396!");
        c.Inside(front, () =>
        {
            c.Throw(strap);
            Sew(c, strap, tone, Calm, 2);
        });
    }, 30), 12);
}
