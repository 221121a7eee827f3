using Pelso.Engine.Animation;

namespace Pelso.Scene.Exchange;

/// <summary>A page that slides in and out with its list.</summary>
public abstract class ExchangeListViewBase : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] IconGrid _list = null!;

    public IconGrid List => _list;

    public Task In() => _animator.In(Object.Token);
    public Task Out() => _animator.Out(Object.Token);
}

public sealed class ExchangeListTopView : ExchangeListViewBase;
