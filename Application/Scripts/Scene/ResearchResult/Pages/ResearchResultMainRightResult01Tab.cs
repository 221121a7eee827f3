/*
 * Reports clicks with its own tab type and shows its contents only while that type is the chosen
 * one; the page decides which one that is.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>A tab of the stone's page, with what it shows.</summary>
public sealed class ResearchResultMainRightResult01Tab : Component
{
    [Field] Result01Tab type;
    [Field] OskorButton button = null!;
    [Field] OskorColorSetController colorSetController = null!;
    [Field] SceneObject contents = null!;

    public Action<Result01Tab>? ActionTabClick { get; set; }

    public void SetColor(Result01Tab shown)
    {
        colorSetController.applyingColorSetIndex = shown == type ? 0 : 1;
        contents.SetActive(shown == type);
    }

    /// <summary>
    /// The action is looked up at the click, so it may be assigned after the button has been hooked
    /// up.
    /// </summary>
    protected override void OnCreated() => button.Clicked += () => ActionTabClick?.Invoke(type);
}
