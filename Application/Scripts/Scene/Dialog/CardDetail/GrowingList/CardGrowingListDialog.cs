/*
 * Opens the growing list for an owned card, a friend's card or a card at a given standing. The
 * public Open methods turn these cases into one DialogArgs. Before the dialog comes in, the
 * facilitator stores the card in a model shared through Roles and ties the two top tabs to the
 * presenter's fill methods.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>Every step by which a card's support grows; those that it has not reached are locked.</summary>
public sealed class CardGrowingListDialog() : DialogBase<CardGrowingListDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_GrowingList.prefab")
{
    public override string TitleText => "成長リスト";
    public override DialogButtonType TopButtonType => DialogButtonType.Double;

    /// <summary>
    /// The zeros are fillers: with IsGashaDetail false, the card's own level and evolution count.
    /// </summary>
    public static Task Open(CardModel cardModel, CancellationToken token) => Open(new DialogArgs(cardModel, null, false, 0, 0), token);

    public static Task Open(APIFriendCard.FriendCardInfo friendCard, CancellationToken token) => Open(new DialogArgs(null, friendCard, false, 0, 0), token);

    /// <summary>
    /// The true flag makes the given level and evolution count, even when they are 0.
    /// </summary>
    public static Task Open(CardModel cardModel, int cardLevel, int evolution, CancellationToken token) =>
        Open(new DialogArgs(cardModel, null, true, cardLevel, evolution), token);

    static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<CardGrowingListDialog>(args, token);

    /// <summary>Has either a card or a friend's card.</summary>
    /// <param name="IsGashaDetail">the level and the limit breaks given here count in place of the card's own</param>
    public sealed record DialogArgs(CardModel? CardModel, APIFriendCard.FriendCardInfo? FrendCardInfo, bool IsGashaDetail, int CardLevel, int Evolution)
        : IDialogArgs;
}

public sealed class CardGrowingListDialogFacilitator : DialogFacilitatorBase<CardGrowingListDialog.DialogArgs>
{
    /// <summary>
    /// Counted from zero, so this is TopButton2.
    /// </summary>
    const int CardLevelTab = 1;

    /// <summary>
    /// Held in a field as well as registered, because BeforeDialogIn fills it with the card.
    /// </summary>
    readonly CardGrowingListDialogModelCardInfo _modelCardInfo = new();
    CardGrowingListDialogPresenterMain _presenterMain = null!;

    public CardGrowingListDialogFacilitator() => AddModels(new CardGrowingListDialogModelPrefab(), _modelCardInfo);

    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args);

    /// <summary>
    /// CreatePresenter must have run, since the bindings take methods of _presenterMain and a
    /// delegate cannot be made from null.
    /// </summary>
    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // An owned card takes precedence; without one the friend's card must be there, as the Open
        // methods ensure.
        if (Args.CardModel is { } card) _modelCardInfo.SetCardModel(card);
        else _modelCardInfo.SetCardModel(Args.FrendCardInfo!);
        var tabs = dialogFrame.TopButtonSet!;
        tabs.SetButtonTexts(StringCategory.UICommon.Text("Evolution"), StringCategory.UICommonDialog.Text("DialogTab_CardLv"));
        tabs.TopButton1!.OnClickButton.Bind(_presenterMain.SetInitialBondPanels, Roles.Token);
        tabs.TopButton2!.OnClickButton.Bind(_presenterMain.SetSupportEffectPanels, Roles.Token);
        // Selected after the texts and bindings are in place and before the base class goes on.
        tabs.SetSelectedIndex(CardLevelTab);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class CardGrowingListDialogModelPrefab : SupportEffectPanelModelBase;

public sealed class CardGrowingListDialogViewMain : PanelListViewBase;
