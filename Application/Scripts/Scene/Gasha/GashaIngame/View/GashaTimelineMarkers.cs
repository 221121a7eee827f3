/*
 * Turns calls from timeline markers into sounds by number, and passes the tap signal on to the
 * controller found above it in the object tree.
 */
namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>What the markers of a draw's timelines call. It stands beside each director, since markers reach no further.</summary>
public sealed class GashaTimelineMarkers : Component
{
    GashaTimelineController Controller => Object.GetComponentInParent<GashaTimelineController>()!;

    public void TapWaitSignal() => Controller.TapWaitSignal();
    public void ParticleSE() => SoundManager.PlaySe01Common(74);
    public void PhoneMoveSE() => SoundManager.PlaySe01Common(75);
    public void SpeechBubbleSE() => SoundManager.PlaySe01Common(76);
    public void DoorOpenSE() => SoundManager.PlaySe01Common(77);
    /// <summary>
    /// Reads the rarity at the moment of the call; the controller sets it before it plays the
    /// card's timelines. SR gives 78, anything else, such as R, gives 86.
    /// </summary>
    public void Rare3SE() => SoundManager.PlaySe01Common(Controller.Rarity == CCardRarity.SR ? 78 : 86);
    public void Rare4SE() => SoundManager.PlaySe01Common(79);
    public void Rare4MoveSE() => SoundManager.PlaySe01Common(80);
    public void DoorBellSE() => SoundManager.PlaySe01Common(81);
    public void VibrationSE() => SoundManager.PlaySe01Common(87);
}
