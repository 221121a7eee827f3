using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>One line or answer in the backlog, with a button that says it again.</summary>
public sealed class AdvLog : Component
{
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] Text _charaName = null!, _logText = null!;
    [Field] SceneObject _namePlate = null!;
    [Field] OskorButton _voice = null!;
    [Field] AdvAnimator _voiceAnime = null!;
    IReadOnlyList<AdvView.CueInfo> _cueList = [];

    /// <param name="beforeVoice">silences whatever else speaks</param>
    public void Init(AdvLogData data, IReadOnlyList<AdvView.CueInfo> cueList, Action<AdvLog> beforeVoice)
    {
        (_charaName.Value, _logText.Value, _cueList) = (data.CharaName, data.Text, cueList);
        _namePlate.SetActive(data.CharaName.Length > 0);
        _colorSetController.SetApplyingColorSetName(data.IsChoice ? "Choice" : data.NameColor.Or(AdvTables.MobPlate));
        _voice.Object.SetActive(cueList.Count > 0 && AdvView.CheckCueSheetList(cueList));
        _voice.Clicked += () =>
        {
            beforeVoice(this);
            VoiceStart();
        };
    }

    public void VoiceStop()
    {
        _voiceAnime.Play("On");
        foreach (var voice in _cueList) voice.CueSheet.ForceStop(voice.Cue);
    }

    void VoiceStart()
    {
        var speaking = _cueList.Count;
        _voiceAnime.Play("On_Loop");
        foreach (var voice in _cueList)
            voice.CueSheet.PlayVoice(voice.Cue, () =>
            {
                if (--speaking == 0) _voiceAnime.Play("On");
            });
    }
}
