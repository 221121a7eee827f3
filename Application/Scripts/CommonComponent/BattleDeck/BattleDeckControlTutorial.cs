namespace Pelso.CommonComponent.BattleDeck;

/// <summary>Begins with the first deck, shown empty.</summary>
public sealed class BattleDeckControlTutorial : BattleDeckControl
{
    public void Initialize()
    {
        ActiveDeckIndex = 0;
        ActiveDeckData.SetChaostone([]);
        CreatePanelData();
    }
}
