/*
 * Lets the player or auto mode choose where to train. SetAreaPlaceBaseData hands each panel its
 * place, SetAreaPlaceTurnData then deals the supporters' portraits out for the turn, and
 * TaskUiPlay brings the panels in. Taps from the panels and from auto mode meet in Tap, which
 * either moves the selection or confirms it. The selection is held in IsSelected of the places,
 * which the list and the panels share, and the owner hears of it through the callbacks.
 */
using Pelso.Engine.Drawing;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The four places. A first tap selects one, a second confirms it.</summary>
public sealed class ResearchMainAreaBtnView : ResearchMainViewBase, IResearchMainViewUiAnimator, IResearchViewBonusZoneActive
{
    [Field] SceneObject _objectBonusZone = null!;
    [Field(Word = "places")] ResearchMainRightAreaPanelView[] researchMainRightAreaPanelViews = null!;

    /// <summary>
    /// The portraits are made once and dealt out again each turn; there must be at least as many as
    /// cards that stand at the panels' places.
    /// </summary>
    readonly List<ResearchMainRightSdIconView> researchMainRightSdIconViews = [];
    List<ResearchAreaPlaceParameter> researchAreaPlaceParameters = [];

    public Action<ResearchAreaPlaceParameter> ActionAreaPlaceConfirm { get; set; } = null!;
    /// <summary>
    /// Called without a null check, already by SetAreaPlaceBaseData, so it has to be set before the
    /// places are given.
    /// </summary>
    public Action<ResearchAreaPlaceParameter?> ActionAreaPlaceSelect { get; set; } = null!;
    public Action<ResearchLive2dParameter> ActionMainChrLive2D { get; set; } = null!;
    public Action<CResearchPlace> ActionChangeBgSprite { get; set; } = null!;
    public Action? ActionAutoStop { get; set; }
    /// <summary>
    /// Until the owner sets this, no place is marked as an aim.
    /// </summary>
    public Func<CAttributeType, bool> FuncIsAim { get; set; } = static _ => false;

    public void BonusZoneActive(bool isActive) => _objectBonusZone.SetActive(isActive);
    /// <summary>
    /// Throws if no place has the attribute, so the list must hold one for every panel.
    /// </summary>
    public ResearchAreaPlaceParameter GetParameterWithAttribute(CAttributeType type) =>
        researchAreaPlaceParameters.First(place => place.AreaAttributeType == type);
    public ResearchAreaPlaceParameter? GetParameterWithSelected() => researchAreaPlaceParameters.Find(static place => place.IsSelected);

    public override Task TaskUiPlay(PlayKey key)
    {
        if (key == PlayKey.In)
        {
            // The aims are asked for at each entry, so a change in them shows the next time the
            // panels come in.
            foreach (var panel in researchMainRightAreaPanelViews) panel.MarkAsAim(FuncIsAim(panel.AreaAttribueType));
            DisplaySelectedData(GetParameterWithSelected());
            // A place still selected from before is introduced again, which brings back its
            // background and the character's words.
            if (GetParameterWithSelected() is { } selected) Introduce(selected);
        }
        return base.TaskUiPlay(key);
    }

    public void AddSdIconView(ResearchMainRightSdIconView portrait)
    {
        researchMainRightSdIconViews.Add(portrait);
        // The first panel only keeps the portrait until the turn's data deals it out. It needs an
        // anchor for each one added.
        researchMainRightAreaPanelViews[0].AddSdIcon(portrait.Transform);
    }

    public void SetAreaPlaceBaseData(List<ResearchAreaPlaceParameter> places)
    {
        researchAreaPlaceParameters = places;
        foreach (var panel in researchMainRightAreaPanelViews) panel.SetBaseData(GetParameterWithAttribute(panel.AreaAttribueType));
        DisplaySelectedData(null);
    }

    public void SetAreaPlaceTurnData(List<ResearchAreaSupportCard> cards)
    {
        // A fresh queue each turn deals from the first portrait on. Dequeue throws when the
        // portraits run out.
        var portraits = new Queue<ResearchMainRightSdIconView>(researchMainRightSdIconViews);
        foreach (var panel in researchMainRightAreaPanelViews)
        {
            var place = panel.AreaPlaceParameter;
            var present = cards.FindAll(card => card.PlacePosition == place.Position);
            // Bonds and anchors are cleared before the cards are gone through, or those of the
            // last turn would be carried on.
            place.BondReset();
            panel.ResetTransform();
            foreach (var card in present)
            {
                var portrait = portraits.Dequeue();
                panel.AddSdIcon(portrait.Transform);
                portrait.Set(card);
                place.SetIsBondExec((ushort)card.SupportCard.CardId, card.IsBondExec, card.BondLevel);
            }
            // The lowest card in the cards' own order speaks for the place.
            if (present.Min() is { } speaker) place.SetSupportChar(speaker.DisplayBalloon, speaker.Live2DParameter, speaker.Live2dAnimatonParameter);
            // Comes after the loop, because the panel takes its colour from the bond state that
            // the cards have just set.
            panel.SetTurnData(place);
        }
        AreaPanelAnimationReset();
        Drawn.Prepare(Object);
    }

    /// <summary>The player's tap, which takes over from auto mode.</summary>
    public void ActionButtonClick(ResearchAreaPlaceParameter place, bool playSe)
    {
        ActionAutoStop?.Invoke();
        Tap(place, playSe);
    }

    /// <summary>
    /// Goes the way of a tap but leaves auto mode running. A place not yet selected needs two calls
    /// to be confirmed.
    /// </summary>
    public void SetAutoSetAreaPlace(ResearchAreaPlaceParameter place) => Tap(place, true);

    /// <summary>
    /// Null leaves the panels as they are and only tells the owner that nothing is selected.
    /// </summary>
    public void DisplaySelectedData(ResearchAreaPlaceParameter? selected)
    {
        if (selected != null)
            foreach (var panel in researchMainRightAreaPanelViews)
            {
                panel.PlayAnimPanelStatus(panel.AreaPlaceParameter.IsSelected);
                panel.PlayAnimationDisplaySuccess(panel.AreaPlaceParameter.IsSelected);
            }
        ActionAreaPlaceSelect(selected);
    }

    public void ResetAreaPanel()
    {
        researchAreaPlaceParameters.ForEach(static place => place.IsSelected = false);
        AreaPanelAnimationReset();
    }

    public void AreaPanelAnimationReset()
    {
        foreach (var panel in researchMainRightAreaPanelViews)
        {
            // With no choice made, all the panels take the selected look, so that none seems
            // turned down. Only a selection sets the others back.
            panel.PlayAnimPanelStatus(true);
            panel.PlayAnimationDisplaySuccess(false);
        }
    }

    protected override void OnCreated()
    {
        foreach (var panel in researchMainRightAreaPanelViews)
        {
            panel.Initialize();
            panel.ActionClick = ActionButtonClick;
        }
    }

    void Tap(ResearchAreaPlaceParameter place, bool playSe)
    {
        // The sound is picked before the flags change. A first tap on a place sounds Confirm and a
        // second one Tap.
        if (playSe) ResearchCommon.PlayCommonSE(place.IsSelected ? PlayCommonSE.Tap : PlayCommonSE.Confirm);
        if (place.IsSelected)
        {
            ActionAreaPlaceConfirm(place);
            return;
        }
        Introduce(place);
        // Sets one flag and clears the rest in one go, so at most one place is selected. Tapping
        // another place moves the selection and confirms nothing.
        researchAreaPlaceParameters.ForEach(each => each.IsSelected = each == place);
        DisplaySelectedData(place);
    }

    void Introduce(ResearchAreaPlaceParameter place)
    {
        // The words are set first, since the two lines below play the parameter and hand it on.
        place.SetMainLive2DSerif();
        place.MainChrLive2DParameter.PlayActionSerif();
        ActionMainChrLive2D(place.MainChrLive2DParameter);
        ActionChangeBgSprite(place.Place);
    }
}
