/*
 * Draws the standing of a level source and tells its caller when the level has moved. SetUp stores
 * the source and draws it; Refresh reads it again, sets the badge and compares levels through
 * _shownLevel. Show can also draw a standing that comes from no source.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A level with its bar, the points just gained, and the way to its rewards.</summary>
public sealed class LevelGauge : Component
{
    [Field] OskorButton _rewardButton = null!;
    [Field] SceneObject _badgeObj = null!;
    [Field] Text _level = null!, _remaining = null!, _gained = null!;
    [Field] OskorImage _gageImage = null!;
    [Field] Animator _gainAnim = null!;

    int _shownLevel;

    public OskorButton RewardButton => _rewardButton;
    public ILevelSource Source { get; private set; } = null!;

    public void SetUp(ILevelSource source)
    {
        Source = source;
        Refresh();
    }

    /// <returns>whether the level has changed</returns>
    public bool Refresh()
    {
        // Has to be read before Show overwrites it. A move from level 4 to 5 returns true; more
        // points within level 5 return false.
        var before = _shownLevel;
        Show(Source.Standing);
        _badgeObj.SetActive(Source.Rewards.Exists(static reward => reward.IsDue));
        return _shownLevel != before;
    }

    /// <summary>
    /// Leaves Source and the badge alone but sets _shownLevel, so the next Refresh compares with
    /// the level drawn here.
    /// </summary>
    public void Show(LevelStanding standing) =>
        (_shownLevel, _level.Value, _remaining.Value, _gageImage.FillAmount) =
            (standing.Level, $"{standing.Level}", $"あと {standing.Remaining:N0}", standing.Fill);

    public void SetGetValue(int points)
    {
        _gained.Value = $"+{points:N0}";
        _gainAnim.Play("InOut", Object.Token).Forget("points");
    }
}
