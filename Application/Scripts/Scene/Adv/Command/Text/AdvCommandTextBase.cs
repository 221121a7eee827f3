using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>
/// One line, which holds the story until it has been fed, spoken and shaken. arg1 names who speaks, arg2 other names to show, arg3 the window,
/// arg4 and arg5 its shake, arg6 the colour and arg7 the size. Subclasses differ in whose mouth moves.
/// </summary>
public abstract class AdvCommandTextBase(AdvScenarioData row) : AdvCommandBase(row)
{
    const int DefaultFontSize = 40;
    const FinishFlag Everything = FinishFlag.Text | FinishFlag.Sound | FinishFlag.Tween;

    readonly int _windowType = row.arg3.Int(1), _textFontSize = row.arg7.Int() is > 0 and var size ? size : DefaultFontSize;
    readonly string _textColorCode = row.arg6.Or("000000");
    List<AdvView.CueInfo> _cueList = [];

    protected override AdvPace Pace => AdvPace.Hold;
    protected string Text => ReplacePlayerName(Row.text).Replace(' ', '\u00A0');
    protected int VoiceCount => _cueList.Count;
    /// <summary>Who gives the line its names when arg2 is blank.</summary>
    protected virtual IEnumerable<string> SpeakerLabels => label.Labels();
    AdvTextBoxBase Box => advView.TextBox;
    (string Name, string Plate) Speaker => MasterData.Tables.Speaker(Row.arg2.IsBlank ? [.. SpeakerLabels] : Row.arg2.Labels(), advView.Player);

    /// <summary>Writes the line into the run's log without showing it.</summary>
    public void AddResearchLog() => advView.ResearchLogAddText(Text, Speaker.Name, Speaker.Plate, Voices());

    /// <summary>The text has begun to appear, and its voices, if any, to speak.</summary>
    protected abstract void StartTextLipSync();

    protected abstract void StopTextLipSync(bool isBack);

    /// <param name="index">of the voice, which is that of its speaker</param>
    protected virtual void VoiceStarted(int index, CueSheet cueSheet) { }

    protected virtual void VoiceEnded(int index) { }

    protected override void SaveBeforeState() => WindowSaveBeforeState();

    protected override void DoCommand()
    {
        var ((name, plate), isShaken) = (Speaker, !Row.arg4.IsBlank);
        _cueList = Voices();
        FinishFlagAllOn();
        FinishFlagOff(FinishFlag.Text | (isShaken ? FinishFlag.Tween : 0) | (VoiceCount > 0 ? FinishFlag.Sound : 0));
        advView.AdvLogContent.AddTextLog(new(name, plate, Text, false), _cueList);
        advView.ResearchLogAddText(Text, name, plate, _cueList);
        Box.State = new(_windowType, name, plate, _textFontSize, "");
        Box.TextFeed(Text, _textColorCode, finishCallBack!);
        if (isShaken) Box.Tween("ShakePosition", Row.arg4, Row.arg5, Once(() => Finish(FinishFlag.Tween)));
        StartTextLipSync();
        Speak();
        (advView.MonitorTextCommandFinish, advView.TextLipSyncFinish) = (() => Finish(0), () => StopTextLipSync(false));
    }

    protected override void Finished()
    {
        Box.EnableCngtxt(true);
        Finish(FinishFlag.Text);
    }

    /// <summary>The first tap completes the text; the next cuts voice and shake short and goes on.</summary>
    protected override void DoCommandInTapAction()
    {
        if (!FinishFlagType.HasFlag(FinishFlag.Text)) ShowAll();
        else
        {
            Settle();
            NextFrameCommand();
        }
    }

    /// <summary>Speed-up leaves a line before it has ended.</summary>
    protected override void NextPreExecCommand()
    {
        if (!FinishFlagType.HasFlag(FinishFlag.Text)) ShowAll();
        Settle();
    }

    protected override void SoundStop()
    {
        if (FinishFlagType.HasFlag(FinishFlag.Sound)) return;
        foreach (var (i, voice) in _cueList.Index())
        {
            voice.CueSheet.ForceStop(voice.Cue);
            VoiceEnded(i);
        }
        Silent();
    }

    protected override void BackCommand()
    {
        Settle();
        Box.TextFeedStop();
        StopTextLipSync(true);
        advView.RemoveTextLog();
        advView.RemoveResearchLog();
        WindowRestoreBeforeState();
    }

    protected override bool BackCommandWait() => true;

    List<AdvView.CueInfo> Voices() => advView.IsVoiceDL && advView.GetCueList(Row.voice) is var cues && AdvView.CheckCueSheetList(cues) ? cues : [];

    void Speak()
    {
        var speaking = VoiceCount;
        advView.IsVoicePlay = speaking > 0;
        foreach (var (i, voice) in _cueList.Index())
        {
            voice.CueSheet.PlayVoice(voice.Cue, () =>
            {
                VoiceEnded(i);
                if (--speaking == 0) Silent();
            }, () =>
            {
                if (advView.IsSpeedUp) SoundStop();
            });
            VoiceStarted(i, voice.CueSheet);
        }
    }

    void ShowAll()
    {
        Box.TextFeedStop();
        Box.SetText(Text, _textColorCode);
        Box.EnableCngtxt(true);
        FinishFlagOn(FinishFlag.Text);
    }

    void Settle()
    {
        if (!Row.arg4.IsBlank) Box.StopWindowTweenPlayer();
        SoundStop();
    }

    void Silent()
    {
        advView.IsVoicePlay = false;
        Finish(FinishFlag.Sound);
    }

    void Finish(FinishFlag ended)
    {
        FinishFlagOn(ended);
        if (advView.IsSpeedUp || FinishFlagType.HasFlag(Everything)) WaitClear();
    }
}
