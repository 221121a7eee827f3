/*
 * Fills one backlog entry and replays its voices. SetAdvLogData sets the texts and colours,
 * SetCueSheet the cues, and AddListenerVoice connects the button. A click silences other speakers,
 * switches the icon and starts all cues together; the icon goes back once each cue has reported
 * its end, or when VoiceStop is called.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>One line or answer in the backlog, with a button that says it again.</summary>
public sealed class AdvLog : AdvItemBase
{
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] Text _charaName = null!, _logText = null!;
    [Field] SceneObject _namePlate = null!;
    [Field] OskorButton _voice = null!;
    [Field] AdvAnimator _voiceAnime = null!;
    IReadOnlyList<AdvView.CueInfo> _cueList = [];
    Action<AdvLog>? _voicePlayAction;
    int _soundFinishedCound;

    public bool IsVoicePlaying { get; private set; }

    public void SetAdvLogData(AdvLogData data)
    {
        SetCharaText(data.CharaName);
        SetLogText(data.Text);
        if (data.IsChoice) SetChoiceLog();
        else SetCharaNameColor(data.NameColor);
    }

    public void SetCueSheet(IReadOnlyList<AdvView.CueInfo> cueList)
    {
        _cueList = cueList;
        SetVoiceIconActive(cueList.Count > 0 && AdvView.CheckCueSheetList(cueList));
    }

    /// <param name="beforeVoice">silences whatever else speaks</param>
    public void AddListenerVoice(Action<AdvLog> beforeVoice)
    {
        _voicePlayAction = beforeVoice;
        // Call it once per entry: a second call would add the handler again, and one click would
        // start the voices twice.
        _voice.Clicked += VoiceStart;
    }

    public void VoiceStop()
    {
        // The story may be speaking the same cue by now.
        if (IsVoicePlaying) SoundForceStop();
        // Sets the icon even if nothing was playing, which also clears IsVoicePlaying.
        VoiceIcon(false);
    }

    void SetChoiceLog() => _colorSetController.SetApplyingColorSetName("Choice");

    void SetCharaNameColor(string nameColor) => _colorSetController.SetApplyingColorSetName(nameColor.Or(AdvTables.MobPlate));

    void SetCharaText(string charaName)
    {
        _charaName.Value = charaName;
        _namePlate.SetActive(charaName.Length > 0);
    }

    void SetLogText(string text) => _logText.Value = text;

    void SetVoiceIconActive(bool isShown) => _voice.Object.SetActive(isShown);

    void VoiceStart()
    {
        // Runs before the icon is switched on, so that if it stops this entry too, the new
        // playback is still marked as playing.
        _voicePlayAction?.Invoke(this);
        VoiceIcon(true);
        SoundStart();
    }

    /// <summary>
    /// Sets the flag and picks the state in one step. No callback is passed, so AdvAnimator lets
    /// the next state replace a running loop.
    /// </summary>
    void VoiceIcon(bool isPlaying) => _voiceAnime.Play((IsVoicePlaying = isPlaying) ? "On_Loop" : "On");

    void SoundStart()
    {
        // Reset before the first cue starts, so that ends from an earlier playback are not
        // counted.
        _soundFinishedCound = 0;
        foreach (var voice in _cueList) voice.CueSheet.PlayVoice(voice.Cue, IsSoundFinished);
    }

    void SoundForceStop()
    {
        foreach (var voice in _cueList) voice.CueSheet.ForceStop(voice.Cue);
    }

    void IsSoundFinished()
    {
        // With two cues the first end only raises the count to 1, and the second switches the icon
        // back.
        if (++_soundFinishedCound == _cueList.Count) VoiceIcon(false);
    }
}
