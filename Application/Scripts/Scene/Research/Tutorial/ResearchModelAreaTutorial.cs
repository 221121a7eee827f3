using System.Text;
using static Pelso.Definitions.CAttributeType;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The places of the practice run, and the four trainings, which always go the same way.</summary>
public sealed class ResearchModelAreaTutorial(ResearchProgressUserDataTutorial data) : ResearchModelArea
{
    readonly List<Action<bool>> _sdIconActiveAction = [];
    List<ResearchAreaSupportCardTutorial> _tutorialSupports = [];
    ResearchAreaPlaceParameter _researchAreaPlaceParameter = null!;
    Func<ResearchParameter, bool, Task> _funcTaskSpotEffectWait = null!;
    Func<ResearchParameter, int, Task> _funcTaskSkillEffectWait = null!;
    Func<ResearchParameter, Task> _funcTaskReplayEffectWait = null!, _funcTaskBondEffectWait = null!;

    public List<ResearchSpotDataTutorial> SpotDatas { get; private set; } = [];
    public Action<string> ActionSetTextMaskTextBox { get; set; } = null!;
    public Action<List<ResearchAreaSupportCardTutorial>> ActionSetSupportCardDatas { get; set; } = null!;

    public void SetTaskSpotEffectWait(Func<ResearchParameter, bool, Task> wait) => _funcTaskSpotEffectWait = wait;
    public void SetTaskSkillEffectWait(Func<ResearchParameter, int, Task> wait) => _funcTaskSkillEffectWait = wait;
    public void SetTaskReplayEffectWait(Func<ResearchParameter, Task> wait) => _funcTaskReplayEffectWait = wait;
    public void SetTaskBondEffectWait(Func<ResearchParameter, Task> wait) => _funcTaskBondEffectWait = wait;
    public void AddSDIconActive(Action<bool> setActive) => _sdIconActiveAction.Add(setActive);

    /// <summary>Selects the script's place on the screen below the overlay.</summary>
    public void AreaPlaceConfirm() => ActionAutoSetAreaPlace(_researchAreaPlaceParameter);

    /// <summary>Who is met in the episode.</summary>
    public ResearchAreaSupportCardTutorial GetReplaySuuportCard() => _tutorialSupports[0];

    public override ResearchAreaPlaceParameter GetSelectedAreaParameter() => _researchAreaPlaceParameter;
    public override List<ResearchAreaSupportCard> GetResearchAreaSupportCard() => [GetReplaySuuportCard()];
    public override void ChangeBgSprite(CResearchPlace place) => ActionChangeBgSprite(data.Sprite.GetPlace(place));

    public override void SetRedictionEnegyGauge(short change)
    {
        data.Enegy.SetUseEnegy(change);
        SetParamValue(CreateEnegyUI(data.Enegy, false, change));
    }

    public override void CreatePlaceParameters(Action<List<ResearchAreaPlaceParameter>>? created)
    {
        ResearchAreaPlaceParameters =
        [
            .. data.AreaModel.GetPlaceModelCollection().Select((place, index) =>
                new ResearchAreaPlaceParameterTutorial(place, ResearchAreaPlacePosition.Place_1 + index, data.Live2DParameterMain)
                {
                    IconSprite = data.Sprite.GetPlaceIcon(place.AttributeType), Painting = data.Sprite.GetPlace(place.Place),
                }),
        ];
        SpotDatas = ResearchAreaPlaceParameters.ConvertAll(static place =>
            new ResearchSpotDataTutorial(place.AreaAttributeType, place.PlaceName, place.IconSprite, place.Painting));
        _researchAreaPlaceParameter = PlaceOf(Green);
        created?.Invoke(ResearchAreaPlaceParameters);
    }

    public override void CreateAreaPlaceSupportData() => SupportCards = [.. _tutorialSupports = data.CreateSupports()];

    /// <summary>Nobody is about in the first turn.</summary>
    public void SetAreaPlaceData()
    {
        ActionRefreshAreaPlaceData([]);
        _sdIconActiveAction.ForEach(static setActive => setActive(false));
    }

    /// <summary>Sets at once what the fourth turn leaves behind.</summary>
    public void DebugSet() => GatherBonded();

    public Task TaskAreaSuccessEffect(AreaEffectType outcome) => outcome switch
    {
        AreaEffectType.Spot => TaskSpot(),
        AreaEffectType.Skill => TaskSkill(),
        AreaEffectType.Replay => TaskReplay(),
        AreaEffectType.Bond => TaskBond(),
        _ => Task.CompletedTask,
    };

    async Task TaskSpot()
    {
        AttributeValue[] gains = [new(Green, 20), new(Red, 10)];
        SetEnegy(80);
        await FuncTaskPlayParameter(Result(AreaPlaceEffectType.Success));
        var hearts = Hearts(gains);
        hearts.Effect!.Heart!.PauseFor(() => _funcTaskSpotEffectWait(hearts, true));
        await FuncTaskPlayParameter(hearts);
        await FuncTaskPlayParameter(Gain(AreaEffectType.Spot, gains));
        var report = Report(CResearchAreaResultType.Success, gains);
        report.Ui!.TextBox!.FuncWaitBeforeTask = () => _funcTaskSpotEffectWait(report, false);
        await FuncTaskPlayParameter(report);
        Gather(static card => card.DeckIndex is 1 or 4);
    }

    async Task TaskSkill()
    {
        AttributeValue[] gains = [new(Red, 40), new(Blue, 20)];
        SetEnegy(60);
        var effect = data.SupportCard.GetCurrentSupportEffectInfoList()
            .First(static each => each.EffectType == CSupportEffectType.ResearchGreatSuccessProbabilityBonus);
        var skill = CreateSupportSkill(effect, data.Live2D, data.Sprite.GetCard01(data.SupportCard.CardId));
        skill.Effect!.SupportSkill!.PauseFor(() => _funcTaskSkillEffectWait(skill, 0));
        await FuncTaskPlayParameter(skill);
        var result = Result(AreaPlaceEffectType.GreaatSuccess);
        result.Effect!.AreaResult!.PauseFor(() => _funcTaskSkillEffectWait(result, 1));
        await FuncTaskPlayParameter(result);
        await FuncTaskPlayParameter(Hearts(gains));
        await FuncTaskPlayParameter(Gain(AreaEffectType.Skill, gains, gain => _funcTaskSkillEffectWait(gain, 2)));
        await FuncTaskPlayParameter(Report(CResearchAreaResultType.GreatSuccess, gains));
    }

    async Task TaskReplay()
    {
        AttributeValue[] gains = [new(Red, 20), new(Blue, 10)];
        SetEnegy(80);
        await FuncTaskPlayParameter(Result(AreaPlaceEffectType.Success));
        await FuncTaskPlayParameter(Hearts(gains));
        await FuncTaskPlayParameter(Gain(AreaEffectType.Replay, gains));
        await FuncTaskPlayParameter(Report(CResearchAreaResultType.GreatSuccess, gains));
        var meeting = CreateAreaSupportEpisode(data.Sprite.GetSupportCardSupportEp(GetReplaySuuportCard().SupportCard.CardId));
        meeting.Effect!.AreaSupportEpisode!.PauseFor(() => _funcTaskReplayEffectWait(meeting));
        await FuncTaskPlayParameter(meeting);
        data.Adv.SetTutorialSupportEp(GetReplaySuuportCard());
        await data.Adv.TaskTutorialAdv(Token);
        var skill = CreateGetChaoskillRight();
        skill.Effect!.GetSkill!.SetGetResearchChaoskill(data.Chaoskill, data.Sprite.GetChaoSkillIconFrame);
        skill.Effect.GetSkill.PauseFor(() => _funcTaskReplayEffectWait(skill));
        await FuncTaskPlayParameter(skill);
        GatherBonded();
    }

    async Task TaskBond()
    {
        AttributeValue[] gains = [new(Red, 50), new(Blue, 25)];
        SetEnegy(40);
        var together = _tutorialSupports.FindAll(static card => card.IsAttributeRed).ConvertAll(card =>
            new AreaResult.Data(card.SupportCard.CharaModel.Chara, false, data.SkeletonDataAsset.GetSkeletonDataAsset(card.SupportCard.CardId)));
        await FuncTaskPlayParameter(CreateAreaResultParameter(AreaPlaceEffectType.GreatSuccessWithBond, together, data.MainChara, BondLevel.Level1));
        await FuncTaskPlayParameter(Hearts(gains));
        await FuncTaskPlayParameter(Gain(AreaEffectType.Bond, gains, _funcTaskBondEffectWait));
        await FuncTaskPlayParameter(Report(CResearchAreaResultType.BondGreatSuccess, gains));
    }

    ResearchAreaPlaceParameter PlaceOf(CAttributeType color) => ResearchAreaPlaceParameters.First(place => place.AreaAttributeType == color);
    ResearchParameter Result(AreaPlaceEffectType type) => CreateAreaResultParameter(type, [], data.MainChara, BondLevel.None);
    static ResearchParameter Hearts(AttributeValue[] gains) => CreateHeartEffect(gains.Select(static gain => gain.AttributeType));

    /// <param name="explanation">comes when the last gain is seen</param>
    ResearchParameter Gain(AreaEffectType outcome, AttributeValue[] gains, Func<ResearchParameter, Task>? explanation = null)
    {
        data.Attribute.Fix(outcome);
        var shown = CreateAttributeAmount(gains, data.Attribute.AttributeValueSet);
        if (explanation == null) return shown;
        shown.Effect!.AttributeAmount!.TriggerTargetIndex = gains.Length - 1;
        shown.Effect.AttributeAmount.PauseFor(() => explanation(shown));
        return shown;
    }

    ResearchParameter Report(CResearchAreaResultType result, AttributeValue[] gains)
    {
        var (text, place) = (new StringBuilder(), PlaceOf(gains[0].AttributeType));
        data.Log.GetWindowTextAreaSuccess(text, place.PlaceName, place.AreaAttributeType, result);
        foreach (var gain in gains) data.Log.GetWindowTextAttribute(text, gain.AttributeType, gain.Value);
        ActionSetTextMaskTextBox($"{text}");
        return CreateTextBox($"{text}".TrimEnd(), false);
    }

    void SetEnegy(ushort value)
    {
        data.Enegy.SetEnegy(value);
        SetParamValue(CreateEnegyUI(data.Enegy, true, 0));
    }

    void GatherBonded()
    {
        _tutorialSupports.ForEach(static card => card.SetBondFix());
        Gather(static card => card.IsAttributeRed);
    }

    /// <summary>Who is not at the red place is at the blue one.</summary>
    void Gather(Predicate<ResearchAreaSupportCardTutorial> isAtRed)
    {
        _researchAreaPlaceParameter = PlaceOf(Red);
        _tutorialSupports.ForEach(card => card.SetPlacePosition(PlaceOf(isAtRed(card) ? Red : Blue)));
        ActionRefreshAreaPlaceData(SupportCards);
        ActionSetSupportCardDatas(_tutorialSupports.FindAll(isAtRed));
        _sdIconActiveAction.ForEach(static setActive => setActive(true));
        ActionClearAreaButtonAnimation();
    }
}
