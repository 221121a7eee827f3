using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Things that lie, stand or hang in one still each, before whoever is there.</summary>
static class StillThings
{
    static readonly Dictionary<string, Action<SKCanvas>[]> _all = new()
    {
        ["Departure"] = [EarWithPlug.Draw, RaisedSleeve.Draw, Sideburn.Draw, TravelTrunk.Draw, Near(HangingStraps.Draw, 1.6f)],
        ["Beside"] = [PlushBear.Draw],
        ["Lunch"] = [SoftShirt.Draw, FedMouth.Draw, FeedingHand.Draw, ProppedElbow.Draw, TeaFlask.Draw],
        ["Seats"] = [HeldBall.Draw, CoinPiles.Draw, RamuneBottle.Draw],
        ["Standing"] = [static c => c.Move(826, 288, () => c.Move(-826, -288, () => RaisedFist.Draw(c)), turn: -8), ConcertBill.Draw],
        ["Yawn"] = [HiddenForearm.Draw, HuggingSleeve.Draw, WrappedCan.Draw, BorrowedBooks.Draw],
        ["Twice"] = [GraspingFingers.Draw, DoorPlate.Draw, static c => PorchLamp.Draw(c, 795, 142, 1.32f)],
        ["Polite"] = [SmallWindows.Draw, ChalkBoard.Draw, CrossedSleeves.Draw, TouchingHands.Draw],
        ["Doors"] = [OpenPalm.Draw, CaughtSheet.Draw, Extinguisher.Draw, WhiteCards.Return],
        ["Home"] = [static c => PorchLamp.Draw(c, 236, 180, 1.1f)],
        ["Week1"] = [RoundArmband.Draw, TightShoulder.Draw, PointingSleeve.Draw, DogPaws.Draw, Near(LifeBuoy.Draw, 1.2f)],
        ["Week2"] = [EmbracingFingers.Draw, SchoolUmbrella.Draw],
        ["Week3"] =
        [
            RootedWhiskers.Draw, static c => c.Move(-322, -186, () => CatCushion.Draw(c), 1.25f), WarmForearm.Draw, RiceCrackers.Draw,
            static c => GuestTea.Draw(c, 142, 684),
        ],
        ["Week4"] = [static c => c.Move(28, 0, () => ComfortingFingers.Draw(c)), SilkBundle.Draw],
        ["Week5"] = [HookedUmbrella.Draw],
    };

    /// <summary>The eye rests on the faces behind it.</summary>
    static Action<SKCanvas> Near(Action<SKCanvas> thing, float blur) => c => c.Layer(SKBlendMode.SrcOver, () => thing(c), blur);

    public static void Draw(SKCanvas c, string still)
    {
        foreach (var thing in _all.GetValueOrDefault(still, [])) thing(c);
    }
}
