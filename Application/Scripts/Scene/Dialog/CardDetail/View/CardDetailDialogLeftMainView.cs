/*
 * Initialize sets the marks and figures at once and returns the task of the picture, so they do
 * not wait for it to load. SetImage changes the picture alone and leaves marks and figures as they
 * are.
 */
namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>The card itself: its picture, its marks and its figures.</summary>
public sealed class CardDetailDialogLeftMainView : ViewBase
{
    [Field] CardImageView _cardImageView = null!;
    [Field] CardStatusView _status = null!;
    [Field] SceneObject _leaderIcon = null!, _specialIcon = null!;

    public Task Initialize(CardStanding card, CardIllustrationType type, CancellationToken cancellationToken)
    {
        _status.Show(card);
        _leaderIcon.SetActive(card.IsLeader);
        // Decided by the OpenEvents check on the card model, unlike the leader mark, which comes
        // from the standing.
        _specialIcon.SetActive(OpenEvents.Favor(card.CardModel));
        return SetImage(card.CardModel, type, cancellationToken);
    }

    public Task SetImage(CardModel cardModel, CardIllustrationType type, CancellationToken token) => _cardImageView.SetCard(cardModel, type, token);
}
