/*
 * Takes a settled player from the title into the game. Enter splits by tutorial: a player who has
 * finished it logs in and goes on to the login bonus, or to the download scene if content is
 * missing; the others go to the scene their progress stands at. Both ways may ask the player to
 * agree to a download, and a refusal comes back as false, which leaves the player on the title.
 */
using Pelso.Scene.Title.TitleLoginBonus;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Pelso.Scene.Dialog;
using Pelso.Scene.Title.TitleDownload;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleTop;

/// <summary>Sees to the content that the game needs next, and goes there.</summary>
public sealed partial class TitleTopPresenterMain
{
    /// <summary>False when the player stays on the title.</summary>
    Task<bool> Enter(CancellationToken cancellationToken)
    {
        var status = DomainModelManager.GetUserStatusModel();
        LocalPushManager.RequestLogoutPush(Clock.Now);
        return status.IsMainTutorialEnd ? MoveToTitleDownload(cancellationToken) : OnMainTutorial(status, cancellationToken);
    }

    async Task<bool> MoveToTitleDownload(CancellationToken cancellationToken)
    {
        // The login comes before the question about the download, because its answer is needed on
        // either way: it chooses the scene after the download, or is handed to the login bonus
        // directly.
        var login = await APIUserLogin.Request(cancellationToken);
        ResourceManager.StopDownloadTutorialBack();
        var size = ResourceManager.GetDownloadSize(ResourceManager.GetDownloadDeckProgressTitleDownload());
        if (size > 0)
        {
            if (!await ConfirmSize(30, NormalDialog.DownloadBody(140, size), cancellationToken)) return false;
            // Only the content for the download scene itself is loaded here; the bulk is left to
            // that scene. Built-in content skips this step.
            if (!ResourceManager.IsBuiltIn) await Download(ResourceManager.GetDownloadDeckProgressTitleDownloadScene(), cancellationToken);
            // The login bonus follows the download only if this request counted as a login;
            // otherwise the player goes straight home and no login is passed on.
            if (login.IsLoggedIn) TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.TitleDownload, SceneType.TitleLoginBonus, login);
            else TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.TitleDownload, SceneType.HomeTop, null);
            return true;
        }
        // Nothing is missing, so no download scene comes between. The content is made ready here
        // instead, and each step is awaited before the next, so that the login bonus opens after
        // all three.
        await DownloadedContent.WriteSounds(cancellationToken);
        await DownloadedContent.SwitchTo(cancellationToken);
        await DownloadedContent.Begin(cancellationToken);
        TitleLoginBonusScene.ToNextScene(login);
        return true;
    }

    async Task<bool> OnMainTutorial(UserStatusModel status, CancellationToken cancellationToken)
    {
        var size = ResourceManager.GetDownloadSize(ResourceManager.GetDownloadDeckProgressTitleDownload());
        // Asked even when the size is 0, unlike on the way of a player who has finished the
        // tutorial.
        if (!await ConfirmSize(29, $"{NormalDialog.Size(size, 137, 138)}\n\n{NormalDialog.Body(139)}", cancellationToken)) return false;
        var progress = status.MainTutorialProgress;
        await Download(ResourceManager.GetDownloadDeckProgressTutorial(progress), cancellationToken);
        await DownloadedContent.WriteSounds(cancellationToken);
        await DownloadedContent.SwitchTo(cancellationToken);
        // This step has an entry of its own for the tutorial; the others are looked up in SceneOf.
        if (progress == CMainTutorialProgress.GashaIngame) Gasha.GashaIngame.GashaIngameScene.ToNextTutorialScene();
        else SceneManager.MoveTo(SceneOf(progress), null).Forget("tutorial");
        // The first scenes are small and start the rest themselves.
        if (progress is not (CMainTutorialProgress.TutorialStart or CMainTutorialProgress.PrologueAdv1 or CMainTutorialProgress.PrologueAdv2
            or CMainTutorialProgress.StoryMainAdv1))
            ResourceManager.StartDownloadTutorialBack();
        return true;
    }

    /// <summary>
    /// The first arm goes by the order of the enum: every defined value up to StoryMainAdv2 is a
    /// story scene, so a new value placed below it becomes one too. IsDefined keeps out numbers
    /// without a name, which end in the exception.
    /// </summary>
    static SceneType SceneOf(CMainTutorialProgress progress) => progress switch
    {
        <= CMainTutorialProgress.StoryMainAdv2 when Enum.IsDefined(progress) => SceneType.StoryAdv,
        CMainTutorialProgress.HomeTop1 or CMainTutorialProgress.HomeTop2 => SceneType.HomeTop,
        CMainTutorialProgress.GashaTop => SceneType.GashaTop,
        CMainTutorialProgress.ResearchDeck => SceneType.ResearchDeck,
        CMainTutorialProgress.ResearchIngame => SceneType.ResearchIngame,
        CMainTutorialProgress.ResearchResult => SceneType.ResearchResult,
        _ => throw new System.ComponentModel.InvalidEnumArgumentException("mainTutorialProgress", (int)progress, typeof(CMainTutorialProgress)),
    };

    static async Task<bool> ConfirmSize(int title, string body, CancellationToken cancellationToken)
    {
        var answer =
            await WithTaps(() => TextDialogM.Open(NormalDialog.Title(title), body, DialogButtonType.Double, NormalDialog.CancelOrOk, cancellationToken));
        if (answer.ButtonIndex == 0) SoundManager.PlaySeCancel();
        else SoundManager.PlaySeConfirm();
        // Button 0 is cancel; any other index counts as consent.
        return answer.ButtonIndex != 0;
    }

    /// <summary>Here on the title, with its own gauge.</summary>
    async Task Download(DownloadDeckProgress deck, CancellationToken cancellationToken)
    {
        // With nothing to load the gauge is never set up. Once it is, the finally block ends it,
        // whether the download succeeds, fails or is cancelled.
        if (ResourceManager.GetDownloadSize(deck) == 0) return;
        _viewProgress.Init();
        deck.DownloadProgressListener += (progress, _) => _viewProgress.SetDownloadProgressValue(progress.Progress);
        try { await ResourceManager.Download(deck, false, true, cancellationToken); }
        finally { _viewProgress.OnEnd(); }
    }
}
