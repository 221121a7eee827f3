using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

/// <summary>The window of what has been read. Its entries are made only when it is open, since most readers never open it.</summary>
public sealed class AdvLogContent : Component
{
    static readonly string[] _kindKeys = ["Title_MainStory", "Tab_Ep_Dearness", "Title_EventStory", "Title_ClassStory", "Tab_Ep_Research"];

    [Field] ScrollView scrollRect = null!;
    [Field] Template logPanel = null!;
    [Field] Text _titleText = null!, _kindText = null!;
    [Field] OskorImage _emoImage = null!;
    [Field] OskorButton _closeButton = null!;
    [Field] AdvAnimator _viewAnim = null!;
    readonly List<(string Key, AdvLogData Data, IReadOnlyList<AdvView.CueInfo> Cues)> textLogKeyList = [];
    /// <summary>Also those that a step back has hidden; the same line at the same place shows its entry again.</summary>
    readonly Dictionary<string, AdvLog> advLogList = [];
    Action<bool> btnLogActive = null!;
    Action? _soundStop;
    AdvLog? currentAdvLog;
    bool _isVoiceDL;
    /// <summary>Lives until the window begins to close.</summary>
    CancellationTokenSource? _open;

    public bool IsOpen => Object.ActiveSelf;
    public bool IsVoicePlaying => currentAdvLog?.IsVoicePlaying == true;
    public SceneObject ParentScrollView => scrollRect.Object;
    public string KindText => _kindText.Value;
    public IEnumerable<AdvLogData> Lines => textLogKeyList.Select(static entry => entry.Data);

    /// <param name="logActive">is told whether there is anything to show</param>
    public void Init(Action<bool> logActive, bool isVoiceDL)
    {
        (btnLogActive, _isVoiceDL) = (logActive, isVoiceDL);
        _closeButton.Clicked += Close;
    }

    /// <param name="soundStop">silences the story's line</param>
    public void SetSoundStop(Action soundStop) => _soundStop = soundStop;

    /// <returns>the key of the entry</returns>
    public string AddTextLog(int seq, string charaName, string nameColor, string text, IReadOnlyList<AdvView.CueInfo> cueList) =>
        Add(seq, new(charaName, nameColor, text, false), _isVoiceDL ? cueList : []);

    public string AddChoiceTextLog(int seq, string charaName, string text) => Add(seq, new(charaName, "", text, true), []);

    public void RemoveTextLog()
    {
        if (textLogKeyList is [.., var last])
        {
            advLogList.GetValueOrDefault(last.Key)?.SetActive(false);
            textLogKeyList.RemoveAt(textLogKeyList.Count - 1);
        }
        btnLogActive(textLogKeyList.Count > 0);
    }

    public void SetKindText(string kindText) => _kindText.Value = kindText;

    /// <param name="num">1 main story, 2 a hero's, 3 an event's, 4 a team's, 5 an episode</param>
    public void SetKindText(int num, string kindText) =>
        SetKindText(_kindKeys.ElementAtOrDefault(num - 1) is { } key ? $"{StringCategory.UIStory.Text(key)} {kindText}" : kindText);

    public void SetTitleText(string title) => _titleText.Value = title;

    public void SetEmoImage(int colorType) => AdvEpStart.ShowEmotion(_emoImage, colorType);

    public void SetOpenFlag()
    {
        Object.SetActive(true);
        foreach (var (key, data, cues) in textLogKeyList) Show(key, data, cues);
        BackActionManager.SetBackKeyAction(Close, (_open = CancellationTokenSource.CreateLinkedTokenSource(Object.Token)).Token);
    }

    public void SetScrollRectEndPosition()
    {
        LayoutQueue.Run();
        scrollRect.StopMovement();
        scrollRect.VerticalNormalizedPosition = 0;
    }

    public void PlayAnim(string animName) => _viewAnim.Play(animName);

    public void Hide()
    {
        Leave();
        Object.SetActive(false);
    }

    string Add(int seq, AdvLogData data, IReadOnlyList<AdvView.CueInfo> cues)
    {
        var key = $"log_{textLogKeyList.Count}_{seq}";
        textLogKeyList.Add((key, data, cues));
        btnLogActive(true);
        // The story goes on behind the window until its next line.
        if (IsOpen) Show(key, data, cues);
        return key;
    }

    void Show(string key, AdvLogData data, IReadOnlyList<AdvView.CueInfo> cues)
    {
        if (!advLogList.TryGetValue(key, out var entry))
        {
            advLogList[key] = entry = logPanel.Create(scrollRect.Content).GetComponent<AdvLog>()!;
            entry.SetAdvLogData(data);
            entry.SetCueSheet(cues);
            entry.AddListenerVoice(OnClick);
        }
        entry.SetAsLastSibling();
        entry.SetActive(true);
    }

    void Close()
    {
        if (_open == null) return;
        Leave();
        AdvView.PlayUISE(false);
        _viewAnim.Play("Out", Hide);
    }

    void Leave()
    {
        VoiceStop();
        _open?.Cancel();
        _open?.Dispose();
        _open = null;
    }

    void VoiceStop() => currentAdvLog?.VoiceStop();

    void OnClick(AdvLog entry)
    {
        _soundStop?.Invoke();
        VoiceStop();
        currentAdvLog = entry;
    }
}
