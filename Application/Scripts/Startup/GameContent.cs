/*
 * Readies the built-in content step by step: layer numbers, the resource manager, the look's
 * files, the light table and last the fonts. The order matters, as Load needs the built-in catalog
 * and the fonts are taken from Look.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.PostEffects;

namespace Pelso.Startup;

/// <summary>What must be known before the first template can be read: layers, the look and its typefaces.</summary>
static class GameContent
{
    const string LookList = "Application/Resource/UI/Kit/Look.txt";

    public static async Task Prepare()
    {
        PostProcessRenderFeature.Create();
        foreach (var layer in Enum.GetValues<Layer>()) Values.Layers[layer.ToString()] = (int)layer;
        await ResourceManager.UseBuiltIn(CancellationToken.None);
        // Each line of the list is taken as a path, and the files are read in the order listed.
        foreach (var path in (await Load<TextAsset>(LookList)).Text.Split('\n')) Look.Read(path, (await Load<TextAsset>(path)).Text);
        PlaceLight.Read((await Load<TextAsset>($"Application/Resource/{PlaceLight.Table}")).Text);
        foreach (var (name, file) in Look.FontFiles) Fonts.Add(name, await Load<SKTypeface>($"Application/Resource/{file}"));
    }

    /// <summary>
    /// Turns a missing asset into an exception that carries its path, so Prepare stops there.
    /// </summary>
    public static async Task<T> Load<T>(string path) where T : class =>
        await Loader.Load<T>(path, CatalogType.BuiltIn, CancellationToken.None, CancellationToken.None)
        ?? throw new FileNotFoundException("missing among the content that comes with the program", path);
}
