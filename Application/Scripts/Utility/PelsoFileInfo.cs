using System.Security.Cryptography;
using static Pelso.Utility.PelsoFileSystemUtility;

namespace Pelso.Utility;

/// <summary>A file, there or not. Most failures show only in the result.</summary>
public sealed class PelsoFileInfo(FileInfo fileInfo)
{
    readonly FileInfo _fileInfo = fileInfo;

    public PelsoFileInfo(string path) : this(new FileInfo(path)) { }

    public bool Exists => File.Exists(FullName);
    public string Name => _fileInfo.Name;
    public string FullName => _fileInfo.FullName;
    public string? DirectoryName => _fileInfo.DirectoryName;
    public PelsoDirectoryInfo? Directory => _fileInfo.Directory is { } directory ? new(directory) : null;

    public long Length
    {
        get
        {
            _fileInfo.Refresh();
            return _fileInfo.Length;
        }
    }

    public static implicit operator FileInfo(PelsoFileInfo file) => file._fileInfo;
    public static implicit operator PelsoFileInfo(FileInfo file) => new(file);

    /// <summary>An empty file, with its folder, unless there is one.</summary>
    public void Create() => Try(() =>
    {
        if (!Exists) OpenWrite().Dispose();
    });

    public PelsoFileInfo? CopyTo(string destFileName, bool overwrite = false) =>
        Exists ? Try(() => new PelsoFileInfo(_fileInfo.CopyTo(destFileName, overwrite))) : null;

    public void Delete() => _fileInfo.Delete();
    public void MoveTo(string destFileName) => Try(() => _fileInfo.MoveTo(destFileName));
    public Stream OpenRead() => _fileInfo.OpenRead();

    /// <summary>Writes over the file from its start without shortening it.</summary>
    public Stream OpenWrite()
    {
        _fileInfo.Directory?.Create();
        return _fileInfo.OpenWrite();
    }

    /// <summary>
    /// Replaces the file with the whole buffer. The new content is written beside it first,
    /// so that a failure leaves the old one.
    /// </summary>
    public bool Write(MemoryStream memoryStream)
    {
        var fresh = FullName + ".new";
        var isDone = Try(() =>
        {
            _fileInfo.Directory?.Create();
            using (var stream = new FileStream(fresh, FileMode.Create))
            {
                memoryStream.WriteTo(stream);
                stream.Flush(true);
            }
            File.Move(fresh, FullName, true);
        });
        if (!isDone) DeleteFile(fresh);
        return isDone;
    }

    /// <summary>The whole file, with the position at its end.</summary>
    public MemoryStream? Read() => Exists ? Try(() =>
    {
        using var stream = OpenRead();
        var content = new MemoryStream((int)stream.Length);
        stream.CopyTo(content);
        return content;
    }) : null;

    public (MemoryStream? Content, string? Digest) ReadMD5()
    {
        if (Read() is not { } content) return default;
        return (content, Convert.ToHexStringLower(MD5.HashData(content.GetBuffer().AsSpan(0, (int)content.Length))));
    }
}
