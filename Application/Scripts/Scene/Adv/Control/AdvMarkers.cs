namespace Pelso.Scene.Adv;

/// <summary>Shows that the story turns its own pages; a tap on it may end that.</summary>
public abstract class AdvMarkerBase : AdvUIItemBase
{
    [Field] OskorButton tapCollider = null!;

    public override void Init() => SetActive(false);

    public void AddListenerTapCollider(Action action) => tapCollider.Clicked += action;

    public void Toggle(bool enable)
    {
        Stop();
        if (!enable) Out(UIOff);
        else
        {
            UIOn();
            In();
        }
    }
}

public sealed class AdvAuto : AdvMarkerBase;

public sealed class AdvFast : AdvMarkerBase;
