/*
 * Edits the base's line-up in a dialog while the opener's own figures follow along. Each edit in
 * the presenter, be it a switch of access, a picked hero or a costume, yields a line-up that goes
 * through Show, which stores it, redraws slots and figures and decides whether OK can be pressed.
 * The facilitator builds the result from the presenter's last line-up or from the one in the
 * arguments. Since the BaseFigures belong to the opener as well, it has to show the returned
 * line-up after a cancel too, or the figures would keep the dropped edits.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.ChrList;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>Edits who stands in the base. The figures change at once; the opener shows whatever line-up comes back.</summary>
public sealed class DearnessTopChangeChrDialog() : DialogBase<DearnessTopChangeChrFacilitator>(DialogSize.DialogEX, DialogButtonType.Double,
    DearnessCommon.Dialogs + "DIalog_ChangeChr.prefab")
{
    public override string TitleText => "拠点キャラクター変更";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<DearnessTopChangeChrDialog, DialogResult>(args, token);

    public sealed record DialogArgs(BaseFigures Figures, BaseLineUp LineUp) : IDialogArgs;
    public sealed record DialogResult(BaseLineUp LineUp) : IDialogResult;
}

public sealed class DearnessTopChangeChrFacilitator : DialogFacilitatorBase<DearnessTopChangeChrDialog.DialogArgs>
{
    DearnessTopChangeChrPresenterMain _presenterMain = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args, SetOKButtonActive);

    /// <summary>
    /// Button 0 gives back the very line-up from the arguments, so the opener can draw the old
    /// state again.
    /// </summary>
    protected override IDialogResult Answer(int button) => new DearnessTopChangeChrDialog.DialogResult(button == 0 ? Args.LineUp : _presenterMain.LineUp);

    void SetOKButtonActive(bool isActive) => CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(isActive);
}

public sealed class DearnessTopChangeChrPresenterMain(Roles roles, DearnessTopChangeChrDialog.DialogArgs args, Action<bool> okBtnActive) : PresenterBase(roles)
{
    readonly DearnessTopChangeChrViewMain _viewMain = roles.View<DearnessTopChangeChrViewMain>();

    public BaseLineUp LineUp { get; private set; } = args.LineUp;

    public override Task Start(CancellationToken cancellationToken)
    {
        Bind(_viewMain.PrivateBtn.OnClick, async () => await Show(await LineUp.ChangeAccess(Token)));
        foreach (var (slot, view) in _viewMain.Slots.Index())
        {
            Bind(view.CharaChangeBtn.OnClickAsObservable(), () => OpenChrListDialog(slot));
            Bind(view.CostumeChangeBtn.OnClickAsObservable(), () => OpneCostumeListDialog(slot));
        }
        // Stays off while the dialog is open; DearnessTopView turns it on again when the result
        // arrives.
        args.Figures.SetCounter(false);
        return Show(LineUp);
    }

    Task Show(BaseLineUp lineUp)
    {
        LineUp = lineUp;
        _viewMain.SetUp(lineUp, args.Figures);
        // OK needs at least one hero and a line-up object other than the one received. The check
        // is by reference, so the first call from Start leaves OK off.
        okBtnActive(lineUp.Heroes.Count > 0 && !ReferenceEquals(lineUp, args.LineUp));
        return args.Figures.Show(lineUp);
    }

    async Task OpenChrListDialog(int slot)
    {
        // An empty slot passes 0 as the selected hero, and a result without a hero leaves the
        // line-up as it was.
        var picked = await ChrListDialog.Open(new(isClothes: true)
        {
            SelectedCharaId = LineUp.Slots[slot]?.CharaId ?? 0, ExistsCharaIds = LineUp.Heroes.ConvertAll(static hero => hero.CharaId),
        }, Token);
        if (picked.CharaModel is { } hero) await Show(LineUp.Place(slot, hero));
    }

    async Task OpneCostumeListDialog(int slot)
    {
        // The slot must hold a hero here. Costumes can be changed only in a private line-up;
        // otherwise a message is shown and nothing changes.
        var worn = LineUp.Slots[slot]!;
        if (!LineUp.IsPrivate) await NormalDialog.Tell(20, 26, BotButton.Pink(NormalDialog.Button(3)), Token);
        else if ((await DearnessChangeCostumeDialog.Open(new(worn.CharaId, true, worn.ID), Token)).CostumeSDModel is { } costume)
            await Show(LineUp.Wear(slot, costume));
    }
}

public sealed class DearnessTopChangeChrViewMain : ViewBase
{
    [Field] PrivateSwitch _privateBtn = null!;
    [Field] ChangeChrSlotView[] _sdInfos = null!;

    public PrivateSwitch PrivateBtn => _privateBtn;
    public IReadOnlyList<ChangeChrSlotView> Slots => _sdInfos;

    public void SetUp(BaseLineUp lineUp, BaseFigures figures)
    {
        _privateBtn.Show(lineUp.IsPrivate);
        foreach (var (slot, view) in _sdInfos.Index()) view.Show(lineUp.Slots[slot]?.CharaModel, figures.TextureOf(slot));
    }
}
