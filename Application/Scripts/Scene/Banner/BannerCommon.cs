/*
 * Turns a link into a function word and key-value pairs, then starts the dialog, scene or browser
 * they name. Transition is the way in for taps, and GetEventId only reads a link. Both go through
 * UrlSplit and Number, which report unreadable input as a FormatException that these two catch and
 * turn into false or -1.
 */
using System.Globalization;
using System.Numerics;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Announcement;
using static Pelso.Scene.Banner.BannerDefinitions;
using Pairs = System.Collections.Generic.List<Pelso.Scene.Dialog.WebViewDialogCommon.KeyValuePair>;

namespace Pelso.Scene.Banner;

/// <summary>Reads the links of banners and news pages, and follows them.</summary>
public static class BannerCommon
{
    /// <summary>
    /// Only the count matters: the first eight characters, as long as the scheme with its colon and
    /// slashes, are dropped without being compared.
    /// </summary>
    const int PrefixLength = 8;

    /// <summary>Does not wait for what it starts.</summary>
    /// <returns>false for a link that cannot be read</returns>
    public static bool Transition(string? transitionUrl)
    {
        // A banner without a link counts as handled, so the caller gets true although nothing
        // starts.
        if (string.IsNullOrWhiteSpace(transitionUrl)) return true;
        try
        {
            var (function, pairs) = UrlSplit(transitionUrl);
            switch (function)
            {
                // The number is read before the task exists, so a bad id still reaches the catch
                // below; what fails inside the dialog goes to Forget instead.
                case FunctionType.Announcement: OpenAnnouncementDialog(Number<int>(pairs, DetailedParameter.AnnouncementId)).Forget("announcement"); break;
                case FunctionType.Scene: TransitionNextScene(pairs); break;
                case FunctionType.Browser: ExternalBrowser(pairs); break;
            }
            return true;
        }
        catch (FormatException fault)
        {
            Log.Warning($"the link {transitionUrl} leads nowhere: {fault.Message}");
            return false;
        }
    }

    /// <returns>-1 for a link that names no event</returns>
    public static int GetEventId(string? transitionUrl)
    {
        // The function word is not looked at, so any readable link with a numeric EventId yields
        // it; null becomes an empty link, which UrlSplit rejects.
        try { return Number<int>(UrlSplit(transitionUrl ?? "").Pairs, DetailedParameter.EventId); }
        catch (FormatException) { return -1; }
    }

    public static Task<WebViewDialogEXNoTitleNoFold.DialogResult> OpenWebView(string url, CancellationToken cancellationToken) =>
        WebViewDialogEXNoTitleNoFold.Open(new(url), cancellationToken);

    /// <summary>
    /// Something must follow the prefix, so a link of exactly eight characters fails. One pair
    /// without a value rejects the whole link.
    /// </summary>
    static (string Function, Pairs Pairs) UrlSplit(string link) =>
        link.Length > PrefixLength && WebViewDialogCommon.CommandSplit(link[PrefixLength..]) is (var function, { } pairs)
            && pairs.TrueForAll(static pair => pair.Value != null)
            ? (function, pairs)
            : throw new FormatException("it is no word with pairs");

    static async Task OpenAnnouncementDialog(int id)
    {
        // Waits for the dialog's result before running its NextAction; the empty token means that
        // no scene change cancels the wait.
        Home.HomeTop.HomeTopModelAnnoucement.SaveAnnouncementDialog();
        (await AnnouncementDialog.Open(id, CancellationToken.None)).NextAction?.Invoke();
    }

    static void TransitionNextScene(Pairs pairs)
    {
        // The first pair chooses the scene by its value, whatever its key, so it must stand ahead
        // of the scene's parameters.
        switch (pairs[0].Value)
        {
            case Parameter.SceneBeginnerMission: LinkedScenes.ToBeginnerMission(); break;
            case Parameter.SceneExchangeList: LinkedScenes.ToExchangeList(); break;
            case Parameter.SceneGashaTop: LinkedScenes.ToGasha(Number<long>(pairs, DetailedParameter.GashaId)); break;
            case Parameter.SceneMissionList: LinkedScenes.ToMissionList(Number<int>(pairs, DetailedParameter.CMissionCategory)); break;
            case Parameter.SceneEvent:
                LinkedScenes.ToEvent(DomainModelManager.GetClassEventModelByEventId(Number<int>(pairs, DetailedParameter.EventId)));
                break;
        }
    }

    /// <summary>An address without a host is one of the game's own server, whose port no table can know.</summary>
    static void ExternalBrowser(Pairs pairs) => Browser.Open(new Uri(new(HttpRequestManager.BaseURL), Value(pairs, DetailedParameter.Url)).AbsoluteUri);

    /// <summary>
    /// The first pair with this key wins, and case counts.
    /// </summary>
    static string Value(Pairs pairs, string key) => pairs.Find(pair => pair.Key == key).Value ?? throw new FormatException($"it has no {key}");

    /// <summary>
    /// Accepts a sign and outer blanks whatever the device's language, but no separators or
    /// fractions: -3 passes, 1.5 fails. The range is that of T, so 3000000000 passes as a long and
    /// fails as an int.
    /// </summary>
    static T Number<T>(Pairs pairs, string key) where T : IBinaryInteger<T> =>
        T.TryParse(Value(pairs, key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"its {key} is no number");
}
