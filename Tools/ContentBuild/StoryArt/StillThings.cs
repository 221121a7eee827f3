/*
 * Maps the name of a still to the things that are painted in it. Draw looks the name up and runs
 * the painters in the order of their array, so a later thing covers an earlier one. Near wraps a
 * painter so that its thing comes out blurred.
 */
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Things that lie, stand or hang in one still each, before whoever is there.</summary>
static class StillThings
{
    /// <summary>
    /// A second entry with the same key would silently replace the first.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas>[]> _all = new()
    {
        ["Departure"] = [TravelTrunk.Draw, Near(HangingStraps.Draw, 1.6f)],
        ["Beside"] = [PlushBear.Draw],
        ["Lunch"] = [TeaFlask.Draw],
        ["Seats"] = [JoystickBall.Draw, CoinPiles.Draw, RamuneBottle.Draw],
        ["Standing"] = [ConcertBill.Draw],
        ["Yawn"] = [WrappedCan.Draw, BorrowedBooks.Draw],
        ["Twice"] = [DoorPlate.Draw, static c => PorchLamp.Draw(c, 795, 142, 1.32f)],
        ["Doors"] = [Extinguisher.Draw, WhiteCards.Return],
        ["Home"] = [static c => PorchLamp.Draw(c, 236, 180, 1.1f)],
        ["Week1"] = [Near(LifeBuoy.Draw, 1.2f)],
        ["Week2"] = [SchoolUmbrella.Draw],
        ["Week3"] = [static c => c.Move(-322, -186, () => CatCushion.Draw(c), 1.25f), RiceCrackers.Draw, static c => GuestTea.Draw(c, 142, 684)],
        ["Week4"] = [SilkBundle.Draw],
        ["Week5"] = [UmbrellaHandle.Draw],
    };

    /// <summary>The eye rests on the faces behind it.</summary>
    static Action<SKCanvas> Near(Action<SKCanvas> thing, float blur) => c => c.Layer(SKBlendMode.SrcOver, () => thing(c), blur);

    public static void Draw(SKCanvas c, string still)
    {
        // A name without an entry gets the empty list, and nothing is painted.
        foreach (var thing in _all.GetValueOrDefault(still, [])) thing(c);
    }
}
