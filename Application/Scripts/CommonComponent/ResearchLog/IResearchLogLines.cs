namespace Pelso.CommonComponent.ResearchLog;

/// <summary>One entry of the log window: what a step of the run has brought, or an episode.</summary>
public interface IResearchLogLines
{
    bool IsAdv { get; }
    string TextTitle { get; }
    string TextResearch { get; }
    string Title { get; }
    string EpTypeName { get; }
    int EpAttribute { get; }
    (string Text, string Speaker, bool IsChoice, string? SpeakerType, string? CueSheet, string? CueName)[] TextAdv { get; }
    Sprite? IconSprite { get; }

    /// <summary>Otherwise the picture is a plain logo.</summary>
    bool IsTypeCardIcon { get; }
    bool IsTypeNoRarity { get; }
    CCardRarity Rarity { get; }
}
