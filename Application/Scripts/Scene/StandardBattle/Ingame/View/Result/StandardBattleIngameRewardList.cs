/*
 * Creates an icon from the template for each reward and leaves its filling to the caller, so that
 * one list serves several kinds of icon.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The items of one battle, or a word that there were none.</summary>
public sealed class StandardBattleIngameRewardList : Component
{
    [Field] Template _icon = null!;
    [Field] Transform _content = null!;
    [Field] SceneObject _objectNone = null!;

    /// <summary>
    /// Icons are added to those already there; the template must carry a TIcon.
    /// </summary>
    public void Set<TIcon>(IReadOnlyList<StandardBattleIngameResult.RewardItemData> rewards, Action<TIcon, StandardBattleIngameResult.RewardItemData> fill)
        where TIcon : Component
    {
        _objectNone.SetActive(rewards.Count == 0);
        foreach (var reward in rewards) fill(_icon.Create(_content).GetComponent<TIcon>()!, reward);
    }
}
