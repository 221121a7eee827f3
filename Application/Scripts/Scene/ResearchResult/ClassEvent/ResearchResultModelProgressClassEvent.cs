/*
 * Adds the event's share to the result of a run. Prepare puts the bonus rewards among the drops
 * and requests the ticket icon, Initialize sends the ticket numbers and the notice to the views,
 * and MoveEventScene goes to the event if the player has asked for it. Both actions must be set
 * before Initialize, which calls them unchecked.
 */
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Event.EventTop;
using static Pelso.Scene.ResearchResult.ResearchResultDefineClassEvent;

namespace Pelso.Scene.ResearchResult;

/// <summary>What the deck's bonus cards have added stands first among the drops, and the tickets are counted up.</summary>
public sealed class ResearchResultModelProgressClassEvent(ClassEventModel classEvent) : ResearchResultModelProgress
{
    /// <summary>
    /// The view is given this very object, and SetDropCampaign changes it in place.
    /// </summary>
    readonly EventCampaignNoticeData _campaignNoticeData = new();
    ResultMoveType _resultMoveType;
    bool _isSpecialEffect;
    Sprite? _ticketIcon;

    public Action<ResearchResultClassEventData> ActionSetClassEventResult { get; set; } = null!;
    public Action<EventCampaignNoticeData> ActionSetEventCampaignNotice { get; set; } = null!;

    public override void Prepare(ResearchResultScene.SceneArgs sceneArgs)
    {
        base.Prepare(sceneArgs);
        // Rewards with a count of 0 are left out, so a run that has only those counts as one
        // without a bonus.
        var added = sceneArgs.ResearchEndResult!.EventSpecialEffectItemRewardInfoList.Where(static reward => reward.Num != 0).ToList();
        _isSpecialEffect = added.Count > 0;
        // Index 0 puts them ahead of the drops already listed, in their own order.
        ProgressData.DropItems.InsertRange(0,
            added.Select(static reward => new ResearchResultProgressData.DropItem(reward) { IsAdditionalSpecialEffect = true }));
        // The icon arrives through the callback, so the resources have to be loaded between
        // Prepare and Initialize for the page to get it.
        ResourceHandler.AddSpritePath(classEvent.BossTicketItemModel!.GetItemIconPath(), sprite => _ticketIcon = sprite);
    }

    public override void Initialize()
    {
        base.Initialize();
        var (result, rank) = (SceneArgs.ResearchEndResult!, ProgressData.ChaostoneRankCurrent);
        // With 2 tickets from bonus cards and 5 from the run, the data gives 7 as TicketGet. The
        // total is the ticket item's count as it stands; nothing is added to it here.
        ActionSetClassEventResult(
            new(result.BossTicketNumEventSpecialEffect, result.BossTicketNum, classEvent.BossTicketItemModel!.Num, rank.Sprite, _ticketIcon,
            ResearchResultCommon.GetChaostoneRankSetColorIndex(rank.Rank)));
        ActionSetEventCampaignNotice(_campaignNoticeData);
    }

    public void SetResultMoveType(ResultMoveType moveType) => _resultMoveType = moveType;

    /// <summary>
    /// Does nothing while the type is None, that is, when neither event button was chosen.
    /// </summary>
    public void MoveEventScene()
    {
        if (_resultMoveType == ResultMoveType.EvetBattle) ClassEventBattleLevelScene.ToNextScene(classEvent);
        if (_resultMoveType == ResultMoveType.EventTop) EventTopScene.ToNextScene(classEvent);
    }

    /// <summary>
    /// The base supplies only whether a campaign is open; the event half of the notice comes from
    /// what Prepare found.
    /// </summary>
    protected override void SetDropCampaign(bool isOpen) =>
        (_campaignNoticeData.IsExistDropCampaign, _campaignNoticeData.IsExistEvent) = (isOpen, _isSpecialEffect);
}
