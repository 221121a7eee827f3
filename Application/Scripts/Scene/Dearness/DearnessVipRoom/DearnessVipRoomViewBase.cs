/*
 * Draws the hero, the name plate, both level displays and the number of knocks left. Init has to
 * come before SetUp, because ShowChara needs the presenter and the hero set there. ShowChara can
 * be called again after a change of hero or costume. The count is drawn at once through
 * SetTouchCount, or by the counter's clip after PlayTouched.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The hero, the gauges and the count of knocks, as the player and the guide both see them.</summary>
public abstract class DearnessVipRoomViewBase : ViewBase
{
    protected const int TouchLimit = CDearnessTouchLimitNum.DearnessTouchLimitNum;
    const int GainSound = 54;

    [Field] RoomHeroView _hero = null!;
    [Field] OskorButton _charaTapButton = null!;
    [Field] DearnessLevelData _dearnessLevelData = null!;
    [Field] ClassLevelData _classLevelData = null!;
    [Field] OskorImage _chrNameImage = null!;
    [Field] Animator _topFadeAnim = null!, _touchCountAnim = null!;
    [Field] DearnessVipRoomTouchCountAnim _touchCountAnimEvent = null!;
    [Field] CommonUISptiteNum01View _touchCountSprite = null!;

    /// <summary>
    /// _touchNum is the number that the clip's event draws. _touchPlayNo goes by reference to
    /// Reaction.Touch, so its value carries over from one knock to the next.
    /// </summary>
    int _touchNum, _touchPlayNo = 1;

    protected DearnessVipRoomPresenter Presenter { get; private set; } = null!;
    protected CharaModel CharaModel { get; set; } = null!;
    protected RoomHeroView Hero => _hero;
    protected OskorButton CharaTapButton => _charaTapButton;
    protected DearnessLevelData DearnessData => _dearnessLevelData;
    protected ClassLevelData ClassData => _classLevelData;
    protected Animator TopFadeAnim => _topFadeAnim;

    public virtual void Init(DearnessVipRoomPresenter presenter)
    {
        (Presenter, CharaModel) = (presenter, DomainModelManager.GetVipRoomCharaModel());
        _touchCountAnimEvent.Init(CharaTapAnimEvent);
    }

    public virtual async Task SetUp()
    {
        await ShowChara();
        // The fade starts after ShowChara, so the room does not appear before its hero has loaded.
        _topFadeAnim.Play("In");
    }

    protected async Task ShowChara()
    {
        using var hold = ScreenTapManager.HoldTap();
        // The hero is swapped inside the callback because LoadModel releases the previous model
        // right after it. The same path again releases nothing.
        await Presenter.Live2DModel.LoadModel(CharaModel.CostumeLive2DModel.GetLive2DLoadPath(), () => _hero.Show(CharaModel), Object.Token);
        _chrNameImage.Sprite = Presenter.SpriteModel.GetCharaNameSprite(CharaModel.CharaId);
        _dearnessLevelData.DearnessLevelSetUp(CharaModel);
        _classLevelData.ClassLevelSetUp(CharaModel.ClassModel);
        ShowTouchesLeft();
    }

    /// <summary>
    /// Limit minus knocks made: with a limit of 5 and 2 knocks made, 3 are left.
    /// </summary>
    protected void ShowTouchesLeft() => SetTouchCount(TouchLimit - CharaModel.DearnessTouchCount);

    protected void SetTouchCount(int left) => _touchCountSprite.SetValue(_touchNum = left);

    /// <summary>
    /// Stores the new number without drawing it. The old digits stay until the clip's event reaches
    /// CharaTapAnimEvent, so the number changes in step with the animation.
    /// </summary>
    protected void PlayTouched(int left)
    {
        _touchNum = left;
        _touchCountAnim.Play("Touched");
        SoundManager.PlaySe01Common(GainSound);
    }

    protected Reaction? NextTouchReaction() => Reaction.Touch(CharaModel, ref _touchPlayNo);

    void CharaTapAnimEvent() => _touchCountSprite.SetValue(_touchNum);
}
