/*
 * Gives the game's milestones their event names and hands them to Adjust.TrackEvent, which writes
 * them to the log. The methods are static and use no instance of the manager. Tutorial steps,
 * ranks and story paragraphs are filtered here, so callers may report each one and only the chosen
 * ones become events.
 */
namespace Pelso.SystemManager;

public sealed partial class AdjustManager
{
    const int EarlyRank = 3, SettledRank = 10;

    public static void SendAccountCreate() => Adjust.TrackEvent("AccountCreate");
    public static void SendBattleStart() => Adjust.TrackEvent("BattleStart");
    public static void SendResearchStart() => Adjust.TrackEvent("ResearchStart");
    public static void SendMoveEventTop() => Adjust.TrackEvent("MoveEventTop");
    public static void SendMoveDearness() => Adjust.TrackEvent("MoveDearness");
    public static void SendLoginBonus() => Adjust.TrackEvent("LoginBonus");
    public static void TestAdjustEvent() => Adjust.TrackEvent("Test");
    public static void SendGashaPlay(long gashaId) => Adjust.TrackEvent("GashaPlay", $"GashaId={gashaId}");
    public static void SendGashaTicketPlay(long gashaTicketId) => Adjust.TrackEvent("GashaTicketPlay", $"GashaTicketId={gashaTicketId}");
    public static void SendGashaTicketPaidPlay(long gashaPaidTicketId) => Adjust.TrackEvent("GashaTicketPaidPlay", $"GashaPaidTicketId={gashaPaidTicketId}");
    public static void SendPurchase(int price) => Adjust.TrackEvent("Purchase", $"{price} JPY");

    public static void SendTutorial(CMainTutorialProgress progress)
    {
        // The member's name becomes part of the event, as in TutorialHomeTop2, so renaming a
        // member renames its event.
        if (progress is CMainTutorialProgress.ResearchDeck or CMainTutorialProgress.ResearchResult or CMainTutorialProgress.HomeTop2)
            Adjust.TrackEvent($"Tutorial{progress}");
    }

    /// <summary>One answer may lead past both ranks.</summary>
    public static void SendAgentRankUp(int before, int after)
    {
        // A rank counts when it is crossed: from 2 to 10 logs AgentRank3 and AgentRank10, from 3
        // to 9 logs nothing.
        foreach (var rank in (ReadOnlySpan<int>)[EarlyRank, SettledRank])
            if (before < rank && after >= rank) Adjust.TrackEvent($"AgentRank{rank}");
    }

    /// <summary>For a paragraph that has just been read for the first time.</summary>
    public static void SendMainStoryRead(StoryMainParagraphModel paragraph)
    {
        // Nothing here remembers what was sent; a second call for the same paragraph logs it
        // again.
        if (paragraph is { Part: 1, Chapter: 1, Paragraph: 3 or 10 }) Adjust.TrackEvent($"MainStoryRead{paragraph.Paragraph}");
    }
}
