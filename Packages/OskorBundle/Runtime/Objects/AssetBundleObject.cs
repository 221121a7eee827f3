using Pelso.Engine;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

/// <summary>One loaded bundle: the objects of the class that the catalog names for it.</summary>
public sealed class AssetBundleObject
{
    readonly object[] _objects;

    AssetBundleObject(object[] objects) => _objects = objects;

    /// <summary>The one that callers get.</summary>
    public object? Object => _objects.Length > 0 ? _objects[0] : null;

    /// <param name="file">may go as soon as this returns</param>
    public static AssetBundleObject Create(ReadOnlyMemory<byte> file, string className, string path, Func<string, object?> needed) =>
        new([
            .. from entry in BundleArchive.Read(file)
               where className == ClassTypeReference.Object || entry.ClassName == className
               select ClassTypeReference.Read(entry, path, needed),
        ]);

    /// <summary>Gives back the room of pictures. The objects stay usable for whoever still has them.</summary>
    internal void Release()
    {
        foreach (var loaded in _objects)
        {
            if (loaded is Sprite sprite) Pixels.Release(sprite.Texture);
            if (loaded is Rig rig)
            {
                Pixels.Release(rig.Atlas);
                Garbage.Expect(rig.Atlas.Info.BytesSize64);
            }
        }
    }
}
