/*
 * Offers separate setters for a skill's texts, level and sprites, while SetChaoskill loads icon
 * and frame and then colours the panel.
 */
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>A skill in a list, with room for a link mark.</summary>
public sealed class ChaoskillPanel02View : ChaoskillPanelBase, IHasSample
{
    [Field] Text _textSkillDetail = null!;
    [Field] CommonUISptiteNum01View _spriteNum01View = null!;
    [Field] Transform _linkIcon = null!;

    public Transform LinkIcon => _linkIcon;

    public void SetIconActive(bool isActive) => Icon.Object.SetActive(isActive);
    public void SetSkillDetail(string text) => _textSkillDetail.Value = text;
    public void SetLevel(int level) => _spriteNum01View.SetValue(level);
    public void SetChaoskillIconSprite(Sprite? sprite) => Icon.SetIcon(sprite);
    public void SetChaoskillFrameSprite(Sprite? sprite) => Icon.SetFrame(sprite);

    /// <summary>Texts and level are left to the caller.</summary>
    public async Task SetChaoskill(ChaoskillModel chaoskill, CancellationToken cancellationToken)
    {
        // Stops a call already cancelled before any load begins.
        cancellationToken.ThrowIfCancellationRequested();
        await Icon.SetIconFrame(chaoskill, cancellationToken);
        // Follows the wait, so the old colours stay until the pictures are there, and remain if
        // loading fails or is cancelled.
        SetPanelRarity(chaoskill.Rarity);
    }

    void IHasSample.ShowSample()
    {
        SetSkillName("夕焼けの約束");
        SetSkillDetail("黄のトリクスがいるとき、感情値が12%上がる。");
        SetLevel(5);
        SetPanelRarity(CChaoskillRarity.Unique);
    }

    /// <summary>
    /// For callers that set the sprites themselves; only the colours change, and an undefined
    /// rarity throws.
    /// </summary>
    public void SetChaoskillWithoutSpriteTexture(ChaoskillModel chaoskill) => SetPanelRarity(chaoskill.Rarity);
}
