/*
 * Puts the icon into the state that one kind of list wants, from a stone, a ranking entry or bare
 * values. The methods that take a token go through Load, which runs the matching layout when the
 * picture is handed over, while the others change the marks at once. Each layout starts from
 * Reset, directly or by way of SetRanked, and then adds its rank and figure. An icon keeps its
 * marks between uses, so a mark that a layout does not touch still shows the previous stone's
 * state.
 */
namespace Pelso.CommonComponent;

/// <summary>Which marks each kind of list wants. The layouts "without sprite" leave the picture as it is.</summary>
public sealed partial class ChaostoneIcon01View
{
    public Task SetChaostoneType1(ChaostoneModel stone, CancellationToken token) => Load(stone, SetChaostoneType1WithoutSprite, token);
    public Task SetChaostoneType2(ChaostoneModel stone, CancellationToken token) => Load(stone, SetChaostoneType2WithoutSpriteTexture, token);
    public Task SetChaostoneType3(ChaostoneModel stone, CancellationToken token) => Load(stone, SetChaostoneType3WithoutSpriteTexture, token);
    public Task SetChaostoneType5(ChaostoneModel stone, CancellationToken token) => Load(stone, SetChaostoneType5WithoutSpriteTexture, token);
    public Task SetChaostoneType6(ChaostoneModel stone, CancellationToken token) => Load(stone, SetChaostoneType6WithoutSpriteTexture, token);

    /// <summary>
    /// The private Load takes a ChaostoneModel, so a ranking entry goes to the base's Load with its
    /// own path and layout.
    /// </summary>
    public Task SetChoatoneRanking(ChaostoneRankingModel entry, CancellationToken token) =>
        Load(entry.GetChaostone01Path(), () => SetChaostoneType1WithoutSprite(entry), token);

    public void SetChaostoneType1WithoutSprite(ChaostoneModel stone) => SetChaostoneType1WithoutSprite(stone.AttributeType);
    public void SetChaostoneType1WithoutSprite(ChaostoneRankingModel entry) => SetChaostoneType1WithoutSprite(entry.AttributeType);

    /// <summary>The attribute alone.</summary>
    public void SetChaostoneType1WithoutSprite(CAttributeType attribute)
    {
        Reset(attribute, isFavorite: false, isLock: false);
        ShowFigure(bonus: false, power: false);
        ShowNewIcon(false);
        ShowRank(false);
    }

    /// <summary>The rank.</summary>
    public void SetChaostoneType2WithoutSpriteTexture(ChaostoneModel stone)
    {
        SetRanked(stone.AttributeType, stone.Rank, isFavorite: false, isLock: false);
        ShowFigure(bonus: false, power: false);
    }

    /// <summary>What it hands down.</summary>
    public void SetChaostoneType3WithoutSpriteTexture(ChaostoneModel stone)
    {
        SetRanked(stone.AttributeType, stone.Rank, isFavorite: false, isLock: false);
        // SetRanked leaves the figures alone, so the bonus is switched on here, which also hides a
        // combat power left by an earlier layout.
        EnableInheritanceBonus();
        SetInheritanceBonus(stone.InheritanceBonus);
    }

    /// <summary>What the player has marked.</summary>
    public void SetChaostoneType4WithoutSpriteTexture(ChaostoneModel stone)
    {
        // Sets no figure, new mark or rank effect, so those stay as the icon last had them.
        Reset(stone.AttributeType, stone.IsFavorite, stone.IsLock);
        SetRank(stone.Rank);
    }

    /// <summary>The value of its own attribute.</summary>
    public void SetChaostoneType5WithoutSpriteTexture(ChaostoneModel stone)
    {
        Reset(stone.AttributeType, isFavorite: true, isLock: true);
        // Writes to the same number as the total of type 6, but in the attribute's colour.
        SetEmotionPower(stone.AttributeValueSet, stone.AttributeType);
        SetRank(stone.Rank);
        ShowNewIcon(false);
    }

    public void SetChaostoneType6WithoutSpriteTexture(ChaostoneModel stone) =>
        SetChaostoneType6WithoutSpriteTexture(stone.AttributeType, stone.Rank, GetTotalCombatPower(stone), stone.IsFavorite, stone.IsLock);

    /// <summary>The sum of its values.</summary>
    public void SetChaostoneType6WithoutSpriteTexture(CAttributeType attribute, CChaostoneRank rank, int total, bool isFavorite, bool isLock)
    {
        SetRanked(attribute, rank, isFavorite, isLock);
        EnableTotalCombatPower();
        SetTotalCombatPower(total);
    }

    /// <summary>
    /// The path is read now but the stone's other values only when the layout runs, so a change
    /// made to the stone meanwhile is shown.
    /// </summary>
    Task Load(ChaostoneModel stone, Action<ChaostoneModel> layout, CancellationToken token) => Load(stone.GetChaostone01Path(), () => layout(stone), token);

    void SetRanked(CAttributeType attribute, CChaostoneRank rank, bool isFavorite, bool isLock)
    {
        Reset(attribute, isFavorite, isLock);
        SetRank(rank);
        ShowNewIcon(false);
        PlayChaostoneRankAnimation(attribute, rank);
    }

    /// <summary>
    /// Poses the icon animation Off, so PlayIconAnimation has to come after a layout or its pose is
    /// lost.
    /// </summary>
    void Reset(CAttributeType attribute, bool isFavorite, bool isLock)
    {
        SetEmo(attribute);
        ClearIcon();
        IconAnimation(IconAnimationKey.Off);
        ShowFavorite(isFavorite);
        ShowLock(isLock);
        ShowFriend(false);
    }
}
