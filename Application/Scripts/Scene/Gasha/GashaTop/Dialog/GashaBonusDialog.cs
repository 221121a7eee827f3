/*
 * Lists the bonuses of a machine in a dialog with a close button. The facilitator passes the
 * machine's model to the presenter, whose Start has the view create one row per bonus. Each row
 * fills in its own texts and mark at once and returns the loading of its icon as a task.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>What each draw of ten brings, and how far the player is in the cycle.</summary>
public sealed class GashaBonusDialog() : DialogBase<GashaBonusFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_BonusConfirm.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Btn_BonusConfirm");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<GashaBonusDialog>(args, token);

    public sealed record DialogArgs(GashaModel GashaModel) : IDialogArgs;
}

public sealed class GashaBonusFacilitator : DialogFacilitatorBase<GashaBonusDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new GashaBonusPresenterMain(Roles, Args);
}

public sealed class GashaBonusPresenterMain(Roles roles, GashaBonusDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly GashaBonusViewMain _viewMain = roles.View<GashaBonusViewMain>();

    /// <summary>
    /// Finishes when the icons of all rows have loaded, and fails if one of them fails.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken) => _viewMain.SetUp(args, Token);
}

public sealed class GashaBonusViewMain : ViewBase
{
    [Field] Transform _content = null!;
    [Field] Template _baseItem = null!;

    /// <summary>
    /// WhenAll runs through the list once, so the rows are created in list order while their icons
    /// load side by side. The index starts at 0 and the label at 1: the third bonus has i = 2 and
    /// shows 3. An empty list completes at once.
    /// </summary>
    public Task SetUp(GashaBonusDialog.DialogArgs args, CancellationToken token) => Task.WhenAll(args.GashaModel.GetGashaBonusInfoList()
        .Select((bonus, i) => _baseItem.Create(_content).GetComponent<GashaBonusItem>()!.SetItem(bonus, token, i + 1)));
}

public sealed class GashaBonusItem : Component
{
    [Field] Text _dayText = null!, _itemName = null!;
    [Field] IconItemView _iconItemView = null!;
    [Field] SceneObject _getObj = null!;

    public Task SetItem(GashaModel.GashaBonusInfo info, CancellationToken token, int count)
    {
        _dayText.Value = StringCategory.UIGasha.Text("Num_Bonus", count);
        _itemName.Value = IconItemView.GetRewradName(info);
        // Rows come from a template, so the mark is set both ways and does not depend on the state
        // it was saved in.
        _getObj.SetActive(info.IsReceived);
        return _iconItemView.SetItemIcon(info, token);
    }
}
