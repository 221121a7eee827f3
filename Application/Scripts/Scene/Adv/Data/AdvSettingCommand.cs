namespace Pelso.Scene.Adv;

/// <summary>The keywords that are looked for in a script's rows. Every other is known only to its command, whose class it names.</summary>
public static class AdvSettingCommand
{
    public const string CommandText = "Text", CommandCharacterLText = "Live2DText", CommandSmartPhoneLive2DText = "SmartPhoneLive2DText";
    public const string CommandStoryClear = "StoryClear", CommandStoryContinue = "StoryContinue", CommandStoryEnd = "StoryEnd";
    public const string CommandJump = "Jump", CommandChoiceStart = "ChoiceStart", CommandChoice = "Choice";
    public const string CommandResearchTitle = "ResearchTitle", CommandStandingPicture = "StandingPicture", CommandQuarvinBelt = "QuarvelBelt";
}
