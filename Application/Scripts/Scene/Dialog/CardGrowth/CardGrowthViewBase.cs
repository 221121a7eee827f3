/*
 * Holds the widgets that the growth dialogs share, while derived views add their own figures and
 * animations. CardGrowthPresenterBase calls Initialize once, then drives the picker and the grow
 * button round after round. The item list and the shortage text are set again whenever the cost of
 * another count is shown.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dialog;

/// <summary>What the three ways of growing share: the picture, the picker, the items, the buttons and the cheer.</summary>
public abstract class CardGrowthViewBase : ViewBase
{
    [Field] CardImageView _cardImageView = null!;
    [Field] SceneObject _leaderIcon = null!;
    [Field] SelectValueView _selectValueView = null!;
    [Field] ItemCostList _items = null!;
    [Field] Text _shortageText = null!;
    [Field] OskorButton _growButton = null!;
    [Field] DialogBotButton _closeButton = null!;
    [Field] Animator _cheer = null!;

    public SelectValueView SelectValueView => _selectValueView;
    public OskorButton GrowButton => _growButton;
    public DialogBotButton CloseButton => _closeButton;

    /// <summary>
    /// Sets the leader mark at once and returns the picture's task, so the caller decides whether
    /// to wait for the image.
    /// </summary>
    public Task Initialize(CardModel cardModel, CancellationToken cancellationToken)
    {
        _leaderIcon.SetActive(cardModel.IsLeader);
        return _cardImageView.SetCard(cardModel, CardIllustrationType.Card, cancellationToken);
    }

    /// <summary>
    /// Replaces the whole list; an empty sequence clears it.
    /// </summary>
    public Task SetItemCount(IEnumerable<ItemCost> costs, CancellationToken cancellationToken) => _items.Show(costs, cancellationToken);

    /// <summary>
    /// The two flags together choose one text, so both must be passed on each call. A call with
    /// neither clears the message left by an earlier count.
    /// </summary>
    public void SetTextShortage(bool isShortageItem, bool isShortageCoin) => _shortageText.Value = (isShortageItem, isShortageCoin) switch
    {
        (true, true) => StringCategory.UICommonDialog.Text("ShortageItemAndCoin"),
        (true, false) => StringCategory.UICommonDialog.Text("ShortageItem"),
        (false, true) => StringCategory.UICommonDialog.Text("ShortageCoin"),
        _ => "",
    };

    /// <summary>
    /// Gives the caller nothing to await, so a derived view goes straight on to its own animation.
    /// </summary>
    protected void Cheer() => _cheer.Pose("In");
}
