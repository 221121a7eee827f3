/*
 * The outcomes of a catalog's setup, handed back as values where a failure is expected.
 */
namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

public static class CatalogReport
{
    public enum Result
    {
        Success,
        NoneFile,
        CannotDeserialize,
        Corruption,
        CannotConvertAssetBundle,
        DownloadHeaderFaild,
    }
}
