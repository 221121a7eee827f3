namespace Pelso.Scene.Research.Tutorial;

/// <summary>A copied button. While it is not enabled, a tap on it goes on to the guide.</summary>
public sealed class ResearchTutorialButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _image = null!;

    public void SetButtonAction(Action tapped) => ResearchCommon.SetClickObservableSubscribe(_button, tapped, Object);

    /// <summary>It stays interactable, as it would otherwise turn grey while the guide speaks of it.</summary>
    public void SetEnable(bool isEnabled) => _image.RaycastTarget = isEnabled;

    protected override void OnCreated() => SetEnable(false);
}
