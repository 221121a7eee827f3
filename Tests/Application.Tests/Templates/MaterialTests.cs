/*
 * Draws materials offscreen and judges them by counting pixels, and checks that a copied material
 * holds values apart from its source. Both tests go through Workbench before they create a
 * material by name.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.LookTool;
using SkiaSharp;

namespace Pelso.Application.Tests.Templates;

public sealed class MaterialTests
{
    [Fact]
    public void Every_material_draws_and_those_that_take_a_picture_away_do_it_from_whole_to_gone()
    {
        using var host = new OffscreenHost();
        Workbench.Open();
        var sheet = new SceneObject("sheet");
        sheet.Add<Canvas>();
        var image = new SceneObject("image", sheet.Transform).Add<Image>();
        image.Rect.SizeDelta = new(100, 100);
        using var red = new SKBitmap(10, 10);
        red.Erase(SKColors.Red);
        image.Sprite = new("red", SKImage.FromBitmap(red));

        Assert.NotEmpty(Material.Names);
        foreach (var name in Material.Names)
        {
            image.Material = Material.Create(name);
            host.Capture().Dispose();
        }
        // Each row names the value at which the picture is whole and the one at which it is gone;
        // _MaskSize runs backwards, from 1 to 0.
        foreach (var (name, property, whole, gone) in new[] { ("Purification", "_Position", 0f, 1f), ("Quarvin", "_Position", 0, 1),
            ("DotMask", "_MaskSize", 1, 0) })
        {
            image.Material = Material.Create(name)!;
            Assert.Equal(100, Seen(property, whole));
            Assert.InRange(Seen(property, .5f), 10, 90);
            Assert.Equal(0, Seen(property, gone));
        }

        // Pixels along the diagonal.
        int Seen(string property, float value)
        {
            image.Material!.SetFloat(property, value);
            using var picture = SKBitmap.FromImage(host.Capture());
            // The image is 100 by 100, and the walk goes from (617, 325) to (716, 424), so a whole
            // picture counts 100 and a vanished one 0.
            return Enumerable.Range(0, 100).Count(i => picture.GetPixel(617 + i, 325 + i).Red > 128);
        }
    }

    [Fact]
    public void A_copy_keeps_its_own_values()
    {
        Workbench.ReadLook();
        var material = Material.Create("Purification")!;
        material.SetFloat("_Position", .25f);
        var copy = material.Copy();
        copy.SetFloat("_Position", .75f);
        // This must neither throw nor disturb _Position.
        copy.SetFloat("_Nothing", 1);
        Assert.Equal((.25f, .75f), (material.GetFloat("_Position"), copy.GetFloat("_Position")));
    }
}
