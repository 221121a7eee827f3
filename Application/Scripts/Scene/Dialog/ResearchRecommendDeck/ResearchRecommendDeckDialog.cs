/*
 * Lets the player choose one or both colours of a main card with toggles. The presenter has the
 * view pick the toggles that match the card, switch them on and then listen to them. The toggles
 * themselves hold the choice, which the facilitator reads through the presenter when a button is
 * pressed. The last toggle that is on gets locked, so a choice is never emptied by tapping.
 */
namespace Pelso.Scene.Dialog.ResearchRecommendDeck;

/// <summary>Asks which of the main card's two colours a recommended deck is to favour.</summary>
public sealed class ResearchRecommendDeckDialog() : DialogBase<ResearchRecommendDeckDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/ResearchDeck/Prefab/Dialog/Dialog_RecommendDeck.prefab")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_PreferredDeck");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ResearchRecommendDeckDialog, DialogResult>(args, token);

    public sealed record DialogArgs(CardModel MainCard, int DeckNo) : IDialogArgs
    {
        public string DeckName => StringCategory.UIResearch.Text("Num_Deck", DeckNo);
    }

    /// <param name="AttributeType">one or both, in the card's order</param>
    public sealed record DialogResult(bool IsCancel, List<CAttributeType> AttributeType) : IDialogResult;
}

public sealed class ResearchRecommendDeckDialogFacilitator : DialogFacilitatorBase<ResearchRecommendDeckDialog.DialogArgs>
{
    ResearchRecommendDeckDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Ok];

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);
    /// <summary>
    /// Button 0 is Close, the first of Buttons. The colours are filled in even then, so a caller
    /// has to look at IsCancel before using them.
    /// </summary>
    protected override IDialogResult Answer(int button) => new ResearchRecommendDeckDialog.DialogResult(button == 0, _presenter.GetSelectAttribute());
}

public sealed class ResearchRecommendDeckDialogPresenter(Roles roles, ResearchRecommendDeckDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly ResearchRecommendDeckDialogView _view = roles.View<ResearchRecommendDeckDialogView>();

    public List<CAttributeType> GetSelectAttribute() => _view.AttributeTypes;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The card has to come before SetToggleValueChangeAction, which listens only to the
        // toggles chosen here. Listening last also keeps the tap sound from playing while the
        // toggles are switched on.
        _view.SetCardAttribute(args.MainCard);
        _view.SetText(args.DeckName);
        _view.SetToggleValueChangeAction();
        return Task.CompletedTask;
    }
}

public sealed class ResearchRecommendDeckDialogView : ViewBase
{
    [Field] FormatLabel _text = null!;
    [Field] ResearchRecommendDeckDialogToggle[] _toggles = null!;

    /// <summary>
    /// The toggles of the card's colours, in the card's order; empty until SetCardAttribute has
    /// run.
    /// </summary>
    List<ResearchRecommendDeckDialogToggle> _targetToggles = [];

    /// <summary>
    /// Built anew from the toggles at each read, so a list once handed out does not follow later
    /// taps.
    /// </summary>
    public List<CAttributeType> AttributeTypes => [.. _targetToggles.Where(static toggle => toggle.IsOn).Select(static toggle => toggle.AttributeType)];

    public void SetText(string deckName) => _text.Set(deckName);

    public void SetCardAttribute(CardModel card)
    {
        // Going through the card's colours first gives their order: a card with B and then A
        // yields the toggles B, A, however _toggles is sorted. Distinct keeps a card with the same
        // colour twice from listing its toggle twice.
        _targetToggles =
            [.. new[] { card.AttributeType1, card.AttributeType2 }.Distinct().SelectMany(colour => _toggles.Where(toggle => toggle.AttributeType == colour))];
        foreach (var toggle in _toggles) toggle.Object.SetActive(_targetToggles.Contains(toggle));
        foreach (var toggle in _targetToggles) toggle.SetIsOn();
    }

    public void SetToggleValueChangeAction()
    {
        foreach (var toggle in _targetToggles) toggle.ActionValueChange = LockLastOne;
        // No change has been reported yet, so the first check is made by hand. A card of one
        // colour needs its only toggle locked from the start.
        LockLastOne();
    }

    /// <summary>
    /// With two toggles on, both can be tapped. Once one is turned off the count is 1, and the
    /// other, still on, is locked; the one that is off stays open, and turning it on again frees
    /// both.
    /// </summary>
    void LockLastOne()
    {
        var isLast = AttributeTypes.Count == 1;
        foreach (var toggle in _targetToggles) toggle.SetEnable(!(isLast && toggle.IsOn));
    }
}

public sealed class ResearchRecommendDeckDialogToggle : Component
{
    [Field] CAttributeType _attributeType;
    [Field] Toggle _toggle = null!;

    public CAttributeType AttributeType => _attributeType;
    public bool IsOn => _toggle.IsOn;

    /// <summary>Until it is set, the toggle changes in silence.</summary>
    public Action? ActionValueChange { get; set; }

    public void SetEnable(bool isEnable) => _toggle.Interactable = isEnable;
    public void SetIsOn() => _toggle.IsOn = true;

    /// <summary>
    /// The new state is dropped, as the listener reads the toggles itself.
    /// </summary>
    protected override void OnCreated() => _toggle.ValueChanged += _ =>
    {
        if (ActionValueChange == null) return;
        SoundManager.PlaySeTap();
        ActionValueChange();
    };
}
