/*
 * Lets the player set a number of pieces by steps of one or ten and returns it, or 0 on cancel.
 * The facilitator fills the view before the dialog comes in and reads UseItemCount from it for the
 * answer. In the view each step goes through UpdateView, which limits the count and redraws
 * number, stock and buttons together.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>Asks how many pieces of a gift are given.</summary>
public sealed class VIPRoomPresentNumDialog() : DialogBase<VIPRoomPresentNumFacilitator>(DialogSize.DialogS, DialogButtonType.Double,
    DearnessCommon.Dialogs + "Dialog_PresentNum.prefab")
{
    public override string TitleText => "プレゼント";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<VIPRoomPresentNumDialog, DialogResult>(args, token);

    public sealed record DialogArgs(DearnessItemModel ItemModel) : IDialogArgs;

    /// <param name="UseCount">0 when cancelled</param>
    public sealed record DialogResult(int UseCount) : IDialogResult;
}

public sealed class VIPRoomPresentNumFacilitator : DialogFacilitatorBase<VIPRoomPresentNumDialog.DialogArgs>
{
    VIPRoomPresentNumViewMain View => Roles.View<VIPRoomPresentNumViewMain>();

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];

    /// <summary>
    /// 0 is the place of Cancel in Buttons; with the order changed, a cancel would count as a gift.
    /// </summary>
    protected override IDialogResult Answer(int button) => new VIPRoomPresentNumDialog.DialogResult(button == 0 ? 0 : View.UseItemCount);

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await View.SetUp(Args.ItemModel, cancellationToken);
    }
}

public sealed class VIPRoomPresentNumViewMain : ViewBase
{
    [Field] IconItemView _iconView = null!;
    [Field] OskorButton _minBtn = null!, _minusBtn = null!, _plusBtn = null!, _maxBtn = null!;
    [Field] Text _itemText = null!, _stock = null!;

    public int UseItemCount { get; private set; }

    (OskorButton Button, int Step)[] Steps => [(_minBtn, -10), (_minusBtn, -1), (_plusBtn, 1), (_maxBtn, 10)];

    public async Task SetUp(DearnessItemModel gift, CancellationToken token)
    {
        _itemText.Value = gift.ItemName;
        foreach (var (button, step) in Steps) button.OnClickAsObservable().Bind(() => UpdateView(UseItemCount + step, gift.Num), Object.Token);
        await _iconView.SetItemIcon(gift, token);
        UpdateView(1, gift.Num);
    }

    void UpdateView(int count, int owned)
    {
        // With 7 owned, +10 from 1 gives 11 and is cut to 7, and -10 from 7 gives -3 and is raised
        // to 1.
        UseItemCount = Math.Max(1, Math.Min(count, owned));
        _iconView.SetItemNum(UseItemCount);
        _stock.Value = $"所持数 {owned:N0} → {owned - UseItemCount:N0}";
        // At 1 both lowering buttons go dead, at the full stock both raising ones.
        foreach (var (button, step) in Steps) button.Interactable = step < 0 ? UseItemCount > 1 : UseItemCount < owned;
    }
}
