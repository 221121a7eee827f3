using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The fighters: heroes at the right, enemies at the left. Their parent node is the camera of the battle.</summary>
public sealed partial class StandardBattleIngameCharaView : Component
{
    const float BASE_SPINE_SCALE = 48, BASE_STANDBY_ZOOM_SCALE = 1.3f, BASE_STANDBY_X_POSITION = -500;
    const int AttackBackgroundOrder = -10, FinishBackgroundOrder = -11;

    [Field] Transform _spineParent = null!;
    [Field] BattleAttackBgEffect _battleAttackBgEffect = null!, _finishBgEffect = null!;

    /// <summary>The main one first.</summary>
    [Field] StandardBattleIngameCharaSpinePlayer[] _players = null!;
    [Field] StandardBattleIngameCharaSpineEnemy[] _enemies = null!;

    StandardBattleIngameCharaSpinePlayer[] _activePlayers = [];
    StandardBattleIngameCharaSpineEnemy[] _activeEnemies = [];
    (Vector2 Position, Vector2 Scale) _tupleOrigin;
    StandardBattleIngameChaostone _ingameChaostone = null!;
    bool _isWin;

    /// <summary>A step of the camera: its shift and growth since the zoom began, and whether it has ended.</summary>
    public Action<(Vector2, Vector2), bool> ActionBackgroundZoom { get; set; } = null!;

    public Action<Vector2> ActionBackgroundMove { get; set; } = null!;
    public Action<float> ActionBgFrontAlpha { get; set; } = null!;

    /// <summary>The damage, and whether it is the last.</summary>
    public Action<int, bool> ActionPlayDamage { get; set; } = null!;

    public Action<CharaPosition, bool> ActionChaostoneActivation { get; set; } = null!;
    public Action<CharaPosition, CancellationToken> ActionChaostoneAdvantageGain { get; set; } = null!;

    StandardBattleIngameCharaSpinePlayer MainPlayer => _activePlayers[0];
    IEnumerable<StandardBattleIngameCharaSpinePlayer> Supporters => _activePlayers.Skip(1);

    public void SetSpine(StandardBattleIngameSpine spine)
    {
        foreach (var (i, player) in _players.Index())
        {
            player.SetSkeletonDataAsset(spine.Charas.ElementAtOrDefault(i));
            (player.Clothes, player.ActionEvent) = (spine.Clothes.ElementAtOrDefault(i), OnAttackEvent);
        }
        foreach (var (i, enemy) in _enemies.Index()) enemy.SetSkeletonDataAsset(spine.Enemies.ElementAtOrDefault(i));
        _activePlayers = Array.FindAll(_players, static player => player.Object.ActiveSelf);
        _activeEnemies = Array.FindAll(_enemies, static enemy => enemy.Object.ActiveSelf);
        foreach (var enemy in _activeEnemies) enemy.Object.SetActive(false);
        if (spine.SpecialAttackBackground is { } attack) _battleAttackBgEffect.SetSkeletonDataAsset(attack, AttackBackgroundOrder);
        if (spine.FinishBackground is { } finish) _finishBgEffect.SetSkeletonDataAsset(finish, FinishBackgroundOrder);
    }

    public void SetChaostone(StandardBattleIngameChaostone stones)
    {
        _ingameChaostone = stones;
        foreach (var player in _activePlayers) player.Chara = stones.GetChaostoneDatas(player.Position)[0].ChaostoneModel.CharaModel.Chara;
    }

    public void SetWinOrLose(bool isWin)
    {
        _isWin = isWin;
        foreach (var player in _players) player.SetWinOrLose(isWin);
        foreach (var enemy in _enemies) enemy.SetWinOrLose(isWin);
    }

    public void SetSceneAlpha(float alpha)
    {
        foreach (var player in _players) player.SetSceneAlpha(alpha);
        foreach (var enemy in _enemies) enemy.SetSceneAlpha(alpha);
    }

    public void SetEnemyOffset(float x)
    {
        foreach (var enemy in _activeEnemies) enemy.Offset = new(x, 0);
    }

    public void SetGainMotionBattleSkill()
    {
        foreach (var player in _activePlayers) player.IsGainMotionBattleSkill = true;
    }

    public void PlayGainEffect(CharaPosition position, SkillTarget target) => _players[(int)position].PlayGainEffect(target);

    public void PrepareZoom() => SetCamera(new(BASE_STANDBY_X_POSITION, 0), new(BASE_SPINE_SCALE * BASE_STANDBY_ZOOM_SCALE));

    /// <param name="zoomOut">the moment at which the camera may draw back</param>
    public async Task TaskPlayStangingStandBy(Task zoomOut, CancellationToken token)
    {
        await Task.WhenAll(_activePlayers.Select(async (player, i) =>
        {
            await Frames.Delay(i == 0 ? 0 : .4 + .1 * i, token);
            await player.TaskPlayStangingStandBy(token);
        }));
        await TaskZoom(new(-150, 0), StagingMoves.PoseOf(_spineParent).Scale, .5, token);
        await zoomOut.WaitAsync(token);
        await TaskZoom(_tupleOrigin.Position, _tupleOrigin.Scale, .2, token);
        foreach (var player in _activePlayers) player.SetMotionIdle();
    }

    /// <param name="charaMove">the moment at which the heroes fall behind, to come in again one by one</param>
    public async Task TaskPlayStangingBattleStart(Task charaMove, CancellationToken token)
    {
        foreach (var player in _activePlayers) player.SetMotionDash();
        await charaMove.WaitAsync(token);
        await Task.WhenAll(_activePlayers.Select(player => player.TaskPlayStangingBattleStart(token)));
        foreach (var enemy in _activeEnemies) enemy.Object.SetActive(true);
    }

    public void StangingSkip(bool isFinish)
    {
        foreach (var player in _activePlayers) player.StangingSkip(isFinish);
        foreach (var enemy in _activeEnemies) enemy.StangingSkip(isFinish);
        (_spineParent.LocalPosition, _spineParent.LocalScale) = (new(_tupleOrigin.Position, 0), new(_tupleOrigin.Scale, 1));
        if (isFinish) HideBackgrounds();
        else SetFinishBackground();
    }

    protected override void OnCreated() => _tupleOrigin = StagingMoves.PoseOf(_spineParent);

    void SetCamera(Vector2 position, Vector2 scale) => TaskZoom(position, scale, 0, CancellationToken.None).Forget("camera");

    Task TaskZoom(Vector2 position, Vector2 scale, double seconds, CancellationToken token) =>
        StagingMoves.Zoom(_spineParent, position, scale, seconds, ActionBackgroundZoom, token);
}
