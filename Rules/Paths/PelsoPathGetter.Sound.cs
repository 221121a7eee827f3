/*
 * Builds the resource paths of CRI sound and movie files and turns such a path into the place
 * where the file is put for output. The source constants hang below ResourceBasePath, while the
 * output constants form a separate relative tree in lower case. OutputFolders pairs the two trees,
 * and GetCriOutputRelativePath looks up the folder there before it adds the cleaned file name.
 */
namespace Pelso.Utility;

public static partial class PelsoPathGetter
{
    /// <summary>
    /// These are compile-time constants, so assemblies that use them directly keep the old text
    /// until they are rebuilt; callers of the getters do not.
    /// </summary>
    public const string CriBasePath = ResourceBasePath + "CRI/";
    public const string CriBGMBasePath = CriBasePath + "BGM/";
    public const string CriSEBasePath = CriBasePath + "SE/";
    public const string CriVoiceBasePath = CriBasePath + "Voice/";
    public const string CriMovieBasePath = CriBasePath + "Movie/";
    public const string CriCommonBasePath = CriBasePath + "Common/";
    public const string CriOutputBasePath = "cri/";
    public const string BGMOutputBasePath = CriOutputBasePath + "bgm/";
    public const string SEOutputBasePath = CriOutputBasePath + "se/";
    public const string VoiceOutputBasePath = CriOutputBasePath + "voice/";
    public const string MovieOutputBasePath = CriOutputBasePath + "movie/";
    public const string CommonOutputBasePath = CriOutputBasePath + "common/";

    /// <summary>
    /// The order counts, because the lookup takes the first pair whose source occurs in the path.
    /// </summary>
    static readonly (string Source, string Output)[] OutputFolders =
    [
        (CriBGMBasePath, BGMOutputBasePath),
        (CriSEBasePath, SEOutputBasePath),
        (CriVoiceBasePath, VoiceOutputBasePath),
        (CriMovieBasePath, MovieOutputBasePath),
        (CriCommonBasePath, CommonOutputBasePath),
        ("", CriOutputBasePath),
    ];

    public static string GetCriBasePath() => CriBasePath;
    public static string GetCriBGMBasePath() => CriBGMBasePath;
    public static string GetCriSEBasePath() => CriSEBasePath;
    public static string GetCriVoiceBasePath() => CriVoiceBasePath;
    public static string GetCriMovieBasePath() => CriMovieBasePath;
    public static string GetCriCommonBasePath() => CriCommonBasePath;
    public static string GetCriOutputBasePath() => CriOutputBasePath;
    public static string GetBGMOutputBasePath() => BGMOutputBasePath;
    public static string GetSEOutputBasePath() => SEOutputBasePath;
    public static string GetVoiceOutputBasePath() => VoiceOutputBasePath;
    public static string GetMovieOutputBasePath() => MovieOutputBasePath;
    public static string GetCommonOutputBasePath() => CommonOutputBasePath;

    /// <summary>
    /// D4 pads to at least four digits and cuts nothing: hero 7, number 3 gives Voice01_0007_0003,
    /// while 12345 keeps its five digits.
    /// </summary>
    public static string GetVoice01ACBPath(long charaId, int number) => $"{CriVoiceBasePath}Voice01_{charaId:D4}_{number:D4}.acb.bytes";
    public static string GetVoice01AWBPath(long charaId, int number) => $"{CriVoiceBasePath}Voice01_{charaId:D4}_{number:D4}.awb.bytes";
    public static string GetVoice05ACBPath(int variationId) => $"{CriVoiceBasePath}Voice05_0001_{variationId:D4}.acb.bytes";
    public static string GetVoice05AWBPath(int variationId) => $"{CriVoiceBasePath}Voice05_0001_{variationId:D4}.awb.bytes";

    // Relative to the private data folder, which only the game knows.
    public static string GetCriOutputRelativePath(string resourcePath)
    {
        // The folder is matched anywhere in the path and in any case, so a longer path in front of
        // it does no harm.
        var folder = OutputFolders.First(f => resourcePath.Contains(f.Source, StringComparison.OrdinalIgnoreCase)).Output;
        // Application/Resource/CRI/Voice/Voice05_0001_0012.acb.bytes becomes
        // cri/voice/voice05_0001_0012.acb. The ending is removed before lower-casing and only in
        // this spelling, so .BYTES would stay as .bytes.
        return folder + Path.GetFileName(resourcePath).Replace(".bytes", "").ToLowerInvariant();
    }
}
