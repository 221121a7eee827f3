using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameButton : Component
{
    [Field] ButtonAction _buttonAction;
    [Field] OskorButton _button = null!;

    public void SetButtonAction(Action<ButtonAction> action) => _button.Clicked += () => action(_buttonAction);
}
