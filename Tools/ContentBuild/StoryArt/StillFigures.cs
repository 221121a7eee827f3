namespace Pelso.ContentBuild.StoryArt;

/// <summary>What a still shows so large or so turned that the figures of the cast would not do: a hand, a sleeve, a mouth. It is painted over them.</summary>
static class StillFigures
{
    static readonly Dictionary<string, Action<SKCanvas>[]> _all = new()
    {
        ["Departure"] = [EarWithPlug.Draw, HoldingThumb.Draw, RaisedSleeve.Draw, Sideburn.Draw],
        ["Beside"] = [StillElbow.Navy],
        ["Lunch"] = [SoftShirt.Draw, FedMouth.Draw, FeedingHand.Draw, LiftedShoulder.Yellow, ProppedElbow.Draw],
        ["Seats"] = [PressingFingers.Draw],
        ["Standing"] = [LiftedShoulder.Flowered, StillElbow.Flowered, RaisedFist.Draw],
        ["Yawn"] = [CoveringFringe.Draw, HiddenForearm.Draw, HuggingSleeve.Draw, LongFingers.OnPillow],
        ["Twice"] = [RingingThumb.Draw, GraspingFingers.Draw, LiftedShoulder.Checked],
        // her sleeve is before the board
        ["Polite"] = [MirroredWindows.Draw, ChalkBoard.Draw, CrossedSleeves.Draw, TouchingHands.Draw],
        ["Doors"] = [OpenPalm.Draw, CatchingThumb.Draw],
        ["Home"] = [StillElbow.Blue],
        ["Week1"] = [RoundArmband.Draw, TightShoulder.Draw, PointingSleeve.Draw, DogPaws.Draw],
        ["Week2"] = [EmbracingFingers.Draw],
        ["Week3"] = [CatWhiskers.Draw, WarmForearm.Draw],
        ["Week4"] = [WarmingFingers.Draw, static c => c.Move(28, 0, () => ComfortingFingers.Draw(c))],
        ["Week5"] = [StillElbow.Lilac, LanternFist.Draw],
    };

    public static void Draw(SKCanvas c, string still)
    {
        foreach (var figure in _all.GetValueOrDefault(still, [])) figure(c);
    }
}
