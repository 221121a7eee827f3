/*
 * Sets up the gacha scene for the tutorial or for normal use, decided once from the user's
 * progress when the facilitator is created. The flag picks the header and goes on to the presenter
 * together with the scene arguments.
 */
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Gasha.GashaTop;

public sealed class GashaTopFacilitator : SceneFacilitatorBase
{
    readonly GashaTopScene.SceneArgs _args;
    readonly bool _isTutorial = DomainModelManager.GetUserStatusModel().MainTutorialProgress == CMainTutorialProgress.GashaTop;

    public GashaTopFacilitator(GashaTopScene.SceneArgs args, SceneObject sceneRoot) : base(sceneRoot, new GashaTopModelPrefab(sceneRoot))
    {
        _args = args;
        // The presenter requests this model under the same condition, so the two checks have to
        // stay in step.
        if (!_isTutorial) AddModels(new GashaTopModelSprite());
    }

    public override HeaderType HeaderType => _isTutorial ? HeaderType.None : HeaderType.TypeB;
    public override string CurrentHeaderTitle { get; } = StringCategory.UIGasha.Text("Title_Gasha");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIGasha.Text("Ticker_StandardGasha")];

    protected override PresenterBase[] CreatePresenters()
    {
        BackActionManager.SetBackButtonAction(HomeTopScene.ToNextScene);
        SoundManager.Stop(SoundManager.PlayType.BGM);
        return [new GashaTopPresenterMain(Roles, _isTutorial, _args)];
    }
}
