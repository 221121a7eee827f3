/*
 * Plays its own sound when enabled, unless _onEnable is off, and any sound id it is called with.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchEffectSoundTrigger : Component
{
    [Field] int _soundId;
    [Field] bool _onEnable = true;

    public void PlaySound() => PlaySoundSpecify(_soundId);
    public void PlaySoundSpecify(int soundId) => ResearchCommon.PlaySE(soundId);

    protected override void OnEnabled()
    {
        if (_onEnable) PlaySound();
    }
}
