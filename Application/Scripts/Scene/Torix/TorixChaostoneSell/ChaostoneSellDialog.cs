using Pelso.Engine.Templates;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

/// <summary>Asks whether these stones are to be sold. The sale is the opener's to send.</summary>
public sealed class ChaostoneSellDialog() : DialogBase<ChaostoneSellDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Double,
    "Application/Resource/UI/Scene/TorixChaostoneSell/Prefab/PrefabParts/Dialog/Dialog_ChaostoneSell.prefab")
{
    public override string TitleText => StringCategory.UITorix.Text("DialogTitle_SellConfirm");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ChaostoneSellDialog, DialogResult>(args, token);

    public sealed record DialogArgs(List<ChaostoneModel> ChaostoneModels) : IDialogArgs;

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class ChaostoneSellDialogFacilitator : DialogFacilitatorBase<ChaostoneSellDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UITorix.Text("Btn_Sell"))];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await Roles.View<ChaostoneSellDialogView>().Show(Args.ChaostoneModels, Roles.Token);
    }

    protected override IDialogResult Answer(int button) => new ChaostoneSellDialog.DialogResult(button == 0);
}

public sealed class ChaostoneSellDialogView : ViewBase
{
    [Field] Transform _iconRoot = null!;
    [Field] Template _icon = null!;
    [Field] SellSummaryView _summary = null!;

    public Task Show(List<ChaostoneModel> stones, CancellationToken token) => Task.WhenAll(
    [
        .. stones.Select(stone => _icon.Create(_iconRoot).GetComponent<ChaostoneIcon01View>()!.SetChaostoneType6(stone, token)),
        _summary.SetGetItemList(stones, token),
    ]);
}
