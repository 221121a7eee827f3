namespace Pelso.ContentBuild.Brushes;

/// <summary>What decides how the brushes paint: their own code, and the look's colours and signs.</summary>
static class BrushSources
{
    public static readonly IReadOnlyList<string> All =
        ["Tools/ContentBuild/Brushes", "Engine/Drawing/Brushes", "Application/Resource/UI/Kit/Tokens.xml", "Application/Resource/UI/Kit/Signs.xml"];
}
