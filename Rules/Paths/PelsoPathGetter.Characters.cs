/*
 * Builds the paths of what shows a character in motion or in a fight: Live2D models, Spine
 * skeletons, battle and film pictures, and the timelines, textures and particles of the
 * transformation. Constants hold the roots, and the getters add padded ids and, for the most part,
 * a file ending. Sequence assets of a single character go through CharaSequences, while the common
 * ones hang below QuarvelEffectCommonPath. Where a path spells out an attribute or rarity by name,
 * Color or Known checks the value first and throws if it is out of range.
 */
using Pelso.Definitions;

namespace Pelso.Utility;

public static partial class PelsoPathGetter
{
    public const string Live2DBasePath = ResourceBasePath + "Live2D/";
    public const string SpineBasePath = ResourceBasePath + "Spine/";
    public const string SpineEffectBasePath = SpineBasePath + "Effect/";
    public const string SpineStagingBackgroundBasePath = SpineBasePath + "StagingBackground/";
    /// <summary>
    /// Has no slash at its end, unlike the Live2D and Spine roots, so whatever is appended must
    /// begin with one.
    /// </summary>
    public const string QuarvelEffectBasePath = ResourceBasePath + "QuarvelEffect";
    /// <summary>
    /// Rests on ExternalBasePath, so the sequences do not move along when ResourceBasePath changes.
    /// </summary>
    public const string QuarvelEffectExternalPath = ExternalBasePath + "QuarvelSequences/Quarvel/QUARVEL_Sequences";
    public const string QuarvelEffectCommonPath = QuarvelEffectExternalPath + "/Common";
    public const string QuarvelEffectCommonTimelinePath = QuarvelEffectCommonPath + "/Timeline";

    /// <summary>
    /// Returns the constant as it is. Other assemblies copy a constant when they are compiled,
    /// whereas a call like this reads the value of the assembly that is loaded.
    /// </summary>
    public static string GetLive2DBasePath() => Live2DBasePath;
    public static string GetSpineEffectBasePath() => SpineEffectBasePath;
    public static string GetSpineStagingBackgroundBasePath() => SpineStagingBackgroundBasePath;
    public static string GetQuarvelEffectBasePath() => QuarvelEffectBasePath;

    public static string GetCostumeLive2DDirectoryPath(long charaId, long live2DVariationId) =>
        $"{Live2DBasePath}Live2D_{charaId:D4}_{live2DVariationId:D4}_01/";
    /// <summary>
    /// Folder and file share one name, so both must change together. The path carries no file
    /// ending.
    /// </summary>
    public static string GetCostumeLive2DLoadPath(long charaId, long live2DVariationId) =>
        $"{GetCostumeLive2DDirectoryPath(charaId, live2DVariationId)}Live2D_{charaId:D4}_{live2DVariationId:D4}_01";
    /// <summary>
    /// A suit has the fixed number 9001 where a costume has its variation, followed by the suit in
    /// two digits. Character 12 in suit 1 gives Live2D_0012_9001_01, the same folder as costume
    /// variation 9001.
    /// </summary>
    public static string GetSuitLive2DDirectoryPath(long charaId, long suitId) => $"{Live2DBasePath}Live2D_{charaId:D4}_9001_{suitId:D2}/";
    public static string GetSuitLive2DLoadPath(long charaId, long suitId) =>
        $"{GetSuitLive2DDirectoryPath(charaId, suitId)}Live2D_{charaId:D4}_9001_{suitId:D2}";
    /// <summary>
    /// Numbered like the suit models, but kept apart by the subfolder and the prefix BtlLive2D.
    /// </summary>
    public static string GetBattleLevelLive2DDirectoryPath(long charaId, long suitId) => $"{Live2DBasePath}BtlLive2D/BtlLive2D_{charaId:D4}_9001_{suitId:D2}/";
    public static string GetBattleLevelLive2DLoadPath(long charaId, long suitId) =>
        $"{GetBattleLevelLive2DDirectoryPath(charaId, suitId)}BtlLive2D_{charaId:D4}_9001_{suitId:D2}";
    /// <summary>
    /// Adds the ending to the load path, so the two cannot drift apart.
    /// </summary>
    public static string GetBattleLevelLive2DPrefabPath(long charaId, long suitId) => $"{GetBattleLevelLive2DLoadPath(charaId, suitId)}.prefab";

    /// <summary>
    /// The variation takes four digits here, while the suit in GetSpineSd02Path takes two; the ids
    /// also name the folders.
    /// </summary>
    public static string GetSpineSd01Path(long charaId, long sdVariationId) =>
        $"{SpineBasePath}SD01/{charaId:D4}/{sdVariationId:D4}/SD01_{charaId:D4}_{sdVariationId:D4}_SkeletonData.asset";
    public static string GetSpineSd02Path(long charaId, long suitId) =>
        $"{SpineBasePath}SD02/{charaId:D4}/{suitId:D2}/SD02_{charaId:D4}_{suitId:D2}_SkeletonData.asset";

    /// <summary>The hero in the suit, striking at the viewer.</summary>
    public static string GetHeroCutInPath(CChara chara) => $"{BattlePictures}CutIn_{(int)chara:D4}.png";

    /// <summary>The same in the air, seen from below, for the blow that ends a fight.</summary>
    public static string GetHeroFinisherPath(CChara chara) => $"{BattlePictures}Finisher_{(int)chara:D4}.png";

    /// <summary>
    /// Fifty card ids share a file, and files count from 1: ids 0 to 49 lead to 001, 50 to 002 and
    /// 149 to 003.
    /// </summary>
    public static string GetQuarvelEffectCardDataPath(long cardId) => $"{QuarvelEffectBasePath}/CardData/QuarvelEffect_{cardId / 50 + 1:D3}.txt";
    /// <summary>
    /// The character has three digits in these text files, not the four that pictures and timelines
    /// use.
    /// </summary>
    public static string GetQuarvelEffectEyeSettingPath(CChara chara) => $"{QuarvelEffectBasePath}/EyeSetting/EyeSetting_{(int)chara:D3}.txt";
    public static string GetQuarvelEffectCharaColorPath(CChara chara) => $"{QuarvelEffectBasePath}/CharaColorCode/CharaColorCode_{(int)chara:D3}.txt";
    /// <summary>
    /// The character appears in two widths: number 5 gives the folder C005 and the file name
    /// TL_Quarvel_0005.
    /// </summary>
    public static string GetQuarvelEffectStartTimelineSSR(CChara chara, int variation, int type) =>
        $"{CharaSequences(chara)}/TL_Quarvel_{(int)chara:D4}_{variation:D4}_Start_{type:D3}.playable";
    /// <summary>
    /// The common timelines hold 0000 in place of a character, and the rarity's number in place of
    /// the variation.
    /// </summary>
    public static string GetQuarvelEffectStartTimeline(CCardRarity cardRarity, int type) =>
        $"{QuarvelEffectCommonTimelinePath}/TL_Quarvel_0000_{(int)cardRarity:D4}_Start_{type:D3}.playable";
    /// <summary>
    /// There are just two sets of endings: SSR uses the fixed number 0003 and any other rarity
    /// 0000, so the enum's own number is not used as it is at the start.
    /// </summary>
    public static string GetQuarvelEffectEndTimeline(CCardRarity cardRarity, int type) =>
        $"{QuarvelEffectCommonTimelinePath}/TL_Quarvel_0000_{(cardRarity == CCardRarity.SSR ? 3 : 0):D4}_End_{type:D3}.playable";
    /// <summary>
    /// Only the tail of a path: it begins with a slash and has no root, so it has to follow a
    /// folder path that does not end in one.
    /// </summary>
    public static string GetQuarvelEffectLive2DAnimationForward(int type) => $"/trans/emo/t_e{type:D3}_forward.anim";
    public static string GetQuarvelEffectLive2DAnimationBackward(int type) => $"/trans/emo/t_e{type:D3}_backward.anim";
    /// <summary>
    /// The file name goes in unchanged and must come without its ending.
    /// </summary>
    public static string GetQuarvelEffectEyeTexturePath(CChara chara, string fileName) => $"{CharaSequences(chara)}/Textures/{fileName}.png";
    public static string GetQuarvelEffectShadowTexturePath(CChara chara, int variation, int pattern) =>
        $"{CharaSequences(chara)}/Textures/CharaVFX_Shadow_{(int)chara:D4}_{variation:D4}_{pattern:D2}.png";
    public static string GetQuarvelEffectSuitTexturePath(CChara chara) => $"{CharaSequences(chara)}/Textures/CharaVFX_Suit_{(int)chara:D4}.png";

    /// <summary>An enemy in the film before its fight.</summary>
    public static string GetFilmEnemyTexturePath(long enemy, string moment) => $"{ResourceBasePath}Movies/Enemies/{moment}_{enemy:D4}.png";

    /// <summary>The hero in the air, with the weapon raised.</summary>
    public static string GetRaisedTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Raised_{(int)chara:D4}.png";

    /// <summary>The hero over a wide step, when the name is called.</summary>
    public static string GetNamedTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Named_{(int)chara:D4}.png";

    /// <summary>The hero who comes at us through the air, with the weapon ahead.</summary>
    public static string GetCallingTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Calling_{(int)chara:D4}.png";

    /// <summary>The hero at the end of the blow, from head to foot.</summary>
    public static string GetThroughTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Through_{(int)chara:D4}.png";

    /// <summary>The hero in a door that has burst open, and out of it on the way to us.</summary>
    public static string GetLeavingTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Leaving_{(int)chara:D4}.png";
    public static string GetBurstingTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Bursting_{(int)chara:D4}.png";

    /// <summary>What belongs to the hero alone, and the film of the change into the suit.</summary>
    public static string GetPrideTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Pride_{(int)chara:D4}.png";
    public static string GetChangeTemplatePath(CChara chara) => $"{ResourceBasePath}Movies/Change_{(int)chara:D4}.prefab";

    public static string GetQuarvelEffectGlanceTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Glance_{(int)chara:D4}.png";
    public static string GetQuarvelEffectNameTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Name_{(int)chara:D4}.png";
    public static string GetQuarvelEffectWorldTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Worlds/World_{(int)chara:D4}.png";
    public static string GetQuarvelEffectOpenWorldTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Worlds/OpenWorld_{(int)chara:D4}.png";

    /// <summary>The hero from head to foot before a light.</summary>
    public static string GetQuarvelEffectBacklitTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Backlit_{(int)chara:D4}.png";

    /// <summary>The hero with the weapon thrust to the right.</summary>
    public static string GetStrikeTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Strike_{(int)chara:D4}.png";

    /// <summary>Two pairs of eyes, one below the other: narrowed and wide open.</summary>
    public static string GetGazeTexturePath(CChara chara) => $"{ResourceBasePath}Movies/Heroes/Gaze_{(int)chara:D4}.png";

    /// <summary>
    /// The number has three digits after the C, as in the folder name, and not four as in the
    /// shadow and suit textures.
    /// </summary>
    public static string GetQuarvelEffectTorixMarkTexturePath(CChara chara) => $"{CharaSequences(chara)}/Textures/TorixLogo_C{(int)chara:D3}.png";
    /// <summary>
    /// The attribute appears twice, as a two-digit number and by name, and the rarity by name.
    /// Renaming a member of either enum therefore changes the path.
    /// </summary>
    public static string GetQuarvelEffectParticlePath(CCardRarity rarity, CAttributeType attributeType) =>
        $"{QuarvelEffectCommonPath}/Prefabs/BG_TriParticles_{(int)attributeType:D2}_{Color(attributeType)}_{Known(rarity)}.prefab";
    public static string GetQuarvelEffectLensFlarePath(CAttributeType attributeType) => $"{QuarvelEffectCommonPath}/etc/LensFlare_{Color(attributeType)}.asset";

    /// <summary>
    /// As a constant it can only be joined from other constant strings.
    /// </summary>
    const string BattlePictures = $"{ResourceBasePath}UI/Scene/StandardBattle/Img/";

    /// <summary>
    /// Returns no slash at the end; callers begin their part with one.
    /// </summary>
    static string CharaSequences(CChara chara) => $"{QuarvelEffectExternalPath}/C{(int)chara:D3}";

    /// <summary>
    /// Hands back the value itself so that the check can stand inside the path. It compares
    /// numbers, so it relies on the order of the enum: a member placed between Red and Green would
    /// pass.
    /// </summary>
    static CAttributeType Color(CAttributeType attributeType) =>
        attributeType is >= CAttributeType.Red and <= CAttributeType.Green ? attributeType
            : throw new NotImplementedException($"No transformation effect for the attribute {attributeType}.");

    /// <summary>
    /// The same kind of check for R to SSR. Without it, a number that has no member would be
    /// written into the path as digits.
    /// </summary>
    static CCardRarity Known(CCardRarity rarity) =>
        rarity is >= CCardRarity.R and <= CCardRarity.SSR ? rarity
            : throw new NotImplementedException($"No transformation effect for the rarity {rarity}.");
}
