namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainInGameFinishButton : StandardBattleIngameAnimationBase
{
    [Field] OskorButton _button = null!;
    [Field] CanvasGroup _canvasGroup = null!;

    public bool IsPressed { get; private set; }

    public void ManualButtonClickAction() => (IsPressed, _canvasGroup.BlocksRaycasts) = (true, false);

    public async Task TaskPlayPressed(CancellationToken token)
    {
        await Anim.Play("Pressed", token);
        Hide();
    }

    protected override void OnCreated() => _button.Clicked += ManualButtonClickAction;
}
