/*
 * Shows one supporter's picture, bond and match with the place. Set overwrites all of it, so a
 * portrait can be given to another card each turn.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Research;

/// <summary>A supporter's small portrait in the ring of its bond.</summary>
public sealed class ResearchMainRightSdIconView : Component
{
    [Field] OskorImage imageSd = null!, imageGauge = null!;
    [Field] OskorColorSetController colorSetGauge = null!, _colorsetEmoMatch = null!;
    [Field] SceneObject objectBondBlink = null!;

    public void SetActive(bool isShown) => Object.SetActive(isShown);

    public void Set(ResearchAreaSupportCard card)
    {
        (imageSd.Sprite, imageGauge.FillAmount, colorSetGauge.applyingColorSetIndex) = (card.Sprite, card.BondFill, card.ColorApplyIndex);
        objectBondBlink.SetActive(card.IsBondExec);
        _colorsetEmoMatch.Object.SetActive(card.IsAttributeMatch);
        // Attributes count from 1 and colour sets from 0, so attribute 1 takes set 0.
        _colorsetEmoMatch.applyingColorSetIndex = (int)card.PlaceAttribute - 1;
    }
}
