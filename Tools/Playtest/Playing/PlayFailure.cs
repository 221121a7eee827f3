namespace Pelso.Playtest;

/// <summary>The game has not done what the one who plays it expects.</summary>
public sealed class PlayFailure(string message) : Exception(message);
