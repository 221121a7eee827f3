using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The skills that an event raises, its bonus cards, and what a deck and the player's own cards are worth in it.</summary>
public sealed class ClassEventSpecialEffectDialog() : DialogBase<ClassEventSpecialEffectDialogFacilitator>(
    DialogSize.DialogEX, DialogButtonType.Single, EventTopScene.Parts + "Dialog/Dialog_Event_SpEffect.prefab")
{
    public override string TitleText => StringCategory.UIEvent.Text("Dialog_Event_SpEffect");
    public override DialogButtonType TopButtonType => DialogButtonType.Triple;

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<ClassEventSpecialEffectDialog>(args, token);

    public sealed record DialogArgs(ClassEventModel ClassEventModel, ResearchDeckEditData Deck) : IDialogArgs;
}

public sealed class ClassEventSpecialEffectDialogFacilitator : DialogFacilitatorBase<ClassEventSpecialEffectDialog.DialogArgs>
{
    const int Possession = 2;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        var (view, tabs, current) = (Roles.View<ClassEventSpecialEffectDialogView>(), dialogFrame.TopButtonSet!, Possession);
        tabs.SetButtonTexts(StringCategory.UIEvent.Text("Tab_Skill"), StringCategory.UIEvent.Text("Tab_Card"), StringCategory.UIEvent.Text("Tab_Possession"));
        foreach (var (index, tab) in tabs.GetDialogButtons().Index())
            tab.OnClickButton.Where(_ => index != current).Bind(() => Show(index), Roles.Token, DialogButtonSEType.TabClick);
        Show(Possession);

        void Show(int tab)
        {
            tabs.SetSelectedIndex(current = tab);
            if (tab == Possession) view.ShowPossession(Args.ClassEventModel, Args.Deck);
            else if (tab == 0) view.ShowSkills(Args.ClassEventModel);
            else view.ShowCards(Args.ClassEventModel);
        }
    }
}
