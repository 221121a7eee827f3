/*
 * Runs the deck page on top of ResearchDeckEditControl, which holds the decks and does the
 * editing. Connect ties the control to the view, and Prepare gives it its dialogs and pictures.
 * Display then passes on the hero step's choice before the page is shown. Going on copies the
 * current deck into ResearchDeckInfo, which is all that the district step gets to see, while going
 * back copies nothing.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.RentalSupportSelect;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The second step: the deck is chosen and edited. Only the start of the run saves it.</summary>
public class ResearchDeckModelDeckSelect() : ResearchDeckModelStep(DisplaySelectType.DeckSelect)
{
    const int HelpGroup = 8;

    /// <summary>
    /// Tells Close which way the step was left; it must be set before Finish.
    /// </summary>
    bool _isBack;

    public ResearchDeckEditControl DeckEditControl { get; } = new(isTorixEdit: false);
    public ResearchDeckEditResourceHandler ResourceHandlerDeckEdit { get; set; } = null!;

    public virtual void Connect(ResearchDeck02View view)
    {
        DeckEditControl.Connect(view.EditView);
        SetActionDeckEditData(view.SetDeckEditData);
        view.SetButtonAction(ButtonAcion);
    }

    /// <summary>
    /// Virtual so that a subclass can wrap the view's action; Connect calls it, so whatever the
    /// wrapper needs must be there by then.
    /// </summary>
    public virtual void SetActionDeckEditData(Action<ResearchDeckEditData, List<Sprite?>> action) => DeckEditControl.ActionSetDeckEditData = action;

    public override void Prepare()
    {
        // The two hooks are handed over as delegates, so a subclass's overrides are the ones
        // called. Token and picture handler must already be set, as both are passed on here.
        new ResearchDeckEditDialogs(DeckEditControl, CancellationToken)
        {
            AddCardListDialogArg = AddCardListDialogArg, AddCardListFollowDialogArg = AddCardListFollowDialogArg,
        }.Install(isBeforeRun: true);
        DeckEditControl.Initialize(ResourceHandlerDeckEdit, CancellationToken);
    }

    public Task TaskLive2DLoad() => DeckEditControl.TaskLoadAllDeckLive2D();

    public override async Task Display()
    {
        // The flag and the card come from the hero step and belong together; they are given before
        // the main card's picture is loaded, so that the load is for the right card.
        DeckEditControl.SetIsMainCardOverride(ResearchDeckInfo.IsMainOverRide);
        DeckEditControl.SetPrioritizeMainCard(ResearchDeckInfo.MainCard);
        await DeckEditControl.TaskSetMainCardSpriteLive2D();
        // Reset on each visit: after one back, a later Next would otherwise lead to the hero step
        // again.
        _isBack = false;
        await ShowPage();
        await FirstVisitHelp.Show(CSubTutorialType.ResearchAllSelect, HelpGroup, CancellationToken);
    }

    public override DisplaySelectType Close() => _isBack ? DisplaySelectType.CharactorSelect : DisplaySelectType.AreaSelect;
    public override void HeaderButtonClickAction() => ButtonAcion(ButtonActtionTypeDeckSelect.Back, 0);

    public void ButtonAcion(ButtonActtionTypeDeckSelect action, int arg)
    {
        switch (action)
        {
            case ButtonActtionTypeDeckSelect.Next:
                SoundManager.PlaySeConfirm();
                ButtonFlow.Start(TaskNext);
                break;
            case ButtonActtionTypeDeckSelect.Back:
                SoundManager.PlaySeCancel();
                _isBack = true;
                Finish();
                break;
        }
    }

    protected virtual void AddCardListDialogArg(ListCard01Dialog.DialogArgs args) { }
    protected virtual void AddCardListFollowDialogArg(RentalSupportSelectDialog.DialogArgs args) { }

    async Task TaskNext()
    {
        // Holds taps while the pictures load, so the deck cannot be changed by a tap halfway
        // through the copying.
        using var hold = ScreenTapManager.HoldTap();
        var (editor, deck, info) = (DeckEditControl, DeckEditControl.CurrentDeckEditData, ResearchDeckInfo);
        // Awaited before the sprites are read with GetCard01 below.
        await Task.WhenAll(deck.GetSupportCards().Select(editor.TaskSpriteLoadCard01));
        (info.MainCard, info.MainDeckEditCardModel, info.MainCardSprite) = (deck.MainCard.SelfCardModel, deck.MainCard, editor.GetCard01(deck.MainCard));
        // Keeps the deck's order, as the start request later reads the supports by position.
        info.SupportCards = [.. deck.GetSupportCards().Select(card => (card, editor.GetCard01(card)))];
        (info.ChaostoneModel, info.ChaostoneSprite) = (deck.ChaostoneModel, editor.GetChaostone(deck.ChaostoneModel));
        (info.DeckNo, info.DeckName) = (deck.DeckNo, deck.DeckName);
        // The user whose card fills the rental place; the start request sends it along.
        info.RentalUseId = deck.GetSupportCardModel(ResearchDeckEditDefines.RENTAL_SUPPORT_COL).FrinedUseId;
        Finish();
    }
}
