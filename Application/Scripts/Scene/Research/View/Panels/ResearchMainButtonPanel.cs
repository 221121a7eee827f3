/*
 * Ties each button that a subclass lists in Buttons to its command. ButtonSubscribeAction has to
 * be set before SetClickObserverAction, because the value it has then is what goes into the
 * subscription.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>A panel whose buttons each stand for one command.</summary>
public abstract class ResearchMainButtonPanel : ResearchMainViewBase, IResearchMainViewUiAnimator, IResearchMainViewButton
{
    public Action<CommandAction> ButtonSubscribeAction { get; set; } = null!;

    protected abstract (OskorButton Button, CommandAction Command)[] Buttons { get; }

    public void SetClickObserverAction() => Array.ForEach(Buttons, each => SetClickObserver(each.Button, each.Command));

    public void SetClickObserver(OskorButton button, CommandAction command) =>
        ResearchCommon.SetClickObservableSubscribe(button, command, ButtonSubscribeAction, Object);
}
