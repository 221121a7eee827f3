using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.Engine;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>The scene "MainBoot": the residents, and the boot that runs when it is there. It needs no manager to be read.</summary>
public static class FirstScene
{
    /// <summary>Replaces everything there is.</summary>
    public static async Task Load()
    {
        World.Clear();
        await ResourceManager.UseBuiltIn(CancellationToken.None);
        await Create("MainBoot");
    }

    /// <summary>For the time when no dialog can be opened: a plain notice that starts anew at a tap.</summary>
    public static Task ShowFailure() => Create("BootFailure");

    static async Task Create(string name)
    {
        var path = $"Application/Resource/System/Scene/Prefab/{name}.prefab";
        var template = await Loader.Load<Template>(path, CatalogType.BuiltIn, CancellationToken.None, CancellationToken.None)
            ?? throw new FileNotFoundException("missing among the content that comes with the program", path);
        template.Create();
    }
}
