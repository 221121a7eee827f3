/*
 * Shows a skill's name, level and rarity, with the icon given as sprites or loaded by
 * SetChaoskill. The detail text is no part of that: it comes only through SetSkillDetail, which
 * also starts an animation. Long taps are passed on as observables for others to answer.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>A skill in short; a long tap on it asks for the rest.</summary>
public sealed class ChaoskillPanel03View : ChaoskillPanelBase, IHasSample
{
    [Field] ChaoskillPanel03Num _panel03Num = null!;
    [Field] OskorButton _panelButton = null!;
    [Field] RectTransform _panelTransform = null!;
    [Field] Text _textSkillDetail = null!;
    [Field] Animator _animator = null!;

    public Observable<Unit> OnLongTap => _panelButton.OnLongTapAsObservable();
    public Observable<Unit> OnLongTapEnd => _panelButton.OnLongTapEndAsObservable();
    public RectTransform PanelTransform => _panelTransform;

    void IHasSample.ShowSample()
    {
        SetSkillName("夕焼けの約束");
        SetLevel(2);
        SetPanelRarity(CChaoskillRarity.N);
    }

    public void SetSkillDetail(string text)
    {
        _textSkillDetail.Value = text;
        // The animator needs a state of this name; it is played anew with each text, even an empty
        // one.
        _animator.Play("Told");
    }

    public void SetLevel(int level) => _panel03Num.SetValue(level);
    public void SetIconSprite(Sprite? sprite) => Icon.SetIcon(sprite);
    public void SetFrameSprite(Sprite? sprite) => Icon.SetFrame(sprite);

    /// <summary>
    /// Leaves icon, frame and detail text as they were.
    /// </summary>
    public void SetChaoskillWithoutSprite(IChaoskillWithLevel skill)
    {
        SetSkillName(skill.SkillName);
        SetLevel(skill.ChaoskillLv);
        SetPanelRarity(skill.Rarity);
    }

    public async Task SetChaoskill(IChaoskillWithLevel skill, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Words and colours come before the wait, so they stand even if the pictures fail to load.
        SetChaoskillWithoutSprite(skill);
        await Icon.SetIconFrame(skill.ChaoskillModel, cancellationToken);
    }
}
