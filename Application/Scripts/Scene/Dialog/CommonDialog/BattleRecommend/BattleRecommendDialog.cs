/*
 * Lets the player choose an attribute and, in an event, whether the event counts, and returns both
 * as one result. The presenter prepares the toggles at the start, and nothing is stored while the
 * player changes them. Only when the dialog is answered does the facilitator read them, through
 * the presenter and the view.
 */
namespace Pelso.Scene.Dialog.BattleRecommend;

/// <summary>Asks by which colour a deck is to be filled, and in an event whether its bonus comes first.</summary>
public sealed class BattleRecommendDialog() : DialogBase<BattleRecommendDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/TorixBattleDeck/Prefab/PrefabParts/Dialog/Dialog_BattleAutomaticSelect.prefab")
{
    public override string TitleText => StringCategory.UITorix.Text("AutoSelect");

    /// <returns>none when it was cancelled</returns>
    public static async Task<DialogResult?> Open(DialogArgs args, CancellationToken token) =>
        await DialogManager.Open<BattleRecommendDialog>(args, token) as DialogResult;

    /// <summary>
    /// IsEventDisplay decides whether the event toggle is shown and also whether it starts on.
    /// </summary>
    public sealed record DialogArgs(bool IsEventDisplay) : IDialogArgs;
    public sealed record DialogResult(CAttributeType AttributeType, bool IsEvent) : IDialogResult;
}

public sealed class BattleRecommendDialogFacilitator : DialogFacilitatorBase<BattleRecommendDialog.DialogArgs>
{
    BattleRecommendDialogPresenter _presenter = null!;

    /// <summary>
    /// The order gives the index that Answer receives: 0 for cancel, 1 for the button that
    /// confirms.
    /// </summary>
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UITorix.Text("Edit"))];

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);
    /// <summary>
    /// For cancel the toggles are not read. Open turns an answer that is not a DialogResult into
    /// null.
    /// </summary>
    protected override IDialogResult Answer(int button) => button == 0 ? base.Answer(button) : _presenter.GetToggleValue();
}

public sealed class BattleRecommendDialogPresenter(Roles roles, BattleRecommendDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly BattleRecommendDialogView _view = roles.View<BattleRecommendDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // The toggle gets its first state before the sounds are attached, so setting it cannot
        // play a tap.
        _view.SetEventDisplay(args.IsEventDisplay);
        _view.SetToggleAction();
        return Task.CompletedTask;
    }

    public BattleRecommendDialog.DialogResult GetToggleValue() => _view.GetToggleValue();
}

public sealed class BattleRecommendDialogView : ViewBase
{
    [Field] OskorToggle _toggleEvent = null!;
    [Field] BattleRecommendDialogAttribute[] _toggleAttributes = [];

    /// <summary>
    /// First throws when no attribute is on, so one of the toggles must be on whenever the dialog
    /// is confirmed.
    /// </summary>
    public BattleRecommendDialog.DialogResult GetToggleValue() => new(_toggleAttributes.First(static choice => choice.IsOn).AttributeType, _toggleEvent.IsOn);
    /// <summary>
    /// The assignment inside sets the state and passes the same value on: outside an event the
    /// toggle is hidden and off, so IsEvent comes back false.
    /// </summary>
    public void SetEventDisplay(bool isShown) => _toggleEvent.Object.SetActive(_toggleEvent.IsOn = isShown);

    public void SetToggleAction()
    {
        _toggleEvent.ValueChanged += static _ => SoundManager.PlaySeTap();
        foreach (var choice in _toggleAttributes) choice.SetToggleAction();
    }
}

/// <summary>The choice of one colour; none stands for all four together.</summary>
public sealed class BattleRecommendDialogAttribute : Component
{
    [Field] CAttributeType _attributeType;
    [Field] OskorToggle _toggle = null!;

    public CAttributeType AttributeType => _attributeType;
    public bool IsOn => _toggle.IsOn;

    /// <summary>
    /// Sounds only when turned on, so a toggle that goes off because another was chosen adds no
    /// second sound.
    /// </summary>
    public void SetToggleAction() => _toggle.ValueChanged += static isOn =>
    {
        if (isOn) SoundManager.PlaySeTap();
    };
}
