/*
 * Runs from the tap on the title until the player is in the game or back on the title. StartGame
 * holds all taps, has SettleAccount make sure of a player, terms and consents, and then calls
 * Enter. The steps report by bool whether to go on, and failures come back to StartGame as
 * exceptions. Dialogs have to open through WithTaps, or the hold would keep the player from
 * answering.
 */
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Gasha;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleTop;

/// <summary>From a tap on the title to a player whom the server knows.</summary>
public sealed partial class TitleTopPresenterMain
{
    const int StartSound = 71;
    const int NotAnswered = -1;

    async Task StartGame()
    {
        // Held to the end of the method, so a second tap cannot start the flow again while it
        // runs.
        using var hold = ScreenTapManager.HoldTap();
        SoundManager.PlaySe01Common(StartSound);
        // Entering the game ends this scene, so the way there must not end with it.
        using var source = new CancellationTokenSource();
        _mainView.ShowInvitation(false);
        try
        {
            if (await SettleAccount(source.Token) && await Enter(source.Token)) return;
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            // The report needs the player's taps, so the hold ends before it opens. A cancellation
            // is not caught here and leaves the method without a report.
            hold.Dispose();
            // Staying is offered only while the title scene is still there; the flow may already
            // have moved on when it fails.
            await BootManager.ReportFailure(fault, canStay: !CancellationTokenOnSceneUnload.IsCancellationRequested);
        }
        // Reached after a refusal or a reported failure: the title asks for a tap again. On
        // success the method has returned before this.
        _mainView.ShowInvitation(true);
    }

    /// <summary>The screen takes taps only where the flow itself waits for the player.</summary>
    static async Task<T> WithTaps<T>(Func<Task<T>> dialog)
    {
        // The using puts the holds back in force when the dialog closes, and also when it throws.
        using var taps = ScreenTapManager.SuspendHolds();
        return await dialog();
    }

    /// <summary>False when the player stays on the title.</summary>
    static async Task<bool> SettleAccount(CancellationToken cancellationToken)
    {
        if (HttpRequestManager.IsNeetInitialRequests && !await RetryInitialRequests(cancellationToken)) return false;
        if (HttpRequestManager.IsNeedCreateUser)
        {
            // The checks run in this order and the first that fails ends the flow, so no names are
            // asked for before the old player and the save are settled. OnCreateUser answers the
            // other way round: true means that there is no player.
            if (!await LostPlayer.IsGivenUp(cancellationToken) || !await IsSaveFit(cancellationToken) || await OnCreateUser(cancellationToken)) return false;
            LocalPushManager.RequestLoginPush(Clock.Now);
            AdjustManager.SendAccountCreate();
            return true;
        }
        if (HttpRequestManager.IsUpdateTermsOfService)
        {
            await WithTaps(() => NormalDialog.Tell(36, 146, BotButton.Ok, cancellationToken));
            if ((await WithTaps(() => TermsOfServiceDialog.Open(cancellationToken))).IsCancel) return false;
            await APIUserConsentTerm.Request(cancellationToken);
            // The initial requests are sent again once the new terms are accepted, and the player
            // can still be turned away by them.
            if (!await RetryInitialRequests(cancellationToken)) return false;
        }
        // Only a player who already existed gets here; a new one has answered the same dialog in
        // OnCreateUser.
        if (await IsConsentMissing(cancellationToken)) await MorvishConsent.Send(await ShowMorvishDialog(cancellationToken), cancellationToken);
        return true;
    }

    /// <summary>A player whose id is not stored is lost at the next start, and a new one must not hide that an old one is out of reach.</summary>
    static async Task<bool> IsSaveFit(CancellationToken cancellationToken)
    {
        // Saving first makes IsStored tell of the save as it is now.
        LocalSaveManager.Save();
        if (!LocalSaveManager.IsStored)
        {
            await Ask("Save_NotStored", BotButton.Ok);
            return false;
        }
        if (!LocalSaveManager.WasSetAside) return true;
        // Button 0 is cancel and keeps the save that was set aside; only the choice to begin anew
        // forgets it.
        if (await Ask("Save_SetAside", BotButton.Cancel, BotButton.Pink(StringCategory.UISystem.Text("Save_BeginAnew"))) == 0) return false;
        LocalSaveManager.ForgetSetAside();
        return true;

        Task<int> Ask(string key, params BotButton[] buttons) =>
            WithTaps(() => NormalDialog.Ask(StringCategory.UISystem.Text("Save_Title"), StringCategory.UISystem.Text(key), buttons, cancellationToken));
    }

    /// <summary>
    /// A player who was never asked needs no request to the server. Otherwise one consent in state
    /// -1 is enough to ask again.
    /// </summary>
    static async Task<bool> IsConsentMissing(CancellationToken cancellationToken) =>
        !DomainModelManager.GetUserStatusModel().HasConsentRequested ||
        (await APIMorvishConsentInfos.Request(cancellationToken)).MorvishConsentInfoList.Exists(static info => info.ConsentState == NotAnswered);

    static Task<WebViewDialogBase.DialogResultBase> ShowMorvishDialog(CancellationToken cancellationToken) =>
        WithTaps(() => MorvishConsent.Ask(cancellationToken));

    /// <summary>Asks the server anew; false when it turns the player away.</summary>
    static async Task<bool> RetryInitialRequests(CancellationToken cancellationToken)
    {
        // The reasons to turn the player away are checked in turn, and only the first is told: a
        // stopped account, maintenance, then an outdated app.
        var basic = await HttpRequestManager.SendInitialRequests(cancellationToken);
        var ok = StringManager.GetDialogStringOk();
        if (basic.IsAccountStop)
        {
            await WithTaps(() => TextDialogM.Open(NormalDialog.Title(35), NormalDialog.Body(145), DialogButtonType.Single, [(DialogButtonColor.Pink, ok)],
                cancellationToken));
            return false;
        }
        if (basic.IsMaintenance)
        {
            await WithTaps(() => DialogManager.Open<MaintenanceDialog>(new MaintenanceDialog.DialogArgs(), cancellationToken));
            return false;
        }
        if (basic.IsNeedAppicationUpdate)
        {
            await WithTaps(() => NormalDialog.Tell(34, 144, BotButton.Pink(NormalDialog.Button(14)), cancellationToken));
            HttpRequestErrorDialog.OpenStorePage();
            return false;
        }
        // Only a complete answer is followed by a wait for the player's data. An incomplete one
        // still returns true, as when a player has yet to be made.
        if (basic.IsComplete) await DomainModelManager.WhenReady(cancellationToken);
        return true;
    }

    /// <summary>Makes a new player; true when there is none in the end.</summary>
    static async Task<bool> OnCreateUser(CancellationToken cancellationToken)
    {
        // Declining the terms ends it before any names are asked for.
        if ((await WithTaps(() => TermsOfServiceDialog.Open(cancellationToken))).IsCancel) return true;
        // The answer is kept until the player exists and is sent only at the end.
        var consent = await ShowMorvishDialog(cancellationToken);
        UserRegistrationDialog.DialogResult? names = null;
        UserRegistrationConfirmDialog.DialogResult confirmed;
        do
        {
            // Starts with null; after a cancelled confirmation the last entries are handed back to
            // the dialog, and the loop goes on until the names are confirmed.
            names = await WithTaps(() => UserRegistrationDialog.Open(names, cancellationToken));
            confirmed = await WithTaps(() => UserRegistrationConfirmDialog.Open(names.UserName, names.HeroName, names.FirstPersonType, cancellationToken));
        }
        while (confirmed.IsCancel);
        // The names are confirmed by now, but a player turned away here must still not enter, so
        // the result is true.
        if (HttpRequestManager.IsNeetInitialRequests && !await RetryInitialRequests(cancellationToken)) return true;
        await DomainModelManager.WhenReady(cancellationToken);
        await MorvishConsent.Send(consent, cancellationToken);
        return false;
    }
}
