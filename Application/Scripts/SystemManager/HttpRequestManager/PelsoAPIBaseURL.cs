namespace Pelso.Definitions;

/// <summary>The environments that a deployment has. A local server's address takes their place before the boot.</summary>
public static class PelsoAPIBaseURL
{
    public const string TST = "https://tst.game.invalid";
    public const string DBG = "https://dbg.game.invalid";
    public const string QAD = "https://qad.game.invalid";
    public const string FIX = "https://fix.game.invalid";
    public const string FBU = "https://fbu.game.invalid";
    public const string STG = "https://stg.game.invalid";
    public const string JDG = "https://jdg.game.invalid";
    public const string PRO = "https://pro.game.invalid";
}
