/*
 * Turns the bytes of a catalog file into a catalog, or into the reason why there is none. The
 * checks go from cheap to costly: length, version, checksum, then unpacking. The first one that
 * fails decides the result.
 */
using MemoryPack;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>Reads a catalog file and checks it on the way.</summary>
public static class CatalogLoader
{
    /// <summary>
    /// Header and Catalog are filled in on Success only; otherwise the catalog is null, which is
    /// what CatalogManager tests.
    /// </summary>
    public readonly record struct Response(CatalogReport.Result Result, CatalogHeader Header = default, Catalog? Catalog = null);

    public static Response Load(ReadOnlyMemory<byte> file)
    {
        // No bytes at all count as a missing file, 1 to 511 as a damaged one.
        if (file.Length < CatalogHeader.Size) return new(file.Length == 0 ? CatalogReport.Result.NoneFile : CatalogReport.Result.Corruption);
        var header = CatalogHeader.ByteToStruct(file.Span);
        if (header.ClassVersion != Catalog.ClassVersion)
        {
            Logger.Warning("CatalogのVersion変更がありデシリアライズできない." + header.ClassVersion);
            return new(CatalogReport.Result.CannotDeserialize);
        }
        var body = file[CatalogHeader.Size..];
        // Compared before unpacking, so that damaged bytes don't get as far as the archive reader
        // and the deserializer.
        if (HashCalculator.GetFnv64(body.Span) != header.Checksum)
        {
            Logger.Warning("Catalogのチェックサムが異なりファイルが破損している.");
            return new(CatalogReport.Result.Corruption);
        }
        try
        {
            return new(CatalogReport.Result.Success, header, CatalogFile.ReadBody(body));
        }
        catch (Exception e) when (e is InvalidDataException or MemoryPackSerializationException)
        {
            Logger.Warning("【Error LoadCatalog】カタログがAssetBundleとしてロード出来ず. " + e.Message);
            return new(CatalogReport.Result.CannotConvertAssetBundle);
        }
    }
}
