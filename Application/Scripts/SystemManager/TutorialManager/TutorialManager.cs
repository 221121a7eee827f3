/*
 * Gives tutorial scripts static calls that are passed on to one overlay object taken from the
 * required prefab. Initialize waits for the managers that the overlay draws on, loads it if a
 * tutorial is left, and then reports ready; SwitchToDownloadResource later gives the loaded parts
 * up and runs the same set-up again. Calls that show or hide the guide or wait for a tap check
 * their token first, the others go straight through. Scripts should wait for readiness before they
 * call, since the overlay's parts do not exist earlier.
 */
namespace Pelso.SystemManager;

using LinkPosition = TutorialManagerContoller.LinkPosition;

/// <summary>What the tutorials' scripts call. The overlay is loaded only while the player has a tutorial ahead.</summary>
public sealed class TutorialManager : SystemManagerBase<TutorialManager>
{
    public enum FingerDisplayType { A = 1, B, C, D }
    public enum FingerDislayPosition { LeftTop = 1, LeftBottom, RightTop, RightBottom }

    ITutorialManager _tutorialManagerController = null!;

    public async Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _tutorialManagerController = requiredPrefab.Tutorial;
        var token = CancellationTokenOnDeleteSystem;
        // SetUp reads the user's status, creates prefabs, loads a rig and films it, so all four
        // managers must be ready first.
        await DomainModelManager.WhenReady(token);
        await RenderSpineManager.WhenReady(token);
        await ResourceManager.WhenReady(token);
        await PrefabManager.WhenReady(token);
        await SetUp(token);
        // Ready is reported even when SetUp had nothing to load, so it does not prove that guide
        // and filter exist.
        SetReady(true);
    }

    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        await WhenReady(cancellationToken);
        var manager = Manager;
        // Readiness goes first: while the parts are exchanged, IsFilterActive answers false
        // without asking the overlay.
        manager.SetReady(false);
        manager._tutorialManagerController.ResourceDispose();
        await manager.SetUp(cancellationToken);
        manager.SetReady(true);
    }

    protected override Task OnDeleteManager(CancellationToken cancellationToken)
    {
        _tutorialManagerController.ResourceDispose();
        return Task.CompletedTask;
    }

    public static bool IsFilterActive => IsReady && Overlay.IsFilterActive;

    public static void SetActiveFilter(bool isActive) => Overlay.SetActiveFilter(isActive);
    public static void BlackFilterOn() => Overlay.BlackFilterOn();
    public static void TransparentFilterOn() => Overlay.TransparentFilterOn();
    public static void SetActiveText(string text) => Overlay.SetText(text);
    public static void SetSdMotion(string motion, bool isLoop) => Overlay.SetSdMotion(motion, isLoop);

    /// <summary>
    /// With this short form motion loops from her entrance on, also while she speaks; null keeps
    /// the motion that runs already.
    /// </summary>
    public static Task DisplaySDChrPositionA(string text, CancellationToken token, string? motion = null) =>
        DisplaySDChr(LinkPosition.PositionA, text, motion, null, token);
    public static Task DisplaySDChrPositionB(string text, CancellationToken token, string? motion = null) =>
        DisplaySDChr(LinkPosition.PositionB, text, motion, null, token);
    public static Task DisplaySDChrPositionC(string text, CancellationToken token, string? motion = null) =>
        DisplaySDChr(LinkPosition.PositionC, text, motion, null, token);
    public static Task DisplaySDChrPositionD(string text, CancellationToken token, string? motion = null) =>
        DisplaySDChr(LinkPosition.PositionD, text, motion, null, token);
    /// <summary>
    /// Here inMotion loops while she comes in, then serifMotion plays once with the balloon and
    /// goes over into standing.
    /// </summary>
    public static Task DisplaySDChrPositionA(string text, string inMotion, string serifMotion, CancellationToken token) =>
        DisplaySDChr(LinkPosition.PositionA, text, inMotion, serifMotion, token);
    public static Task DisplaySDChrPositionB(string text, string inMotion, string serifMotion, CancellationToken token) =>
        DisplaySDChr(LinkPosition.PositionB, text, inMotion, serifMotion, token);
    public static Task DisplaySDChrPositionC(string text, string inMotion, string serifMotion, CancellationToken token) =>
        DisplaySDChr(LinkPosition.PositionC, text, inMotion, serifMotion, token);
    public static Task DisplaySDChrPositionD(string text, string inMotion, string serifMotion, CancellationToken token) =>
        DisplaySDChr(LinkPosition.PositionD, text, inMotion, serifMotion, token);

    public static Task HiddenActiveSDchr(CancellationToken token) => Checked(token).HiddenSDChr(token);
    public static Task ScreenTapWait(CancellationToken token) => Checked(token).ScreenTapWait(token);

    /// <summary>
    /// The filter has holes 1 to 3, so the null for other numbers cannot come back here.
    /// </summary>
    public static ITutorialManagerUnMask GetUnMaskObject1() => Overlay.GetTutorialManagerUnMask(1)!;
    public static ITutorialManagerUnMask GetUnMaskObject2() => Overlay.GetTutorialManagerUnMask(2)!;
    public static ITutorialManagerUnMask GetUnMaskObject3() => Overlay.GetTutorialManagerUnMask(3)!;
    public static void SetOverrideOneshotRaycast(OskorButton overrideButton) => Overlay.SetOverrideOneshotRaycast(overrideButton);

    static ITutorialManager Overlay => Manager._tutorialManagerController;

    internal static Task DisplaySDChr(LinkPosition linkPosition, string text, string? inMotion, string? serifMotion, CancellationToken token) =>
        Checked(token).DisplaySDChr(linkPosition, text, inMotion, serifMotion, token);

    /// <summary>
    /// Runs before a task exists: a cancelled token throws at the call itself, not when the task is
    /// awaited.
    /// </summary>
    static ITutorialManager Checked(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Overlay;
    }

    /// <summary>
    /// The status is read anew at each call, so a switch after the last tutorial leaves the overlay
    /// unloaded.
    /// </summary>
    Task SetUp(CancellationToken cancellationToken) => DomainModelManager.GetUserStatusModel().IsAllTutorialEnd
        ? Task.CompletedTask
        : _tutorialManagerController.TutorialInitilize(cancellationToken);
}
