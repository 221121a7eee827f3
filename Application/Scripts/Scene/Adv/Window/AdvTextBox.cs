namespace Pelso.Scene.Adv;

/// <summary>The text box of a story. Its buttons go when auto mode has run for a while.</summary>
public sealed class AdvTextBox : AdvTextBoxBase
{
    [Field] OskorButton _allSkipBtn = null!;
    [Field] SceneObject _buttons = null!;

    public OskorButton AllSkipBtn => _allSkipBtn;

    public void ShowSkipButtons(bool isShown)
    {
        SkipBtn.Object.SetActive(isShown);
        _allSkipBtn.Object.SetActive(isShown);
    }

    public void SetAutoTextBoxMode() => _buttons.SetActive(false);

    public void ResetTextBoxView() => _buttons.SetActive(true);
}
