using Pelso.Server;

namespace Pelso.SystemManager;

/// <summary>The server that came up with the program, for what only the owner of its files may do. None while the game plays on another.</summary>
public static class ServerInside
{
    public static GameServer? Game { get; set; }

    /// <summary>In the words of a dialog.</summary>
    public static string? DateOfCopy => Game?.Copy.Date is { } date ? $"{date:M月d日 H:mm}" : null;
}
