/*
 * Keeps the places and support cards of the training screen and the figures shown with them.
 * CreatePlaceParameters and CreateAreaPlaceSupportData build the two lists; RefreshAreaPlaceData
 * then updates their entries from Run, so it needs them built. The Action properties start as null
 * and must be assigned before a method calls them. In auto mode SetAutoConditions picks the place
 * and AutoAction acts on it, so the pick has to come first.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

/// <summary>Training: the four places with the supporters who stand at them, and what a choice would cost and bring.</summary>
public partial class ResearchModelArea() : ResearchCommandModel(Command.ResearchArea), IResearchModelAuto
{
    /// <summary>
    /// The first is auto mode's pick, written by SetAutoConditions. The second is the place
    /// confirmed last, null until the first AreaPlaceConfirm.
    /// </summary>
    ResearchAreaPlaceParameter? _autoselectAreaPlaceParameter, _beforeSelectAreaPlaceParameter;

    public List<ResearchAreaPlaceParameter> ResearchAreaPlaceParameters { get; protected set; } = [];
    public List<ResearchAreaSupportCard> SupportCards { get; protected set; } = [];
    public Action<List<ResearchAreaSupportCard>> ActionRefreshAreaPlaceData { get; set; } = null!;
    public Action ActionClearPrediction { get; set; } = null!;
    public Action ActionClearAreaButtonAnimation { get; set; } = null!;
    public Action<Sprite?> ActionChangeBgSprite { get; set; } = null!;
    public Action<ResearchAreaPlaceParameter> ActionAutoSetAreaPlace { get; set; } = null!;
    public Action<Command> SetBackActionType { get; set; } = null!;
    public AutoCommandType AutoCommandType => AutoCommandType.AreaSelect;

    public override void CommandAction() => TaskDisplayArea().Launch();

    public virtual ResearchAreaPlaceParameter? GetSelectedAreaParameter() => _beforeSelectAreaPlaceParameter;
    public virtual List<ResearchAreaSupportCard> GetResearchAreaSupportCard() => SupportCards;
    /// <summary>
    /// Gives null for an id that is not in SupportCards.
    /// </summary>
    public ResearchAreaSupportCard? GetAreaSupportCard(long cardId) => SupportCards.Find(card => card.SupportCard.CardId == cardId);
    public virtual void ChangeBgSprite(CResearchPlace place) => ActionChangeBgSprite(State.Sprites.GetPlace(place));
    public void SetRedictionPointGauge(int points) => State.Point.SetExpectation(points);

    /// <summary>For a variant that has more to show when the screen opens.</summary>
    public virtual void SetAreaModelDefaultData() { }

    public virtual void CreatePlaceParameters(Action<List<ResearchAreaPlaceParameter>>? created)
    {
        ResearchAreaPlaceParameters = [];
        // Place_4 is included, and the loop counts up, so the four positions must keep consecutive
        // values.
        for (var position = ResearchAreaPlacePosition.Place_1; position <= ResearchAreaPlacePosition.Place_4; position++)
        {
            var place = new ResearchAreaPlaceParameter();
            place.Initialize(Run, position, State.MainLive2D, Run.MainCardModel.CharaModel);
            (place.IconSprite, place.Painting) = (State.Sprites.GetPlaceIcon(place.AreaAttributeType), State.Sprites.GetPlace(place.Place));
            ResearchAreaPlaceParameters.Add(place);
        }
        created?.Invoke(ResearchAreaPlaceParameters);
    }

    public virtual void CreateAreaPlaceSupportData()
    {
        SupportCards = [];
        // The deck index counts from 1: the card at index 0 gets 1, the next gets 2.
        foreach (var (index, card) in Run.GetResearchSupportCardModelCollection().Index()) AddSuportCardData(card, index + 1);
    }

    public void RefreshAreaPlaceData()
    {
        // Flattens the places into pairs of position and card id: a place with cards 11 and 12
        // gives two pairs, an empty place none. ToList runs the query once, as every card below
        // gets the whole list.
        var placements = (from place in Run.GetResearchPlaceModelCollection() from card in place.SupportCardModelCollection
                          select (place.Position, card.CardId)).ToList();
        foreach (var card in SupportCards) card.RefreshData(Run, placements);
        foreach (var shown in ResearchAreaPlaceParameters)
        {
            var place = Run.GetResearchPlaceModel(shown.Position);
            shown.SetPredicationData(place.GetResearchResultPredication(), place.GetSuccessProbability(), place.PlaceLv);
        }
        // Comes last, so that the receiver finds both cards and places already refreshed.
        ActionRefreshAreaPlaceData(SupportCards);
    }

    /// <param name="change">below 0 for a cost; 0 takes the band away</param>
    public virtual void SetRedictionEnegyGauge(short change)
    {
        // The change goes into State.Enegy first, because the gauge is created from that object.
        State.Enegy.SetUseEnegy(change);
        var gauge = ResearchParameter.CreateEnegyUI(State.Enegy, false, change);
        gauge.Ui!.Enegry!.SetDecreaseOverride(State.Enegy.Enegy);
        SetParamValue(gauge);
    }

    /// <summary>Of two allowed colours the lower is trained, if its chance is good enough.</summary>
    public AutoCommandType SetAutoConditions(ResearchAutoSkipData.SettingAuto setting)
    {
        // With both colours allowed and values 300 and 200, this is false and the second colour is
        // trained; with 200 and 300 it is the first. Equal values also give the second, as the
        // comparison is strict. If only one colour is allowed, the values do not matter.
        var isFirstLower = State.Attribute.GetAttributeValue(setting.AttributeType1) < State.Attribute.GetAttributeValue(setting.AttributeType2);
        var color = setting.IsOnAttribute1 && (!setting.IsOnAttribute2 || isFirstLower) ? setting.AttributeType1 : setting.AttributeType2;
        // First throws if no place trains the colour, so the places must exist. The pick is kept
        // even if the answer below is Holiday or Replay.
        var place = _autoselectAreaPlaceParameter = ResearchAreaPlaceParameters.First(each => each.AreaAttributeType == color);
        // A chance equal to the setting is good enough: with a setting of 70, 69 gives Holiday and
        // 70 goes on. After that, the place trained last gives Replay and any other gives
        // AreaSelect.
        return place.Probability < setting.Probability ? AutoCommandType.Holiday
            : place == _beforeSelectAreaPlaceParameter ? AutoCommandType.Replay : AutoCommandType.AreaSelect;
    }

    /// <summary>Opens the places, selects one, and confirms it.</summary>
    public AutoCommandType AutoAction(int count)
    {
        // The caller counts the steps from 0, or starts at 1 if the places are already open, which
        // skips the opening.
        if (count == 0)
        {
            ResearchCommon.SystemScreenTapEnable(true);
            CommandAction();
        }
        else
        {
            // IsSelected is read before the place is passed on. While it is false this step only
            // selects, so another tap is armed for the confirmation; once it is true this step
            // confirms, and no tap is armed here.
            if (!_autoselectAreaPlaceParameter!.IsSelected) ActionResumeAuto();
            ActionAutoSetAreaPlace(_autoselectAreaPlaceParameter);
        }
        return AutoCommandType;
    }

    protected List<ResearchAreaSupportCard> GetPlaceSupportCard(ResearchAreaPlacePosition position) =>
        SupportCards.FindAll(card => card.PlacePosition == position);

    void AddSuportCardData(ResearchSupportCardModel card, int deckIndex) =>
        SupportCards.Add(new(card, State.Sprites.GetSupportCardSdIcon(card.CardId), State.Live2D.GetParameter(card.CardModel.CharaModel.Chara), deckIndex));

    async Task TaskDisplayArea()
    {
        ResearchCommon.PlayCommonSE(PlayCommonSE.Tap);
        ActionProgressMonitorControl(ChrMonitorControlType.Move);
        // The next auto tap is armed only after the places have come in, so it cannot be timed
        // from before they are on screen.
        await FuncTaskUIController(UIDisplayType.Area, PlayKey.In);
        ActionResumeAuto();
        // Tells the back button which screen it has to leave.
        SetBackActionType(Command);
        // Also takes back the true that AutoAction passes before opening the places.
        ResearchCommon.SystemScreenTapEnable(false);
        ActionSetBackKeyType(BackKeyType.Back);
    }
}
