/*
 * Holds the enums by which the option dialog numbers its choices, and the confirmations for
 * downloading everything and for emptying the cache.
 */
using Pelso.Scene.Title.TitleTop;

namespace Pelso.Scene.Dialog.Option;

/// <summary>The words of the settings, and the two questions that the title's menu asks too.</summary>
public static class OptionDialogCommon
{
    /// <summary>
    /// The numeric value is also the count of leading tabs that the facilitator leaves out, so the
    /// order matters.
    /// </summary>
    public enum DialogType { Home, Research, Adv }
    public enum TabType { System, Message, Adv }
    public enum TextSpeed { Slow, Normal, First, All }
    public enum PageTurnSpeed { Slow, Normal, First }
    public enum VoiceDownload { Check, AlwaysDownload, NoDownload }

    /// <returns>1 when the player wants it</returns>
    public static Task<int> DownloadAll(CancellationToken cancellationToken)
    {
        float size = ResourceManager.GetDownloadSize(ResourceManager.GetDownloadDeckProgressAll());
        return NormalDialog.Ask(NormalDialog.Title(30), NormalDialog.DownloadBody(140, size), [BotButton.Cancel, BotButton.Ok], cancellationToken);
    }

    public static async Task DeleteCache(CancellationToken cancellationToken)
    {
        var answer = await TextDialogM.Open(NormalDialog.Title(7), NormalDialog.Body(8), DialogButtonType.Double, [BotButton.Cancel, BotButton.Ok],
            cancellationToken);
        // Index 1 is Ok in the button list above; any other answer leaves the cache alone.
        if (answer.ButtonIndex != 1) return;
        // Saving comes before the deletion and the jump to the title, so changes made so far are
        // stored without waiting for the dialog to close.
        OptionSettingManager.Save();
        await ResourceManager.DeleteCacheResources(cancellationToken);
        TitleTopScene.ToNextScene();
    }
}
