using Pelso.CommonComponent.ResearchRequestList;
using Pelso.CommonComponent.ResearchRequestList.Tutorlal;
using static Pelso.Scene.Research.ResearchParameter;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>Shows the requests of the practice run, and what the first of them brings.</summary>
public sealed class ResearchModelRequestTutorial(ResearchProgressUserDataTutorial data) : ResearchModelBase
{
    const ushort EnergyAfter = 60;

    readonly ResearchRequestListModelTutorial _requestListModel = new();

    public List<IResearchRequest> ResearchRequestList => _requestListModel.ResuestLists;

    public void Initialize(ResearchRequestListView view)
    {
        _requestListModel.Connect(view);
        _requestListModel.FuncGetArea03Sprite = () => data.Sprite.GetArea03Logo(data.AreaModel.Area);
        _requestListModel.FuncGetRequestIconSprite = request => data.Sprite.GetRequestSection(request.RewardType);
        _requestListModel.SetSdIcon(data.Sprite.GetMainCardSdIcon());
        _requestListModel.SetParamData(ResearchProgressUserDataTutorial.DataAttribute.After(AreaEffectType.Replay));
        _requestListModel.SetData();
    }

    public async Task TaskResearchRequestEffect()
    {
        data.Enegy.SetEnegy(EnergyAfter);
        SetParamValue(CreateEnegyUI(data.Enegy, true, 0));
        await FuncTaskPlayParameter(CreateRequestSuccessEffect(true, data.MainChara));
        await FuncTaskPlayParameter(CreateHeartEffect(CAttributeType.Red));
        data.Attribute.Fix(AreaEffectType.ResearchRequest);
        var gain = CreateAttributeAmount([new AttributeValue(CAttributeType.Red, ResearchRequestListModelTutorial.RedGain)], data.Attribute.AttributeValueSet);
        gain.Effect!.AttributeAmount!.TriggerTargetIndex = 0;
        gain.Effect.AttributeAmount.PauseFor(ResearchTutorialPauses.RequestGain(), Token);
        List<ResearchAreaSupportCard> supporters = [.. data.CreateSupports()];
        supporters.ForEach(static card => card.SetSupporEpBondEffectValue(ResearchRequestListModelTutorial.BondGain, 0));
        await Task.WhenAll(FuncTaskPlayParameter(gain), FuncTaskPlayParameter(CreateChrBondExp(supporters)));
    }
}
