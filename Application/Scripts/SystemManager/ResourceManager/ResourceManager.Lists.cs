/*
 * Spells out, as fixed paths, what single screens and the tutorial use. The lists are put together
 * from the path getters and from the small helpers at the end, which join folder, name and
 * extension. They are static initialisers that run once with the class, so they cannot depend on
 * the player, and an exception in one of them would make all of ResourceManager unusable. The sets
 * may overlap: HomeBanner, for one, stands in both SystemResources and HomeTopResources.
 */
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.SystemManager;

/// <summary>What screens need before anything is known of the player: assets to have in memory early, and sets to download.</summary>
public sealed partial class ResourceManager
{
    /// <summary>
    /// This and the folders below end with a slash, because names are simply appended to them.
    /// </summary>
    const string Scenes = UIBasePath + "Scene/";
    const string CommonPrefabs = UICommonBasePath + "Prefab/";
    const string Icons = CommonPrefabs + "Icon/";
    const string Carousels = CommonPrefabs + "Dialog_Carousel/";
    const string DialogFrames = SystemBasePath + "Dialog/Prefab/DialogFrame/";
    const string StoryParts = UIBasePath + "Adv/Prefab/PrefabParts/";

    /// <summary>The pictures of films, which draws and battles show too.</summary>
    const string Films = ResourceBasePath + "Movies/";

    const string HomeBanner = BannerBasePath + "Banner02/Banner02_0003_0001.png";
    /// <summary>
    /// Lies outside the range of the loops over characters, so the guide has to be named separately
    /// wherever it is needed. NowLoadingController holds the same number in a constant of its own.
    /// </summary>
    const int GuideCharaId = 1001;
    /// <summary>
    /// Loops run from 1 to this number, and those with HeroCount + 1 take in the seventeenth
    /// character too.
    /// </summary>
    const int HeroCount = 16;

    internal static readonly IReadOnlyList<string> BasicPreloadTargets =
    [
        .. In(FontBasePath, "FOT-RodinNTLGPro-B SDF.asset", "FOT-RodinNTLGPro-DB SDF.asset", "FOT-RodinNTLGPro-UB SDF.asset",
            "FOT-MatissePro-B SDF.asset", "DelaGothicOne-Regular SDF.asset"),
        SystemBasePath + "Scene/Prefab/SceneRoot.prefab",
        .. Prefabs(DialogFrames + "PrefabParts/", "Dialog_BottomBtn", "Dialog_BottomBtn_Green", "Dialog_TopBtn"),
        .. Prefabs(DialogFrames, "DialogFrame_S", "DialogFrame_M", "DialogFrame_L", "DialogFrame_W", "DialogFrame_EX", "DialogFrame_EX_NoTitle",
            "DialogFrame_EX_NoFold", "DialogFrame_EX_NoTitle_NoFold", "DialogFrame_PopUp", "DialogFrame_Top", "DialogFrame_Carousel"),
        UICommonBasePath + "Atlas/CommonUI.prefab",
        .. Prefabs(Icons, "Icon_Chaostone", "Icon_Card01", "Icon_Item"),
        .. Prefabs(CommonPrefabs + "Dialog_Text/", "Dialog_TextS", "Dialog_TextM"),
        .. Prefabs(StoryParts + "Main/", "Adv_TextBox", "Adv_Menu", "Adv_TapArea", "Adv_ChoiceCtrl", "Adv_Filter", "ResearchAdv_TextBox",
            "ResearchAdv_Menu", "Adv_Bg02", "Adv_Continued", "Adv_StandChr", "Adv_SubChr", "Adv_Live2DChr"),
        StoryParts + "Adv_Eff/Adv_Eff_Monologue.prefab",
        ScenarioDataBasePath + "Master.asset",
    ];

    /// <summary>
    /// Six scenes and the two files of the guide's model. None of them is in BasicPreloadTargets,
    /// so the two sets can be used together without doubles.
    /// </summary>
    internal static readonly IReadOnlyList<string> HighSpecPreloadTargets =
    [
        SceneOf("ResearchDeck"), SceneOf("StandardBattle"), SceneOf("StorySelect"), SceneOf("Research"), SceneOf("StoryAdv"), SceneOf("Home"),
        .. ModelOf(GuideCharaId),
    ];

    /// <summary>
    /// Holds two of the three shared Live2D assets; the third, Live2dHeightAsset.asset, is in
    /// HomeTopResources. Banks makes two files of each name, so the three names under
    /// CriBGMBasePath stand for six paths.
    /// </summary>
    internal static IReadOnlyList<string> SystemResources { get; } =
    [
        SceneOf("Header"), SceneOf("StorageMenu"), HomeBanner,
        .. Prefabs(CommonPrefabs + "Dialog_Text/", "Dialog_TextS", "Dialog_TextM", "Dialog_TextL", "Dialog_TextW", "Dialog_TextEX", "Dialog_TextEx_NoTitle"),
        .. Prefabs(CommonPrefabs + "Dialog_PopUp/", "Dialog_PopUpItem", "Dialog_PopUpChaoskill", "Dialog_PopUpSupportSkill", "Dialog_PopUpResearchSkill"),
        CommonPrefabs + "Dialog_Top/Dialog_Top.prefab", SceneOf("Shop"),
        .. Prefabs(Scenes + "Tutorial/Prefab/PrefabParts/", "Tutorial_SDChr_L", "Tutorial_SDChr_R", "TutorialBg"),
        .. In(Live2DBasePath, "Live2dPartsData.asset", "Live2dFaceAsset.asset"),
        GetSpineSd01Path(GuideCharaId, 1),
        .. Banks(CriBGMBasePath, "Sound02_0001", "Sound02_0002", "Sound02_0101"),
        .. Banks(CriSEBasePath, "Sound01_0001_0001", "Sound01_0001_0101"),
        .. VoicesOf(GuideCharaId, 101), GetVoice05ACBPath(1), GetVoice05AWBPath(1),
        SceneOf("StoryAdv"),
        .. Prefabs(StoryParts + "Main/", "Adv_TextBox", "Adv_Menu", "Adv_TapArea", "Adv_ChoiceCtrl", "Adv_Filter"),
        StoryParts + "Adv_Eff/Adv_Eff_Monologue.prefab", StoryParts + "Tutorial/Adv_Tutorial_Next.prefab",
        CommonPrefabs + "Dialog/Dialog_RewardGet.prefab",
        GetItemIconPath(1, 1), GetItemIconPath(2, 1), GetItemIconPath(11, 26),
        CriMovieBasePath + "Movie01_0001.usm.bytes",
    ];

    /// <summary>
    /// In VoicesOf(1, 1, 2) the first number is the character and the others are voices, which
    /// gives four files of character 1.
    /// </summary>
    internal static IReadOnlyList<string> HomeTopResources { get; } =
    [
        SceneOf("Home"), HomeBanner, StoryParts + "Main/Adv_Bg02.prefab", GetBg02Path("Bg02_0003_01_01_01"), .. ModelOf(1),
        Live2DBasePath + "Live2dHeightAsset.asset", .. VoicesOf(1, 1, 2),
    ];

    /// <summary>
    /// The backgrounds run from 1 to 10, and the profile pictures from TorixProfile_0001.png to
    /// TorixProfile_0017.png.
    /// </summary>
    internal static IReadOnlyList<string> GashaTopResources { get; } =
    [
        Scenes + "Gasha/Prefab/GashaTop.prefab", GetBanner01Path("Banner01_0006_0002"), GetLogoGashaPath(2), .. Each(10, n => GetGashaBgPath(1, n)),
        Scenes + "Gasha/Prefab/PrefabParts/Dialog/Dialog_TorixProfile.prefab",
        .. Each(HeroCount + 1, n => $"{Scenes}Gasha/Img/TorixProfile/TorixProfile_{n:D4}.png"), .. Each(5, n => GetLogoClass01Path(n)),
    ];

    /// <summary>
    /// Eight parts in two forms each give sixteen door and counter pictures; DoorOpen with Night
    /// becomes DoorOpenNight.png. The cast relies on the values of CChara being the characters'
    /// numbers, 1 to 17.
    /// </summary>
    internal static IReadOnlyList<string> GashaIngameResources { get; } =
    [
        Scenes + "Gasha/Prefab/GashaResult.prefab",
        .. from part in (string[])["CounterBlur", "Counter", "CounterPen", "DoorOpen", "DoorPivot", "DoorWide", "DoorPan01", "DoorPan02"]
           from time in (string[])["", "Night"]
           select $"{Scenes}Gasha/Img/Door/{part}{time}.png",
        .. Each(HeroCount + 1, n => GetQuarvelEffectTorixMarkTexturePath((CChara)n)),
    ];

    /// <summary>
    /// These are folders, so they belong in the directory methods and not among file paths. Heroes
    /// and Worlds lie under Films, which the title download takes whole.
    /// </summary>
    internal static IReadOnlyList<string> GashaIngameDirectories { get; } = [Scenes + "Gasha/Img/IconGasha", Films + "Heroes", Films + "Worlds"];

    internal static IReadOnlyList<string> TutorialCardResources { get; } = CardsOfTutorial();

    /// <summary>
    /// Areas 1 and 7 bring only their selected picture. Each(5, n =&gt; n + 1) yields areas 2 to 6,
    /// which bring three logos as well: four paths each, twenty together.
    /// </summary>
    internal static IReadOnlyList<string> ResearchDeckResources { get; } =
    [
        SceneOf("ResearchDeck"), GetResearchDeckSelectedArea(1),
        .. Each(5, n => n + 1)
        .SelectMany(area => new[] { GetResearchDeckSelectedArea(area), GetLogoArea01Path(area), GetLogoArea02Path(area), GetLogoArea03Path(area) }),
        GetResearchDeckSelectedArea(7), .. Each(6, GetIconResearchRequestPath), .. Each(HeroCount + 1, n => GetPanelStory02_01Path(n)),
        .. Each(5, n => GetCard02Path(n, 2)), GetChaostone01Path(1, 1, CAttributeType.Non), .. ModelOf(1),
        Scenes + "ResearchDeck/Prefab/Dialog/Dialog_ListCard01.prefab",
    ];

    /// <summary>
    /// Each(4, n =&gt; n + 4) yields places 5 to 8, and the four background numbers are padded to
    /// names such as Bg02_0015_01_01_01.
    /// </summary>
    internal static IReadOnlyList<string> ResearchIngameResources { get; } =
    [
        SceneOf("Research"), GetLogoArea03Path(2), GetIconChrPath(GuideCharaId), LogoBasePath + "Rest/LogoRest01_0001.png",
        .. new[] { 15, 16, 19, 65 }.Select(n => GetBg02Path($"Bg02_{n:D4}_01_01_01")), .. Each(4, n => GetIconPlacePath(n + 4)),
        Scenes + "Research/Prefab/PrefabParts/Main/Research_Area/Research_SdIcon.prefab", .. Prefabs(Icons, "Icon_Card01", "Icon_Card01_NoRarity"),
        .. Each(2, GetChaoskillFramePath), .. Each(6, GetIconResearchRequestPath), .. Prefabs(Carousels, "Dialog_HelpCarousel", "Dialog_NewsCarousel"),
        DialogFrames + "DialogFrame_Carousel.prefab", GetAreaResearchBtnPath((CResearchArea)2),
        .. Prefabs(StoryParts + "Main/", "ResearchAdv_Menu", "ResearchAdv_TextBox"),
    ];

    /// <summary>
    /// Where Each gets a getter by name, the counter itself is the argument: the rank icons are
    /// asked for with 1 to 16, the part skill frames with 1 to 3.
    /// </summary>
    internal static IReadOnlyList<string> ResearchResultResources { get; } =
    [
        SceneOf("ResearchResult"), Icons + "Icon_Chaostone.prefab", .. Prefabs(CommonPrefabs + "SkillPanel/", "Panel03_Chaoskill", "Panel03_ResearchSkill"),
        Icons + "Icon_Item.prefab", .. Each(16, GetIconChaostoneRankPath), .. Each(2, GetChaoskillFramePath), GetChaoskillIconParh(1, 1),
        .. Each(3, GetResearchPartSkillFramePath), GetResearchPartSkillIconPath(2), GetResearchPartSkillIconPath(5), .. Each(5, n => GetLogoClass01Path(n)),
        Carousels + "Dialog_HelpCarousel.prefab", DialogFrames + "DialogFrame_Carousel.prefab", Carousels + "Dialog_NewsCarousel.prefab",
    ];

    internal static IReadOnlyList<string> TitleTopSceneResources { get; } =
    [
        SceneOf("Title"), LogoBasePath + "Company/LogoCompany_0002.png",
        .. Prefabs(Scenes + "Title/Prefab/PrefabParts/Dialog/", "Dialog_TitleMenu", "Dialog_DeleteUserData", "Dialog_TermsOfService", "Dialog_ATT",
            "Dialog_UserRegistration", "Dialog_UserRegistrationConfirm"),
        CommonPrefabs + "Dialog_WebView/Dialog_WebView_W.prefab", CommonPrefabs + "Dialog/HelpSupport/Dialog_Other.prefab",
    ];

    /// <summary>
    /// One scene, five logos and two pictures for each of the sixteen heroes make 38 paths.
    /// GetDownloadDeckProgressTitleDownloadScene turns them into a deck of their own, apart from
    /// the large title download.
    /// </summary>
    internal static IReadOnlyList<string> TitleDownloadSceneResources { get; } =
    [
        SceneOf("TitleDownload"), .. Each(5, n => GetLogoClass01Path(n)),
        .. Each(HeroCount, n => n).SelectMany(n => new[] { GetIconTorixPath(n), GetTitleDownloadBg($"TitleDownloadBg_{n:D4}_01") }),
    ];

    /// <summary>
    /// Settles first which pairs of character and picture count, and derives the card paths from
    /// them. Sixteen times four, less (9, 3) and plus (17, 3), is 64 cards again.
    /// </summary>
    static IReadOnlyList<string> CardsOfTutorial()
    {
        // The seventeenth character's only card takes the place of the ninth's third.
        var cards =
            (from chara in Enumerable.Range(1, HeroCount) from picture in Enumerable.Range(1, 4) where (chara, picture) != (9, 3) select (chara, picture))
            .Append((chara: HeroCount + 1, picture: 3)).ToList();
        // Each card gives its Card01, Card05 and Card06 path, 192 in all. Card02 comes only for
        // picture 2 of characters 1 to 5, the same five that ResearchDeckResources names. Two
        // voices of two files for seventeen characters add 68, so the list has 265 paths.
        return
        [
            .. cards.SelectMany(c => c is { chara: <= 5, picture: 2 }
                ? new[] { GetCard01Path(c.chara, c.picture), GetCard02Path(c.chara, c.picture) }
                : [GetCard01Path(c.chara, c.picture)]),
            .. cards.Select(c => GetCard05Path(c.chara, c.picture)), .. cards.Select(c => GetCard06Path(c.chara, c.picture)),
            .. Each(HeroCount + 1, n => n).SelectMany(n => VoicesOf(n, 1, 3)),
        ];
    }

    /// <summary>
    /// Joins without a separator, so the folder has to bring its closing slash.
    /// </summary>
    static IEnumerable<string> In(string folder, params string[] files) => files.Select(file => folder + file);
    static IEnumerable<string> Prefabs(string folder, params string[] names) => names.Select(name => $"{folder}{name}.prefab");
    static IEnumerable<string> Banks(string folder, params string[] names) => names.SelectMany(name => In(folder, $"{name}.acb.bytes", $"{name}.awb.bytes"));
    /// <summary>
    /// Counts from 1 and includes the count: Each(3, f) yields f(1), f(2) and f(3).
    /// </summary>
    static IEnumerable<T> Each<T>(int count, Func<int, T> path) => Enumerable.Range(1, count).Select(path);
    /// <summary>
    /// Home becomes Home/Prefab/Home.prefab under Scenes. That fits only prefabs named like their
    /// folder, so GashaTop and GashaResult are spelled out in their lists.
    /// </summary>
    static string SceneOf(string name) => $"{Scenes}{name}/Prefab/{name}.prefab";

    /// <summary>
    /// Yields the ACB and the AWB path of each number side by side, so a voice is not listed with
    /// only one of its two files.
    /// </summary>
    static IEnumerable<string> VoicesOf(long charaId, params int[] numbers) =>
        numbers.SelectMany(number => new[] { GetVoice01ACBPath(charaId, number), GetVoice01AWBPath(charaId, number) });

    static IEnumerable<string> ModelOf(long charaId)
    {
        // Takes costume 1 of the character and adds the same two endings as TutorialPathsOf, since
        // the load path has no extension.
        var path = GetCostumeLive2DLoadPath(charaId, 1);
        return [path + ".prefab", path + "Asset.asset"];
    }
}
