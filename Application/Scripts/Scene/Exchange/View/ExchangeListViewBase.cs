/*
 * Holds the list and the slide animation that the lineup and the counter's page share.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Exchange;

/// <summary>A page that slides in and out with its list.</summary>
public abstract class ExchangeListViewBase : ViewBase
{
    public enum Command { In, Out }

    [Field] Animator _animator = null!;
    [Field] IconGrid _scrollRectContent = null!;

    public IconGrid List => _scrollRectContent;

    /// <summary>
    /// The slide runs on the token of the view's own object, not on the one handed to a presenter's
    /// Start or Leave.
    /// </summary>
    public Task AnimationPlay(Command command) => command == Command.In ? _animator.In(Object.Token) : _animator.Out(Object.Token);
}

public sealed class ExchangeListTopView : ExchangeListViewBase;
