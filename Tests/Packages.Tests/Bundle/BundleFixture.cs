/*
 * Sets up all that a test of the bundle package needs: folders, settings, a server and the frames
 * that drive its asynchronous work. A test usually calls Publish, SetUp, Download and Load in this
 * order, since the catalog names what can be fetched and loaded. Time, folders and settings are
 * static in the package, so the constructor sets them before Start creates the services.
 */
using System.Text;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine;

namespace Pelso.Packages.Tests.Bundle;

/// <summary>A device with an empty folder, a content server and the bundle package between them.</summary>
sealed class BundleFixture : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-").FullName;
    readonly ImpatientTime _time = new();
    SceneObject? _services;

    public BundleFixture()
    {
        // When the server falls silent it makes the clock run out itself, so a timeout needs no
        // real waiting.
        Server = new ContentServer { OnSilence = _time.RunOutOfPatience };
        DownloadRequester.Time = _time;
        PathGetter.SetFolders(_folder + "/program", _folder + "/files", _folder + "/cache");
        OskorBundleSettingInfo.SetSettingInfo(new SettingInfo(Server.Url));
        Start();
    }

    public GameFrames Frames { get; } = new();
    public ContentServer Server { get; }

    /// <summary>The kinds of object that the catalog names; every file is of the first.</summary>
    public string[] Kinds { get; set; } = [nameof(TextAsset)];

    /// <summary>Ends the services as the end of the program does, and starts them anew over the same files.</summary>
    public void Start()
    {
        _services?.Destroy();
        var isOver = _services == null;
        // After a Destroy the condition is false when first asked and true the second time, so the
        // run goes past its first check before new services are made. At the first start it is
        // true at once.
        Frames.Run(() => isOver || !(isOver = true));
        _services = OskorBundleSettingInfo.CreateSingletons();
    }

    /// <summary>Puts a pack on the server. A file is its path, its text and the paths that it needs.</summary>
    public void Publish(ulong date, params (string Path, string Text, string[] Needs)[] files)
    {
        Server.Files.Clear();
        var group = new FileGroup();
        group.Extensions.Add("txt");
        group.ClassTypeNames.AddRange(Kinds);
        // Path 0 is empty and path 1 leads to directory 0, "a", which is why the files below have
        // 1 as their directory.
        var directories = new DirectoryGroup { names = ["a"], dirs = [new DirectoryMeta()], paths = [new DirectoryPath(), new DirectoryPath { ids = [0] }] };
        // Needs are indices into the files without needs followed by those with them. If x needs
        // y, the order is y, x and x gets the index 0. A need has to be among the files of the
        // same call.
        var order = files.OrderBy(f => f.Needs.Length > 0).ToList();
        foreach (var (path, text, needs) in order)
        {
            // Empty text gives a file of no bytes, not an archive with an empty entry. Size and
            // hash are taken from the bytes as served.
            var bytes = text == "" ? [] : BundleArchive.Write([new BundleEntry(nameof(TextAsset), path, Encoding.UTF8.GetBytes(text))]);
            var meta = needs.Length > 0 ? new DependencyFileMeta { deps = [.. needs.Select(n => (uint)order.FindIndex(f => f.Path == n))] } : new FileMeta();
            (meta.n, meta.d, meta.s, meta.c) = (path, 1, (uint)bytes.Length, HashCalculator.GetFnv64(bytes));
            if (meta is DependencyFileMeta needing) group.DependencyAssets.Add(needing);
            else group.Assets.Add(meta);
            Server.Files[$"/Android/Assets/{FileNameEncrypter.GetRename($"a/{path}.txt", 2)}"] = bytes;
        }
        Server.Files["/Android/catalog"] = CatalogFile.Write(new Catalog(date, [], directories, group));
    }

    public CatalogReport.Result SetUp()
    {
        var result = Frames.Run(() => CatalogController.SetupCatalogStorage(default));
        CatalogController.SetCatalogTypeStorage();
        return result;
    }

    public DownloadDeckProgress Deck()
    {
        // Looks up the directory in the stored catalog, so SetUp has to come first.
        var maker = new DownloadDeckMaker();
        maker.Directories.Add(Accessor.GetDirectory("a", CatalogType.Storage));
        return maker.CreateProgress();
    }

    public bool Download()
    {
        // Takes back a timeout that an earlier silence of the server has caused.
        _time.RegainPatience();
        return Frames.Run(() => Downloader.Download(Deck(), default));
    }

    public string? Load(string name, CancellationToken unload = default) =>
        Frames.Run(() => Loader.Load<TextAsset>($"a/{name}.txt", default, unload))?.Text;

    /// <summary>
    /// On the device the file has its plain name, while Publish puts it on the server under a
    /// changed one.
    /// </summary>
    public string FileOf(string name) => $"{PathGetter.Private}/Assets/a/{name}.txt";

    public void Dispose()
    {
        Frames.Dispose();
        Server.Dispose();
        // The folder goes last, after the frames and the server have ended.
        Directory.Delete(_folder, recursive: true);
    }
}
