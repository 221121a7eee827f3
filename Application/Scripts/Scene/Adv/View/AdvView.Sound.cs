using Pelso.Engine.Sound;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>The players of a script's sounds. Sheets that the view has registered end with the script.</summary>
public sealed partial class AdvView
{
    /// <param name="SheetName">as the script names it</param>
    public sealed record CueInfo(string Cue, CueSheet CueSheet, string SheetName);

    const int VoiceSlots = 4;

    readonly Dictionary<string, CueSheet> _cueSheetList = [];
    readonly List<CueSheet> _voiceCueSheet = [];
    readonly List<string> _signupCueSheetList = [];

    public float BgmVolumeMagnification { get; private set; } = 1;
    public float SeVolumeMagnification { get; private set; } = 1;
    public float VoiceVolumeMagnification { get; private set; } = 1;
    public CrossFadeCueSheet? CrossFadeBgm { get; private set; }

    public static bool IsStreaming(AdvSoundData sound) => !"false".Equals(sound.streaming, StringComparison.OrdinalIgnoreCase);

    public CueSheet AddCueSheetSe(string cueSheetName, bool streaming, bool addSingUpList) =>
        AddCueSheet(cueSheetName, streaming, addSingUpList, () => SeVolumeMagnification, 10);

    public CueSheet AddCueSheetBgm(string cueSheetName, bool streaming) => AddCueSheet(cueSheetName, streaming, true, () => BgmVolumeMagnification, 50);

    /// <param name="cueSheetNum">which of the voices that speak at once; the slot forgets its last sheet</param>
    public CueSheet AddCueSheetVoice(string cueSheetName, bool streaming, int cueSheetNum)
    {
        while (_voiceCueSheet.Count < VoiceSlots) _voiceCueSheet.Add(CreatePlayer("Voice", () => VoiceVolumeMagnification, 100));
        var slot = _voiceCueSheet[cueSheetNum < VoiceSlots ? cueSheetNum : 0];
        slot.SetAcb(Register(cueSheetName, streaming, true));
        return slot;
    }

    public SoundSheet? AddCrossFadeCueSheet(string cueSheetName, bool streaming)
    {
        CrossFadeBgm ??= new(() => BgmVolumeMagnification);
        return Register(cueSheetName, streaming, true);
    }

    /// <summary>The voices of a line; a label that the script lacks still takes its slot.</summary>
    public List<CueInfo> GetCueList(string voiceLabel) =>
    [
        .. from entry in voiceLabel.Split(',').Index()
           let sound = MasterData.SoundDatas.GetValueOrDefault(entry.Item)
           where sound != null
           select new CueInfo(sound.cueName, AddCueSheetVoice(sound.cueSheet, IsStreaming(sound), entry.Index), sound.cueSheet),
    ];

    public static bool CheckCueSheetList(IEnumerable<CueInfo> cueList) => cueList.All(static voice => voice.CueSheet.IsLoaded);

    public void AllStop()
    {
        foreach (var player in _cueSheetList.Values.Concat(_voiceCueSheet)) player.AllStop();
        CrossFadeBgm?.Stop();
    }

    /// <summary>Silences the line that is being spoken.</summary>
    public void SoundStop() => CurrentCommand?.OutSoundStop();

    public void RemoveSignUpCueSheets()
    {
        _signupCueSheetList.ForEach(SoundSheets.Remove);
        _signupCueSheetList.Clear();
    }

    CueSheet AddCueSheet(string cueSheetName, bool streaming, bool addSingUpList, Func<float> magnification, int priority)
    {
        if (!_cueSheetList.TryGetValue(cueSheetName, out var player))
            _cueSheetList[cueSheetName] = player = CreatePlayer(cueSheetName, magnification, priority);
        player.SetAcb(Register(cueSheetName, streaming, addSingUpList));
        return player;
    }

    CueSheet CreatePlayer(string name, Func<float> magnification, int priority) =>
        (CueSheet)new SceneObject(name, ParentSound.Transform).Add(new CueSheet(magnification, priority));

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
        foreach (var player in _cueSheetList.Values) player.Object.Destroy();
        _cueSheetList.Clear();
        CrossFadeBgm = null;
    }
}
