using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>One stone of the row with its power. A gain is counted up above it, then drops into the power.</summary>
public sealed class StandardBattleIngameMainInGameIconChaostone : StandardBattleIngameMainAnimationBase, IStandardBattleIngameSkip
{
    const int CountStart = 1, Commit = 3;

    [Field] ChaostoneIcon01View _chaostone = null!;
    [Field] StandardBattleIngameSpriteNum02 _power = null!;
    [Field] StandardBattleIngameSpriteNum03 _plus = null!;
    [Field] Animator _numAnimator = null!;
    [Field] HitEffect _struck = null!;

    /// <summary>Fired three times by a gain's motion: the count starts, it ends, the gain is added.</summary>
    [Field] StandardBattleIngameActionTrigger _actionTrigger = null!;

    float _gainCountTime;
    int _step;

    /// <summary>The hero answers a link's gain when it is added, a skill's as soon as it has been counted.</summary>
    bool _isLinkSkill;

    public Action<CharaPosition, SkillTarget> ActionSpineGainEffect { get; set; } = null!;

    /// <summary>Together with the effect: who has gained how much.</summary>
    public Action<CharaPosition, int> ActionGained { get; set; } = null!;

    /// <summary>Whoever begins to gain.</summary>
    public Action<CharaPosition> ActionGaining { get; set; } = null!;

    /// <summary>As it is shown.</summary>
    public int Power { get; private set; }

    public void Initialize()
    {
        var events = _numAnimator.Clips.First(static clip => clip.Name == nameof(PlayKey.InOut)).Events;
        (_gainCountTime, _isLinkSkill, _actionTrigger.ActionTrigger) = (events[1].Time - events[0].Time, true, GainTrigger);
    }

    public void SetChaostone(StandardBattleIngameChaostone.ChaostoneData stone)
    {
        _chaostone.SetChaostoneType1WithoutSprite(stone.ChaostoneModel);
        _chaostone.SetChaostoneImg(stone.Sprite);
        SetPower(stone.ChaostoneValue.Total);
    }

    /// <summary>The enemy has hit its hero.</summary>
    public void Strike() => _struck.Play();

    /// <summary>It grows with the strength of its hero, who waits for the last blow.</summary>
    public void Charge() => Anim.Pose(nameof(Charge));

    public void SetPower(int value) => _power.SetValue(Power = value);
    public void SetEffectBattleSkill() => _isLinkSkill = false;

    public async Task TaskPlayValueGain(StandardBattleIngameChaostone.GainData gain, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        _step = 0;
        _plus.SetValue(0);
        ActionGaining(gain.Stone.CharaPosition);
        await Task.WhenAll(_numAnimator.InOut(token), TaskGainMonitor(gain, token), TaskChaostoneCommit(gain, token));
    }

    public void StangingSkip(bool isFinish)
    {
        _numAnimator.Pose(nameof(PlayKey.Off));
        _struck.Hide();
        if (isFinish) Hide();
    }

    void GainTrigger() => _step++;

    async Task TaskGainMonitor(StandardBattleIngameChaostone.GainData gain, CancellationToken token)
    {
        await Frames.Until(() => _step >= CountStart, token);
        await StagingMoves.Over(_gainCountTime, share => _plus.SetValue((int)((double)gain.Value * share)), token);
        if (!_isLinkSkill) AnswerGain(gain);
    }

    async Task TaskChaostoneCommit(StandardBattleIngameChaostone.GainData gain, CancellationToken token)
    {
        await Frames.Until(() => _step >= Commit, token);
        gain.Stone.ChaostoneValue.Add(gain.Value);
        SetPower(gain.Stone.ChaostoneValue.Total);
        if (_isLinkSkill) AnswerGain(gain);
    }

    void AnswerGain(StandardBattleIngameChaostone.GainData gain)
    {
        ActionSpineGainEffect(gain.Stone.CharaPosition, gain.SkillTarget);
        ActionGained(gain.Stone.CharaPosition, gain.Value);
    }
}
