/*
 * Picks the paths for the enlarged picture: the card's own, or that of the stone from one of its
 * two endings, with an animation path only when one is asked for.
 */
namespace Pelso.Scene.Dialog.CardDetail;

public sealed class EnlargeCardView : EnlargeViewBase
{
    public Task SetCardModel(CardModel cardModel, CardIllustrationType type, bool isAnimation, CancellationToken cancellationToken) => Open(
        type == CardIllustrationType.Card ? cardModel.GetCard06Path() : cardModel.GetChaostone06Path(EndingOf(type)),
        isAnimation ? cardModel.GetChaostone07Path(EndingOf(type)) : null, cancellationToken);

    /// <summary>
    /// Whatever is not EdEp1 becomes EdEp2, Card included, so the picture path checks for Card
    /// first.
    /// </summary>
    public static CResearchEdEpType EndingOf(CardIllustrationType type) =>
        type == CardIllustrationType.EdEp1 ? CResearchEdEpType.EdEp1 : CResearchEdEpType.EdEp2;
}
