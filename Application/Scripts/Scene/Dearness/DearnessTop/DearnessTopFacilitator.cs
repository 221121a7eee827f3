/*
 * Wires up the base scene: it registers the models, creates the one presenter and asks it to save
 * the line-up when changes are sent. It also swaps the header's title and ticker while the phone
 * is open, on a callback that travels through the presenter to the phone.
 */
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class DearnessTopFacilitator : DearnessFacilitatorBase
{
    DearnessTopPresenter? _presenter;
    bool _isTorixPhoneOpne;

    public DearnessTopFacilitator(SceneObject sceneRoot) : base(sceneRoot, "Title_DearnessTop", HomeTopScene.ToNextScene)
    {
        AddModels(new DearnessTopModelPrefab(sceneRoot), new DearnessTopModelSD(GetCancellationTokenOnSceneUnload()));
        // The icons are read when DearnessTopView is initialised, which happens only once the
        // tutorial is over.
        if (IsTutorialEnd) AddModels(new DearnessTorixPhoneModelIcon());
    }

    public override string CurrentHeaderTitle => _isTorixPhoneOpne ? HeaderTitleTorixPhone : base.CurrentHeaderTitle;
    public override List<string> CurrentHeaderTicker => _isTorixPhoneOpne ? HeaderTickerTorixPhone : base.CurrentHeaderTicker;

    string HeaderTitleTorixPhone { get; } = HeaderText("Title_TorixPhone");
    List<string> HeaderTickerTorixPhone { get; } = [HeaderText("Ticker_TorixPhone")];

    protected override PresenterBase[] CreatePresenters() => [_presenter = new(Roles, ChangeHeaderText, IsTutorialEnd)];

    protected override Task SendChanges(CancellationToken cancellationToken) => _presenter?.SaveDeck(cancellationToken) ?? Task.CompletedTask;

    /// <summary>
    /// A plain toggle, so each opening of the phone must be matched by exactly one closing call.
    /// </summary>
    void ChangeHeaderText() => _isTorixPhoneOpne = !_isTorixPhoneOpne;
}
