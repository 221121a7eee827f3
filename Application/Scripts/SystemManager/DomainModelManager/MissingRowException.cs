namespace Pelso.SystemManager;

/// <summary>The tables contradict one another: the message names the table and the id.</summary>
public sealed class MissingRowException(string message) : Exception(message);
