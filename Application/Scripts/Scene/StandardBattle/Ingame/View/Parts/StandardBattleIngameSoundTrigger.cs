namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Sounds for the events of the motion beside it.</summary>
public sealed class StandardBattleIngameSoundTrigger : Component
{
    public void PlaySe(int se) => SoundManager.PlaySe01Common(se);
}
