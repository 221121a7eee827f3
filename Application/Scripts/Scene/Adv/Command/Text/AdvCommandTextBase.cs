/*
 * Shows one line of text, with its name box, voices, window shake and log entries, and decides
 * when the story may go on. BeginDoCommand works out names and voices and clears the finish flags
 * Text, Sound and Tween as far as the line needs them; DoCommand then starts the feed, the shake,
 * the mouths and the voices. As each part ends its flag is set, and IsFinished lets the story on
 * once all three are set or speed-up is on. Taps, speed-up and undo cut the same parts short
 * through ShowAll and Settle.
 */
using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>One line, which holds the story until it has been fed, spoken and shaken. Subclasses differ in whose mouth moves.</summary>
public abstract class AdvCommandTextBase(AdvScenarioData row) : AdvCommandBase(row)
{
    /// <summary>What a line waits for beside its text.</summary>
    [Flags]
    public enum WaitType { Tween = 1, Sound = 2 }

    public const int DefaultFontSize = 40;

    readonly string _nameText = row.arg2, _windowShakeParameter = row.arg4, _windowShakeEaseType = row.arg5;
    readonly string _textColorCode = row.arg6.Or("000000"), _voiceLabel = row.voice;
    /// <summary>
    /// A size that is zero or negative gives way to 40.
    /// </summary>
    readonly int _windowType = row.arg3.Int(1), _textFontSize = row.arg7.Int() is > 0 and var size ? size : DefaultFontSize;
    /// <summary>
    /// Filled by AddResearchLog. It stays empty if voices are not downloaded or their sheets fail
    /// the check, and the line then runs as text alone.
    /// </summary>
    protected List<AdvView.CueInfo> _cueList = [];
    string _chrName = "", _chrNameBoxBgColor = "";
    int _soundFinishedCound;
    Action? _tweenFinishCallBack, _lightOrigin;
    Vector3 _positionOrigin, _scaleOrigin, _rotationOrigin;

    protected override AdvPace Pace => AdvPace.Hold;
    /// <summary>
    /// Blanks become no-break spaces, so a line is not wrapped at them. The exchange is one for one
    /// and leaves the length, which paces the mouths, as it was.
    /// </summary>
    protected string Text => ReplacePlayerName(Row.text).Replace(' ', '\u00A0');
    /// <summary>Who gives the line its names when arg2 is blank.</summary>
    protected virtual IEnumerable<string> SpeakerLabels => label.Labels();
    /// <summary>
    /// Worked out afresh at each reading from _cueList, so it tells the truth about Sound only
    /// after AddResearchLog has run.
    /// </summary>
    WaitType WaitFlag => (_windowShakeParameter.IsBlank ? 0 : WaitType.Tween) | (_cueList.Count > 0 ? WaitType.Sound : 0);

    /// <summary>Writes the line into the run's log without showing it.</summary>
    public void AddResearchLog()
    {
        SetUpResearchLogText();
        advView.ResearchLogAddText(Text, _chrName, _chrNameBoxBgColor, _cueList);
    }

    /// <summary>The text has begun to appear, and its voices, if any, to speak.</summary>
    protected abstract void StartTextLipSync();

    protected abstract void TextLipSyncFinished();

    /// <summary>A step back also closes a mouth that is held open.</summary>
    protected virtual void StopTextLipSyncCommandBack() => TextLipSyncFinished();

    /// <param name="index">of the voice, which is that of its speaker</param>
    protected abstract void PlayVoice(int index, Action soundFinishCallBack, Action soundUpdateCallBack);

    protected abstract void ForceStopVoice(int index);

    protected override void SaveBeforeState()
    {
        // Kept because a shake that is cut short would leave the window out of place; Settle sets
        // these values again.
        var window = TextBox.GetWindowTransform();
        (_positionOrigin, _scaleOrigin, _rotationOrigin) = (window.LocalPosition, window.LocalScale, window.LocalAngles);
        WindowSaveBeforeState();
        _lightOrigin = advView.KeepLight();
    }

    protected override void BeginDoCommand()
    {
        // Has to come first: it fills _cueList, from which WaitFlag below learns whether there is
        // a voice to wait for.
        AddResearchLog();
        (_soundFinishedCound, _tweenFinishCallBack) = (0, Finishing(FinishFlag.Tween));
        FinishFlagAllOn();
        // A line with two voices and a blank arg4 clears Text and Sound. Tween stays set, as there
        // is no shake that could ever set it.
        FinishFlagOff(FinishFlag.Text | (WaitFlag.HasFlag(WaitType.Tween) ? FinishFlag.Tween : 0) | (WaitFlag.HasFlag(WaitType.Sound) ? FinishFlag.Sound : 0));
    }

    protected override void DoCommand()
    {
        advView.AddTextLog(Seq, _chrName, _chrNameBoxBgColor, Text, _cueList);
        TextBox.Clear();
        TextBox.ChangeWindow(_windowType);
        TextBox.SetCharaName(_chrName, _chrNameBoxBgColor);
        TextBox.SetFontSize(_textFontSize);
        TextBox.TextFeed(Text, _textColorCode, finishCallBack);
        if (WaitFlag.HasFlag(WaitType.Tween)) TextBox.Tween("ShakePosition", _windowShakeParameter, _windowShakeEaseType, _tweenFinishCallBack);
        // Comes before the voices, because the subclasses gather here the speakers that PlayVoice
        // looks up by index.
        StartTextLipSync();
        advView.IsVoicePlay = WaitFlag.HasFlag(WaitType.Sound);
        for (var i = 0; i < _cueList.Count; i++) PlayVoice(i, IsSoundFinished, WatchVoice);
        (advView.MonitorTextCommandFinish, advView.TextLipSyncFinish) = (IsFinished, TextLipSyncFinished);
    }

    protected override void Finished()
    {
        // Sets the Text flag, without which the check after it could not succeed.
        ShowAll();
        IsFinished();
    }

    protected override void IsFinished()
    {
        // The joined flags have to be set together; speed-up waits for none of them.
        if (advView.IsSpeedUp || FinishFlagType.HasFlag(FinishFlag.Text | FinishFlag.Sound | FinishFlag.Tween)) WaitClear();
    }

    /// <summary>The first tap completes the text; the next cuts voice and shake short and goes on.</summary>
    protected override void DoCommandInTapAction()
    {
        // The tap that completes the text does not ask whether the line is over, so the reader can
        // still read it.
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
        // Completes the text and puts the window back, so that the next command does not start
        // from a half-written or shaken box.
        if (!FinishFlagType.HasFlag(FinishFlag.Text)) ShowAll();
        Settle();
    }

    protected override void SoundStop()
    {
        // The flag is set from the start for a line without voices, and after the voices have
        // ended, so repeated calls do nothing.
        if (FinishFlagType.HasFlag(FinishFlag.Sound)) return;
        SoundForceStop();
        Silent();
    }

    protected override void BackCommand()
    {
        // Shake, voice, feed and mouths are stopped before the window is restored, so that none of
        // them writes to it afterwards. Both log entries go as well: one came from BeginDoCommand,
        // the other from DoCommand.
        Settle();
        TextBox.TextFeedStop();
        StopTextLipSyncCommandBack();
        advView.RemoveTextLog();
        advView.RemoveResearchLog();
        WindowRestoreBeforeState();
        _lightOrigin?.Invoke();
    }

    protected override bool BackCommandWait() => true;

    void SetUpResearchLogText()
    {
        // Names written in arg2 win over those of the speakers' labels.
        SetNameBoxInfoString(_nameText.IsBlank ? [.. SpeakerLabels] : _nameText.Labels());
        _cueList = advView.IsVoiceDL && advView.GetCueList(_voiceLabel) is var cues && AdvView.CheckCueSheetList(cues) ? cues : [];
    }

    void SetNameBoxInfoString(string[] names) => (_chrName, _chrNameBoxBgColor) = MasterData.Tables.Speaker(names, advView.Player);

    void IsSoundFinished()
    {
        // Voices start together and end in any order. With three of them the first two ends just
        // raise the count, and the third reports silence.
        if (++_soundFinishedCound == _cueList.Count) Silent();
    }

    /// <summary>
    /// Handed to each voice as its update callback, so speed-up or a voice from the backlog
    /// silences the line while it is still speaking.
    /// </summary>
    void WatchVoice()
    {
        if (advView.IsSpeedUp || advView.IsLogVoice) SoundStop();
    }

    void SoundForceStop()
    {
        for (var i = 0; i < _cueList.Count; i++) ForceStopVoice(i);
    }

    void ShowAll()
    {
        // The feed is stopped first, or it would go on writing over the full text.
        TextBox.TextFeedStop();
        TextBox.SetText(Text, _textColorCode);
        TextBox.EnableCngtxt(true);
        FinishFlagOn(FinishFlag.Text);
    }

    void Settle()
    {
        if (WaitFlag.HasFlag(WaitType.Tween))
        {
            // The shake must be stopped before the transform is set, or it would move the window
            // again.
            TextBox.StopWindowTweenPlayer();
            TextBox.SetWindowPosition(_positionOrigin);
            TextBox.SetWindowScale(_scaleOrigin);
            TextBox.SetWindowRotation(_rotationOrigin);
        }
        SoundStop();
    }

    void Silent()
    {
        advView.IsVoicePlay = false;
        // Set before the check, since the voice may have been the last thing the line waited for.
        FinishFlagOn(FinishFlag.Sound);
        IsFinished();
    }
}
