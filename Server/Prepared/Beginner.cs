using Pelso.Server.Areas;

namespace Pelso.Server.Prepared;

/// <summary>The tutorial is just over: ten cards drawn, one run made, no screen explained yet.</summary>
static class Beginner
{
    public static void Make(Visit visit)
    {
        Register(visit);
        Past.Draw(visit, 1, 6, 14, 24, 28, 32, 36, 40, 44, 48);
        Past.Grow(visit, 1, 10);
        Past.Run(visit, 1, 1, 220);
        Past.FillDecks(visit, 1);
    }

    /// <summary>With nothing but what the tutorial's stories bring.</summary>
    public static void Register(Visit visit)
    {
        UserArea.Create(visit, "ナギサ", "ナギサ", (int)CFirstPersonType.Watashi);
        TutorialArea.Advance(visit, CMainTutorialProgress.TutorialEnd);
        visit.Player.User.HasConsentRequested = true;
        foreach (var type in new[] { 1, 2 }) visit.Player.SetNote($"consent {type}", "1");
    }
}
