/*
 * Reports a press together with the action type set on the button, so that one handler can serve
 * several buttons.
 */
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

public sealed class ResearchRequestListButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] ButtonActionType _actionType;

    public ButtonActionType ActionType => _actionType;
    public Action<ButtonActionType>? ActionButtonClick { get; set; }

    public void SetButton(Action<OskorButton> take) => take(_button);

    /// <summary>
    /// The delegate is read at the moment of the press, so it may be set or replaced after
    /// creation; until then a press does nothing.
    /// </summary>
    protected override void OnCreated() => _button.Clicked += () => ActionButtonClick?.Invoke(_actionType);
}
