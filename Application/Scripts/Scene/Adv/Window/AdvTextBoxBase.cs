/*
 * Gives the text boxes one set of calls for the window, the line, the speaker's name, the page
 * mark and the buttons. Most of them pass on to the parts that CtrlPos holds: AdvText for the
 * line, CtrlName for the plate, CtrlTextFeed for the mark and TextBoxBase for the background. The
 * type of the window is kept here.
 */
using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>The window for one line, and the buttons that lead back and on.</summary>
public abstract class AdvTextBoxBase : AdvUIItemBase
{
    [Field] CtrlPos _ctrlPos = null!;
    [Field] OskorButton _backBtn = null!, _nextBtn = null!, _skipBtn = null!;

    public OskorButton BackBtn => _backBtn;
    public OskorButton NextBtn => _nextBtn;
    public OskorButton SkipBtn => _skipBtn;
    public int CurrentWindowType { get; private set; }
    /// <summary>With its tags.</summary>
    public string Text => _ctrlPos.advText.GetText();
    public float FontSize => _ctrlPos.advText.GetFontSize();
    public string ChrName => _ctrlPos.ctrlName.ChrNameOrigin;
    public string ChrColorCode => _ctrlPos.ctrlName.ColorCodeOrigin;
    protected override SceneObject TweenedObject => _ctrlPos.Object;

    /// <summary>Empty and hidden, as every script finds it.</summary>
    public void Initialize()
    {
        SetNextBtnEnable(false);
        ChangeWindow((int)WindowTextType.Normal);
        Clear();
        Off();
    }

    /// <summary>No line, no name, no mark.</summary>
    public void Clear()
    {
        // The feed stops first; otherwise its next step would write its text back into the emptied
        // label.
        TextFeedStop();
        ResetText();
        ResetCharaName();
        EnableCngtxt(false);
    }

    /// <summary>
    /// The type less 1 is the index of the background: Shout (2) shows image 1 and hides the
    /// others.
    /// </summary>
    public void ChangeWindow(int windowType) => _ctrlPos.textBoxBase.Show(CurrentWindowType = windowType);

    public void EnableText(bool enable) => _ctrlPos.advText.SetEnable(enable);

    /// <summary>
    /// Does not stop a running feed, whose next step would write over this text; call TextFeedStop
    /// before it.
    /// </summary>
    public void SetText(string text) => _ctrlPos.advText.SetText(text);

    /// <summary>
    /// A leading # makes no difference: FF0000 and #FF0000 give the same tag.
    /// </summary>
    public void SetText(string text, string colorCode) => SetText(AdvText.Colored(text, colorCode));

    public void SetFontSize(float size) => _ctrlPos.advText.SetFontSize(size);

    public void ResetText() => _ctrlPos.advText.ResetText();

    /// <summary>
    /// Touches only the plate's visibility; ChrName and ChrColorCode keep their values.
    /// </summary>
    public void EnableCharaName(bool enable) => _ctrlPos.ctrlName.Object.SetActive(enable);

    /// <param name="colorCode">"Player", "Default" or "Mob"</param>
    public void SetCharaName(string charaName, string colorCode)
    {
        _ctrlPos.ctrlName.SetName(charaName, colorCode);
        EnableCharaName(!charaName.IsBlank);
    }

    public void ResetCharaName() => SetCharaName("", "");

    public void EnableCngtxt(bool enable) => _ctrlPos.ctrlTextFeed.Show(enable);

    public void SetNextBtnEnable(bool enable) => _nextBtn.Object.SetActive(enable);

    /// <summary>
    /// Replaces a feed that is still running, whose callback is then never called. With a wait of
    /// 0, the whole text appears and finishCallBack runs in the next late update.
    /// </summary>
    public void TextFeed(string text, string colorCode, Action? finishCallBack) => _ctrlPos.advText.TextFeedStart(text, colorCode, finishCallBack);

    public void TextFeedStop() => _ctrlPos.advText.TextFeedStop();

    /// <summary>Leaves the window where the shake has put it.</summary>
    public void StopWindowTweenPlayer() => TweenEnd();

    public Transform GetWindowTransform() => _ctrlPos.Transform;

    public void SetWindowPosition(Vector3 position) => _ctrlPos.Transform.LocalPosition = position;

    public void SetWindowScale(Vector3 scale) => _ctrlPos.Transform.LocalScale = scale;

    public void SetWindowRotation(Vector3 angles) => _ctrlPos.Transform.LocalAngles = angles;
}
