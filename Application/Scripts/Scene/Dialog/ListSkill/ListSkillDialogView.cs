/*
 * Makes the skill list's rows, with a method for each kind of record, which the model calls
 * through its actions. They all go through Row, which puts the new row under the scroll content
 * and registers its switch with the record, so that a change of tab can hide it. Resources must be
 * set before any row is made.
 */
using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.Dialog.ListSkill;

public sealed class ListSkillDialogView : ViewBase
{
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] SceneObject _empty = null!;

    public ListSkillDialogResourceHandler Resources { get; set; } = null!;

    public void SetChaoskillCategoryPanel(ListSkillDialogCategoryData data) =>
        Row(data, Resources.GetListSkillDialogCategory).SetCategoryText(data.CategoryName);

    public void SetSupportSkillData(ListSkillDialogSupportSkillData data)
    {
        var card = data.CardModel;
        foreach (var effect in card.SupportEffectInfoWithAcquires) RowOfCard().SetSupportEffectInfo(effect);
        // The bond's start dash gets a row of its own after the effects: a support with three
        // effects has four rows. The info must not be null here.
        RowOfCard().SetBondStartDash(card.BondStartDashInfo!);

        SupportEffectPanel02View RowOfCard()
        {
            var row = Row(data, Resources.GetSupportEffectPanel02View);
            row.CardIcon01.SetCardPlain(card, Resources.GetCard(card));
            return row;
        }
    }

    /// <summary>
    /// Serves the main card and the supports alike. A row is made for each skill, all with the same
    /// card picture, so a card without skills adds none.
    /// </summary>
    public void SetSupportCardlData(ListSkillDialogCardEpChaoskillData data)
    {
        var card = data.CardModel;
        foreach (var skill in card.EpChaoskillWithLevels)
        {
            var (row, (icon, frame)) = (Row(data, Resources.GetSupportCardView), Resources.GetChaoskillIconFrame(skill.ChaoskillModel));
            row.SetCardIcon(Resources.GetCard(card));
            row.SetCardFrame(card.Rarity);
            row.HideCardIconStatus();
            row.SetHolo(card.Rarity, card.Evolution, card.EvolutionMax);
            row.SetChaoskillPanelData(skill, icon, frame);
        }
    }

    /// <summary>
    /// These skills come from the stone, so their rows show no card.
    /// </summary>
    public void SetChaoskillData(ListSkillDialogChaoskillData data)
    {
        foreach (var skill in data.Datas)
        {
            var (row, (icon, frame)) = (Row(data, Resources.GetPanel02View), Resources.GetChaoskillIconFrame(skill.ChaoskillModel));
            row.SetChaoskillIconSprite(icon);
            row.SetChaoskillFrameSprite(frame);
            row.SetSkillName(skill.SkillName);
            row.SetSkillDetail(skill.GetSkillDetail());
            row.SetLevel(skill.ChaoskillLv);
            row.SetPanelRarity(skill.Rarity);
        }
    }

    public void SetResearchPartSkillData(ListSkillDialogResearchParttSkillData data)
    {
        foreach (var skill in data.Datas)
        {
            var (row, (icon, frame)) = (Row(data, Resources.GetResearchSkillPanel02View), Resources.GetResearchPartSkillIconFrame(skill));
            row.SetResearchPartSkillData(skill, icon, frame);
            row.ShowPartSkillLevel(false);
        }
    }

    /// <summary>
    /// Also decides whether the sign for an empty list is shown, so it must run after the rows have
    /// been switched. ActiveSelf is what that switch sets; rows of other tabs still exist but are
    /// off and don't count.
    /// </summary>
    public void ScrollRectPositionReset()
    {
        _empty.SetActive(!_scrollRect.Content!.Children.Any(static row => row.Object.ActiveSelf));
        // Stopped first, or what is left of a swipe could carry the new tab away from its start.
        _scrollRect.StopMovement();
        _scrollRect.Content.AnchoredPosition = default;
    }

    TRow Row<TRow>(ListSkillDialogData data, Func<Transform, TRow> create) where TRow : Component
    {
        var row = create(_scrollRect.Content!);
        // Without this the row would stay visible on every tab.
        data.SetActionObjectActive(row.Object.SetActive);
        return row;
    }
}
