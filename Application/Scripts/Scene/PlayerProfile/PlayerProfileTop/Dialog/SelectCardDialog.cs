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

public sealed class SelectCardDialogFacilitator()
    : PickerFacilitatorBase<SelectCardDialog.DialogArgs, CardModel, CardIcon02View>("SelectCardDialogSortFilter", "NormalDialogText19")
{
    bool IsRequest => Args.Type == SelectCardDialog.DialogType.FriendCard;

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        if (!IsRequest) dialogFrame.Title!.SetTitleText(StringCategory.UIPlayerProfile.Text("DialogTitle_SelectFavCard"));
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    protected override IReadOnlyList<CardModel> GetEntries(FilterSetting filter, SortSetting sort) =>
        SortFilterDialogCommon.GetSortedAndFilteredCardList(filter, sort);

    protected override Task Fill(CardIcon02View icon, CardModel card, CancellationToken cancellationToken)
    {
        icon.OnClickIconWithoutLongTap.Bind(() => Pick(card), cancellationToken);
        icon.OnLongTapIcon.Bind(() => CardDetailDialog.Open(new() { CardModel = card }, Roles.Token), cancellationToken);
        icon.SetEvolution(card.Evolution);
        icon.SetGrayOut(hasCard: card != Args.SelectCardModel);
        return icon.SetCardModel(card, cancellationToken);
    }

    protected override async Task<IDialogResult> Conclude(CardModel? picked, CancellationToken cancellationToken)
    {
        if (picked != null && IsRequest) await APICardLeader.Request(picked, cancellationToken);
        return new SelectCardDialog.DialogResult(picked ?? Args.SelectCardModel, picked == null);
    }
}
