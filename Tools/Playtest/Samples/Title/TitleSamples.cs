/*
 * Shows the title's scenes and the dialogs reached around it, from registration to account
 * transfer and deletion. Scene samples are given the move that leads to them; dialog samples
 * either name only their type or pass an opener, which supplies fixed arguments and the token.
 * Only the top and download screens need a pose of their own.
 */
using Pelso.Scene.Debug;
using Pelso.Scene.Title;
using Pelso.Scene.Title.TitleDownload;
using Pelso.Scene.Title.TitleTop;

namespace Pelso.Playtest.Samples;

sealed class TitleTopSample() : SceneSample<TitleTopScene>(TitleTopScene.ToNextScene)
{
    public override async Task Pose(Walk walk)
    {
        // Both conditions matter: the start label must be shown and the screen at rest before the
        // user id button is tapped.
        await walk.Until(() => walk.IsShown("Start") && Walk.IsAtRest, "see the title");
        await walk.Tap("userIdButton");
        await walk.Wait(.5);
    }
}

sealed class TitleDownloadSample()
    : SceneSample<TitleDownloadScene>(static () => TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.DownloadAll, SceneType.TitleTop, null))
{
    /// <summary>With nothing to fetch the screen would be gone at once.</summary>
    public override Task Prepare(Walk walk) => ResourceManager.DeleteCacheResources(default);
    /// <summary>
    /// Waits until taps are enabled, which serves as the sign that the download screen is ready.
    /// Prepare has emptied the cache by then, so there is something to fetch.
    /// </summary>
    public override Task Pose(Walk walk) => walk.Until(static () => ScreenTapManager.IsEnabledTap, "download");
}

sealed class DebugMenuSample() : SceneSample<Scene.Debug.DebugMenu.DebugMenuScene>(static () => Scene.Debug.DebugMenu.DebugMenuScene.ToNextScene(false));

sealed class DebugBootSample() : SceneSample<DebugBootScene>(DebugBootScene.ToNextScene);

sealed class TitleMenuDialogSample : DialogSample<TitleMenuDialog>;

sealed class TermsOfServiceDialogSample : DialogSample<TermsOfServiceDialog>;

/// <summary>
/// The shown dialog is a plain TextDialogS, opened through LostPlayer.Ask with two text keys and,
/// after the token, a folder and a time for the message.
/// </summary>
sealed class LostPlayerSample() : DialogSample<TextDialogS>(static token =>
    LostPlayer.Ask("Player_MissingButCopied", "Player_PutBack", token, "/home/nagisa/.local/share/Pelso/server", "12月27日 13:05"));

sealed class UserRegistrationDialogSample : DialogSample<UserRegistrationDialog>;

sealed class UserRegistrationConfirmDialogSample()
    : DialogSample<UserRegistrationConfirmDialog>(static token => UserRegistrationConfirmDialog.Open("ミドリ", "スナオ", 1, token));

sealed class DeleteUserDataDialogSample : DialogSample<DeleteUserDataDialog>;

sealed class AccountDeleteDialogSample : DialogSample<AccountDeleteDialog>;

sealed class TransferNoticeDialogSample : DialogSample<TransferNoticeDialog>;

sealed class VLIDAuthenticateTransferDialogSample : DialogSample<VLIDAuthenticateTransferDialog>;

/// <summary>
/// The id has twelve digits, so the dialog is seen with a long number; it is a long literal, too
/// big for an int.
/// </summary>
sealed class TransferConfirmDialogSample() : DialogSample<TransferConfirmDialog>(static token => TransferConfirmDialog.Open(123456789012, "ナギサ", token));

sealed class TransferCompleteDialogSample() : DialogSample<TransferCompleteDialog>(static token => TransferCompleteDialog.Open(123456789012, "ナギサ", token));
