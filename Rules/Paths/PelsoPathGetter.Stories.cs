/*
 * Names the script assets of the stories, all in one folder below ResourceBasePath. Each kind of
 * story has a method that puts its ids in the right order, and all but R01 leave the spelling to
 * Script. Nothing checks whether such a file exists.
 */
namespace Pelso.Utility;

public static partial class PelsoPathGetter
{
    public const string ScenarioDataBasePath = ResourceBasePath + "ScenarioData/";

    public static string GetScenarioDataBasePath() => ScenarioDataBasePath;

    /// <summary>
    /// R01 does not go through Script because its last two fields have two digits: hero 12,
    /// variation 1, an ending and number 3 give AdvR01_0012_0001_02_03.asset.
    /// </summary>
    public static string GetAdvR01Path(long charaId, long advVariationId, bool isEdEp, int num) =>
        $"{ScenarioDataBasePath}AdvR01_{charaId:D4}_{advVariationId:D4}_{(isEdEp ? 2 : 1):D2}_{num:D2}.asset";
    /// <summary>
    /// Kinds without variations pass a fixed 1, which still fills its field in the name.
    /// </summary>
    public static string GetAdvR02Path(long charaGroupId, int num) => Script("R02", charaGroupId, 1, num);
    public static string GetAdvR03Path(long charaId, long advVariationId, int num) => Script("R03", charaId, advVariationId, num);
    public static string GetAdvR04Path(long areaId, int num) => Script("R04", areaId, 1, num);
    public static string GetAdvR05Path(long charaId, int num) => Script("R05", charaId, 1, num);
    public static string GetAdvS01Path(int part, int chapter, int paragraph) => Script("S01", part, chapter, paragraph);
    public static string GetAdvS02Path(long classId, int paragraph) => Script("S02", classId, 1, paragraph);
    public static string GetAdvS03Path(long eventStoryId, int paragraph) => Script("S03", eventStoryId, 1, paragraph);
    public static string GetAdvS04Path(long charaGroupId, int paragraph) => Script("S04", charaGroupId, 1, paragraph);
    public static string GetAdvS05Path(long loginStoryId, int paragraph) => Script("S05", loginStoryId, 1, paragraph);
    public static string GetAdvS06Path(long tutorialStoryId, int paragraph) => Script("S06", tutorialStoryId, 1, paragraph);

    /// <summary>
    /// S01 with 1, 2 and 3 gives AdvS01_0001_0002_0003.asset; larger numbers widen their field.
    /// </summary>
    static string Script(string kind, long owner, long variation, int number) => $"{ScenarioDataBasePath}Adv{kind}_{owner:D4}_{variation:D4}_{number:D4}.asset";
}
