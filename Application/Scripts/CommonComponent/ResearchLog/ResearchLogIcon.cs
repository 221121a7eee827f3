/*
 * Shows an entry's picture in one of three forms, chosen by the entry's two flags: a card with its
 * frame, a character without rarity, or a logo. Only the chosen form is given the sprite.
 */
namespace Pelso.CommonComponent.ResearchLog;

/// <summary>Whom or where an entry is about: a card, a character, or a logo.</summary>
public sealed class ResearchLogIcon : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] CardIcon01NoRarityView _cardIconNoRarity = null!;
    [Field] OskorImage _imageEpIcon = null!;

    public void Set(IResearchLogLines entry)
    {
        _cardIcon.Object.SetActive(entry is { IsTypeCardIcon: true, IsTypeNoRarity: false });
        _cardIconNoRarity.Object.SetActive(entry.IsTypeNoRarity);
        // A logo entry without a sprite shows nothing rather than an empty image.
        _imageEpIcon.Object.SetActive(entry is { IsTypeCardIcon: false, IconSprite: not null });
        if (!entry.IsTypeCardIcon) _imageEpIcon.Sprite = entry.IconSprite;
        else if (entry.IsTypeNoRarity) _cardIconNoRarity.SetImg(entry.IconSprite);
        else
        {
            _cardIcon.SetCardImg(entry.IconSprite);
            _cardIcon.SetFrame(entry.Rarity);
            // Leaves picture and frame, as the log has no level or attribute to show.
            _cardIcon.HideAllIcon();
        }
    }
}
