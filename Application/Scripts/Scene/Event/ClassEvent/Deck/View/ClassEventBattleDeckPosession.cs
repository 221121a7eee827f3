namespace Pelso.Scene.Event.ClassEvent;

/// <summary>The player's tickets before the battle and after it.</summary>
public sealed class ClassEventBattleDeckPosession : Component
{
    [Field] Text _txtBeforeTicket = null!, _txtAfterTicket = null!;

    public void Set(int before, int after) => (_txtBeforeTicket.Value, _txtAfterTicket.Value) = ($"{before:#,##0}", $"{after:#,##0}");
}
