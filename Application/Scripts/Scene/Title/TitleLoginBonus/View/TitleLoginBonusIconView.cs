using Pelso.Engine.Animation;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>One reward of any kind of bonus, and the stamp upon it.</summary>
public sealed class TitleLoginBonusIconView : Component
{
    [Field] IconItemView _itemView = null!;
    [Field] Animator _anim = null!;

    /// <summary>Holds the pattern for its day.</summary>
    [Field] OskorText _text = null!;

    public APIUserLogin.RewardInfo Info { get; private set; } = null!;

    /// <summary>A birthday's reward has no day but today.</summary>
    public bool IsToday => Info is not APIUserLogin.DayRewardInfo { IsTodaysReward: false };
    public bool IsNext => Info is APIUserLogin.DayRewardInfo { IsNextReward: true };

    public Task Init(APIUserLogin.RewardInfo reward, CancellationToken token)
    {
        Info = reward;
        if (reward is APIUserLogin.DayRewardInfo { Day: var day }) _text.Value = string.Format(_text.Value, day);
        if (reward is APIUserLogin.DayRewardInfo { IsReceivedReward: true }) SetGetIcon();
        return _itemView.SetItemIcon(reward, token);
    }

    public Task PlayAnimationGet(CancellationToken token) => _anim.Play("Get", token);
    public Task PlayAnimationNext(CancellationToken token) => _anim.Play("Next", token);
    public void SetGetIcon() => _anim.Play("Get", 0, 1);
}
