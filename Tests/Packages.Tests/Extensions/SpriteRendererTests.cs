/*
 * Checks how a sprite is scaled to a wished size and to the screen, and when the sprites of a
 * container can be chosen. The expected numbers rest on a screen of 1334 by 750.
 */
using System.Numerics;
using OskorExtensions;
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Packages.Tests.Extensions;

public sealed class SpriteRendererTests : IDisposable
{
    readonly SceneObject _canvas = new("canvas");

    public void Dispose() => World.Clear();

    /// <summary>
    /// The picture has to lie below a canvas and have its SpriteRenderer before the renderer under
    /// test is added.
    /// </summary>
    OskorSpriteRenderer Make()
    {
        _canvas.Add<Canvas>();
        var picture = new SceneObject("picture", _canvas.Transform, isRect: false);
        picture.Add<SpriteRenderer>();
        return picture.Add<OskorSpriteRenderer>();
    }

    [Fact]
    public void A_texture_covers_the_wished_size_the_width_or_fits_the_screen()
    {
        var picture = Make();
        // The wished 1000 over the texture's 500 gives the scale 2.
        picture.SetSourceTexture(SKImage.Create(new(500, 500)), OskorSpriteRenderer.SourceTextureTreatment.RawTexture, new(1000, 1000));
        Assert.Equal(new(2, 2, 1), picture.Transform.LocalScale);
        picture.doScalingForExtremelyWideScreenAsBackground = true;
        // Covering the width takes 1334 / 500 = 2.668, more than the wished 2.
        Assert.Equal(new(1334 / 500f, 1334 / 500f, 1), picture.Transform.LocalScale);
        picture.doScalingToBeVisibleCompletely = true;
        // To be seen whole, the picture may be 750 high, and 750 / 500 = 1.5. This switch also
        // turns the background one off, so clearing it leads back to 2 and not to 2.668.
        Assert.Equal(new(1.5f, 1.5f, 1), picture.Transform.LocalScale);
        Assert.False(picture.doScalingForExtremelyWideScreenAsBackground);
        picture.doScalingToBeVisibleCompletely = false;
        Assert.Equal(new(2, 2, 1), picture.Transform.LocalScale);
    }

    [Fact]
    public void A_picture_that_is_to_fill_and_to_fit_is_seen_completely()
    {
        // Here both switches come from the template, where no setter call decides between them by
        // its order, and fitting has to win.
        var picture = TemplateReader.Read("Picture.prefab", """
            <template><node><Canvas/><node id="picture"><SpriteRenderer/>
            <OskorSpriteRenderer size="1000,1000" background="yes" fitted="yes"/></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<OskorSpriteRenderer>()!;
        picture.SetSourceTexture(SKImage.Create(new(500, 500)));
        Assert.Equal(new(1.5f, 1.5f, 1), picture.Transform.LocalScale);
    }

    [Fact]
    public void Additions_keep_the_aspect()
    {
        // Ten more on each side length would give 1344 / 1334 = 1.0075 and 760 / 750 = 1.01333.
        // The larger one is used for both axes, which keeps the aspect.
        var scale = OskorSpriteRenderer.CalculateScale(new(1334, 750), new(1334, 750), 10);
        Assert.Equal((1.01333f, 1.01333f), (MathF.Round(scale.X, 5), MathF.Round(scale.Y, 5)));
        // A width of 0 allows no division, and the scale falls back to one.
        Assert.Equal(Vector3.One, OskorSpriteRenderer.CalculateScale(new(0, 750), new(1334, 750), 10));
        Assert.Equal(75, OskorSpriteRenderer.CalculateMaxAdditionalSizeDelta(new(1334, 750)));
    }

    [Fact]
    public void Sprites_of_a_container_are_shown_only_in_its_mode()
    {
        var picture = Make();
        var texture = SKImage.Create(new(8, 8));
        var container = new SpriteContainer(texture, [new("eye", texture), new("mouth", texture)]);
        picture.SetSpriteContainer(container);
        // Handing over a container does not change the mode, so choosing a sprite is refused even
        // though "eye" exists.
        Assert.False(picture.ChangeSprite("eye"));
        // Indexes below 0 or past the last sprite give null instead of throwing.
        Assert.Equal((null, null, "mouth"), (container[-1], container[2], container["mouth"]!.Name));
    }
}
