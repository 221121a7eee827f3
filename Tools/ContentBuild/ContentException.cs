namespace Pelso.ContentBuild;

/// <summary>Something that whoever called the content build has to mend; the message says what.</summary>
public sealed class ContentException(string message) : Exception(message);
