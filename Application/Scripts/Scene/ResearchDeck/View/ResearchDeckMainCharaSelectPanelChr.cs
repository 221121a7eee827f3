/*
 * Shows one hero as a button. Null hides the place, and a hero without a card is still shown, but
 * with the lock on.
 */
namespace Pelso.Scene.ResearchDeck;

public sealed class ResearchDeckMainCharaSelectPanelChr : ResearchDeckMainCharaSelectButton
{
    [Field] Image _image = null!;
    [Field] Text _textName = null!;
    [Field] SceneObject _locked = null!;

    public void Set(ResearchDeckCharaPanelData? hero)
    {
        Object.SetActive(hero != null);
        if (hero == null) return;
        (_image.Sprite, _textName.Value) = (hero.Sprite, hero.Chara.CharaName);
        _locked.SetActive(!hero.HasCard);
    }
}
