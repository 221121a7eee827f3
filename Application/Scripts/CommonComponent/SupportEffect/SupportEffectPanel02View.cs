namespace Pelso.CommonComponent;

/// <summary>A support effect beside the card that brings it.</summary>
public sealed class SupportEffectPanel02View : SupportEffectPanelBase
{
    [Field] CardIcon01View _cardIcon01View = null!;

    /// <summary>Filled by the caller.</summary>
    public CardIcon01View CardIcon01 => _cardIcon01View;

    public void SetSupportEffectInfo(ISupportEffectInfo effect) => Show(effect);
    public void SetBondStartDash(IBondStartDashInfo bond) => Show(bond, bond.Rarity);
}
