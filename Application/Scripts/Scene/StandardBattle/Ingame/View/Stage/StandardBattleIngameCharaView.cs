using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The fighters: heroes at the right, enemies at the left. Their parent node is the camera of the battle.</summary>
public sealed partial class StandardBattleIngameCharaView
    : Component, IStandardBattleIngameViewInitialize, IStandardBattleIngameCanvasAlpha, IStandardBattleIngameSkip
{
    const double GatheringSeconds = .8;

    /// <summary>From the waiting enemy to where a hero leaps at it.</summary>
    static readonly Vector2 Leap = new(9.2f, .4f);

    /// <summary>The kneeling hero, the head below what is told there.</summary>
    static readonly Framing Kneeling = new(new(-1.4f, 6.7f), 1.2f);

    /// <summary>Both before the last blow, with the button beside the hero's feet: in pixels from the middle of the stage.</summary>
    static readonly Framing Standoff = new(new(-26, -14), .1f);

    const int AttackBackgroundOrder = -10, FinishBackgroundOrder = -11;

    [Field] Transform _spineParent = null!;
    [Field] BattleAttackBgEffect _battleAttackBgEffect = null!, _finishBgEffect = null!;
    [Field] BattleBlow _blow = null!;
    [Field] BattleLens _lens = null!;
    [Field] BattleThanks _thanks = null!;
    [Field] BattleBonds _bonds = null!;
    [Field] HitEffect _lostNight = null!, _lastLight = null!;
    [Field] StandardBattleIngameCharaMenace _enemyMenace = null!;
    [Field] StandardBattleIngameCanvasAlphaMonitor _canvasAlphaMonitor = null!;
    [Field] StandardBattleIngameCharaSpinePlayer[] _players = null!;
    [Field] StandardBattleIngameCharaSpineEnemy[] _enemies = null!;

    StandardBattleIngameCharaSpinePlayer[] _activePlayers = [];
    StandardBattleIngameCharaSpineEnemy[] _activeEnemies = [];
    StandardBattleIngameCharaSpinePlayer _activeMainPlayer = null!;
    StandardBattleIngameCharaSpineEnemy _activeMainEnemey = null!;
    (Vector2 Position, Vector2 Scale) _tupleOrigin;
    Transform _transformBackgroundSpineEnemy = null!;
    StandardBattleIngameChaostone _ingameChaostone = null!;
    Action<float> _actionBgFrontMaterialAlpha = null!;
    bool _isWin, _isStandByStangingEnd, _isCharaMoveWait = true;
    readonly JointGain _joint = new();

    /// <summary>Those who gain together.</summary>
    readonly List<CharaPosition> _gaining = [];

    /// <summary>Whose skills are being told.</summary>
    CharaPosition _telling;

    int _cracks;

    /// <summary>The blows of whoever leads, at the waiting enemy.</summary>
    int _trials;

    /// <summary>Until the skills of single heroes begin.</summary>
    bool _isLinked = true;

    /// <summary>A step of the camera: its shift and growth since the zoom began, and whether it has ended.</summary>
    public Action<(Vector2, Vector2), bool> ActionBackgroundZoom { get; set; } = null!;

    public Action<Vector2> ActionBackgroundMove { get; set; } = null!;
    public Action<SKColor> ActionBackgroundLight { get; set; } = null!;

    /// <summary>The others have given their strength to the one who will finish.</summary>
    public Action ActionLent { get; set; } = null!;

    /// <summary>The enemy has struck all heroes.</summary>
    public Action ActionSuffered { get; set; } = null!;

    /// <summary>The damage, and whether it is the last.</summary>
    public Func<int, bool, CancellationToken, Task> FuncTaskPlayDamage { get; set; } = null!;

    public bool IsStandByZoomOutEnd { get; private set; }

    /// <summary>Nobody fights yet: an enemy waits for the heroes to get ready.</summary>
    public bool IsEnemyWaiting => _enemyMenace.IsActive;

    /// <summary>Of those who gain together only one strikes, so that the blow stays clear.</summary>
    CharaPosition Striker => _gaining.Contains(_telling) ? _telling : _gaining[0];

    IEnumerable<StandardBattleIngameCharaSpineBase> Actors => [.. _players, .. _enemies];

    public Task TaskInitialize(CancellationToken token)
    {
        _tupleOrigin = StagingMoves.PoseOf(_spineParent);
        foreach (var player in _players)
        {
            (player.ActionEventEnemyDamageMotion, player.ActionEventEnemyEffect) = (TriggerEnemyDamageAction, TriggerEnemyEffectAciton);
            player.ActionEventTrial = TriggerTrial;
        }
        _enemyMenace.ActionAttack = SufferBlow;
        return Task.WhenAll(Actors.Select(actor => actor.TaskInitialize(token)));
    }

    public void SetCanvasGroup(CanvasGroup canvasGroup)
    {
        _canvasAlphaMonitor.ActionAlpha = alpha =>
        {
            foreach (var actor in Actors) actor.SetSceneAlpha(alpha);
        };
        _canvasAlphaMonitor.SetCanvasGrous(canvasGroup);
        _canvasAlphaMonitor.SetAlpha(canvasGroup.Alpha);
    }

    public void SetBackgroundSpineEnemyTransform(Transform slide) => _transformBackgroundSpineEnemy = slide;
    public void SetBgFrontMaterialAlpha(Action<float> action) => (_actionBgFrontMaterialAlpha, _battleAttackBgEffect.ActionBgFrontAlpha) = (action, action);
    public void SetSkipCancellationTokenBgSpine(CancellationToken token) => _battleAttackBgEffect.SetCancellationToken(token);

    public void SetActionChaostoneActivation(Action<IEnumerable<ChaostonePosition>, bool> action)
    {
        foreach (var player in _players)
            player.ActionChaostoneActivation = (position, isActive) =>
                action(_ingameChaostone.GetChaostoneDatas(position).Select(static stone => stone.ChaostonePosition), isActive);
    }

    public void SetActionChaostoneAdvantageGain(Action<CharaPosition, CancellationToken> action)
    {
        foreach (var player in _players) player.ActionChaostoneAdvantageGain = action;
    }

    public void SetSpine(StandardBattleIngameSpine spine)
    {
        foreach (var player in _players)
        {
            player.SetSkeletonDataAsset(spine.GetCharaSkeletonDataAsset(player.Position));
            player.SetClothSpine(spine.GetClothesSkeletonDataAsset(player.Position));
        }
        foreach (var enemy in _enemies) enemy.SetSkeletonDataAsset(spine.GetEnemeySkeletonDataAsset(enemy.Position));
        (_activePlayers, _activeEnemies) = (Array.FindAll(_players, static actor => actor.IsActive), Array.FindAll(_enemies, static actor => actor.IsActive));
        foreach (var player in _activePlayers) player.ActionChanged = _blow.Stop;
        _activeMainPlayer = _players.First(static player => player.Position == CharaPosition.Chara1);
        _activeMainPlayer.IsAlone = _activePlayers.Length == 1;
        _activeMainPlayer.ActionOverawe = token => _activeMainEnemey.Falter(token).Forget("before the last blow");
        _activeMainPlayer.ActionSurge = () => _activeMainEnemey.Quail(ColourAt(CharaPosition.Chara1));
        _activeMainPlayer.ActionLook = Look;
        _activeMainEnemey = _enemies.First(static enemy => enemy.Position == CharaPosition.Chara1);
        foreach (var enemy in _activeEnemies) enemy.Object.SetActive(false);
        _enemyMenace.SetSkeletonDataAsset(_activeMainEnemey.Figure.Rig!);
        _enemyMenace.Loom();
        LeanIn(_enemyMenace.Middle, double.PositiveInfinity);
        if (spine.SpecialAttackBackground is { } attack) _battleAttackBgEffect.SetSkeletonDataAsset(attack, AttackBackgroundOrder);
        if (spine.FinishBackground is { } finish) _finishBgEffect.SetSkeletonDataAsset(finish, FinishBackgroundOrder);
    }

    public void SetChaostone(StandardBattleIngameChaostone stones)
    {
        _ingameChaostone = stones;
        foreach (var player in _activePlayers)
        {
            player.SetChara((CChara)HeroAt(player.Position), ColourAt(player.Position), _blow.BreadthOf(HeroAt(player.Position)));
            player.SetDamage(stones.GetChaostoneDamageTotal(player.Position));
            if (_blow.RangeOf(HeroAt(player.Position)) == 0) player.LeaveOutArc();
        }
    }

    public void SetWinOrLose(bool isWin)
    {
        _isWin = isWin;
        foreach (var actor in Actors) actor.SetWinOrLose(isWin);
    }

    public void SetGainMotionBattleSkill()
    {
        _isLinked = false;
        Array.ForEach(_activePlayers, static player => player.SetGainMotionBattleSkill());
    }

    public void StangingEnd() => Array.ForEach(_activePlayers, static player => player.SetMotionIdle());
    public void ResetEnemySetting()
    {
        foreach (var enemy in _activeEnemies) enemy.ResetEnemeySetting();
        LeanOnEnemy(1);
    }

    /// <summary>The tall enemy threatens whoever is about to come, and the others mock them.</summary>
    public void Jeer() => Array.ForEach(_activeEnemies, enemy => enemy.Jeer(enemy == _activeMainEnemey ? BattleMotion.Attack : BattleMotion.Mock));

    public void PlayGainEffect(CharaPosition position, SkillTarget target)
    {
        _enemyMenace.Wait();
        _activePlayers.First(player => player.Position == position)
            .PlayGainEffect(target, position == Striker ? _enemyMenace.Place + Leap : null);
    }

    /// <summary>Those whom it links pose together, in one light.</summary>
    public void ShowLink(BattleLinkSkillModel link)
    {
        _enemyMenace.Wait();
        CharaModel?[] heroes = [link.CharaModel1, link.CharaModel2, link.CharaModel3, link.CharaModel4];
        var linked = Array.FindAll(_activePlayers, player => heroes.Any(hero => (int?)hero?.Chara == HeroAt(player.Position)));
        foreach (var player in linked) player.Taunt();
        foreach (var (one, other) in linked.Zip(linked.Skip(1))) _bonds.Join(one.Crown, other.Crown);
    }

    /// <summary>Before the enemy, whoever is about to gain alone takes the stage.</summary>
    public void GatherStrength(CharaPosition position)
    {
        if (_joint.Begins()) _gaining.Clear();
        if (!_gaining.Contains(position)) _gaining.Add(position);
        if (!_enemyMenace.IsActive) return;
        _enemyMenace.Wait();
        var player = _activePlayers.First(player => player.Position == position);
        player.Gather(ColourAt(position));
        Light(position, _gaining.Count == 1 ? GatheringSeconds : 0);
        if (_gaining.Count == 1) LeanBetween(PlaceOf(player), GatheringSeconds);
        else LeanIn(Vector2.Zero, GatheringSeconds, 0);
    }

    public void HoldEnemy() => _enemyMenace.Wait();

    /// <summary>Behind its cut-in, the hero whose skills will be told changes places with the one who stands before the others.</summary>
    public void LetLead(ChaostonePosition stone)
    {
        _enemyMenace.Wait();
        _trials = 0;
        _telling = _ingameChaostone.GetChaostoneData(stone)!.CharaPosition;
        foreach (var player in _activePlayers)
        {
            var place = player.Position == _telling ? CharaPosition.Chara1 : player.Position == CharaPosition.Chara1 ? _telling : player.Position;
            player.Stand(_players.First(other => other.Position == place).OwnSpot);
            if (place == CharaPosition.Chara1) player.PreparePicture();
        }
    }

    public void TriggerCharaMove() => _isCharaMoveWait = false;

    public void StangingSkip(bool isFinish)
    {
        _isFinishFramed = false;
        ResetEnemySetting();
        ShowWholeStage();
        _bonds.Clear();
        _blow.Stop();
        _framing.TaskCancel();
        foreach (var actor in Actors)
        {
            actor.Stance = Vector2.Zero;
            actor.LookOn(0);
        }
        foreach (var actor in _activePlayers.Concat<IStandardBattleIngameSkip>(_activeEnemies)) actor.StangingSkip(isFinish);
        (_spineParent.LocalPosition, _spineParent.LocalScale) = (new(_tupleOrigin.Position, 0), new(_tupleOrigin.Scale, 1));
        if (isFinish) HideBackgrounds();
        else SetFinishBackground();
    }

    void Look(FinishShot shot)
    {
        var isHeroAlone = shot == FinishShot.Knee;
        _blow.EndGift();
        // whoever has skipped never saw the hero kneel
        ActionLent();
        // the edge of the picture would cut through it
        _activeMainEnemey.LookOn(isHeroAlone ? double.PositiveInfinity : 0);
        if (isHeroAlone) _lens.Cut(OnZoomed(PlaceOf(_activeMainPlayer) + Kneeling.Beside * _activeMainPlayer.Size), Kneeling.Nearness);
        else _lens.Cut(Standoff.Beside, Standoff.Nearness);
    }

    Task TaskZoom(Vector2 position, Vector2 scale, double seconds, CancellationToken token) =>
        StagingMoves.Zoom(_spineParent, position, scale, seconds, ActionBackgroundZoom, token);
}
