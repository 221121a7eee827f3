using Pelso.Engine.Drawing;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Picks the room, and whether it follows the time of day.</summary>
public sealed class HomeSettingSelectBgDialog()
    : DialogBase<HomeSettingSelectBgDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double, HomeSettingDialog.Folder + "Dialog_HomeSettingBg.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSettingBg");

    public static Task<DialogResult> Open(CancellationToken cancellationToken)
    {
        var stored = DomainModelManager.GetHomeSettingModel();
        return Open<HomeSettingSelectBgDialog, DialogResult>(new DialogArgs(stored.IsChangeBg, stored.HomeBgModel!), cancellationToken);
    }

    public sealed record DialogArgs(bool IsChangeBg, HomeBgModel HomeBgModel) : IDialogArgs;
    public sealed record DialogResult(bool IsCancel, bool IsChangeBg, HomeBgModel HomeBgModel) : IDialogResult;
}

public sealed class HomeSettingSelectBgDialogFacilitator()
    : PickerFacilitator<HomeSettingSelectBgDialog.DialogArgs, HomeBgModel, HomeSettingSelectBgDialogViewMain>("Panel_Bg.prefab")
{
    protected override List<HomeBgModel> Entries => DomainModelManager.GetAllHomeBgModelCollection().FindAll(static bg => bg.HasBg);
    protected override HomeBgModel Stored => Args.HomeBgModel;
    protected override bool IsChanged => base.IsChanged || View.IsToggle != Args.IsChangeBg;

    protected override IDialogResult Answer(int button) => new HomeSettingSelectBgDialog.DialogResult(button == 0, View.IsToggle, Marked ?? Stored);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        View.IsToggle = Args.IsChangeBg;
        View.OnToggle.AsUnitObservable().Bind(CheckUpdateButton, Roles.Token);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class HomeSettingSelectBgDialogViewMain : PickerView
{
    [Field] OskorToggle _oskorToggle = null!;

    public bool IsToggle { get => _oskorToggle.IsOn; set => _oskorToggle.IsOn = value; }
    public Observable<bool> OnToggle => Observable.FromEvent<bool>(add => _oskorToggle.ValueChanged += add, remove => _oskorToggle.ValueChanged -= remove);
}

public sealed class HomeSettingSelectBgDialogViewPanel : PickerPanel<HomeBgModel>
{
    [Field] OskorImage _oskorImage = null!;
    [Field] SceneObject _animationIconObj = null!;

    public override async Task Show(HomeBgModel entry, ResourceSet resources, CancellationToken cancellationToken)
    {
        _animationIconObj.SetActive(entry.BgCategory == CBgCategory.Bg02Anim);
        _oskorImage.Sprite = await resources.Load<Sprite>(entry.GetBgThumbnailPath(), cancellationToken);
    }
}
