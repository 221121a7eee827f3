using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes the text that lies over the scene; undone, it reads as before.</summary>
public abstract class AdvMonologueCommand(AdvScenarioData row) : AdvCommandBase(row)
{
    (string Text, float Size, string Alignment, bool IsInUse) _origin;

    protected AdvCtrlMonologue Display => advView.AdvCtrlMonologue;
    protected override AdvPace Pace => AdvPace.Finish;

    protected override void SaveBeforeState() => _origin = (Display.Text, Display.FontSize, Display.GetAlignment(), Display.IsMonologue);

    protected override void BackCommand()
    {
        Display.TextFeedStop();
        Display.Stop();
        Display.On();
        Display.SetAlignment(_origin.Alignment);
        Display.SetFontSize(_origin.Size);
        Display.SetText(_origin.Text);
        Display.IsMonologue = _origin.IsInUse;
    }
}

public sealed class AdvCommandMonologueStart(AdvScenarioData row) : AdvMonologueCommand(row)
{
    protected override void DoCommand() => Display.In(finishCallBack);

    protected override void BackCommand()
    {
        Display.RestText();
        Display.Stop();
        Display.Off();
    }
}

public sealed class AdvCommandMonologueEnd(AdvScenarioData row) : AdvMonologueCommand(row)
{
    protected override void DoCommand()
    {
        Display.RestText();
        Display.Out(finishCallBack);
    }
}

/// <summary>Writes from the line of the fourth column on. The first one on an empty page decides how all are set.</summary>
public sealed class AdvCommandMonologue(AdvScenarioData row) : AdvMonologueCommand(row)
{
    const int DefaultFontSize = 40;

    readonly int _sendLine = Math.Clamp(row.arg4.Int() - 1, 0, AdvCtrlMonologue.LineCount - 1);
    readonly int _fontSize = row.arg7.Int() is > 0 and var size ? size : DefaultFontSize;
    AdvView.CueInfo? _voice;
    bool _auto;

    protected override AdvPace Pace => AdvPace.Hold;

    string Text => ReplacePlayerName(Row.text);
    string ColorCode => Row.arg6.Or("000000");

    protected override void DoCommand()
    {
        if (Row.arg3 == "reset") Display.RestText();
        if (!Display.IsMonologue)
        {
            Display.SetAlignment(Row.arg2.Or("Left"));
            Display.SetFontSize(_fontSize);
        }
        _auto = advView.IsAuto;
        _voice = advView.IsVoiceDL && !advView.IsSpeedUp ? advView.GetCueList(Row.voice).Find(static voice => voice.CueSheet.IsLoaded) : null;
        _voice?.CueSheet.PlayVoice(_voice.Cue, Once(SoundStop), () =>
        {
            if (advView.IsSpeedUp) SoundStop();
        });
        Display.TextFeedStart(Text, _sendLine, ColorCode, finishCallBack);
    }

    protected override void Finished()
    {
        if (_voice == null) WaitClear();
    }

    /// <summary>A line that began in auto mode is spoken to its end.</summary>
    protected override void DoCommandInTapAction()
    {
        ShowAll();
        if (!_auto || _voice == null) SoundStop();
    }

    protected override void NextPreExecCommand() => ShowAll();

    protected override void SoundStop()
    {
        _voice?.CueSheet.ForceStop(_voice.Cue);
        _voice = null;
        WaitClear();
    }

    protected override void BackCommand()
    {
        SoundStop();
        base.BackCommand();
    }

    void ShowAll()
    {
        Display.TextFeedStop();
        Display.TextFeedSkip(Text, _sendLine, ColorCode);
    }
}
