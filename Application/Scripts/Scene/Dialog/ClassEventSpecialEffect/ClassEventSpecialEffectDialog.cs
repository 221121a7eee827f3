/*
 * Opens the event effect dialog, labels its three tabs and passes tab clicks to the presenter.
 * Download adds the model, and BeforeDialogIn sets up the tabs and then waits for the presenter to
 * build the content from the arguments. A tab's position doubles as its TabType number.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Event.EventTop;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogCommon;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogDefines;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The skills that an event raises, its bonus cards, and what a deck and the player's own cards are worth in it.</summary>
public sealed class ClassEventSpecialEffectDialog() : DialogBase<ClassEventSpecialEffectDialogFacilitator>(
    DialogSize.DialogEX, DialogButtonType.Single, EventTopScene.Parts + "Dialog/Dialog_Event_SpEffect.prefab")
{
    public override string TitleText => GetUIEventString("Dialog_Event_SpEffect");
    /// <summary>
    /// Asks for the three top buttons that BeforeDialogIn uses as tabs.
    /// </summary>
    public override DialogButtonType TopButtonType => DialogButtonType.Triple;

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<ClassEventSpecialEffectDialog>(args, token);

    /// <param name="SupportCards">without the empty places</param>
    public sealed record DialogArgs(ClassEventModel ClassEventModel, string DeckName, ResearchDeckEditCardModel MainCard,
        IReadOnlyList<ResearchDeckEditCardModel> SupportCards) : IDialogArgs
    {
        /// <summary>
        /// Empty support places are dropped here, but the main card is passed on even if it is
        /// blank, and the model handles that case.
        /// </summary>
        public DialogArgs(ClassEventModel classEvent, ResearchDeckEditData deck)
            : this(classEvent, deck.DeckName, deck.MainCard, deck.GetSupportCardsWithoutNull()) { }
    }
}

public sealed class ClassEventSpecialEffectDialogFacilitator : DialogFacilitatorBase<ClassEventSpecialEffectDialog.DialogArgs>
{
    /// <summary>
    /// Set by CreatePresenter, which must have run before a tab is clicked or TaskCreate is called.
    /// </summary>
    ClassEventSpecialEffectDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels([new ClassEventSpecialEffectDialogModel()]);
        return base.Download(cancellationToken);
    }

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles);

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        var tabs = dialogFrame.TopButtonSet!;
        // The order must follow the numbers of TabType, because the click handler casts the index
        // back to it.
        tabs.SetButtonTexts(GetUIEventString("Tab_Skill"), GetUIEventString("Tab_Card"), GetUIEventString("Tab_Possession"));
        // Must agree with the tab the model starts on, or the highlight and the content would
        // differ.
        tabs.SetSelectedIndex((int)TabType.Possession);
        foreach (var (index, tab) in tabs.GetDialogButtons().Index())
            tab.OnClickButton.Subscribe(_ =>
            {
                tabs.SetSelectedIndex(index);
                _presenter.TopTabClick((TabType)index);
            }).RegisterTo(Roles.Token);
        // Awaited last, so this step ends only when the presenter has finished creating the
        // content.
        await _presenter.TaskCreate(Args);
    }
}
