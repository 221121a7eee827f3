/*
 * Shows the main card with its name and emotions, and a sprite for the grade of its match. Card
 * and grade arrive apart, because the card stays while the grade is set anew with each district
 * that is selected.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The main card, and how well its colours suit the district.</summary>
public sealed class ResearchDeckMainAreaSelectAreaDetail : Component
{
    [Field] Text _textCharaName = null!;
    [Field] CardIcon01View _icon01View = null!;
    [Field] OskorImage _imageEmotion1 = null!, _imageEmotion2 = null!, _imageSyncro = null!;

    /// <summary>
    /// The icon takes a callback without arguments, so the page's action is bound here to
    /// CardDetail and 0.
    /// </summary>
    public void SetButtonAction(Action<ButtonActtionTypeAreaSelect, int> action) =>
        _icon01View.Listen(null, () => action(ButtonActtionTypeAreaSelect.CardDetail, 0));
    public void SetCardInfoSyncro(int grade) => _imageSyncro.ChangeSprite(ResearchDeckEditDefines.SyncroSprite(grade));

    public void SetMainCardInfo(ResearchDeckEditCardModel card, Sprite? sprite)
    {
        // The card must have its CharaModel, since the name is read from it unchecked.
        _textCharaName.Value = card.CharaModel!.CharaName;
        _icon01View.SetCardPlain(card, sprite);
        _imageEmotion1.SetImageEmotion(card.AttributeType1);
        _imageEmotion2.SetImageEmotion(card.AttributeType2);
    }
}
