namespace Pelso.Scene.Torix;

/// <summary>A screen of the heroes' menu: one template, one presenter, and texts for the header that go by its name.</summary>
public abstract class TorixFacilitatorBase(SceneObject sceneRoot, string template, string textName, int tickerLines)
    : SceneFacilitatorBase(sceneRoot, new TorixModelPrefab(sceneRoot, template))
{
    public override string CurrentHeaderTitle { get; } = StringCategory.UITorix.Text($"Title_{textName}");

    public override List<string> CurrentHeaderTicker { get; } =
        [.. Enumerable.Range(1, tickerLines).Select(line => StringCategory.UITorix.Text($"Ticker_{textName}{line:00}"))];

    sealed class TorixModelPrefab(SceneObject root, string name) : PrefabModel(root, $"Application/Resource/UI/Scene/{name}/Prefab/{name}.prefab");
}
