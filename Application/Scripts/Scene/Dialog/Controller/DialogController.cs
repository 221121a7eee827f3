/*
 * Lends dialog frames from pools and keeps the shown ones in order with the shared background.
 * Init must finish before a frame is asked for. A frame is then taken with GetDialogFrame, shown
 * and hidden with the Activate and Deactivate pair, and given back with ReturnDialogFrame. Changes
 * to _stacked end in RefreshOrders, which sets orders, cover and background, and holds the banners
 * while a dialog is open.
 */
namespace Pelso.Scene.Dialog;

/// <summary>Owns the frames, a pool for each size, and how open dialogs lie over one another.</summary>
public sealed partial class DialogController : Component, IDialogController
{
    /// <summary>
    /// Above four stacked frames, the highest of which has order 9.
    /// </summary>
    const int TopOrder = 10;
    const string FramePath = "Application/Resource/System/Dialog/Prefab/DialogFrame/DialogFrame_{0}.prefab";

    [Field] Transform _activeRoot = null!;
    [Field] Transform _deactiveRoot = null!;
    [Field] FadeController _activeDialogFadeController = null!;
    [Field] DialogBG _dialogBG = null!;

    readonly Dictionary<DialogSize, Stack<DialogFrame>> _dialogFrameCaches =
        Enum.GetValues<DialogSize>().ToDictionary(static size => size, static _ => new Stack<DialogFrame>());
    readonly Dictionary<DialogSize, PrefabHandler> _prefabHandlers = [];
    /// <summary>Frames on the screen that count, the top one last; those of before a switch of the content are forgotten.</summary>
    readonly List<DialogFrame> _stacked = [];
    /// <summary>
    /// Frames shown through ActivateDialogFrameTop; they stay out of _stacked and so do not bring
    /// up the background.
    /// </summary>
    readonly List<DialogFrame> _banners = [];

    public async Task Init(CancellationToken cancellationToken)
    {
        _stacked.Clear();
        await LoadFrames(cancellationToken);
        await WarmBackground(cancellationToken);
    }

    public async Task OnEndDialogManager(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        await _activeDialogFadeController.FadeOut(cancellationToken);
        _dialogBG.SetActive(false);
    }

    /// <summary>
    /// Replaces the frame prefabs when the content changes. The pools are emptied after the load,
    /// so that frames of the old prefabs, even those returned meanwhile, are not lent again.
    /// </summary>
    public async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        foreach (var handler in _prefabHandlers.Values) handler.Dispose();
        await LoadFrames(cancellationToken);
        foreach (var cache in _dialogFrameCaches.Values) cache.Clear();
        _stacked.Clear();
        await WarmBackground(cancellationToken);
        await _activeDialogFadeController.FadeIn(cancellationToken);
    }

    public DialogFrame GetDialogFrame(DialogSize dialogSize)
    {
        if (!_dialogFrameCaches.TryGetValue(dialogSize, out var cache))
            throw new System.ComponentModel.InvalidEnumArgumentException(nameof(dialogSize), (int)dialogSize, typeof(DialogSize));
        // A pooled frame is used first; otherwise a new one is created under the inactive root and
        // stays there until it is activated.
        return cache.TryPop(out var frame) ? frame : _prefabHandlers[dialogSize].Create(_deactiveRoot).GetComponent<DialogFrame>()!;
    }

    public void ReturnDialogFrame(DialogFrame? dialogFrame)
    {
        // Nothing to pool: a destroyed frame must not be lent again.
        if (dialogFrame is null or { IsDestroyed: true }) return;
        if (!_dialogFrameCaches.TryGetValue(dialogFrame.DialogSize, out var cache))
            throw new System.ComponentModel.InvalidEnumArgumentException("dialogFrame.DialogSize", (int)dialogFrame.DialogSize, typeof(DialogSize));
        // Return a frame once only, as the stack would lend out a second entry as if it were
        // another frame.
        cache.Push(dialogFrame);
    }

    public void ActivateDialogFrame(DialogFrame dialogFrame)
    {
        _stacked.Add(dialogFrame);
        dialogFrame.Transform.SetParent(_activeRoot);
        RefreshOrders();
    }

    public void DeactivateDialogFrame(DialogFrame dialogFrame)
    {
        // A frame forgotten by Init or by a switch of the content is left where it is, and the
        // order of the others does not change.
        if (!_stacked.Remove(dialogFrame)) return;
        dialogFrame.Transform.SetParent(_deactiveRoot);
        RefreshOrders();
    }

    public void ActivateDialogFrameTop(DialogFrame dialogFrame)
    {
        dialogFrame.Transform.SetParent(_activeRoot);
        dialogFrame.SetOrderInLayer(TopOrder);
        _banners.Add(dialogFrame);
        HoldBanners();
    }

    public void DeactivateDialogFrameTop(DialogFrame dialogFrame)
    {
        // Removed even when destroyed, so that HoldBanners does not reach for its animator.
        _banners.Remove(dialogFrame);
        if (!dialogFrame.IsDestroyed) dialogFrame.Transform.SetParent(_deactiveRoot);
    }

    public void EnableUnmaskItem(RectTransform itemImage, RectTransform itemNum) => _dialogBG.EnableUnmaskItem(itemImage, itemNum);
    public void DisableUnmaskItem() => _dialogBG.DisableUnmaskItem();
    public void EnableUnmaskSkill(RectTransform skillPanelTransform) => _dialogBG.EnableUnmaskSkill(skillPanelTransform);
    public void DisableUnmaskSkillItem() => _dialogBG.DisableSkillItem();

    /// <summary>
    /// The prefab name is the size without its prefix: DialogL gives DialogFrame_L.prefab. Each
    /// handler is stored as its load starts, replacing the former one.
    /// </summary>
    Task LoadFrames(CancellationToken cancellationToken) => Task.WhenAll(Enum.GetValues<DialogSize>().Select(size =>
        (_prefabHandlers[size] = PrefabManager.GetPrefabHandler(string.Format(FramePath, size.ToString()["Dialog".Length..]))).Load(cancellationToken))
            .ToArray());

    async Task WarmBackground(CancellationToken cancellationToken)
    {
        // The background is active for one frame, then RefreshOrders hides it again unless a
        // dialog is stacked.
        _dialogBG.SetActive(true);
        await Frames.Next(cancellationToken);
        RefreshOrders();
    }

    /// <summary>All of them, for a lower dialog can close first: a banner of the notice board opens another board.</summary>
    void RefreshOrders()
    {
        foreach (var (place, frame) in _stacked.Index())
        {
            // Frames take odd orders from 3 and leave the even ones to the background. With two
            // open they have 3 and 5, and the background at 2 * 2 = 4 lies between them.
            frame.SetOrderInLayer(2 * place + 3);
            // Covered means that some frame above has no sheet. If only the middle one of three
            // lacks it, the lowest is covered and the other two are not.
            frame.SetCovered(_stacked.Skip(place + 1).Any(static above => !above.HasSheet));
        }
        _dialogBG.SetActive(_stacked.Count > 0);
        _dialogBG.SetOrderInLayer(2 * _stacked.Count);
        HoldBanners();
    }

    /// <summary>Over a dialog they would cover its title: they play from their beginning when the last one has gone.</summary>
    void HoldBanners()
    {
        foreach (var banner in _banners)
        {
            banner.Animator.Speed = _stacked.Count > 0 ? 0 : 1;
            // Speed 0 alone would freeze a banner midway; the pose takes it back to the start,
            // from where it plays once _stacked is empty.
            if (_stacked.Count > 0) banner.Animator.Pose(nameof(PelsoAnimatorUtility.CommonAnimation.InOut));
        }
    }
}
