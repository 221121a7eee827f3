/*
 * Packs five small files made in memory into a temporary folder, points the game's folders into
 * it, sets up the built-in catalog and loads one template. The template names a sheet and a part,
 * the part names the same sheet, and the sheet names a picture, so one load has to bring all of
 * them along. The set-up goes through static state, so its steps come before the load, and Dispose
 * clears World before it deletes the folder.
 */
using System.Text;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.ContentBuild.Packing;
using Pelso.Engine;
using Pelso.Engine.Templates;
using SkiaSharp;

namespace Pelso.Content.Tests;

public sealed class PackedTemplateTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose()
    {
        World.Clear();
        _folder.Dispose();
    }

    [Fact]
    public async Task Template_comes_with_the_parts_and_pictures_that_it_names()
    {
        const string folder = "Application/Resource/UI/";
        // The two sides differ, so a picture read with width and height swapped would fail the
        // check below.
        byte[] picture = SKImage.Create(new SKImageInfo(3, 2)).Encode(SKEncodedImageFormat.Png, 100).ToArray();
        (string Path, byte[] Bytes)[] files =
        [
            ("Sheet.prefab", Encoding.UTF8.GetBytes("<template><node><TestSheet texture='UI/Marks'/></node></template>")),
            ("Marks.png", picture),
            ("Marks.prefab", Encoding.UTF8.GetBytes("<template><node/></template>")),
            ("Part.prefab", Encoding.UTF8.GetBytes("<template><node><TestUser sheet='UI/Sheet'/></node></template>")),
            ("Whole.prefab", Encoding.UTF8.GetBytes("<template><node><TestUser sheet='UI/Sheet'/><use template='UI/Part'/></node></template>")),
        ];
        new ContentPack(_folder.Path, new PathPatterns([folder + "Whole*"])).Write(
            [.. files.Select(f => new ContentFile(folder + f.Path, ClassNames.Of(f.Path), Fingerprint.Of(f.Path), () => f.Bytes))], "1");
        PathGetter.SetFolders(_folder.Path + "/builtin", _folder.Path + "/files", _folder.Path + "/cache");
        OskorBundleSettingInfo.CreateSingletons();
        Assert.Equal(CatalogReport.Result.Success, await CatalogController.SetupCatalogBuiltIn(default));

        var whole = await Loader.Load<Template>(folder + "Whole.prefab", CatalogType.BuiltIn, default, default);
        var users = whole!.Create().GetComponentsInChildren<TestUser>().ToArray();
        // One user stands in Whole itself, the other comes in with Part.
        Assert.Equal(2, users.Length);
        Assert.Equal((3, 2), (users[0].Sheet.Texture.Width, users[0].Sheet.Texture.Height));
        // Both templates name the sheet by its path and have to share one object, which a direct
        // load of the sheet hands out as well.
        Assert.Same(users[0].Sheet, users[1].Sheet);
        Assert.Same(users[0].Sheet, await Loader.Load<TestSheet>(folder + "Sheet.prefab", CatalogType.BuiltIn, default, default));
    }
}

public sealed class TestSheet : Component
{
    /// <summary>
    /// Filled from texture='UI/Marks'. Marks.png and Marks.prefab both fit that name, so the
    /// field's type has to decide for the picture.
    /// </summary>
    [Field] SKImage _texture = null!;

    public SKImage Texture => _texture;
}

public sealed class TestUser : Component
{
    [Field] TestSheet _sheet = null!;

    public TestSheet Sheet => _sheet;
}
