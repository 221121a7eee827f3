using Pelso.Engine.Sound;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>The players of a script's sounds. Sheets that the view has registered end with the script.</summary>
public sealed partial class AdvView
{
    public sealed record CueInfo(string Cue, CueSheet CueSheet);

    /// <summary>One for each of the voices that may speak at once.</summary>
    [Field] CueSheet[] voiceCueSheet = [];
    [Field] SceneObject parentVoiceData = null!;
    readonly Dictionary<string, CueSheet> _cueSheetList = [];
    readonly Dictionary<string, SceneObject> _voiceCueDataList = [];
    readonly List<string> _signupCueSheetList = [];

    public float BgmVolumeMagnification { get; private set; } = 1;
    public float SeVolumeMagnification { get; private set; } = 1;
    public float VoiceVolumeMagnification { get; private set; } = 1;
    public CrossFadeCueSheet? CrossFadeBgm { get; private set; }

    public static bool IsStreaming(AdvSoundData sound) => !"false".Equals(sound.streaming, StringComparison.OrdinalIgnoreCase);

    public CueSheet AddCueSheetSe(string cueSheetName, bool streaming, bool addSingUpList) =>
        AddCueSheet(CueSheet.Se, cueSheetName, streaming, CueSheet.SePriority, addSingUpList);

    public CueSheet AddCueSheetBgm(string cueSheetName, bool streaming) => AddCueSheet(CueSheet.Bgm, cueSheetName, streaming, CueSheet.BgmPriority, true);

    /// <param name="cueSheetNum">which of the voices that speak at once; the slot forgets its last sheet</param>
    public CueSheet AddCueSheetVoice(string cueSheetName, bool streaming, int cueSheetNum)
    {
        var slot = voiceCueSheet[cueSheetNum < voiceCueSheet.Length ? cueSheetNum : 0];
        slot.Init(cueSheetName);
        slot.SetAcb(Register(cueSheetName, streaming, true));
        return slot;
    }

    public SoundSheet? AddCrossFadeCueSheet(string cueSheetName, bool streaming)
    {
        CrossFadeBgm ??= new SceneObject("CrossFadeBGM", ParentSound.Transform).Add<CrossFadeCueSheet>();
        return Register(cueSheetName, streaming, true);
    }

    /// <summary>What holds the cues of a sheet of voices, whichever slot speaks them.</summary>
    public SceneObject GetCueParent(string cueSheetName) =>
        _voiceCueDataList.TryGetValue(cueSheetName, out var holder) ? holder : _voiceCueDataList[cueSheetName] = new(cueSheetName, parentVoiceData.Transform);

    /// <summary>The voices of a line; a label that the script lacks still takes its slot.</summary>
    public List<CueInfo> GetCueList(string voiceLabel) =>
    [
        .. from entry in voiceLabel.Split(',').Index()
           let sound = MasterData.SoundDatas.GetValueOrDefault(entry.Item)
           where sound != null
           select new CueInfo(sound.cueName, AddCueSheetVoice(sound.cueSheet, IsStreaming(sound), entry.Index)),
    ];

    public static bool CheckCueSheetList(IEnumerable<CueInfo> cueList) => cueList.All(static voice => voice.CueSheet.IsLoaded);

    public void AllStop()
    {
        foreach (var player in _cueSheetList.Values.Concat(voiceCueSheet)) player.AllStop();
        CrossFadeBgm?.Stop();
    }

    /// <summary>Silences the line that is being spoken.</summary>
    public void SoundStop() => _currentCommand?.OutSoundStop();

    public void RemoveSignUpCueSheets()
    {
        _signupCueSheetList.ForEach(SoundSheets.Remove);
        _signupCueSheetList.Clear();
    }

    CueSheet AddCueSheet(string soundType, string cueSheetName, bool streaming, int priority, bool addSingUpList)
    {
        if (!_cueSheetList.TryGetValue(cueSheetName, out var player))
        {
            _cueSheetList[cueSheetName] = player = new SceneObject(cueSheetName, ParentSound.Transform).Add<CueSheet>();
            player.Init(soundType, cueSheetName, priority);
        }
        player.SetAcb(Register(cueSheetName, streaming, addSingUpList));
        return player;
    }

    SoundSheet? Register(string cueSheetName, bool streaming, bool addSingUpList)
    {
        var name = SoundManager.IsStorageLoad() ? SoundManager.GetStoragePath(cueSheetName) : cueSheetName;
        if (SoundSheets.Find(name) is { } known) return known;
        var sheet = SoundSheets.Add(name, name + ".acb", streaming ? name + ".awb" : "");
        if (sheet != null && addSingUpList) _signupCueSheetList.Add(name);
        return sheet;
    }

    void ReleaseCueSheets()
    {
        foreach (var slot in voiceCueSheet) slot.Release();
        foreach (var holder in _cueSheetList.Values.Select(static player => player.Object).Concat(_voiceCueDataList.Values)) holder.Destroy();
        _cueSheetList.Clear();
        _voiceCueDataList.Clear();
        CrossFadeBgm?.ResetCueName();
    }
}
