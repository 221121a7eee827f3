/*
 * Gives out the addresses from the server's configuration, read anew from the current Manager on
 * each call, so a replaced configuration shows at once. Most come back as the server sent them;
 * the last three are paths joined to the request manager's base address.
 */
using Api.App.Classes.Info;

namespace Pelso.SystemManager;

/// <summary>The addresses that the server has told.</summary>
public sealed partial class ServerDataManager
{
    /// <summary>
    /// An address that the server left out is null in the response; the fallback spares callers a
    /// null check.
    /// </summary>
    public static string GetInfoConfigURLS3Resource() => Config.URLS3Resource ?? "";
    public static string GetInfoConfigURLCredit() => Config.URLCredit ?? "";
    public static string GetInfoConfigURLPaymentServicesAct() => Config.URLPaymentServicesAct ?? "";
    public static string GetInfoConfigURLSpecifiedCommercialTransactionLaw() => Config.URLSpecifiedCommercialTransactionLaw ?? "";
    public static string GetInfoConfigURLTermsOfService() => Config.URLTermsOfService ?? "";
    public static string GetInfoConfigURLPrivacyPolicy() => Config.URLPrivacyPolicy ?? "";
    public static string GetInfoConfigURLAccountDelete() => Config.URLAccountDelete ?? "";
    public static string GetInfoConfigURLOfficialTwitter() => Config.URLOfficialTwitter ?? "";
    public static string GetInfoConfigURLInquiry() => Config.URLInquiry ?? "";
    public static string GetInfoConfigURLATTDetail() => Config.URLATTDetail ?? "";
    public static string GetInfoConfigURLVLID() => Config.URLVLID ?? "";
    /// <summary>
    /// A null path adds nothing to the interpolated string, so the result is then the base address
    /// and a slash, not null.
    /// </summary>
    public static string GetInfoConfigURLGasha() => $"{HttpRequestManager.BaseURL}/{Config.URLGasha}";
    public static string GetInfoConfigURLAnnouncement() => $"{HttpRequestManager.BaseURL}/{Config.URLAnnouncement}";
    public static string GetInfoConfigURLIndividualMessage() => $"{HttpRequestManager.BaseURL}/{Config.URLIndividualMessage}";

    static ConfigResponse Config => Manager._config;
}
