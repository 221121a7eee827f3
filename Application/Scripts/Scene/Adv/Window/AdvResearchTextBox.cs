/*
 * Adds bookmark, auto, skip and log buttons to the common text box. The AdvButton wrappers change
 * how a button looks, while callers listen to the OskorButton inside; for skip, the button to
 * listen to is SkipBtn of the base class.
 */
namespace Pelso.Scene.Adv;

/// <summary>The text box of an episode inside a training run, which carries the run's buttons itself.</summary>
public sealed class AdvResearchTextBox : AdvTextBoxBase
{
    [Field(Word = "bookMarkBtn")] AdvButton bookMarkButton = null!;
    [Field(Word = "autoBtn")] AdvButton autoButton = null!;
    [Field(Word = "skipBtn")] AdvButton skipButton = null!;
    [Field(Word = "logBtn")] OskorButton logButton = null!;
    [Field] CanvasGroup _buttons = null!;

    public OskorButton BookMarkBtn => bookMarkButton.Button;
    public OskorButton AutoBtn => autoButton.Button;
    public OskorButton LogBtn => logButton;

    /// <summary>
    /// Switches the whole group at once: with false the buttons stay visible but take no taps.
    /// </summary>
    public void AllBtnRaycastTarget(bool takesTaps) => _buttons.BlocksRaycasts = takesTaps;

    public void ChangeSkipImage(bool isSkip) => skipButton.ChangeIconColor(isSkip);

    public void ChangeAutoImage(bool isAuto) => autoButton.ChangeIconColor(isAuto);

    public void SetAutoSkipColorSet(int colorSet)
    {
        skipButton.SetColorSet(colorSet);
        autoButton.SetColorSet(colorSet);
    }

    public void SetBookMarkColorSet(bool isMarked) => bookMarkButton.ChangeSpriteActive(isMarked);

    public void SetBookMarkDisabled() => bookMarkButton.DisableBtn();
}
