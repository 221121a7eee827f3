/*
 * Filters the news by what the local save remembers, separately for single pages and for items of
 * several pages. Hidden ids last, while read ids count only as long as the date saved beside them
 * is the server's current day. Both are loaded when the model is made, the GetShow methods leave
 * out what they contain, and the AddHide methods change only memory until the matching SaveHide
 * method is called.
 */
using static Pelso.Definitions.PelsoLocalSaveKey;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Which news the player has seen today or hidden for good. Its days are those of the server's zone.</summary>
public sealed class HomeTopModelAnnoucement : ModelBase
{
    readonly AnnouncementCarouselModelCollection _allAnnouncementCarouselModels = DomainModelManager.GetAllAnnouncementCarouselModelCollection();
    readonly AnnouncementMultiCarouselModelCollection _allAnnouncementMultiCarouselModels = DomainModelManager.GetAllAnnouncementMultiCarouselModelCollection();
    readonly HashSet<long> _hidden = [.. GetIdList(HideAnnouncementCarouselList)];
    readonly HashSet<long> _hiddenMulti = [.. GetIdList(HideAnnouncementMultiCarouselList)];
    /// <summary>
    /// Taken once, at construction. The SaveRead methods write to the save but leave these lists as
    /// they are, so the GetShow methods go by what had been read when the model was made.
    /// </summary>
    readonly List<long> _read = ReadToday(ReadAnnouncementCarouselDate, ReadAnnouncementCarouselList);
    readonly List<long> _readMulti = ReadToday(ReadAnnouncementMultiCarouselDate, ReadAnnouncementMultiCarouselList);

    public bool IsTodayReaded => GetDate(AnnouncementDialogDate) == Now.Date;

    static DateTimeOffset Now => HttpRequestManager.LastRequestDate;

    public AnnouncementCarouselModelCollection GetShowAnnouncementCarouselModels() =>
        _allAnnouncementCarouselModels.FindAll(page => !_hidden.Contains(page.ID) && !_read.Contains(page.ID));

    public AnnouncementMultiCarouselModelCollection GetShowAnnouncementMultiCarouselModels() =>
        _allAnnouncementMultiCarouselModels.FindAll(page => !_hiddenMulti.Contains(page.ID) && !_readMulti.Contains(page.ID));

    public void AddHideCarousel(AnnouncementCarouselModel page) => _hidden.Add(page.ID);
    public void AddHideMultiCarousel(AnnouncementMultiCarouselModel page) => _hiddenMulti.Add(page.ID);

    /// <summary>
    /// Goes through the current news rather than the hidden set, so ids of news that are gone drop
    /// out of the save. With 3 and 7 hidden and only 7 and 9 current, "7" is written.
    /// </summary>
    public void SaveHideCarousel() =>
        SaveIdList(HideAnnouncementCarouselList, _allAnnouncementCarouselModels.Select(static page => page.ID).Where(_hidden.Contains));

    public void SaveHideMultiCarousel() =>
        SaveIdList(HideAnnouncementMultiCarouselList, _allAnnouncementMultiCarouselModels.Select(static page => page.ID).Where(_hiddenMulti.Contains));

    public void SaveReadCarousel()
    {
        // Date and list belong together: ReadToday ignores a list whose date is not today's.
        SaveDate(ReadAnnouncementCarouselDate, Now);
        SaveIdList(ReadAnnouncementCarouselList, _allAnnouncementCarouselModels.Select(static page => page.ID));
    }

    /// <param name="except">pages whose turn did not come</param>
    public void SaveReadMultiCarousel(IEnumerable<AnnouncementMultiCarouselModel> except)
    {
        SaveDate(ReadAnnouncementMultiCarouselDate, Now);
        // With pages 1 to 4 and 3 and 4 still waiting, "1,2" is saved, so the other two come up
        // again on the next visit.
        SaveIdList(ReadAnnouncementMultiCarouselList, _allAnnouncementMultiCarouselModels.Except(except).Select(static page => page.ID));
    }

    /// <summary>The notice board has been seen today.</summary>
    public static void SaveAnnouncementDialog() => SaveDate(AnnouncementDialogDate, Now);

    /// <summary>Pieces that are no number are passed over.</summary>
    public static List<long> GetIdList(string key) =>
        [.. LocalSaveManager.GetString(key, "")!.Split(',').Select(static piece => long.TryParse(piece, out var id) ? id : (long?)null).OfType<long>()];

    public static void SaveIdList(string key, IEnumerable<long> ids) => Save(key, string.Join(',', ids));
    /// <summary>
    /// Where ReadDate finds no date the result is DateTime.MinValue, which matches no present day,
    /// so the callers treat it as not yet seen today.
    /// </summary>
    public static DateTime GetDate(string key) => HomeTopCommon.ReadDate(LocalSaveManager.GetString(key, "")) ?? DateTime.MinValue;
    public static void SaveDate(string key, DateTimeOffset serverTime) => Save(key, HomeTopCommon.WriteDate(serverTime.Date));

    static List<long> ReadToday(string dateKey, string listKey) => GetDate(dateKey) != Now.Date ? [] : GetIdList(listKey);

    static void Save(string key, string value)
    {
        // An unchanged value costs no write. The null default sets a missing key apart from a
        // stored empty text.
        if (LocalSaveManager.GetString(key, null) == value) return;
        LocalSaveManager.SetString(key, value);
        LocalSaveManager.SaveBeside();
    }
}
