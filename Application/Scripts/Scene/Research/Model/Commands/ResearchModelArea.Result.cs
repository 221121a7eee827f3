/*
 * Sends the chosen training to the server and plays what comes back. AreaPlaceConfirm notes the
 * place and launches the request; the result then goes through TaskResearchResult, which clears
 * the screen, branches into success or failure, and ends the turn. Both branches share
 * TaskCreateReward, which changes the attribute values and starts the effects. The order of the
 * awaits is the order the player sees, so moving one changes the staging.
 */
using System.Text;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>A training is sent, and its outcome staged.</summary>
public partial class ResearchModelArea
{
    public void AreaPlaceConfirm(ResearchAreaPlaceParameter selected)
    {
        ResearchCommon.SystemScreenTapEnable(true);
        // Noted before the request goes out; replay and auto mode later read it as the place
        // trained last.
        _beforeSelectAreaPlaceParameter = selected;
        TaskAreaPlaceConfirm(selected).Launch();
    }

    protected virtual async Task TaskGetRewardDropItem(APIResearchArea.Result result)
    {
        // Without a drop nothing is played. With one, the effect gets ShowDropCount as a callback,
        // so the number on screen changes when the effect calls it and not before.
        if (result.ItemDropInfo is { DropRarity: var rarity }) await FuncTaskPlayParameter(CreateDropItemEffect(rarity, () => ShowDropCount(rarity)));
    }

    protected void ShowDropCount(CResearchItemDropRarity rarity)
    {
        // The counts are taken over from Run first, so that the number read in the next line
        // includes the new item.
        State.DropItem.SetDropItemNum(Run);
        SetParamValue(CreateDropItemUI(rarity, State.DropItem.GetDropItemNum(rarity)));
    }

    async Task TaskAreaPlaceConfirm(ResearchAreaPlaceParameter selected)
    {
        Commit();
        var result = await APIResearchArea.Request(Run.GetResearchPlaceModel(selected.Position).PlaceId, Token);
        // Done before the staging, because the bond effect is later built from these same cards.
        // Each card in the result must be among SupportCards; an unknown id gives null and throws
        // here.
        foreach (var bond in result.BondResult) GetAreaSupportCard(bond.Card.CardId)!.SetBondValue(bond.After);
        // Started but not awaited yet: it runs on its own up to its first pending await, normally
        // the UI going out, and only then is the button animation cleared. The await below waits
        // for the rest.
        var staging = TaskResearchResult(result, selected);
        ActionClearAreaButtonAnimation();
        await staging;
    }

    async Task TaskResearchResult(APIResearchArea.Result result, ResearchAreaPlaceParameter selected)
    {
        ActionProgressMonitorControl(ChrMonitorControlType.MonitorEnd);
        ActionClearPrediction();
        ShowEnergy();
        await FuncTaskUIController(UIDisplayType.TurnConfirm, PlayKey.Out);
        // Both branches are awaited in full, so the background change and the end of the turn come
        // after the texts, the log and any episodes.
        await (result.ResultType == CResearchAreaResultType.Failure ? TaskFailure(result, selected) : TaskSuccess(result, selected));
        ActionChangeBgSprite(State.Sprites.AreaSprite);
        ActionTurnEnd();
    }

    async Task TaskSuccess(APIResearchArea.Result result, ResearchAreaPlaceParameter selected)
    {
        await TaskPlaySupportSkills(result.SupportEffectList);
        // Only cards that stand at the chosen place and take part in a bond go into the result
        // effect; with none the list is empty.
        var linked = GetPlaceSupportCard(selected.Position).FindAll(static card => card.IsBondExec).ConvertAll(card =>
            new AreaResult.Data(card.SupportCard.CharaModel.Chara, false, State.SkeletonDataAsset.GetSkeletonDataAsset(card.SupportCard.CardId)));
        await FuncTaskPlayParameter(CreateAreaResultParameter(EffectOf(result.ResultType), linked, State.MainChara, selected.BondLevel));
        // Two waits: the inner one ends when the drop has been shown and gives the effects still
        // running, the outer one waits for those. The text window thus opens after all of them.
        await Task.WhenAll(await TaskCreateReward(result));
        await TaskGetRewardWindow(result, selected);
        await State.Log.TaskSetLog(Token, true);
        await State.Adv.TaskPlayEpisode(State, result.AreaEpModel, result.CharaEpModel, result.SupportEpModel, Token);
    }

    async Task TaskFailure(APIResearchArea.Result result, ResearchAreaPlaceParameter selected)
    {
        // The mental state is updated before anything is played. The flag then decides three
        // things: the mood effect, the wording of the text and the mood display at the end.
        var (isMoodChanged, moods) = State.Mental.SetMentalFromStatusAndGetEffectData();
        await FuncTaskPlayParameter(
            CreateAreaResultParameter(AreaPlaceEffectType.Failure, [new(State.MainChara, true, null)], State.MainChara, BondLevel.None));
        var rewards = await TaskCreateReward(result);
        // Joins the effects that are still playing, so it starts after the drop and the text waits
        // for it too.
        if (isMoodChanged) rewards.Add(FuncTaskPlayParameter(CreateMentalEffect(moods)));
        await Task.WhenAll(rewards);
        var text = new StringBuilder();
        State.Log.GetWindowTextFaild(text, selected.PlaceName, selected.IsBondExec, isMoodChanged);
        await TaskSay(text);
        if (isMoodChanged) await FuncTaskPlayParameter(CreateMentalUi(moods));
        await State.Log.TaskSetLog(Token, true);
    }

    /// <summary>The hearts, then gains, bonds and a box at the same time.</summary>
    /// <returns>what is still playing when the box has landed</returns>
    async Task<List<Task>> TaskCreateReward(APIResearchArea.Result result)
    {
        IAttributeValue[] gains = [result.MainAttributeReward, result.SubAttributeReward];
        await FuncTaskPlayParameter(CreateHeartEffect(gains.Select(static gain => gain.AttributeType)));
        // All gains are in State before the amounts are shown, main attribute first. A gain must
        // fit into a short.
        foreach (var gain in gains) State.Attribute.AddAttributeValue((short)gain.Value, gain.AttributeType, out _);
        List<Task> playing = [FuncTaskPlayParameter(CreateAttributeAmount(gains, Run.AttributeValueSet))];
        if (result.BondResult.Count > 0)
            playing.Add(FuncTaskPlayParameter(CreateChrBondExp(result.BondResult.ConvertAll(bond => GetAreaSupportCard(bond.Card.CardId)!))));
        await TaskGetRewardDropItem(result);
        return playing;
    }

    /// <summary>
    /// Builds one text in a fixed order: result, main gain, sub gain, bonds, drop, place level. The
    /// lines for bonds and drop appear only if the result has them.
    /// </summary>
    Task TaskGetRewardWindow(APIResearchArea.Result result, ResearchAreaPlaceParameter selected)
    {
        var (text, log) = (new StringBuilder(), State.Log);
        log.GetWindowTextAreaSuccess(text, selected.PlaceName, selected.AreaAttributeType, result.ResultType);
        log.GetWindowTextAttribute(text, result.MainAttributeReward.AttributeType, result.MainAttributeReward.Value);
        log.GetWindowTextAttribute(text, result.SubAttributeReward.AttributeType, result.SubAttributeReward.Value);
        if (result.BondResult.Count > 0) log.GetWindowTextBondUp(text);
        if (result.ItemDropInfo != null) log.GetWindowTextDropItem(text);
        // The level is read from Run after the request, and the answer of SetPlaceLevel decides
        // whether the level-up line is added.
        if (selected.SetPlaceLevel(Run.GetResearchPlaceModel(selected.Position).PlaceLv)) log.GetWindowTextSpotLevelUp(text, selected.PlaceName);
        return TaskSay(text);
    }

    /// <summary>
    /// Failure, and any type without an arm of its own, gives the Failure effect.
    /// </summary>
    protected static AreaPlaceEffectType EffectOf(CResearchAreaResultType result) => result switch
    {
        CResearchAreaResultType.Success => AreaPlaceEffectType.Success,
        CResearchAreaResultType.GreatSuccess => AreaPlaceEffectType.GreaatSuccess,
        CResearchAreaResultType.BondSuccess => AreaPlaceEffectType.SuccessWithBond,
        CResearchAreaResultType.BondGreatSuccess => AreaPlaceEffectType.GreatSuccessWithBond,
        _ => AreaPlaceEffectType.Failure,
    };
}
