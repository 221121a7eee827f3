using Pelso.Engine.Drawing;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Picks what a hero wears at home, and with it the hero.</summary>
public sealed class HomeSettingSelectCharaCostumeDialog() : DialogBase<HomeSettingSelectCharaCostumeDialogFacilitator>(DialogSize.DialogL,
    DialogButtonType.Double, HomeSettingDialog.Folder + "Dialog_HomeSettingCostume.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSettingChr");

    public static Task<DialogResult> Open(CharaModel chara, CancellationToken cancellationToken) =>
        Open<HomeSettingSelectCharaCostumeDialog, DialogResult>(new DialogArgs(chara,
            DomainModelManager.GetHomeSettingModel().CostumeLive2DModel), cancellationToken);

    /// <param name="CostumeModel">the one worn at home now, which may be another hero's</param>
    public sealed record DialogArgs(CharaModel CharaModel, CostumeLive2DModel? CostumeModel) : IDialogArgs;
    public sealed record DialogResult(bool IsCancel, CostumeLive2DModel? CostumeModel) : IDialogResult;
}

public sealed class HomeSettingSelectCharaCostumeDialogFacilitator()
    : PickerFacilitator<HomeSettingSelectCharaCostumeDialog.DialogArgs, CostumeLive2DModel, HomeSettingSelectCharaCostumeDialogViewMain>("CostumeIcon.prefab")
{
    protected override List<CostumeLive2DModel> Entries => DomainModelManager.GetCostumeLive2DModelsByCharaId(Args.CharaModel.CharaId).FilterByHasCosutume();
    protected override CostumeLive2DModel? Stored => Args.CostumeModel;

    protected override IDialogResult Answer(int button) => new HomeSettingSelectCharaCostumeDialog.DialogResult(button == 0, Marked);
}

public sealed class HomeSettingSelectCharaCostumeDialogViewMain : PickerView;

public sealed class HomeSettingSelectCharaCostumeDialogViewIcon : PickerPanel<CostumeLive2DModel>
{
    [Field] OskorImage _oskorImage = null!;
    [Field] Text _nameText = null!;

    public override async Task Show(CostumeLive2DModel entry, ResourceSet resources, CancellationToken cancellationToken)
    {
        _nameText.Value = entry.CostumeName;
        _oskorImage.Sprite = await resources.Load<Sprite>(entry.GetCostumeDearnessIconPath(), cancellationToken);
    }
}
