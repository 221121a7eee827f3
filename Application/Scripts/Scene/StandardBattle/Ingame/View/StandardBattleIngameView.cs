using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The battle screen. Its layers reach one another only through what is wired here.</summary>
public sealed partial class StandardBattleIngameView : ViewBase
{
    [Field] StandardBattleIngameMainInGameView _inGameView = null!;
    [Field] StandardBattleIngameMainResultView _resultView = null!;
    [Field] StandardBattleIngameCharaView _charaView = null!;
    [Field] StandardBattleIngameCharaEffectBackView _charaEffectBackView = null!;
    [Field] StandardBattleIngameBackgroundView _backgroundView = null!;
    [Field] StandardBattleIngameCharaEffectFrontView _charaEffectFrontView = null!;
    [Field] StandardBattleIngameCharaEffectFrontSkill _skillView = null!;
    [Field] StandardBattleIngameAnimationBase _skipView = null!;
    [Field] ScreenTouchView _screenTouchView = null!, _screenTouchDialogView = null!;

    CanvasGroup? _canvasGroup;
    Action<ButtonAction> _actionBackkeyButton = null!;
    Action<Action> _actionBackkeyAction = null!;

    public StandardBattleIngameMainResultView Result => _resultView;

    /// <param name="canvasGroup">by which the scene fades; the stage stands in no canvas, and has to follow it</param>
    public void Initialize(CanvasGroup canvasGroup)
    {
        _canvasGroup = canvasGroup;
        var stones = _inGameView.Chaostone;
        stones.SetActionSpineGainEffect(_charaView.PlayGainEffect);
        _skillView.FuncTaskGain = stones.TaskPlaySkillGain;
        _charaEffectFrontView.FuncTaskPlaySkillPanelInOut = _skillView.TaskPlaySkillPanelInOut;
        _charaEffectBackView.ActionSetBackgroundMaterialAlpha = _backgroundView.SetMaterialAlpha;
        _charaEffectBackView.ActionMoveCharaAndBackground = x =>
        {
            _charaView.SetEnemyOffset(x);
            _backgroundView.SetPosition(new(x, 0));
        };
        (_charaView.ActionChaostoneActivation, _charaView.ActionChaostoneAdvantageGain) = (stones.ChaostoneActivation, stones.ChaostoneAdvantageGain);
        (_charaView.ActionBackgroundZoom, _charaView.ActionBackgroundMove) = (_backgroundView.SetZoom, _backgroundView.SetPosition);
        (_charaView.ActionPlayDamage, _charaView.ActionBgFrontAlpha) = (_charaEffectFrontView.PlayDamage, _backgroundView.SetMaterialAlpha);
    }

    public void SetButtonAction(Action<ButtonAction> action)
    {
        foreach (var part in new Component[] { _skipView, _resultView })
        foreach (var button in part.Object.GetComponentsInChildren<StandardBattleIngameButton>(true))
            button.SetButtonAction(action);
    }

    public void SetBackkeyButton(Action<ButtonAction> bind) => _actionBackkeyButton = bind;
    public void SetBackkeyAction(Action<Action> bind) => _actionBackkeyAction = bind;
    public void SetCharaSpine(StandardBattleIngameSpine spine) => _charaView.SetSpine(spine);
    public void SetStangingSpine(Rig standBy, Rig battleStart) => _charaEffectBackView.SetSpine(standBy, battleStart);
    public void SetCutInData(StandardBattleIngameCutIn cutIn) => _charaEffectFrontView.SetCutInData(cutIn);
    public void SetLinkSkillData(StandardBattleIngameLinkSkill links) => _inGameView.SetLinkSkillData(links);
    public void SetSkillPanelData(StandardBattleIngameSkillPanel panels) => _skillView.SetSkillPanelData(panels);
    public void SetWinOrLose(bool isWin) => _charaView.SetWinOrLose(isWin);
    public void SetDearnessClassDialogTouchSkipActive(bool isActive) => _screenTouchDialogView.ScreenTouchActive(isActive);
    public void SetDearnessClassDialogTouchAction(Action action) => _screenTouchDialogView.ActionTouchScreen = action;
    public Task TaskCaostone08Load(CancellationToken cancellationToken) => _charaEffectFrontView.TaskChaostone08Load(cancellationToken);

    public void SetBackgroundObject(Func<Transform, SceneObject> create)
    {
        _backgroundView.SetBackgroundObject(create);
        FollowFade();
    }

    public void SetChaostoneData(StandardBattleIngameChaostone stones)
    {
        _inGameView.Chaostone.SetChaostone(stones);
        _charaEffectFrontView.SetChaostone(stones);
        _charaView.SetChaostone(stones);
    }

    public void SetResultData(StandardBattleIngameResult result, CancellationToken cancellationToken)
    {
        _resultView.SetResultData(result, cancellationToken);
        _resultSeId = result.Judge == TypeJudge.Win ? WinSound : LoseSound;
    }

    /// <summary>Leaves every layer as the rest of the phase would have.</summary>
    public void StangingSkip(bool isFinish)
    {
        _backgroundView.StangingSkip(isFinish);
        _inGameView.StangingSkip(isFinish);
        _charaView.StangingSkip(isFinish);
        _charaEffectBackView.StangingSkip();
        _charaEffectFrontView.StangingSkip(isFinish);
        _skillView.StangingSkip();
    }

    /// <summary>Lets go of what is filmed outside the scene.</summary>
    public void Release()
    {
        _resultView.DestroyRenderSpine();
        _charaEffectFrontView.ReleaseChaostone08();
    }

    protected override void OnLateUpdate() => FollowFade();

    void FollowFade()
    {
        if (_canvasGroup == null) return;
        _backgroundView.SetSceneAlpha(_canvasGroup.Alpha);
        _charaView.SetSceneAlpha(_canvasGroup.Alpha);
    }
}
