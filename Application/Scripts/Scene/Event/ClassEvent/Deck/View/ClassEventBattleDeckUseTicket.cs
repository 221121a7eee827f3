/*
 * Writes the tickets that the battle costs, with thousands grouped.
 */
namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleDeckUseTicket : Component
{
    [Field] Text _txtTicket = null!;

    public void Set(int value) => _txtTicket.Value = $"{value:#,##0}";
}
