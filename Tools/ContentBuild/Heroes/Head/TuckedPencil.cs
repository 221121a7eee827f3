using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Miori writes down whatever she finds, and keeps a pencil under her beret.</summary>
static class TuckedPencil
{
    static readonly Shades _paint = Shades.Of(Tone.Hex("FFC21F")), _wood = Shades.Of(Tone.Hex("FFDDA8"));

    public static void Draw(SKCanvas c) => c.Move(96, -56, () =>
    {
        const float half = 8.5f, cut = 34, tip = 58;
        using var whole = Curve.Closed($"{-half},-80! {half},-80! {half},{cut}! 0,{tip}! {-half},{cut}!");
        c.Throw(whole, 4, 5);
        c.Part(whole, _wood, 2.2f, 0);
        // its paint ends in an arc on each of the faces that one sees
        using var paint = Curve.Closed($@"{-half},-80! {half},-80! {half},{cut - 2}! {half * .7f},{cut + 4} {half * .36f},{cut - 2}! 0,{cut + 5}
            {-half * .36f},{cut - 2}! {-half * .7f},{cut + 4} {-half},{cut - 2}!");
        c.Inside(whole, () =>
        {
            c.Fill(paint, _paint.Base);
            c.Inside(paint, () =>
            {
                c.Trace($"{-half * .68f},-80! {-half * .68f},60!", _paint.Light.Mix(Tone.White, .4f), half * .6f);
                c.Trace($"{half * .7f},-80! {half * .7f},60!", _paint.Shade, half * .66f);
            });
            using var lead = Curve.Closed($"-12,{tip - 9}! 12,{tip - 9}! 12,70! -12,70!");
            c.Fill(lead, Tone.Ink);
        });
    }, 1, -27);
}
