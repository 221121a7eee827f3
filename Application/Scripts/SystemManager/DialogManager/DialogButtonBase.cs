namespace Pelso.SystemManager;

/// <summary>A button of a dialog frame: taps and presses are one stream, and each plays the sound set for it.</summary>
public abstract class DialogButtonBase : Component, IDialogButton
{
    [Field] OskorButton _button = null!;
    [Field] Text _buttonText = null!;

    readonly Subject<Unit> _onClickButton = new();
    DialogButtonSEType _currentSEType = DialogButtonSEType.None;

    protected OskorButton Button => _button;
    protected Text ButtonText => _buttonText;

    public virtual Observable<Unit> OnClickButton => _onClickButton;

    protected override void OnCreated()
    {
        _button.Clicked += Press;
        OnClickButton.Subscribe(this, static (_, button) => button.PlaySound());
    }

    /// <summary>A window that is closed over a question is no answer to it, and no failure either.</summary>
    protected override void OnDestroyed() => _onClickButton.Dispose(callOnCompleted: false);

    public virtual void Refresh() => SetButtonSE(DialogButtonSEType.None);
    public void SetActive(bool isActive) => Object.SetActive(isActive);
    public virtual void Press() => _onClickButton.OnNext(Unit.Default);
    public virtual void SetButtonText(string text) => _buttonText.Value = text;
    public void SetButtonSE(DialogButtonSEType seType) => _currentSEType = seType;

    void PlaySound() => SoundManager.PlaySe(_currentSEType);
}
