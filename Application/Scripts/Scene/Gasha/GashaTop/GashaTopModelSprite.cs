using Pelso.ServerData;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The gachas that the screen lists, and all their pictures.</summary>
public sealed class GashaTopModelSprite : ResourceModel
{
    ILookup<long, DGashaBg> _backgrounds = null!;

    /// <summary>Of equal sort numbers the ordinary ones come first, then the free ones, those of events, and those for tickets only.</summary>
    public List<GashaModel> Gashas { get; } =
    [
        .. DomainModelManager.GetAllGashaModelCollectionByTime(HttpRequestManager.LastRequestDate).Where(IsListed).OrderBy(static gasha => gasha.SortNo)
            .ThenBy(static gasha => gasha.IsStartDash() ? 3 : gasha.IsEvent() ? 2 : gasha.IsGashaFree ? 1 : 0),
    ];

    public override async Task Download(CancellationToken cancellationToken)
    {
        var table = await Resources.Load<DirectionDataAsset<DGashaBg>>(DirectionDataAsset<DGashaBg>.AssetPath, cancellationToken);
        _backgrounds = table!.GetDirectionDataList().OrderBy(static row => row.PlayNo).ToLookup(static row => row.GashaId);
        Resources.Add<Sprite>(PelsoPathGetter.GetDiamondGashaIconPath());
        foreach (var gasha in Gashas)
            Resources.Add<Sprite>([
                gasha.GetGashaBannerPath(), gasha.GetLogoGashaPath(), .. _backgrounds[gasha.GashaId].Select(PathOf),
                .. gasha.GashaTicketModelCollection.Select(static ticket => ticket.GetGashaItemIconPath()),
                .. gasha.GashaTicketPaidModelCollection.Select(static ticket => ticket.GetGashaItemIconPath()),
            ]);
        await base.Download(cancellationToken);
    }

    public Sprite? GetBannerSprite(GashaModel gasha) => Resources.Get<Sprite>(gasha.GetGashaBannerPath());
    public Sprite? GetGashaLogo(GashaModel gasha) => Resources.Get<Sprite>(gasha.GetLogoGashaPath());
    public Sprite? GetDiaItemIcon() => Resources.Get<Sprite>(PelsoPathGetter.GetDiamondGashaIconPath());

    /// <summary>Of the ticket that would pay, or else of the one that the player lacks.</summary>
    public Sprite? GetTicketItemIcon(GashaOffer offer) =>
        Resources.Get<Sprite>(offer.HeldPaidTicket?.GetGashaItemIconPath() ?? offer.Ticket?.GetGashaItemIconPath() ?? "");

    public List<GashaBgData> GetCharaBgData(GashaModel gasha) =>
        [.. _backgrounds[gasha.GashaId].Select(row => new GashaBgData(Resources.Get<Sprite>(PathOf(row)), row.Type))];

    static string PathOf(DGashaBg row) => $"{PelsoPathGetter.GetGashaBasePath()}BG/{row.GashaBgIma}.png";

    static bool IsListed(GashaModel gasha) => gasha.IsStartDash()
        ? gasha.GashaTicketModelCollection.Any(static ticket => ticket.HasItem) || gasha.GashaTicketPaidModelCollection.Any(static ticket => ticket.HasItem)
        : gasha.IsEvent() || !gasha.IsGashaFree || gasha.IsFree() && !gasha.IsUsedUp();
}
