/*
 * Offers five buttons that open further dialogs on top of this one, the last of which can end the
 * run. The presenter binds them in Prepare and passes on the settings and run data held in the
 * arguments. DialogMain ends either with the Close button or when the presenter reports a
 * retirement, and the result tells the two apart. The sub-dialogs return here without closing this
 * dialog, except for a confirmed retirement.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Option;
using Pelso.Scene.Dialog.ResearchDeckCheck;
using Pelso.Scene.Research.Dialog.SettingAuto;
using Pelso.Scene.Research.Dialog.SettingSkip;
using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Scene.Research;

/// <summary>Leads to the settings of auto and skip, the options and the deck, and lets the player give the run up.</summary>
public sealed class ResearchSettingDialog() : DialogBase<ResearchSettingDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    ResearchDefinition.DialogPath("Setting"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_Setting");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ResearchSettingDialog, DialogResult>(args, token);

    public sealed record DialogArgs(ResearchAutoSkipData ResearchAutoSkipData, ResearchProgressUserData ResearchProgressUserData) : IDialogArgs
    {
        /// <summary>
        /// Passed on to the deck check dialog; stays -1 when the caller sets nothing.
        /// </summary>
        public long ClassEventId { get; set; } = -1;
    }

    public sealed record DialogResult(bool IsRetirement) : IDialogResult;
}

public sealed class ResearchSettingDialogFacilitator : DialogFacilitatorBase<ResearchSettingDialog.DialogArgs>
{
    /// <summary>
    /// Second way for the dialog to end, beside its button. SetResult throws on a task that is
    /// already complete, so the retirement may be reported only once.
    /// </summary>
    readonly TaskCompletionSource<IDialogResult> _retired = new();

    protected override BotButton[] Buttons => [BotButton.Close];
    /// <summary>
    /// The presenter gets only a callback, so it need not know how the dialog ends; the callback
    /// passes 1 to get a result that says retired.
    /// </summary>
    protected override PresenterBase CreatePresenter() => new ResearchSettingDialogPresenter(Roles, Args, () => _retired.SetResult(Answer(1)));
    /// <summary>
    /// Close is the only button, at index 0, and gives IsRetirement false; the 1 comes from the
    /// retirement callback.
    /// </summary>
    protected override IDialogResult Answer(int button) => new ResearchSettingDialog.DialogResult(button == 1);

    /// <summary>
    /// WhenAny returns the task that ended first, and the second await unwraps its result or throws
    /// its exception.
    /// </summary>
    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        await await Task.WhenAny(base.DialogMain(cancellationToken), _retired.Task);
}

public sealed class ResearchSettingDialogPresenter(Roles roles, ResearchSettingDialog.DialogArgs args, Action retired) : PresenterBase(roles)
{
    readonly ResearchSettingDialogView _view = roles.View<ResearchSettingDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        var (settings, run) = (args.ResearchAutoSkipData, args.ResearchProgressUserData.ResearchModel);
        // The dialog receives the settings object itself, so what it writes there is seen by the
        // holder of ResearchAutoSkipData.
        Bind(_view.OnClickAuto, () => SettingAutoDialog.Open(new(settings.Auto, run.MainCardModel), Token));
        Bind(_view.OnClickSkip, () => SettingSkipDialog.Open(new(settings.Skip), Token));
        Bind(_view.OnClickOption, () => OptionDialog.Open(new(OptionDialogCommon.DialogType.Research), Token));
        Bind(_view.OnClickDeckCheck, TaskOPenDialogDeckCheck);
        Bind(_view.OnClickRetirement, TaskOpenDialogRetirement);
        return Task.CompletedTask;
    }

    Task TaskOPenDialogDeckCheck()
    {
        var (run, sprites) = (args.ResearchProgressUserData.ResearchModel, args.ResearchProgressUserData.Sprites);
        // The flag beside a support card is true only for the one equal to SupportCardModel4, and
        // only when RentalUserId is not -1. With a RentalUserId of 7, the fourth card gets true
        // and the others false; with -1 they are all false.
        return ResearchDeckCheckDialog.Open(new()
        {
            DeckEditCardModel = new(run.MainCardModel), MainCardSprite = sprites.GetCard01(run.MainCardId),
            SupportCards = run.GetResearchSupportCardModelCollection().Select(support =>
                (new ResearchDeckEditCardModel(support, support == run.SupportCardModel4 && run.RentalUserId != -1), sprites.GetCard01(support.CardId))).ToList(),
            ChaostoneModel = run.AmuletChaostoneModel, ChaostoneSprite = sprites.GetChaostoneIcon(), AreaLogo = sprites.GetAreaEpIcon(),
            ClassEventId = args.ClassEventId,
        }, Token);
    }

    /// <summary>
    /// Runs in a fixed order: ask, delete the run on the server, reset the tap override, then
    /// report. Reporting earlier would close the dialog as retired before the server had answered.
    /// </summary>
    async Task TaskOpenDialogRetirement()
    {
        BotButton[] answers = [BotButton.Gray(NormalDialog.Button(4)), new(DialogButtonColor.Mint, DialogButtonSEType.Confirm, NormalDialog.Button(6))];
        // Index 0 is the grey answer, which leaves the run and this dialog as they are.
        if (await NormalDialog.Ask(NormalDialog.Title(16), NormalDialog.Body(22), answers, Token) == 0) return;
        // If the request throws, the lines below are skipped and the dialog is not told of a
        // retirement.
        await APIResearchDelete.Request(Token);
        ScreenTapManager.OverrideReset();
        retired();
    }
}

public sealed class ResearchSettingDialogView : ViewBase
{
    [Field] OskorButton _auto = null!, _skip = null!, _option = null!, _deckCheck = null!, _retirement = null!;

    public Observable<Unit> OnClickAuto => _auto.OnClickAsObservable();
    public Observable<Unit> OnClickSkip => _skip.OnClickAsObservable();
    public Observable<Unit> OnClickOption => _option.OnClickAsObservable();
    public Observable<Unit> OnClickDeckCheck => _deckCheck.OnClickAsObservable();
    public Observable<Unit> OnClickRetirement => _retirement.OnClickAsObservable();
}
