/*
 * Shows the chosen stones as icons, with their count and what they bring, and reports whether the
 * player backed out. Open takes the stones in DialogArgs; the facilitator hands them to the
 * presenter, which fills the view, and turns the pressed button into a DialogResult.
 */
using Pelso.Scene.Dialog;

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
    public ChaostoneSellDialogFacilitator() => AddModels(new ChaostoneSellDialogModelPrefab());

    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UITorix.Text("Btn_Sell"))];

    protected override PresenterBase CreatePresenter() => new ChaostoneSellDialogPresenter(Roles, Args.ChaostoneModels);

    /// <summary>
    /// Button 0 is the first entry of Buttons, the closing one. Swapping the two entries there
    /// without changing this would turn a refusal into a sale.
    /// </summary>
    protected override IDialogResult Answer(int button) => new ChaostoneSellDialog.DialogResult(button == 0);
}

public sealed class ChaostoneSellDialogModelPrefab() : PanelModelBase<ChaostoneIcon01View>(ChaostoneIconPrefabPath)
{
    const string ChaostoneIconPrefabPath = "Application/Resource/UI/Common/Prefab/Icon/Icon_Chaostone.prefab";

    public ChaostoneIcon01View CreateIcon(Transform parent) => CreatePanel(parent);
}

public sealed class ChaostoneSellDialogPresenter(Roles roles, List<ChaostoneModel> stones) : PresenterBase(roles)
{
    readonly ChaostoneSellDialogView _mainView = roles.View<ChaostoneSellDialogView>();
    readonly ChaostoneSellDialogModelPrefab _modelPrefab = roles.Model<ChaostoneSellDialogModelPrefab>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _mainView.Summary.SetChaostoneCount(stones.Count);
        _mainView.MakeRoomFor(stones.Count);
        // Icons and rewards load side by side, and Start is done when both are.
        return Task.WhenAll(CreateChaostoneIcons(), _mainView.Summary.SetGetItemList(SellRewardInfo.GetRewardList(stones), Token));
    }

    /// <summary>
    /// ConvertAll creates the icons one after another, so they stand in the order in which the
    /// stones were chosen; just the loading of their images overlaps.
    /// </summary>
    Task CreateChaostoneIcons() => Task.WhenAll(stones.ConvertAll(stone => _modelPrefab.CreateIcon(_mainView.IconRoot).SetChaostoneType6(stone, Token)));
}

public sealed class ChaostoneSellDialogView : ViewBase
{
    /// <summary>So many stones of their own size fill a row; more get smaller until two rows fit.</summary>
    const float StonesInRow = 7, SmallestScale = .7f, LargestScale = 1.6f;

    [Field] Transform _iconRoot = null!;
    [Field] SellSummaryView _summary = null!;

    public Transform IconRoot => _iconRoot;
    public SellSummaryView Summary => _summary;

    /// <summary>
    /// The division is done in floats. Up to 4 stones reach the upper limit of 1.6, 5 give 1.4, 7
    /// give 1, 8 give 0.875, and from 10 on the scale stays at 0.7. Zero stones give infinity,
    /// which is clamped to 1.6 as well.
    /// </summary>
    public void MakeRoomFor(int stones) => _iconRoot.LocalScale = new(Math.Clamp(StonesInRow / stones, SmallestScale, LargestScale));
}
