/*
 * Shows the main card with its hero's name, or a blank button in its stead, and reports taps as
 * editor actions. SetButtonAction subscribes for the component's life and so belongs in set-up,
 * while SetCardData may run at each change.
 */
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>The main card's place.</summary>
public sealed class ResearchDeckEditCardInfo : Component
{
    [Field] Text _textCharaName = null!;
    [Field] SceneObject _namePlate = null!;
    [Field] CardIcon01View _icon01View = null!;
    [Field] CardIcon01BlankView _icon01BlankView = null!;

    public void SetButtonAction(Action<ButtonAction, int> action)
    {
        // The main card reports column 0; supports report their own column.
        _icon01View.Listen(() => action(ButtonAction.MainCardSelect, 0), () => action(ButtonAction.CardDetail, 0));
        _icon01BlankView.OnClickIcon.Subscribe(_ => action(ButtonAction.MainCardSelect, 0)).RegisterTo(Object.Token);
    }

    public void SetCardData(ResearchDeckEditCardModel card, Sprite? sprite, long classEventId)
    {
        _textCharaName.Value = card.CharaModel?.CharaName ?? "";
        _namePlate.SetActive(!card.IsBlank);
        _icon01View.Object.SetActive(!card.IsBlank);
        _icon01BlankView.Object.SetActive(card.IsBlank);
        // Without a card the icon keeps its former content.
        if (card.CardModel is not { } shown) return;
        _icon01View.SetCardInfo(card, sprite);
        _icon01View.SetCtrlIconSpEff(shown, classEventId);
    }
}
