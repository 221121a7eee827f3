using Pelso.Engine.Templates;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>Lets a developer pick a script, and the mode to play it in.</summary>
public sealed class AdvScrollView : ViewBase
{
    [Field] SceneObject _scrollView = null!;
    [Field] ListView _list = null!;
    [Field] Template _nodeBase = null!;
    [Field] AdvButton _modeButton = null!;
    [Field] SceneObject _title = null!;

    public bool IsResearch { get; private set; }
    public Observable<Unit> OnBack => _title.GetComponentInChildren<OskorButton>(true)!.OnClickAsObservable();

    public void Init(IReadOnlyList<AdvTitleData> scripts, Action<string> chosen)
    {
        _modeButton.Button.Clicked += () => _modeButton.ChangeColor(IsResearch = !IsResearch);
        _list.Recycle(parent =>
        {
            var node = _nodeBase.Create(parent).GetComponent<AdvScrollViewNode>()!;
            node.OnClickAddListener(chosen);
            return node;
        }, (node, i) => node.SetLabel(scripts[i].scenarioTitle, scripts[i].text));
        _list.TotalCount = scripts.Count;
        _list.RefillCells();
    }

    public void SetActive(bool isShown) => _scrollView.SetActive(isShown);
}
