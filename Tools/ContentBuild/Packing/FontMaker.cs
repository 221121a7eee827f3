/*
 * Offers installed font files as the content of the game's font assets. Products scans the known
 * font folders, picks the first family that is complete and pairs its files by position with the
 * asset names. The font bytes are read only when a product is made.
 */
namespace Pelso.ContentBuild.Packing;

/// <summary>Takes the game's letters from a Japanese font family that is installed on this machine.</summary>
public sealed class FontMaker : IMaker
{
    const string Folder = "Application/Resource/Font/";

    // Each row in the order of _assets.
    static readonly string[][] _families =
    [
        ["Mplus1-Medium.otf", "Mplus1-Bold.otf", "Mplus1-ExtraBold.otf", "Mplus1-SemiBold.otf", "Mplus1-Black.otf"],
        ["NotoSansCJK-Regular.ttc", "NotoSansCJK-Bold.ttc", "NotoSansCJK-Black.ttc", "NotoSansCJK-Medium.ttc", "NotoSansCJK-Black.ttc"],
        ["NotoSansJP-Regular.otf", "NotoSansJP-Bold.otf", "NotoSansJP-Black.otf", "NotoSansJP-Medium.otf", "NotoSansJP-Black.otf"],
        ["YuGothM.ttc", "YuGothB.ttc", "YuGothB.ttc", "YuGothM.ttc", "YuGothB.ttc"],
        ["ipaexg.ttf", "ipaexg.ttf", "ipaexg.ttf", "ipaexg.ttf", "ipaexg.ttf"],
        ["ipagp.ttf", "ipagp.ttf", "ipagp.ttf", "ipagp.ttf", "ipagp.ttf"],
    ];

    /// <summary>
    /// Position ties each name to a column of _families, so both must be reordered or extended
    /// together; Zip would silently drop whatever has no partner.
    /// </summary>
    static readonly string[] _assets =
    [
        "FOT-RodinNTLGPro-DB SDF.asset",
        "FOT-RodinNTLGPro-B SDF.asset",
        "FOT-RodinNTLGPro-UB SDF.asset",
        "FOT-MatissePro-B SDF.asset",
        "DelaGothicOne-Regular SDF.asset",
    ];

    /// <summary>
    /// Empty, so MakerKeys adds no source code to the key, which then rests on the product's path
    /// and inputs and the drawing library's version.
    /// </summary>
    public IReadOnlyList<string> Sources => [];

    public IEnumerable<Product> Products(string root)
    {
        // Runs as soon as Products is called, so a machine without a usable family fails here and
        // not when the fonts are made.
        var files = FindFamily(InstalledFonts());
        // File name and length stand in for the content in the key, which spares reading large
        // fonts on each build.
        return _assets.Zip(files, (asset, file) =>
            new Product(Folder + asset, $"{Path.GetFileName(file)} {new FileInfo(file).Length}",
                () => File.ReadAllBytes(file)) { ClassName = ClassNames.Font });
    }

    /// <summary>
    /// Takes a family only if all files of its row are there, earlier rows first. With
    /// NotoSansCJK-Regular.ttc and ipaexg.ttf alone installed, the Noto row fails and ipaexg.ttf
    /// serves all five assets.
    /// </summary>
    public static IReadOnlyList<string> FindFamily(IReadOnlyDictionary<string, string> installed)
    {
        foreach (var family in _families)
            if (family.All(installed.ContainsKey))
                return [.. family.Select(f => installed[f])];
        throw new ContentException(
            "no Japanese font is installed: install M PLUS 1 (Debian and Ubuntu: apt-get install fonts-mplus), Noto Sans CJK or IPAex Gothic");
    }

    static Dictionary<string, string> InstalledFonts()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        // Covers several systems in one list; folders that don't exist are skipped. The order
        // matters, since the first file found under a name is kept.
        string[] folders =
        [
            Path.Combine(home, ".fonts"), Path.Combine(home, ".local", "share", "fonts"), "/usr/local/share/fonts", "/usr/share/fonts",
            Path.Combine(home, "Library", "Fonts"), "/Library/Fonts", Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
        ];
        // Ignores case, so the lookups in FindFamily also match files whose names are cased
        // differently.
        var fonts = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var folder in folders)
            if (Directory.Exists(folder))
                foreach (var file in Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true }))
                    fonts.TryAdd(Path.GetFileName(file), file);
        return fonts;
    }
}
