using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class DearnessTopView : ViewBase
{
    [Field] Canvas _charaCanvas = null!;
    [Field] BaseSlotView[] _sdInfo = null!;
    [Field] OskorButton _classTalkBtn = null!, _nextTextBtn = null!, _charaChangeBtn = null!, _phoneBtn = null!, _vipRoomBtn = null!;
    [Field] OskorButton _uiOffBtn = null!, _uiOnBtn = null!;
    [Field] PrivateSwitch _privateBtn = null!;
    [Field] Animator _baseTopAnim = null!;
    [Field] SceneObject _phoneBadge = null!;
    [Field] OskorImage _sdIcon = null!;
    [Field] DearnessTorixPhoneController _torixPhoneController = null!;

    public BaseFigures Figures { get; private set; } = null!;
    public IReadOnlyList<BaseSlotView> Slots => _sdInfo;
    public OskorButton ClassTalkBtn => _classTalkBtn;
    public OskorButton CharaChangeBtn => _charaChangeBtn;
    public OskorButton PhoneBtn => _phoneBtn;
    public OskorButton VipRoomBtn => _vipRoomBtn;
    public OskorButton UIOffBtn => _uiOffBtn;
    public PrivateSwitch PrivateBtn => _privateBtn;
    public DearnessTorixPhoneController Phone => _torixPhoneController;

    public async Task SetUp(BaseLineUp lineUp)
    {
        Figures = new(_charaCanvas, Object.Token);
        _sdIcon.Sprite = await ResourceManager.Load<Sprite>(DomainModelManager.GetVipRoomCharaModel().GetSDIcon01Path(), Object.Token, Object.Token);
        await Show(lineUp);
    }

    public async Task Show(BaseLineUp lineUp)
    {
        _privateBtn.Show(lineUp.IsPrivate);
        foreach (var (slot, view) in _sdInfo.Index()) view.Show(lineUp.Slots[slot] == null ? null : Figures.TextureOf(slot));
        await Figures.Show(lineUp);
    }

    public void UpdatePhoneBadge() =>
        _phoneBadge.SetActive(DomainModelManager.AllLimeMessageModelCollection.Exists(static message => message is { IsOpen: true, IsRead: false }));

    /// <summary>Done when the player has tapped the line away.</summary>
    public async Task Say(int slot, string text, string motion)
    {
        Figures.Play(slot, motion);
        _sdInfo[slot].Open(text);
        await Tapped(_nextTextBtn);
        _sdInfo[slot].Close();
        Figures.Rest(slot);
    }

    public async Task HideControlsUntilTap()
    {
        using (ScreenTapManager.HoldTap()) await Task.WhenAll(_baseTopAnim.Play("Out", Object.Token), HeaderManager.Out(Object.Token));
        await Tapped(_uiOnBtn);
        using (ScreenTapManager.HoldTap()) await Task.WhenAll(_baseTopAnim.Play("In", Object.Token), HeaderManager.In(Object.Token));
    }

    async Task Tapped(OskorButton cover)
    {
        cover.Object.SetActive(true);
        await cover.OnClickAsObservable().FirstAsync(Object.Token);
        cover.Object.SetActive(false);
    }
}
