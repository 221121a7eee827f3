/*
 * Lets the player choose a number of battles and shows the BP before and after them. A click in
 * the view goes through the presenter to the model, which changes the count and sends all three
 * numbers back to the view through ActionSetBp. The facilitator shares the same model, and reads
 * the chosen count from it when the dialog is answered.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Asks how many battles to fight at once; each costs one BP.</summary>
public sealed class BpDeficientDialog() : DialogBase<BpDeficientDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/StandardBattleResult/Prefab/PrefabParts/Dialog/Dialog_BPDeficient.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_BPDeficient");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<BpDeficientDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel, int PlayCount) : IDialogResult;
}

public sealed class BpDeficientDialogFacilitator : DialogFacilitatorBase
{
    readonly BpDeficientModelControl _modelControl = new();

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIStandardBattle.Text("Btn_BattleStart"))];

    protected override PresenterBase CreatePresenter() => new BpDeficientDialogPresenter(Roles, _modelControl);
    /// <summary>
    /// The button number is the index in Buttons, so cancel must stay first there. Cancelling
    /// answers with a count of 0, whatever was chosen.
    /// </summary>
    protected override IDialogResult Answer(int button) => new BpDeficientDialog.DialogResult(button == 0, button == 0 ? 0 : _modelControl.PlayCount);
}

public sealed class BpDeficientModelControl : ModelBase
{
    /// <summary>The count, the BP before and the BP after.</summary>
    public Action<int, int, int> ActionSetBp { get; set; } = null!;

    public int PlayCount { get; private set; } = 1;

    /// <summary>
    /// The count is not limited here; the view keeps it in range by disabling the buttons.
    /// </summary>
    public void ButtonClick(bool isPlus)
    {
        PlayCount += isPlus ? 1 : -1;
        SetBpData();
    }

    public void SetBpData()
    {
        var bp = DomainModelManager.GetUserStatusModel().BP;
        ActionSetBp(PlayCount, bp, bp - PlayCount);
    }
}

public sealed class BpDeficientDialogPresenter(Roles roles, BpDeficientModelControl modelControl) : PresenterBase(roles)
{
    readonly BpDeficientView _view = roles.View<BpDeficientView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_view.OnClickPlus, () => modelControl.ButtonClick(isPlus: true));
        Bind(_view.OnClickMinus, () => modelControl.ButtonClick(isPlus: false));
        // Must be set before SetBpData, which calls it at once to show the starting count.
        modelControl.ActionSetBp = _view.SetBpData;
        modelControl.SetBpData();
        return Task.CompletedTask;
    }
}

public sealed class BpDeficientView : ViewBase
{
    [Field] SpriteNumViewBase _numPlayCount = null!, _numBeforeBp = null!, _numAfterBp = null!;
    [Field] OskorButton _buttonPlus = null!, _buttonMinus = null!;

    public Observable<Unit> OnClickPlus => _buttonPlus.OnClickAsObservable();
    public Observable<Unit> OnClickMinus => _buttonMinus.OnClickAsObservable();

    /// <summary>
    /// Plus needs BP left over and minus a count above 1. With 3 BP, a count of 1 leaves 2 and only
    /// plus works; a count of 3 leaves 0 and only minus works.
    /// </summary>
    public void SetBpData(int playCount, int before, int after)
    {
        _numPlayCount.SetValue(playCount);
        _numBeforeBp.SetValue(before);
        _numAfterBp.SetValue(after);
        (_buttonPlus.Interactable, _buttonMinus.Interactable) = (after > 0, playCount > 1);
    }
}
