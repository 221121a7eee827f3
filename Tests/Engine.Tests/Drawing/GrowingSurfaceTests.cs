/*
 * Checks when a surface is painted anew, by what can be seen of it in captured pictures. A disc
 * that grows is first stretched and painted finer after some pictures at rest; a sheet that fades
 * in is painted while the frames go on and is missing from the first picture.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Drawing;

public sealed class GrowingSurfaceTests
{
    [Fact]
    public void A_surface_that_has_grown_is_painted_finer_once_it_rests()
    {
        Look.Read("Disc.xml", """<look><surface name="disc" shape="round" radius="99" color="white"><fill color="main"/></surface></look>""");
        using var host = new OffscreenHost();
        var image = TemplateReader.Read("Disc.prefab", """
            <template><node at="fill"><Canvas/> <node size="20,20"><Image sprite="disc"/></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        // Has the disc painted at its small size first, so that there is something to stretch.
        SoftPixels();
        image.Rect.LocalScale = new(16, 16, 1);
        var growing = SoftPixels();
        // The blurred edge stays the same for two more pictures. The one after them must have at
        // most a quarter as many soft pixels.
        for (var picture = 0; picture < 2; picture++) Assert.Equal(growing, SoftPixels());
        Assert.InRange(SoftPixels(), 0, growing / 4);

        // Each call tells whether a picture was drawn: four follow the change of size, and the
        // fifth finds nothing left to do.
        image.Rect.LocalScale = new(8, 8, 1);
        Assert.Equal([true, true, true, true, false], Enumerable.Range(0, 5).Select(_ => host.Window.Draw()));

        // Between the disc and the ground, along a line through its middle.
        int SoftPixels()
        {
            using var picture = SKBitmap.FromImage(host.Capture());
            return Enumerable.Range(0, picture.Width).Count(x => picture.GetPixel(x, 375).Red is > 8 and < 247);
        }
    }

    [Fact]
    public void A_surface_that_begins_to_fade_in_is_painted_beside_the_frames_and_seen_from_the_next_one_on()
    {
        Look.Read("Sheet.xml", """<look><surface name="sheet" shape="round" radius="4" color="white"><fill color="main"/></surface></look>""");
        using var host = new OffscreenHost();
        TemplateReader.Read("Sheet.prefab", """
            <template><node at="fill"><Canvas/> <node size="400,300"><CanvasGroup alpha="0.2"/><Image sprite="sheet"/></node></node></template>
            """, new NoAssets()).Create();

        // White at an alpha of 0.2 over black gives 0.2 * 255 = 51. The 0 is the frame in which
        // the sheet is not yet painted.
        Assert.Equal([0, 51, 51], new[] { Middle(), Middle(), Middle() });

        int Middle()
        {
            host.RunFrame();
            using var picture = SKBitmap.FromImage(host.Capture());
            return picture.GetPixel(picture.Width / 2, picture.Height / 2).Red;
        }
    }
}
