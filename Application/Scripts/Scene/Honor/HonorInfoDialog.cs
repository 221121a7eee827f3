/*
 * Shows one honor with its picture or a placeholder, its description, and the actions that its
 * state allows. The presenter derives the list of actions once from DialogArgs. The facilitator
 * shows them behind a close button, and the index of the button pressed is turned back into an
 * action through the same list. CreatePresenter must have run before Buttons or Answer is used,
 * since both go through _presenter.
 */
using static Pelso.Scene.Honor.HonorList.HonorInfoDialog.DialogResult;

namespace Pelso.Scene.Honor.HonorList;

/// <summary>Says how an honor is earned, and offers what can be done with it. The list carries that out.</summary>
public sealed class HonorInfoDialog() : DialogBase<HonorInfoDialogFacilitor>(DialogSize.DialogM, DialogButtonType.Triple,
    "Application/Resource/UI/Scene/Honor/Prefab/PrefabParts/Dilaog/Dialog_HonorInfo.prefab")
{
    public override string TitleText => "称号";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) => Open<HonorInfoDialog, DialogResult>(args, cancellationToken);

    /// <param name="SetSub">some sub honor is chosen</param>
    public sealed record DialogArgs(string HonorPath, string HonorDescription, bool IsGet, bool IsMain, bool IsSub, bool SetSub) : IDialogArgs;

    public sealed record DialogResult(HonorDialogBottomButtonType ClickButtonType) : IDialogResult
    {
        public enum HonorDialogBottomButtonType { Close, Release, Trade, SetMain, SetSub }
    }
}

public sealed class HonorInfoDialogFacilitor : DialogFacilitatorBase<HonorInfoDialog.DialogArgs>
{
    HonorInfoDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => _presenter.Buttons;
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);
    protected override IDialogResult Answer(int button) => _presenter.CreateResult(button);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The dialog is declared with three buttons but may have one, two or three, so the frame
        // is set to the real number before it comes in. The cast relies on the values of
        // DialogButtonType matching their number of buttons.
        dialogFrame.BotButtonSet!.SetButtonType((DialogButtonType)Buttons.Length);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class HonorInfoDialogPresenter(Roles roles, HonorInfoDialog.DialogArgs honor) : PresenterBase(roles)
{
    readonly HonorInfoDialogView _dialogView = roles.View<HonorInfoDialogView>();

    /// <summary>Those that follow the close button.</summary>
    readonly (string Key, HonorDialogBottomButtonType Type)[] _botButtonList = honor switch
    {
        { IsGet: false } or { IsMain: true, SetSub: false } => [],
        { IsMain: true } => [("Btn_SubReplace", HonorDialogBottomButtonType.Trade)],
        { IsSub: true } => [("Btn_Off", HonorDialogBottomButtonType.Release), ("Btn_MainReplace", HonorDialogBottomButtonType.SetMain)],
        _ => [("Btn_SubSet", HonorDialogBottomButtonType.SetSub), ("Btn_MainSet", HonorDialogBottomButtonType.SetMain)],
    };

    /// <summary>
    /// The arms of the list above are tried from the top. An honor not yet earned, or a main honor
    /// while no sub honor is chosen, leaves Close alone. A main honor beside a sub honor adds the
    /// exchange of the two, a sub honor adds release and promotion to main, and another earned
    /// honor adds both ways of setting it.
    /// </summary>
    public BotButton[] Buttons =>
    [
        BotButton.Close,
        .. _botButtonList.Select(static offer => new BotButton(DialogButtonColor.Mint, DialogButtonSEType.Confirm, StringCategory.UIHonor.Text(offer.Key))),
    ];

    /// <summary>
    /// Close takes place 0 and shifts the list by one: for a sub honor, button 2 reads entry 1,
    /// which is SetMain. Order here and in Buttons must stay the same.
    /// </summary>
    public HonorInfoDialog.DialogResult CreateResult(int button) => new(button == 0 ? HonorDialogBottomButtonType.Close : _botButtonList[button - 1].Type);

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _dialogView.SetHonorDescription(honor.HonorDescription);
        _dialogView.SetActiveLimitDate(false);
        _dialogView.SetActiveNonHonorImage(!honor.IsGet);
        _dialogView.SetActiveHonorImage(honor.IsGet);
        // Only an earned honor has its picture loaded; for others the placeholder is on and the
        // path goes unused.
        return honor.IsGet ? _dialogView.LoadHonorImage(honor.HonorPath, Token) : Task.CompletedTask;
    }
}

public sealed class HonorInfoDialogView : ViewBase
{
    [Field] OskorImage _honorImage = null!;
    [Field] SceneObject _nonHonorImage = null!;
    [Field] Text _honorDescription = null!;
    [Field] Text _hornorGetLimitDate = null!;

    public void SetActiveNonHonorImage(bool isActive) => _nonHonorImage.SetActive(isActive);
    public void SetActiveHonorImage(bool isActive) => _honorImage.Object.SetActive(isActive);
    public void SetHonorDescription(string text) => _honorDescription.Value = text;
    public void SetActiveLimitDate(bool isActive) => _hornorGetLimitDate.Object.SetActive(isActive);
    public void SetHornorGetLimitDate(string date) => _hornorGetLimitDate.Value = StringCategory.UIHonor.Text("Limit_Get", date);

    /// <summary>
    /// The sprite is replaced only when the load has succeeded; if it throws, the image keeps what
    /// it had.
    /// </summary>
    public async Task LoadHonorImage(string path, CancellationToken cancellationToken) =>
        _honorImage.Sprite = await ResourceManager.Load<Sprite>(path, cancellationToken, cancellationToken);
}
