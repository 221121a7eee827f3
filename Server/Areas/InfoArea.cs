/*
 * Answers what the client asks for at its start: the addresses of its pages and content, and the
 * game's master data in three portions. The basic portion also carries a snapshot of the player's
 * rows and is refused while there is no player, whereas the other portions need none.
 */
using Api.App.Classes.Info;

namespace Pelso.Server.Areas;

sealed class InfoArea : IArea
{
    public void Add(Routes routes) => routes
        .Add(InfoApi.Config, Config)
        .Add(InfoApi.Basic, static visit => new BasicResponse
        {
            Master = visit.World.Basic,
            User = (visit.FindPlayer() ?? throw new Refusal(432, 1, "no player yet")).Rows.ToSnapshot(),
        })
        .Add(InfoApi.Low, static visit => new LowResponse { Master = visit.World.Low })
        .Add(InfoApi.Event, static visit => new EventResponse { EventMaster = visit.World.Event });

    /// <summary>The client puts its base address before the last three, which have places for ids.</summary>
    static ConfigResponse Config(Visit visit)
    {
        // Full addresses are built on the server's own origin, so they follow it when it changes.
        // The last three must stay relative, or the client would put a second base before them.
        var pages = visit.Server.Origin + "/pages/";
        return new()
        {
            URLS3Resource = visit.Server.Origin + "/content",
            URLCredit = pages + "credit",
            URLPaymentServicesAct = pages + "payment",
            URLSpecifiedCommercialTransactionLaw = pages + "trade",
            URLTermsOfService = pages + "terms",
            URLPrivacyPolicy = pages + "privacy",
            URLAccountDelete = pages + "account-delete",
            URLOfficialTwitter = pages + "news",
            URLInquiry = pages + "inquiry",
            URLATTDetail = pages + "tracking",
            URLVLID = pages + "sign-in",
            URLGasha = "pages/gasha/{0}/{1}",
            URLAnnouncement = "pages/announcement/{0}",
            URLIndividualMessage = "pages/message/{0}",
        };
    }
}
