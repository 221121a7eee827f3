using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What lies before the fighters: the cut-ins, the damage and the enemy's gauge.</summary>
public sealed class StandardBattleIngameCharaEffectFrontView : Component
{
    const int CutInSound = 33;
    const double GaugeDelay = .1;

    [Field] StandardBattleIngameAnimationBase _battleSkill = null!, _letter = null!;
    [Field] StandardBattleIngameCharaEffectFrontCutIn[] _cutIns = null!;
    [Field] StandardBattleIngameCharaEffectFrontCutIn _finishCutIn = null!;
    [Field] StandardBattleIngameCharaEffectFrontEnemyGauge _enemyGauge = null!;
    [Field] StandardBattleIngameCharaEffectFrontDamage _damage = null!, _totalDamage = null!;

    StandardBattleIngameChaostone _ingameChaostone = null!;
    int _cutInCount;

    public Func<ChaostonePosition, CancellationToken, Task> FuncTaskPlaySkillPanelInOut { get; set; } = null!;

    public StandardBattleIngameCharaEffectFrontEnemyGauge EnemyGauge { get => _enemyGauge; set => _enemyGauge = value; }

    IEnumerable<StandardBattleIngameCharaEffectFrontCutIn> AllCutIns => [.. _cutIns, _finishCutIn];

    public void SetCutInData(StandardBattleIngameCutIn cutIn)
    {
        foreach (var (view, data) in _cutIns.Zip(cutIn.CutInDatas)) view.SetCutInData(data);
        _finishCutIn.SetCutInData(cutIn.CutInDatas[0]);
        _cutInCount = cutIn.CutInDatas.Count;
    }

    public void SetChaostone(StandardBattleIngameChaostone stones)
    {
        _ingameChaostone = stones;
        _enemyGauge.Initialize(stones.EnemyGauge);
        _totalDamage.Value = 0;
    }

    public Task TaskChaostone08Load(CancellationToken token) => Task.WhenAll(AllCutIns.Select(cutIn => cutIn.TaskChaostone08Load(token)));

    public void ReleaseChaostone08()
    {
        foreach (var cutIn in AllCutIns) cutIn.ReleaseChaostone08();
    }

    /// <summary>Each cut-in stays until the next one has come in over it.</summary>
    public async Task TaskPlayBattleSKill(CancellationToken token)
    {
        await _battleSkill.TaskPlay(PlayKey.In, token);
        _letter.Play(PlayKey.In);
        for (var i = 0; i < _cutInCount; i++)
        {
            SoundManager.PlaySe01Common(CutInSound);
            await _cutIns[i].TaskPlay(PlayKey.In, token);
            if (i > 0) _cutIns[i - 1].Hide();
            _cutIns[i].Play(PlayKey.On02);
            await FuncTaskPlaySkillPanelInOut((ChaostonePosition)i, token);
        }
        await Task.WhenAll(_cutIns[_cutInCount - 1].TaskPlay(PlayKey.Out, token), _letter.TaskPlay(PlayKey.Out, token),
            _battleSkill.TaskPlay(PlayKey.Out, token));
    }

    public async Task TaskPlayBattleStartEnd(CancellationToken token)
    {
        await Frames.Delay(GaugeDelay, token);
        await Task.WhenAll(_enemyGauge.TaskPlay(PlayKey.In, token), _totalDamage.TaskPlay(PlayKey.In, token));
    }

    public Task TaskPlayEnemyGaugeOut(CancellationToken token) => Task.WhenAll(_enemyGauge.TaskEnemyGaugeOut(token), _totalDamage.TaskPlay(PlayKey.Out, token));

    public void PlayDamage(int value, bool isFinish)
    {
        _damage.Value = value;
        _damage.Play(PlayKey.InOut);
        _totalDamage.Value += value;
        _totalDamage.Play(PlayKey.On01);
        _enemyGauge.Decrease(isFinish);
    }

    public Task TaskPlayFinishCutIn(CancellationToken token)
    {
        SoundManager.PlaySe01Common(CutInSound);
        return _finishCutIn.TaskPlay(PlayKey.InOut, token);
    }

    public void StangingSkip(bool isFinish)
    {
        foreach (var part in AllCutIns.Concat([_battleSkill, _letter, _damage])) part.Hide();
        _totalDamage.Value = isFinish ? _ingameChaostone.TotalDamamge : _ingameChaostone.GetFinishBeforeTotalDamage();
        _enemyGauge.StangingSkip(isFinish);
        if (isFinish) return;
        _enemyGauge.Play(PlayKey.In);
        _totalDamage.Play(PlayKey.On);
    }
}
