/*
 * Splits the guide overlay into two contracts: one for the whole overlay, one for a single hole in
 * its filter. TutorialInitilize must have finished before guide, filter or holes are driven, since
 * it creates them, and ResourceDispose gives them up again.
 */
namespace Pelso.SystemManager;

/// <summary>The guide overlay above every screen.</summary>
public interface ITutorialManager
{
    Task TutorialInitilize(CancellationToken cancellationToken);
    bool IsFilterActive { get; }
    void SetActiveFilter(bool isActive);
    void TransparentFilterOn();
    void BlackFilterOn();
    void SetText(string text);
    /// <summary>
    /// A null or blank motion leaves the running one as it is.
    /// </summary>
    void SetSdMotion(string? motion, bool isLoop);
    void ResourceDispose();
    Task DisplaySDChr(TutorialManagerContoller.LinkPosition linkPosition, string text, string? inMotion, string? serifMotion,
        CancellationToken cancellationToken);
    Task HiddenSDChr(CancellationToken cancellationToken);
    Task ScreenTapWait(CancellationToken cancellationToken);
    /// <summary>
    /// Holes are numbered from 1 to 3; another number gives null.
    /// </summary>
    ITutorialManagerUnMask? GetTutorialManagerUnMask(int number);
    void SetOverrideOneshotRaycast(OskorButton overrideButton);
}

/// <summary>A hole over the control that the player is to tap, with a pointing finger.</summary>
public interface ITutorialManagerUnMask
{
    void Active(bool isActive);
    void SetUnmaskTarget(RectTransform rectTransform);
    void DisplayFinger(TutorialManager.FingerDisplayType displayType, TutorialManager.FingerDislayPosition displayPosition);
}
