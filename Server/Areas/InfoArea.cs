using Api.App.Classes.Info;
using Pelso.Server.Frame;

namespace Pelso.Server.Areas;

static class InfoArea
{
    public const string ConfigPath = "/api/info/config";

    public static void Add(Endpoints endpoints) => endpoints
        .Add(ConfigPath, Config)
        .Add("/api/info/basic", static visit => new BasicResponse
        {
            Master = visit.World.Basic,
            User = (visit.FindPlayer() ?? throw new Refusal(432, 1, "no player yet")).Rows.ToSnapshot(),
        })
        .Add("/api/info/low", static visit => new LowResponse { Master = visit.World.Low })
        .Add("/api/info/event", static visit => new EventResponse { EventMaster = visit.World.Event });

    /// <summary>The client puts its base address before the last three, which have places for ids.</summary>
    static ConfigResponse Config(Visit visit)
    {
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
