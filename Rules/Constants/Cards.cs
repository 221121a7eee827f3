/*
 * Holds the fixed numbers of the card rules, some of them split by R, SR and SSR, without logic.
 */
namespace Pelso.Definitions;

public static class CCardLvDefaultMax
{
    public const int R = 40, SR = 60, SSR = 80;
}

public static class CCardMaxLv
{
    public const int R = 60, SR = 80, SSR = 100;
}

public static class CCardEvolution
{
    /// <summary>
    /// Four evolutions of five levels bridge CCardLvDefaultMax and CCardMaxLv: 40 + 4 * 5 = 60 for
    /// R, and likewise 80 and 100.
    /// </summary>
    public const int CardEvolutionMax = 4;
    public const int CardEvolutionLvUp = 5;
    public const int CardEvolutionItemConsumeNum = 10;
}

public static class CCardTraining
{
    public const int CardTrainingMax = 3;
    public const int CardTrainingParameterUp = 10;
}

public static class CCardTotalUpParameter
{
    public const int R = 300, SR = 460, SSR = 680;
}

// Over the four colours these weights add up to 200, which the growth of a card divides by.
public static class CCardParameterCorrectionWeight
{
    /// <summary>
    /// The 200 is 28 + 28 + 22 + 22 by card attribute and 29 + 27 + 22 + 22 by chara attributes, so
    /// raising one weight means lowering another.
    /// </summary>
    public const int MatchCardAttribute = 28;
    public const int NoMatchCardAttribute = 22;
    public const int MatchCharaAttribute1 = 29;
    public const int MatchCharaAttribute2 = 27;
    public const int NoMatchCharaAttribute = 22;
}

public static class CCardExp
{
    public const int ResearchSuccessMainCardExp = 1000;
    public const int ResearchSuccessSupportCardExp = 1000;
}

public static class CCardSynthesis
{
    public const int CardSynthesisItemNum = 1;
}
