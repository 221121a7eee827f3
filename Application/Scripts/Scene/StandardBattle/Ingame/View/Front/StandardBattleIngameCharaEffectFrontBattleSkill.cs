using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The turn of the chaos skills: stone after stone cuts in, and stays while its skills are shown and counted.</summary>
public sealed class StandardBattleIngameCharaEffectFrontBattleSkill : StandardBattleIngameCharaEffectFrontAnimationBase
{
    const double Calm = .4;

    [Field] StandardBattleIngameCharaEffectFrontBattleSkillCutIn[] _cutIns = null!;

    readonly Queue<StandardBattleIngameCharaEffectFrontBattleSkillCutIn> _activeQueue = [];
    StandardBattleIngameChaostone _ingameChaostone = null!;
    StandardBattleIngameChaostone.BattleSkillGainData? _battleSkillGainData;

    /// <summary>A cut-in is about to cover the stage.</summary>
    public Action ActionCovering { get; set; } = null!;

    /// <summary>That of a stone covers it.</summary>
    public Action<ChaostonePosition> ActionCovered { get; set; } = null!;

    public Func<Task> FuncTaskLetterOut { get; set; } = null!;
    public Func<ChaostonePosition, CancellationToken, Task> FuncTaskPlaySkillPanelInOut { get; set; } = null!;
    public Func<List<StandardBattleIngameChaostone.GainData>, CancellationToken, Task> ActionCharaGain { get; set; } = null!;

    public void SetCutInData(StandardBattleIngameCutIn cutIn, Func<CChara, SKColor> colourOf)
    {
        foreach (var (view, data) in _cutIns.Zip(cutIn.Get()))
        {
            view.SetCutInData(data, colourOf(data.Hero));
            _activeQueue.Enqueue(view);
        }
    }

    public void SetChaostone(StandardBattleIngameChaostone stones) => _ingameChaostone = stones;
    public Task TaskChaostone08Load(CancellationToken token) => Task.WhenAll(_cutIns.Select(cutIn => cutIn.TaskChaostone08Load(token)));
    public void ReleaseChaostone08() => Array.ForEach(_cutIns, static cutIn => cutIn.ReleaseChaostone08());

    /// <summary>The next one is unpacked while something else is on show.</summary>
    public void PrepareCutIn()
    {
        if (_activeQueue.TryPeek(out var next)) next.PreparePicture();
    }

    /// <summary>Not while the cut-in still fills the screen, which is work enough.</summary>
    async Task PrepareNext(CancellationToken token)
    {
        await Frames.Delay(Calm, token);
        PrepareCutIn();
    }

    /// <summary>Each cut-in stays until the next one has come in over it.</summary>
    public async Task TaskPlayCutIn(CancellationToken token)
    {
        StandardBattleIngameCharaEffectFrontBattleSkillCutIn? last = null;
        while (_activeQueue.TryDequeue(out var cutIn))
        {
            ActionCovering();
            await cutIn.TaskEnter(PlayKey.In, token);
            ActionCovered(cutIn.ChaostonePosition);
            PrepareNext(token).Forget("next cut-in");
            last?.Hide();
            (last = cutIn).Play(PlayKey.On02);
            // The stage comes back from behind the cut-in, which is work enough for one frame.
            await Frames.Next(token);
            _battleSkillGainData = _ingameChaostone.GetBattleSkillGainData(cutIn.ChaostonePosition);
            await FuncTaskPlaySkillPanelInOut(cutIn.ChaostonePosition, token);
        }
        await Task.WhenAll(last?.TaskPlay(PlayKey.Out, token) ?? Task.CompletedTask, FuncTaskLetterOut(), TaskPlay(PlayKey.Out, token));
    }

    /// <summary>Done when the row has counted what the skills of the stone on show give to that target.</summary>
    public Task GainEffect(SkillTarget skillTarget, CancellationToken token) => ActionCharaGain(_battleSkillGainData?.GetGainData(skillTarget) ?? [], token);
}
