/*
 * Carries out the actions of the setting dialog's buttons: ButtonAction picks a method by type,
 * and that method opens the matching dialog with data from the arguments. Retirement is the one
 * action with a lasting outcome here, published through the Retirement task, which the facilitator
 * awaits to close the dialog.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Option;
using Pelso.Scene.Dialog.ResearchDeckCheck;
using Pelso.Scene.Research.Dialog.SettingAuto;
using Pelso.Scene.Research.Dialog.SettingSkip;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchSettingDialogDefines;

namespace Pelso.Scene.Research;

public sealed class ResearchSettingDialogModel(ResearchSettingDialog.DialogArgs args, CancellationToken token) : ModelBase
{
    /// <summary>
    /// Completed only at the end of a confirmed retirement; it stays open when the player refuses
    /// or the request throws.
    /// </summary>
    readonly TaskCompletionSource _retirement = new();

    /// <summary>Ends once the server has let the run go.</summary>
    public Task Retirement => _retirement.Task;

    /// <summary>
    /// The returned task lasts as long as the opened dialog's task. A new action type needs its own
    /// arm, or it falls to the last one and does nothing.
    /// </summary>
    public Task ButtonAction(ButtonActionType action) => action switch
    {
        ButtonActionType.Auto => TaskOpenDialogSettingAuto(),
        ButtonActionType.Skip => TaskOpenDialogSettingSkip(),
        ButtonActionType.Option => TaskOpenDialogOption(),
        ButtonActionType.DeckCheck => TaskOPenDialogDeckCheck(),
        ButtonActionType.Retirement => TaskOpenDialogRetirement(),
        _ => Task.CompletedTask,
    };

    Task TaskOpenDialogSettingAuto() =>
        SettingAutoDialog.Open(new(args.ResearchAutoSkipData.Auto, args.ResearchProgressUserData.ResearchModel.MainCardModel), token);

    Task TaskOpenDialogSettingSkip() => SettingSkipDialog.Open(new(args.ResearchAutoSkipData.Skip), token);
    Task TaskOpenDialogOption() => OptionDialog.Open(new(OptionDialogCommon.DialogType.Research), token);

    Task TaskOPenDialogDeckCheck()
    {
        // The support card flag needs two conditions: the card equals SupportCardModel4, and
        // RentalUserId is not -1. With a RentalUserId of -1 even the fourth card gets false.
        var (run, sprites) = (args.ResearchProgressUserData.ResearchModel, args.ResearchProgressUserData.Sprites);
        return ResearchDeckCheckDialog.Open(new()
        {
            DeckEditCardModel = new(run.MainCardModel), MainCardSprite = sprites.GetCard01(run.MainCardId),
            SupportCards = [.. run.GetResearchSupportCardModelCollection().Select(support =>
                (new ResearchDeckEditCardModel(support, support == run.SupportCardModel4 && run.RentalUserId != -1), sprites.GetCard01(support.CardId)))],
            ChaostoneModel = run.AmuletChaostoneModel, ChaostoneSprite = sprites.GetChaostoneIcon(), AreaLogo = sprites.GetAreaEpIcon(),
            ClassEventId = args.ClassEventId,
        }, token);
    }

    async Task TaskOpenDialogRetirement()
    {
        BotButton[] answers = [BotButton.Gray(NormalDialog.Button(4)), new(DialogButtonColor.Mint, DialogButtonSEType.Confirm, NormalDialog.Button(6))];
        // 0 is the first entry of answers, the grey one; returning here leaves Retirement open, so
        // the setting dialog stays.
        if (await NormalDialog.Ask(NormalDialog.Title(16), NormalDialog.Body(22), answers, token) == 0) return;
        // Must succeed before Retirement completes, because the facilitator takes that completion
        // as proof that the run is gone.
        await APIResearchDelete.Request(token);
        ScreenTapManager.OverrideReset();
        _retirement.SetResult();
    }
}
