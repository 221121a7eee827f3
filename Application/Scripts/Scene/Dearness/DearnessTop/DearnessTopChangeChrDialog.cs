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
    BaseLineUp _lineUp = null!;

    DearnessTopChangeChrViewMain View => Roles.View<DearnessTopChangeChrViewMain>();

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];

    protected override IDialogResult Answer(int button) => new DearnessTopChangeChrDialog.DialogResult(button == 0 ? Args.LineUp : _lineUp);

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        View.PrivateBtn.OnClick.Bind(async () => await Show(await _lineUp.ChangeAccess(Roles.Token)), Roles.Token);
        foreach (var (slot, view) in View.Slots.Index())
        {
            view.CharaChangeBtn.OnClickAsObservable().Bind(() => PickHero(slot), Roles.Token);
            view.CostumeChangeBtn.OnClickAsObservable().Bind(() => PickCostume(slot), Roles.Token);
        }
        await Show(Args.LineUp);
    }

    Task Show(BaseLineUp lineUp)
    {
        _lineUp = lineUp;
        View.PrivateBtn.Show(lineUp.IsPrivate);
        foreach (var (slot, view) in View.Slots.Index()) view.Show(lineUp.Slots[slot]?.CharaModel, Args.Figures.TextureOf(slot));
        CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(lineUp.Heroes.Count > 0);
        return Args.Figures.Show(lineUp);
    }

    async Task PickHero(int slot)
    {
        var picked = await ChrListDialog.Open(new()
        {
            IsClothes = true, SelectedCharaId = _lineUp.Slots[slot]?.CharaId ?? 0, ExistsCharaIds = _lineUp.Heroes.ConvertAll(static hero => hero.CharaId),
        }, Roles.Token);
        if (picked.CharaModel is { } hero) await Show(_lineUp.Place(slot, hero));
    }

    async Task PickCostume(int slot)
    {
        var worn = _lineUp.Slots[slot]!;
        if (!_lineUp.IsPrivate) await NormalDialog.Tell(20, 26, BotButton.Pink(NormalDialog.Button(3)), Roles.Token);
        else if ((await DearnessChangeCostumeDialog.Open(new(worn.CharaId, true, worn.ID), Roles.Token)).CostumeSDModel is { } costume)
            await Show(_lineUp.Wear(slot, costume));
    }
}

public sealed class DearnessTopChangeChrViewMain : ViewBase
{
    [Field] PrivateSwitch _privateBtn = null!;
    [Field] ChangeChrSlotView[] _sdInfos = null!;

    public PrivateSwitch PrivateBtn => _privateBtn;
    public IReadOnlyList<ChangeChrSlotView> Slots => _sdInfos;
}

public sealed class ChangeChrSlotView : Component
{
    [Field] OskorRawImage _sdRawImage = null!;
    [Field] OskorButton _heroButton = null!, _costumeChangeBtn = null!;
    [Field] SceneObject _empty = null!;
    [Field] Text _charaName = null!;

    public OskorButton CharaChangeBtn => _heroButton;
    public OskorButton CostumeChangeBtn => _costumeChangeBtn;

    public void Show(CharaModel? hero, Engine.Drawing.RenderTexture figure)
    {
        (_sdRawImage.RenderTexture, _charaName.Value, _costumeChangeBtn.Interactable) = (figure, hero?.CharaName ?? "", hero != null);
        _sdRawImage.Object.SetActive(hero != null);
        _empty.SetActive(hero == null);
    }
}
