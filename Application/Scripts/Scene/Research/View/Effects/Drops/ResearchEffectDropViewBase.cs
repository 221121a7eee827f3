/*
 * Carries finds from their place on the screen to their counters. A derived view queues flights
 * while it prepares, through AddBox or AddFlight, and TaskFly runs and empties the queue after the
 * main motion. The counters must have been set with SetDropItemTarget before that.
 */
using System.Numerics;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Finds that appear, and then shrink and fly to their counters.</summary>
public abstract class ResearchEffectDropViewBase(PlayEffect effectKey) : ResearchEffectViewBase(effectKey)
{
    protected const int NormalSound = 24, RareSound = 25;
    /// <summary>
    /// A find loses nine tenths of its size on the way: halfway, after .15 seconds, its scale is
    /// .55.
    /// </summary>
    const float FlightTime = .3f, Shrink = .9f;

    /// <summary>The box. What flies rests in the middle of its parent.</summary>
    [Field] OskorImage _image = null!;

    readonly List<(Transform Find, Transform Counter)> _moves = [];
    Transform _transformNormal = null!, _transformRare = null!;

    protected OskorImage Box => _image;

    public void SetDropItemTarget(Transform normal, Transform rare) => (_transformNormal, _transformRare) = (normal, rare);

    protected void AddFlight(Transform find, Transform counter) => _moves.Add((find, counter));

    /// <returns>its sound</returns>
    protected int AddBox(CResearchItemDropRarity rarity)
    {
        var isRare = rarity == CResearchItemDropRarity.R;
        // Rarity R gives Research_ItemBox01, all others Research_ItemBox00.
        _image.ChangeSprite($"Research_ItemBox0{(isRare ? 1 : 0)}");
        AddFlight(_image.Transform, isRare ? _transformRare : _transformNormal);
        return isRare ? RareSound : NormalSound;
    }

    /// <summary>Takes as long at double speed.</summary>
    protected async Task TaskFly(Action? arrived)
    {
        // All positions are read before anything moves, as the start of each flight must stay
        // fixed. The queue is then emptied for the next effect.
        var flights = _moves.ConvertAll(static move => (move.Find, Home: move.Find.LocalPosition, From: move.Find.Position, To: move.Counter.Position));
        _moves.Clear();
        for (var (begun, share) = (Clock.UnscaledTime, 0f); share < 1; share = (float)(Clock.UnscaledTime - begun) / FlightTime)
        {
            foreach (var (find, _, from, to) in flights) (find.Position, find.LocalScale) = (Vector3.Lerp(from, to, share), new(1 - Shrink * share));
            await Frames.Next(Token);
        }
        // The view is used again, so each find returns to its place and full size before the
        // counters are told.
        foreach (var (find, home, _, _) in flights) (find.LocalPosition, find.LocalScale) = (home, Vector3.One);
        arrived?.Invoke();
    }
}
