/*
 * Checks the look, which describes colours and surfaces in XML: how colour words are read, how
 * mistakes are reported, and how surfaces are painted at different sizes and in different colours.
 * Painting is checked by single pixels, either of a captured screen or of a bitmap painted
 * directly. The look is shared by all tests, so those that need more surfaces read them under
 * names of their own.
 */
using Pelso.Engine.Assets;
using Pelso.Engine.Drawing;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Drawing;

public sealed class SurfaceTests
{
    static readonly SKColor Plum = new(0x80, 0x20, 0x60), Lime = new(0x40, 0xE0, 0x20);

    /// <summary>
    /// Runs once before the first test, as several of them use these colours and the slab.
    /// </summary>
    static SurfaceTests() => Look.Read("Test.xml", """
        <look>
          <color name="plum" value="#802060"/> <color name="lime" value="#40E020"/>
          <sign name="block" path="M0 0h48v48H0z"/>
          <surface name="slab" corners="0,0 r,0 r,b 0,b" radius="0" color="plum" signs="lime">
            <line width="4" color="black"/> <fill color="main"/>
          </surface>
        </look>
        """);

    /// <summary>
    /// A slash sets the opacity in percent: 12.5 of 255 is about 32, hex 20. A plus moves the
    /// colour towards white: black+50 gives 127, hex 7F. Unknown or unfinished words give null, and
    /// so does 'main', which has a meaning only within a surface.
    /// </summary>
    [Theory]
    [InlineData("plum", "#FF802060")]
    [InlineData("plum/50", "#80802060")]
    [InlineData("#FFFFFF/12.5", "#20FFFFFF")]
    [InlineData("black+50", "#FF7F7F7F")]
    [InlineData("black+50/50", "#807F7F7F")]
    [InlineData("prune", null)]
    [InlineData("plum.pale", null)]
    [InlineData("plum+", null)]
    [InlineData("", null)]
    [InlineData("main", null)]
    public void A_colour_is_a_name_and_what_changes_it(string words, string? expected) =>
        Assert.Equal(expected == null ? null : SKColor.Parse(expected), Values.Color(words));

    [Fact]
    public void A_large_surface_that_is_painted_in_parts_has_no_seams()
    {
        Look.Read("Large.xml", """
            <look><surface name="large" shape="round" radius="0" color="plum">
              <shadow drop="8" blur="10" color="black"/> <line width="8" color="lime"/> <fill color="plum/50 lime"/>
            </surface></look>
            """);
        using var host = new OffscreenHost();
        TemplateReader.Read("Large.prefab", """
            <template><node at="fill"><Canvas/> <node at="fill"><Image/></node> <node size="900,600"><Image sprite="large"/></node></node></template>
            """, new NoAssets()).Create();
        // The same scene painted in one go, to compare with what the host puts together. The first
        // image of the template, without a sprite, is the white ground.
        using var whole = new SKBitmap(Screen.Width, Screen.Height);
        using var canvas = new SKCanvas(whole);
        canvas.Clear(SKColors.White);
        // Centred on a screen of 1334 by 750: (1334 - 900) / 2 = 217 and (750 - 600) / 2 = 75.
        Look.FindSprite("large")!.Surface!.Paint(canvas, SKRect.Create(217, 75, 900, 600), Plum);

        using var parts = SKBitmap.FromImage(host.Capture());

        // The largest difference in green of any pixel; a seam would stand out, while 2 allows for
        // rounding.
        Assert.InRange(parts.Pixels.Zip(whole.Pixels).Max(static pair => Math.Abs(pair.First.Green - pair.Second.Green)), 0, 2);
    }

    [Theory]
    [InlineData("<color name='a' value='puce'/>", "'puce' is no colour")]
    [InlineData("<surface name='a' shape='egg'/>", "no shape 'egg'")]
    [InlineData("<surface name='a' shape='cut'><fill color='main' width='3'/></surface>", "'fill' has no 'width'")]
    [InlineData("<surface name='a' shape='cut'><frill/></surface>", "a surface has no 'frill'")]
    public void A_mistake_in_the_look_names_its_line_and_word(string element, string message)
    {
        var fault = Assert.Throws<TextFileException>(() => Look.Read("Look.xml", $"<look>\n{element}\n</look>"));
        Assert.Equal(2, fault.Line);
        Assert.Contains(message, fault.Message);
    }

    [Theory]
    [InlineData("", true, true)]
    [InlineData("on='lime'", false, true)]
    [InlineData("notOn='lime'", true, false)]
    public void A_layer_can_be_kept_to_some_colours_of_its_surface(string words, bool isOnPlum, bool isOnLime)
    {
        Look.Read("Kept.xml", $"<look><surface name='kept' shape='round' radius='0' color='plum'><fill color='black' {words}/></surface></look>");

        // What counts is the colour handed to Paint, not the plum that the surface names as its
        // own.
        Assert.Equal((isOnPlum, isOnLime), (IsPainted(Plum), IsPainted(Lime)));

        static bool IsPainted(SKColor main)
        {
            using var picture = new SKBitmap(20, 20);
            using var canvas = new SKCanvas(picture);
            // Cleared to transparent, which is not equal to opaque black, so an unpainted layer is
            // told from a painted one.
            canvas.Clear();
            Look.FindSprite("kept")!.Surface!.Paint(canvas, SKRect.Create(20, 20), main);
            return picture.GetPixel(10, 10) == SKColors.Black;
        }
    }

    [Fact]
    public void A_surface_that_holds_the_place_of_a_picture_is_blurred_to_nothing()
    {
        using var host = new OffscreenHost();
        TemplateReader.Read("Ground.prefab", """
            <template><node at="fill"><Canvas/> <node at="fill"><Image color="lime"/></node>
              <node size="200,200"><BlurredImage sprite="slab"/></node></node></template>
            """, new NoAssets()).Create();
        using var picture = SKBitmap.FromImage(host.Capture());
        // The slab is a drawn surface and no picture that could be blurred, so the image leaves
        // the lime ground as it is.
        Assert.Equal(Lime, picture.GetPixel(Screen.Width / 2, Screen.Height / 2));
    }

    [Fact]
    public void A_surface_fits_every_size_and_takes_the_colour_of_its_image()
    {
        using var host = new OffscreenHost();
        TemplateReader.Read("Slabs.prefab", """
            <template><node at="fill"><Canvas/>
              <node at="top-left" pos="20,-20" size="100,40"><Image sprite="slab"/><node size="10,10"><Image sprite="sign-block"/></node></node>
              <node at="top-left" pos="20,-100" size="300,60"><Image sprite="slab" color="lime"/></node>
              <node at="top-left" pos="20,-200" size="100,40">
                <Image sprite="slab" type="Filled" fillMethod="Horizontal" fillAmount="0.5"/>
              </node>
            </node></template>
            """, new NoAssets()).Create();
        using var picture = SKBitmap.FromImage(host.Capture());
        // Five pixels in from the corner at 20,20 the first slab has the plum of its surface.
        Assert.Equal(Plum, picture.GetPixel(25, 25));
        // The middle of the first slab, where the sign takes the lime that the surface sets for
        // its signs.
        Assert.Equal(Lime, picture.GetPixel(70, 40));
        // The second slab ends at 320,160. Its fill reaches close to that corner, in the colour of
        // the image instead of plum.
        Assert.Equal(Lime, picture.GetPixel(318, 158));
        // Half of the third slab, from 20 to 70, is filled: 60 lies within it, and 90 shows the
        // black ground.
        Assert.Equal(Plum, picture.GetPixel(60, 220));
        Assert.Equal(SKColors.Black, picture.GetPixel(90, 220));
    }
}
