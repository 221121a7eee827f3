/*
 * Writes text over the whole scene on one shared display. One command brings the display in,
 * others write lines on it, and a last one empties it and takes it out. Before each of them the
 * base class keeps the text, size, alignment and in-use mark of the display, and its undo puts
 * them back. A written line ends when its text is complete and _voice is null, which stands for
 * silence.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes the text that lies over the scene; undone, it reads as before.</summary>
public abstract class AdvMonologueCommand(AdvScenarioData row) : AdvCommandBase(row)
{
    string _textOrigin = "", _alignmentOrigin = "";
    float _fontSizeOrigin;
    bool _wasInUse;

    protected AdvCtrlMonologue Display => advView.AdvCtrlMonologue;
    protected override AdvPace Pace => AdvPace.Finish;

    protected override void SaveBeforeState() =>
        (_textOrigin, _fontSizeOrigin, _alignmentOrigin, _wasInUse) = (Display.Text, Display.FontSize, Display.GetAlignment(), Display.IsMonologue);

    protected override void BackCommand()
    {
        // Feed and motion are stopped first, so that neither can change the page after the old
        // text is back.
        Display.TextFeedStop();
        Display.Stop();
        Display.On();
        Display.SetAlignment(_alignmentOrigin);
        Display.SetFontSize(_fontSizeOrigin);
        Display.SetText(_textOrigin);
        Display.IsMonologue = _wasInUse;
    }
}

public sealed class AdvCommandMonologueStart(AdvScenarioData row) : AdvMonologueCommand(row)
{
    protected override void DoCommand() => Display.In(finishCallBack);

    /// <summary>
    /// Does not call the base: before this command there was no page to return to, so it is emptied
    /// and hidden.
    /// </summary>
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
        // The page is emptied before it leaves; the inherited undo brings back the text that was
        // kept.
        Display.RestText();
        Display.Out(finishCallBack);
    }
}

/// <summary>Writes from the line of the fourth column on. The first one on an empty page decides how all are set.</summary>
public sealed class AdvCommandMonologue(AdvScenarioData row) : AdvMonologueCommand(row)
{
    readonly string _alignment = row.arg2.Or("Left"), _resetFrag = row.arg3, _colorCode = row.arg6.Or("000000"), _voiceLabel = row.voice;
    /// <summary>
    /// Script lines count from 1 and the display's from 0: "3" gives 2. A zero gives -1, which is
    /// raised to 0, and numbers past the page end on its last line.
    /// </summary>
    readonly int _sendLine = Math.Clamp(row.arg4.Int() - 1, 0, AdvCtrlMonologue.LineCount - 1);
    readonly int _fontSize = row.arg7.Int() is > 0 and var size ? size : AdvCommandTextBase.DefaultFontSize;
    /// <summary>
    /// Null while nothing speaks, be it that there was no voice or that it has ended. IsFinished
    /// relies on this instead of a Sound flag.
    /// </summary>
    AdvView.CueInfo? _voice;
    bool _auto;

    protected override AdvPace Pace => AdvPace.Hold;

    string Text => ReplacePlayerName(Row.text);

    protected override void DoCommand()
    {
        if (_resetFrag == "reset") Display.RestText();
        // On a page in use, arg2 and arg7 of later lines are ignored, so the page keeps one
        // alignment and one size.
        if (!Display.IsMonologue)
        {
            Display.SetAlignment(_alignment);
            Display.SetFontSize(_fontSize);
        }
        FinishFlagOff(FinishFlag.Text);
        _auto = advView.IsAuto;
        // Takes the first voice whose sheet is loaded, and none during speed-up.
        _voice = advView.IsVoiceDL && !advView.IsSpeedUp ? advView.GetCueList(_voiceLabel).Find(static voice => voice.CueSheet.IsLoaded) : null;
        _voice?.CueSheet.PlayVoice(_voice.Cue, Once(SoundStop), () =>
        {
            if (advView.IsSpeedUp || advView.IsLogVoice) SoundStop();
        });
        Display.TextFeedStart(Text, _sendLine, _colorCode, finishCallBack);
    }

    protected override void Finished()
    {
        FinishFlagOn(FinishFlag.Text);
        IsFinished();
    }

    protected override void IsFinished()
    {
        // Called from the end of the text and from the end of the voice; whichever comes last lets
        // the story on.
        if (_voice == null && FinishFlagType.HasFlag(FinishFlag.Text)) WaitClear();
    }

    /// <summary>A line that began in auto mode is spoken to its end.</summary>
    protected override void DoCommandInTapAction()
    {
        ShowAll();
        // Outside auto mode one tap both completes the text and ends the line, since SoundStop
        // clears the voice and checks again. In auto mode the voice plays on, and its end makes
        // that check.
        if (!_auto || _voice == null) SoundStop();
    }

    /// <summary>
    /// Leaves the voice alone; during speed-up the voice's own update callback stops it.
    /// </summary>
    protected override void NextPreExecCommand() => ShowAll();

    /// <summary>
    /// Also works without a voice: it then does no more than check whether the line is over.
    /// </summary>
    protected override void SoundStop()
    {
        _voice?.CueSheet.ForceStop(_voice.Cue);
        _voice = null;
        IsFinished();
    }

    protected override void BackCommand()
    {
        SoundStop();
        base.BackCommand();
    }

    void ShowAll()
    {
        Display.TextFeedStop();
        // Writes from the same line as the feed did, so the full text lands where the feed began.
        Display.TextFeedSkip(Text, _sendLine, _colorCode);
        FinishFlagOn(FinishFlag.Text);
    }
}
