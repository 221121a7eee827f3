/*
 * Starts and stops music on the view's cross-fading player and can bring back the piece before.
 * SaveBeforeState notes whether the player was stopped and, if there is one, its sheet, cue,
 * parameter and fade offset. A new piece and an undone one both go through Play, which sets up the
 * player in full before it starts the cue. The "off" command merely stops the player and leaves
 * the rest to the inherited undo.
 */
using Pelso.Engine.Sound;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes what the cross-fading player plays; undone, the piece before is back.</summary>
public abstract class AdvCommandCrossFadeBase(AdvScenarioData row) : AdvCommandBase(row)
{
    bool _isStop;
    SoundSheet? _oldAcb;
    string oldCueSheetName = "", oldCueName = "";
    CueParameter oldParameter = new();
    float oldFadeIntOffset;

    protected override void SaveBeforeState()
    {
        // A missing player counts as stopped, because null is not equal to false. BackCommand then
        // takes the branch that stops, and the default values in the other fields are not used.
        _isStop = advView.CrossFadeBgm?.IsStop != false;
        if (advView.CrossFadeBgm is { } bgm)
            (_oldAcb, oldCueSheetName, oldCueName, oldParameter, oldFadeIntOffset) = (bgm.Acb, bgm.CueSheetName, bgm.CueName, bgm.Parameter, bgm.FadeInOffset);
    }

    protected override void BackCommand()
    {
        if (_isStop) advView.CrossFadeBgm?.Stop();
        else Play(_oldAcb, oldCueSheetName, oldCueName, oldParameter, oldFadeIntOffset);
    }

    /// <summary>
    /// Play on the player takes nothing but the cue name, so sheet, parameter and offset have to be
    /// set before it.
    /// </summary>
    protected void Play(SoundSheet? acb, string cueSheetName, string cueName, CueParameter parameter, float fadeInOffset)
    {
        // An undo gets here only if SaveBeforeState found a player that was not stopped.
        var bgm = advView.CrossFadeBgm!;
        bgm.SetSheetName(cueSheetName, CueSheet.BgmPriority);
        bgm.SetParameter(parameter);
        bgm.SetFadeInOffset(fadeInOffset);
        bgm.SetAcb(acb);
        bgm.Play(cueName);
    }
}

public sealed class AdvCommandCrossFadeBgm(AdvScenarioData row) : AdvCommandCrossFadeBase(row)
{
    /// <summary>
    /// The volume defaults to 0.5 here, while AdvCommandBgm defaults to 1.
    /// </summary>
    readonly float volume = row.arg2.Float(.5f), startTimeSeconds = row.arg4.Float();
    readonly float fadeInTime = row.arg5.Float(.2f), fadeOutTime = row.arg6.Float(.2f), fadeIntOffset = row.arg7.Float();

    protected override void DoCommand()
    {
        var sound = MasterData.SoundDatas[label];
        // Arguments are evaluated before the call, so the sheet is added before Play touches the
        // player.
        Play(advView.AddCrossFadeCueSheet(sound.cueSheet, AdvView.IsStreaming(sound)), sound.cueSheet, sound.cueName,
            new(volume, false, startTimeSeconds, fadeInTime, fadeOutTime), fadeIntOffset);
    }
}

public sealed class AdvCommandCrossFadeBgmOff(AdvScenarioData row) : AdvCommandCrossFadeBase(row)
{
    protected override void DoCommand() => advView.CrossFadeBgm?.Stop();
}
