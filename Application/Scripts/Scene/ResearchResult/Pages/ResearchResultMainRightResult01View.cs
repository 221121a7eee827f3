using OskorUI.ColorManagement;
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>The new stone: its values and its two kinds of skills, a tab for each.</summary>
public sealed class ResearchResultMainRightResult01View() : ResearchResultMainRightResultBase(DisplayType.Result01)
{
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] ResearchResultSpriteNumResultNum01View numScore = null!;
    [Field] ResearchResultSpriteNumResultNum03View numTotalAttribute = null!, _imageInheritanceBonusNum = null!;
    [Field] OskorImage _imageRank = null!, _imageInheritanceBonusIcon = null!;
    [Field] SceneObject _objectInheritanceBonus = null!, _objectNoChaoskill = null!;
    [Field] ResearchResultMainRightResult01Attribute[] _attributes = null!;
    [Field] ResearchResultMainRightResult01Tab[] _tabs = null!;
    [Field] Template _chaoskillPanel = null!, _partSkillPanel = null!;
    [Field] Transform _linkChaoskillPanel = null!, _linkPartSkillPanel = null!, _linkPopupSkill = null!;
    [Field] OskorColorSetController _colorSetControllerTwinkle = null!;
    Result01Tab result01Tab;

    public override void SetResultData(ResearchResultProgressData data)
    {
        ResearchResultMainChaostoneChrView.Show(_chaostoneIcon, data);
        numScore.SetSpriteValue(data.Score);
        numTotalAttribute.SetSpriteValue(data.AttributeTotal);
        _imageRank.Sprite = data.ChaostoneRankCurrent.Sprite;
        _colorSetControllerTwinkle.applyingColorSetIndex = ResearchResultCommon.GetTwinkleColorIndex(data.ChaostoneRankCurrent.Rank);
        SetInheritanceBonus(data.Chaostone.InheritanceBonus);
        foreach (var (view, attribute) in _attributes.Zip(data.Attributes)) view.SetAttributeData(attribute);
        data.Chaoskills.ForEach(AddChaoskill);
        data.Partskills.ForEach(AddPartSkill);
        _objectNoChaoskill.SetActive(data.Chaoskills.Count == 0);
        SwitchTabContents(Result01Tab.Status);
    }

    protected override void OnCreated() => Array.ForEach(_tabs, tab => tab.ActionTabClick = ClickActionTab);

    void ClickActionTab(Result01Tab tab)
    {
        if (tab == result01Tab) return;
        SoundManager.PlaySeTabClick();
        SwitchTabContents(tab);
    }

    void SwitchTabContents(Result01Tab shown)
    {
        result01Tab = shown;
        Array.ForEach(_tabs, tab => tab.SetColor(shown));
    }

    void SetInheritanceBonus(IAttributeValue? bonus)
    {
        _objectInheritanceBonus.SetActive(bonus is { Value: not 0 });
        if (bonus is not { Value: not 0 }) return;
        _imageInheritanceBonusIcon.ChangeSprite($"CommonUI_Emo_{(int)bonus.AttributeType:00}");
        _imageInheritanceBonusNum.SetSpriteValue(bonus.Value);
    }

    void AddChaoskill(ResearchResultProgressData.Chaoskill skill)
    {
        var panel = _chaoskillPanel.Create(_linkChaoskillPanel).GetComponent<ChaoskillPanel03View>()!;
        panel.SetChaoskillWithoutSprite(skill.ChaoskillWithLevel);
        panel.SetIconSprite(skill.ChaoskillIcon);
        panel.SetFrameSprite(skill.ChaoskillFrame);
        PopUpDialogChaoskillDetail.SetUp(panel, skill.ChaoskillWithLevel, _linkPopupSkill, Token);
    }

    void AddPartSkill(ResearchResultProgressData.Partskill skill)
    {
        var panel = _partSkillPanel.Create(_linkPartSkillPanel).GetComponent<ResearchSkillPanel03View>()!;
        panel.SetResearchSkillWithoutSprite(skill.ResearchSkillModel);
        panel.SetIconSprite(skill.PartSkillIcon);
        panel.SetFrameSprite(skill.PartSkillFrame);
        PopUpDialogResearchSkillDetail.SetUp(panel, skill.ResearchSkillModel, _linkPopupSkill, Token);
    }
}
