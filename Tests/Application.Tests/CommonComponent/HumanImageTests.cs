/*
 * Checks that faces and cheeks from an atlas are laid on a body picture at their places, and that
 * persons in the world keep materials of their own. The first test draws on an offscreen host and
 * reads two pixels after each change; the second needs no drawing and looks at the components
 * alone.
 */
using OskorExtensions;
using OskorUI;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.LookTool;
using SkiaSharp;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class HumanImageTests
{
    static SKImage Picture(int width, int height, SKColor color)
    {
        using var bitmap = new SKBitmap(width, height);
        bitmap.Erase(color);
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>A face that lies in the upper right quarter of the body, and cheeks in the lower left one.</summary>
    static OskorAtlas Faces()
    {
        // The left half is the blue smile and the right half the white blush. The last arguments
        // to FromPixels give the empty margins that place each one within the whole body.
        using var surface = SKSurface.Create(new SKImageInfo(40, 20));
        surface.Canvas.Clear(SKColors.Blue);
        using var white = new SKPaint { Color = SKColors.White };
        surface.Canvas.DrawRect(20, 0, 20, 20, white);
        var atlas = new SceneObject("faces").Add<OskorAtlas>();
        atlas.SetAtlasTexture(surface.Snapshot());
        atlas.SetSpriteData(
        [
            new("smile", OskorAtlas.SpriteData.FromPixels(SKRect.Create(0, 0, 20, 20), new(40, 20), new(20, 20, 0, 0), default)),
            new("blush", OskorAtlas.SpriteData.FromPixels(SKRect.Create(20, 0, 20, 20), new(40, 20), new(0, 0, 20, 20), default)),
        ]);
        return atlas;
    }

    [Fact]
    public void Faces_and_cheeks_lie_on_the_body_where_they_were_drawn()
    {
        using var host = new OffscreenHost();
        Workbench.ReadLook();
        var sheet = new SceneObject("sheet");
        sheet.Add<Canvas>();
        var image = new SceneObject("person", sheet.Transform).Add<OskorHumanImage>();
        image.Rect.SizeDelta = new(100, 100);
        image.SetFaceOskorAtlas(Faces());
        image.SetWholeBodyTexture(Picture(80, 40, SKColors.Red), false);
        // The body measures 80 by 40 and the atlas 40 by 20, hence 2 in both directions.
        Assert.Equal((2f, 2f), (image.Material!.GetFloat("_RatioTexWidth"), image.Material.GetFloat("_RatioTexHeight")));
        Assert.Equal("red red", Quarters());
        image.ChangeFace("smile");
        Assert.Equal("blue red", Quarters());
        image.ChangeCheek("blush");
        // The blush is white in the atlas, so the lime seen below can only come from this
        // colouring.
        image.SetCheekColor(new(SKColors.White, SKColors.Lime));
        image.DrawCheek();
        Assert.Equal("blue lime", Quarters());
        // An unknown name takes the face away and leaves the cheeks as they are.
        image.ChangeFace("unknown");
        Assert.Equal("red lime", Quarters());

        string Quarters()
        {
            using var picture = SKBitmap.FromImage(host.Capture());
            // The points lie 25 to either side of (667, 375), in the middle of the upper right and
            // the lower left quarter of the 100 by 100 image.
            return $"{Name(picture.GetPixel(692, 350))} {Name(picture.GetPixel(642, 400))}";
        }

        // An unexpected colour is returned as its own text, so a failed comparison shows what was
        // there.
        static string Name(SKColor color) =>
            color == SKColors.Red ? "red" : color == SKColors.Blue ? "blue" : color == SKColors.Lime ? "lime" : color.ToString();
    }

    [Fact]
    public void Two_persons_never_share_a_material_and_the_size_of_one_in_the_world_is_its_scale()
    {
        Workbench.ReadLook();
        var (one, other) = (new SceneObject("one").Add<HumanSprite>(), new SceneObject("other"));
        // The renderer already holds the first person's material when the sprite is added, and the
        // sprite must not adopt it.
        other.Add<SpriteRenderer>().Material = one.material;
        Assert.NotSame(one.material, other.Add<HumanSprite>().material);
        // A picture of 64 by 128 shown at 32 by 64 needs a scale of 32 / 64 = .5 both ways.
        one.SetWholeBodyTextureWithDeltaSize(Picture(64, 128, SKColors.Red), new(32, 64));
        Assert.Equal((new(.5f, .5f, 0), new(32, 64)), (one.Transform.LocalScale, one.deltaSize));
        World.Clear();
    }
}
