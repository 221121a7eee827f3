/*
 * Sorts an event's rewards for the list and registers their icons and the row template for
 * loading. Panel can be read only after that loading is done.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Event.EventTop;

/// <summary>The rows with their icons and their template.</summary>
public sealed class EventRewardListDialogModelPrefab : ResourceModel
{
    const string EventRewardListPanelPrefabPath = EventTopScene.Parts + "Dialog/Panel_Reward.prefab";

    public EventRewardListDialogModelPrefab(ClassEventModel classEvent)
    {
        // False sorts before true, so received rows sink to the end; within each group the points
        // rise.
        Rows = [.. EventRewardInfo.Of(classEvent).OrderBy(static row => row.IsReceived).ThenBy(static row => row.MinEventPt)];
        foreach (var row in Rows) row.ResourceLoad(Resources);
        Resources.Add<Template>(EventRewardListPanelPrefabPath);
    }

    /// <summary>Those still to come stand first.</summary>
    public List<EventRewardInfo> Rows { get; }

    public Template Panel => Resources.Get<Template>(EventRewardListPanelPrefabPath)!;
}
