/*
 * Builds the paths of banners, backgrounds, carousels, event and gasha pictures, logos, story
 * panels, and research, shop and sns images. The constants are joined step by step from shared
 * roots, so changing one moves all that is built on it. Some getters take a finished file name and
 * add only folder and ending; others take ids and also compose the padded name. Enum overloads
 * cast to the number and hand over to the id form.
 */
using Pelso.Definitions;

namespace Pelso.Utility;

public static partial class PelsoPathGetter
{
    public const string AlbumBasePath = ResourceBasePath + "Album/";
    public const string BannerBasePath = ResourceBasePath + "Banner/";
    public const string BgBasePath = ResourceBasePath + "BG/";
    public const string CarouselBasePath = ResourceBasePath + "Carousel/";
    public const string Carousel01BasePath = CarouselBasePath + "Carousel01/";
    public const string Carousel02BasePath = CarouselBasePath + "Carousel02/";
    public const string EventBasePath = ResourceBasePath + "Event/";
    public const string EventBgBasePath = EventBasePath + "Bg/";
    public const string EventLogoBasePath = EventBasePath + "Logo/";
    public const string GashaBasePath = ResourceBasePath + "Gasha/";
    /// <summary>
    /// Hangs below SymbolsBasePath like the icons, while the logos of events and gasha have their
    /// place with their own pictures.
    /// </summary>
    public const string LogoBasePath = SymbolsBasePath + "Logo/";
    /// <summary>
    /// Ends without a slash because the next two constants complete the folder name: they give
    /// PanelChr/ and PanelStory/ side by side, not folders inside Panel/.
    /// </summary>
    public const string PanelBasePath = ResourceBasePath + "Panel";
    public const string PanelChrBasePath = PanelBasePath + "Chr/";
    public const string PanelStoryBasePath = PanelBasePath + "Story/";
    /// <summary>
    /// The research pictures belong to their scenes and so start from UIBasePath.
    /// </summary>
    public const string ResearchBasePath = UIBasePath + "Scene/Research/Img/";
    public const string ResearchDeckMapBasePath = UIBasePath + "Scene/ResearchDeck/Img/";
    public const string ShopBasePath = ResourceBasePath + "Shop/";
    public const string SnsBasePath = ResourceBasePath + "Sns/";

    public static string GetAlbumBasePath() => AlbumBasePath;
    public static string GetBannerBasePath() => BannerBasePath;
    public static string GetBgBasePath() => BgBasePath;
    public static string GetCarouselBasePath() => CarouselBasePath;
    public static string GetCarousel01BasePath() => Carousel01BasePath;
    public static string GetCarousel02BasePath() => Carousel02BasePath;
    public static string GetEventBasePath() => EventBasePath;
    public static string GetGashaBasePath() => GashaBasePath;
    public static string GetPanelChrBasePath() => PanelChrBasePath;
    public static string GetPanelStoryBasePath() => PanelStoryBasePath;
    public static string GetShopBasePath() => ShopBasePath;
    public static string GetSnsBasePath() => SnsBasePath;

    /// <summary>
    /// The name comes without folder or ending, and its own prefix is not checked against the
    /// banner folder.
    /// </summary>
    public static string GetBanner01Path(string bannerFileName) => $"{BannerBasePath}Banner01/{bannerFileName}.png";
    public static string GetBanner02Path(string bannerFileName) => $"{BannerBasePath}Banner02/{bannerFileName}.png";
    public static string GetBanner03Path(string bannerFileName) => $"{BannerBasePath}Banner03/{bannerFileName}.png";
    public static string GetBanner04Path(string bannerFileName) => $"{BannerBasePath}Banner04/{bannerFileName}.png";
    /// <summary>
    /// Composes the name and leaves folder and ending to GetBanner01Path: variation 7 gives
    /// Banner01_0003_0007.png.
    /// </summary>
    public static string GetBannerEventMissionPath(long eventMissionBannerVariationId) => GetBanner01Path($"Banner01_0003_{eventMissionBannerVariationId:D4}");

    /// <summary>
    /// The background id names the folder and the variation only the file, so all variations of a
    /// background share one Prefab folder.
    /// </summary>
    public static string GetBtlBg01Path(long bgId, long bgVariationId) =>
        $"{BgBasePath}BtlBg01/BtlBg01_{bgId:D4}/Prefab/BtlBg01_{bgId:D4}_{bgVariationId:D4}.prefab";
    public static string GetBg02Path(string fileName) => $"{BgBasePath}Bg02/{fileName}.png";
    /// <summary>
    /// The sample is the picture 01_01_01 of the group: group 5 gives Bg02_0005_01_01_01.png.
    /// </summary>
    public static string GetExchangeSampleBg02Path(long bgGroupId) => GetBg02Path($"Bg02_{bgGroupId:D4}_01_01_01");
    /// <summary>
    /// The first 19 characters of the name are the folder, so names that agree that far share one.
    /// A name with fewer than 19 characters throws an ArgumentOutOfRangeException.
    /// </summary>
    public static string GetBg02AnimPath(string fileName) => $"{BgBasePath}Bg02Anim/{fileName[..19]}/Prefab/{fileName}.prefab";
    public static string GetTitleDownloadBg(string fileName) => $"{BgBasePath}TitleDownloadBg/{fileName}.png";

    public static string GetCarousel01Path(string carouselImgFileName) => $"{Carousel01BasePath}{carouselImgFileName}.png";
    public static string GetCarousel02Path(string carouselImgFileName) => $"{Carousel02BasePath}{carouselImgFileName}.png";
    /// <summary>
    /// Direction 3 and page 2 give Carousel02_0003_02; the overload for file names adds the rest.
    /// </summary>
    public static string GetCarousel02Path(long directionId, long pageId) => GetCarousel02Path($"Carousel02_{directionId:D4}_{pageId:D2}");

    public static string GetEventBgPath(long eventId) => $"{EventBgBasePath}EventBg_{eventId:D4}.png";
    public static string GetEventLogoPath(long eventId) => $"{EventLogoBasePath}LogoEvent_{eventId:D4}.png";

    public static string GetLogoGashaPath(long gashaLogoImgVariationId) => $"{GashaBasePath}Logo/LogoGasha_{gashaLogoImgVariationId:D4}.png";
    /// <summary>
    /// The category comes first in the name, so the same variation number can occur in several
    /// categories.
    /// </summary>
    public static string GetGashaBgPath(int gashaCategory, long gashaBgImgVariationId) =>
        $"{GashaBasePath}BG/GashaBg_{gashaCategory:D4}_{gashaBgImgVariationId:D4}.png";
    /// <summary>
    /// Needs no id, and starts from GashaBasePath directly, so changing IconBasePath leaves it
    /// where it is.
    /// </summary>
    public static string GetDiaIconPath() => $"{GashaBasePath}Symbols/Icon/GashaItem/GashaItem_0001_0001.png";

    public static string GetLogoArea01Path(long researchAreaId) => $"{LogoBasePath}Area/Area01/LogoArea01_{researchAreaId:D4}.png";
    public static string GetLogoArea01Path(CResearchArea researchArea) => GetLogoArea01Path((long)researchArea);
    public static string GetLogoArea02Path(long researchAreaId) => $"{LogoBasePath}Area/Area02/LogoArea02_{researchAreaId:D4}.png";
    public static string GetLogoArea02Path(CResearchArea researchArea) => GetLogoArea02Path((long)researchArea);
    /// <summary>
    /// Takes only the number; a caller with a CResearchArea has to cast it, which the other two
    /// area logos do in an overload.
    /// </summary>
    public static string GetLogoArea03Path(long researchAreaId) => $"{LogoBasePath}Area/Area03/LogoArea03_{researchAreaId:D4}.png";
    public static string GetLogoClass01Path(long classId) => $"{LogoBasePath}Class/LogoClass01/LogoClass01_{classId:D4}.png";
    public static string GetLogoClass01Path(CClassType classType) => GetLogoClass01Path((long)classType);
    public static string GetLogoClass02Path(long classId) => $"{LogoBasePath}Class/LogoClass02/LogoClass02_{classId:D4}.png";
    public static string GetLogoClass02Path(CClassType classType) => GetLogoClass02Path((long)classType);
    public static string GetLogoClass03Path(long classId) => $"{LogoBasePath}Class/LogoClass03/LogoClass03_{classId:D4}.png";
    public static string GetLogoClass03Path(CClassType classType) => GetLogoClass03Path((long)classType);
    /// <summary>
    /// Category and variation both stand in the file name, with no subfolder for each category.
    /// </summary>
    public static string GetLogoHonorPath(int honorCategory, long honorVariationId) =>
        $"{LogoBasePath}Honor/Honor_{honorCategory:D4}_{honorVariationId:D4}.png";

    public static string GetPanelChr01Path(long charaId) => $"{PanelChrBasePath}PanelChr01/PanelChr01_{charaId:D4}.png";
    /// <summary>
    /// The underscore keeps part and chapter apart: part 1, chapter 12 gives 0001_0012.
    /// </summary>
    public static string GetPanelStory01_01Path(int part, int chapter) => PanelStory("01_01", $"{part:D4}_{chapter:D4}");
    public static string GetPanelStory01_02Path(int part, int chapter) => PanelStory("01_02", $"{part:D4}_{chapter:D4}");
    /// <summary>
    /// The kind decides what the id means: 02 and 05 take a character, 03 a class and 04 an event.
    /// These ids are all long, so the compiler does not notice when they are mixed up.
    /// </summary>
    public static string GetPanelStory02_01Path(long charaId) => PanelStory("02_01", $"{charaId:D4}");
    public static string GetPanelStory02_02Path(long charaId) => PanelStory("02_02", $"{charaId:D4}");
    public static string GetPanelStory03_01Path(long classId) => PanelStory("03_01", $"{classId:D4}");
    public static string GetPanelStory03_02Path(long classId) => PanelStory("03_02", $"{classId:D4}");
    public static string GetPanelStory04_01Path(long eventId) => PanelStory("04_01", $"{eventId:D4}");
    public static string GetPanelStory04_02Path(long eventId) => PanelStory("04_02", $"{eventId:D4}");
    public static string GetPanelStory05Path(long charaId) => PanelStory("05", $"{charaId:D4}");

    public static string GetAreaResearchBtnPath(CResearchArea researchArea) => $"{ResearchBasePath}AreaResearchBtn_{(int)researchArea:D4}.png";
    /// <summary>
    /// Takes a plain number, where the button above takes the enum and casts it.
    /// </summary>
    public static string GetResearchDeckSelectedArea(int area_) => $"{ResearchDeckMapBasePath}ResearchDeck_Map_Area{area_:D4}.png";

    public static string GetShopImg01(long productImgVariationId) => $"{ShopBasePath}ShopImg01/ShopImg01_{productImgVariationId:D4}.png";
    /// <summary>
    /// These icons lie directly in SnsIcon, while the phone icons have the subfolders IconSns01 and
    /// IconSns02.
    /// </summary>
    public static string GetIconSnsPath(long charaId, long variationId) => $"{SnsBasePath}SnsIcon/IconSns_{charaId:D4}_{variationId:D4}.png";
    /// <summary>
    /// The order of the two numbers matters: 1 and 2 name a different stamp from 2 and 1.
    /// </summary>
    public static string GetStampSnsPath(long variationId1, long variationId2) => $"{SnsBasePath}StampSns/StampSns_{variationId1:D4}_{variationId2:D4}.png";
    public static string GetImgSnsPath(long variationId) => $"{SnsBasePath}SnsImg/ImgSns_{variationId:D4}.png";

    /// <summary>
    /// The kind is in both the folder and the file name, so it is passed once to keep them equal:
    /// 05 and 0012 give PanelStory05/PanelStory05_0012.png. The id must arrive already padded.
    /// </summary>
    static string PanelStory(string kind, string id) => $"{PanelStoryBasePath}PanelStory{kind}/PanelStory{kind}_{id}.png";
}
