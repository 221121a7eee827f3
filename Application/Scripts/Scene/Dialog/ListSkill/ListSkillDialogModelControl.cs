/*
 * Divides a deck's skills into records, each tied to a tab, and has the view make their rows.
 * Prepare collects the records and loads the pictures; ScrollPanelDisplayChange then makes a tab's
 * rows at need and switches rows on and off. The model reaches the view only through its Action
 * properties, which must be set before the first tab is shown.
 */
using static Pelso.Scene.Dialog.ListSkill.ListSkillDialogDefines;

namespace Pelso.Scene.Dialog.ListSkill;

/// <summary>Gathers a deck's skills for each tab. A skill that two bring is listed twice.</summary>
public sealed class ListSkillDialogModelControl(ListSkillDialogSupportDeck.DialogArgs args) : ModelBase
{
    /// <summary>
    /// Within a tab, the order here is the order in which rows are made, so a heading must be added
    /// just before what it heads.
    /// </summary>
    readonly List<(ListSkillDialogData Data, TabType Tab)> _listActiveTabData = [];
    readonly HashSet<TabType> _made = [];
    /// <summary>
    /// Starts as ResearchPartSkill, the enum's zero value, until a tab is first shown.
    /// </summary>
    TabType _currentTabType;

    public ListSkillDialogResourceHandler ResourceHandler { get; } = new();
    public Action<ListSkillDialogSupportSkillData> ActionSetSupportSkillData { get; set; } = null!;
    public Action<ListSkillDialogCardEpChaoskillData> ActionSetSupportCardlData { get; set; } = null!;
    public Action<ListSkillDialogCategoryData> ActionSetChaoskillCategoryPanel { get; set; } = null!;
    public Action<ListSkillDialogChaoskillData> ActionSetChaoskillData { get; set; } = null!;
    public Action<ListSkillDialogResearchParttSkillData> ActionSetResearchPartSkillData { get; set; } = null!;
    public Action ActionScrollRectPositionReset { get; set; } = null!;

    public Task Prepare(CancellationToken token)
    {
        // Blank places are dropped once here, so the records below hold only real supports.
        var supports = args.CardModels.FindAll(static card => !card.IsBlank);
        IReadOnlyList<IChaoskillWithLevel> learnt = args.ChaostoneModel?.AcquiredChaoskillList ?? [];
        List<ResearchPartSkillModel> partSkills = [.. args.ChaostoneModel?.GetAllResearchPartSkillModelCollection().OfType<ResearchPartSkillModel>() ?? []];

        SetActiveTabData(TabType.SupportSkill, supports.Select(static card => new ListSkillDialogSupportSkillData(card)));
        SetActiveTabData(TabType.Chaoskill, Heading("MainCharacter_Short"), new ListSkillDialogCardEpChaoskillData(args.MainCard));
        // The heading is added only if some support teaches a skill; otherwise it would stand over
        // nothing. The records that follow then yield no rows.
        if (supports.Exists(static card => card.EpChaoskillWithLevels.Count > 0)) SetActiveTabData(TabType.Chaoskill, Heading("SupportCharacter_Short"));
        SetActiveTabData(TabType.Chaoskill, supports.Select(static card => new ListSkillDialogCardEpChaoskillData(card)));
        if (learnt.Count > 0) SetActiveTabData(TabType.Chaoskill, Heading("Tab02_Chaostone"), new ListSkillDialogChaoskillData(learnt));
        SetActiveTabData(TabType.ResearchPartSkill, new ListSkillDialogResearchParttSkillData(partSkills));

        // The main card's pictures are needed as well as the supports'. It may be blank, so the
        // check is made again for the joined list.
        var cards = supports.Append(args.MainCard).Where(static card => !card.IsBlank).ToList();
        cards.ForEach(ResourceHandler.CreateCard);
        foreach (var skill in cards.SelectMany(static card => card.EpChaoskillWithLevels).Concat(learnt)) ResourceHandler.CreateIconFrame(skill.ChaoskillModel);
        partSkills.ForEach(ResourceHandler.CreateIconFrame);
        return ResourceHandler.TaskAllLoad(token);

        static ListSkillDialogCategoryData Heading(string key) => new(StringCategory.UIResearch.Text(key));
    }

    public void TopTabClick(TabType tab)
    {
        // A tap on the tab already shown makes no sound and keeps the scroll position.
        if (tab == _currentTabType) return;
        SoundManager.PlaySeTabClick();
        ScrollPanelDisplayChange(tab);
    }

    /// <summary>A tab's rows are made when it is first shown.</summary>
    public void ScrollPanelDisplayChange(TabType shown)
    {
        _currentTabType = shown;
        // Add answers true only the first time. Going from Chaoskill to SupportSkill and back
        // makes rows on the first two showings; the third only switches them on again.
        var isNew = _made.Add(shown);
        foreach (var (data, tab) in _listActiveTabData)
        {
            // Rows come before SetObjectActive, since a record can switch only rows already
            // registered with it.
            if (isNew && tab == shown) MakeRows(data);
            data.SetObjectActive(tab == shown);
        }
        // Must follow the loop: the view looks for active rows to decide whether the list is
        // empty.
        ActionScrollRectPositionReset();
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        ResourceHandler.Dispose();
        return Task.CompletedTask;
    }

    /// <summary>
    /// Takes single records as well as a sequence, and keeps their order.
    /// </summary>
    void SetActiveTabData(TabType tab, params IEnumerable<ListSkillDialogData> records) => _listActiveTabData.AddRange(records.Select(data => (data, tab)));

    void MakeRows(ListSkillDialogData data)
    {
        // A new kind of record needs a case here, or it yields no rows and no error.
        switch (data)
        {
            case ListSkillDialogSupportSkillData effects: ActionSetSupportSkillData(effects); break;
            case ListSkillDialogCardEpChaoskillData taught: ActionSetSupportCardlData(taught); break;
            case ListSkillDialogCategoryData heading: ActionSetChaoskillCategoryPanel(heading); break;
            case ListSkillDialogChaoskillData learnt: ActionSetChaoskillData(learnt); break;
            case ListSkillDialogResearchParttSkillData partSkills: ActionSetResearchPartSkillData(partSkills); break;
        }
    }
}
