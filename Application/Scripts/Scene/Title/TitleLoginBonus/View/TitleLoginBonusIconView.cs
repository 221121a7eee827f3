/*
 * Shows one reward of a login bonus page and drives the stamp laid over it. SetItemIcon writes the
 * day and hands the reward to the item view; the stamp is then either played through
 * LoginBonusCommon or put at its end at once. The sealed classes give each kind of bonus its own
 * type, and the normal one adds a mark for today.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>One reward of any kind of bonus, and the stamp upon it.</summary>
public abstract class TitleLoginBonusIconView : ViewBase
{
    [Field] IconItemView _itemView = null!;
    [Field] Animator _anim = null!;

    /// <summary>Holds the pattern for its day.</summary>
    [Field] Text _text = null!;

    public IconItemView ItemView => _itemView;
    public Animator Anim => _anim;

    public Task SetItemIcon(LoginReward.RewardInfo reward, CancellationToken token)
    {
        SetDay(reward.Day);
        return ItemView.SetItemIcon(reward, token);
    }

    /// <summary>The stamp is there at once, without a sound.</summary>
    public void SetGetIcon() => Anim.Play("Get", 0, 1);

    public Task PlayAnimationGet(CancellationToken token) => LoginBonusCommon.PlayAnimationGet(Anim, token);
    public Task PlayAnimationNext(CancellationToken token) => LoginBonusCommon.PlayAnimationNext(Anim, token);
    public void SkipAnimation(int layer) => LoginBonusCommon.SkipAnimation(Anim, layer);

    /// <summary>
    /// The text is its own pattern: formatting overwrites it, so "{0}" becomes "3" and a later call
    /// finds no placeholder left.
    /// </summary>
    void SetDay(int day) => _text.Value = string.Format(_text.Value, day);
}

public sealed class TitleLoginBonusLimitedIconView : TitleLoginBonusIconView;
public sealed class TitleLoginBonusBeginnerIconView : TitleLoginBonusIconView;
public sealed class TitleLoginBonusBirthdayIconView : TitleLoginBonusIconView;

public sealed class TitleLoginBonusNormalIconView : TitleLoginBonusIconView
{
    [Field] SceneObject _today = null!;

    public void MarkAsToday() => _today.SetActive(true);
}
