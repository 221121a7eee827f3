/*
 * Pins the exact asset paths that PelsoPathGetter builds from ids, colours, rarities and names.
 * Paths pairs each built path with the literal one expected, and the theory compares them row by
 * row. The getters run while the table is being built, so one that throws would break the whole
 * table; throwing cases therefore have their own test.
 */
using Pelso.Definitions;
using Pelso.Utility;

namespace Pelso.Rules.Tests;

public class AssetPathTests
{
    /// <summary>
    /// Card numbers are padded to four digits but not cut: 12 becomes 0012, and 12345 stays. Bg02
    /// animations lie in a folder named after the asset without its last part. Effect card data
    /// comes in groups of 50, so 49 falls in 001 and 50 in 002. CRI output is in lower case and
    /// loses .bytes; a source outside the CRI folder keeps just its file name under cri/.
    /// </summary>
    public static TheoryData<string, string> Paths => new()
    {
        { PelsoPathGetter.GetCard01Path(12, 3), "Application/Resource/Card/0012/0012_0003/Card01_0012_0003.png" },
        { PelsoPathGetter.GetCardDirectoryPath(12345, 3), "Application/Resource/Card/12345/12345_0003/" },
        { PelsoPathGetter.GetChaostone01Path(1, 2, CAttributeType.Green), "Application/Resource/Chaostone/0001/0001_0002/Chaostone01_0001_0002_04.png" },
        { PelsoPathGetter.GetChaostone07PrefabPath(1, 2), "Application/Resource/Chaostone/0001/0001_0002/Chaostone07_0001_0002/Chaostone07_0001_0002.prefab" },
        { PelsoPathGetter.GetBg02AnimPath("Bg02Anim_0001_01_01_02"),
            "Application/Resource/BG/Bg02Anim/Bg02Anim_0001_01_01/Prefab/Bg02Anim_0001_01_01_02.prefab" },
        { PelsoPathGetter.GetCarousel02Path(7, 5), "Application/Resource/Carousel/Carousel02/Carousel02_0007_05.png" },
        { PelsoPathGetter.GetPanelStory01_02Path(1, 2), "Application/Resource/PanelStory/PanelStory01_02/PanelStory01_02_0001_0002.png" },
        { PelsoPathGetter.GetDiamondIconPath(), "Application/Resource/Symbols/Icon/Item/Item01_0001_0001.png" },
        { PelsoPathGetter.GetSpineSd02Path(3, 1), "Application/Resource/Spine/SD02/0003/01/SD02_0003_01_SkeletonData.asset" },
        { PelsoPathGetter.GetBattleLevelLive2DPrefabPath(3, 1), "Application/Resource/Live2D/BtlLive2D/BtlLive2D_0003_9001_01/BtlLive2D_0003_9001_01.prefab" },
        { PelsoPathGetter.GetAdvR01Path(3, 2, isEdEp: true, 1), "Application/Resource/ScenarioData/AdvR01_0003_0002_02_01.asset" },
        { PelsoPathGetter.GetAdvR04Path(6, 2), "Application/Resource/ScenarioData/AdvR04_0006_0001_0002.asset" },
        { PelsoPathGetter.GetStringTablePath(StringCategory.UITitle), "Application/Resource/StringTables/UITitle.asset" },
        { PelsoPathGetter.GetQuarvelEffectCardDataPath(49), "Application/Resource/QuarvelEffect/CardData/QuarvelEffect_001.txt" },
        { PelsoPathGetter.GetQuarvelEffectCardDataPath(50), "Application/Resource/QuarvelEffect/CardData/QuarvelEffect_002.txt" },
        { PelsoPathGetter.GetQuarvelEffectEndTimeline(CCardRarity.SR, 2),
            PelsoPathGetter.QuarvelEffectCommonTimelinePath + "/TL_Quarvel_0000_0000_End_002.playable" },
        { PelsoPathGetter.GetQuarvelEffectEndTimeline(CCardRarity.SSR, 2),
            PelsoPathGetter.QuarvelEffectCommonTimelinePath + "/TL_Quarvel_0000_0003_End_002.playable" },
        { PelsoPathGetter.GetQuarvelEffectParticlePath(CCardRarity.SSR, CAttributeType.Yellow),
            PelsoPathGetter.QuarvelEffectCommonPath + "/Prefabs/BG_TriParticles_03_Yellow_SSR.prefab" },
        { PelsoPathGetter.GetCriOutputRelativePath("Application/Resource/CRI/Voice/Voice01_0001_0003.acb.bytes"), "cri/voice/voice01_0001_0003.acb" },
        { PelsoPathGetter.GetCriOutputRelativePath("application/resource/cri/bgm/BGM01.awb.bytes"), "cri/bgm/bgm01.awb" },
        { PelsoPathGetter.GetCriOutputRelativePath("Elsewhere/Loose.acb.bytes"), "cri/loose.acb" },
    };

    /// <summary>
    /// Rows hold the built path first and the expected one second, the reverse of the order
    /// Assert.Equal takes.
    /// </summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void An_asset_is_found_by_its_exact_path(string path, string expected) => Assert.Equal(expected, path);

    /// <summary>
    /// The colour Non and the rarity 0 have no effect asset, and the getters throw instead of
    /// returning a path that leads nowhere. A Bg02 name with too few parts to derive its folder
    /// from throws ArgumentOutOfRangeException.
    /// </summary>
    [Fact]
    public void An_effect_exists_only_for_known_colours_and_rarities()
    {
        Assert.Throws<NotImplementedException>(() => PelsoPathGetter.GetQuarvelEffectLensFlarePath(CAttributeType.Non));
        Assert.Throws<NotImplementedException>(() => PelsoPathGetter.GetQuarvelEffectParticlePath(0, CAttributeType.Red));
        Assert.Throws<ArgumentOutOfRangeException>(() => PelsoPathGetter.GetBg02AnimPath("Bg02Anim_0001"));
    }
}
