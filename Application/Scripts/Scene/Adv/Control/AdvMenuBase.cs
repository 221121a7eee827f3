namespace Pelso.Scene.Adv;

/// <summary>A row of buttons that folds out of the corner.</summary>
public abstract class AdvMenuBase : AdvUIItemBase
{
    [Field] protected CanvasGroup menuCtrl = null!;
    [Field] AdvAnimator _animeCtrl = null!;
    [Field] OskorButton _menuBtn = null!, _menuBtnClose = null!, _menuBtnOption = null!, _menuBtnHide = null!;
    [Field] AdvButton _menuBtnFavorite = null!;
    Action<bool> _screenTap = static _ => { };
    bool _isOpen;

    public OskorButton OptionBtn => _menuBtnOption;
    public OskorButton HideBtn => _menuBtnHide;
    public OskorButton FavoriteBtn => _menuBtnFavorite.Button;

    /// <param name="screenTap">closes the screen to taps while the menu folds</param>
    public virtual void Initialize(Action<bool> screenTap)
    {
        _screenTap = screenTap;
        _menuBtn.Clicked += OnMenuClick;
        _menuBtnClose.Clicked += OnMenuClick;
        Off();
    }

    public void AllBtnRaycastTarget(bool takesTaps) => menuCtrl.BlocksRaycasts = takesTaps;

    public void ChangeFavorite(bool isActive) => _menuBtnFavorite.ChangeColor(isActive);

    void OnMenuClick()
    {
        if (IsHiddenByPlayer) return;
        _animeCtrl.Stop();
        _screenTap(false);
        _animeCtrl.Play((_isOpen = !_isOpen) ? "Open" : "Close", () => _screenTap(true));
        AdvView.PlayUISE(true);
    }
}
