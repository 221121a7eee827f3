/*
 * Builds the models for the home screen: backgrounds, music, the user's home setting, banners,
 * announcements, campaigns and individual messages. Most sets are made from master rows alone;
 * backgrounds, music and individual messages also take user rows, and the home setting is a single
 * model made from one UHome row. Linking functions join backgrounds of the same group and resolve
 * the ids in the home setting to models. New user rows travel from an Update method through
 * Refresh to the models, while the banner and campaign lookups can also narrow their sets to what
 * is open at a given time.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<HomeBgModel, HomeBgModelCollection> HomeBg { get; } = new(
        rows =>
        {
            // User rows exist per background group and not per background, so all backgrounds of
            // one group are built with the same row.
            var mine = rows.MineBy((UBgGroup u) => u.BgGroupId);
            return rows.All<MBg>().Select(m => new HomeBgModel(m, mine.Find(m.BgGroupId), rows.Text(m.NameStringId)));
        },
        (all, m) => m.GroupBgModelCollection = all.HomeBg.All.FilterByBgGroupId(m.BgGroupId));

    /// <summary>
    /// Has no linking function, since a piece of music refers to no other model here. New UBGM rows
    /// are still taken in through Give.
    /// </summary>
    public ModelSet<HomeBGMModel, HomeBGMModelCollection> HomeBGM { get; } = new(rows =>
    {
        var mine = rows.MineBy((UBGM u) => u.BGMId);
        return rows.All<MBGM>().Select(m => new HomeBGMModel(m, mine.Find(m.BGMId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
    });

    /// <summary>
    /// Only&lt;UHome&gt; supplies the one row behind the model. The linked models cannot come from
    /// that row, which is why they are filled in by the second function.
    /// </summary>
    public SingleModel<HomeSettingModel> HomeSetting { get; } = new(rows => new HomeSettingModel(rows.Only<UHome>()), (all, m) =>
    {
        // Each link is looked up from an id the setting holds at this moment. When SetUHome brings
        // other ids, the links match them again only after this function has run anew, so an
        // update of the row and a run of the relations belong together.
        m.CharaModel = all.Chara.Find(m.CharaId);
        m.CostumeLive2DModel = all.CostumeLive2D.Find(m.CostumeLive2DId);
        m.HomeBgModel = all.HomeBg.Find(m.BgId);
        m.HomeBGMModel = all.HomeBGM.Find(m.BGMId);
    });

    public ModelSet<HomeEventBannerModel, HomeEventBannerModelCollection> HomeEventBanner { get; } = new(
        rows => rows.All<MHomeEventBanner>().Select(m => new HomeEventBannerModel(m)));

    public ModelSet<HomeMainBannerModel, HomeMainBannerModelCollection> HomeMainBanner { get; } = new(
        rows => rows.All<MHomeMainBanner>().Select(m => new HomeMainBannerModel(m)));

    /// <summary>
    /// Every announcement is given the same AnnouncementPages value from the source, besides its
    /// own master row.
    /// </summary>
    public ModelSet<AnnouncementModel, AnnouncementModelCollection> Announcement { get; } = new(
        rows => rows.All<MAnnouncement>().Select(m => new AnnouncementModel(m, rows.Source.AnnouncementPages)));

    public ModelSet<AnnouncementBannerModel, AnnouncementBannerModelCollection> AnnouncementBanner { get; } = new(
        rows => rows.All<MAnnouncementBanner>().Select(m => new AnnouncementBannerModel(m)));

    public ModelSet<AnnouncementCarouselModel, AnnouncementCarouselModelCollection> AnnouncementCarousel { get; } = new(
        rows => rows.All<MAnnouncementCarousel>().Select(m => new AnnouncementCarouselModel(m)));

    public ModelSet<AnnouncementMultiCarouselModel, AnnouncementMultiCarouselModelCollection> AnnouncementMultiCarousel { get; } = new(
        rows => rows.All<MAnnouncementMultiCarousel>().Select(m => new AnnouncementMultiCarouselModel(m)));

    public ModelSet<CampaignModel, CampaignModelCollection> Campaign { get; } = new(rows =>
    {
        // A campaign may have several option rows. They are grouped once, then each campaign
        // receives its own list.
        var options = rows.Groups((MCampaignOption o) => o.CampaignId);
        return rows.All<MCampaign>().Select(m => new CampaignModel(m, [.. options[m.CampaignId]]));
    });

    public ModelSet<CampaignSpeechBalloonModel, CampaignSpeechBalloonModelCollection> CampaignSpeechBalloon { get; } = new(
        rows => rows.All<MCampaignSpeechBalloon>().Select(m => new CampaignSpeechBalloonModel(m)));

    public ModelSet<IndividualMessageModel, IndividualMessageModelCollection> IndividualMessage { get; } = new(rows =>
    {
        // Messages are built from all master rows, whether or not the user has a row for them;
        // Find settles that for each message.
        var mine = rows.MineBy((UIndividualMessage u) => u.IndividualMessageId);
        return rows.All<MIndividualMessage>().Select(m => new IndividualMessageModel(
            m, mine.Find(m.IndividualMessageId), rows.Source.IndividualMessagePages));
    });

    /// <summary>
    /// Uses GiveEach with a condition instead of Give with a key, because one row belongs to
    /// several models. If backgrounds 10, 11 and 12 are in group 4, a single row for group 4 has to
    /// reach all three; a lookup by background id could not express that.
    /// </summary>
    public void Give(IEnumerable<UBgGroup> rows) => HomeBg.GiveEach(rows, (r, m) => m.BgGroupId == r.BgGroupId, (m, r) => m.SetUBgGroup(r));
    /// <summary>
    /// Here one row belongs to one piece of music, so a key is enough.
    /// </summary>
    public void Give(IEnumerable<UBGM> rows) => HomeBGM.Give(rows, r => r.BGMId, (m, r) => m.SetUBGM(r));
    public void Give(IEnumerable<UIndividualMessage> rows) =>
        IndividualMessage.Give(rows, r => r.IndividualMessageId, (m, r) => m.SetUIndividualMessage(r));
}

public sealed partial class DomainModelManager
{
    public static HomeBgModelCollection AllHomeBgModelCollection => Models.HomeBg.All;
    public static HomeBgModel? GetHomeBgModel(long bgId) => AllHomeBgModelCollection.FindById(bgId);
    /// <summary>
    /// Takes a group id, unlike GetHomeBgModel just above, which takes the id of one background.
    /// Both are plain longs, so the compiler will not catch a mix-up.
    /// </summary>
    public static HomeBgModelCollection GetHomeBgModelCollection(long bgGroupId) => AllHomeBgModelCollection.FilterByBgGroupId(bgGroupId);
    /// <summary>
    /// Copies the references into a new collection. Reordering the copy leaves the shared set
    /// alone, but a change to a model in it is seen everywhere.
    /// </summary>
    public static HomeBgModelCollection GetAllHomeBgModelCollection() => [.. AllHomeBgModelCollection];
    public static Task UpdateHomeBgModels(List<UBgGroup>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Takes no rows and names no kind: only the token goes to Relate. The other relation methods
    /// make the very same call.
    /// </summary>
    public static Task UpdateHomeBgRelations(CancellationToken token) => Relate(token);

    public static HomeBGMModelCollection AllHomeBGMModelCollection => Models.HomeBGM.All;
    public static HomeBGMModel? GetHomeBGMModel(long bgmId) => AllHomeBGMModelCollection.FindById(bgmId);
    public static HomeBGMModelCollection GetAllHomeBGMModelCollection() => [.. AllHomeBGMModelCollection];
    public static Task UpdateHomeBGMModels(List<UBGM>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateHomeBGMRelations(CancellationToken token) => Relate(token);

    public static HomeSettingModel CurrentHomeSettingModel => Models.HomeSetting.Model;
    /// <summary>
    /// Returns the shared model itself, not a copy as the GetAll methods do with their collections.
    /// </summary>
    public static HomeSettingModel GetHomeSettingModel() => CurrentHomeSettingModel;
    /// <summary>
    /// Reaches into HomeSetting directly, as the store has no Give overload for UHome here. The row
    /// list may be null and goes to Refresh unchanged.
    /// </summary>
    public static Task UpdateHomeSettingModel(List<UHome>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.HomeSetting.Give(r, (h, row) => h.SetUHome(row)), token);
    public static Task UpdateHomeSettingRelations(CancellationToken token) => Relate(token);

    public static HomeEventBannerModelCollection AllHomeEventBannerModelCollection => Models.HomeEventBanner.All;
    public static HomeEventBannerModel? GetHomeEventBannerModel(long id) => AllHomeEventBannerModelCollection.FindById(id);
    public static HomeEventBannerModelCollection GetAllHomeEventBannerModelCollection() => [.. AllHomeEventBannerModelCollection];
    /// <summary>
    /// The caller chooses the moment, so a screen can use one time for all its banners. The
    /// campaign lookups below read ServerNow instead.
    /// </summary>
    public static HomeEventBannerModelCollection GetOpenHomeEventBannerModelCollection(DateTimeOffset now) =>
        AllHomeEventBannerModelCollection.FilterByTime(now);

    public static HomeMainBannerModelCollection AllHomeMainBannerModelCollection => Models.HomeMainBanner.All;
    public static HomeMainBannerModel? GetHomeMainBannerModel(long id) => AllHomeMainBannerModelCollection.FindById(id);
    public static HomeMainBannerModelCollection GetAllHomeMainBannerModelCollection() => [.. AllHomeMainBannerModelCollection];
    public static HomeMainBannerModelCollection GetOpenHomeMainBannerModelCollection(DateTimeOffset now) => AllHomeMainBannerModelCollection.FilterByTime(now);

    /// <summary>
    /// Announcements and their banners and carousels are built without user rows, so they have
    /// lookups but no Update methods.
    /// </summary>
    public static AnnouncementModelCollection AllAnnouncementModelCollection => Models.Announcement.All;
    public static AnnouncementModel? GetAnnouncementModel(long announcementId) => AllAnnouncementModelCollection.FindById(announcementId);
    public static AnnouncementModelCollection GetAllAnnouncementModelCollection() => [.. AllAnnouncementModelCollection];
    public static AnnouncementBannerModelCollection AllAnnouncementBannerModelCollection => Models.AnnouncementBanner.All;
    public static AnnouncementBannerModel? GetAnnouncementBannerModel(long id) => AllAnnouncementBannerModelCollection.FindById(id);
    public static AnnouncementBannerModelCollection GetAllAnnouncementBannerModelCollection() => [.. AllAnnouncementBannerModelCollection];
    public static AnnouncementCarouselModelCollection AllAnnouncementCarouselModelCollection => Models.AnnouncementCarousel.All;
    public static AnnouncementCarouselModel? GetAnnouncementCarouselModel(long id) => AllAnnouncementCarouselModelCollection.FindById(id);
    public static AnnouncementCarouselModelCollection GetAllAnnouncementCarouselModelCollection() => [.. AllAnnouncementCarouselModelCollection];
    public static AnnouncementMultiCarouselModelCollection AllAnnouncementMultiCarouselModelCollection => Models.AnnouncementMultiCarousel.All;
    public static AnnouncementMultiCarouselModel? GetAnnouncementMultiCarouselModel(long id) => AllAnnouncementMultiCarouselModelCollection.FindById(id);
    public static AnnouncementMultiCarouselModelCollection GetAllAnnouncementMultiCarouselModelCollection() => [.. AllAnnouncementMultiCarouselModelCollection];

    public static CampaignModelCollection AllCampaignModelCollection => Models.Campaign.All;
    public static CampaignModel? GetCampaignModel(long campaignId) => AllCampaignModelCollection.FindById(campaignId);
    public static CampaignModelCollection GetAllCampaignModelCollection() => [.. AllCampaignModelCollection];
    /// <summary>
    /// ServerNow is read on each call, so two calls can give different results when a campaign
    /// starts or ends between them. Keep the result if one screen needs a steady list.
    /// </summary>
    public static CampaignModelCollection GetOpenCampaignModelCollection() => AllCampaignModelCollection.FilterByIsOpen(ServerNow);

    public static CampaignSpeechBalloonModelCollection AllCampaignSpeechBalloonModelCollection => Models.CampaignSpeechBalloon.All;
    public static CampaignSpeechBalloonModel? GetCampaignSpeechBalloonModel(long id) => AllCampaignSpeechBalloonModelCollection.FindById(id);
    public static CampaignSpeechBalloonModelCollection GetAllCampaignSpeechBalloonModelCollection() => [.. AllCampaignSpeechBalloonModelCollection];
    /// <summary>
    /// Filters by its own opening state at ServerNow; whether the campaign it belongs to is open is
    /// not asked here.
    /// </summary>
    public static CampaignSpeechBalloonModelCollection GetOpenCampaignSpeechBalloonModelCollection() =>
        AllCampaignSpeechBalloonModelCollection.FilterByIsOpen(ServerNow);

    public static IndividualMessageModelCollection AllIndividualMessageModelCollection => Models.IndividualMessage.All;
    public static IndividualMessageModel? GetIndividualMessageModel(long individualMessageId) =>
        AllIndividualMessageModelCollection.FindById(individualMessageId);
    public static IndividualMessageModelCollection GetAllIndividualMessageModelCollection() => [.. AllIndividualMessageModelCollection];
    /// <summary>
    /// Takes a whole list of rows despite the singular name, and gives each to the message with the
    /// same IndividualMessageId.
    /// </summary>
    public static Task UpdateIndividualMessageModel(List<UIndividualMessage>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateIndividualMessageRelations(CancellationToken token) => Relate(token);
}
