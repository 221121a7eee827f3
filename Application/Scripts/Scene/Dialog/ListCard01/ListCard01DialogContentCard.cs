/*
 * Draws one card of the list. The sort type chooses which icon variant is drawn, while the marks
 * come from the entry and do not depend on the sorting.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>A cell of the list; its icon shows what the list is sorted by.</summary>
public sealed class ListCard01DialogContentCard : Component
{
    [Field] CardIcon01View _cardIcon = null!;

    public CardIcon01View Icon => _cardIcon;
    public int Index { get; set; }

    public void SetListCardData(ListCard01DialogData entry, Sprite? sprite, SortType sortType, bool isSelected)
    {
        var card = entry.CardModel;
        _cardIcon.SetCardImg(sprite);
        switch (sortType)
        {
            case SortType.Character: _cardIcon.SetCardIconNo03WithoutSprite(card); break;
            case SortType.Training: _cardIcon.SetCardIconNo11WithoutSprite(card); break;
            case SortType.SupportEffect: _cardIcon.SetCardIconNo04WithoutSprite(card); break;
            // The distance from Emotion becomes the attribute, so Emotion itself gives 0. This
            // holds only while the sort types from Emotion to Green stand in the same order as
            // CAttributeType.
            case >= SortType.Emotion and <= SortType.Green: _cardIcon.SetCardIconNo02WithoutSprite(card, (CAttributeType)(sortType - SortType.Emotion)); break;
            default: _cardIcon.SetCardIconNo01WithoutSprite(card); break;
        }
        // Each mark is set whether it is on or off, so a cell that is filled again keeps none from
        // its former card.
        _cardIcon.ShowSelected(isSelected);
        _cardIcon.ShowExclusion(entry.IsExclusion);
        _cardIcon.ShowSameCharacter(entry.IsSameCharacter);
        _cardIcon.ShowJoin(entry.IsJoin);
        _cardIcon.ShowFriend(entry.IsMaximumFriend);
        _cardIcon.ShowCtrlIconSpEff(entry.IsSpEff);
    }
}
