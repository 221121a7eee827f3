/*
 * Ties the skill list's model to its view and to the dialog's top buttons. Prepare hands over the
 * resources and the callbacks before loading; Start names the buttons, picks the first tab and
 * shows it. From then on a click goes to the model, which calls back into the view.
 */
using static Pelso.Scene.Dialog.ListSkill.ListSkillDialogDefines;

namespace Pelso.Scene.Dialog.ListSkill;

public sealed class ListSkillDialogPresenter(Roles roles, ListSkillDialogSupportDeck.DialogArgs args, Func<IDialogTopButtonSet> getTabs) : PresenterBase(roles)
{
    readonly ListSkillDialogModelControl _model = roles.Model<ListSkillDialogModelControl>();
    readonly ListSkillDialogView _view = roles.View<ListSkillDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.Resources = _model.ResourceHandler;
        (_model.ActionSetSupportSkillData, _model.ActionSetSupportCardlData) = (_view.SetSupportSkillData, _view.SetSupportCardlData);
        (_model.ActionSetChaoskillCategoryPanel, _model.ActionSetChaoskillData) = (_view.SetChaoskillCategoryPanel, _view.SetChaoskillData);
        (_model.ActionSetResearchPartSkillData, _model.ActionScrollRectPositionReset) = (_view.SetResearchPartSkillData, _view.ScrollRectPositionReset);
        return _model.Prepare(cancellationToken);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        List<(TabType Type, string Text)> tabs =
        [
            (TabType.ResearchPartSkill, StringCategory.UICommon.Text("ResearchSkill")), (TabType.Chaoskill, StringCategory.UICommon.Text("Chaoskill")),
            (TabType.SupportSkill, StringCategory.UIResearch.Text("DialogTab_SupportEffect")),
        ];
        // Relies on ResearchPartSkill being first in the list above.
        if (args.ChaostoneModel == null) tabs.RemoveAt(0);
        // If the default tab has been removed, FindIndex gives -1 and Max turns it into 0, which
        // is then Chaoskill.
        var (top, first) = (getTabs(), Math.Max(tabs.FindIndex(tab => tab.Type == args.DefaultTabType), 0));
        // The cast relies on the enum's values being the number of buttons: 3 with a stone, 2
        // without.
        top.SetButtonType((DialogButtonType)tabs.Count);
        top.SetButtonTexts([.. tabs.Select(static tab => tab.Text)]);
        top.SetSelectedIndex(first);
        // Zip stops at the shorter side, so a button without a tab gets no handler.
        foreach (var (button, tab) in top.GetDialogButtons().Zip(tabs)) Watch(button.OnClickButton, _ => _model.TopTabClick(tab.Type));
        // Calls this and not TopTabClick, which would return at once for ResearchPartSkill, the
        // model's initial value, and leave the list without rows.
        _model.ScrollPanelDisplayChange(tabs[first].Type);
        return Task.CompletedTask;
    }
}
