namespace Pelso.Scene.Dialog;

/// <summary>
/// Opens a pop-up while its icon or panel is held, and keeps that bright meanwhile. There is one on each: what is wired anew,
/// as a reused cell is, forgets what it showed before.
/// </summary>
sealed class PopUpWiring : Component
{
    readonly ReactiveProperty<bool> _isLongTap = new();
    readonly Cancellation _wired = new();
    Action? _dim;

    public delegate Task Opening(ReadOnlyReactiveProperty<bool> isLongTap);

    public static void OfItem(IconItemView icon, Opening open, CancellationToken token) => On(icon).Wire(icon.OnLongTapIcon, icon.OnLongTapEndIcon,
        () => DialogManager.EnableUnmaskItem(icon.RectTransformItemImage, icon.RectTransformItemNum), DialogManager.DisableUnmaskItem, open, token);

    public static void OfPanel(RectTransform panel, Observable<Unit> longTap, Observable<Unit> longTapEnd, Opening open, CancellationToken token) =>
        On(panel.Object).Wire(longTap, longTapEnd, () => DialogManager.EnableUnmaskSkill(panel), DialogManager.DisableUnmaskSkillItem, open, token);

    public static void Unwire(Component held) => held.GetComponent<PopUpWiring>()?._wired.Dispose();

    static PopUpWiring On(Component held) => On(held.Object);
    static PopUpWiring On(SceneObject held) => held.GetComponent<PopUpWiring>() ?? held.Add<PopUpWiring>();

    void Wire(Observable<Unit> longTap, Observable<Unit> longTapEnd, Action brighten, Action dim, Opening open, CancellationToken cancellationToken)
    {
        _wired.CreateCancellationTokenSource(cancellationToken);
        longTap.Subscribe(_ =>
        {
            _isLongTap.Value = true;
            _dim = dim;
            brighten();
            open(_isLongTap).Forget("pop-up");
        }).RegisterTo(_wired.Token);
        longTapEnd.Subscribe(_ => Release()).RegisterTo(_wired.Token);
        _wired.Token.Register(Release);
    }

    // What is hidden hears of no lifted finger.
    protected override void OnDisabled() => Release();
    protected override void OnDestroyed() => _wired.Dispose();

    void Release()
    {
        if (!_isLongTap.Value) return;
        _isLongTap.Value = false;
        if (DialogManager.IsReady) _dim!();
    }
}
