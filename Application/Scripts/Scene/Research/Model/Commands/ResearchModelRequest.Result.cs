/*
 * Sends an accepted request to the server and plays its outcome in a fixed order: success, skills,
 * support bonus, place levels, gains, then the episode and the end of the turn. TaskRequest leads,
 * and waits for each stage before it begins the next. TaskPlaySkills and TaskPlayGains stage their
 * share of the result and pass over what is empty.
 */
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>A request is taken, and what it brings is staged.</summary>
public partial class ResearchModelRequest
{
    async Task TaskRequest(IResearchRequest request)
    {
        ResearchCommon.SystemScreenTapEnable(true);
        ActionSetExclusiveReset();
        Commit();
        ActionProgressMonitorControl(ChrMonitorControlType.MonitorEnd);
        // Read before the request, because the effect below is due only when the bonus goes from
        // absent to present.
        var hadBonus = Run.HasSupportEpOccurrenceBonus;
        var result = await APIResearchRequest.Request(request, Token);
        ShowEnergy();
        // Taking the reserved request ends its reservation: with IsReserve set to false,
        // TaskRequestReserve sends the cancel call and refreshes the display.
        if (List.GetReserveRequestData(request) is { IsReserve: true } taken)
        {
            taken.IsReserve = false;
            await TaskRequestReserve(taken);
        }
        await FuncTaskUIController(UIDisplayType.TurnConfirm, PlayKey.Out);
        await FuncTaskPlayParameter(CreateRequestSuccessEffect(result.IsSuccess, State.MainChara));
        // A level of 0 before the request marks a new skill, so 0 to 1 is shown here and 2 to 3 as
        // a level up below.
        await TaskPlaySkills(CreateGetChaoskillRight(), result.ChaoskillLvResult.FindAll(static skill => skill.Before == 0));
        await TaskPlaySkills(CreateSkillLevelUpEffect(), result.ChaoskillLvResult.FindAll(static skill => skill.Before > 0));
        if (Run.HasSupportEpOccurrenceBonus && !hadBonus)
        {
            await FuncTaskPlayParameter(CreateEffectParamenter(PlayEffect.SupportEpUp));
            ActionSetSupportEpUpActive(true);
        }
        // A place that already stood at the maximum gets no effect.
        foreach (var raised in result.PlaceLvResult.Where(static place => place.Before < CResearchPlaceLv.MaxLv))
            await FuncTaskPlayParameter(CreatePlaceLevelUpEffect(raised.Place.PlaceModel.AttributeType));
        await TaskPlayGains(result);
        await State.Log.TaskSetLog(Token, true);
        await State.Adv.TaskPlayEpisode(State, null, result.CharaEpModel, result.SupportEpModel, Token);
        ActionTurnEnd();
    }

    async Task TaskPlaySkills(ResearchParameter effect, List<(ResearchChaoskillModel Skill, int Before, int After)> skills)
    {
        if (skills.Count == 0) return;
        effect.Effect!.GetSkill!.SetGetResearchChaoskill(skills.Select(static each => each.Skill), State.Sprites.GetChaoSkillIconFrame);
        await FuncTaskPlayParameter(effect);
    }

    async Task TaskPlayGains(APIResearchRequest.Result result)
    {
        var together = new List<ResearchParameter>();
        if (result.RewardAttributeValueList is [_, ..] gains)
        {
            await FuncTaskPlayParameter(CreateHeartEffect(gains.Select(static gain => gain.AttributeType)));
            together.Add(CreateAttributeAmount(gains, Run.AttributeValueSet));
        }
        if (result.BondResult.Count > 0) together.Add(State.Adv.CreateBondChange(result.BondResult));
        // Runs even when there are no gains, since the mood can change without them.
        var (isMoodChanged, moods) = State.Mental.SetMentalFromStatusAndGetEffectData();
        if (isMoodChanged) together.Add(CreateMentalEffect(moods));
        // Attributes, bonds and mood play at the same time; the mood display waits until they have
        // all ended.
        await Task.WhenAll(together.ConvertAll(record => FuncTaskPlayParameter(record)));
        if (isMoodChanged) await FuncTaskPlayParameter(CreateMentalUi(moods));
    }
}
