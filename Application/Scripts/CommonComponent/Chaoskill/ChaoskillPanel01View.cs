/*
 * Fills a panel with a skill's name, detail, level and rarity colours. The overloads all end in
 * the one that takes plain values; those with sprites or a token add the icon and frame
 * afterwards.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>A skill with all its words; greyed while it has no effect.</summary>
public sealed class ChaoskillPanel01View : ChaoskillPanelBase, IHasSample
{
    [Field] Text _textSkillInfo = null!;
    [Field] ChaoskillPanel01Num _numView = null!;
    [Field] OskorColorSetController _colorSetEnable = null!;

    public void SetChaoskillData(string name, string detail, int level, CChaoskillRarity rarity)
    {
        SetSkillName(name);
        _textSkillInfo.Value = detail;
        _numView.SetValue(level);
        // SetPanelRarity throws on a value the enum does not define, so such a rarity is shown as
        // N.
        SetPanelRarity(Enum.IsDefined(rarity) ? rarity : CChaoskillRarity.N);
    }

    public void SetChaoskillData(ChaoskillModel.ChaoskillInfoWithLevel skill) =>
        SetChaoskillData(skill.SkillName, skill.GetSkillDetail(), skill.ChaoskillLv, skill.Rarity);

    public void SetChaoskillData(IChaoskillWithLevel skill, Sprite? icon, Sprite? frame) => SetChaoskillData(skill, skill.GetSkillDetail(), icon, frame);

    /// <summary>
    /// Lets the caller replace the skill's own detail text.
    /// </summary>
    public void SetChaoskillData(IChaoskillWithLevel skill, string detail, Sprite? icon, Sprite? frame)
    {
        SetChaoskillData(skill.SkillName, detail, skill.ChaoskillLv, skill.Rarity);
        Icon.SetIcon(icon);
        Icon.SetFrame(frame);
    }

    public async Task SetChaoskillData(ChaoskillModel.ChaoskillInfoWithLevel skill, CancellationToken cancellationToken)
    {
        // Checked before anything changes, so a call already cancelled leaves the panel untouched.
        // After that the words appear at once, and only the icon is waited for.
        cancellationToken.ThrowIfCancellationRequested();
        SetChaoskillData(skill);
        await Icon.SetIconFrame(skill.ChaoskillModel, cancellationToken);
    }

    void IHasSample.ShowSample() => SetChaoskillData("夕焼けの約束", "黄のトリクスがいるとき、感情値が12%上がる。", 3, CChaoskillRarity.R);

    /// <summary>
    /// Changes the colours only: 0 is enabled, 1 greyed.
    /// </summary>
    public void SetSkillDisplayEnable(bool isEnabled) => _colorSetEnable.applyingColorSetIndex = isEnabled ? 0 : 1;
}
