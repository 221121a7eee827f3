/*
 * Keeps the place trained last on offer and hands it to ActionConfirmArea, without opening the
 * places. Initialize fetches the support cards, SetDisplayAreaReplay looks up the place and shows
 * or hides the offer, and CommandAction or AutoAction confirms it. The callbacks must be assigned
 * first, and confirming needs a place that SetDisplayAreaReplay has found.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Trains again where the player trained last, with one tap.</summary>
public sealed class ResearchModelAreaReplay() : ResearchCommandModel(ResearchDefinition.CommandAction.AreaReplay), IResearchModelAuto
{
    List<ResearchAreaSupportCard> _supportCards = [];
    ResearchAreaPlaceParameter? _areaPlaceParameter;

    public Func<ResearchAreaPlaceParameter?> FuncGetSelectedAreaParameter { get; set; } = null!;
    public Func<List<ResearchAreaSupportCard>> FuncGetResearchAreaSupportCard { get; set; } = null!;
    public Action<bool> ActionSetReplayDisplay { get; set; } = null!;
    public Action<ResearchAreaPlaceParameter, List<ResearchAreaSupportCard>> ActionSetReplayData { get; set; } = null!;
    public Action<ResearchAreaPlaceParameter> ActionReplayEmotionPrediction { get; set; } = null!;
    public Action<ResearchAreaPlaceParameter> ActionConfirmArea { get; set; } = null!;
    public Action<short> ActionClearEnegy { get; set; } = null!;
    public AutoCommandType AutoCommandType => AutoCommandType.Replay;

    /// <summary>
    /// Holds on to the list it is given. If the supplier builds a new list, this has to run again.
    /// </summary>
    public void Initialize() => _supportCards = FuncGetResearchAreaSupportCard();

    public void SetDisplayAreaReplay()
    {
        _areaPlaceParameter = FuncGetSelectedAreaParameter();
        ActionSetReplayDisplay(_areaPlaceParameter != null);
        // Before the first training there is no place: the display is switched off, and neither
        // data nor prediction is set.
        if (_areaPlaceParameter == null) return;
        ActionSetReplayData(_areaPlaceParameter, _supportCards);
        SetEmotionPrediction();
    }

    public void SetEmotionPrediction()
    {
        // Without a place the energy gauge is given a change of 0 instead of a prediction.
        if (_areaPlaceParameter != null) ActionReplayEmotionPrediction(_areaPlaceParameter);
        else ActionClearEnegy(0);
    }

    public override void CommandAction()
    {
        ResearchCommon.SystemScreenTapEnable(false);
        SoundManager.PlaySeConfirm();
        ActionConfirmArea(_areaPlaceParameter!);
    }

    public AutoCommandType AutoAction(int count)
    {
        // One step does it, so count is not used. Unlike CommandAction, this plays no sound and
        // leaves the tap setting alone.
        ActionConfirmArea(_areaPlaceParameter!);
        return AutoCommandType;
    }
}
