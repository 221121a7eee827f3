/*
 * Shares the filling of a full skill panel between the two panel kinds below. The overload with
 * only a skill writes name, detail and colour; the other two call it first and then add pictures,
 * either handed in by the caller or loaded by path.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent;

/// <summary>A training-run skill with all its words, on the colours of its size.</summary>
public abstract class ResearchSkillPanelBase : Component
{
    [Field] Text _textSkillName = null!;
    [Field] Text _textSkillDetail = null!;
    [Field] OskorColorSetController _oskorColorSet = null!;
    [Field] IconResearchSkillView _researchSkillView = null!;

    public void SetResearchPartSkillData(ResearchPartSkillModel skill)
    {
        _textSkillName.Value = skill.SkillName;
        _textSkillDetail.Value = skill.SkillDetail;
        // Small gives colour set 0 and larger sizes count up from there. An undefined size also
        // falls back to 0, where ResearchSkillPanel03View throws.
        _oskorColorSet.applyingColorSetIndex = Enum.IsDefined(skill.EffectSection) ? skill.EffectSection - CResearchPartSkillEffectValueCategory.Small : 0;
    }

    public void SetResearchPartSkillData(ResearchPartSkillModel skill, Sprite? icon, Sprite? frame)
    {
        SetResearchPartSkillData(skill);
        _researchSkillView.SetIcon(icon);
        _researchSkillView.SetFrame(frame);
    }

    public async Task SetResearchPartSkillData(ResearchPartSkillModel skill, CancellationToken cancellationToken)
    {
        // Checked before the words are written, so a cancelled call leaves the panel as it was.
        // Afterwards the words show while the pictures are still loading.
        cancellationToken.ThrowIfCancellationRequested();
        SetResearchPartSkillData(skill);
        await _researchSkillView.SetIconFrame(skill, cancellationToken);
    }
}

public sealed class ResearchSkillPanel01View : ResearchSkillPanelBase;

public sealed class ResearchSkillPanel02View : ResearchSkillPanelBase
{
    [Field] CommonUISptiteNum01View _sptiteNum01View = null!;

    public void ShowPartSkillLevel(bool isShown) => _sptiteNum01View.SetActive(isShown);
}
