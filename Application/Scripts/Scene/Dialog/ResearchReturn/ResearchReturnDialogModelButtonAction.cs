/*
 * Carries out the choices for an unfinished run: leave, resume or delete. Whatever settles the
 * matter completes _isCanceled, on which the dialog's end depends; TrySetResult lets a later
 * attempt pass without an exception. Resuming goes by the run that the server returns, not by the
 * one on display.
 */
using System.ComponentModel;
using Pelso.Scene.Research;
using Pelso.Scene.ResearchBattle;
using Pelso.Scene.ResearchResult;
using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Scene.Dialog.ResearchReturn;

public sealed class ResearchReturnDialogModelButtonAction : ModelBase
{
    /// <summary>
    /// Set here and not received, to bring up the usual request error dialog without a failed
    /// request.
    /// </summary>
    const int RefusedStatus = 480, OtherVersion = 21;

    readonly TaskCompletionSource<bool> _isCanceled = new();

    /// <summary>Done when the dialog has its outcome.</summary>
    public Task<bool> IsCanceled => _isCanceled.Task;

    public void OnTapCancel() => _isCanceled.TrySetResult(true);

    public async Task OnTapResearchReturn(CancellationToken token)
    {
        using (ScreenTapManager.HoldTap())
        {
            if ((await APIResearchReturn.Request(token)).ResearchModel is { } run)
            {
                // The curtain is raised above the dialog before it fades in, or the dialog would
                // still show. The scene changes only when the fade is done.
                FadeResearchManager.SetOrderInLayerOverDialog();
                await FadeResearchManager.FadeIn(token);
                MoveTo(run);
                _isCanceled.TrySetResult(false);
                return;
            }
            await APIResearchDelete.Request(token);
        }
        // This stands outside the using block, so that taps are free again and the message can be
        // answered.
        await DialogManager.OpenHttpRequestErrorDialog(new("/api/research/return", RefusedStatus, OtherVersion), token);
        OnTapCancel();
    }

    public async Task OnTapResearchCancel(CancellationToken token)
    {
        BotButton[] answers = [BotButton.Gray(NormalDialog.Button(2)), BotButton.Pink(NormalDialog.Button(1))];
        // Answer 0 is the gray button, the first in the list. Returning leaves the task open, and
        // the dialog with it.
        if (await NormalDialog.Ask(NormalDialog.Title(1), NormalDialog.Body(1), answers, token) == 0) return;
        using var hold = ScreenTapManager.HoldTap();
        await APIResearchDelete.Request(token);
        OnTapCancel();
    }

    static void MoveTo(ResearchModel run)
    {
        // The guarded Ep case has to come first: an ending episode joins the fight's states, while
        // an Ep of type NonEdEp fails the guard and goes on to ResearchScene.
        switch (run.CurrentResearchState)
        {
            // The closing episode is told on the stage of the fight.
            case CResearchState.Ep when run.GetResearchEdEpType() != CResearchEdEpType.NonEdEp:
            case CResearchState.Quarvel or CResearchState.Battle:
                ResearchBattleScene.ToNextScene(isResume: true, isLoop: false);
                break;
            case CResearchState.TurnStart or CResearchState.Command or CResearchState.Ep or CResearchState.TargetCheck:
                ResearchScene.ToNextScene(run);
                break;
            case CResearchState.Result:
                ResearchResultScene.ToNextScene(isLoop: false);
                break;
            default: throw new InvalidEnumArgumentException("researchModel.CurrentResearchState", (int)run.CurrentResearchState, typeof(CResearchState));
        }
    }
}
