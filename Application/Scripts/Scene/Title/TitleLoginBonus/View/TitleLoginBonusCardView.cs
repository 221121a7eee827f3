/*
 * Keeps the icons of a card's days and plays the stamp, the mark for the next day and the banner.
 * Each icon comes in with its reward through AddIcon during setup, before anything is played. From
 * then on the marks IsTodaysReward and IsNextReward decide which icons take part.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>A card of days that are stamped one by one, and the banner for when it is full.</summary>
public abstract class TitleLoginBonusCardView : ViewBase
{
    [Field] Animator _completeAnim = null!;

    readonly List<LoginIcon> _rewardIconList = [];

    public IReadOnlyList<LoginIcon> RewardIconList => _rewardIconList;

    List<LoginIcon> Today => _rewardIconList.FindAll(static icon => icon.Info.IsTodaysReward);
    List<LoginIcon> Next => _rewardIconList.FindAll(static icon => icon.Info.IsNextReward);

    /// <summary>Done when its picture has come.</summary>
    public Task AddIcon(LoginReward.RewardInfo reward, TitleLoginBonusIconView icon, CancellationToken token)
    {
        _rewardIconList.Add(new(reward, icon));
        // Rewards already received are marked at once, not through PlayAnimationGet.
        if (reward.IsReceived) icon.SetGetIcon();
        return icon.SetItemIcon(reward, token);
    }

    /// <summary>
    /// Today's icons play together, and the task ends with the slowest.
    /// </summary>
    public Task PlayGetAnimation(CancellationToken token) => Task.WhenAll(Today.ConvertAll(icon => icon.View.PlayAnimationGet(token)));
    public void SkipAnimation() => Today.ForEach(static icon => icon.View.SkipAnimation(0));

    public Task PlayNextAnimation(CancellationToken token)
    {
        // With no next day there is no sound and the task is done at once; PlayComplete then shows
        // the banner.
        if (Next.Count > 0) LoginBonusCommon.PlaySeNext();
        return Task.WhenAll(Next.ConvertAll(icon => icon.View.PlayAnimationNext(token)));
    }

    /// <summary>Only a card that has no tomorrow gets the banner.</summary>
    public Task PlayComplete(CancellationToken token) => Next.Count > 0 ? Task.CompletedTask : PlayCompleteIn(token);
    public Task PlayCompleteOff(CancellationToken token) => LoginBonusCommon.PlayAnimationOff(_completeAnim, token);

    Task PlayCompleteIn(CancellationToken token)
    {
        LoginBonusCommon.PlaySeComplete();
        return LoginBonusCommon.PlayAnimationIn(_completeAnim, token);
    }

    public sealed record LoginIcon(LoginReward.RewardInfo Info, TitleLoginBonusIconView View);
}
