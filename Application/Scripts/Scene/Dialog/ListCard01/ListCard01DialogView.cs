/*
 * Shows the cards in a list that reuses its cells, with the row of emotions, the sort and filter
 * button and a sign for an empty list. SetCells comes first, as it tells the list how to make and
 * fill a cell; SetCardListData then gives the count and refills, and Redraw refreshes the cells.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ListCard01;

public sealed class ListCard01DialogView : ViewBase
{
    [Field] ListView _scrollCard = null!;
    [Field] Template _contentCard = null!;
    [Field] EmotionRow _emotions = null!;
    [Field] SortFilterButton _sortFilterButton = null!;
    [Field] ListCard01DialogTutorialView _tutorialView = null!;
    [Field] SceneObject _empty = null!;

    public SortFilterButton SortFilterButton => _sortFilterButton;
    public ListCard01DialogTutorialView TutorialView => _tutorialView;

    public void SetUseCardView(bool withEmotion) => _emotions.Object.SetActive(withEmotion);
    public void SetEmotion(CardModel? card) => _emotions.Set(card);
    public void Redraw() => _scrollCard.RefreshCells();

    public void SetCells(Action<int> tapped, Action<int> held, Action<ListCard01DialogContentCard, int> fill) => _scrollCard.Recycle(parent =>
    {
        var cell = _contentCard.Create(parent).GetComponent<ListCard01DialogContentCard>()!;
        // The listeners read Index when they are called, not when they are made: a cell reused for
        // card 15 after card 3 reports 15.
        cell.Icon.Listen(() => tapped(cell.Index), () => held(cell.Index));
        return cell;
    }, (cell, index) => fill(cell, cell.Index = index));

    public void SetCardListData(int count)
    {
        _empty.SetActive(count == 0);
        _scrollCard.TotalCount = count;
        _scrollCard.RefillCells();
    }
}
