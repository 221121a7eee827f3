using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.BattleLinkSkill;
using Pelso.SystemManager.HttpRequest.StandardBattle;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>One battle, staged from the entrance to the special attack.</summary>
public abstract class StandardBattleIngameModelControlSingle(
    StandardBattleIngameScene.SceneArgs sceneArgs, BattleReports reports, EnemyInfo enemy, CAttributeType strong) : StandardBattleIngameModelControl(sceneArgs)
{
    const string Staging = "Application/Resource/Spine/StagingBackground/";
    const string STANGINGBACKGROUND_PATH = Staging + "StandBy/Bg_BtlStandBy_SkeletonData.asset";
    const string BATTLESTARTBACKGROUND_PATH = Staging + "BattleStart/Bg_BtlStart_SkeletonData.asset";
    const string FINISHBACKGROUND_PATH = Staging + "Finish/Bg_AttackSpWait_SkeletonData.asset";

    readonly Cancellation _cancellationSkip = new();
    StandardBattleIngameChaostone _standardBattleIngameChaostone = null!;
    StandardBattleIngameLinkSkill _standardBattleIngameLinkSkill = null!;

    public Action<Rig, Rig> ActionSetStangingSpine { get; set; } = null!;
    public Action<StandardBattleIngameCutIn> ActionSetCutInData { get; set; } = null!;
    public Action<StandardBattleIngameLinkSkill> ActionSetLinkSkillData { get; set; } = null!;
    public Action<StandardBattleIngameChaostone> ActionSetChaostone { get; set; } = null!;
    public Action<StandardBattleIngameSkillPanel> ActionSetSkillPanel { get; set; } = null!;
    public Action<bool> ActionSetWinOrLose { get; set; } = null!;

    /// <summary>True when it was the finish that was skipped.</summary>
    public Action<bool> ActionStangingBattleSkip { get; set; } = null!;

    public Func<CancellationToken, Task> FuncTaskStangingBattle { get; set; } = null!;
    public Func<CChara, CancellationToken, Task> FuncTaskStangingFinish { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskStangingResult { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskStangingReward { get; set; } = null!;

    public override void Prepare()
    {
        base.Prepare();
        foreach (var stone in Stones)
        {
            if (stone.HasChaostoneMovie) Resources.Add<Template>(stone.ChaostoneCutInPath);
            else Resources.Add<Sprite>(stone.ChaostoneCutInPath);
            Resources.Add<Sprite>(stone.IconPath);
            Resources.Add<Sprite>(stone.Chaoskills.SelectMany(StandardBattleIngameSkillPanel.SkillPanelData.PathsOf));
        }
        _standardBattleIngameLinkSkill = new(SceneArgs.BattleLinkSkillModels.Select(GetLinkSkillData), Resources);
        Resources.Add<Rig>(enemy.GetSDPathList());
        Resources.Add<Rig>([BattleAttackBgEffect.BACKGROUND_EFFECT_PATH, STANGINGBACKGROUND_PATH, BATTLESTARTBACKGROUND_PATH, FINISHBACKGROUND_PATH]);
    }

    public override void Initialize()
    {
        IngameResult.TotalDamage = reports.BattleDamage;
        base.Initialize();
        var stones = _standardBattleIngameChaostone = GetStandardBattleIngameChaostone(strong);
        stones.SetResult(reports, SceneArgs.BattleLinkSkillModels);
        stones.EnemyGauge.SetWin(GetAPIResultWin());
        foreach (var stone in stones.ChaostoneDatas) stone.Sprite = Resources.Get<Sprite>(stone.ChaostoneModel.IconPath);
        ActionSetStangingSpine(Resources.Get<Rig>(STANGINGBACKGROUND_PATH)!, Resources.Get<Rig>(BATTLESTARTBACKGROUND_PATH)!);
        ActionSetCutInData(new(Stones, Resources));
        ActionSetLinkSkillData(_standardBattleIngameLinkSkill);
        ActionSetChaostone(stones);
        ActionSetSkillPanel(new(stones, Resources));
        ActionSetWinOrLose(GetAPIResultWin());
    }

    public override void OnButton(ButtonAction button)
    {
        base.OnButton(button);
        if (button == ButtonAction.Report)
            Begin(() => BattleReportDialog.Open(new(_standardBattleIngameLinkSkill, _standardBattleIngameChaostone, Resources), Token), DialogButtonSEType.Tap);
        if (button != ButtonAction.Skip) return;
        SoundManager.PlaySeTap();
        _cancellationSkip.TaskCancel();
    }

    /// <summary>Whether the enemies fall.</summary>
    protected virtual bool GetAPIResultWin() => reports.IsWin;

    protected virtual StandardBattleIngameChaostone GetStandardBattleIngameChaostone(CAttributeType attribute) => new(SceneArgs.BattleDeckChaostone, attribute);

    protected virtual BattleLinkSkillDialogData GetLinkSkillData(BattleLinkSkillModel link) => new(link);

    protected override StandardBattleIngameSpine CreateSpine() => base.CreateSpine() with
    {
        Clothes = Charas.ConvertAll(chara => Resources.Get<Rig>(chara.CostumeSDModel.GetSD01Path())),
        Enemies = enemy.GetSDPathList().ConvertAll(Resources.Get<Rig>),
        SpecialAttackBackground = Resources.Get<Rig>(BattleAttackBgEffect.BACKGROUND_EFFECT_PATH),
        FinishBackground = Resources.Get<Rig>(FINISHBACKGROUND_PATH),
    };

    protected override async Task TaskPlayStanging()
    {
        SetBackKeyButtonAction(ButtonAction.Skip);
        await Skippable(FuncTaskStangingBattle, isFinish: false);
        await Skippable(token => FuncTaskStangingFinish(Charas[0].Chara, token), isFinish: true);
        await TaskResult();
    }

    protected virtual async Task TaskResult()
    {
        await FuncTaskStangingResult(Token);
        await FuncTaskStangingReward(Token);
        await TaskEnd();
    }

    /// <summary>The battle is decided and paid for, so a staging that breaks down leads on as a skipped one does.</summary>
    async Task Skippable(Func<CancellationToken, Task> staging, bool isFinish)
    {
        _cancellationSkip.CreateCancellationTokenSource(Token);
        try { await staging(_cancellationSkip.Token); }
        catch (Exception fault)
        {
            Token.ThrowIfCancellationRequested();
            if (fault is not OperationCanceledException) Log.Error("battle staging", fault);
            _cancellationSkip.TaskCancel();
            ActionStangingBattleSkip(isFinish);
        }
    }
}
