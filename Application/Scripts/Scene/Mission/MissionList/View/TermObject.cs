namespace Pelso.Scene.Mission.MissionList;

/// <summary>A label whose caption has a place for the end of a term.</summary>
public sealed class TermObject : Component
{
    [Field(Word = "label")] Text LimitText = null!;

    string? _format;

    public void SetLimit(DateTimeOffset end) => LimitText.Value = string.Format(_format ??= LimitText.Value, $"{end:MM'/'dd HH':'mm}");
}
