/*
 * Holds what the normal view and the tutorial view share: the slots, the figures, the access
 * switch, the private room and the animations that bring the controls in and out. A derived Init
 * calls the one here and then sets LineUp; SetUp draws that line-up and plays the controls in, and
 * Leave plays them out. ModelSetUp is the single step that takes on a new line-up.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The figures and controls of the base, as the player and the guide both see them.</summary>
public abstract class DearnessTopViewBase : ViewBase
{
    [Field] Canvas _charaCanvas = null!;
    [Field] SdInfo[] _sdInfo = null!;
    [Field] Animator _sdAnim = null!, _baseTopAnim = null!, _charChangeBtnAnim = null!, _vipLoomBtnAnim = null!, _uiOffAnim = null!;
    [Field] PrivateSwitch _privateBtn = null!;
    [Field] SceneObject[] _privateRoom = null!;
    [Field] OskorButton _vipRoomBtn = null!;
    [Field] OskorImage _sdIcon = null!;

    public BaseLineUp LineUp { get; protected set; } = null!;

    protected DearnessTopPresenter Presenter { get; private set; } = null!;
    protected BaseFigures Figures { get; private set; } = null!;
    protected IReadOnlyList<SdInfo> Slots => _sdInfo;
    protected PrivateSwitch PrivateBtn => _privateBtn;
    protected OskorButton VipRoomBtn => _vipRoomBtn;

    public virtual void Init(DearnessTopPresenter presenter) => (Presenter, Figures) = (presenter, new(_charaCanvas, Object.Token));

    public virtual async Task SetUp()
    {
        // Loading starts before the figures are set up and is awaited after, so both run side by
        // side. The entrance plays only when both are ready.
        var icon = Presenter.SdModel.LoadSdImage(DomainModelManager.GetVipRoomCharaModel().GetSDIcon01Path());
        await ModelSetUp(LineUp);
        _sdIcon.Sprite = await icon;
        _sdAnim.Play("On");
        PlayControls("In");
    }

    public virtual void Leave()
    {
        _sdAnim.Play("Out");
        PlayControls("Out");
    }

    protected Task ModelSetUp(BaseLineUp lineUp)
    {
        LineUp = lineUp;
        ShowRoom(lineUp.IsPrivate);
        // An empty slot gets null instead of a texture, so that no figure is shown for it.
        foreach (var (slot, view) in _sdInfo.Index()) view.Show(lineUp.Slots[slot] == null ? null : Figures.TextureOf(slot));
        return Figures.Show(lineUp);
    }

    /// <summary>
    /// Changes only what is seen. LineUp is left alone, which lets the guide use it without a real
    /// change of access.
    /// </summary>
    protected void ShowRoom(bool isPrivate)
    {
        _privateBtn.Show(isPrivate);
        foreach (var part in _privateRoom) part.SetActive(isPrivate);
    }

    protected void PlayControls(string state)
    {
        foreach (var control in (Animator[])[_baseTopAnim, _charChangeBtnAnim, _vipLoomBtnAnim, _uiOffAnim]) control.Play(state);
    }
}
