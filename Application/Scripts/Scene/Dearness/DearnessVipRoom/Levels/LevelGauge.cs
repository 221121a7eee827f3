/*
 * Shows a level, the points missing to the next and a bar, and marks the reward button when a
 * reward is due. Init hands over the banner, then a derived class calls SetUp with a source;
 * UpdateLevelInfo later reads that same source again and compares levels. The guide's methods
 * bypass the source and draw fixed numbers.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A level with its bar, the points just gained, and the way to its rewards.</summary>
/// <param name="tutorialGain">what the guide's knock seems to give, out of <paramref name="tutorialInterval"/></param>
public abstract class LevelGauge(int tutorialGain, int tutorialInterval) : Component
{
    [Field] OskorButton _rewardButton = null!;
    [Field] SceneObject _badgeObj = null!;
    [Field] CommonUISptiteNum01View _levelSpriteCtrl = null!, _expSpriteCtrl = null!;
    [Field] DearnessSpriteNum00View _spriteCtrl = null!;
    [Field] OskorImage _gageImage = null!;
    [Field] Animator _anim = null!;

    ILevelSource _source = null!;
    LevelUpBanner _banner = null!;
    Action? _levelUpAct;
    int _shownLevel;

    public OskorButton RewardButton => _rewardButton;

    public void Init(LevelUpBanner banner, Action levelUpAct) => (_banner, _levelUpAct) = (banner, levelUpAct);

    /// <summary>
    /// Reads the source, so SetUp must have run before.
    /// </summary>
    public void UpdateBadge() => _badgeObj.SetActive(_source.Rewards.Exists(static reward => reward.IsDue));

    public void SetGetValue(int points)
    {
        _spriteCtrl.SetValue(points);
        _anim.Play("InOut");
    }

    /// <summary>However many levels were gained, the banner plays once.</summary>
    public Task UpdateLevelInfo(CancellationToken token)
    {
        // Must be kept before SetUp, which overwrites _shownLevel by way of Show.
        var before = _shownLevel;
        SetUp(_source);
        // Going from level 3 to 5 plays one banner with 5; points within a level just move the
        // bar.
        if (_shownLevel == before) return Task.CompletedTask;
        _levelUpAct?.Invoke();
        return _banner.Play(_source.RiseText, _shownLevel, token);
    }

    public void TutorialSetUp()
    {
        Show(new(1, 0, tutorialInterval));
        _badgeObj.SetActive(false);
    }

    public void UpdateLevelInfoTutorial()
    {
        SetGetValue(tutorialGain);
        // With a gain of 100 out of 200, 100 points remain and the bar is half full.
        Show(new(1, tutorialGain, tutorialInterval));
    }

    protected void SetUp(ILevelSource source)
    {
        _source = source;
        Show(source.Standing);
        UpdateBadge();
    }

    void Show(LevelStanding standing)
    {
        // The level is remembered here for the comparison in UpdateLevelInfo, so whatever draws a
        // standing must pass through Show.
        _levelSpriteCtrl.SetValue(_shownLevel = standing.Level);
        _expSpriteCtrl.SetValue(standing.Remaining);
        _gageImage.FillAmount = standing.Fill;
    }
}
