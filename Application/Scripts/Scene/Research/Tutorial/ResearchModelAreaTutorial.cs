using System.Text;
using static Pelso.Definitions.CAttributeType;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The places of the practice run, and the four trainings, which always go the same way.</summary>
public sealed class ResearchModelAreaTutorial(ResearchProgressUserDataTutorial data) : ResearchModelArea
{
    List<ResearchAreaSupportCardTutorial> _tutorialSupports = [];

    public ResearchTutorialTargets Targets { get; set; } = null!;
    public Action<bool> ActionSdIconActive { get; set; } = null!;

    /// <summary>Who is met in the episode.</summary>
    public ResearchAreaSupportCardTutorial GetReplaySuuportCard() => _tutorialSupports[0];

    public override ResearchAreaPlaceParameter GetSelectedAreaParameter() => PlaceOf(Red);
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
                    IconSprite = data.Sprite.GetPlaceIcon(place.AttributeType),
                }),
        ];
        created?.Invoke(ResearchAreaPlaceParameters);
    }

    public override void CreateAreaPlaceSupportData() => SupportCards = [.. _tutorialSupports = data.CreateSupports()];

    /// <summary>Nobody is about in the first turn.</summary>
    public void SetAreaPlaceData()
    {
        ActionRefreshAreaPlaceData([]);
        ActionSdIconActive(false);
    }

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
        hearts.Effect!.Heart!.PauseFor(ResearchTutorialPauses.Heart(data.MainChara), Token);
        await FuncTaskPlayParameter(hearts);
        await FuncTaskPlayParameter(Gain(AreaEffectType.Spot, gains));
        var report = Report(CResearchAreaResultType.Success, gains);
        report.Ui!.TextBox!.FuncWaitBeforeTask = () => ResearchTutorialPauses.FirstResult(Targets).Play(Token);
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
        skill.Effect!.SupportSkill!.PauseFor(ResearchTutorialPauses.SupportSkill(), Token);
        await FuncTaskPlayParameter(skill);
        var result = Result(AreaPlaceEffectType.GreaatSuccess);
        result.Effect!.AreaResult!.PauseFor(ResearchTutorialPauses.GreatSuccess(), Token);
        await FuncTaskPlayParameter(result);
        await FuncTaskPlayParameter(Hearts(gains));
        await FuncTaskPlayParameter(Gain(AreaEffectType.Skill, gains, ResearchTutorialPauses.GreatGain()));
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
        meeting.Effect!.AreaSupportEpisode!.PauseFor(ResearchTutorialPauses.Episode(), Token);
        await FuncTaskPlayParameter(meeting);
        data.Adv.SetTutorialSupportEp(GetReplaySuuportCard());
        await data.Adv.TaskTutorialAdv(Token);
        var skill = CreateGetChaoskillRight();
        skill.Effect!.GetSkill!.SetGetResearchChaoskill(data.Chaoskill, data.Sprite.GetChaoSkillIconFrame);
        skill.Effect.GetSkill.PauseFor(ResearchTutorialPauses.NewSkill(), Token);
        await FuncTaskPlayParameter(skill);
        _tutorialSupports.ForEach(static card => card.SetBondFix());
        Gather(static card => card.IsAttributeRed);
    }

    async Task TaskBond()
    {
        AttributeValue[] gains = [new(Red, 50), new(Blue, 25)];
        SetEnegy(40);
        var together = _tutorialSupports.FindAll(static card => card.IsAttributeRed).ConvertAll(card =>
            new AreaResult.Data(card.SupportCard.CharaModel.Chara, false, data.SkeletonDataAsset.GetSkeletonDataAsset(card.SupportCard.CardId)));
        await FuncTaskPlayParameter(CreateAreaResultParameter(AreaPlaceEffectType.GreatSuccessWithBond, together, data.MainChara, BondLevel.Level1));
        await FuncTaskPlayParameter(Hearts(gains));
        await FuncTaskPlayParameter(Gain(AreaEffectType.Bond, gains, ResearchTutorialPauses.BondGain()));
        await FuncTaskPlayParameter(Report(CResearchAreaResultType.BondGreatSuccess, gains));
    }

    ResearchAreaPlaceParameter PlaceOf(CAttributeType color) => ResearchAreaPlaceParameters.First(place => place.AreaAttributeType == color);
    ResearchParameter Result(AreaPlaceEffectType type) => CreateAreaResultParameter(type, [], data.MainChara, BondLevel.None);
    static ResearchParameter Hearts(AttributeValue[] gains) => CreateHeartEffect(gains.Select(static gain => gain.AttributeType));

    /// <param name="explanation">comes when the last gain is seen</param>
    ResearchParameter Gain(AreaEffectType outcome, AttributeValue[] gains, Guide? explanation = null)
    {
        data.Attribute.Fix(outcome);
        var shown = CreateAttributeAmount(gains, data.Attribute.AttributeValueSet);
        if (explanation == null) return shown;
        shown.Effect!.AttributeAmount!.TriggerTargetIndex = gains.Length - 1;
        shown.Effect.AttributeAmount.PauseFor(explanation, Token);
        return shown;
    }

    ResearchParameter Report(CResearchAreaResultType result, AttributeValue[] gains)
    {
        var (text, place) = (new StringBuilder(), PlaceOf(gains[0].AttributeType));
        data.Log.GetWindowTextAreaSuccess(text, place.PlaceName, place.AreaAttributeType, result);
        foreach (var gain in gains) data.Log.GetWindowTextAttribute(text, gain.AttributeType, gain.Value);
        return CreateTextBox($"{text}".TrimEnd(), false);
    }

    void SetEnegy(ushort value)
    {
        data.Enegy.SetEnegy(value);
        SetParamValue(CreateEnegyUI(data.Enegy, true, 0));
    }

    /// <summary>Who is not at the red place is at the blue one.</summary>
    void Gather(Predicate<ResearchAreaSupportCardTutorial> isAtRed)
    {
        _tutorialSupports.ForEach(card => card.SetPlacePosition(PlaceOf(isAtRed(card) ? Red : Blue)));
        ActionRefreshAreaPlaceData(SupportCards);
        ActionSdIconActive(true);
        ActionClearAreaButtonAnimation();
    }
}
