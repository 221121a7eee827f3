/*
 * Holds the pages for the kinds of login bonus, which share the choice of the row that a reward
 * goes into. The limited page adds its logo and term, the birthday page a Live2D figure, and the
 * normal page the login count, the next anniversary reward and a figure drawn into a texture. On
 * the normal page InitSpine has to run before PlayAnimation, and the renderer goes when the view
 * is destroyed.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Rigs;
using Pelso.Live2D;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The page of one kind of bonus, with two rows for its rewards. It comes in when it is shown.</summary>
public abstract class TitleLoginBonusKindView : ViewBase
{
    const int FirstRow = 7;

    [Field] Transform _linkObj01 = null!;
    [Field(Optional = true)] Transform? _linkObj02;

    /// <summary>
    /// Indexes 0 to 6 go to the first row and 7 onwards to the second; a page without a second row
    /// takes them all in the first.
    /// </summary>
    public Transform RowOf(int index) => index < FirstRow ? _linkObj01 : _linkObj02 ?? _linkObj01;
}

public sealed class TitleLoginBonusBeginnerView : TitleLoginBonusKindView;

public sealed class TitleLoginBonusLimitedView : TitleLoginBonusKindView
{
    [Field] OskorText _termText = null!;
    [Field] OskorImage _logoImage = null!;

    /// <summary>
    /// The invariant culture keeps "/" and ":" as they are, where another culture could put its own
    /// separators. Each time is written in the offset it carries, without conversion.
    /// </summary>
    public void Set(Sprite logo, DateTimeOffset start, DateTimeOffset end) =>
        (_logoImage.Sprite, _termText.Value) = (logo, FormattableString.Invariant($"{start:MM/dd HH:mm}～{end:MM/dd HH:mm}"));
}

public sealed class TitleLoginBonusBirthdayView : TitleLoginBonusKindView
{
    [Field] Live2dChr _live2dChr = null!;
    [Field] TitleLoginBonusBalloonView _balloonView = null!;

    public Live2dChr Live2d => _live2dChr;
    public TitleLoginBonusBalloonView BalloonView => _balloonView;
}

public sealed class TitleLoginBonusNormalView : TitleLoginBonusKindView
{
    [Field] CommonUISptiteNum01View _totalDay = null!;
    [Field] OskorText _nextLoginBonus = null!, _nextLoginBonusDay = null!, _nextBonusLoginBonusDay = null!;
    [Field] SceneObject _special = null!;
    [Field] IconItemView _iconItem = null!;
    [Field] OskorColorSetController _colorSetIconItem = null!;
    [Field] Canvas _canvas = null!;
    [Field] OskorRawImage _rawImage = null!;
    [Field] TitleLoginBonusBalloonView _balloonView = null!;

    IRenderSpine? _spine;

    public TitleLoginBonusBalloonView BalloonView => _balloonView;

    public Task SetTotalLogin(APIUserLogin.TotalLoginBonusInfo total, CancellationToken token)
    {
        var (next, texts) = (total.NextTotalLoginBonusRewardInfo, StringCategory.UILoginBonus);
        _totalDay.SetValue(total.TotalLoginCount);
        _special.SetActive(next.Exists);
        // With no further reward the block is hidden, so its texts and icon stay as they are and
        // there is nothing to wait for.
        if (!next.Exists) return Task.CompletedTask;
        (_nextLoginBonus.Value, _nextBonusLoginBonusDay.Value) = (texts.Text("Num_ToAnniversaryBonus", next.Day), texts.Text("Num_AnniversaryBonus", next.Day));
        // Two digits at least: 5 days are written as "05".
        _nextLoginBonusDay.Value = texts.Text("Num_DaysTo", $"{next.RemainingDay:D2}");
        return _iconItem.SetItemIcon(next, token);
    }

    public void SetSpecialReceived() => _colorSetIconItem.applyingColorSetIndex = 1;

    public void InitSpine(Rig figure)
    {
        _spine = RenderSpineManager.CreateRenderSpine(_canvas);
        _spine.Initialize(0);
        _spine.AddRow(1);
        _spine.AddCol(0);
        _spine.SetSkeletonDataAsset(0, 0, figure, "02_Resmtn_001_Idol");
        _rawImage.RenderTexture = _spine.GetRenderTexture(0, 0);
    }

    /// <summary>
    /// Needs InitSpine first. When the motion ends, the callback sends the same cell, 0 and 0, back
    /// to its default motion.
    /// </summary>
    public void PlayAnimation(string motion) => _spine!.PlayMotion(0, 0, motion, () => _spine.PlayMotionDefault(0, 0));

    protected override void OnDestroyed() => _spine?.DestroyRenderSpine();
}
