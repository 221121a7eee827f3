/*
 * Asks the player how a trial purchase ends and returns that as a StoreOutcome. Open passes the
 * price to the facilitator, which puts it on the pay button, and Answer turns the pressed button
 * and the view's toggles into the result.
 */
namespace Pelso.Scene.Shop;

/// <summary>Where a real store would take the money. The player chooses how the purchase ends.</summary>
public sealed class StoreSheetDialog() : DialogBase<StoreSheetDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Shop/Prefab/PrefabParts/Dialog/Dialog_StoreSheet.prefab")
{
    public override string TitleText => "おためしストア";

    public static async Task<StoreOutcome> Open(decimal price, CancellationToken cancellationToken) =>
        (await Open<StoreSheetDialog, DialogResult>(new DialogArgs(price), cancellationToken)).Outcome;

    public sealed record DialogArgs(decimal Price) : IDialogArgs;
    public sealed record DialogResult(StoreOutcome Outcome) : IDialogResult;
}

public sealed class StoreSheetDialogFacilitator : DialogFacilitatorBase<StoreSheetDialog.DialogArgs>
{
    /// <summary>
    /// The order counts: Answer takes button 0 for Cancel.
    /// </summary>
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(ShopData.PriceText(Args.Price))];

    /// <summary>
    /// The toggles are read only when the pay button was pressed.
    /// </summary>
    protected override IDialogResult Answer(int button) =>
        new StoreSheetDialog.DialogResult(button == 0 ? StoreOutcome.Cancel : Roles.View<StoreSheetDialogView>().Outcome);
}

public sealed class StoreSheetDialogView : ViewBase
{
    [Field] OskorToggle _fails = null!;
    [Field] OskorToggle _isLost = null!;

    /// <summary>
    /// _fails wins when both toggles are on, and with both off the payment goes through.
    /// </summary>
    public StoreOutcome Outcome => _fails.IsOn ? StoreOutcome.Fail : _isLost.IsOn ? StoreOutcome.PayAndLose : StoreOutcome.Pay;
}
