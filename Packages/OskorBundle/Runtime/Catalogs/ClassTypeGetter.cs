using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>The kinds of object that a catalog's numbers stand for. One that is not known here costs no more than its own files.</summary>
sealed class ClassTypeGetter(IEnumerable<string> classNames)
{
    readonly string[] _classNames = [.. classNames.Select(Known)];

    public string GetType(byte classTypeId)
    {
        if (classTypeId < _classNames.Length) return _classNames[classTypeId];
        Logger.Assert($"IClassTypeGetter.GetType Over {classTypeId}");
        return ClassTypeReference.Object;
    }

    static string Known(string className)
    {
        if (ClassTypeReference.Has(className)) return className;
        Logger.Assert("IClassTypeGetter.GetType CastError " + className);
        return ClassTypeReference.Object;
    }
}
