/*
 * Turns a text message from a page into a change of the dialog's state. CheckCallBack splits the
 * message into a command and its options, and for a known command raises DoCloseDialog, with
 * NextAction holding what is to follow. The action is only stored here and runs later, from
 * outside this class. What matches no command is tried as a request for the system's browser.
 */
using System.Globalization;
using Pelso.Engine.Platform;
using Pelso.Scene.Banner;
using Pelso.Scene.Home;

namespace Pelso.Scene.Dialog;

/// <summary>What pages can ask of the game. Nothing but the system's browser is opened at once: the rest waits for the dialog's end.</summary>
public static class WebViewDialogCommon
{
    const string CommandCloseDialog = "close", CommandSurvey = "survey", CommandNextSceneEvent = "event", CommandNextSceneGasha = "gasha";
    const string CommandNextSceneResearch = "research", CommandShop = "shop", CommandOpenExternalBrowser = "external";
    const string CommandOptionEventId = "eventid", CommandOptionGashaId = "gashaid";

    public readonly record struct KeyValuePair(string? Key, string? Value);

    public static void CheckCallBack(WebViewDialogModelDialogState model, string message)
    {
        var (command, options) = CommandSplit(message);
        switch (command)
        {
            case CommandCloseDialog: model.DoCloseDialog = true; break;
            // An empty action, not none: a plain close leaves NextAction untouched, so the two can
            // be told apart.
            case CommandSurvey: Close(static () => { }); break;
            case CommandNextSceneEvent when ReadId(options, CommandOptionEventId) is { } id
                && DomainModelManager.GetClassEventModelByEventId(id) is { } classEvent:
                Close(() => LinkedScenes.ToEvent(classEvent));
                break;
            case CommandNextSceneGasha when ReadId(options, CommandOptionGashaId) is { } id: Close(() => LinkedScenes.ToGasha(id)); break;
            // Reached when the id is missing, is no number or finds no event; the dialog then
            // stays open.
            case CommandNextSceneEvent or CommandNextSceneGasha: Log.Warning($"a page asks for what there is not: {message}"); break;
            case CommandNextSceneResearch: Close(static () => SceneEntrance.EnterResearch(CancellationToken.None).Forget("run")); break;
            case CommandShop: Close(ShopManager.Display); break;
            // The whole message goes on, since the split at '?' would cut a page address that has
            // a query.
            default: CheckRegularExpression(message); break;
        }

        void Close(Action next) => (model.DoCloseDialog, model.NextAction) = (true, next);
    }

    /// <summary>
    /// Splits "event?eventid=12" into "event" and the pair (eventid, 12); without a '?' the options
    /// are null.
    /// </summary>
    public static (string Command, List<KeyValuePair>? Options) CommandSplit(string message)
    {
        var pieces = message.Split('?');
        return (pieces[0], pieces.Length > 1 ? GetKeyValuePair(pieces[1]) : null);
    }

    /// <summary>
    /// A piece without '=' gets a null value: "a=1&amp;b" gives (a, 1) and (b, null).
    /// </summary>
    public static List<KeyValuePair> GetKeyValuePair(string text) =>
        [.. text.Split('&').Select(static piece => piece.Split('=')).Select(static parts => new KeyValuePair(parts[0], parts.ElementAtOrDefault(1)))];

    public static void CheckRegularExpression(string message)
    {
        // "external{x}" opens x, read up to the first '}'; if either brace is missing, nothing
        // happens.
        var pieces = message.Split('{', 2);
        if (pieces[0] == CommandOpenExternalBrowser && pieces.Length > 1 && pieces[1].IndexOf('}') is >= 0 and var end) Browser.Open(pieces[1][..end]);
    }

    /// <summary>
    /// Find gives a default pair for an absent key, whose null Value does not parse, so the result
    /// is null.
    /// </summary>
    static int? ReadId(List<KeyValuePair>? options, string key) =>
        int.TryParse(options?.Find(option => option.Key == key).Value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var id) ? id : null;
}
