/*
 * Stages one battle from its report. Prepare names the pictures and figures for stones, heroes and
 * enemies; Initialize joins the report to the stones and hands the finished data to the views.
 * TaskPlayStangingBattle then plays the battle, the finish and the result in that order. The first
 * two can be skipped through a cancellation source that is renewed for each, and a skip or a fault
 * in them still leads on to the result. Subclasses can replace the data objects, the judgement and
 * the result sequence.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Rigs;
using Pelso.SystemManager.HttpRequest.StandardBattle;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>One battle, staged from the entrance to the special attack.</summary>
public abstract class StandardBattleIngameModelControlSingle(
    StandardBattleIngameScene.SceneArgs sceneArgs, BattleReports reports, EnemyInfo enemy, CAttributeType strong) : StandardBattleIngameModelControl(sceneArgs)
{
    /// <summary>
    /// Cancelled by the Skip button, and made from the scene's token at the start of each skippable
    /// part.
    /// </summary>
    readonly Cancellation _cancellationSkip = new();
    StandardBattleIngameChaostone _standardBattleIngameChaostone = null!;
    StandardBattleIngameLinkSkill _standardBattleIngameLinkSkill = null!;

    /// <summary>
    /// What one place in the deck has fired; the collection is empty, not null, when it fired
    /// nothing.
    /// </summary>
    public sealed record ActiveSkillData(ChaoskillModelCollection ChaoskillModels, CBattleDeckPosition DeckPosition);

    public Action<Rig, Rig> ActionSetStangingSpine { get; set; } = null!;
    public Action<StandardBattleIngameCutIn> ActionSetCutInData { get; set; } = null!;
    public Action<StandardBattleIngameLinkSkill> ActionSetLinkSkillData { get; set; } = null!;
    public Action<StandardBattleIngameChaostone> ActionSetChaostone { get; set; } = null!;
    public Action<StandardBattleIngameSkillPanel> ActionSetSkillPanel { get; set; } = null!;

    /// <summary>True when it was the finish that was skipped.</summary>
    public Action<bool> ActionStangingBattleSkip { get; set; } = null!;

    public Func<CancellationToken, Task> FuncTaskStangingBattle { get; set; } = null!;
    public Func<CChara, CancellationToken, Task> FuncTaskStangingFinish { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskStangingResult { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskStangingReward { get; set; } = null!;

    StandardBattleIngameResourceHandlerSprite Sprites => ResourceHandler.Sprite;
    StandardBattleIngameResourceHandlerSkeletonDataAsset Figures => ResourceHandler.SkeletonDataAsset;

    public override void Prepare(StandardBattleIngameResourceHandler resourceHandler)
    {
        base.Prepare(resourceHandler);
        foreach (var stone in Stones)
        {
            // A stone has either a movie or a card picture. CreateCutIn chooses by the same
            // property, so what it fetches has been named here.
            if (stone.HasChaostoneMovie) resourceHandler.CreateHandlerChaostone08(stone.ChaostoneCutInPath);
            else Sprites.CreateChaostoneCard05(stone);
            Sprites.CreateChaostone(stone);
            Sprites.CreateSdIcon(stone.CharaModel);
            Sprites.CreateHeroCutIn(stone.CharaModel);
            foreach (var skill in stone.Chaoskills)
            {
                Sprites.CreateSkillIcon(skill);
                Sprites.CreateSkillFrame(skill);
            }
        }
        // The first hero performs the finish, so the deck must hold at least one stone.
        Sprites.CreateHeroFinisher(LinkChaostoneChara[0]);
        SetEnemyData();
        Figures.CreateBackgroundEffects();
    }

    public override void Initialize()
    {
        // Kept in a field, as are the stones below, because the battle report dialog is opened
        // with them later.
        _standardBattleIngameLinkSkill = GetStandardBattleIngameLinkSkill();
        // The stones are built from the whole deck, empty slots included, and not from the
        // filtered Stones.
        var (stones, panels) =
            (_standardBattleIngameChaostone = GetStandardBattleIngameChaostone(SceneArgs.BattleDeckChaostone, strong), GetStandardBattleIngameSkillPanel());
        // Damage and skills have to be in the stones before their total and the best fighter are
        // read from them.
        FillStones(stones, panels);
        IngameResult.TotalDamage = stones.TotalDamamge;
        IngameResult.Best = FindBest(stones);
        // The base hands the result to the view, so the total and the best fighter are set before
        // this call.
        base.Initialize();
        ActionSetStangingSpine(Figures.GetStandByBackgroundEffect(), Figures.GetBattleStartBackgroundEffect());
        ActionSetCutInData(CreateCutIn(stones));
        ActionSetLinkSkillData(_standardBattleIngameLinkSkill);
        ActionSetChaostone(stones);
        ActionSetSkillPanel(panels);
        ActionSetWinOrLose(GetAPIResultWin());
    }

    public async Task TaskPlayStangingBattle(CancellationToken cancellationToken)
    {
        Token = cancellationToken;
        // The back key skips during the staging; SetBattleEnd later turns it into Next.
        SetBackKeyButtonAction(ButtonAction.Skip);
        // Skipping this part does not skip the finish, which runs with a new source and needs a
        // tap of its own.
        await Skippable(FuncTaskStangingBattle, isFinish: false);
        await Skippable(token => FuncTaskStangingFinish(LinkChaostoneChara[0].Chara, token), isFinish: true);
        await TaskResult();
    }

    public override void OnButton(ButtonAction button)
    {
        // The base deals with Next and Replay and ignores the two buttons handled below.
        base.OnButton(button);
        // Goes through Begin, so the report does not open while another flow is running.
        if (button == ButtonAction.Report) Begin(TaskOpenDialogBattleReport, DialogButtonSEType.Tap);
        if (button != ButtonAction.Skip) return;
        SoundManager.PlaySeTap();
        // Skip starts no flow and therefore does not pass through Begin; a second tap cancels the
        // same source again.
        _cancellationSkip.TaskCancel();
    }

    /// <summary>A hero may fight with several stones.</summary>
    StandardBattleIngameResult.BestFighter? FindBest(StandardBattleIngameChaostone stones)
    {
        // Compares heroes by their total and not by single stones: 300 and 200 from one hero beat
        // 400 from another. On a tie the first in the list wins. An empty list would give null, so
        // at least one stone is required.
        var best = stones.GetChaostoneDatas().MaxBy(stone => stones.GetChaostoneDamageTotal(stone.CharaPosition))!;
        var (hero, damage) = (best.ChaostoneModel.CharaModel, stones.GetChaostoneDamageTotal(best.CharaPosition));
        // When no hero did damage there is no best fighter, and the result carries null.
        return damage > 0 ? new(hero, damage, Sprites.GetSdIcon(hero)) : null;
    }

    /// <summary>Whether the enemies fall.</summary>
    protected virtual bool GetAPIResultWin() => reports.IsWin;

    protected virtual StandardBattleIngameChaostone GetStandardBattleIngameChaostone(List<BattleDeckChaostone> slots, CAttributeType attribute) =>
        new(slots, attribute);

    protected virtual StandardBattleIngameLinkSkill GetStandardBattleIngameLinkSkill() => new(SceneArgs.BattleLinkSkillModels, Sprites);
    protected virtual StandardBattleIngameSkillPanel GetStandardBattleIngameSkillPanel() => new();

    protected override StandardBattleIngameSpine CreateSpine()
    {
        var spine = base.CreateSpine();
        // Counts through the same list as the base, so the clothes land on the figure at the same
        // position.
        foreach (var (i, chara) in LinkChaostoneChara.Index()) spine.AddCloths((CharaPosition)i, Figures.GetSkeletonDataAssetClothes(chara));
        // Enemies are numbered from 0 like the heroes. Three paths give 0, 1 and 2, the numbers
        // under which SetEnemyData named their figures.
        for (var i = 0; i < GetEnemyCount(); i++) spine.AddEnemey((CharaPosition)i, Figures.GetSkeletonDataAssetEnemy(i));
        (spine.SpecialAttackBackground, spine.FinishBackground) = (Figures.GetAttackBackgroundEffect(), Figures.GetFinishBackgroundEffect());
        return spine;
    }

    /// <summary>
    /// The rewards wait until the result has been shown, and the affinity and last buttons wait for
    /// both.
    /// </summary>
    protected virtual async Task TaskResult()
    {
        await FuncTaskStangingResult(Token);
        await FuncTaskStangingReward(Token);
        await TaskEnd();
    }

    int GetEnemyCount() => enemy.GetSDPathList().Count;
    StandardBattleIngameDamageInfo GetDamageInfo() => new(reports.BattleDamage, reports.DamageInfoList);
    Task TaskOpenDialogBattleReport() => BattleReportDialog.Open(new(_standardBattleIngameLinkSkill, _standardBattleIngameChaostone), Token);

    void SetEnemyData()
    {
        foreach (var (i, path) in enemy.GetSDPathList().Index()) Figures.CreateSkeletonDataAssetEnemy(i, path);
    }

    /// <summary>A stone on which the server has not reported has fired nothing.</summary>
    ActiveSkillData GetActiveSkillData(CBattleDeckPosition position) =>
        new(reports.ActivatedChaoskillInfoList.Find(fired => fired.Position == position)?.ChaoskillModelCollection ?? [], position);

    /// <summary>
    /// Joins the report to the stones. The loop collects the fired skills and fills the panels; the
    /// calls after it need that finished list or set what holds for the battle as a whole.
    /// </summary>
    void FillStones(StandardBattleIngameChaostone stones, StandardBattleIngameSkillPanel panels)
    {
        List<BattleCommon.DeckActiveSkill> skills = [];
        foreach (var stone in stones.GetChaostoneDatas())
        {
            // A stone that fired nothing still gets a panel entry and a skill entry, with an empty
            // collection.
            var fired = GetActiveSkillData(stone.DeckPosition);
            stone.Sprite = Sprites.GetChaostone(stone.ChaostoneModel);
            panels.Add(stones, fired.ChaoskillModels, fired.DeckPosition);
            skills.Add(new(fired.DeckPosition, stone.ChaostoneModel, fired.ChaoskillModels));
        }
        panels.SetSprite(Sprites);
        stones.SetLinkSkillData(SceneArgs.BattleLinkSkillModels);
        stones.SetDamageInfo(GetDamageInfo());
        stones.SetActiveSkills(skills);
        stones.SetFinishData(skills, SceneArgs.BattleLinkSkillModels, strong);
        stones.SetReportSkillIconFrameSprite(Sprites);
        // Uses the same judgement as ActionSetWinOrLose, so the gauge and the closing screen
        // agree, even when a subclass overrides it.
        stones.EnemyGauge.SetWin(GetAPIResultWin());
    }

    StandardBattleIngameCutIn CreateCutIn(StandardBattleIngameChaostone stones)
    {
        var cutIn = new StandardBattleIngameCutIn();
        foreach (var stone in stones.GetChaostoneDatas())
        {
            var slot = stone.ChaostoneModel;
            var data = new StandardBattleIngameCutIn.CutInData(stone.ChaostonePosition, slot.CharaModel.CharaShortName)
            {
                AttributeType = (CAttributeType)slot.AttributeType, Hero = slot.CharaModel.Chara, HeroSprite = Sprites.GetHeroCutIn(slot.CharaModel),
                FinisherSprite = Sprites.GetHeroFinisher(slot.CharaModel), EyesSprite = Sprites.GetHeroEyes(slot.CharaModel),
            };
            // The copy adds either the movie's path with a function that creates it, or the card
            // picture. The stone's movie property decides, as it did in Prepare.
            cutIn.Add(slot.HasChaostoneMovie
                ? data with { FuncCreateLive2d = ResourceHandler.GetChaosStone08Live2DData, Live2dPath = slot.ChaostoneCutInPath }
                : data with { CharaSprite = Sprites.GetChaostoneCard05(slot) });
        }
        return cutIn;
    }

    /// <summary>The battle is decided and paid for, so a staging that breaks down leads on as a skipped one does.</summary>
    async Task Skippable(Func<CancellationToken, Task> staging, bool isFinish)
    {
        // Made from Token, so the staging ends on a skip and also when the scene ends.
        _cancellationSkip.CreateCancellationTokenSource(Token);
        try { await staging(_cancellationSkip.Token); }
        catch (Exception fault)
        {
            // Asks the scene's token and not the skip token: when the scene is ending this throws,
            // and neither the finish nor the result is started.
            Token.ThrowIfCancellationRequested();
            // Past the check above, a cancellation means a skip, which is normal and not logged.
            if (fault is not OperationCanceledException) Log.Error("battle staging", fault);
            // After a fault the source is not yet cancelled; this stops whatever part of the
            // staging still runs on its token. After a skip it changes nothing.
            _cancellationSkip.TaskCancel();
            // Tells the views which part was broken off, so that they can go to its end; the
            // caller then continues as if it had been played.
            ActionStangingBattleSkip(isFinish);
        }
    }
}
