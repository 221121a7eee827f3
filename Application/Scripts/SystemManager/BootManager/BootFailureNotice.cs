using Pelso.Engine.Events;

namespace Pelso.SystemManager;

/// <summary>Stands in for the dialogs while there are none; a tap starts the game anew.</summary>
public sealed class BootFailureNotice : Component
{
    [Field] OskorButton _button = null!;

    protected override void OnCreated()
    {
        if (EventSystem.Current == null) Object.Add<EventSystem>();
        _button.Clicked += Reboot;
    }

    async void Reboot()
    {
        _button.Interactable = false;
        try { await BootManager.RebootApplication(); }
        catch (Exception fault)
        {
            Log.Error("reboot", fault);
            _button.Interactable = true;
        }
    }
}
