namespace Pelso.ContentBuild.Composing.Speech;

/// <summary>What a character says in one cue, and in which mood.</summary>
public sealed record VoiceLine(string Sheet, string Cue, int Character, string Mood, string Text);
