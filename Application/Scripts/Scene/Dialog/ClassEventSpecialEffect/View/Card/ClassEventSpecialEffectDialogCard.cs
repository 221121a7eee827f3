/*
 * Shows the event's logo and a block for each category that has cards. The logo is set at once,
 * but the blocks wait in AddRows until the tab is first shown.
 */
using Pelso.Engine.Templates;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogDetailData;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

public sealed class ClassEventSpecialEffectDialogCard() : ClassEventSpecialEffectDialogBase(ClassEventSpecialEffectDialogDefines.TabType.Card)
{
    [Field] Image _imageEventLogo = null!;
    [Field] Template _cardEffectLink = null!;
    [Field] Transform _content = null!;

    public void SetEffectCardData(ClassEventSpecialEffectDialogDetailData data)
    {
        _imageEventLogo.Sprite = data.EventLogo;
        // The filter is lazy too, so it sees the categories as they are at that moment.
        AddRows(_cardEffectLink, _content, data.EffectDatas.Where(static category => category.CardModels.Count > 0),
            static (ClassEventSpecialEffectDialogCardEffectDetail block, EffectData category) => block.Set(category));
    }
}
