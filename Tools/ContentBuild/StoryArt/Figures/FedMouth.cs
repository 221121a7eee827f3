/*
 * Repaints the lower face round an open mouth, while a shape in front of it is left as it was.
 * Draw first cuts that shape out of the clip, then lays skin over the old drawing and paints
 * mouth, nose and the two halves of the moustache on it. Half serves both sides, which differ only
 * in their points.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The mouth of the crane driver is wide open for what he is fed, and his moustache makes way for it. In pixels of its still.</summary>
static class FedMouth
{
    static readonly SKColor _line = Tone.Hex("7A2A2C"), _hair = Tone.Hex("A6A0B0"), _dark = Tone.Hex("5A5070");

    public static void Draw(SKCanvas c)
    {
        using var held = Curve.Closed("700,424! 797,382! 801,389! 812,389 826,389 838,402 843,424! 848,430! 846,437! 700,500!");
        // Until Restore nothing is painted within the held shape, so lip and hair seem to lie
        // behind it. Without Restore the clip would also cut whatever is painted on this canvas
        // later.
        c.Save();
        c.ClipPath(held, SKClipOperation.Difference, true);
        using var lip = Curve.Closed("780,404! 780,386 798,362 822,354 852,350 880,354 896,372 905,394 909,410! 904,419! 888,423 866,437 836,440 800,430");
        c.Fill(lip, new SKPoint(790, 0), new SKPoint(850, 0), Tone.Hex("F6B894"), Tone.Hex("FFE0BC"));
        Mouth(c);
        Nose(c);
        // The halves follow the mouth because their lower edges hang over its upper rim.
        Half(c, "823,372! 812,369 797,372 786,384 778,400 777,412! 788,402 800,395 812,391 823,388!",
            $"808,374 796,382 786,398", $"816,376 806,384 796,392");
        Half(c, "825,372! 840,366 860,368 878,377 891,392 897,411! 884,405 871,397 854,391 838,389 825,388!",
            $"846,372 866,378 883,394", $"838,376 854,382 872,392");
        c.Restore();
    }

    static void Mouth(SKCanvas c)
    {
        using var mouth = Curve.Closed("800,388! 830,384 866,388! 872,404 866,422 850,432 828,433 808,424 799,406");
        c.Line(mouth, _line, 4);
        c.Fill(mouth, Tone.Hex("A02034"), Tone.Hex("7A1028"));
        c.Inside(mouth, () =>
        {
            c.Spot(846, 430, 26, 15, Tone.Hex("FF7C80"), .8f);
            c.Stroke($"836,391 852,394 870,392", 7, Tone.White, .5f, .5f);
        });
    }

    static void Nose(SKCanvas c) => c.Stroke($"801,346 796,356 802,365 811,363 822,369 834,363 844,364 850,355 845,345", 3, _line, .3f, .1f);

    static void Half(SKCanvas c, string outline, FormattableString parting, FormattableString inner)
    {
        using var hair = Curve.Closed(outline);
        c.Line(hair, _dark, 4);
        c.Fill(hair, _hair.Mix(Tone.White, .35f), _hair);
        c.Inside(hair, () =>
        {
            // The parting is drawn twice: a pale copy moved 3.5 up, then the dark line in its
            // place. The dark one must be second, so that the light shows only along its upper
            // side.
            c.Move(1, -3.5f, () => c.Stroke(parting, 5, Tone.White.Fade(.6f), .4f, .1f));
            c.Stroke(parting, 3, _dark.Fade(.6f));
            c.Stroke(inner, 2.6f, _dark.Fade(.5f));
        });
    }
}
