/*
 * Runs a dialog around one form model. OnCreate makes the model, BeforeDialogIn ties the confirm
 * button to IsChanged, and DialogMain waits for a tap, sends the form if asked and lets the
 * subclass word the answer.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>A form whose second button is awake while there is something to confirm, and sends it.</summary>
public abstract class FormFacilitatorBase<TArgs, TModel>(string confirmKey) : DialogFacilitatorBase<TArgs>
    where TArgs : IDialogArgs where TModel : FormModel
{
    /// <summary>
    /// Null until OnCreate has run.
    /// </summary>
    protected TModel Form { get; private set; } = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIPlayerProfile.Text(confirmKey))];

    protected abstract TModel CreateForm();

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        // Added before the base call, so presenters can look the form up.
        AddModels(Form = CreateForm());
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        Observable.EveryValueChanged(Form, static form => form.IsChanged).Subscribe(dialogFrame.BotButtonSet!.BotButton2!.SetEnable).RegisterTo(Roles.Token);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var button = await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        // Button 0 cancels and skips the request. If the request throws, no answer is given.
        if (button != 0) await Form.Request(cancellationToken);
        return Answer(button);
    }
}
