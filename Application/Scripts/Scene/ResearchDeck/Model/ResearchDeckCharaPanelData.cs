namespace Pelso.Scene.ResearchDeck;

public sealed record ResearchDeckCharaPanelData(CharaModel Chara, Sprite? Sprite)
{
    /// <summary>Without one the hero cannot go, and the panel is locked.</summary>
    public bool HasCard => DomainModelManager.GetAllCardModelCollectionByCharaGroupId(Chara.CharaGroupId).Exists(static card => card.HasCard);
}
