namespace Pelso.Scene.Adv;

/// <summary>The text box of an episode inside a training run, which carries the run's buttons itself.</summary>
public sealed class AdvResearchTextBox : AdvTextBoxBase
{
    [Field] AdvButton _bookMarkBtn = null!, _autoBtn = null!;
    [Field] OskorButton _logBtn = null!;
    [Field] CanvasGroup _buttons = null!;

    public OskorButton BookMarkBtn => _bookMarkBtn.Button;
    public OskorButton AutoBtn => _autoBtn.Button;
    public OskorButton LogBtn => _logBtn;

    public void AllBtnRaycastTarget(bool takesTaps) => _buttons.BlocksRaycasts = takesTaps;

    public void ChangeSkipImage(bool isSkip) => SkipBtn.GetComponent<AdvButton>()!.ChangeColor(isSkip);

    public void ChangeAutoImage(bool isAuto) => _autoBtn.ChangeColor(isAuto);

    public void SetBookMarkColorSet(bool isMarked) => _bookMarkBtn.ChangeColor(isMarked);
}
