/*
 * Checks reading, writing, copying and deleting in a temporary folder that is made for each test
 * and removed after it. Failures are expected as null or false rather than as exceptions, except
 * for an invalid path type.
 */
using System.Text;
using static Pelso.Utility.PelsoFileSystemUtility;

namespace Pelso.Application.Tests.Utility;

public sealed class FileTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("files").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    static MemoryStream Buffer(string text)
    {
        var buffer = new MemoryStream();
        buffer.Write(Encoding.UTF8.GetBytes(text));
        // The position is moved off the start on purpose: a write that began at the current
        // position would lose the first byte.
        buffer.Position = 1;
        return buffer;
    }

    [Fact]
    public void A_written_file_holds_the_whole_buffer_and_nothing_else()
    {
        // The folder "save" doesn't exist yet, so the write has to create it.
        var file = new PelsoFileInfo(Path.Combine(_folder, "save", "data"));
        Assert.True(file.Write(Buffer("something longer")));
        // Shorter than the first text, so a remainder of the old content would show in the length
        // and the digest.
        Assert.True(file.Write(Buffer("abc")));
        var (content, digest) = file.ReadMD5();
        Assert.Equal((3, 3, "900150983cd24fb0d6963f7d28e17f72"), (content!.Length, content.Position, digest));
        Assert.Equal("data", Assert.Single(file.Directory!.GetFiles()).Name);
    }

    [Fact]
    public void A_failed_write_leaves_the_old_content()
    {
        var file = new PelsoFileInfo(Path.Combine(_folder, "data"));
        file.Write(Buffer("old"));
        // A folder under this name blocks the file that the write would put there first, which
        // makes it fail before the old content is touched.
        Directory.CreateDirectory(file.FullName + ".new");
        Assert.False(file.Write(Buffer("new")));
        Assert.Equal("old", Encoding.UTF8.GetString(file.Read()!.ToArray()));
    }

    [Fact]
    public void Failures_show_in_the_result_only()
    {
        var missing = new PelsoFileInfo(Path.Combine(_folder, "missing"));
        Assert.Equal((null, null, null), (missing.Read(), missing.ReadMD5().Digest, missing.CopyTo(Path.Combine(_folder, "copy"))));
        DeleteFile(missing.FullName);
        var first = CreateFile(Path.Combine(_folder, "first"))!;
        Assert.Equal(0, first.Read()!.Length);
        first.Write(Buffer("1"));
        var second = CreateFile(Path.Combine(_folder, "second"))!;
        // Copying onto an existing file is refused, and its length stays 0 although the source
        // holds one byte.
        Assert.Null(first.CopyTo(second.FullName));
        Assert.Equal(0, second.Length);
        File.SetAttributes(first.FullName, FileAttributes.ReadOnly);
        DeleteFile(first.FullName);
        Assert.False(Exists(first.FullName));
        // The folder is there, but only files count as existing.
        Assert.False(Exists(_folder));
    }

    [Fact]
    public void A_path_is_its_root_a_slash_and_the_rest()
    {
        Assert.Equal($"{SecretPath}/a//b", GetFullPath("a//b", PathType.Secret));
        Assert.Throws<System.ComponentModel.InvalidEnumArgumentException>(() => GetFullPath("a", 0));
    }
}
