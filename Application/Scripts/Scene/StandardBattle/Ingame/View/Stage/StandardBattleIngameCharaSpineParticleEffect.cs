/*
 * Replays its particles by switching the object off and on, and keeps them level with a bone
 * sideways as long as one is set.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Sparks that rise around a hero whose stone has gained. They hide by themselves.</summary>
public sealed class StandardBattleIngameCharaSpineParticleEffect : Component
{
    const int OverFighters = 10;

    [Field] SkillTarget _skillTarget;
    [Field] Particles _particleSystem = null!;

    Func<float>? _bone;

    public SkillTarget SkillTarget => _skillTarget;

    /// <summary>
    /// Null ends the following and leaves the sparks at their last X.
    /// </summary>
    public void SetTraceBone(Func<float>? bone) => _bone = bone;

    public void Play()
    {
        _particleSystem.SortingOrder = OverFighters;
        // Off first, or a second play while still active would change nothing.
        Object.SetActive(false);
        Object.SetActive(true);
    }

    protected override void OnLateUpdate()
    {
        // Only X follows the bone; Y and Z stay as placed.
        if (_bone != null) Transform.LocalPosition = Transform.LocalPosition with { X = _bone() };
    }
}
