/*
 * Makes two series of square icons. The first takes each entry of Motifs.All and has Cutout paint
 * it; the second takes the atlas's places, except those of kind Stone, and shows each as a small
 * tilted photograph with its name. View does the latter by running the place's own painter, scaled
 * down, inside a clipped window.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Items;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Places;

/// <summary>Icons of places, and the small framed views that stand for a background as a reward.</summary>
static class PlaceSignMaker
{
    const int Size = 160, Background = 24;

    public static IEnumerable<Product> Products(Atlas atlas)
    {
        foreach (var (id, motif) in Motifs.All)
            yield return Sign.Of(PelsoPathGetter.GetIconPlacePath(id), Size, Size, "", c => Cutout.Paint(c, Size, motif));
        foreach (var place in atlas.Places.Where(p => p.Kind != Kind.Stone))
            yield return Sign.Of(PelsoPathGetter.GetItemIconPath(Background, place.Picture), Size, Size, place.Source, c => View(c, place));
    }

    static void View(SKCanvas c, Place place) => c.Move(80, 78, () =>
    {
        using var frame = Round(Box(-64, -54, 128, 112), 8);
        c.Shadow(frame, 4, 4);
        c.Line(frame, Tone.Dusk, 4);
        c.Fill(frame, Tone.White);
        using var view = Round(Box(-56, -46, 112, 80), 4);
        c.Inside(view, () =>
        {
            // The window's height of 80 shows 560 units of the scene, its width of 112 shows 784.
            var scale = 80 / 560f;
            // The calls apply to the scene in reverse: its middle goes to 0, then it is scaled,
            // then moved. So the scene's point Width / 2 + Shift lands in the middle of the
            // window, and the top 10 units are cut off.
            c.Translate(-place.Shift * scale, -46 - 10 * scale);
            c.Scale(scale);
            c.Translate(-Space.Width / 2, 0);
            place.Paint(c, Hour.Day);
        });
        c.Text(place.Name, 0, 46, TextStyle.Label.At(15), Tone.Night, Align.Center, max: 110);
    }, turn: -4);
}
