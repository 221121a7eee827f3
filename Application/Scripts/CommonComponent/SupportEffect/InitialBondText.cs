namespace Pelso.CommonComponent;

/// <summary>The words for the bond that a card starts a run with; its name goes by the card's rarity.</summary>
public static class InitialBondText
{
    public static string Name(CCardRarity rarity) => StringCategory.SupportEffectName.Text(rarity switch
    {
        CCardRarity.R => "SupportEffectName12",
        CCardRarity.SR => "SupportEffectName13",
        _ => "SupportEffectName14",
    });

    public static string Detail(IBondStartDashInfo bond) => StringCategory.SupportEffectDetail.Text("SupportEffectDetail27", bond.BondNum);
}
