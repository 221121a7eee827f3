using Pelso.CommonComponent.BattleDeck;

namespace Pelso.CommonComponent;

/// <summary>The layouts for a stone in the slot of a battle deck, whoever owns it.</summary>
public sealed partial class ChaostoneIcon01View
{
    public void SetChaostoneType1WithoutSprite(BattleDeckChaostone slot) => SetChaostoneType1WithoutSprite((CAttributeType)slot.AttributeType);
    public void PlayChaostoneRankAnimation(BattleDeckChaostone slot) => PlayChaostoneRankAnimation((CAttributeType)slot.AttributeType, slot.ChaostoneRank);

    public void SetChaostoneType6WithoutSpriteTexture(BattleDeckChaostone slot) =>
        SetChaostoneType6WithoutSpriteTexture((CAttributeType)slot.AttributeType, slot.ChaostoneRank, slot.Total, slot.IsFavo, slot.IsLock);
}
