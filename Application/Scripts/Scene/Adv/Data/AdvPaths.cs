/*
 * Builds the relative paths of prefabs, pictures and films from names and numbers, without looking
 * whether the file exists. Full puts the base folder in front and comes last. AdvSetting has the
 * same folders and formats, and AdvFiles takes its paths from there, so a change to a path has to
 * be made in both.
 */
namespace Pelso.Scene.Adv;

/// <summary>Where the story's fixed files lie, below the folder of all resources.</summary>
public static class AdvPaths
{
    const string Parts = "UI/Adv/Prefab/PrefabParts/";

    public const string MainFolder = Parts + "Main/", EffectFolder = Parts + "Adv_Eff/", EmotionFolder = Parts + "Adv_Emo/";
    public const string TutorialNext = Parts + "Tutorial/Adv_Tutorial_Next.prefab";

    public static string Part(string name) => $"{MainFolder}{name}.prefab";

    public static string Effect(string name) => $"{EffectFolder}{name}.prefab";

    /// <summary>
    /// Two digits at least: 3 gives Adv_Eff_QuarvelBelt_03.prefab in the effect folder.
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
    /// Character 12 with variation 3 gives Card/0012/0012_0003/Card01_0012_0003.png.
    /// </summary>
    public static string Card(int charaId, long variationId) => $"Card/{charaId:D4}/{charaId:D4}_{variationId:D4}/Card01_{charaId:D4}_{variationId:D4}.png";

    public static string Face(int charaId) => $"Symbols/Icon/IconChr/IconChr_{charaId:D4}_01.png";

    public static string AreaLogo(int area) => $"Symbols/Logo/Area/Area01/LogoArea01_{area:D4}.png";

    public static string Full(string path) => PelsoPathGetter.ResourceBasePath + path;
}
