using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The row of stones, whose powers count up as the gains are played.</summary>
public sealed class StandardBattleIngameMainInGameChaostone : StandardBattleIngameAnimationBase
{
    [Field] StandardBattleIngameMainInGameIconChaostone[] _icons = null!;

    readonly Queue<StandardBattleIngameMainInGameIconChaostone> _queueIconChoastones = [];
    StandardBattleIngameChaostone _ingameChaostone = null!;

    public void SetActionSpineGainEffect(Action<CharaPosition, SkillTarget> action)
    {
        foreach (var icon in _icons) icon.ActionSpineGainEffect = action;
    }

    public void SetEffectBattleSkill()
    {
        foreach (var icon in _icons) icon.IsLinkSkill = false;
    }

    public void SetChaostone(StandardBattleIngameChaostone stones)
    {
        _ingameChaostone = stones;
        foreach (var (i, icon) in _icons.Index()) icon.Object.SetActive(i < stones.ChaostoneDatas.Count);
        foreach (var stone in stones.ChaostoneDatas)
        {
            IconOf(stone).SetChaostone(stone);
            _queueIconChoastones.Enqueue(IconOf(stone));
        }
    }

    /// <summary>The row's entrance calls this once for each place.</summary>
    public void DisplayIconChaostone()
    {
        if (_queueIconChoastones.TryDequeue(out var icon)) icon.Play(PlayKey.In);
    }

    public void ChaostoneActivation(CharaPosition position, bool isActive)
    {
        foreach (var stone in _ingameChaostone.GetChaostoneDatas(position)) IconOf(stone).Play(isActive ? PlayKey.Activation_In : PlayKey.Activation_Out);
    }

    public void ChaostoneAdvantageGain(CharaPosition position, CancellationToken token) =>
        TaskPlayChaostoneValuePlus(_ingameChaostone.GetAdvantageGainDatas(position), token).Forget("advantage");

    public Task TaskPlayLinkGain(CancellationToken token) => TaskPlayChaostoneValuePlus(_ingameChaostone.LinkSkillGainDatas, token);

    public Task TaskPlaySkillGain(ChaostonePosition position, SkillTarget target, CancellationToken token) =>
        TaskPlayChaostoneValuePlus(_ingameChaostone.GetGainData(position, target), token);

    public void StangingSkip(bool isFinish)
    {
        if (!isFinish) Play(PlayKey.On);
        foreach (var stone in _ingameChaostone.ChaostoneDatas)
        {
            IconOf(stone).StangingSkip(stone.FinalPower);
            IconOf(stone).Play(isFinish ? PlayKey.Off : stone.CharaPosition == CharaPosition.Chara1 ? PlayKey.Activation_In : PlayKey.On);
        }
    }

    Task TaskPlayChaostoneValuePlus(List<StandardBattleIngameChaostone.GainData> gains, CancellationToken token) =>
        Task.WhenAll(gains.Select(gain => IconOf(gain.Stone).TaskPlayValueGain(gain, token)));

    StandardBattleIngameMainInGameIconChaostone IconOf(StandardBattleIngameChaostone.ChaostoneData stone) => _icons[(int)stone.ChaostonePosition];
}
