/*
 * Joins the layers of the battle screen and passes the caller's data on to them. TaskInitialize
 * readies four layers together, then gives the layers each other's methods as callbacks, so that
 * the fighters can move the scenery or strike the gauge without knowing who does it. Most setters
 * only forward to the layer concerned, and the phase tasks then drive the layers. TaskInitialize
 * has to finish before a skip can work, and SetCharaSpine has to come before SetChaostoneData.
 */
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The battle screen. Its layers reach one another only through what is wired here.</summary>
public sealed partial class StandardBattleIngameView : ViewBase, IStandardBattleIngameViewInitialize
{
    [Field] StandardBattleIngameMainView _mainView = null!;
    [Field] StandardBattleIngameCharaView _charaView = null!;
    [Field] StandardBattleIngameCharaEffectBackView _charaEffectBackView = null!;
    [Field] StandardBattleIngameCharaEffectBackSpineView _charaEffectBackSpineView = null!;
    [Field] StandardBattleIngameBackgroundView _backgroundView = null!;
    [Field] StandardBattleIngameCharaEffectFrontView _charaEffectFrontView = null!;
    [Field] StandardBattleIngameSkipView _skipView = null!;
    [Field] StandardBattleIngameCharaEffectFrontRenderTextureView _frontRenderTextureView = null!;
    /// <summary>
    /// The first serves the dearness page; the second is reached only through the two dialog
    /// setters below.
    /// </summary>
    [Field] ScreenTouchView _screenTouchView = null!, _screenTouchDialogView = null!;

    /// <summary>
    /// Empty until TaskInitialize has finished, so a skip before that does nothing.
    /// </summary>
    IStandardBattleIngameSkip[] _stangingSkips = [];
    /// <summary>
    /// The phases call this and the next one without a null check, so SetBackkeyButton and
    /// SetBackkeyAction must come before TaskStangingFinish. This one binds a named button to the
    /// back key, the next one a free action.
    /// </summary>
    Action<ButtonAction> _actionBackkeyButton = null!;
    Action<Action> _actionBackkeyAction = null!;

    public async Task TaskInitialize(CancellationToken token)
    {
        // The other layers are only wired. If one of these four fails or is cancelled, the await
        // throws, nothing below is wired and the list for skipping stays empty.
        IStandardBattleIngameViewInitialize[] layers = [_mainView, _charaView, _charaEffectBackView, _frontRenderTextureView];
        await Task.WhenAll(layers.Select(layer => layer.TaskInitialize(token)));

        // Three layers are given this same method for the scenery's alpha, and two are given
        // SetPosition: a change to either reaches them all.
        _charaEffectBackView.SetMonitorAlphaBackgroundSpine(_backgroundView.SetMaterialAlpha);
        _charaEffectBackView.ActionHiddenBackgroundSpine = _charaEffectBackSpineView.HiddenBackgroundSpine;
        _charaEffectBackView.ActionCharaMove = _charaView.TriggerCharaMove;
        _charaEffectBackSpineView.ActionEnemeyGaugeRelease = _charaEffectFrontView.ReleaseEnemeyGaugeWait;
        _charaEffectBackSpineView.ActionSetBackgroundMaterialAlpha = _backgroundView.SetMaterialAlpha;
        _charaEffectBackSpineView.ActionMoveCharaAndBackground = _backgroundView.SetPosition;

        // The transform is read once, here, so one that replaced it later would not reach the
        // fighters.
        _charaView.SetBackgroundSpineEnemyTransform(_charaEffectBackSpineView.TransformEnemy);
        // The fighters' view looks up a hero's stones only when this is called, so it can be wired
        // before SetChaostoneData.
        _charaView.SetActionChaostoneActivation(_mainView.InGameChaostoneActivation);
        _charaView.SetActionChaostoneAdvantageGain(_mainView.InGameChaostoneAdvantageGain);
        _charaView.SetBgFrontMaterialAlpha(_backgroundView.SetMaterialAlpha);
        (_charaView.ActionBackgroundZoom, _charaView.ActionBackgroundMove) = (_backgroundView.SetZoom, _backgroundView.SetPosition);
        (_charaView.ActionSuffered, _charaView.ActionLent) = (_mainView.StrikeInGameChaostone, _mainView.LeaveFinishingChaostone);
        _charaView.ActionBackgroundLight = _backgroundView.SetLight;
        _charaView.FuncTaskPlayDamage = _charaEffectFrontView.TaskPlayDamage;
        (_charaView.ActionStruck, _charaView.ActionOutlived) = (_charaEffectFrontView.StrikeEnemyGauge, _charaEffectFrontView.ShowRestOfEnemyGauge);
        (_charaView.ActionStriker, _charaEffectFrontView.FuncHeroColour) = (_charaEffectFrontView.AwaitDamage, _charaView.ColourAt);

        (_charaEffectFrontView.ActionCovering, _charaEffectFrontView.ActionCovered) = (_charaView.HoldEnemy, _charaView.LetLead);
        _mainView.SetInGameChaostoneGainEffect(_charaView.PlayGainEffect);
        _mainView.SetInGameChaostoneGained(_charaView.GatherStrength, (_, value) =>
        {
            // later the damage is shown there
            if (_charaView.IsEnemyWaiting) _charaEffectFrontView.ShowGain(value);
        });
        _mainView.SetInGameLinked(_charaView.ShowLink);
        _mainView.SetInGameSkipButtonDisplay(_skipView.SkipButtonAnimation);
        _charaEffectFrontView.SetBattleSkillChaostoneValuePlus(_mainView.InGameBattleSkillChaostoneValuePlus);
        _charaEffectFrontView.SetFunctionPlaySkillPanel(_frontRenderTextureView.TaskPlaySkillPanelInOut);
        _frontRenderTextureView.SetActionBattleSkillGainEffect(_charaEffectFrontView.BattleSkillGainAction);

        // A skip goes through them in this order. The skip view is not among them;
        // TaskStangingFinish turns its button off.
        _stangingSkips =
            [_mainView, _charaView, _charaEffectBackView, _charaEffectBackSpineView, _backgroundView, _charaEffectFrontView, _frontRenderTextureView];
    }

    /// <param name="canvasGroup">by which the scene fades</param>
    public void SetCanvasGroup(CanvasGroup canvasGroup)
    {
        foreach (var layer in new IStandardBattleIngameCanvasAlpha[] { _charaView, _backgroundView }) layer.SetCanvasGroup(canvasGroup);
    }

    public void SetButtonAction(Action<ButtonAction> action)
    {
        foreach (var layer in new IStandardBattleIngameButton[] { _skipView, _mainView }) layer.SetButtonAction(action);
    }

    public void SetBackkeyButton(Action<ButtonAction> bind) => _actionBackkeyButton = bind;
    public void SetBackkeyAction(Action<Action> bind) => _actionBackkeyAction = bind;
    public void InitializeRenderTexture(int renderSpineNumPlus) => _mainView.ResultInitializeRenderTexture(renderSpineNumPlus);
    public void DestroyRenderSpine() => _mainView.DestroyRenderSpine();
    public void SetBackgroundObject(Func<Transform, SceneObject> create) => _backgroundView.SetBackgroundObject(create);
    public void SetCharaSpine(StandardBattleIngameSpine spine) => _charaView.SetSpine(spine);
    public void SetStangingSpine(Rig standBy, Rig battleStart) => _charaEffectBackSpineView.SetSpine(standBy, battleStart);
    public void SetCutInData(StandardBattleIngameCutIn cutIn) => _charaEffectFrontView.SetCutInData(cutIn, _charaView.ColourOf);
    public void SetLinkSkillData(StandardBattleIngameLinkSkill links) => _mainView.SetInGameLinkSkill(links);
    public void SetSkillPanelData(StandardBattleIngameSkillPanel panels) => _frontRenderTextureView.SetSkillPanelData(panels);
    public void SetDearnessSkeletonDataAssets(List<Rig?> figures) => _mainView.SetResultDearnessSkeletonDataAssets(figures);
    /// <summary>
    /// Without this the fighters play a defeat, as their flag starts out false. It must agree with
    /// the judge given to SetResultData, which chooses the sound.
    /// </summary>
    public void SetWinOrLose(bool isWin) => _charaView.SetWinOrLose(isWin);
    public void SetCurrentBp(int value) => _mainView.SetResultCurrentBp(value);
    public void SetDearnessClassDialogTouchSkipActive(bool isActive) => _screenTouchDialogView.ScreenTouchActive(isActive);
    public void SetDearnessClassDialogTouchAction(Action action) => _screenTouchDialogView.ActionTouchScreen = action;
    public Task TaskCaostone08Load(CancellationToken token) => _charaEffectFrontView.TaskChaostone08Load(token);
    /// <summary>
    /// TaskStangingResult does this itself after Next, just before the damage page leaves.
    /// </summary>
    public void ReleaseChaosonte08() => _charaEffectFrontView.ReleaseChaostone08();
    /// <summary>
    /// With isFinish false the fighters' view sets the background of the finish; with true it hides
    /// its backgrounds.
    /// </summary>
    public void StangingSkip(bool isFinish) => Array.ForEach(_stangingSkips, layer => layer.StangingSkip(isFinish));

    public void SetChaostoneData(StandardBattleIngameChaostone stones)
    {
        _mainView.SetInGameChaostone(stones);
        _charaEffectFrontView.SetChaostone(stones);
        // This goes through the active heroes, whom SetCharaSpine finds: before that there are
        // none, and no hero would get a colour or damage.
        _charaView.SetChaostone(stones);
    }

    public void SetResultData(StandardBattleIngameResult result, CancellationToken token)
    {
        _mainView.SetResultIngameResult(result, token);
        // A judge of Win gives 51, and anything else counts as lost and gives 52.
        _resultSeId = result.Judge == TypeJudge.Win ? WinSound : LoseSound;
    }
}
