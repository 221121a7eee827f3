using Pelso.ServerData;

namespace Pelso.SystemManager;

/// <summary>Presentation rows that no model holds and that one key does not find. Of several that fit the first counts.</summary>
public sealed partial class ServerDataManager
{
    public static DQuarvel? GetDQuarvelEdEpType(long cardId, long edEpType) =>
        DirectionDataHolder.DQuarvelList.FirstOrDefault(row => row.CardId == cardId && row.EdEpType == edEpType);

    public static DQuarvel? GetDQuarvelEmotion(long cardId, long emotionId) =>
        DirectionDataHolder.DQuarvelList.FirstOrDefault(row => row.CardId == cardId && row.EmotionColorCode == emotionId);

    public static DQuarvelEyeGlow? GetDQuarvelEyeGlow(long charaId, int eyeGlowVaritation, int quarvelAnimationId)
    {
        string[] names = [$"e_{quarvelAnimationId:D3}", $"t_e{quarvelAnimationId:D3}"];
        return DirectionDataHolder.DQuarvelEyeGlowList.FirstOrDefault(row => row.CharaId == charaId && row.CostumeId == eyeGlowVaritation && names.Contains(row.Animation));
    }

    public static bool CheckCardOldEffectOnly(long charaId, long variationId) =>
        DirectionDataHolder.DCardOldEffect.Any(row => row.CharaId == charaId && row.VariationId == variationId);

    /// <summary>None when nobody has anything to say.</summary>
    public static DLoginChara? GetRandomDLoginChara() => DirectionDataHolder.DLoginCharaList is [_, ..] rows ? rows[Dice.Shared.Next(rows.Count)] : null;

    static DirectionDataHolder DirectionDataHolder => Manager._directionDataHolder ?? throw new InvalidOperationException("The presentation tables have not been loaded.");
}
