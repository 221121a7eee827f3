/*
 * Lets the player pick one of the owned costumes of a given hero. Open adds the costume now worn
 * at home to the args, and the picker base uses it as the starting choice. The facilitator makes
 * its models in Download, because the image model depends on the hero in the args. The presenter
 * turns each costume into a card, and CloseDialog returns the marked one, which the hero dialog
 * takes as the final choice.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Picks what a hero wears at home, and with it the hero.</summary>
public sealed class HomeSettingSelectCharaCostumeDialog() : DialogBase<HomeSettingSelectCharaCostumeDialogFacilitator>(DialogSize.DialogL,
    DialogButtonType.Double, HomeSettingDialog.Folder + "Dialog_HomeSettingCostume.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSettingChr");

    public static Task<DialogResult> Open(CharaModel chara, CancellationToken cancellationToken) => Open<HomeSettingSelectCharaCostumeDialog, DialogResult>(
        new DialogArgs(chara, DomainModelManager.GetHomeSettingModel().CostumeLive2DModel), cancellationToken);

    /// <param name="CostumeModel">the one worn at home now, which may be another hero's</param>
    public sealed record DialogArgs(CharaModel CharaModel, CostumeLive2DModel? CostumeModel) : IDialogArgs;
    /// <summary>
    /// The costume may be null, so the hero dialog accepts a result only if it is not cancelled and
    /// has one.
    /// </summary>
    public sealed record DialogResult(bool IsCancel, CostumeLive2DModel? CostumeModel) : IDialogResult;
}

public sealed class HomeSettingSelectCharaCostumeDialogFacilitator : PickerFacilitator<HomeSettingSelectCharaCostumeDialog.DialogArgs, CostumeLive2DModel>
{
    /// <summary>
    /// The models are added here and not in a constructor, as the image model needs the hero from
    /// Args. They go in ahead of the base call, so that the download includes their pictures.
    /// </summary>
    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels(new HomeSettingSelectCharaCostumeDialogModelPrefab(), new HomeSettingSelectCharaCostumeDialogModelImage(Args.CharaModel));
        return base.Download(cancellationToken);
    }

    /// <summary>
    /// The stored costume may belong to another hero, and then it is not among the entries shown.
    /// </summary>
    protected override PickerPresenter<CostumeLive2DModel> CreatePicker() => new HomeSettingSelectCharaCostumeDialogPresenterMain(Roles, Args.CostumeModel);
}

public sealed class HomeSettingSelectCharaCostumeDialogModelPrefab() : PickerModelPrefab<HomeSettingSelectCharaCostumeDialogViewIcon>("CostumeIcon.prefab");

/// <summary>The costumes of one hero that the player owns, and their pictures.</summary>
public sealed class HomeSettingSelectCharaCostumeDialogModelImage : ResourceModel
{
    public HomeSettingSelectCharaCostumeDialogModelImage(CharaModel chara)
    {
        // The list is set before the pictures are registered, since the next step reads the paths
        // from it.
        CostumeDataList = DomainModelManager.GetCostumeLive2DModelsByCharaId(chara.CharaId).FilterByHasCosutume();
        Resources.Add<Sprite>(CostumeDataList.Select(static costume => costume.GetCostumeDearnessIconPath()));
    }

    public List<CostumeLive2DModel> CostumeDataList { get; }

    /// <summary>
    /// Uses the same path as the constructor, which is the key the picture was registered under.
    /// </summary>
    public Sprite? IconOf(CostumeLive2DModel costume) => Resources.Get<Sprite>(costume.GetCostumeDearnessIconPath());
}

public sealed class HomeSettingSelectCharaCostumeDialogPresenterMain(Roles roles, CostumeLive2DModel? stored)
    : PickerPresenter<CostumeLive2DModel>(roles, roles.View<HomeSettingSelectCharaCostumeDialogViewMain>(), stored)
{
    readonly HomeSettingSelectCharaCostumeDialogModelPrefab _modelPrefab = roles.Model<HomeSettingSelectCharaCostumeDialogModelPrefab>();
    readonly HomeSettingSelectCharaCostumeDialogModelImage _modelImage = roles.Model<HomeSettingSelectCharaCostumeDialogModelImage>();

    /// <summary>
    /// Only this hero's costumes, so choosing one settles the hero as well.
    /// </summary>
    protected override IReadOnlyList<CostumeLive2DModel> Entries => _modelImage.CostumeDataList;

    /// <summary>
    /// Returns what is marked even on cancel, so the costume counts only together with IsCancel
    /// being false.
    /// </summary>
    public override IDialogResult CloseDialog(bool isCancel) => new HomeSettingSelectCharaCostumeDialog.DialogResult(isCancel, Marked);

    protected override PickerPanel CreatePanel(CostumeLive2DModel entry, Transform parent)
    {
        var icon = _modelPrefab.Create(parent);
        // A picture that is not found is passed on as null, with name and detail still shown.
        icon.CostumeCard.Show(_modelImage.IconOf(entry), entry.CostumeName, entry.CostumeDetail);
        return icon;
    }
}

public sealed class HomeSettingSelectCharaCostumeDialogViewMain : PickerView;

/// <summary>
/// Adds only the card to the shared panel; the presenter fills it when the panel is made.
/// </summary>
public sealed class HomeSettingSelectCharaCostumeDialogViewIcon : PickerPanel
{
    [Field] CostumeCard _costumeCard = null!;

    public CostumeCard CostumeCard => _costumeCard;
}
