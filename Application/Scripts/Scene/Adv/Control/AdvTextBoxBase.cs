/*
 * Joins a window for text with the back, next and skip buttons. What the window shows is read and
 * written as one State value, so changes to a part copy it and replace a few fields. Text arrives
 * at once through SetText, or bit by bit through TextFeed, which calls SetText for every bit.
 */
namespace Pelso.Scene.Adv;

/// <summary>The window for one line, and the buttons that lead back and on.</summary>
public abstract class AdvTextBoxBase : AdvUIItemBase
{
    [Field] AdvWindow _window = null!;
    [Field] OskorButton _backBtn = null!, _nextBtn = null!, _skipBtn = null!;

    public OskorButton BackBtn => _backBtn;
    public OskorButton NextBtn => _nextBtn;
    public OskorButton SkipBtn => _skipBtn;
    public AdvWindowState State { get => _window.State; set => _window.State = value; }
    protected override SceneObject TweenedObject => _window.Object;

    public void Initialize()
    {
        SetNextBtnEnable(false);
        Clear();
        Off();
    }

    /// <summary>No line, no name, no mark.</summary>
    public void Clear()
    {
        // Stopped first, as a running feed would write its text into the emptied window.
        TextFeedStop();
        // Window type and font size are kept; the empty text also hides the page mark.
        State = State with { ChrName = "", ChrColorCode = "", Text = "" };
    }

    public void ChangeWindow(int windowType) => State = State with { WindowType = windowType };

    public void SetText(string text, string colorCode) => _window.Text.Value = AdvText.Colored(text, colorCode);

    public void EnableCngtxt(bool enable) => _window.EnableCngtxt(enable);

    public void SetNextBtnEnable(bool enable) => _nextBtn.Object.SetActive(enable);

    /// <summary>
    /// Colour tags go around the part shown so far, so they are closed at every step: "Hi" in
    /// ff0000 can begin as "&lt;color=#ff0000&gt;H&lt;/color&gt;".
    /// </summary>
    public void TextFeed(string text, string colorCode, Action finishCallBack) =>
        _window.Text.TextFeedStart(text, shown => SetText(shown, colorCode), finishCallBack);

    public void TextFeedStop() => _window.Text.TextFeedStop();

    /// <summary>Ends a shake and puts the window back to its place.</summary>
    public void StopWindowTweenPlayer()
    {
        TweenEnd();
        _window.Rect.AnchoredPosition = default;
    }
}
