/*
 * Builds the icon of a faceted pink heart from one half of its outline, mirrored, with a white
 * gleam laid over the facets.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Marks;

/// <summary>A heart cut from pink crystal, for those who have come to like us better.</summary>
static class HeartStone
{
    const int Size = 256;

    static readonly SKPoint[] Half = [P(0, -.5f), P(.3f, -.84f), P(.68f, -.86f), P(.96f, -.54f), P(.94f, -.12f), P(.6f, .4f)];

    public static Product Product() => Sign.Of(PelsoPathGetter.UIBasePath + "Scene/ResearchResult/Img/HeartStone.png", Size, Size, "", c =>
    {
        // Runs down the right side, through the tip and up the left. Skip(1) leaves out the notch
        // on the axis, which would otherwise stand twice, so twelve points remain.
        SKPoint[] rim = [.. Half, P(0, .92f), .. Half.Skip(1).Reverse().Select(static p => P(-p.X, p.Y))];
        c.Facets([.. rim.Select(static p => P(Size / 2 + p.X * 108, Size / 2 + p.Y * 108))], Tone.Pink, .6f, 2.6f, 9);
        using var gleam = Poly(2, P(56, 84), P(78, 56), P(98, 56), P(66, 100));
        c.Fill(gleam, Tone.White.Fade(.85f));
    });
}
