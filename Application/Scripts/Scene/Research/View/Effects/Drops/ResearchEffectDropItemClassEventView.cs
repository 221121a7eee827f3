/*
 * Shows what a class event dropped and queues a flight for each find that is there. The base class
 * then flies them together, each to its own counter.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>A box, the item of the class event, or both side by side.</summary>
public sealed class ResearchEffectDropItemClassEventView() : ResearchEffectDropViewBase(PlayEffect.ClassEventDrop)
{
    [Field] Transform _eventDrop = null!;

    Transform _transformEvent = null!;

    public void SetDropItemTarget(Transform normal, Transform rare, Transform eventDrop)
    {
        SetDropItemTarget(normal, rare);
        _transformEvent = eventDrop;
    }

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var drop = effect.ClassEventDropItem!;
        // The parents are switched, not the finds, since each find is moved within its parent and
        // put back there.
        Box.Transform.Parent!.Object.SetActive(drop.IsDefaultDrop);
        _eventDrop.Parent!.Object.SetActive(drop.IsEventDrop);
        if (drop.IsEventDrop) AddFlight(_eventDrop, _transformEvent);
        // AddBox also queues the box's flight, so it must run only if there is a box; an event
        // item alone takes the normal sound.
        ResearchCommon.PlaySE(drop.IsDefaultDrop ? AddBox(drop.Rarity) : NormalSound);
    }

    protected override Task TaskPlayAfter(DataEffect effect) => TaskFly(effect.ClassEventDropItem!.ActionEffectEnd);
}
