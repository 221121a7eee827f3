/*
 * Builds the paths of icons for skills, ranks, characters, items, exchanges, places and research.
 * Where a getter has both an int and an enum form, the enum form casts and hands over, so the
 * pattern of the file name is kept in one place. The phone icons lie below SnsBasePath, the others
 * below IconBasePath.
 */
using Pelso.Definitions;

namespace Pelso.Utility;

public static partial class PelsoPathGetter
{
    public const string IconBasePath = SymbolsBasePath + "Icon/";

    /// <summary>
    /// Effect and condition together choose the picture: effect 7 under condition 2 gives
    /// Chaoskill_Icon_0007_02.png.
    /// </summary>
    public static string GetChaoskillIconParh(int chaoskillEffectType, long conditionId) =>
        $"{IconBasePath}Chaoskill/Icon/Chaoskill_Icon_{chaoskillEffectType:D4}_{conditionId:D2}.png";
    public static string GetChaoskillIconPath(CChaoskillEffectType chaoskillEffectType, long conditionId) =>
        GetChaoskillIconParh((int)chaoskillEffectType, conditionId);
    public static string GetChaoskillFramePath(int chaoskillRarity) => $"{IconBasePath}Chaoskill/Frame/Chaoskill_Frame_{chaoskillRarity:D2}.png";
    public static string GetChaoskillFramePath(CChaoskillRarity chaoskillRarity) => GetChaoskillFramePath((int)chaoskillRarity);
    public static string GetIconChaostoneRankPath(int chaostoneRank) => $"{IconBasePath}ChaostoneRank/IconChaostoneRank_{chaostoneRank:D2}.png";
    public static string GetIconChaostoneRankPath(CChaostoneRank chaostoneRank) => GetIconChaostoneRankPath((int)chaostoneRank);

    /// <summary>
    /// Only the character varies; the closing 01 is fixed, as is 0001 in the SD and phone icons.
    /// </summary>
    public static string GetIconChrPath(long charaId) => $"{IconBasePath}IconChr/IconChr_{charaId:D4}_01.png";
    public static string GetSDIcon01Path(long charaId) => $"{IconBasePath}SdIcon/SdIcon01_{charaId:D4}_0001.png";
    public static string GetIconTorixPath(long charaId) => $"{IconBasePath}IconTorix/IconTorix_{charaId:D4}_01.png";
    public static string GetCostumeDearnessIconPath(long charaId, long dearnessIconVariationId) =>
        $"{IconBasePath}Costume/IconCostume_{charaId:D4}_{dearnessIconVariationId:D4}.png";
    /// <summary>
    /// Characters use IconSns01 and classes IconSns02, so a character and a class with the same
    /// number get different files.
    /// </summary>
    public static string GetCharaIconTorixPhonePath(long charaId) => $"{SnsBasePath}SnsIcon/IconSns01/IconSns01_{charaId:D4}_0001.png";
    public static string GetClassIconTorixPhonePath(long classId) => $"{SnsBasePath}SnsIcon/IconSns02/IconSns02_{classId:D4}_0001.png";

    /// <summary>
    /// The reward type comes before the variation, so types can number their variations
    /// independently: type 4 with variation 12 gives Item01_0004_0012.png.
    /// </summary>
    public static string GetItemIconPath(int commonRewardType, long itemImgVariationId) =>
        $"{IconBasePath}Item/Item01_{commonRewardType:D4}_{itemImgVariationId:D4}.png";
    public static string GetItemIconPath(CCommonRewardType commonRewardType, long itemImgVariationId) =>
        GetItemIconPath((int)commonRewardType, itemImgVariationId);
    /// <summary>
    /// Takes the same two numbers as the item icon, but leads to a folder and prefix of its own.
    /// </summary>
    public static string GetGashaItemIconPath(int commonRewardType, long itemImgVariationId) =>
        $"{IconBasePath}GashaItem/GashaItem_{commonRewardType:D4}_{itemImgVariationId:D4}.png";
    public static string GetGashaItemIconPath(CCommonRewardType commonRewardType, long itemImgVariationId) =>
        GetGashaItemIconPath((int)commonRewardType, itemImgVariationId);
    /// <summary>
    /// There is no int form here, so the cast is made in place.
    /// </summary>
    public static string GetIconExchangePath(CCommonRewardType commonRewardType, long exchangeImgVariationId) =>
        $"{IconBasePath}Exchange/IconExchange_{(int)commonRewardType:D4}_{exchangeImgVariationId:D4}.png";
    /// <summary>
    /// Fixes the type to Sticker, which leaves only the variation to choose.
    /// </summary>
    public static string GetIconExchangeStickerPath(long exchangeStickerImgVariationId) =>
        GetIconExchangePath(CCommonRewardType.Sticker, exchangeStickerImgVariationId);
    /// <summary>
    /// Always variation 1 of DiamondFree. The number of that enum member is part of the file name,
    /// so renumbering it would move this path and the gasha one.
    /// </summary>
    public static string GetDiamondIconPath() => GetItemIconPath(CCommonRewardType.DiamondFree, 1);
    public static string GetDiamondGashaIconPath() => GetGashaItemIconPath(CCommonRewardType.DiamondFree, 1);

    public static string GetIconPlacePath(long researchPlaceId) => $"{IconBasePath}IconPlace/IconPlace_{researchPlaceId:D4}.png";
    public static string GetIconResearchRequestPath(int researchRequestDifficulty) =>
        $"{IconBasePath}IconResearchRequest/IconResearchRequest_{researchRequestDifficulty:D4}.png";
    /// <summary>
    /// The effect type has four digits here, while the section in the frame's name has two.
    /// </summary>
    public static string GetResearchPartSkillIconPath(int researchPartSkillEffectType) =>
        $"{IconBasePath}ResearchPartSkill/Icon/ResearchPartSkill_Icon_{researchPartSkillEffectType:D4}.png";
    public static string GetResearchPartSkillIconPath(CResearchPartSkillEffectType researchPartSkillEffectType) =>
        GetResearchPartSkillIconPath((int)researchPartSkillEffectType);
    public static string GetResearchPartSkillFramePath(int researchPartSkillEffectSection) =>
        $"{IconBasePath}ResearchPartSkill/Frame/ResearchPartSkill_Frame_{researchPartSkillEffectSection:D2}.png";
    /// <summary>
    /// The number of the value category is what the frame's name calls its section.
    /// </summary>
    public static string GetResearchPartSkillFramePath(CResearchPartSkillEffectValueCategory researchPartSkillEffectSection) =>
        GetResearchPartSkillFramePath((int)researchPartSkillEffectSection);
}
