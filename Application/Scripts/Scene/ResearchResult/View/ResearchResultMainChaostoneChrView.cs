namespace Pelso.Scene.ResearchResult;

/// <summary>The new stone's icon, which flies to its place on the first page.</summary>
public sealed class ResearchResultMainChaostoneChrView : ResearchResultMainViewBase
{
    [Field] Transform _linkChaostoneIcon = null!;
    [Field] ResearchResultChaostoneChrTrigger _chaostoneChrTrigger = null!;

    public void CreateChaostoneData(Func<Transform, ChaostoneIcon01View> create, Sprite? sprite, ChaostoneModel stone) =>
        ResearchResultCommon.ShowChaostone(create(_linkChaostoneIcon), sprite, stone);

    public void SetAnimationTrigger(Action action) => _chaostoneChrTrigger.ActionEventTrigger = action;
}
