/*
 * Loads and creates the event's prefabs on top of what the base handler does. The event view is
 * loaded and created in one awaited call, while the card timeline is added in one call and created
 * in a later one.
 */
using Pelso.Engine.Templates;
using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Adds the event's own views, which other battles need not build, and the presentation of a new card.</summary>
public sealed class StandardBattleIngameResourceHandlerClassEvent : StandardBattleIngameResourceHandler
{
    const string ClassEventPath = EventTopScene.Parts + "Battle/Battle.prefab";
    const string GashaTimeLinePath = "Application/Resource/UI/Scene/Gasha/Prefab/GashaTimeLine.prefab";

    public void CreateObjectHandler() => Add<Template>(GashaTimeLinePath);
    public GashaTimelineController GetGashaTimelineController(Transform parent) => Create<GashaTimelineController>(GashaTimeLinePath, parent);

    public async Task<StandardBattleIngameClassEvent> TaskCreateClassEvent(Transform parent, CancellationToken token)
    {
        // The load is awaited because Create, which takes the same path, returns its object at
        // once.
        await Load<Template>(ClassEventPath, token);
        return Create<StandardBattleIngameClassEvent>(ClassEventPath, parent);
    }
}
