/*
 * Collects the picture paths of the gachas open at the time of the last request and hands out
 * their sprites by id. The constructor registers banners, logos and ticket icons as lasting
 * resources. Download also fetches the backgrounds, through a batch that is disposed afterwards,
 * and keeps only their data, so the background lookups find nothing before it has run.
 */
namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The pictures of the open gachas. Their backgrounds are only fetched here: the view holds no more than two at a time.</summary>
public sealed class GashaTopModelSprite : ResourceModel
{
    /// <summary>
    /// The diamond icon shares the dictionary of the ordinary tickets under this key, so no ticket
    /// may have the id 0: its icon would be replaced.
    /// </summary>
    const long DiamondKey = 0;

    readonly Dictionary<long, string> _bannerSprites, _gashaLogoSprites, _gashaTicketSprite, _gashaTicketPaidSprite;
    List<GashaBgData> _charaBgSprites = [];

    public GashaTopModelSprite()
    {
        var open = DomainModelManager.GetAllGashaModelCollectionByTime(HttpRequestManager.LastRequestDate);
        _bannerSprites = open.ToDictionary(static gasha => gasha.GashaId, static gasha => gasha.GetGashaBannerPath());
        _gashaLogoSprites = open.ToDictionary(static gasha => gasha.GashaId, static gasha => gasha.GetLogoGashaPath());
        _gashaTicketSprite = IconsOf(open.SelectMany(static gasha => gasha.GashaTicketModelCollection));
        _gashaTicketSprite[DiamondKey] = PelsoPathGetter.GetDiamondGashaIconPath();
        _gashaTicketPaidSprite = IconsOf(open.SelectMany(static gasha => gasha.GashaTicketPaidModelCollection));
        Resources.Add<Sprite>([.. _bannerSprites.Values, .. _gashaLogoSprites.Values, .. _gashaTicketSprite.Values, .. _gashaTicketPaidSprite.Values]);
    }

    public override async Task Download(CancellationToken cancellationToken)
    {
        using var batch = new ResourceSet();
        // _bannerSprites has an entry for each open gacha, so its keys serve to filter out the
        // backgrounds of the others.
        _charaBgSprites = [.. (await GashaBgData.LoadAll(batch, cancellationToken)).Where(bg => _bannerSprites.ContainsKey(bg.GashaId))];
        batch.Add<Sprite>([.. _bannerSprites.Values, .. _charaBgSprites.Select(static bg => bg.Resource), .. _gashaLogoSprites.Values]);
        await batch.Download(cancellationToken);
    }

    public Sprite? GetBannerSprite(long id) => Find(_bannerSprites, id);
    public Sprite? GetGashaLogo(long id) => Find(_gashaLogoSprites, id);
    public Sprite? GetDiaItemIcon() => Find(_gashaTicketSprite, DiamondKey);
    public Sprite? GetTicketItemIcon(long id) => Find(_gashaTicketSprite, id);
    public Sprite? GetTicketPaidItemIcon(long id) => Find(_gashaTicketPaidSprite, id);
    /// <summary>
    /// Matches num against PlayNum, which starts at 1, so it is not a list index; null means there
    /// is no such background.
    /// </summary>
    public GashaBgData? GetCharaBgData(long id, long num) => _charaBgSprites.Find(bg => bg.GashaId == id && bg.PlayNum == num);
    public int GetGashaIdBGCount(long id) => _charaBgSprites.Count(bg => bg.GashaId == id);

    Sprite? Find(Dictionary<long, string> paths, long id) => paths.TryGetValue(id, out var path) ? Resources.Get<Sprite>(path) : null;

    /// <summary>
    /// Ticket ids have to be unique across the open gachas passed in, since ToDictionary throws on
    /// a repeated one.
    /// </summary>
    static Dictionary<long, string> IconsOf<TTicket>(IEnumerable<TTicket> tickets) where TTicket : GashaTicketModelBase<TTicket> =>
        tickets.ToDictionary(static ticket => ticket.ID, static ticket => ticket.GetGashaItemIconPath());
}
