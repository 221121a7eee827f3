/*
 * Fills the page of the new stone and switches between its tabs. SetResultData copies numbers and
 * pictures into fixed widgets, then creates one panel per skill with the factories carried by the
 * data, so pictures and factories must be ready by then. Tabs report clicks to ClickActionTab,
 * which passes real changes to SwitchTabContents; that method keeps result01Tab and the look of
 * all tabs in step.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>The new stone: its values and its two kinds of skills, a tab for each.</summary>
public sealed class ResearchResultMainRightResult01View() : ResearchResultMainRightResultBase(DisplayType.Result01)
{
    [Field] Animator animaChaostone = null!;
    [Field] ResearchResultSpriteNumResultNum01View numScore = null!;
    [Field] ResearchResultSpriteNumResultNum03View numTotalAttribute = null!, _imageInheritanceBonusNum = null!;
    [Field] OskorImage _imageRank = null!, _imageInheritanceBonusIcon = null!;
    [Field] SceneObject _objectInheritanceBonus = null!, _objectNoChaoskill = null!;
    [Field] ResearchResultMainRightResult01Attribute[] _attributes = null!;
    [Field] ResearchResultMainRightResult01Tab[] _tabs = null!;
    [Field] Transform _linkChaostoneIcon = null!, _linkChaoskillPanel = null!, _linkPartSkillPanel = null!, _linkPopupSkill = null!;
    [Field] OskorColorSetController _colorSetControllerTwinkle = null!;
    Result01Tab result01Tab;

    public Transform LinkChaostoneIcon => _linkChaostoneIcon;

    /// <summary>
    /// Meant for one call per view: the skill panels are added under their links, and nothing here
    /// removes earlier ones.
    /// </summary>
    public override void SetResultData(ResearchResultProgressData data)
    {
        numScore.SetSpriteValue(data.Score);
        numTotalAttribute.SetSpriteValue(data.AttributeTotal);
        _imageRank.Sprite = data.ChaostoneRankCurrent.Sprite;
        _colorSetControllerTwinkle.applyingColorSetIndex = ResearchResultCommon.GetTwinkleColorIndex(data.ChaostoneRankCurrent.Rank);
        SetInheritanceBonus(data.InheritanceBonusData);
        // Matched by place, so the widgets in _attributes have to stand in the order red, blue,
        // yellow, green. A widget without a partner is left untouched.
        foreach (var (view, attribute) in _attributes.Zip(data.Attributes)) view.SetAttributeData(attribute);
        foreach (var skill in data.Chaoskills) SetChaoskill(data.FuncCreateChaoskillPanel03(_linkChaoskillPanel), skill);
        foreach (var skill in data.Partskills) SetPartSkill(data.FuncCreateResearchSkillPanel03(_linkPartSkillPanel), skill);
        _objectNoChaoskill.SetActive(data.Chaoskills.Count == 0);
        // Goes past ClickActionTab on purpose: that would play the click sound, and would do
        // nothing if Status were already the held tab.
        SwitchTabContents(Result01Tab.Status);
    }

    public Task TaskPlayChaostone(PlayKey key) => animaChaostone.Play(key.ToString(), Token);

    /// <summary>
    /// Assigned rather than added, so each tab has this page as its one listener.
    /// </summary>
    protected override void OnCreated() => Array.ForEach(_tabs, tab => tab.ActionTabClick = ClickActionTab);

    void ClickActionTab(Result01Tab tab)
    {
        // A click on the open tab is ignored before the sound is played.
        if (tab == result01Tab) return;
        SoundManager.PlaySeTabClick();
        SwitchTabContents(tab);
    }

    void SwitchTabContents(Result01Tab shown)
    {
        result01Tab = shown;
        Array.ForEach(_tabs, tab => tab.SetColor(shown));
    }

    void SetInheritanceBonus(ResearchResultProgressData.InheritanceBonus bonus)
    {
        _objectInheritanceBonus.SetActive(bonus.IsActive);
        // Icon and number keep their old content here, which does not show while the block is
        // hidden.
        if (!bonus.IsActive) return;
        // The sprite's name ends in the attribute's number with at least two digits: 3 gives
        // CommonUI_Emo_03.
        _imageInheritanceBonusIcon.ChangeSprite($"CommonUI_Emo_{(int)bonus.AttributeTypeNum:00}");
        _imageInheritanceBonusNum.SetSpriteValue(bonus.Val);
    }

    void SetChaoskill(ChaoskillPanel03View panel, ResearchResultProgressData.Chaoskill skill)
    {
        // Sets the panel without its pictures, which were loaded beforehand with the rest and are
        // put in by the next two lines.
        panel.SetChaoskillWithoutSprite(skill.ChaoskillWithLevel);
        panel.SetIconSprite(skill.ChaoskillIcon);
        panel.SetFrameSprite(skill.ChaoskillFrame);
        // The details open under a link shared by both kinds of skills, and the view's Token goes
        // along to bound their life to the page.
        PopUpDialogChaoskillDetail.SetUp(panel, skill.ChaoskillWithLevel, _linkPopupSkill, Token);
    }

    void SetPartSkill(ResearchSkillPanel03View panel, ResearchResultProgressData.Partskill skill)
    {
        panel.SetResearchSkillWithoutSprite(skill.ResearchSkillModel);
        panel.SetIconSprite(skill.PartSkillIcon);
        panel.SetFrameSprite(skill.PartSkillFrame);
        PopUpDialogResearchSkillDetail.SetUp(panel, skill.ResearchSkillModel, _linkPopupSkill, Token);
    }
}
