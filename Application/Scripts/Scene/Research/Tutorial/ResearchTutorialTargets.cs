/*
 * Finds the buttons and areas of the run screen that the guide points at, by component type, by
 * node name, or by both. Each property searches again whenever it is read and keeps nothing, so it
 * follows the screen as it is at that moment. The searches by type include inactive nodes, so a
 * part can be found before it is shown.
 */
using Pelso.CommonComponent.ResearchRequestList;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The parts of the run screen that the guide lights. They are the screen's own, so what is lit is always what will be used later.</summary>
public sealed class ResearchTutorialTargets(ResearchMainView main)
{
    public OskorButton Area => Button(main.Object, "buttonResearchArea");
    public OskorButton Holiday => Button(main.Object, "buttonHoliday");
    public OskorButton Request => Button(main.Object, "buttonRequest");
    /// <summary>
    /// The replay view's button bears the name buttonArea too, as do those of the place panels, so
    /// the search starts from the replay view and not from the whole screen.
    /// </summary>
    public OskorButton Replay => Button(Part<ResearchMainBottomCommandReplayView>().Object, "buttonArea");
    /// <summary>
    /// The list's buttons are told apart by their action type, not by name; First throws if none of
    /// them accepts.
    /// </summary>
    public OskorButton Accept => main.RequestListView.Object.GetComponentsInChildren<ResearchRequestListButton>(true)
        .First(static button => button.ActionType == ResearchRequestListDefines.ButtonActionType.Accept).GetComponent<OskorButton>()!;
    public RectTransform Places => Part<ResearchMainAreaBtnView>().Object.Rect;
    public RectTransform Modes => Part<ResearchMainRightBottomView>().Object.Rect;
    public RectTransform Attributes => Part<ResearchMainBottomView>().Object.Rect;
    public RectTransform TextBox => Part<ResearchMainTextBoxView>().Object.Rect;
    public RectTransform Enegy => Below(Part<ResearchMainRightTopView>().Object, "button").Rect;
    public RectTransform Setting => Below(main.Object, "buttonOption").Rect;
    public RectTransform Requests => Below(main.RequestListView.Object, "scrollRect").Rect;
    public RectTransform RequestDetail => Below(main.RequestListView.Object, "detail").Rect;
    public RectTransform Conditions => Below(main.RequestListView.Object, "Conditions").Rect;
    /// <summary>
    /// Takes the parent of the text, so that the light covers the whole block around it.
    /// </summary>
    public RectTransform Reward => Below(main.RequestListView.Object, "textReward").Transform.Parent!.Object.Rect;
    public RectTransform OwnValues => Below(main.RequestListView.Object, "Player").Rect;

    public OskorButton Spot(CAttributeType color) => Button(Panel(color), "buttonArea");
    public RectTransform Faces(CAttributeType color) => Below(Panel(color), "well").Rect;

    /// <summary>
    /// There is one search for both the button and the faces of a place. A colour without a panel
    /// makes First throw.
    /// </summary>
    SceneObject Panel(CAttributeType color) => Part<ResearchMainAreaBtnView>().Object.GetComponentsInChildren<ResearchMainRightAreaPanelView>(true)
        .First(panel => panel.AreaAttribueType == color).Object;

    TPart Part<TPart>() where TPart : Component => main.Object.GetComponentsInChildren<TPart>(true).First();

    /// <summary>
    /// A renamed node fails here with the names of the part and the id, not later as a null.
    /// </summary>
    static SceneObject Below(SceneObject part, string id) => part.FindBelow(id) ?? throw new InvalidOperationException($"{part.Name} has no {id}");
    static OskorButton Button(SceneObject part, string id) => Below(part, id).GetComponent<OskorButton>()!;
}
