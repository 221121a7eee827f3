using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class DearnessTopFacilitator : DearnessFacilitatorBase
{
    DearnessTopPresenter? _presenter;
    bool _isTorixPhoneOpne;

    public DearnessTopFacilitator(SceneObject sceneRoot) : base(sceneRoot, HomeTopScene.ToNextScene)
    {
        AddModels(new DearnessTopModelPrefab(sceneRoot), new DearnessTopModelSD(GetCancellationTokenOnSceneUnload()));
        if (IsTutorialEnd) AddModels(new DearnessTorixPhoneModelIcon());
    }

    public override string CurrentHeaderTitle => _isTorixPhoneOpne ? HeaderTitleTorixPhone : HeaderTitleDearnessTop;
    public override List<string> CurrentHeaderTicker => _isTorixPhoneOpne ? HeaderTickerTorixPhone : HeaderTickerDearnessTop;

    string HeaderTitleDearnessTop { get; } = HeaderText("Title_DearnessTop");
    string HeaderTitleTorixPhone { get; } = HeaderText("Title_TorixPhone");
    List<string> HeaderTickerTorixPhone { get; } = [HeaderText("Ticker_TorixPhone")];

    // The next scene may be the base again, and reads the deck while it loads.
    public override Task BeforeSceneChange(CancellationToken cancellationToken) => _presenter?.SaveDeck(cancellationToken) ?? Task.CompletedTask;

    protected override PresenterBase[] CreatePresenters() => [_presenter = new(Roles, ChangeHeaderText, IsTutorialEnd)];

    void ChangeHeaderText() => _isTorixPhoneOpne = !_isTorixPhoneOpne;
}
