/*
 * Writes one EventWorth into three texts. It serves both as a column of the card tab's table and
 * as the values of an owned card, and a bonus of zero is written like any other.
 */
using Pelso.Rules;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogCommon;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The three bonuses of a card at one limit break.</summary>
public sealed class ClassEventSpecialEffectDialogCardEffecEvolutionValue : Component
{
    [Field] Text _txtSpecialEffect = null!, _txtSticker = null!, _txtTicket = null!;

    public void Set(EventWorth worth)
    {
        _txtSpecialEffect.Value = string.Format(GetTextTypeSpecialEffect(), worth.Points);
        _txtSticker.Value = string.Format(GetTextTypeSticker(), worth.Stickers);
        _txtTicket.Value = string.Format(GetTextTypeTicket(), worth.Tickets);
    }
}
