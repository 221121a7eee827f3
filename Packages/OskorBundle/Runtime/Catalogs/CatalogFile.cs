/*
 * Converts between a catalog and its bytes. Write builds the archive first, since the header in
 * front of it carries the archive's checksum. ReadBody expects the bytes after the header and
 * compares no checksum itself; CatalogLoader does that before calling it.
 */
using MemoryPack;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>A catalog as a file: the header, then an archive that holds the record.</summary>
public static class CatalogFile
{
    public static byte[] Write(Catalog catalog)
    {
        var body = BundleArchive.Write([new BundleEntry(nameof(Catalog), "catalog", MemoryPackSerializer.Serialize(catalog))]);
        var file = new byte[CatalogHeader.Size + body.Length];
        // The checksum covers the body alone, so the reader has to leave out exactly the same 512
        // bytes before hashing.
        new CatalogHeader(Catalog.ClassVersion, catalog.BuildDate, HashCalculator.GetFnv64(body)).Write(file);
        body.CopyTo(file, CatalogHeader.Size);
        return file;
    }

    /// <exception cref="InvalidDataException">the body holds no catalog</exception>
    public static Catalog ReadBody(ReadOnlyMemory<byte> body)
    {
        // The entry is found by its class name; the name "catalog" plays no part in reading.
        var entry = BundleArchive.Read(body).Find(e => e.ClassName == nameof(Catalog))
            ?? throw new InvalidDataException("the archive holds no catalog");
        return MemoryPackSerializer.Deserialize<Catalog>(entry.Data.Span) ?? throw new InvalidDataException("the catalog is empty");
    }
}
