/*
 * Lets the player pick one of the tunes they own for the home screen. Open passes the stored tune,
 * which may be null, down to the picker base as the starting choice. The data model lists the
 * tunes, the prefab model makes a panel for each, and CloseDialog returns the marked tune to the
 * caller, who saves it.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Picks the music; it is heard once it is saved.</summary>
public sealed class HomeSettingSelectBgmDialog()
    : DialogBase<HomeSettingSelectBgmDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double, HomeSettingDialog.Folder + "Dialog_HomeSettingBGM.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSettingBGM");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<HomeSettingSelectBgmDialog, DialogResult>(new DialogArgs(DomainModelManager.GetHomeSettingModel().HomeBGMModel), cancellationToken);

    /// <summary>
    /// Null when the home screen has no tune stored; the picker then starts without one.
    /// </summary>
    public sealed record DialogArgs(HomeBGMModel? HomeBgmModel) : IDialogArgs;
    public sealed record DialogResult(bool IsCancel, HomeBGMModel? HomeBgmModel) : IDialogResult;
}

public sealed class HomeSettingSelectBgmDialogFacilitator : PickerFacilitator<HomeSettingSelectBgmDialog.DialogArgs, HomeBGMModel>
{
    /// <summary>
    /// Both models are fetched by the presenter through Roles, so they are added here, before it is
    /// made.
    /// </summary>
    public HomeSettingSelectBgmDialogFacilitator() => AddModels(new HomeSettingSelectBgmDialogModelPrefab(), new HomeSettingSelectBgmDialogModelBgmData());

    /// <summary>
    /// The tune alone is handed on, not the whole args, as the presenter needs nothing else from
    /// them.
    /// </summary>
    protected override PickerPresenter<HomeBGMModel> CreatePicker() => new HomeSettingSelectBgmDialogPresenterMain(Roles, Args.HomeBgmModel);
}

public sealed class HomeSettingSelectBgmDialogModelPrefab() : PickerModelPrefab<HomeSettingSelectBgmDialogViewPanel>("Panel_Bgm.prefab");

/// <summary>
/// A plain model without resources: the panels show text only, so there are no pictures to load.
/// </summary>
public sealed class HomeSettingSelectBgmDialogModelBgmData : ModelBase
{
    /// <summary>
    /// Filtered once, when the model is made; tunes the player does not own get no panel.
    /// </summary>
    public List<HomeBGMModel> BgmList { get; } = DomainModelManager.GetAllHomeBGMModelCollection().FindAll(static tune => tune.HasBGM);

    public HomeBGMModel GetBgm(long bgmId) => BgmList.First(tune => tune.BGMId == bgmId);
}

public sealed class HomeSettingSelectBgmDialogPresenterMain(Roles roles, HomeBGMModel? stored)
    : PickerPresenter<HomeBGMModel>(roles, roles.View<HomeSettingSelectBgmDialogViewMain>(), stored)
{
    readonly HomeSettingSelectBgmDialogModelPrefab _modelPrefab = roles.Model<HomeSettingSelectBgmDialogModelPrefab>();
    readonly HomeSettingSelectBgmDialogModelBgmData _modelBgmData = roles.Model<HomeSettingSelectBgmDialogModelBgmData>();

    protected override IReadOnlyList<HomeBGMModel> Entries => _modelBgmData.BgmList;

    /// <summary>
    /// Marked is passed as it is and can be null, unlike the room dialog, which falls back to its
    /// args. Callers read the tune only after checking IsCancel.
    /// </summary>
    public override IDialogResult CloseDialog(bool isCancel) => new HomeSettingSelectBgmDialog.DialogResult(isCancel, Marked);

    protected override PickerPanel CreatePanel(HomeBGMModel entry, Transform parent)
    {
        var panel = _modelPrefab.Create(parent);
        // Name and detail share one text field, with the name on the first line.
        panel.Text.Value = $"{entry.BGMName}\n{entry.BGMDetail}";
        return panel;
    }
}

public sealed class HomeSettingSelectBgmDialogViewMain : PickerView;

public sealed class HomeSettingSelectBgmDialogViewPanel : PickerPanel
{
    [Field] Text _text = null!;

    public Text Text => _text;
}
