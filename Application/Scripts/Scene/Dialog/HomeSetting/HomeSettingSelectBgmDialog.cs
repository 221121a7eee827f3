namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Picks the music; it is heard once it is saved.</summary>
public sealed class HomeSettingSelectBgmDialog()
    : DialogBase<HomeSettingSelectBgmDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double, HomeSettingDialog.Folder + "Dialog_HomeSettingBGM.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSettingBGM");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<HomeSettingSelectBgmDialog, DialogResult>(new DialogArgs(DomainModelManager.GetHomeSettingModel().HomeBGMModel), cancellationToken);

    public sealed record DialogArgs(HomeBGMModel? HomeBgmModel) : IDialogArgs;
    public sealed record DialogResult(bool IsCancel, HomeBGMModel? HomeBgmModel) : IDialogResult;
}

public sealed class HomeSettingSelectBgmDialogFacilitator()
    : PickerFacilitator<HomeSettingSelectBgmDialog.DialogArgs, HomeBGMModel, HomeSettingSelectBgmDialogViewMain>("Panel_Bgm.prefab")
{
    protected override List<HomeBGMModel> Entries => DomainModelManager.GetAllHomeBGMModelCollection().FindAll(static tune => tune.HasBGM);
    protected override HomeBGMModel? Stored => Args.HomeBgmModel;

    protected override IDialogResult Answer(int button) => new HomeSettingSelectBgmDialog.DialogResult(button == 0, Marked);
}

public sealed class HomeSettingSelectBgmDialogViewMain : PickerView;

public sealed class HomeSettingSelectBgmDialogViewPanel : PickerPanel<HomeBGMModel>
{
    [Field] Text _text = null!;

    public override Task Show(HomeBGMModel entry, ResourceSet resources, CancellationToken cancellationToken)
    {
        _text.Value = $"{entry.BGMName}\n{entry.BGMDetail}";
        return Task.CompletedTask;
    }
}
