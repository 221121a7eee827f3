/*
 * Fills a short skill panel with name, size colour and pictures, either in one call from a skill
 * model or piece by piece through the setters. SetResearchSkill writes the words and colour at
 * once, then awaits the pictures, which IconResearchSkillView loads and places. The detail text is
 * not part of that path, so a caller who wants it must call SetSkillDetail as well.
 */
using OskorUI.ColorManagement;
using InvalidEnumArgumentException = System.ComponentModel.InvalidEnumArgumentException;

namespace Pelso.CommonComponent;

/// <summary>A training-run skill in short; a long tap on it asks for the rest.</summary>
public sealed class ResearchSkillPanel03View : Component
{
    [Field] Text _textSkillName = null!;
    [Field] IconResearchSkillView _iconResearchSkillView = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] OskorButton _panelButton = null!;
    [Field] RectTransform _panelTransform = null!;
    [Field] Text _textSkillDetail = null!;

    public Observable<Unit> OnLongTap => _panelButton.OnLongTapAsObservable();
    public Observable<Unit> OnLongTapEnd => _panelButton.OnLongTapEndAsObservable();
    public RectTransform PanelTransform => _panelTransform;

    public void SetSkillName(string text) => _textSkillName.Value = text;

    /// <summary>
    /// Also switches the text object on, since it may be hidden in the scene; nothing in this class
    /// hides it again.
    /// </summary>
    public void SetSkillDetail(string text)
    {
        _textSkillDetail.Value = text;
        _textSkillDetail.Object.SetActive(true);
    }

    public void SetIconSprite(Sprite? sprite) => _iconResearchSkillView.SetIcon(sprite);
    public void SetFrameSprite(Sprite? sprite) => _iconResearchSkillView.SetFrame(sprite);

    /// <summary>
    /// The colour sets must stand in the order of the sizes, because the index is the distance from
    /// Small: Small gives 0, the value after it 1. An undefined size throws before the colour is
    /// touched.
    /// </summary>
    public void SetPanelEffectSection(CResearchPartSkillEffectValueCategory effectSection) =>
        _colorSetController.applyingColorSetIndex = Enum.IsDefined(effectSection)
            ? effectSection - CResearchPartSkillEffectValueCategory.Small
            : throw new InvalidEnumArgumentException(nameof(effectSection), (int)effectSection, typeof(CResearchPartSkillEffectValueCategory));

    public void SetResearchSkillWithoutSprite(ResearchPartSkillModel skill)
    {
        SetSkillName(skill.SkillName);
        SetPanelEffectSection(skill.EffectSection);
    }

    public async Task SetResearchSkill(ResearchPartSkillModel skill, CancellationToken cancellationToken)
    {
        // A call that is already cancelled stops here, before it can overwrite the words of a
        // newer skill.
        cancellationToken.ThrowIfCancellationRequested();
        SetResearchSkillWithoutSprite(skill);
        await _iconResearchSkillView.SetIconFrame(skill, cancellationToken);
    }
}
