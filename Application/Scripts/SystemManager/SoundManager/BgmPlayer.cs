/*
 * Extends the base player with a check of the cue now set, and ticks its watched sounds on every
 * update.
 */
namespace Pelso.SystemManager;

public sealed class BgmPlayer : PlayerBase
{
    public bool IsMatchCue(string cueSheet, string cueName) => AtomSource.CueSheet == cueSheet && AtomSource.CueName == cueName;

    /// <summary>Lets the same music start anew.</summary>
    public void CueNameReset() => SetCue("", "");

    protected override void OnUpdate() => Tick();
}
