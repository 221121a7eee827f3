namespace Pelso.Scene.Dialog.BattleRecommend;

/// <summary>Asks by which colour a deck is to be filled, and in an event whether its bonus comes first.</summary>
public sealed class BattleRecommendDialog() : DialogBase<BattleRecommendDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/TorixBattleDeck/Prefab/PrefabParts/Dialog/Dialog_BattleAutomaticSelect.prefab")
{
    public override string TitleText => StringCategory.UITorix.Text("AutoSelect");

    /// <returns>none when it was cancelled</returns>
    public static async Task<DialogResult?> Open(DialogArgs args, CancellationToken token) =>
        await DialogManager.Open<BattleRecommendDialog>(args, token) as DialogResult;

    public sealed record DialogArgs(bool IsEventDisplay) : IDialogArgs;
    public sealed record DialogResult(CAttributeType AttributeType, bool IsEvent) : IDialogResult;
}

public sealed class BattleRecommendDialogFacilitator : DialogFacilitatorBase<BattleRecommendDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UITorix.Text("Edit"))];

    BattleRecommendDialogView View => Roles.View<BattleRecommendDialogView>();

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        View.SetEventDisplay(Args.IsEventDisplay);
        View.SetToggleAction();
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    protected override IDialogResult Answer(int button) => button == 0 ? base.Answer(button) : View.GetToggleValue();
}

public sealed class BattleRecommendDialogView : ViewBase
{
    [Field] OskorToggle _toggleEvent = null!;

    /// <summary>In the order of the attributes; the first, for none, stands for all four together.</summary>
    [Field] OskorToggle[] _toggleAttributes = [];

    public BattleRecommendDialog.DialogResult GetToggleValue() =>
        new((CAttributeType)Array.FindIndex(_toggleAttributes, static toggle => toggle.IsOn), _toggleEvent.IsOn);

    public void SetEventDisplay(bool isShown) => _toggleEvent.Object.SetActive(_toggleEvent.IsOn = isShown);

    public void SetToggleAction()
    {
        _toggleEvent.ValueChanged += static _ => SoundManager.PlaySeTap();
        foreach (var toggle in _toggleAttributes)
            toggle.ValueChanged += static isOn =>
            {
                if (isOn) SoundManager.PlaySeTap();
            };
    }
}
