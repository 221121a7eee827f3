/*
 * Shows the normal login bonus: a week of reward icons, the total of logins, the way to the next
 * anniversary reward and a figure drawn into a texture. The icons are filled first, then the days
 * already received are stamped, and today's stamp is played or skipped. The figure needs InitSpine
 * before PlayAnimation, and Destory releases it.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusNormalView : ViewBase
{
    const int ReceivedLook = 1;

    [Field] CommonUISptiteNum01View _totalDay = null!;
    [Field] Text _nextLoginBonus = null!, _nextLoginBonusDay = null!, _nextBonusLoginBonusDay = null!;
    [Field] SceneObject _special = null!;
    [Field] IconItemView _iconItem = null!;
    [Field] OskorColorSetController _colorSetIconItem = null!;
    [Field] TitleLoginBonusNormalIconView[] _iconViews = [];
    [Field] Canvas _canvas = null!;
    [Field] OskorRawImage _rawImage = null!;

    IRenderSpine? _spine;

    public void SetTotalLogin(int count) => _totalDay.SetValue(count);

    /// <summary>After <see cref="SetNextLoginBonusDay"/>. On the day itself nothing is left to count.</summary>
    public void SetNextLoginBonusDayLeft(int days)
    {
        _nextLoginBonusDay.Value = StringCategory.UILoginBonus.Text(days == 0 ? "Day_Reached" : "Num_DaysTo", $"{days:D2}");
        // The heading takes over the caption that SetNextLoginBonusDay wrote; called the other way
        // round, that method would overwrite it.
        if (days == 0) _nextLoginBonus.Value = _nextBonusLoginBonusDay.Value;
    }

    public void SetNextLoginBonusDay(int day)
    {
        _nextLoginBonus.Value = StringCategory.UILoginBonus.Text("Num_ToAnniversaryBonus", day);
        _nextBonusLoginBonusDay.Value = StringCategory.UILoginBonus.Text("Num_AnniversaryBonus", day);
    }

    /// <summary>
    /// Zip stops at the shorter side, so surplus days or icons are left alone.
    /// </summary>
    public Task SetIcon(TitleLoginBonusModelNormalReward.WeeklyReward week, CancellationToken token) =>
        Task.WhenAll(week.RewardInfoList.Zip(_iconViews, (day, icon) => icon.SetItemIcon(day, token)));

    /// <param name="reward">none hides all that tells of it</param>
    public Task SetSpecialRewardIcon(LoginReward.RewardInfo? reward, CancellationToken token)
    {
        _special.SetActive(reward != null);
        return reward == null ? Task.CompletedTask : _iconItem.SetItemIcon(reward, token);
    }

    /// <summary>The screen is still covered then, so the stamps need not be seen to fall. The day after them is today.</summary>
    public void PlayAlreadyDayGetAnimation(int count)
    {
        // The count of received days is also the index of today: with 3, icons 0 to 2 are stamped
        // and icon 3 is marked. It must therefore be below the number of icons.
        foreach (var icon in _iconViews.Take(count)) icon.SetGetIcon();
        _iconViews[count].MarkAsToday();
    }

    public async Task PlayGetAnimation(TitleLoginBonusModelNormalLoginDays days, CancellationToken token)
    {
        LoginBonusCommon.PlaySeGet();
        await _iconViews[days.Today].PlayAnimationGet(token);
        // Ends in the same state as a skipped animation, including the colours of a bonus day. A
        // cancelled animation throws before it gets here.
        SkipAnimation(days);
    }

    public void SkipAnimation(TitleLoginBonusModelNormalLoginDays days)
    {
        _iconViews[days.Today].SetGetIcon();
        if (days.IsBonusDay) _colorSetIconItem.applyingColorSetIndex = ReceivedLook;
    }

    public Task PlayAnimationNext(int nextDay, CancellationToken token)
    {
        // After the last icon there is no next day to point at, so neither sound nor animation
        // starts.
        if (nextDay >= _iconViews.Length) return Task.CompletedTask;
        LoginBonusCommon.PlaySeNext();
        return _iconViews[nextDay].PlayAnimationNext(token);
    }

    public void InitSpine(Rig figure)
    {
        _spine = RenderSpineManager.CreateRenderSpine(_canvas);
        _spine.Initialize(0);
        _spine.AddRow(1);
        _spine.AddCol(0);
        _spine.SetSkeletonDataAsset(0, 0, figure, "02_Resmtn_001_Idol");
        _rawImage.RenderTexture = _spine.GetRenderTexture(0, 0);
    }

    /// <summary>Once; then the figure stands idle again.</summary>
    public void PlayAnimation(string motion) => _spine!.PlayMotion(0, 0, motion, () => _spine?.PlayMotionDefault(0, 0));

    public void Destory()
    {
        // Does nothing if InitSpine never ran. Clearing the field lets a second call pass, and a
        // motion that ends later finds no renderer to call.
        _spine?.DestroyRenderSpine();
        _spine = null;
    }
}
