/*
 * Fills the shared list grid with cards. The base class loads the sort and filter, asks GetList
 * for the cards and has Fill dress the icons. A click on an icon opens the card's details; when
 * they close, a changed favourite mark is sent and the grid is built again.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Torix.TorixCardList;

public sealed class TorixCardListPresenterMain(Roles roles)
    : TorixListPresenterBase<CardModel, CardIcon01View>(roles, roles.View<TorixCardListMainView>(), "TorixCardListSortFilter", "NormalDialogText19")
{
    protected override CSubTutorialType SubTutorial => CSubTutorialType.CardList;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        // Builds the grid, so it has to end before the animation starts. The animation itself is
        // not awaited, and Prepare returns while it runs.
        await base.Prepare(cancellationToken);
        Roles.View<TorixCardListMainView>().PlayInAnimation(Token).Forget("cards");
    }

    protected override List<CardModel> GetList() => SortFilterDialogCommon.GetSortedAndFilteredCardList(FilterSetting, SortSetting);

    protected override async Task Fill(CardIcon01View icon, CardModel card, CancellationToken cell)
    {
        await icon.SetCardModel(card, cell);
        icon.SetCtrlIconAll(card, OpenEvents.Giving(card.HasEventSpecialEffect));
        TorixCommon.SetCardIconImageBySortType(card, icon, SortSetting.SelectedSortType);
        icon.OnClickIcon.Bind(() => OpenDetail(card), cell, DialogButtonSEType.Confirm);
    }

    protected override Guide Explain(Guide guide) => Lines(guide, 157, GuideMotion.Fun, GuideMotion.Idol, GuideMotion.Idol, GuideMotion.Fun, GuideMotion.Joy);

    protected override Guide Conclude(Guide guide) => guide.Help(5);

    async Task OpenDetail(CardModel card)
    {
        // The request is awaited before the rebuild, so that the new icons can show the new mark.
        await StatusChangeReqest(card, await CardDetailDialog.Open(new() { CardModel = card }, Token));
        await Rebuild(keepsPlace: true);
    }

    Task StatusChangeReqest(CardModel card, CardDetailDialog.DialogResult result) =>
        result.IsFav == card.IsFavorite ? Task.CompletedTask : APICardFavorite.Request(card, result.IsFav, Token);
}
