/*
 * Checks that the components for human figures hand the right values to their material. The
 * constructor defines the shader before a test creates a figure through Person, and Faces supplies
 * an atlas with one face and one cheek picture. The tests set textures, faces and colours and read
 * the material's uniforms back.
 */
using System.Numerics;
using OskorExtensions;
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.Packages.Tests.Interface;

public sealed class HumanTests : IDisposable
{
    /// <summary>
    /// Main returns the picture unchanged, so the tests look at the values handed over and not at
    /// what is drawn. The uniform names must match those the tests read.
    /// </summary>
    public HumanTests() => Material.Define(HumanLayers.ShaderPathOfHumanImage, """
        uniform shader picture;
        uniform float2 size;
        uniform float4 _UVOriginal;
        uniform float4 _UVAtlas;
        uniform float4 _UVAtlas2;
        uniform float4 _CheekColor;
        uniform float4 _TargetColorOfCheek;
        uniform float _IsDrawingCheek;
        uniform float _RatioTexWidth;
        uniform float _RatioTexHeight;
        half4 main(float2 p) { return picture.eval(p); }
        """);

    public void Dispose() => World.Clear();

    /// <summary>
    /// The tag is the type's own name. Attributes are pasted in as they are, which is why callers
    /// write them with single quotes.
    /// </summary>
    static T Person<T>(string attributes = "") where T : Component =>
        TemplateReader.Read("Person.prefab", $"<template><node><{typeof(T).Name} {attributes}/></node></template>", new NoAssets()).Create().GetComponent<T>()!;

    static OskorAtlas Faces()
    {
        var atlas = new SceneObject("faces").Add<OskorAtlas>();
        atlas.SetAtlasTexture(SKImage.Create(new(512, 512)));
        // Each picture takes half of the 512 wide texture at full height: smile is 0 to .5 across,
        // blush .5 to 1.
        atlas.SetSpriteData(
        [
            new("smile", OskorAtlas.SpriteData.FromPixels(SKRect.Create(0, 0, 256, 512), new(512, 512), default, default)),
            new("blush", OskorAtlas.SpriteData.FromPixels(SKRect.Create(256, 0, 256, 512), new(512, 512), default, default)),
        ]);
        return atlas;
    }

    [Fact]
    public void An_unknown_face_is_none_and_leaves_the_cheeks()
    {
        var person = Person<HumanSprite>();
        person.SetFaceOskorAtlas(Faces());
        person.SetWholeBodyTexture(SKImage.Create(new(1024, 2048)));
        person.ChangeFace("smile");
        person.ChangeCheek("blush");
        var material = person.material!;
        // The ratios are body size over atlas size: 1024 / 512 = 2 and 2048 / 512 = 4.
        Assert.Equal((2, 4), (material.GetFloat("_RatioTexWidth"), material.GetFloat("_RatioTexHeight")));
        Assert.Equal((new(0, 0, .5f, 1), new(.5f, 0, 1, 1)), (material.GetVector("_UVAtlas"), material.GetVector("_UVAtlas2")));
        // Names are matched with their case, so this face is unknown. Both face rectangles go to
        // zero, while the cheek's rectangle stays.
        person.ChangeFace("Smile");
        Assert.Equal((Vector4.Zero, Vector4.Zero, new(.5f, 0, 1, 1)),
            (material.GetVector("_UVOriginal"), material.GetVector("_UVAtlas"), material.GetVector("_UVAtlas2")));
        // Taking the atlas away clears the cheek as well, and the ratio falls to 0.
        person.RemoveFaceOskorAtlas();
        Assert.Equal((0, Vector4.Zero), (material.GetFloat("_RatioTexWidth"), material.GetVector("_UVAtlas2")));
    }

    [Fact]
    public void Cheeks_have_the_colours_of_the_template_until_they_get_others()
    {
        const string Cheeks = "drawsCheek='yes' cheekColor='#FF0000' cheekTarget='#00FF00'";
        var image = Person<OskorHumanImage>(Cheeks);
        // Image and sprite must read the same template attributes alike, so both go through one
        // check.
        foreach (var material in new[] { image.Material!, Person<HumanSprite>(Cheeks).material! })
            Assert.Equal((new(1, 0, 0, 1), new(0, 1, 0, 1), 1),
                (material.GetVector("_CheekColor"), material.GetVector("_TargetColorOfCheek"), material.GetFloat("_IsDrawingCheek")));
        // Null takes back both colours, the target too, although only one is named in the call.
        image.SetCheekColor(null);
        Assert.Equal((Vector4.Zero, Vector4.Zero), (image.Material!.GetVector("_CheekColor"), image.Material.GetVector("_TargetColorOfCheek")));
    }

    [Fact]
    public void An_image_that_comes_back_has_a_material_of_its_own_and_the_same_face()
    {
        var image = Person<OskorHumanImage>();
        image.SetFaceOskorAtlas(Faces());
        image.ChangeFace("smile");
        var old = image.Material;
        image.Enabled = false;
        image.Enabled = true;
        // Switching off and on makes a new material, so the chosen face has to be written to it
        // again; the next check would find zero otherwise.
        Assert.NotSame(old, image.Material);
        Assert.Equal(new(0, 0, .5f, 1), image.Material!.GetVector("_UVAtlas"));
    }

    [Fact]
    public void A_body_in_the_world_is_made_into_a_sprite_once()
    {
        var person = Person<HumanSprite>();
        person.SetWholeBodyTexture(SKImage.Create(new(64, 128)));
        var sprite = person.sprite;
        // The size is reached by scaling the 64 x 128 picture: 32 / 64 = .5 and 32 / 128 = .25.
        // The sprite itself is not made again.
        person.deltaSize = new(32, 32);
        person.UpdateWholeBody(true);
        Assert.Same(sprite, person.sprite);
        Assert.Equal(new(.5f, .25f, 0), person.Transform.LocalScale);
        person.Enabled = false;
        // The renderer is a component of its own, so the person has to switch it off along with
        // itself.
        Assert.False(person.spriteRenderer.Enabled);
    }
}
