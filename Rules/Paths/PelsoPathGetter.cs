/*
 * Holds the root folders of the game's resources and composes the paths of single assets from
 * them. Nearly all constants grow out of ResourceBasePath, so a change there moves them together,
 * and the other parts of this partial class build on it too. Methods only join text: they neither
 * touch the disk nor check their arguments.
 */
using Pelso.Definitions;

namespace Pelso.Utility;

// The content build writes what the game loads by these very paths: neither side spells a path elsewhere.
public static partial class PelsoPathGetter
{
    /// <summary>
    /// The folder constants end with a slash, and whatever is appended relies on it, since no
    /// method adds a separator.
    /// </summary>
    public const string ResourceBasePath = "Application/Resource/";
    public const string FontBasePath = ResourceBasePath + "Font/";
    public const string TorixPhoneDataBasePath = ResourceBasePath + "TorixPhoneData/";
    public const string ServerDataBasePath = ResourceBasePath + "ServerData/";
    public const string SymbolsBasePath = ResourceBasePath + "Symbols/";
    public const string TimelineBasePath = ResourceBasePath + "Timeline/";
    public const string LoginBonusPath = ResourceBasePath + "LoginBonus/";
    public const string StringTableBasePath = ResourceBasePath + "StringTables/";
    public const string SystemBasePath = ResourceBasePath + "System/";
    public const string UIBasePath = ResourceBasePath + "UI/";
    public const string UICommonBasePath = UIBasePath + "Common/";
    /// <summary>
    /// Stands beside the resource root, not below it, so it does not follow a change of
    /// ResourceBasePath.
    /// </summary>
    public const string ExternalBasePath = "External/";

    public static string GetResourceBasePath() => ResourceBasePath;
    public static string GetFontBasePath() => FontBasePath;
    public static string GetTorixPhoneDataBasePath() => TorixPhoneDataBasePath;
    public static string GetServerDataBasePath() => ServerDataBasePath;
    public static string GetSymbolsBasePath() => SymbolsBasePath;
    public static string GetTimelineBasePath() => TimelineBasePath;
    public static string GetLoginBonusPath() => LoginBonusPath;
    public static string GetStringTableBasePath() => StringTableBasePath;
    public static string GetSystemBasePath() => SystemBasePath;
    public static string GetUIBasePath() => UIBasePath;
    public static string GetUICommonBasePath() => UICommonBasePath;
    public static string GetExternalBasePath() => ExternalBasePath;

    /// <summary>
    /// The name of the enum member is the file name, so renaming a member changes the path that is
    /// asked for.
    /// </summary>
    public static string GetStringTablePath(StringCategory stringCategory) => $"{StringTableBasePath}{stringCategory}.asset";
    public static string GetRequiredPrefabPath() => $"{SystemBasePath}Required/Prefab/Required.prefab";
    /// <summary>
    /// The index names both the folder and the prefab: 7 gives
    /// SDChr/0007/NowLoading_SDChr_0007.prefab.
    /// </summary>
    public static string GetNowLoadingAtlasPrefabPath(int charaIndex) =>
        $"{SystemBasePath}NowLoading/Atlas/SDChr/{charaIndex:D4}/NowLoading_SDChr_{charaIndex:D4}.prefab";
}
