using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class DearnessVipRoomView : ViewBase
{
    const int GainSound = 54, RiseSound = 29;

    [Field] RoomHeroView _hero = null!;
    [Field] LevelGauge _dearnessLevelData = null!, _classLevelData = null!;
    [Field] OskorButton _charaTapButton = null!, _charaNextTextButton = null!, _profileButton = null!, _presentButton = null!, _dataBaseButton = null!;
    [Field] OskorButton _costumeChangeButton = null!, _charaChangeButton = null!;
    [Field] OskorImage _chrNameImage = null!;
    [Field] Text _touchCount = null!, _riseText = null!, _riseLevel = null!;
    [Field] Animator _touchCountAnim = null!, _levelUpAnim = null!;
    [Field] SceneObject _controls = null!, _actions = null!;
    [Field] RectTransform _gauges = null!, _rewardButtons = null!;
    [Field] DearnessProfileView _profileView = null!;
    [Field] DearnessDataBaseView _dataBaseView = null!;
    [Field] DearnessPresentSelectView _presentSelectView = null!;

    public RoomHeroView Hero => _hero;
    public LevelGauge HeroGauge => _dearnessLevelData;
    public LevelGauge TeamGauge => _classLevelData;
    public OskorButton CharaTapButton => _charaTapButton;
    public OskorButton CharaNextTextButton => _charaNextTextButton;
    public OskorButton ProfileButton => _profileButton;
    public OskorButton PresentButton => _presentButton;
    public OskorButton DataBaseButton => _dataBaseButton;
    public OskorButton CostumeChangeButton => _costumeChangeButton;
    public OskorButton CharaChangeButton => _charaChangeButton;
    public SceneObject Controls => _controls;
    public SceneObject Actions => _actions;
    public RectTransform Gauges => _gauges;
    public RectTransform RewardButtons => _rewardButtons;
    public DearnessProfileView Profile => _profileView;
    public DearnessDataBaseView DataBase => _dataBaseView;
    public DearnessPresentSelectView Presents => _presentSelectView;

    public async Task Show(CharaModel hero)
    {
        using var hold = ScreenTapManager.HoldTap();
        HeroGauge.SetUp(new HeroLevel(hero));
        TeamGauge.SetUp(new TeamLevel(hero.ClassModel));
        ShowTouches(hero.DearnessTouchCount);
        _chrNameImage.Sprite = await ResourceManager.Load<Sprite>(hero.GetCharaNameDearnessPath(), Object.Token, Object.Token);
        await _hero.Show(hero);
    }

    public void ShowTouches(int used)
    {
        _touchCount.Value = $"{CDearnessTouchLimitNum.DearnessTouchLimitNum - used}";
        _touchCountAnim.Play("Touched", Object.Token).Forget("knocks");
    }

    public void ShowGain(int ofHero, int ofTeam)
    {
        HeroGauge.SetGetValue(ofHero);
        TeamGauge.SetGetValue(ofTeam);
        SoundManager.PlaySe01Common(GainSound);
    }

    public Task ShowRise(ILevelSource source)
    {
        (_riseText.Value, _riseLevel.Value) = (source.RiseText, $"Lv.{source.Standing.Level}");
        SoundManager.PlaySe01Common(RiseSound);
        return _levelUpAnim.Play("InOut", Object.Token);
    }
}
