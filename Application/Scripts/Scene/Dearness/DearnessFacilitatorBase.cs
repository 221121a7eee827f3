namespace Pelso.Scene.Dearness;

/// <summary>A scene with one panel that has a heading of its own.</summary>
public abstract class DearnessFacilitatorBase(SceneObject sceneRoot, string titleKey, string panelKey, PrefabModel screen)
    : SceneFacilitatorBase(sceneRoot, screen)
{
    readonly List<string> _ticker = [StringCategory.UIDearness.Text("Ticker_DearnessTop")];
    readonly List<string> _panelTicker = [StringCategory.UIDearness.Text($"Ticker_{panelKey}")];
    readonly string _title = StringCategory.UIDearness.Text(titleKey), _panelTitle = StringCategory.UIDearness.Text($"Title_{panelKey}");
    bool _isPanelOpen;

    public override HeaderType HeaderType => HeaderType.TypeB;
    public override string CurrentHeaderTitle => _isPanelOpen ? _panelTitle : _title;
    public override List<string> CurrentHeaderTicker => _isPanelOpen ? _panelTicker : _ticker;

    protected void ChangeHeaderText(bool isPanelOpen) => _isPanelOpen = isPanelOpen;

    public override Task Init(CancellationToken cancellationToken)
    {
        DearnessCommon.PlayMusic();
        BackActionManager.SetBackButtonAction(static () => { });
        return base.Init(cancellationToken);
    }
}
