/*
 * Shows a player's stone or a ranking entry and answers with the favourite and lock flags as the
 * view last held them. The Open overloads differ only in which model they put into the arguments.
 * The facilitator's base class passes that model on to the info model, and the presenter kept by
 * CreatePresenter supplies the result.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>One of the player's stones, or an entry of a ranking, in full. Favourite and lock are the opener's to send.</summary>
public sealed class ChaostoneDetailDialog() : DialogBase<ChaostoneDetailDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/ChaostoneDetail/Dialog/Dialog_ChaostoneDetail.prefab")
{
    public override string TitleText => "カオストーン詳細";

    public static Task<DialogResult> Open(ChaostoneModel stone, CancellationToken token) =>
        Open<ChaostoneDetailDialog, DialogResult>(new DialogArgs(stone), token);

    public static Task<DialogResult> Open(ChaostoneRankingModel entry, CancellationToken token) =>
        Open<ChaostoneDetailDialog, DialogResult>(new DialogArgs(entry), token);

    /// <summary>
    /// Each constructor sets one property and leaves the other null, so a null ChaostoneModel means
    /// that the ranking entry is the one to use.
    /// </summary>
    public sealed class DialogArgs : IDialogArgs
    {
        public DialogArgs(ChaostoneModel chaostoneModel) => ChaostoneModel = chaostoneModel;
        public DialogArgs(ChaostoneRankingModel chaostoneRankingModel) => ChaostoneRankingModel = chaostoneRankingModel;

        public ChaostoneModel? ChaostoneModel { get; }
        public ChaostoneRankingModel? ChaostoneRankingModel { get; }
    }

    public sealed record DialogResult(bool IsFav, bool IsLock) : IDialogResult;
}

public sealed class ChaostoneDetailDialogFacilitator : ChaostoneDetailFacilitatorBase
{
    ChaostoneDetailDialogPresenterMain _presenterMain = null!;

    protected override DialogBotButton CloseButton => Roles.View<ChaostoneDetailDialogViewMain>().CloseButton;

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles);

    /// <summary>
    /// The button index plays no part: the flags are read from the presenter, so CreatePresenter
    /// must have run first.
    /// </summary>
    protected override IDialogResult Answer(int button) => _presenterMain.GetResult();
}
