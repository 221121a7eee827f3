/*
 * Assembles the deck scene from its prefab, control and resource models and one presenter. On
 * leaving, the scene change is handed to that presenter, which sends the decks.
 */
using Pelso.Scene.Header;

namespace Pelso.Scene.Torix.TorixResearchDeck;

public sealed class TorixResearchDeckFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    new TorixResearchDeckModelPrefab(sceneRoot), new TorixResearchDeckModelControl(), new TorixResearchDeckModelResourceHandler())
{
    TorixResearchDeckPresenterMain _presenter = null!;

    public override HeaderType HeaderType => HeaderType.TypeA;
    public override string CurrentHeaderTitle { get; } = StringCategory.UIResearch.Text("Title_TorixResearchDeck");

    public override List<string> CurrentHeaderTicker { get; } =
        [StringCategory.UIResearch.Text("Ticker_TorixReserachDeck01"), StringCategory.UIResearch.Text("Ticker_TorixReserachDeck02")];

    /// <summary>
    /// Needs CreatePresenters to have run, since that is where _presenter gets its value.
    /// </summary>
    public override Task BeforeSceneChange(CancellationToken cancellationToken) => _presenter.TaskAPIDeckUpdate(cancellationToken);

    protected override PresenterBase[] CreatePresenters()
    {
        HeaderRefills.Offer(Roles.Token);
        return [_presenter = new(Roles)];
    }
}
