using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>The window for one line, with the speaker's name and the mark that it may be turned.</summary>
public abstract class AdvTextBoxBase : AdvUIItemBase
{
    public enum WindowTextType { Normal = 1, Shout = 2, Machine = 3, Monologue = 4 }

    [Field] SceneObject _window = null!;
    /// <summary>The looks of the window, by its type; a monologue has none.</summary>
    [Field] SceneObject[] _windowBases = [];
    [Field] OskorColorSetController _namePlate = null!;
    [Field] Text _nameText = null!;
    [Field] AdvAnimator _textFeed = null!;
    [Field] AdvText _advText = null!;
    [Field] OskorButton _backBtn = null!, _nextBtn = null!, _skipBtn = null!;
    string _chrColorCode = "";

    public int CurrentWindowType { get; private set; } = (int)WindowTextType.Normal;
    public OskorButton BackBtn => _backBtn;
    public OskorButton NextBtn => _nextBtn;
    public OskorButton SkipBtn => _skipBtn;

    public AdvWindowState State
    {
        get => new(CurrentWindowType, _nameText.Value, _chrColorCode, _advText.FontSize, _advText.Value);
        set
        {
            ChangeWindow(value.WindowType);
            SetCharaName(value.ChrName, value.ChrColorCode);
            SetFontSize(value.FontSize);
            _advText.Value = value.Text;
            EnableCngtxt(value.Text.Length > 0);
        }
    }

    protected override SceneObject TweenedObject => _window;

    public void Initialize()
    {
        SetNextBtnEnable(false);
        Clear();
        Off();
    }

    /// <summary>No line, no name, no mark.</summary>
    public void Clear()
    {
        TextFeedStop();
        _advText.Value = "";
        SetCharaName("", "");
        EnableCngtxt(false);
    }

    public void SetText(string text, string colorCode) => _advText.Value = AdvText.Colored(text, colorCode);

    public void SetFontSize(float size) => _advText.FontSize = size;

    /// <param name="colorCode">"Player", "Default" or "Mob"</param>
    public void SetCharaName(string charaName, string colorCode)
    {
        (_nameText.Value, _chrColorCode) = (charaName, colorCode);
        _namePlate.SetApplyingColorSetName(colorCode.Or(AdvTables.MobPlate));
        _namePlate.Object.SetActive(!charaName.IsBlank);
    }

    public void EnableCngtxt(bool enable) => _textFeed.Object.SetActive(enable);

    public void SetNextBtnEnable(bool enable) => _nextBtn.Object.SetActive(enable);

    public void ChangeWindow(int windowType)
    {
        CurrentWindowType = windowType;
        foreach (var (i, look) in _windowBases.Index()) look.SetActive(i == windowType - 1);
    }

    public void TextFeed(string text, string colorCode, Action finishCallBack)
    {
        _advText.Value = "";
        _advText.TextFeedStart(text, shown => SetText(shown, colorCode), finishCallBack);
    }

    public void TextFeedStop() => _advText.TextFeedStop();

    /// <summary>Ends a shake and puts the window back to its place.</summary>
    public void StopWindowTweenPlayer()
    {
        TweenEnd();
        _window.Rect.AnchoredPosition = default;
    }
}
