/*
 * Opens and closes a row of buttons with two buttons that share one handler, and lets callers
 * attach actions to the others. Initialize wires both and switches the menu off. While a fold
 * runs, the callback given to Initialize has been told false; it is told true when the animation
 * finishes.
 */
namespace Pelso.Scene.Adv;

/// <summary>A row of buttons that folds out of the corner.</summary>
public abstract class AdvMenuBase : AdvUIItemBase
{
    [Field] protected CanvasGroup _menuCtrl = null!;
    [Field] protected AdvButton menuBtnOption = null!, menuBtnHide = null!, menuBtnFavorite = null!;
    [Field] OskorButton menuBtn = null!, menuBtnClose = null!;
    [Field] AdvAnimator animeCtrl = null!;
    /// <summary>
    /// Does nothing until Initialize replaces it, so that it needs no null check.
    /// </summary>
    Action<bool> _screenTap = static _ => { };
    bool _isOpen;

    /// <param name="screenTap">closes the screen to taps while the menu folds</param>
    public virtual void Initialize(Action<bool> screenTap)
    {
        _screenTap = screenTap;
        menuBtn.Clicked += OnMenuClick;
        menuBtnClose.Clicked += OnMenuClick;
        Off();
    }

    public void AllBtnRaycastTarget(bool takesTaps) => _menuCtrl.BlocksRaycasts = takesTaps;

    public void AddListenerBtnOption(Action tap) => menuBtnOption.AddListener(tap);

    public void AddListenerBtnHide(Action tap) => menuBtnHide.AddListener(tap);

    public void AddListenerBtnFavorite(Action tap) => menuBtnFavorite.AddListener(tap);

    public void ChangeColorBtnFavorite(bool isActive) => menuBtnFavorite.ChangeSpriteActive(isActive);

    static void TouchSoundPlay() => AdvView.PlayUISE(true);

    void OnMenuClick()
    {
        if (IsHiddenByPlayer) return;
        animeCtrl.Stop();
        _screenTap(false);
        // The flag flips inside the call: from false the first tap plays "Open", the next one
        // "Close".
        animeCtrl.Play((_isOpen = !_isOpen) ? "Open" : "Close", () => _screenTap(true));
        TouchSoundPlay();
    }
}
