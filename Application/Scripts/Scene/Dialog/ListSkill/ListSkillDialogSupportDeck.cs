using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.Scene.Dialog.ListSkill.ListSkillDialogDefines;

namespace Pelso.Scene.Dialog.ListSkill;

public static class ListSkillDialogDefines
{
    public enum TabType { ResearchPartSkill, Chaoskill, SupportSkill }
}

/// <summary>Every skill that a deck brings into a run, on a tab for each kind.</summary>
public sealed class ListSkillDialogSupportDeck() : DialogBase<LListSkillDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_ListSkill.prefab")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_EffectNotice");
    public override DialogButtonType TopButtonType => DialogButtonType.Triple;

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<ListSkillDialogSupportDeck>(args, token);

    public sealed record DialogArgs(TabType DefaultTabType) : IDialogArgs
    {
        /// <summary>Without one there is no tab for its skills.</summary>
        public ChaostoneModel? ChaostoneModel { get; init; }

        public required List<ResearchDeckEditCardModel> CardModels { get; init; }
        public required ResearchDeckEditCardModel MainCard { get; init; }
    }
}

public sealed class LListSkillDialogFacilitator : DialogFacilitatorBase<ListSkillDialogSupportDeck.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter()
    {
        AddModels(new ListSkillDialogModelControl(Args));
        return new ListSkillDialogPresenter(Roles, Args, () => CurrentFrame.TopButtonSet!);
    }
}

public sealed class ListSkillDialogPresenter(Roles roles, ListSkillDialogSupportDeck.DialogArgs args, Func<IDialogTopButtonSet> getTabs) : PresenterBase(roles)
{
    readonly ListSkillDialogModelControl _model = roles.Model<ListSkillDialogModelControl>();
    readonly ListSkillDialogView _view = roles.View<ListSkillDialogView>();
    readonly Dictionary<TabType, List<Component>> _rows = [];
    TabType _currentTabType;

    public override Task Prepare(CancellationToken cancellationToken) => _model.Prepare(cancellationToken);

    public override Task Start(CancellationToken cancellationToken)
    {
        List<(TabType Type, string Text)> tabs =
        [
            (TabType.ResearchPartSkill, StringCategory.UICommon.Text("ResearchSkill")), (TabType.Chaoskill, StringCategory.UICommon.Text("Chaoskill")),
            (TabType.SupportSkill, StringCategory.UIResearch.Text("DialogTab_SupportEffect")),
        ];
        if (args.ChaostoneModel == null) tabs.RemoveAt(0);
        var (top, first) = (getTabs(), Math.Max(tabs.FindIndex(tab => tab.Type == args.DefaultTabType), 0));
        top.SetButtonType((DialogButtonType)tabs.Count);
        top.SetButtonTexts([.. tabs.Select(static tab => tab.Text)]);
        top.SetSelectedIndex(first);
        foreach (var (button, tab) in top.GetDialogButtons().Zip(tabs)) Watch(button.OnClickButton, _ => TopTabClick(tab.Type));
        ScrollPanelDisplayChange(tabs[first].Type);
        return Task.CompletedTask;
    }

    void TopTabClick(TabType tab)
    {
        if (tab == _currentTabType) return;
        SoundManager.PlaySeTabClick();
        ScrollPanelDisplayChange(tab);
    }

    /// <summary>A tab's rows are made when it is first shown.</summary>
    void ScrollPanelDisplayChange(TabType shown)
    {
        _currentTabType = shown;
        if (!_rows.ContainsKey(shown)) _rows[shown] = [.. _model.CreateRows(shown, _view.Content)];
        foreach (var (tab, rows) in _rows) rows.ForEach(row => row.Object.SetActive(tab == shown));
        _view.ScrollRectPositionReset(isEmpty: _rows[shown].Count == 0);
    }
}

public sealed class ListSkillDialogView : ViewBase
{
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] SceneObject _empty = null!;

    public Transform Content => _scrollRect.Content!;

    public void ScrollRectPositionReset(bool isEmpty)
    {
        _empty.SetActive(isEmpty);
        _scrollRect.StopMovement();
        _scrollRect.Content!.AnchoredPosition = default;
    }
}

public sealed class ListSkillDialogCategory : Component
{
    [Field] Text _text = null!;

    public void SetCategoryText(string text) => _text.Value = text;
}
