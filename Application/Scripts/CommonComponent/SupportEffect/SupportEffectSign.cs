/*
 * Turns an effect type into a short picture name and shows the sprite built from it:
 * AttributeBonus becomes "up" and asks for sign-up@dusk.
 */
namespace Pelso.CommonComponent;

/// <summary>Tells at a glance what a support effect is good for.</summary>
public sealed class SupportEffectSign : Component
{
    [Field] OskorImage _sign = null!;

    /// <param name="type">none for the bond that a card brings</param>
    public void Show(CSupportEffectType? type) => _sign.Sprite = Engine.Drawing.Look.FindSprite($"sign-{NameOf(type)}@dusk");

    /// <summary>
    /// Null, which the panels pass for a bond, falls through to the heart. So does a type without a
    /// case here, which means that a new type shows the heart without any error.
    /// </summary>
    static string NameOf(CSupportEffectType? type) => type switch
    {
        CSupportEffectType.InitialAttributeBonus => "flag",
        CSupportEffectType.AttributeBonus => "up",
        CSupportEffectType.ResearchGreatSuccessAttributeBonus => "star",
        CSupportEffectType.ResearchBondAttributeBonus => "hero",
        CSupportEffectType.ResearchSuccessProbabilityBonus => "check",
        CSupportEffectType.ResearchGreatSuccessProbabilityBonus => "search",
        CSupportEffectType.HolidayGreatSuccessProbabilityBonus => "cup",
        CSupportEffectType.HolidayEnergyBonus => "bolt",
        CSupportEffectType.HolidayMentalProbabilityBonus => "smile",
        CSupportEffectType.RequestTargetPtBonus => "mission",
        CSupportEffectType.DropProbabilityBonus => "gift",
        _ => "heart",
    };
}
