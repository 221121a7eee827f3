/*
 * Renders stacked cameras offscreen and checks by pixel colour how far down a post effect reaches.
 * The cameras come from an inline template, Fill hangs a red patch before one of them, and Look
 * captures the picture and reads one pixel in each patch. The same two pixels are compared before
 * the effect is on, while it is on and after it has stopped.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;
using Pelso.PostEffects;
using SkiaSharp;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class PostEffectTests
{
    /// <summary>
    /// The order rises from back to cameraEffect01, which puts cameraCharaEffFront above
    /// cameraChara. The effect's target lies between the two patches in this stack.
    /// </summary>
    const string Cameras = """
        <template><node>
          <VolumeController/>
          <node id="back"><Camera layers="1" order="1"/></node>
          <node id="cameraChara"><Camera layers="2" order="2"/></node>
          <node id="cameraCharaEffFront"><Camera layers="4" order="3"/></node>
          <node id="cameraEffect01"><Camera layers="8" order="4"/></node>
        </node></template>
        """;

    [Fact]
    public void An_effect_changes_what_lies_under_its_camera_and_not_what_the_camera_shows()
    {
        using var host = new OffscreenHost();
        PostProcessRenderFeature.Create();
        var cameras = TemplateReader.Read("Cameras.prefab", Cameras, new NoAssets()).Create();
        var volume = cameras.GetComponent<VolumeController>()!;
        Fill("back", -200, SKColors.Red);
        Fill("cameraCharaEffFront", 200, SKColors.Red);

        volume.PlayPostEffectName = "HSV";
        volume.SetHSVValue(1, 0, .5f);
        // Choosing an effect and its values changes nothing yet; it takes AdvPostEffectOn to apply
        // them.
        Assert.Equal((255, 0, 255, 0), Look());
        volume.AdvPostEffectOn(AdvPostEffectTarget.CharaUnder);
        var (red, green, front, _) = Look();
        // Equal red and green mean that the back patch has lost its colour, and 21 to 39 that it
        // is also much darker than 255. The front patch must keep its full red.
        Assert.Equal((true, 255), (red == green && red is > 20 and < 40, front));
        volume.StopPostEffect();
        Assert.Equal((255, 0, 255, 0), Look());

        void Fill(string camera, float x, SKColor color)
        {
            var sheet = new SceneObject(camera);
            sheet.Add<Canvas>().Camera = cameras.FindBelow(camera)!.GetComponent<Camera>();
            var patch = new SceneObject("patch", sheet.Transform);
            patch.Rect.SizeDelta = new(100, 100);
            patch.Rect.AnchoredPosition = new(x, 0);
            patch.Add<Image>().Color = color;
        }

        (int, int, int, int) Look()
        {
            using var picture = SKBitmap.FromImage(host.Capture());
            // The patches sit at -200 and 200 and the pixels at 467 and 867, so both count from a
            // centre at 667. Each patch is 100 wide, which puts the sample in its middle. Moving a
            // patch or changing the size of the picture means changing these numbers.
            var (back, front) = (picture.GetPixel(467, 375), picture.GetPixel(867, 375));
            return (back.Red, back.Green, front.Red, front.Green);
        }
    }
}
