using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Animation;

public sealed class EntranceTests
{
    [Theory]
    [InlineData("active=\"no\"", "set=\"active\" keys=\"0:no 0.5:yes\"")]
    [InlineData("", "set=\"CanvasGroup.alpha\" keys=\"0:0 0.5:0 0.6:1\"")]
    public void What_a_motion_will_show_has_reached_OpenGL_before(string hidden, string track)
    {
        using var host = new OffscreenHost(600, 600);
        using var bitmap = new SKBitmap(600, 600);
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var root = TemplateReader.Read("Entrance.prefab", $"""
            <template><node at="fill"><Canvas/>
              <Animator><state name="In" length="1"><track on="late" {track}/></state></Animator>
              <node id="late" {hidden}><CanvasGroup/> <node size="600,600"><Image/></node></node>
            </node></template>
            """, new NoAssets()).Create();
        root.GetComponentInChildren<Image>(true)!.Sprite = new Sprite("picture", picture);
        root.GetComponentInChildren<Animator>()!.Play("In");

        for (var frame = 0; frame < 6; frame++) host.RunFrame();

        Assert.True(SentPictures.Of(picture).IsTextureBacked);
        SentPictures.Release(picture);
    }
}
