/*
 * Builds packs into a temporary folder and reads back what lies on disk: the catalogs, the hidden
 * files, the built-in part and the pictures. Write makes files from path and text and notes in
 * _read whose bytes were asked for, by which a test can tell work done from work saved.
 * ReadCatalog checks and opens a catalog, and Files turns its entries back into paths. Later
 * builds in the same folder find what earlier ones left, so the order of the writes within a test
 * matters.
 */
using System.Collections.Concurrent;
using System.Text;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;
using Pelso.ContentBuild.Packing;

namespace Pelso.Content.Tests;

public sealed class ContentPackTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    /// <summary>
    /// Paths whose content was asked for, over all builds of a test unless it is cleared between
    /// them.
    /// </summary>
    readonly List<string> _read = [];

    public void Dispose() => _folder.Dispose();

    /// <summary>
    /// Gives what the pack returns: true when the build changed something, false when all was as
    /// before. The pattern chooses what goes into the built-in part.
    /// </summary>
    bool Write(params (string Path, string Text)[] files) => new ContentPack(_folder.Path, new PathPatterns(["Application/Resource/UI/Title*"])).Write(
        [.. files.Select(f => new ContentFile(f.Path, ClassNames.Of(f.Path), Fingerprint.Of(f.Text), () =>
        {
            // The pack may call makers from several threads, and a List does not bear that without
            // a lock.
            lock (_read) _read.Add(f.Path);
            return Encoding.UTF8.GetBytes(f.Text);
        }))], "1");

    Catalog ReadCatalog(string path)
    {
        var bytes = File.ReadAllBytes(Path.Combine(_folder.Path, path));
        var header = CatalogHeader.ByteToStruct(bytes);
        // The checksum covers the body alone, without the header that carries it.
        Assert.Equal(HashCalculator.GetFnv64(bytes.AsSpan(CatalogHeader.Size)), header.Checksum);
        var catalog = CatalogFile.ReadBody(bytes.AsMemory(CatalogHeader.Size));
        Assert.Equal(header.BuildDate, catalog.BuildDate);
        Assert.NotEmpty(catalog.BuildDateString);
        return catalog;
    }

    /// <summary>
    /// The five groups must stay in this order, since DependencyIndexes count through the list that
    /// they form together.
    /// </summary>
    static IEnumerable<(string Path, FileMeta File)> Files(Catalog catalog)
    {
        var group = catalog.FileGroup;
        foreach (var file in group.Binarys.Concat(group.Assets).Concat(group.ProtectAssets).Concat(group.DependencyAssets)
            .Concat(group.ProtectDependencyAssets))
        {
            // A directory entry holds the chain of its folders as indexes, each leading to a name.
            // The result is, for example, application/resource/ui/ before title.prefab.
            var folders = catalog.DirectoryGroup.Paths[file.DirectoryIndex].Indexes
                .Select(i => catalog.DirectoryGroup.Names[catalog.DirectoryGroup.Directories[i].NameIndex] + "/");
            yield return ($"{string.Concat(folders)}{file.Name}.{group.Extensions[file.ExtensionIndex]}", file);
        }
    }

    [Fact]
    public void Pack_holds_every_file_under_its_hidden_name_and_the_built_in_part_with_all_it_needs()
    {
        (string, string)[] files =
        [
            ("Application/Resource/ScenarioData/Master.asset", "story"),
            ("Application/Resource/UI/Label.prefab", "<template/>"),
            ("Application/Resource/UI/Title.prefab", "<template><use template='UI/Label'/></template>"),
            ("Application/Resource/UI/Window.prefab", "<template><use template='UI/Title'/></template>"),
        ];
        // Window needs Title and Title needs Label. Only Title fits the built-in pattern, so the
        // cases of being chosen, being needed and merely needing a chosen file are all there.
        Assert.True(Write(files));

        var catalog = ReadCatalog("server/Android/catalog");
        var listed = Files(catalog).ToList();
        // The catalog lists paths in lower case, which is why the texts are looked up without
        // regard to case further down.
        Assert.Equal(files.Select(f => f.Item1.ToLowerInvariant()).Order(), listed.Select(f => f.Path).Order());
        foreach (var (path, file) in listed)
        {
            var bytes = File.ReadAllBytes(Path.Combine(_folder.Path, "server/Android/Assets", FileNameEncrypter.GetRename(path, 2)));
            // Size and checksum are those of the file as stored, not of the text inside.
            Assert.Equal((file.Size, file.Checksum), ((uint)bytes.Length, HashCalculator.GetFnv64(bytes)));
            // A scenario file needs the signature put over its first bytes before the archive can
            // be read. This changes the bytes in memory, so it has to come after the checksum.
            if (path.Contains("scenario")) BundleArchive.Signature.CopyTo(bytes);
            Assert.Equal(files.Single(f => f.Item1.Equals(path, StringComparison.OrdinalIgnoreCase)).Item2,
                Encoding.UTF8.GetString(BundleArchive.Read(bytes)[0].Data.Span));
        }
        var window = Assert.IsType<DependencyFileMeta>(listed.Single(f => f.Path.EndsWith("window.prefab")).File);
        // Only the direct need is listed: Title, but not the Label that Title needs in turn.
        Assert.Equal("application/resource/ui/title.prefab", listed[(int)Assert.Single(window.DependencyIndexes)].Path);

        var builtIn = Files(ReadCatalog("builtin/OBBuiltIn/Android/OBFiles/catalog")).ToList();
        // Label comes along because Title uses it. Window stays out, though it uses Title.
        Assert.Equal(["application/resource/ui/label.prefab", "application/resource/ui/title.prefab"], builtIn.Select(f => f.Path));
        // Entries of the built-in catalog carry 0 in place of a checksum, unlike those of the
        // server.
        Assert.All(builtIn, f => Assert.Equal(0UL, f.File.Checksum));
        Assert.True(File.Exists(Path.Combine(_folder.Path, "builtin/OBBuiltIn/Android/OBFiles", BuiltInLoader.GetBuiltInPath($"Assets/{builtIn[0].Path}"))));
    }

    [Fact]
    public void Files_that_share_work_do_not_wait_for_each_other()
    {
        // Thread numbers by batch. Files 0, 4, 8 and so on up to 396 form batch 0.
        var makers = new ConcurrentDictionary<string, ConcurrentBag<int>>();
        var files = Enumerable.Range(0, 400).Select(i => new ContentFile($"Application/Resource/UI/{i:000}.txt", ClassNames.Of(".txt"), $"{i}", () =>
        {
            makers.GetOrAdd($"{i % 4}", []).Add(Environment.CurrentManagedThreadId);
            return [1];
        }) { Batch = $"{i % 4}" });

        new ContentPack(_folder.Path, new PathPatterns([])).Write([.. files], "1");

        // One thread per batch means that no file of a batch can be held up by another one on a
        // second thread.
        Assert.All(makers.Values, batch => Assert.Single(batch.Distinct()));
    }

    [Fact]
    public void Rebuild_reads_only_what_changed_and_gives_the_changed_pack_a_new_date()
    {
        const string a = "Application/Resource/a.txt", b = "Application/Resource/b.txt", c = "Application/Resource/c.txt";
        Write((a, "one"), (b, "two"), (c, "three"));
        var date = ReadCatalog("server/Android/catalog").BuildDate;
        // The same fingerprints again: nothing to do, so the answer is false.
        Assert.False(Write((a, "one"), (b, "two"), (c, "three")));

        // Forgets the reads of the first build, so that the list below shows the next one alone.
        _read.Clear();
        // One text changes and c is gone. Only b may be read, and c's stored file must be removed,
        // which leaves two.
        Assert.True(Write((a, "one"), (b, "TWO")));
        Assert.Equal([b], _read);
        Assert.NotEqual(date, ReadCatalog("server/Android/catalog").BuildDate);
        Assert.Equal(2, Directory.GetFiles(Path.Combine(_folder.Path, "server/Android/Assets"), "*", SearchOption.AllDirectories).Length);

        // The first texts bring back the first date, so the date cannot simply be the time of the
        // build.
        Write((a, "one"), (b, "two"), (c, "three"));
        Assert.Equal(date, ReadCatalog("server/Android/catalog").BuildDate);
    }

    [Fact]
    public void Pages_keep_no_picture_that_is_not_packed_any_more()
    {
        const string a = "Application/Resource/Banner/Banner01/a.png", b = "Application/Resource/Banner/Banner01/b.png";
        Write((a, "one"), (b, "two"));
        // The second build lacks a, so its page picture must go as well. What remains is named
        // .jpg although the source is a .png.
        Write((b, "two"));
        Assert.Equal("b.jpg", Path.GetFileName(Assert.Single(Directory.GetFiles(Path.Combine(_folder.Path, "server/pictures")))));
    }

    [Fact]
    public void Build_that_was_cut_off_leaves_nothing_that_the_next_one_takes_for_whole()
    {
        const string a = "Application/Resource/a.txt";
        // `packed` is the pack's own record of what it has built. Its state in the middle of a
        // build is kept here.
        var (notes, atTheCut) = (Path.Combine(_folder.Path, "packed"), Array.Empty<byte>());
        Write((a, "one"));
        // The maker runs during the second build, so it sees the record as a build cut off at that
        // moment would leave it.
        new ContentPack(_folder.Path, new PathPatterns([])).Write([new(a, ClassNames.Of(a), "other", () =>
        {
            atTheCut = File.ReadAllBytes(notes);
            return [.. "ONE"u8];
        })], "1");
        // Puts the folder into the state after a cut: the stored file already holds ONE, while
        // record and digest are not those of a finished build.
        File.WriteAllBytes(notes, atTheCut);
        File.Delete(Path.Combine(_folder.Path, "digest"));

        Write((a, "one"));
        var (path, file) = Assert.Single(Files(ReadCatalog("server/Android/catalog")));
        // If the third build trusted the first fingerprint, it would keep the file with ONE under
        // the checksum of one, and the two would differ here.
        Assert.Equal(file.Checksum,
            HashCalculator.GetFnv64(File.ReadAllBytes(Path.Combine(_folder.Path, "server/Android/Assets", FileNameEncrypter.GetRename(path, 2)))));
    }

    [Theory]
    [InlineData("<template><use template='UI/A'/></template>", "need each other")]
    [InlineData("<template>\n<node></template>", "B.prefab:2:")]
    [InlineData("", "B.prefab: is empty")]
    public void Faulty_file_stops_the_build_with_its_name_and_the_next_build_is_whole(string text, string message)
    {
        const string a = "Application/Resource/UI/A.prefab", b = "Application/Resource/UI/B.prefab";
        Assert.Contains(message, Assert.Throws<ContentException>(() => Write((a, "<template><use template='UI/B'/></template>"), (b, text))).Message);
        // The second build runs in the folder that the failed one left. True and two entries show
        // that nothing half done was taken over.
        Assert.True(Write((a, "<template><use template='UI/B'/></template>"), (b, "<template/>")));
        Assert.Equal(2, Files(ReadCatalog("server/Android/catalog")).Count());
    }
}
