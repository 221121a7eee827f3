using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>A card of the deck; a borrowed one has its lender's growth.</summary>
public sealed class ClassEventSpecialEffectDialogCardData(ResearchDeckEditCardModel place)
{
    public CardModel CardModel { get; } = place.CardModel!;
    public int Level { get; } = place.CardLevel;
    public int Evolution { get; } = place.Evolution;
    public int EvolutionMax { get; } = place.EvolutionMax;
    public bool IsRental { get; } = place.IsRental;
    public Sprite? IconSprite { get; set; }
}
