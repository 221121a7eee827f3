/*
 * Holds words that commands compare with the columns of a script, and builds the relative paths
 * from which AdvFiles makes its lists. The folder constants end in a slash, because names are
 * simply joined to them.
 */
namespace Pelso.Scene.Adv;

/// <summary>The fixed words of a story, and where its fixed files lie below the folder of all resources.</summary>
public static class AdvSetting
{
    const string Parts = "UI/Adv/Prefab/PrefabParts/";

    public const string PathFormatMain = Parts + "Main/", PathFormatEffect = Parts + "Adv_Eff/", PathFormatEmotion = Parts + "Adv_Emo/";
    public const string PathLive2DChr = PathFormatMain + "Adv_Live2DChr.prefab";
    public const string PathStandChr = PathFormatMain + "Adv_StandChr.prefab", PathSubChr = PathFormatMain + "Adv_SubChr.prefab";
    public const string PathTutorialNext = Parts + "Tutorial/Adv_Tutorial_Next.prefab";
    public const string PurificationMaterialName = "Purification", QuarvinMaterialName = "Quarvin", PurificationPurpleHexadecimal = "#B464FF";
    /// <summary>
    /// Compared letter for letter with a script's column, so they must stay as the scripts write
    /// them; AdvAuraOffCommand looks for Wait in this way.
    /// </summary>
    public const string NoWait = "NoWait", Wait = "Wait", DefaultPlayerFirstName = "スナオ";

    public static string Part(string name) => $"{PathFormatMain}{name}.prefab";

    public static string Effect(string name) => $"{PathFormatEffect}{name}.prefab";

    /// <summary>
    /// Belt 3 becomes Adv_Eff_QuarvelBelt_03.prefab; the number is filled up to two digits.
    /// </summary>
    public static string Belt(int number) => Effect($"Adv_Eff_QuarvelBelt_{number:D2}");

    /// <summary>The belt itself, its eight lights and its two signs.</summary>
    public static string[] BeltImages(int charaId) =>
    [
        .. from ending in (string[])["", .. Enumerable.Range(1, 8).Select(static light => $"_Light{light:D2}"), "_IconTorix01", "_IconTorix02"]
           select $"UI/Adv/Img/Adv_Eff/Adv_Eff_QuarvelBelt/{charaId:D4}/Adv_Eff_QuarvelBelt_{charaId:D4}{ending}.png",
    ];

    public static string Movie(string fileName) => $"CRI/{fileName}.bytes";

    /// <summary>
    /// The character's id comes three times and the variation twice, each filled up to four digits.
    /// </summary>
    public static string Card(int charaId, long variationId) => $"Card/{charaId:D4}/{charaId:D4}_{variationId:D4}/Card01_{charaId:D4}_{variationId:D4}.png";

    public static string Face(int charaId) => $"Symbols/Icon/IconChr/IconChr_{charaId:D4}_01.png";

    public static string AreaLogo(int area) => $"Symbols/Logo/Area/Area01/LogoArea01_{area:D4}.png";

    /// <summary>
    /// Simply joins the two, so a path must pass through here only once and must be relative
    /// before.
    /// </summary>
    public static string Full(string path) => PelsoPathGetter.ResourceBasePath + path;
}
