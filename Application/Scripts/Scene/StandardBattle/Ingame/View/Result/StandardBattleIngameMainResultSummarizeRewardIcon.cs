namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>An item of one of several battles. It takes no taps.</summary>
public sealed class StandardBattleIngameMainResultSummarizeRewardIcon : Component
{
    [Field] IconItemView _iconItemView = null!;

    public void Set(StandardBattleIngameResult.RewardItemData reward)
    {
        _iconItemView.SetItemSprite(reward.IconSprite);
        _iconItemView.SetItemIconWithoutTexture(reward.CommonItemRewardInfo);
        _iconItemView.ButtonDisable();
    }
}
