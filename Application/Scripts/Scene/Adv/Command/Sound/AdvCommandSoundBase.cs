/*
 * Plays and stops music and sound effects by script row. Init looks the label up in the sound
 * table and fills CueName and CueSheet, on which the other methods depend. The "on" commands build
 * their parameter from the row's columns and pass it to Play; undone, they force the cue to stop.
 * The "off" commands keep the parameter of the playing cue before they stop it, so that undoing
 * can play it again.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>A command on the cue that arg1 names in the table of sounds.</summary>
public abstract class AdvCommandSoundBase(AdvScenarioData row, bool isMusic) : AdvCommandBase(row)
{
    protected CueSheet CueSheet { get; private set; } = null!;
    protected string CueName { get; private set; } = "";

    protected override bool Init()
    {
        // An unknown label ends Init with false while CueSheet is still null, so Play, DoCommand
        // and BackCommand rely on Init having returned true.
        if (!MasterData.SoundDatas.TryGetValue(label, out var sound)) return false;
        var streaming = AdvView.IsStreaming(sound);
        (CueName, CueSheet) =
            (sound.cueName, isMusic ? advView.AddCueSheetBgm(sound.cueSheet, streaming) : advView.AddCueSheetSe(sound.cueSheet, streaming, true));
        return true;
    }

    /// <summary>Speed-up cuts an effect short, and music only if the story waits for it.</summary>
    protected void Play(CueParameter parameter)
    {
        // Read once, so that the player and Hurry report to the same callback.
        var finish = finishCallBack;
        CueSheet.SetParameter(parameter);
        if (isMusic) CueSheet.PlayBgm(CueName, finish, commandWait ? Hurry : null);
        else CueSheet.PlaySe(CueName, finish, Hurry);

        // Does nothing until speed-up is on; then it stops the cue and reports the end itself.
        void Hurry()
        {
            if (!advView.IsSpeedUp) return;
            CueSheet.Stop(CueName);
            finish?.Invoke();
        }
    }
}

/// <summary>arg2 the volume, arg3 "On" loops an effect, arg4 where it starts, arg5 and arg6 its fades.</summary>
public abstract class AdvCommandSoundOnBase(AdvScenarioData row, bool isMusic, float fade) : AdvCommandSoundBase(row, isMusic)
{
    /// <summary>
    /// Music never gets the loop flag, whatever arg3 holds. The fade of the subclass counts where
    /// arg5 or arg6 gives none.
    /// </summary>
    readonly CueParameter _parameter =
        new(row.arg2.LenientFloat(1), !isMusic && row.arg3 == "On", row.arg4.LenientFloat(), row.arg5.Float(fade), row.arg6.Float(fade));

    protected override AdvPace Pace => AdvPace.OnWait;

    protected override void DoCommand() => Play(_parameter);

    protected override void BackCommand() => CueSheet.ForceStop(CueName);
}

public abstract class AdvCommanSoundOffBase(AdvScenarioData row, bool isMusic) : AdvCommandSoundBase(row, isMusic)
{
    /// <summary>
    /// Null if the cue was not playing when the command came; undoing then leaves it silent.
    /// </summary>
    CueParameter? _origin;

    protected override void SaveBeforeState() => _origin = CueSheet.Playing(CueName);

    protected override void DoCommand() => CueSheet.Stop(CueName);

    protected override void BackCommand()
    {
        if (_origin != null) Play(_origin);
    }
}

/// <summary>
/// Without arg5 and arg6 an effect starts and ends with a fade of 0.
/// </summary>
public sealed class AdvCommandSe(AdvScenarioData row) : AdvCommandSoundOnBase(row, false, 0);

public sealed class AdvCommandSeOff(AdvScenarioData row) : AdvCommanSoundOffBase(row, false);

/// <summary>
/// Without arg5 and arg6 music fades over 0.2.
/// </summary>
public sealed class AdvCommandBgm(AdvScenarioData row) : AdvCommandSoundOnBase(row, true, .2f);

public sealed class AdvCommandBgmOff(AdvScenarioData row) : AdvCommanSoundOffBase(row, true);
