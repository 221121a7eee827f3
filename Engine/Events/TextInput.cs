namespace Pelso.Engine.Events;

/// <summary>Whether somebody wants typed text, and where on the screen it will stand: an input method shows its choices there.</summary>
public static class TextInput
{
    /// <summary>In pixels of the logical screen; none while nobody types.</summary>
    public static Area? Place { get; private set; }

    public static event Action? Changed;

    public static void Begin(Area place) => Set(place);
    public static void End() => Set(null);

    static void Set(Area? place)
    {
        if (Place == place) return;
        Place = place;
        Changed?.Invoke();
    }
}
