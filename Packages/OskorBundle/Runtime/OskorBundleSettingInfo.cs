/*
 * Holds the current settings, which can be replaced as a whole, and builds the scene objects that
 * carry the package's three services.
 */
using Pelso.Engine;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

public sealed record SettingInfo(string ResourceUrl);

/// <summary>The package's one setting, and the making of its services.</summary>
public static class OskorBundleSettingInfo
{
    static SettingInfo info = new("");

    public static SettingInfo Instance => info;

    public static void SetSettingInfo(SettingInfo settingInfo) => info = settingInfo;

    public static SceneObject CreateSingletons(SceneObject? parent = null)
    {
        parent ??= new SceneObject("OskorBundleSingletons");
        Add<CatalogManager>();
        Add<DownloadRequester>();
        Add<AssetLoadManager>();
        return parent;

        // Each component gets a child object of its own under the parent, so one object can be
        // destroyed without taking the other services along.
        void Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name, parent.Transform).Add<T>();
    }
}
