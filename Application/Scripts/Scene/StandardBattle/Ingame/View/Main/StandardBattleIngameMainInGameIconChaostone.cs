using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>One stone of the row with its power. A gain is counted up above it, then drops into the power.</summary>
public sealed class StandardBattleIngameMainInGameIconChaostone : StandardBattleIngameAnimationBase
{
    const int CountStart = 1, CountEnd = 2, Commit = 3;

    [Field] ChaostoneIcon01View _chaostone = null!;
    [Field] StandardBattleIngameSpriteNum02 _power = null!;
    [Field] StandardBattleIngameSpriteNum03 _plus = null!;

    /// <summary>The three events of its motion: the count starts, it ends, the gain is added.</summary>
    [Field] Animator _numAnimator = null!;

    int _step;

    public Action<CharaPosition, SkillTarget> ActionSpineGainEffect { get; set; } = null!;

    /// <summary>The hero answers a link's gain when it is added, a skill's as soon as it has been counted.</summary>
    public bool IsLinkSkill { get; set; } = true;

    /// <summary>As it is shown.</summary>
    public int Power
    {
        get;
        private set => _power.SetValue(field = value);
    }

    public void SetChaostone(StandardBattleIngameChaostone.ChaostoneData stone)
    {
        _chaostone.SetChaostoneType1WithoutSprite((CAttributeType)stone.ChaostoneModel.AttributeType);
        _chaostone.SetChaostoneImg(stone.Sprite);
        Power = stone.ChaostoneValue.Total;
    }

    public async Task TaskPlayValueGain(StandardBattleIngameChaostone.GainData gain, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        var events = _numAnimator.Clips.First(static clip => clip.Name == nameof(PlayKey.InOut)).Events;
        _step = 0;
        _plus.SetValue(0);
        _numAnimator.Pose(nameof(PlayKey.InOut));
        await Frames.Until(() => _step >= CountStart, token);
        await StagingMoves.Over(events[CountEnd - 1].Time - events[CountStart - 1].Time, share => _plus.SetValue((int)((double)gain.Value * share)), token);
        if (!IsLinkSkill) ActionSpineGainEffect(gain.Stone.CharaPosition, gain.SkillTarget);
        await Frames.Until(() => _step >= Commit, token);
        gain.Stone.ChaostoneValue.Add(gain.Value);
        Power = gain.Stone.ChaostoneValue.Total;
        if (IsLinkSkill) ActionSpineGainEffect(gain.Stone.CharaPosition, gain.SkillTarget);
        await _numAnimator.WaitCurrentAnimation(token);
    }

    public void StangingSkip(int finalPower)
    {
        Power = finalPower;
        _numAnimator.Pose(nameof(PlayKey.Off));
    }

    protected override void OnCreated() => _numAnimator.GetComponent<StandardBattleIngameActionTrigger>()!.ActionTrigger = () => _step++;
}
