namespace Pelso.ContentBuild.StoryArt;

/// <summary>Things that lie, stand or hang in one still each, before whoever is there.</summary>
static class StillThings
{
    static readonly Dictionary<string, Action<SKCanvas>> _all = new()
    {
        ["Beside"] = PlushBear.Draw, ["Seats"] = CoinPiles.Draw, ["Polite"] = ChalkBoard.Draw, ["Doors"] = Extinguisher.Draw,
        ["Week3"] = static c => GuestTea.Draw(c, 142, 684), ["Week4"] = static c => GuestTea.Draw(c, 716, 664),
    };

    public static void Draw(SKCanvas c, string still) => _all.GetValueOrDefault(still)?.Invoke(c);
}
