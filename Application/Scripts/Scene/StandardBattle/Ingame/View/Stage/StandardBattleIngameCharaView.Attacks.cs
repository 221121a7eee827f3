using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameCharaSpineBase;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    const double ReturnSeconds = .45, AttackSeconds = 1.35, BlowSeconds = .34, ReelSeconds = .75;
    const double UntilThanks = .8, CameraSeconds = .25, ComingSeconds = .2, RunningSeconds = .2;

    /// <summary>So long after a blow of the team one sees only whom it meets, until the next hero comes, and how long the struck one takes to
    /// come back.</summary>
    const double UntilNext = 1.1, StaggerSeconds = 1.15;

    /// <summary>The blow before the last one, from the middle of the enemy.</summary>
    static readonly Framing BlowBeforeLast = new(new(3.9f, .9f), .36f);

    /// <summary>How hard that one looks, which leaves light behind it.</summary>
    const float Sweeping = 1.1f;

    /// <summary>Blows while the heroes gain, from the middle of the waiting enemy.</summary>
    static readonly Framing BlowOfOne = new(new(-1, 1.4f), .4f, ReelSeconds), BlowOfSeveral = new(new(8.3f, 1), Everybody, ReelSeconds);

    /// <summary>A blow at all enemies, from the middle of the first.</summary>
    static readonly Framing BlowAtAll = new(new(.4f, .9f), .9f, ReelSeconds);

    /// <summary>The same for the hardest one, after which the one who leads comes, and how much farther it throws.</summary>
    static readonly Framing HardestBlow = new(new(2, 1.7f), .74f, ReelSeconds);
    const float Outdoing = 1.7f;

    /// <summary>How far the last blow hurls the enemy: from the middle of the stage, in pixels.</summary>
    static readonly Framing AfterLeap = new(new(-20, -20), 0, 1.3);

    /// <summary>A supporter, whole above the stones.</summary>
    static readonly FaceToFace SupporterComes = new(Share: .62f, Height: 5.4f, Nearness: .74f);

    /// <summary>So much of the reach of a long weapon the enemy comes towards it, and by how much farther off both are seen, so that its point is clear
    /// of the face.</summary>
    const float Drawn = .15f, Aloof = .36f;

    /// <summary>After a shot, the picture follows so far whom it drives back, and is by so much less near than for other blows.</summary>
    static readonly Vector2 Following = new(-1.9f, -.2f);
    const float Shooting = .18f;

    /// <summary>So high the enemy then stands, its feet above the stones.</summary>
    const float AboveStones = .75f;

    /// <summary>Each supporter strikes harder than the one before, and the last one hardest.</summary>
    const float Harder = .25f, Heavy = 1.6f;

    static readonly Vector2 MiddleOfEnemy = new(0, 4), HeartOfHero = new(0, 3.4f), MiddleOfHeroes = new(6, 4), BeforeEnemy = new(3.8f, 4.5f);

    /// <summary>Where the blow before the last one meets it, whose face is then seen.</summary>
    static readonly Vector2 BelowMask = new(0, 2.7f);

    /// <summary>From the middle of the waiting enemy to its mask, where a joint blow meets it.</summary>
    static readonly Vector2 Mask = new(-2, 2);

    /// <summary>So far off, the camera has everybody in the picture; by how much it comes nearer with each supporter.</summary>
    const float Everybody = -.2f, Nearer = .26f;

    /// <summary>By how much each blow of one hero at the waiting enemy is seen from nearer, and is harder, than the one before.</summary>
    const float Climbing = .22f;

    /// <summary>Those who are not seen while the finish is between two.</summary>
    List<StandardBattleIngameCharaSpineBase> _attackChangeLayers = [];

    readonly Cancellation _framing = new();
    bool _isMainEnemyOnly, _isDamageLock;
    float _force = 1;

    /// <summary>Of the attacks that run; for what their events set going.</summary>
    CancellationToken _cancellationToken;

    public async Task TaskPlayStangingAttack(CancellationToken token)
    {
        _cancellationToken = token;
        var attackers = _activePlayers.Except([_activeMainPlayer]).ToArray();
        foreach (var (i, player) in attackers.Index())
        {
            var isLast = i == attackers.Length - 1;
            (_isDamageLock, _force) = (false, isLast ? Heavy : 1 + Harder * i);
            _blow.PreparePicture();
            Light(player.Position, AttackSeconds);
            // it is still on its way back
            if (i > 0) attackers[i - 1].LookOn(AttackSeconds + CameraSeconds, ComingSeconds);
            var hero = HeroAt(player.Position);
            var range = _blow.RangeOf(hero);
            LeanIn(_activeMainEnemey.GetOriginPosition() + BeforeEnemy + new Vector2(range / 2, 0), isLast ? AttackSeconds : AttackSeconds + UntilNext,
                isLast || range > 0 ? 0 : Nearer * (i + 1));
            TaskFace(player, range, token).Forget("close by");
            await player.TaskPlayStangingAttack(_activeMainPlayer.GetOriginPosition(), _blow.WayOf(hero).From, range, isLast, token);
            await player.TaskPlayStangingAttackBack(isLast, token);
        }
        if (attackers.Length > 0) await TaskShowTeam(token);
    }

    /// <summary>Shortly after it has set out, one sees a supporter come up to the enemy, and both faces from close by.</summary>
    async Task TaskFace(StandardBattleIngameCharaSpinePlayer player, float range, CancellationToken token)
    {
        await Frames.Delay(RunningSeconds, token);
        foreach (var enemy in _activeEnemies.Except([_activeMainEnemey])) enemy.LookOn(ReelSeconds);
        _activeMainEnemey.Stance = new(range * Drawn, AboveStones);
        _lens.Cut(OnStage(Between(player)), SupporterComes.Nearness - (range > 0 ? Aloof : 0));
    }

    /// <summary>The middle of the picture in which a supporter faces the enemy.</summary>
    Vector2 Between(StandardBattleIngameCharaSpinePlayer player) => SupporterComes.MiddleOf(
        PlaceOf(_activeMainEnemey), _activeMainPlayer.GetStrikingPosition() + player.Stance * player.Size, player.Size);

    void ShowStage(float alpha)
    {
        _actionBgFrontMaterialAlpha(alpha);
        ShowOthers(alpha);
    }

    void ShowOthers(float alpha)
    {
        foreach (var actor in _attackChangeLayers) actor.SetAlpha(alpha);
    }

    void HideBackgrounds()
    {
        _battleAttackBgEffect.Object.SetActive(false);
        _finishBgEffect.Object.SetActive(false);
        ShowStage(1);
    }

    void TriggerEnemyDamageAction(bool isIn)
    {
        foreach (var enemy in _activeEnemies) enemy.SetMotionDamage(isIn);
    }

    /// <summary>A supporter's damage is shown at the first hit, the main hero's at the explosion.</summary>
    void TriggerEnemyEffectAciton(CharaPosition position, int damage, EventEffectType type)
    {
        if (_cancellationToken.IsCancellationRequested) return;
        if (type != EventEffectType.None)
        {
            var isLast = type == EventEffectType.Explosion;
            LandBlow(position, damage, isLast);
            if (isLast || !_isMainEnemyOnly) ActionStruck();
        }
        ActionStriker(position, _force, _blow.RangeOf(HeroAt(position)) > 0);
        if (type == EventEffectType.Explosion)
        {
            _activeMainEnemey.PlayEffectAnimation(type);
            foreach (var player in _activePlayers) player.PrepareClothes();
            _activeMainEnemey.Figure.PrepareSmall();
            FuncTaskPlayDamage(damage, true, _cancellationToken).Forget("damage");
            _activeMainEnemey.FlyOff(_framing.Token, _cancellationToken).Forget("last blow");
            TaskEnemiesDamageResult(_cancellationToken).Forget("explosion");
        }
        if (type != EventEffectType.Hit01) return;
        TaskPlayHitEffect(_cancellationToken).Forget("hit");
        if (position == CharaPosition.Chara1 || _isDamageLock) return;
        _isDamageLock = true;
        FuncTaskPlayDamage(damage, false, _cancellationToken).Forget("damage");
    }

    /// <summary>A blow has met the enemy.</summary>
    public Action ActionStruck { get; set; } = null!;

    /// <summary>The enemy comes to itself after the last one.</summary>
    public Action ActionOutlived { get; set; } = null!;

    /// <summary>Is told whose damage comes next, and how hard that one strikes, and whether from afar.</summary>
    public Action<CharaPosition, float, bool> ActionStriker { get; set; } = null!;

    public SKColor ColourOf(CChara hero) => _blow.ColourOf((int)hero);
    public SKColor ColourAt(CharaPosition position) => _blow.ColourOf(HeroAt(position));

    int HeroAt(CharaPosition position) => (int)_ingameChaostone.GetChaostoneDatas(position)[0].ChaostoneModel.CharaModel.Chara;

    /// <summary>While they gain, the heroes strike at the waiting enemy.</summary>
    void TriggerTrial(CharaPosition position)
    {
        if (!_enemyMenace.IsActive || position != Striker) return;
        var isLinked = _isLinked && _gaining.Count > 1;
        var shot = isLinked ? BlowOfSeveral : BlowOfOne;
        var climb = Climbing * _trials++;
        _enemyMenace.Strike();
        _lens.Jolt(OnStage(_enemyMenace.Middle + shot.Beside), shot.Seconds, shot.Nearness + climb);
        if (isLinked)
        {
            _blow.Unite(_enemyMenace.Middle + Mask, HeroAt(position),
                [.. _activePlayers.Where(player => player.Position != position).Select(player => (HeroAt(player.Position), player.Weapon))],
                [.. _activePlayers.Select(static player => player.Figure), _enemyMenace.Figure], [_enemyMenace.Figure], Heavy);
            return;
        }
        var striker = _activePlayers.First(player => player.Position == position);
        Light(position, ReelSeconds);
        _blow.Land(_enemyMenace.Middle, HeroAt(position), [.. _activePlayers.Select(static player => player.Figure), _enemyMenace.Figure],
            [_enemyMenace.Figure], striker.Way, (_gaining.Count > 1 ? Heavy : 1) + climb, from: ShotFrom(position));
    }

    /// <summary>None for those who strike with their hands.</summary>
    Vector2? ShotFrom(CharaPosition position) =>
        _blow.RangeOf(HeroAt(position)) > 0 ? _activePlayers.First(player => player.Position == position).Weapon : null;

    /// <summary>Before the battle, the enemy shows what it can do.</summary>
    void SufferBlow(bool isClaw)
    {
        foreach (var player in _activePlayers) player.Flinch(Object.Token).Forget("flinch");
        var (at, heroes) = (_activeMainPlayer.GetOriginPosition() + MiddleOfHeroes, Array.ConvertAll(_activePlayers, static player => player.Figure));
        _lens.Jolt(Vector2.Zero, BlowSeconds, Everybody);
        _blow.Suffer(at, [.. heroes, _enemyMenace.Figure], heroes, isClaw);
        ActionSuffered();
    }

    /// <summary>The others are out of the picture for that long, and until the camera has all of them again.</summary>
    void Light(CharaPosition position, double seconds)
    {
        foreach (var player in _activePlayers) player.LookOn(player.Position == position || seconds <= 0 ? 0 : seconds + CameraSeconds);
    }

    void LandBlow(CharaPosition position, int damage, bool isLast)
    {
        StandardBattleIngameCharaSpineEnemy[] struck = _isMainEnemyOnly ? [_activeMainEnemey] : _activeEnemies;
        var isHardest = !_isMainEnemyOnly && _force >= Heavy;
        var seconds = _isMainEnemyOnly || isHardest ? ReelSeconds : UntilNext;
        var hero = HeroAt(position);
        // before the last blow it comes from below, and leaves the struck face to be seen
        var way = !_isMainEnemyOnly ? _blow.WayOf(hero)
            : !isLast ? StrikeWay.Rising with { Force = Sweeping }
            : _isWin ? StrikeWay.Breaking : StrikeWay.Last;
        if (isHardest) way = way with { Push = way.Push * Outdoing };
        Light(position, seconds);
        _cracks++;
        // the end of the close-up
        _activeMainEnemey.LookOn(0);
        var range = _blow.RangeOf(hero);
        if (range > 0) StagingMoves.Pierce(_activeMainEnemey.Figure);
        else if (!_isMainEnemyOnly) _activeMainEnemey.Stance = Vector2.Zero;
        foreach (var enemy in struck)
        {
            StagingMoves.Hurt(enemy.Figure, _cracks);
            enemy.Catch(ColourAt(position)).Forget("light of the blow");
            enemy.Suffered = way;
            if (enemy != _activeMainEnemey) enemy.LookOn(seconds);
        }
        if (!_isMainEnemyOnly)
        {
            var shot = isHardest ? HardestBlow : BlowAtAll;
            if (range > 0)
                _lens.Jolt(OnStage(Between(_players.First(one => one.Position == position)) + Following), shot.Seconds, SupporterComes.Nearness - Shooting);
            else _lens.Jolt(OnStage(_activeMainEnemey.GetOriginPosition() + MiddleOfEnemy + shot.Beside), shot.Seconds, shot.Nearness);
        }
        else if (!isLast)
            _lens.Cut(BesideEnemy(MiddleOfEnemy + BlowBeforeLast.Beside), Evenly(BlowBeforeLast.Nearness));
        else
        {
            _lens.Cut(AfterLeap.Beside, Evenly(AfterLeap.Nearness));
            _lens.LeanIn(AfterLeap.Beside, AfterLeap.Seconds, Evenly(AfterLeap.Nearness));
        }
        var wound = _isMainEnemyOnly && !isLast ? BelowMask : MiddleOfEnemy;
        _blow.Land(PlaceOf(_activeMainEnemey) + wound, hero,
            [.. _activePlayers.Concat<StandardBattleIngameCharaSpineBase>(_activeEnemies).Select(static actor => actor.Figure)],
            Array.ConvertAll(struck, static enemy => enemy.Figure), way, _force * _ingameChaostone.GetStrength(damage), isLast,
            _isMainEnemyOnly ? null : StaggerSeconds, ShotFrom(position));
        if (!_isMainEnemyOnly) _activeMainEnemey.Crumble();
    }

    async Task TaskPlayHitEffect(CancellationToken token)
    {
        foreach (var enemy in _isMainEnemyOnly ? [_activeMainEnemey] : _activeEnemies)
        {
            enemy.PlayEffectAnimation(EventEffectType.Hit01);
            await Frames.Delay(.01, token);
        }
    }

    async Task TaskEnemiesDamageResult(CancellationToken token)
    {
        await Frames.Delay(.1, token);
        if (_isWin) _attackChangeLayers.RemoveAll(static actor => actor is StandardBattleIngameCharaSpineEnemy);
        foreach (var enemy in _activeEnemies) enemy.SetHiddenTypeResult(token).Forget("thrown back");
        await Frames.Delay(UntilThanks, token);
        var returning = StagingMoves.Over(ReturnSeconds, ShowOthers, token);
        if (_isWin) await _thanks.TaskFly(PlaceOf(_activeMainEnemey) + MiddleOfEnemy,
            Array.ConvertAll(_activePlayers, static player => HeartOf(player)), token);
        await returning;
        // who has struck is still on the way back
        if (_isWin) foreach (var player in _activePlayers.Except([_activeMainPlayer])) player.Triumph();
    }
}
