/*
 * Lets the player choose among a hero's owned costumes. The presenter collects the models of the
 * wanted kind and, in Start, hands them to the view as plain tuples. The view makes one item for
 * each and remembers the last id tapped. When the dialog is answered, the facilitator asks the
 * presenter, which finds the model by that id.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>Picks one of a hero's costumes, for the small figure or for the model. It only reports the choice.</summary>
public sealed class DearnessChangeCostumeDialog() : DialogBase<DearnessChangeCostumeFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    DearnessCommon.Dialogs + "Dialog_ChangeCostume.prefab")
{
    public override string TitleText => "衣装変更";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<DearnessChangeCostumeDialog, DialogResult>(args, token);

    public sealed record DialogArgs(long CharaId, bool IsSDCostume, long SelectedCostumeId) : IDialogArgs;
    public sealed record DialogResult(CostumeSDModel? CostumeSDModel, CostumeLive2DModel? CostumeLive2D) : IDialogResult;
}

public sealed class DearnessChangeCostumeFacilitator : DialogFacilitatorBase<DearnessChangeCostumeDialog.DialogArgs>
{
    /// <summary>
    /// Kept beside the base class's use of it because Answer reads the choice from it;
    /// CreatePresenter has to run first.
    /// </summary>
    DearnessChangeCostumePresenterMain _presenterMain = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args);

    /// <summary>
    /// Button 0 answers with two nulls. Otherwise both getters are asked, and at most one finds a
    /// model.
    /// </summary>
    protected override IDialogResult Answer(int button) => button == 0
        ? new DearnessChangeCostumeDialog.DialogResult(null, null)
        : new(_presenterMain.GetSelectSDModel(), _presenterMain.GetSelectLive2DModel());
}

public sealed class DearnessChangeCostumePresenterMain(Roles roles, DearnessChangeCostumeDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly DearnessChangeCostumeViewMain _viewMain = roles.View<DearnessChangeCostumeViewMain>();
    /// <summary>
    /// One of the two collections is empty, depending on IsSDCostume, so the members below can use
    /// both without asking for the kind again.
    /// </summary>
    readonly CostumeSDModelCollection _sdModels = args.IsSDCostume ? DomainModelManager.GetCostumeSDModelsByCharaId(args.CharaId).FilterByHasCostume() : [];
    readonly CostumeLive2DModelCollection _live2DModels =
        args.IsSDCostume ? [] : DomainModelManager.GetCostumeLive2DModelsByCharaId(args.CharaId).FilterByHasCosutume();

    /// <summary>
    /// With no tap the id is null, which equals no costume's ID, so nothing is found.
    /// </summary>
    public CostumeSDModel? GetSelectSDModel() => _sdModels.Find(costume => costume.ID == _viewMain.TappedId);
    public CostumeLive2DModel? GetSelectLive2DModel() => _live2DModels.Find(costume => costume.ID == _viewMain.TappedId);

    /// <summary>
    /// Only one of the two spreads yields rows, so ids of different kinds never meet as keys in the
    /// view's dictionary.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken) => _viewMain.SetUp(
    [
        .. _sdModels.Select(static costume => (costume.ID, costume.GetCostumeDearnessIconPath(), costume.CostumeName, costume.CostumeDetail)),
        .. _live2DModels.Select(static costume => (costume.ID, costume.GetCostumeDearnessIconPath(), costume.CostumeName, costume.CostumeDetail)),
    ], args.SelectedCostumeId, cancellationToken);
}

public sealed class DearnessChangeCostumeViewMain : ViewBase
{
    [Field] Transform _content = null!;
    [Field] Template _baseItem = null!;

    readonly Dictionary<long, ChangeCostumeItem> _costumeList = [];

    /// <summary>
    /// Stays null until the first tap; SetUp marks the worn costume without setting this, so
    /// leaving the mark where it was counts as no choice.
    /// </summary>
    public long? TappedId { get; private set; }

    public async Task SetUp(List<(long Id, string Icon, string Name, string Detail)> costumes, long wornId, CancellationToken token)
    {
        // No item is made until the icons are loaded. Zip pairs them with the costumes by
        // position, so the icons have to come back in the order of their paths.
        var icons = await ResourceManager.LoadAll<Sprite>([.. costumes.Select(static costume => costume.Icon)], token, Object.Token);
        foreach (var ((id, _, name, detail), icon) in costumes.Zip(icons))
        {
            var item = _costumeList[id] = _baseItem.Create(_content).GetComponent<ChangeCostumeItem>()!;
            item.IsSelect = id == wornId;
            item.CostumeCard.Show(icon, name, detail);
            // Bound to the object's token and not to the step's, since taps come after SetUp has
            // ended.
            item.OnSelect.Bind(() => SelectAction(id), Object.Token);
        }
    }

    void SelectAction(long id)
    {
        TappedId = id;
        // Sets the mark on each item anew, which also clears the one from SetUp or from an earlier
        // tap.
        foreach (var (other, item) in _costumeList) item.IsSelect = other == id;
    }
}

public sealed class ChangeCostumeItem : SelectableItem
{
    [Field] CostumeCard _costumeCard = null!;

    public CostumeCard CostumeCard => _costumeCard;
}
