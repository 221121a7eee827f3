/*
 * Names the motions that a guide's steps can pass on; Guide.Enter uses Dash when it is given no
 * entering motion.
 */
namespace Pelso.SystemManager;

/// <summary>The motions of the guide's small figure.</summary>
public static class GuideMotion
{
    public const string Dash = "01_Btlmtn_002_Dash", Idol = "02_Resmtn_001_Idol", Joy = "02_Resmtn_003_Joy", Fun = "02_Resmtn_006_Fun";
    public const string Anger = "02_Resmtn_004_Anger";
    public const string Sad = "02_Resmtn_005_Sad";
    public const string Lean = "lean";
}
