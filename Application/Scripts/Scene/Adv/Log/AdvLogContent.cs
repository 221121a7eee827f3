using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

/// <summary>The window of what has been read. Its entries are made when it opens, since most readers never open it.</summary>
public sealed class AdvLogContent : Component
{
    sealed record Entry(AdvLogData Data, IReadOnlyList<AdvView.CueInfo> Cues)
    {
        public AdvLog? Shown { get; set; }
    }

    static readonly string[] _kindKeys = ["Title_MainStory", "Tab_Ep_Dearness", "Title_EventStory", "Title_ClassStory", "Tab_Ep_Research"];

    [Field] ScrollView _scrollRect = null!;
    [Field] Template _logPanel = null!;
    [Field] Text _titleText = null!, _kindText = null!;
    [Field] OskorImage _emoImage = null!;
    [Field] OskorButton _closeButton = null!;
    [Field] AdvAnimator _viewAnim = null!;
    readonly List<Entry> _entries = [];
    Action<bool> _btnLogActive = null!;
    Action _soundStop = null!;
    AdvLog? _currentAdvLog;
    /// <summary>Lives until the window begins to close.</summary>
    CancellationTokenSource? _open;

    public bool IsOpen => Object.ActiveSelf;
    public string KindText => _kindText.Value;
    public IEnumerable<AdvLogData> Lines => _entries.Select(static entry => entry.Data);

    /// <param name="btnLogActive">is told whether there is anything to show</param>
    /// <param name="soundStop">silences the story's line</param>
    public void Init(Action<bool> btnLogActive, Action soundStop)
    {
        (_btnLogActive, _soundStop) = (btnLogActive, soundStop);
        _closeButton.Clicked += Close;
    }

    public void AddTextLog(AdvLogData data, IReadOnlyList<AdvView.CueInfo> cueList)
    {
        _entries.Add(new(data, cueList));
        _btnLogActive(true);
    }

    public void RemoveTextLog()
    {
        if (_entries is [.., var last])
        {
            last.Shown?.Object.Destroy();
            _entries.RemoveAt(_entries.Count - 1);
        }
        _btnLogActive(_entries.Count > 0);
    }

    public void SetKindText(string kindText) => _kindText.Value = kindText;

    /// <param name="num">1 main story, 2 a hero's, 3 an event's, 4 a team's, 5 an episode</param>
    public void SetKindText(int num, string kindText) =>
        SetKindText(_kindKeys.ElementAtOrDefault(num - 1) is { } key ? $"{StringCategory.UIStory.Text(key)} {kindText}" : kindText);

    public void SetTitleText(string title) => _titleText.Value = title;

    public void SetEmoImage(int colorType) => AdvEpStart.ShowEmotion(_emoImage, colorType);

    public void Open()
    {
        if (IsOpen) return;
        Object.SetActive(true);
        foreach (var entry in _entries.Where(static entry => entry.Shown == null))
            (entry.Shown = _logPanel.Create(_scrollRect.Content).GetComponent<AdvLog>()!).Init(entry.Data, entry.Cues, OnClick);
        LayoutQueue.Run();
        _scrollRect.StopMovement();
        _scrollRect.VerticalNormalizedPosition = 0;
        _viewAnim.Play("In");
        BackActionManager.SetBackKeyAction(Close, (_open = CancellationTokenSource.CreateLinkedTokenSource(Object.Token)).Token);
    }

    public void Hide()
    {
        Leave();
        Object.SetActive(false);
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
        _currentAdvLog?.VoiceStop();
        _open?.Cancel();
        _open?.Dispose();
        (_currentAdvLog, _open) = (null, null);
    }

    void OnClick(AdvLog entry)
    {
        _soundStop();
        _currentAdvLog?.VoiceStop();
        _currentAdvLog = entry;
    }
}
