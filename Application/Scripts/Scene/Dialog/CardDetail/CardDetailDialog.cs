/*
 * Opens the details of a player's card and answers with the favourite mark and whether the draw
 * should be shown again. The facilitator creates the presenter, then waits in DialogMain for
 * either the usual end of the dialog or the replay button. Both ways lead to the same GetResult
 * call.
 */
namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>One of the player's cards in full, and the way to its growth. The favourite mark is the opener's to send.</summary>
public sealed class CardDetailDialog() : DialogBase<CardDetailDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_CardDetail.prefab")
{
    public override string TitleText => "カード詳細";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<CardDetailDialog, DialogResult>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        public required CardModel CardModel { get; init; }
        /// <summary>Offers to show the card's draw again.</summary>
        public bool IsGashaTimelineBtnOn { get; init; }
        /// <summary>Offers no growth.</summary>
        public bool IsGashaResult { get; init; }
    }

    public sealed record DialogResult(bool IsFav, bool IsGashaDirectionMove) : IDialogResult;
}

public sealed class CardDetailDialogFacilitator : BodyButtonFacilitatorBase<CardDetailDialog.DialogArgs>
{
    /// <summary>
    /// Kept because DialogMain needs it; CreatePresenter has to run first.
    /// </summary>
    CardDetailDialogPresenter _presenter = null!;

    public CardDetailDialogFacilitator() => AddModels(new CardDetailDialogModelDialog(), new CardDetailDialogModelPrefab());

    protected override DialogBotButton CloseButton => Roles.View<CardDetailDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var replay = new TaskCompletionSource();
        // TrySetResult lets a second tap pass without an exception.
        _presenter.SetGashaBtnAction(() => replay.TrySetResult());
        // WhenAny yields the task that finished first, and the second await passes on its failure
        // or cancellation. The base result is dropped in favour of the presenter's.
        await await Task.WhenAny(base.DialogMain(cancellationToken), replay.Task);
        return _presenter.GetResult();
    }
}
