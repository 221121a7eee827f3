/*
 * Checks that the build makes the files whose paths the game works out from the world's rows. Each
 * family pairs a kind of row, such as cards or enemies, with the path getters that the game itself
 * uses. The test goes through one family at a time and reports the paths that are missing from
 * what the makers and sources gather. The world and the gathered paths are shared by all cases,
 * and the gathering waits until the first case needs it.
 */
using Api.App.Classes.PartsResponse;
using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.ServerData;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.Content.Tests.Worlds;

/// <summary>The game builds the paths of most assets from the ids of the world.</summary>
public sealed class AssetTests
{
    /// <summary>
    /// Has to stay above _families: static fields are set in the order of the text, and the
    /// families ask for its tables while they are being set up.
    /// </summary>
    static readonly World _world = World.Of(Checkout.Find());
    /// <summary>
    /// Gathering runs all the makers, so it is done once and not while the cases are merely being
    /// listed. Only paths are kept, and they are compared without regard to case.
    /// </summary>
    static readonly Lazy<HashSet<string>> _made = new(() => new(
        new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder)).Gather(ContentSources.FindMakers()).Select(f => f.Path),
        StringComparer.OrdinalIgnoreCase));

    /// <summary>
    /// The lambdas run when a family is gone through, so a row that makes one throw fails its own
    /// case and not the whole class. A stone takes its picture number from its card, and a stone
    /// without a card throws. Rooms choose between a still and a moving picture by their category.
    /// Album rows hold paths without an extension, which is added here according to their type;
    /// that is why the presentation rows, whose strings are taken as they stand when they begin
    /// with "Application/", leave them out.
    /// </summary>
    static readonly Dictionary<string, IEnumerable<string>> _families = new()
    {
        ["cards"] = All<MCard>(c => [GetCard01Path(c.CharaId, c.CardImgVariationId), GetCard02Path(c.CharaId, c.CardImgVariationId),
            GetCard03Path(c.CharaId, c.CardImgVariationId),
            GetCard05Path(c.CharaId, c.CardImgVariationId), GetCard06Path(c.CharaId, c.CardImgVariationId),
            .. Model(GetCostumeLive2DLoadPath(c.CharaId, c.Live2DVariationId)),
            GetSpineSd01Path(c.CharaId, c.SDVariationId)]),
        ["stones"] = from stone in _world.Masters.Of<MChaostone>()
            let picture = _world.Masters.Of<MCard>().Find(c => c.CardId == stone.CardId)!.CardImgVariationId
            from path in (string[])[.. Enumerable.Range(1, 4).Select(colour => GetChaostone01Path(stone.CharaId, picture, colour)),
                GetChaostone03Path(stone.CharaId, picture), GetChaostone05Path(stone.CharaId, picture), GetChaostone06Path(stone.CharaId, picture)]
            select path,
        ["heroes"] =
            All<MChara>(c => [GetIconChrPath(c.CharaId), GetSDIcon01Path(c.CharaId), GetIconTorixPath(c.CharaId), GetCharaIconTorixPhonePath(c.CharaId),
            GetPanelChr01Path(c.CharaId), GetPanelStory02_01Path(c.CharaId), GetPanelStory02_02Path(c.CharaId), GetSpineSd01Path(c.CharaId, 3),
            GetSpineSd02Path(c.CharaId, 1),
            .. Model(GetSuitLive2DLoadPath(c.CharaId, 1)), GetBattleLevelLive2DPrefabPath(c.CharaId, 1),
            .. new[] { 1, 2, 3, 4, 101 }.SelectMany(n => (string[])[GetVoice01ACBPath(c.CharaId, n), GetVoice01AWBPath(c.CharaId, n)])]),
        ["costumes"] = All<MCostumeSd>(c => [GetSpineSd01Path(c.CharaId, c.SDVariationId), GetCostumeDearnessIconPath(c.CharaId, c.DearnessIconVariationId)])
            .Concat(All<MCostumeLive2D>(c => Model(GetCostumeLive2DLoadPath(c.CharaId, c.Live2DVariationId)))),
        ["enemies"] = _world.Sheets["enemies"].SelectMany(row =>
            (string[])[GetSDIcon01Path(row.Int("id")), GetSpineSd02Path(row.Int("id"), 1), GetSpineSd02Path(row.Int("id"), 2)]),
        ["teams"] = All<MClass>(c => [GetLogoClass01Path(c.ClassId), GetClassIconTorixPhonePath(c.ClassId), GetPanelStory03_02Path(c.ClassId)]),
        ["districts"] = All<MResearchArea>(
            a => [GetLogoArea01Path(a.ResearchAreaId), GetLogoArea03Path(a.ResearchAreaId), GetAreaResearchBtnPath((CResearchArea)a.ResearchAreaId),
            GetResearchDeckSelectedArea((int)a.ResearchAreaId)]),
        ["places"] = All<MResearchPlace>(p => [GetIconPlacePath(p.ResearchPlaceId)]),
        ["things"] = All<MItem>(i => [GetItemIconPath(CCommonRewardType.Item, i.ItemImgVariationId)])
            .Concat(All<MDearnessItem>(i => [GetItemIconPath(CCommonRewardType.DearnessItem, i.DearnessItemImgVariationId)]))
            .Concat(All<MGashaTicket>(i => [GetItemIconPath(CCommonRewardType.GashaTicket, i.GashaTicketImgVariationId),
                GetGashaItemIconPath(CCommonRewardType.GashaTicket, i.GashaTicketImgVariationId)]))
            .Concat(All<MExchangeSticker>(i =>
                [GetItemIconPath(CCommonRewardType.Sticker, i.ExchangeStickerImgVariationId), GetIconExchangeStickerPath(i.ExchangeStickerImgVariationId)])),
        ["skills"] = All<MChaoskill>(s => [GetChaoskillFramePath(s.ChaoskillRarity)])
            .Concat(All<MResearchPartSkill>(s => [GetResearchPartSkillIconPath(s.ResearchPartSkillEffectType)])),
        ["honors"] = All<MHonor>(h => [GetLogoHonorPath(h.HonorCategory, h.HonorImgVariationId)]),
        ["rooms"] = All<MBg>(b =>
            [b.BgCategory == (int)CBgCategory.Bg02 ? GetBg02Path(b.BgFileName!) : GetBg02AnimPath(b.BgFileName!), GetBg02Path(b.BgThumbnailFileName!)]),
        ["gachas"] = All<MGasha>(g => [GetBanner01Path(g.GashaBannerFileName!), GetLogoGashaPath(g.GashaLogoImgVariationId)]),
        ["chapters"] = All<MStoryMainChapter>(c => [GetPanelStory01_01Path(c.Part, c.Chapter)]),
        ["counters"] = All<MExchange>(e => [GetBanner03Path(e.ExchangeBannerFileName!)])
            .Concat(All<MProductDelivery>(p => [GetShopImg01(p.ProductImgVariationId)])),
        ["notices"] = All<MHomeMainBanner>(b => [GetBanner01Path(b.HomeMainBannerFileName!)])
            .Concat(All<MAnnouncementBanner>(b => [GetBanner01Path(b.AnnouncementBannerFileName!)]))
            .Concat(All<MAnnouncementCarousel>(c => [GetCarousel02Path(c.AnnouncementCarouselDirectionId, 1)]))
            .Concat(All<MAnnouncementMultiCarousel>(c => [GetCarousel02Path(c.AnnouncementMultiCarouselDirectionId, c.SortNo)]))
            .Concat(_world.Directions.Of<DHelpCarouselContent>().Select(c => GetCarousel01Path(c.CarouselImg))),
        ["events"] = All<MEvent>(
            e => [GetEventBgPath(e.EventId), GetEventLogoPath(e.EventId), GetPanelStory04_01Path(e.EventStoryId), GetPanelStory04_02Path(e.EventStoryId)])
            .Concat(All<MHomeEventBanner>(b => [GetBanner02Path(b.HomeEventBannerFileName!)]))
            .Concat(All<MEventMissionPeriod>(p => [GetBannerEventMissionPath(p.EventMissionBannerVariationId), GetBanner04Path(p.MissionAppealImgFileName!)])),
        ["stories"] = All<MStoryMainParagraph>(
            p => [GetAdvS01Path(1, _world.Masters.Of<MStoryMainChapter>().Single(c => c.StoryMainChapterId == p.StoryMainChapterId).Chapter, p.Paragraph)])
            .Concat(All<MClassStory>(s => [GetAdvS02Path(s.ClassId, s.Paragraph)]))
            .Concat(All<MEventStoryParagraph>(p => [GetAdvS03Path(p.EventStoryId, p.Paragraph)]))
            .Concat(All<MDearnessStory>(s => [GetAdvS04Path(s.CharaGroupId, s.Paragraph)]))
            .Concat(Enumerable.Range(1, 4).Select(number => GetAdvS01Path(1, 0, number))),
        // An episode's title shows the card whose picture has the number of its script.
        ["episodes"] = All<MResearchEp>(e => [GetAdvR01Path(e.CharaId, e.AdvVariationId, e.IsEdEp, e.Num), GetCard01Path(e.CharaId, e.AdvVariationId)])
            .Concat(All<MSupportEp>(e => [GetAdvR03Path(e.CharaId, e.AdvVariationId, e.Num), GetCard01Path(e.CharaId, e.AdvVariationId)]))
            .Concat(All<MCharaEp>(e => [GetAdvR02Path(e.CharaGroupId, e.Num)]))
            .Concat(All<MResearchAreaEp>(e => [GetAdvR04Path(e.ResearchAreaId, e.Num)]))
            .Concat([GetAdvR03Path(1, 0, 1), GetAdvR03Path(2, 0, 1)]),
        ["what stories show and play"] = Shown(Scripts.Packed.Master),
        ["stamps"] = _world.Directions.Of<DTorixPhoneStamp>().Select(d => $"{SnsBasePath}StampSns/{d.StampPath}"),
        ["album"] = _world.Directions.Of<DAlbumId>().SelectMany(d => (string[])
            [$"{d.ThumbnailPath}.png",
                d.AlbumType == (int)CAlbumCategory.Movie ? $"{Utility.PelsoPathGetter.CriBasePath}{d.ResourcePath}.bytes" : $"{d.ResourcePath}.png"]),
        ["paths in presentation rows"] = _world.Directions.All.Where(row => row is not DAlbumId)
            .SelectMany(row => row.GetType().GetProperties().Where(p => p.PropertyType == typeof(string))
            .Select(p => (string?)p.GetValue(row)).OfType<string>().Where(value => value.StartsWith("Application/", StringComparison.Ordinal))),
    };

    /// <summary>
    /// Only the names are handed over, so each family is a case of its own that shows by name, and
    /// a new entry in _families is tested without further work.
    /// </summary>
    public static TheoryData<string> Families => [.. _families.Keys];

    [Theory]
    [MemberData(nameof(Families))]
    public void Everything_that_the_world_shows_is_made(string family)
    {
        // A family without paths would have nothing missing and pass below for no reason.
        Assert.NotEmpty(_families[family]);
        // Several rows may lead to the same file, so each missing path is listed once. All of them
        // go into the message, one to a line, so that a single run shows everything there is to
        // add.
        var missing = string.Join('\n', _families[family].Where(path => !_made.Value.Contains(path)).Distinct());
        Assert.True(missing.Length == 0, missing);
    }

    /// <summary>
    /// Turns each row of a table into the paths that it needs. The table is fetched at once, the
    /// paths are worked out when somebody goes through them.
    /// </summary>
    static IEnumerable<string> All<T>(Func<T, string[]> paths) where T : class => _world.Masters.Of<T>().SelectMany(paths);

    /// <summary>
    /// Turns the file names in the Master into paths below ResourceBasePath. A figure that is a
    /// prefab stands for the two files of a model, and sounds lead to the file of their cue sheet.
    /// For pictures the order of the cases counts: a film is recognised first, even if its name has
    /// a slash, then a name with a slash is taken as a path. What is left is a part, whose first
    /// seven letters may choose its folder: "Adv_Emo01.prefab" lies in PrefabParts/Adv_Emo, one
    /// with another beginning in PrefabParts/Main. A part's name therefore needs at least seven
    /// letters.
    /// </summary>
    static IEnumerable<string> Shown(AdvBasicDataSet master) => master.storyCharaDataList
        .SelectMany(figure => figure.fileName.EndsWith(".prefab") ? Model(figure.fileName[..^".prefab".Length]) : [figure.fileName])
        .Concat(master.storyTextureDataList.Select(view => view.fileName switch
        {
            var film when film.EndsWith(".usm") => $"CRI/{film}.bytes",
            var path when path.Contains('/') => path,
            var part => $"UI/Adv/Prefab/PrefabParts/{(part[..7] is "Adv_Emo" or "Adv_Eff" ? part[..7] : "Main")}/{part}",
        }))
        .Concat(master.storySoundDataList.Select(sound => $"CRI/{sound.cueSheet}.acb.bytes")).Select(path => ResourceBasePath + path);

    /// <summary>
    /// Takes a path without its extension, since the second file puts "Asset" right behind the
    /// name: "a/b" gives "a/b.prefab" and "a/bAsset.asset". Callers that have a full file name cut
    /// ".prefab" off first.
    /// </summary>
    static string[] Model(string loadPath) => [loadPath + ".prefab", loadPath + "Asset.asset"];
}
