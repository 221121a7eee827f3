/*
 * Joins the card list's model to its view. Start wires the cells and the sort and filter buttons,
 * then builds the list and shows it. A new order or filter goes through ShowList, which refills
 * the cells, while a tap only redraws them, and in both cases the model's answer decides whether
 * anything is shown anew.
 */
using Pelso.Scene.Dialog.CardDetail;
using static Pelso.SystemManager.TutorialManager;

namespace Pelso.Scene.Dialog.ListCard01;

public sealed class ListCard01DialogPresenter(Roles roles, ListCard01DialogModelControlBase model, Action<bool> setConfirmButtonEnable) : PresenterBase(roles)
{
    readonly ListCard01DialogView _view = roles.View<ListCard01DialogView>();

    public override Task Prepare(CancellationToken cancellationToken) => model.Prepare(cancellationToken);

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.SetUseCardView(model.DialogArgs.IsEmotionDisplay);
        // The cells read the model's list and selection whenever they are filled, so a later
        // refresh of the list needs no new wiring.
        _view.SetCells(Confirm, index => ButtonFlow.Start(() => Detail(index)), (cell, index) => cell.SetListCardData(
            model.ListCards[index], model.GetCard(model.ListCards[index].CardModel), model.SortSetting.SelectedSortType, index == model.SelectedIndex));
        var buttons = _view.SortFilterButton;
        buttons.SetButton(model.FilterSetting, model.SortSetting, Token);
        buttons.OnCloseSortDialog = sort =>
        {
            if (model.SortDialogClose(sort)) ShowList();
        };
        buttons.OnCloseFilterDialog = filter =>
        {
            // The filter is stored before the refresh that uses it, and stays stored when the
            // refresh fails; then a message opens and the cells aren't refilled.
            model.FilterSetting = filter;
            if (model.RefreshCardList()) ShowList();
            else buttons.OpenFilterConditionMismatchDialog("NormalDialogText19", Token).Forget("filter");
        };
        // Must come before ShowList, which reads the count and the selection.
        model.RefreshCardList();
        ShowList();
        return Task.CompletedTask;
    }

    /// <summary>
    /// Needs a selected card, since the first line names its hero. OnCard and OnTraveller are two
    /// holes over the same card, so the one is closed before the other opens.
    /// </summary>
    public Task TaskTutorial(ListCard01DialogModelControlTypeTutorial guided, CancellationToken token)
    {
        const int OnButton = 1, OnCard = 2, OnTraveller = 3;
        var marks = _view.TutorialView;
        marks.Object.SetActive(true);
        return new Guide().Line(Guide.Text(124, guided.GetSelectedCardModel()!.CharaModel.Chara), GuideMotion.Fun)
            .Hole(OnButton, marks.RectButton).Finger(OnButton, FingerDisplayType.A, FingerDislayPosition.LeftTop).Hole(OnCard, marks.RectCard)
            .Press(marks.ButtonConfirm).Do(SoundManager.PlaySeConfirm).FingerOff(OnButton).HoleOff(OnButton)
            .Say(185, GuideMotion.Fun)
            .Say(186, GuideMotion.Fun).HoleOff(OnCard).Hole(OnTraveller, marks.RectCard)
            .Say(125)
            .Say(126, GuideMotion.Joy).HoleOff(OnTraveller)
            .Motion(GuideMotion.Dash).Leave().FilterOff().Play(token);
    }

    void ShowList()
    {
        // A negative index means that no card is selected.
        setConfirmButtonEnable(model.SelectedIndex >= 0);
        _view.SetCardListData(model.ListCards.Count);
        _view.SetEmotion(model.GetSelectedCardModel());
    }

    /// <summary>
    /// A tap's handler: it selects a card, and redraws only if Select answers true.
    /// </summary>
    void Confirm(int index)
    {
        SoundManager.PlaySeTap();
        if (model.Select(index)) Redraw();
    }

    async Task Detail(int index)
    {
        SoundManager.PlaySeTap();
        await CardDetailDialog.Open(new() { CardModel = model.ListCards[index].CardModel }, Token);
        _view.Redraw();
        _view.SetEmotion(model.ListCards[index].CardModel);
    }

    void Redraw()
    {
        _view.Redraw();
        _view.SetEmotion(model.GetSelectedCardModel());
    }
}
