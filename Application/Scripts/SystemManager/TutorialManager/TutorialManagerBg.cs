namespace Pelso.SystemManager;

/// <summary>The filter over the screen, dark or clear, with its three holes.</summary>
public sealed class TutorialManagerBg : Component
{
    [Field] TutorialManagerUnMask _unMask1 = null!;
    [Field] TutorialManagerUnMask _unMask2 = null!;
    [Field] TutorialManagerUnMask _unMask3 = null!;
    [Field] SceneObject _blackFilter = null!;
    [Field] SceneObject _transparentFilter = null!;

    public ITutorialManagerUnMask? GetUnMask(int number) => number switch { 1 => _unMask1, 2 => _unMask2, 3 => _unMask3, _ => null };

    public void BlackFilterOn()
    {
        _blackFilter.SetActive(true);
        _transparentFilter.SetActive(false);
    }

    public void TransparentFilterOn()
    {
        _transparentFilter.SetActive(true);
        _blackFilter.SetActive(false);
    }
}

public sealed class TutorialManagerUnMask : Component, ITutorialManagerUnMask
{
    [Field] Unmask _unmask = null!;
    [Field(Optional = true)] TutorialFingerCtrlType[] _fingerCtrlTypes = [];

    public void Active(bool isActive) => Object.SetActive(isActive);
    public void SetUnmaskTarget(RectTransform rectTransform) => _unmask.FitTarget = rectTransform;

    public void DisplayFinger(TutorialManager.FingerDisplayType displayType, TutorialManager.FingerDislayPosition displayPosition)
    {
        foreach (var finger in _fingerCtrlTypes) finger.Object.SetActive(false);
        if (Array.Find(_fingerCtrlTypes, finger => finger.FingerDisplayType == displayType) is not { } shown) return;
        shown.Object.SetActive(true);
        shown.DisplayFinger(displayPosition);
    }
}
