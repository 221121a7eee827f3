using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Engine.Templates;
using static Pelso.Scene.Dialog.ListSkill.ListSkillDialogDefines;

namespace Pelso.Scene.Dialog.ListSkill;

/// <summary>Gathers a deck's skills and makes a row of each. A skill that two bring is listed twice.</summary>
public sealed class ListSkillDialogModelControl(ListSkillDialogSupportDeck.DialogArgs args) : ResourceModel
{
    const string Prefabs = "Application/Resource/UI/Common/Prefab/";
    const string PanelCategory = Prefabs + "Dialog/List/Panel_Category.prefab", PanelSupport = Prefabs + "SkillPanel/Panel_SupportCard.prefab";
    const string PanelSkill = Prefabs + "SkillPanel/Panel02_Chaoskill.prefab", PanelResearchSkill = Prefabs + "SkillPanel/Panel02_ResearchSkill.prefab";
    const string PanelSupportEffect = Prefabs + "SkillPanel/Panel02_SupportEffect.prefab";

    readonly List<ResearchDeckEditCardModel> _supports = args.CardModels.FindAll(static card => !card.IsBlank);
    readonly IReadOnlyList<IChaoskillWithLevel> _stoneSkills = args.ChaostoneModel?.AcquiredChaoskillList ?? [];
    readonly List<ResearchPartSkillModel> _partSkills =
        [.. args.ChaostoneModel?.GetAllResearchPartSkillModelCollection().OfType<ResearchPartSkillModel>() ?? []];

    public Task Prepare(CancellationToken token)
    {
        var cards = _supports.Append(args.MainCard).Where(static card => !card.IsBlank).ToList();
        Resources.Add<Template>([PanelCategory, PanelSupport, PanelSkill, PanelResearchSkill, PanelSupportEffect]);
        Resources.Add<Sprite>(cards.Select(static card => card.Card01Path));
        foreach (var skill in cards.SelectMany(static card => card.EpChaoskillWithLevels).Concat(_stoneSkills).Select(static skill => skill.ChaoskillModel))
            Resources.Add<Sprite>([skill.GetChaoskillIconPath(), skill.GetChaoskillIconFramePath()]);
        foreach (var skill in _partSkills) Resources.Add<Sprite>([skill.GetResearchPartSkillIconPath(), skill.GetResearchPartSkillFramePath()]);
        return Resources.TaskAllLoad(token);
    }

    public IEnumerable<Component> CreateRows(TabType tab, Transform list) => tab switch
    {
        TabType.SupportSkill => _supports.SelectMany(card => SupportEffects(card, list)),
        TabType.Chaoskill => Chaoskills(list),
        _ => _partSkills.Select(skill => Row<ResearchSkillPanel02View>(PanelResearchSkill, list, row =>
        {
            row.SetResearchPartSkillData(skill, Picture(skill.GetResearchPartSkillIconPath()), Picture(skill.GetResearchPartSkillFramePath()));
            row.ShowPartSkillLevel(false);
        })),
    };

    IEnumerable<Component> SupportEffects(ResearchDeckEditCardModel card, Transform list)
    {
        foreach (var effect in card.SupportEffectInfoWithAcquires) yield return Beside(row => row.SetSupportEffectInfo(effect));
        yield return Beside(row => row.SetBondStartDash(card.BondStartDashInfo!));

        Component Beside(Action<SupportEffectPanel02View> fill) =>
            Row(PanelSupportEffect, list, fill + (row => row.CardIcon01.SetCardPlain(card, Picture(card.Card01Path))));
    }

    IEnumerable<Component> Chaoskills(Transform list)
    {
        yield return Heading("MainCharacter_Short");
        foreach (var row in TaughtBy(args.MainCard, list)) yield return row;
        if (_supports.Exists(static card => card.EpChaoskillWithLevels.Count > 0)) yield return Heading("SupportCharacter_Short");
        foreach (var row in _supports.SelectMany(card => TaughtBy(card, list))) yield return row;
        if (_stoneSkills.Count > 0) yield return Heading("Tab02_Chaostone");
        foreach (var skill in _stoneSkills)
            yield return Row<ChaoskillPanel02View>(PanelSkill, list, row =>
            {
                row.SetChaoskillIconSprite(Picture(skill.ChaoskillModel.GetChaoskillIconPath()));
                row.SetChaoskillFrameSprite(Picture(skill.ChaoskillModel.GetChaoskillIconFramePath()));
                row.SetSkillName(skill.SkillName);
                row.SetSkillDetail(skill.GetSkillDetail());
                row.SetLevel(skill.ChaoskillLv);
                row.SetPanelRarity(skill.Rarity);
            });

        Component Heading(string key) => Row<ListSkillDialogCategory>(PanelCategory, list, row => row.SetCategoryText(StringCategory.UIResearch.Text(key)));
    }

    IEnumerable<Component> TaughtBy(ResearchDeckEditCardModel card, Transform list) =>
        card.EpChaoskillWithLevels.Select(skill => Row<SupportCardView>(PanelSupport, list, row =>
        {
            row.SetCardIcon(Picture(card.Card01Path));
            row.SetCardFrame(card.Rarity);
            row.HideCardIconStatus();
            row.SetHolo(card.Rarity, card.Evolution, card.EvolutionMax);
            row.SetChaoskillPanelData(skill, Picture(skill.ChaoskillModel.GetChaoskillIconPath()), Picture(skill.ChaoskillModel.GetChaoskillIconFramePath()));
        }));

    Sprite? Picture(string path) => Resources.Get<Sprite>(path);

    Component Row<TRow>(string path, Transform list, Action<TRow> fill) where TRow : Component
    {
        var row = Resources.Create<TRow>(path, list);
        fill(row);
        return row;
    }
}
