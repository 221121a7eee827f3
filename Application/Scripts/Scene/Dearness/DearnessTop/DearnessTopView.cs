/*
 * Runs the base after the tutorial, with the stored line-up, the phone, the dialog for changing
 * heroes and a mode that hides the controls. Init binds every control and must run before SetUp,
 * which offers a talk and draws the figures. Each change of line-up goes through ModelSetUp, so
 * that LineUp, the room and the figures stay in step, and the presenter later saves that same
 * LineUp.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed partial class DearnessTopView : DearnessTopViewBase
{
    [Field] OskorButton _charaChangeBtn = null!, _phoneBtn = null!, _uiOffBtn = null!, _uiOnBtn = null!;
    [Field] SceneObject _phoneBadge = null!, _base = null!;
    [Field] DearnessTorixPhoneController _torixPhoneController = null!;
    [Field] OskorButton _classTalkBtn = null!, _nextTextBtn = null!;
    [Field] Animator _talkBtnAnim = null!;

    public override void Init(DearnessTopPresenter presenter)
    {
        base.Init(presenter);
        LineUp = BaseLineUp.Stored;
        _torixPhoneController.Init(presenter.ChangeHeaderText, PhoneClosed);
        _torixPhoneController.SetIconModel(presenter.TorixPhoneModelIcon);
        // No button sound here, as TapTalk plays a knock of its own.
        foreach (var (slot, figure) in Slots.Index()) figure.OnClick.Bind(() => CharaTapAct(slot), Object.Token, DialogButtonSEType.None);
        _classTalkBtn.OnClickAsObservable().Bind(ClassTalk, Object.Token, DialogButtonSEType.None);
        PrivateBtn.OnClick.Bind(PrivateBtnAct, Object.Token);
        _charaChangeBtn.OnClickAsObservable().Bind(CharaChangeDialogOpen, Object.Token);
        _phoneBtn.OnClickAsObservable().Bind(OpenPhone, Object.Token);
        _uiOffBtn.OnClickAsObservable().Bind(UIOff, Object.Token);
        _uiOnBtn.OnClickAsObservable().Bind(UIOn, Object.Token, DialogButtonSEType.None);
        VipRoomBtn.OnClickAsObservable().Bind(DearnessTopPresenter.MoveVipRoom, Object.Token, DialogButtonSEType.Confirm);
        UpdatePhoneBadge();
    }

    public override async Task SetUp()
    {
        ClassCheck();
        await base.SetUp();
        AdjustManager.SendMoveDearness();
    }

    public override void Leave()
    {
        base.Leave();
        _talkBtnAnim.Object.SetActive(false);
        _torixPhoneController.Leave();
    }

    /// <summary>
    /// A message counts for the badge when it is open and not yet read. The badge is worked out
    /// anew at Init and at each closing of the phone.
    /// </summary>
    void UpdatePhoneBadge() =>
        _phoneBadge.SetActive(DomainModelManager.AllLimeMessageModelCollection.Exists(static message => message is { IsOpen: true, IsRead: false }));

    async Task OpenPhone()
    {
        // The base is hidden only after the phone has slid in, or it would vanish in plain sight.
        // On closing, the phone calls PhoneClosed before it slides out, for the same reason.
        await _torixPhoneController.TorixPhoneOpenAct();
        SetUncovered(false);
    }

    void PhoneClosed()
    {
        SetUncovered(true);
        UpdatePhoneBadge();
    }

    // What lies under the phone need not be drawn.
    void SetUncovered(bool isUncovered)
    {
        _base.SetActive(isUncovered);
        Figures.SetFilmed(isUncovered);
    }

    async Task PrivateBtnAct() => await ModelSetUp(await LineUp.ChangeAccess(Object.Token));

    async Task CharaChangeDialogOpen()
    {
        var changed = await DearnessTopChangeChrDialog.Open(new(Figures, LineUp), Object.Token);
        // Undoes the SetCounter(false) with which the dialog began.
        Figures.SetCounter(true);
        // Needed after a cancel too, since the dialog has drawn its edits on these same figures.
        await ModelSetUp(changed.LineUp);
        // A talk on offer survives only if the new line-up can still hold it. No new one is
        // offered, as ClassCheck runs only in SetUp.
        if (!BaseTalks.CanBeHeld(_classTalk, LineUp)) Offer([]);
    }

    async Task UIOff()
    {
        // Taps are held until the method ends, so the two modes cannot overlap while the header
        // moves.
        using var hold = ScreenTapManager.HoldTap();
        PlayControls("Out");
        await HeaderManager.Out(Object.Token);
        // Shown last, once the header is out, because this button is the way back.
        _uiOnBtn.Object.SetActive(true);
    }

    async Task UIOn()
    {
        using var hold = ScreenTapManager.HoldTap();
        _uiOnBtn.Object.SetActive(false);
        PlayControls("In");
        await HeaderManager.In(Object.Token);
    }
}
