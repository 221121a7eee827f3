/*
 * Feeds the request list with prepared data and plays the outcome of the accepted request. The
 * presenter calls Initialize once the resources are loaded and sets the wait callback; the
 * script's request turn then runs TaskResearchRequestEffect. That callback lets the guide speak
 * while the attribute gain is paused.
 */
using Pelso.CommonComponent.ResearchRequestList;
using Pelso.CommonComponent.ResearchRequestList.Tutorlal;
using static Pelso.Scene.Research.ResearchParameter;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>Shows the requests of the practice run, and what the first of them brings.</summary>
public sealed class ResearchModelRequestTutorial(ResearchProgressUserDataTutorial data) : ResearchModelRequest(new ResearchRequestListModelTutorial())
{
    const ushort EnergyAfter = 60;

    Func<ResearchParameter, Task> _funcTaskResearchRequestEffectWait = null!;

    public List<IResearchRequest> ResearchRequestList => CannedList.ResuestLists;

    /// <summary>
    /// The cast holds because the constructor gives the base class this very type.
    /// </summary>
    ResearchRequestListModelTutorial CannedList => (ResearchRequestListModelTutorial)List;

    public void SetTaskResearchRequestEffectWait(Func<ResearchParameter, Task> wait) => _funcTaskResearchRequestEffectWait = wait;

    public void Initialize(IResearchRequestListView view)
    {
        IResearchRequestListModel.Connect(this, view);
        CannedList.FuncGetArea03Sprite = () => data.Sprite.GetArea03Logo(data.AreaModel.Area);
        CannedList.FuncGetRequestIconSprite = request => data.Sprite.GetRequestSection(request.RewardType);
        CannedList.SetSdIcon(data.Sprite.GetMainCardSdIcon());
        // The request turn follows the replay turn, so the list starts from the attributes as they
        // stand after Replay.
        CannedList.SetParamData(ResearchProgressUserDataTutorial.DataAttribute.After(AreaEffectType.Replay));
        CannedList.SetData();
    }

    public async Task TaskResearchRequestEffect()
    {
        // Sets a fixed value and does not add to the old one, whatever energy was left.
        data.Enegy.SetEnegy(EnergyAfter);
        SetParamValue(CreateEnegyUI(data.Enegy, true, 0));
        await FuncTaskPlayParameter(CreateRequestSuccessEffect(true, data.MainChara));
        await FuncTaskPlayParameter(CreateHeartEffect(CAttributeType.Red));
        // Must come before the gain is created, which is given the attribute set as it stands
        // after this call.
        data.Attribute.Fix(AreaEffectType.ResearchRequest);
        var gain = CreateAttributeAmount([new AttributeValue(CAttributeType.Red, ResearchRequestListModelTutorial.RedGain)], data.Attribute.AttributeValueSet);
        // The gain has a single entry, so index 0 points at Red.
        gain.Effect!.AttributeAmount!.TriggerTargetIndex = 0;
        // The guide gets this same gain and releases its AttributeAmount when she has finished.
        gain.Effect.AttributeAmount.PauseFor(() => _funcTaskResearchRequestEffectWait(gain));
        List<ResearchAreaSupportCard> supporters = [.. data.CreateSupports()];
        supporters.ForEach(static card => card.SetSupporEpBondEffectValue(ResearchRequestListModelTutorial.BondGain, 0));
        // Both effects start together, so the bond effect need not wait for the guide's talk over
        // the gain.
        await Task.WhenAll(FuncTaskPlayParameter(gain), FuncTaskPlayParameter(CreateChrBondExp(supporters)));
    }
}
