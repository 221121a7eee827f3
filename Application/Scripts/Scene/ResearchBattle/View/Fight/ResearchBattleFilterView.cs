namespace Pelso.Scene.ResearchBattle;

/// <summary>Covers the place of the fight until it begins.</summary>
public sealed class ResearchBattleFilterView : ViewBase
{
    public void Deactive() => Object.SetActive(false);
}
