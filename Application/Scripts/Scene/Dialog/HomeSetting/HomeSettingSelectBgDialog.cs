/*
 * Lets the player pick one of the rooms they own and switch the time-of-day flag. Open reads the
 * stored room and flag and passes them as args, against which the presenter compares to tell
 * whether there is anything to save. The image model provides the entries and thumbnails, the
 * prefab model makes the panels, and marking a room is left to the shared picker base. Nothing is
 * stored here: the result goes back to the caller.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Picks the room, and whether it follows the time of day.</summary>
public sealed class HomeSettingSelectBgDialog()
    : DialogBase<HomeSettingSelectBgDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double, HomeSettingDialog.Folder + "Dialog_HomeSettingBg.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSettingBg");

    public static Task<DialogResult> Open(CancellationToken cancellationToken)
    {
        // Both starting values come from one reading of the setting model, so they belong
        // together.
        var stored = DomainModelManager.GetHomeSettingModel();
        return Open<HomeSettingSelectBgDialog, DialogResult>(new DialogArgs(stored.IsChangeBg, stored.HomeBgModel!), cancellationToken);
    }

    public sealed record DialogArgs(bool IsChangeBg, HomeBgModel HomeBgModel) : IDialogArgs;
    /// <summary>
    /// A cancelled result carries a room and a flag too, so callers must look at IsCancel before
    /// they use them.
    /// </summary>
    public sealed record DialogResult(bool IsCancel, bool IsChangeBg, HomeBgModel HomeBgModel) : IDialogResult;
}

public sealed class HomeSettingSelectBgDialogFacilitator : PickerFacilitator<HomeSettingSelectBgDialog.DialogArgs, HomeBgModel>
{
    /// <summary>
    /// The presenter fetches both models through Roles, so they have to be added before it is
    /// created.
    /// </summary>
    public HomeSettingSelectBgDialogFacilitator() => AddModels(new HomeSettingSelectBgDialogModelImage(), new HomeSettingSelectBgDialogModelPrefab());

    protected override PickerPresenter<HomeBgModel> CreatePicker() => new HomeSettingSelectBgDialogPresenterMain(Roles, Args);
}

public sealed class HomeSettingSelectBgDialogModelPrefab() : PickerModelPrefab<HomeSettingSelectBgDialogViewPanel>("Panel_Bg.prefab");

public sealed class HomeSettingSelectBgDialogModelImage : ResourceModel
{
    /// <summary>
    /// Property initializers run before the constructor body, so BgList is already filled when its
    /// thumbnails are registered.
    /// </summary>
    public HomeSettingSelectBgDialogModelImage() => Resources.Add<Sprite>(BgList.Select(static bg => bg.GetBgThumbnailPath()));

    /// <summary>
    /// Only owned rooms are kept, so the player cannot mark one they lack. The list is made once
    /// and stays the same while the dialog is open.
    /// </summary>
    public List<HomeBgModel> BgList { get; } = DomainModelManager.GetAllHomeBgModelCollection().FindAll(static bg => bg.HasBg);

    /// <summary>
    /// Looks up by the same path that the constructor registered; change one and the other must
    /// follow.
    /// </summary>
    public Sprite? GetBgData(HomeBgModel bg) => Resources.Get<Sprite>(bg.GetBgThumbnailPath());
}

public sealed class HomeSettingSelectBgDialogPresenterMain(Roles roles, HomeSettingSelectBgDialog.DialogArgs args)
    : PickerPresenter<HomeBgModel>(roles, roles.View<HomeSettingSelectBgDialogViewMain>(), args.HomeBgModel)
{
    readonly HomeSettingSelectBgDialogModelPrefab _modelPrefab = roles.Model<HomeSettingSelectBgDialogModelPrefab>();
    readonly HomeSettingSelectBgDialogModelImage _modelImage = roles.Model<HomeSettingSelectBgDialogModelImage>();
    readonly HomeSettingSelectBgDialogViewMain _viewMain = roles.View<HomeSettingSelectBgDialogViewMain>();

    protected override IReadOnlyList<HomeBgModel> Entries => _modelImage.BgList;
    /// <summary>
    /// The flag counts as a change of its own. With true stored, switching to false makes the
    /// dialog changed though the room is the same, and switching back undoes that.
    /// </summary>
    protected override bool IsChanged => base.IsChanged || _viewMain.IsToggle != args.IsChangeBg;

    public override Task Start(CancellationToken cancellationToken)
    {
        // Set before the binding below, so that this first value does not reach CheckUpdateButton
        // as if the player had changed it.
        _viewMain.IsToggle = args.IsChangeBg;
        // The base knows nothing of the toggle, so each change must ask for the button check here.
        Bind(_viewMain.OnToggle.AsUnitObservable(), CheckUpdateButton);
        return Task.CompletedTask;
    }

    /// <summary>
    /// With no room marked, the one from the args is returned, so the result holds a room in either
    /// case.
    /// </summary>
    public override IDialogResult CloseDialog(bool isCancel) =>
        new HomeSettingSelectBgDialog.DialogResult(isCancel, _viewMain.IsToggle, Marked ?? args.HomeBgModel);

    protected override PickerPanel CreatePanel(HomeBgModel entry, Transform parent)
    {
        var panel = _modelPrefab.Create(parent);
        panel.Image.Sprite = _modelImage.GetBgData(entry);
        // Set for both outcomes, so the icon's state does not depend on how the prefab was saved.
        panel.AnimIconObj.SetActive(entry.BgCategory == CBgCategory.Bg02Anim);
        return panel;
    }
}

public sealed class HomeSettingSelectBgDialogViewMain : PickerView
{
    [Field] OskorToggle _oskorToggle = null!;

    public bool IsToggle { get => _oskorToggle.IsOn; set => _oskorToggle.IsOn = value; }
    /// <summary>
    /// The handler is attached on subscription and taken off when the subscription ends.
    /// </summary>
    public Observable<bool> OnToggle => Observable.FromEvent<bool>(add => _oskorToggle.ValueChanged += add, remove => _oskorToggle.ValueChanged -= remove);
}

public sealed class HomeSettingSelectBgDialogViewPanel : PickerPanel
{
    [Field] OskorImage _oskorImage = null!;
    [Field] SceneObject _animationIconObj = null!;

    public OskorImage Image => _oskorImage;
    public SceneObject AnimIconObj => _animationIconObj;
}
