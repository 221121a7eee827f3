/*
 * Shows the developer's list of scripts and hands on the choice. Init fills the list and keeps the
 * callback; a tap on a row, or a list of just one script, leads to Click, which hides the list,
 * stores the name and calls back. The callback's owner reads the name and the mode from here, and
 * shows the list again with SetActive.
 */
using Pelso.Engine.Templates;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>Lets a developer pick a script, and the mode to play it in.</summary>
public sealed class AdvScrollView : ViewBase
{
    [Field] SceneObject scrollView = null!;
    [Field] ListView _list = null!;
    [Field] Template nodeBase = null!;
    [Field] AdvButton _modeButton = null!;
    [Field] SceneObject _title = null!;
    [Field] int _resumeScenarioIndex;
    Action _chosen = null!;

    /// <summary>Empty until one has been picked.</summary>
    public string SelectAssetName { get; private set; } = "";
    public bool IsResearch { get; private set; }
    /// <summary>The battle after which scripts start, from 1; 0: they start at their beginning.</summary>
    public int ResumeScenarioIndex => _resumeScenarioIndex;
    public Observable<Unit> OnBack => _title.GetComponentInChildren<OskorButton>(true)!.OnClickAsObservable();

    public void Init(IReadOnlyList<AdvTitleData> scripts, Action chosen)
    {
        _chosen = chosen;
        _modeButton.AddListener(() =>
        {
            AdvView.PlayUISE(true);
            _modeButton.ChangeIconColor(IsResearch = !IsResearch);
        });
        // Rows are reused for other scripts, so the listener is added once, where a row is made,
        // and only the labels are set per index.
        _list.Recycle(parent =>
        {
            var node = nodeBase.Create(parent).GetComponent<AdvScrollViewNode>()!;
            node.OnClickAddListener(Click);
            return node;
        }, (node, i) => node.SetLabel(scripts[i].scenarioTitle, scripts[i].text));
        _list.TotalCount = scripts.Count;
        _list.RefillCells();
        if (scripts is [var only]) Click(only.scenarioTitle);
    }

    public void Click(string assetName)
    {
        SetActive(false);
        // Stored before the callback runs, since the callback reads it from here.
        SelectAssetName = assetName;
        _chosen();
    }

    public void SetActive(bool isShown) => scrollView.SetActive(isShown);
}
