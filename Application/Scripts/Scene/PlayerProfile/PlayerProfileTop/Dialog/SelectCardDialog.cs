/*
 * Shows cards in a grid for two purposes, told apart by DialogType. The facilitator turns the type
 * into a title and into the model's IsRequest flag, so a friend card is sent through APICardLeader
 * while a favorite card is only handed back to the caller. The presenter supplies the sorted and
 * filtered cards and binds each icon's tap to the model, whose Selected feeds both the request and
 * the result.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>Picks the card to lend, which is stored at once, or the one whose picture is chosen next.</summary>
public sealed class SelectCardDialog() : DialogBase<SelectCardDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_SelectCard.prefab")
{
    public enum DialogType { FriendCard, FavoriteCard }

    public override string TitleText => StringCategory.UIPlayerProfile.Text("DialogTitle_SelectFriendCard");

    public static Task<DialogResult> Open(DialogType type, CardModel? current, CancellationToken cancellationToken) =>
        Open<SelectCardDialog, DialogResult>(new DialogArgs(type, current), cancellationToken);

    public sealed record DialogArgs(DialogType Type, CardModel? SelectCardModel) : IDialogArgs;
    public sealed record DialogResult(CardModel? SelectCardModel, bool IsCancel) : IDialogResult;
}

public sealed class SelectCardDialogFacilitator : PickerFacilitatorBase<SelectCardDialog.DialogArgs, CardModel, CardIcon02View>
{
    bool IsFriendCard => Args.Type == SelectCardDialog.DialogType.FriendCard;

    protected override PickerModel<CardModel> CreateSelection() => new SelectCardDialogModelCardData(Args.SelectCardModel) { IsRequest = IsFriendCard };
    protected override PickerPresenterBase<CardModel, CardIcon02View> CreatePicker() => new SelectCardDialogPresenterMain(Roles);
    /// <summary>
    /// The selection is returned with either outcome, so a caller must test IsCancel as well as the
    /// card.
    /// </summary>
    protected override IDialogResult Conclude(bool isCancel) => new SelectCardDialog.DialogResult(Selection.Selected, isCancel);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // TitleText names the friend card, so the other purpose has to replace it on the frame,
        // which must therefore have a title.
        if (!IsFriendCard) dialogFrame.Title!.SetTitleText(StringCategory.UIPlayerProfile.Text("DialogTitle_SelectFavCard"));
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class SelectCardDialogModelCardData(CardModel? current) : PickerModel<CardModel>(current)
{
    public bool IsRequest { get; init; }

    /// <summary>
    /// With IsRequest set, a card must have been selected before this runs. Otherwise the finished
    /// task lets the dialog go on as if a request had succeeded.
    /// </summary>
    public override Task Request(CancellationToken cancellationToken) => IsRequest ? APICardLeader.Request(Selected!, cancellationToken) : Task.CompletedTask;
}

public sealed class SelectCardDialogPresenterMain(Roles roles)
    : PickerPresenterBase<CardModel, CardIcon02View>(roles, roles.View<SelectCardDialogViewMain>(), SortFilterKey, "NormalDialogText19")
{
    /// <summary>
    /// Both dialog types pass this one key, so they share their sort and filter settings.
    /// </summary>
    public const string SortFilterKey = "SelectCardDialogSortFilter";

    readonly SelectCardDialogModelCardData _modelCard = roles.Model<SelectCardDialogModelCardData>();

    protected override IReadOnlyList<CardModel> GetEntries(FilterSetting filter, SortSetting sort) =>
        SortFilterDialogCommon.GetSortedAndFilteredCardList(filter, sort);

    protected override Task Fill(CardIcon02View icon, CardModel card, CancellationToken cancellationToken)
    {
        // Both handlers are bound to this fill's token, not to the presenter's; otherwise an icon
        // reused for another card would still answer for the earlier one.
        icon.OnClickIconWithoutLongTap.Bind(() => _modelCard.SetCard(card), cancellationToken);
        icon.OnLongTapIcon.Bind(() => ReadDetail(CardDetailDialog.Open(new() { CardModel = card }, Token)), cancellationToken);
        icon.SetEvolution(card.Evolution);
        // The argument means "not the selected card" here: with card 12 selected, its icon gets
        // false and the others true. With none selected, the comparison with null gives true for
        // each card.
        icon.SetGrayOut(hasCard: card.CardId != _modelCard.Selected?.CardId);
        return icon.SetCardModel(card, cancellationToken);
    }
}

public sealed class SelectCardDialogViewMain : PickerView;
