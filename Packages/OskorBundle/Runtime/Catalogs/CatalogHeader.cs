/*
 * Reads and writes the fixed block in front of a catalog's archive. The fields lie packed and
 * little-endian: version at byte 0, build date at 2, checksum at 10. The remaining bytes from 18
 * on are written as zeros and not read. ByteToStruct and Write must keep to the same offsets.
 */
using System.Buffers.Binary;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>The first 512 bytes of a catalog file, enough to tell whether the rest has to be fetched.</summary>
public readonly struct CatalogHeader
{
    public const int Size = 512;

    readonly ushort _classVersion;
    readonly ulong _buildDate;
    readonly ulong _checksum;

    public CatalogHeader(ushort classVersion, ulong buildDate, ulong checksum)
    {
        _classVersion = classVersion;
        _buildDate = buildDate;
        _checksum = checksum;
    }

    public ushort ClassVersion => _classVersion;
    public ulong BuildDate => _buildDate;
    /// <summary>
    /// Throws FormatException when the stored number is no date, which can happen as ByteToStruct
    /// takes over any value.
    /// </summary>
    public string BuildDateString => Catalog.BuildDateToString(_buildDate);
    public ulong Checksum => _checksum;

    public static CatalogHeader ByteToStruct(ReadOnlySpan<byte> bytes)
    {
        // Asks for the whole block although only 18 bytes are read, so a header that was cut short
        // isn't taken for a complete one.
        ArgumentOutOfRangeException.ThrowIfLessThan(bytes.Length, Size);
        return new CatalogHeader(
            BinaryPrimitives.ReadUInt16LittleEndian(bytes),
            BinaryPrimitives.ReadUInt64LittleEndian(bytes[2..]),
            BinaryPrimitives.ReadUInt64LittleEndian(bytes[10..]));
    }

    public void Write(Span<byte> bytes)
    {
        // Slicing throws when the target is shorter than the block. What lies behind the block
        // stays untouched.
        bytes[..Size].Clear();
        BinaryPrimitives.WriteUInt16LittleEndian(bytes, _classVersion);
        BinaryPrimitives.WriteUInt64LittleEndian(bytes[2..], _buildDate);
        BinaryPrimitives.WriteUInt64LittleEndian(bytes[10..], _checksum);
    }
}
