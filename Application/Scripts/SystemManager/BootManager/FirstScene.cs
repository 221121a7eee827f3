using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>The residents, and the boot that runs when they are there. It needs no manager to be read.</summary>
public static class FirstScene
{
    /// <summary>Replaces everything there is, once it is at hand.</summary>
    /// <param name="name">"DebugBoot" stays on the developers' list of scenes</param>
    public static async Task Load(string name = "MainBoot")
    {
        var residents = await Find(name);
        World.Clear();
        residents.Create();
    }

    /// <summary>For the time when no dialog can be opened: a plain notice that starts anew at a tap.</summary>
    public static async Task ShowFailure() => (await Find("BootFailure")).Create();

    /// <summary>Whatever has failed or been cleared before, the content of the program itself is made ready for it.</summary>
    static async Task<Template> Find(string name)
    {
        await ResourceManager.UseBuiltIn(CancellationToken.None);
        var path = $"Application/Resource/System/Scene/Prefab/{name}.prefab";
        return await Loader.Load<Template>(path, CatalogType.BuiltIn, CancellationToken.None, CancellationToken.None)
            ?? throw new FileNotFoundException("missing among the content that comes with the program", path);
    }
}
