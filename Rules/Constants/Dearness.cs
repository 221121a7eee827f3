/*
 * Fixes how many dearness points touches, battles and research grant, as plain numbers with no
 * logic of their own. Each const is copied into the code that uses it at build time, so a
 * separately built assembly keeps the old number until it is rebuilt.
 */
namespace Pelso.Definitions;

/// <summary>
/// C# forbids a member with its enclosing type's name, hence the leading C on the class.
/// </summary>
public static class CDearnessTouchLimitNum
{
    public const int DearnessTouchLimitNum = 3;
}

public static class CDearnessPtClass
{
    public const int DearnessPtClass = 50;
}

public static class CDearnessPt
{
    public const int StandardBattleLv1WinDearnessPt = 10, StandardBattleLv1LoseDearnessPt = 3;
    public const int StandardBattleLv2WinDearnessPt = 10, StandardBattleLv2LoseDearnessPt = 3;
    public const int StandardBattleLv3WinDearnessPt = 10, StandardBattleLv3LoseDearnessPt = 3;
    public const int StandardBattleLv4WinDearnessPt = 20, StandardBattleLv4LoseDearnessPt = 5;
    public const int StandardBattleLv5WinDearnessPt = 20, StandardBattleLv5LoseDearnessPt = 5;
    public const int StandardBattleLv6WinDearnessPt = 20, StandardBattleLv6LoseDearnessPt = 5;
    public const int StandardBattleLv7WinDearnessPt = 40, StandardBattleLv7LoseDearnessPt = 10;
    public const int StandardBattleLv8WinDearnessPt = 40, StandardBattleLv8LoseDearnessPt = 10;
    /// <summary>
    /// Levels 9 and 10 pair by number with Extra1 = 9 and Extra2 = 10 of
    /// CStandardBattleDifficultyType.
    /// </summary>
    public const int StandardBattleLv9WinDearnessPt = 50, StandardBattleLv9LoseDearnessPt = 10;
    public const int StandardBattleLv10WinDearnessPt = 50, StandardBattleLv10LoseDearnessPt = 10;

    public const int StoryBattleWinDearnessPt = 0;
    public const int StoryBattleLoseDearnessPt = 0;
    public const int VIPTouchDearnessPt = 25;
    public const int ResearchSuccessDearnessPtMain = 50;
    public const int ResearchSuccessDearnessPtSupport = 0;
    public const int TutorialResearchDearnessPt = 100;
}
