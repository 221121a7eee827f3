using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>A card's picture in the frame of its rarity.</summary>
public sealed class AdvCardPicture : Component
{
    [Field] OskorImage _picture = null!;
    [Field] OskorColorSetController _frame = null!;

    public void Set(Sprite? picture, CardModel? card)
    {
        _picture.Sprite = picture;
        _picture.Enabled = picture != null;
        _frame.SetApplyingColorSetName($"{card?.Rarity}");
    }
}
