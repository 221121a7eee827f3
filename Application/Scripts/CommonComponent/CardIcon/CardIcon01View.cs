/*
 * Lays out a card icon in two ways. Methods that load the card's picture pass their marks to Load,
 * which sets them when the picture arrives, while those named "WithoutSprite" change the marks at
 * once. The numbered layouts build on SetPlain or SetBase, which first hide the card's marks, or
 * on SetAsPrize; each then shows what it adds. Marks that a layout does not touch stay as last
 * set, which matters when an icon is used again.
 */
namespace Pelso.CommonComponent;

/// <summary>The usual icon of a card. Its layouts choose the marks; those "without sprite" leave the picture as it is.</summary>
public sealed class CardIcon01View : CardIconViewBase
{
    /// <summary>
    /// The colour index for the sum of the attributes; a single one uses its distance from Red, so
    /// Red itself gives 0.
    /// </summary>
    const int AllEmotions = 4;

    public override string CardFrameSpriteFormat => "Card01_Frame_{0:00}";
    public override string CardEmoSpriteFormat => "Card_Emo_{0:00}";

    /// <summary>Fills every mark, and shows or hides none.</summary>
    public override Task SetCardModel(CardModel cardModel, CancellationToken cancellationToken) => Load(cardModel.GetCard01Path(), () =>
    {
        SetFrameAndAttribute(cardModel);
        SetLevel(cardModel.CardLv);
        SetEvolution(cardModel.Evolution);
        SetSupportEffect(SupportLevels(cardModel));
        SetTraining(cardModel.Training);
        SetHologram(cardModel);
    }, cancellationToken);

    /// <summary>
    /// Sets only frame and rarity along with the picture; attributes, level and the rest keep their
    /// last state.
    /// </summary>
    public Task SetCardModelNo10(CardModel cardModel, CancellationToken cancellationToken) =>
        Load(cardModel.GetCard01Path(), () => SetFrame(cardModel.Rarity), cancellationToken);

    public Task SetCardModelNo5(CardModel cardModel, CancellationToken cancellationToken) =>
        Load(cardModel.GetCard01Path(), () => SetCardIconNo05WithoutSprite(cardModel), cancellationToken);

    /// <summary>
    /// Reads only the first content of the reward, so there must be one, and its OptionId must
    /// belong to a card that the manager knows.
    /// </summary>
    public Task SetExchangeCardView(ExchangeRewardModel reward, CancellationToken cancellationToken) =>
        SetCardModelNo5(DomainModelManager.GetCardModel(reward.ExchangeRewardContentModelCollection[0].OptionId)!, cancellationToken);

    public Task SetGashaCardView(CardModel cardModel, bool isNew, CancellationToken cancellationToken) =>
        Load(cardModel.GetCard01Path(), () => SetAsPrize(cardModel, isNew), cancellationToken);

    public async Task SetGashaSynthesisItem(ItemModel itemModel, CancellationToken cancellationToken)
    {
        // Count and exclusion mark wait for the item's icon; if that task fails or is cancelled,
        // they are left as they were.
        await SetEvolutionItemView(itemModel, cancellationToken);
        SetItemIconValue(CCardSynthesis.CardSynthesisItemNum);
        ShowExclusion(true);
    }

    /// <summary>Level and limit breaks.</summary>
    public void SetCardIconNo01WithoutSprite(CardModel cardModel)
    {
        SetBase(cardModel);
        ShowGrowth(cardModel.Evolution, cardModel.HasCard ? cardModel.GetCurrentLevelInfo().CurrentLevel : 1);
    }

    /// <summary>
    /// A friend's level and evolution come from the card info, not from the model. It uses
    /// SetPlain, so the favourite mark is hidden and the hologram is not updated.
    /// </summary>
    public void SetCardIconNo01WithoutSprite(FriendModel.CardInfo cardInfo)
    {
        SetPlain(cardInfo.CardModel);
        ShowGrowth(cardInfo.Evolution, cardInfo.CardLv);
    }

    /// <summary>The value of one attribute, or of all four.</summary>
    public void SetCardIconNo02WithoutSprite(CardModel cardModel, CAttributeType attribute)
    {
        SetBase(cardModel);
        if (attribute is >= CAttributeType.Red and <= CAttributeType.Green)
            SetEmotion(cardModel.GetAttributeValueCurrent(attribute), attribute - CAttributeType.Red);
        else SetEmotion(cardModel.CurrentRed + cardModel.CurrentBlue + cardModel.CurrentYellow + cardModel.CurrentGreen, AllEmotions);
        ShowEmotion(true);
    }

    /// <summary>Level, limit breaks and class.</summary>
    public void SetCardIconNo03WithoutSprite(CardModel cardModel)
    {
        SetCardIconNo01WithoutSprite(cardModel);
        SetClassLog(cardModel.CharaModel.ClassModel.ClassType);
        // Has to follow the No01 layout, which hides the class icon through HideGrowth.
        ShowClassIconImg(true);
    }

    /// <summary>The levels of the support effects.</summary>
    public void SetCardIconNo04WithoutSprite(CardModel cardModel)
    {
        SetBase(cardModel);
        SetSupportEffect(SupportLevels(cardModel));
        ShowSupportEffect(true);
    }

    /// <summary>One card on offer.</summary>
    public void SetCardIconNo05WithoutSprite(CardModel cardModel)
    {
        SetAsPrize(cardModel, !cardModel.HasCard);
        // HideAllIcon does not cover the number, so it stays until ShowNum(false) is called.
        ShowNum(true);
        SetNumValue(1);
    }

    /// <summary>How often it has been trained.</summary>
    public void SetCardIconNo11WithoutSprite(CardModel cardModel)
    {
        SetBase(cardModel);
        SetTraining(cardModel.Training);
        ShowTraining(true);
    }

    public void SetResearchEpStartView(Sprite? sprite, CardModel cardModel)
    {
        // Also drops a picture still being loaded, so that it cannot replace this one later.
        SetCardImg(sprite);
        SetFrame(cardModel.Rarity);
        HideAllIcon();
    }

    public void SetCardRarity(CardModel? cardModel)
    {
        if (cardModel != null) SetFrame(cardModel.Rarity);
    }

    /// <summary>Hides what tells of the card itself; what a screen has added, such as "new" or "selected", stays.</summary>
    public void HideAllIcon()
    {
        HideGrowth();
        ShowMainAttributeImg(false);
        ShowSubAttributeImg(false);
        ShowSupportEffect(false);
    }

    /// <summary>
    /// A card at level 0 is asked for its effects as if at level 1.
    /// </summary>
    static IEnumerable<int> SupportLevels(CardModel cardModel) =>
        cardModel.GetSupportEffectInfoList(Math.Max(cardModel.CardLv, 1)).Select(static effect => effect.EffectLv);

    void SetPlain(CardModel cardModel)
    {
        // Hiding comes first, as it also covers the attributes and the mask base shown below.
        HideAllIcon();
        SetFrameAndAttribute(cardModel);
        ShowMainAttributeImg(true);
        ShowSubAttributeImg(true);
        ShowMaskBase(true);
    }

    void SetBase(CardModel cardModel)
    {
        SetPlain(cardModel);
        SetHologram(cardModel);
        // Follows SetPlain, which has just hidden the favourite mark.
        ShowFavoIcon(cardModel.IsFavorite);
    }

    void SetAsPrize(CardModel cardModel, bool isNew)
    {
        SetFrameAndAttribute(cardModel);
        // Unlike HideAllIcon, this leaves attributes and support effects as visible as they were.
        HideGrowth();
        ShwNewIcon(isNew);
    }

    void ShowGrowth(int evolution, int level)
    {
        // Evolution becomes a colour set index, so a negative one, such as -1, counts as 0.
        SetEvolution(Math.Max(evolution, 0));
        SetLevel(level);
        ShowEvolution(true);
        ShowLevelSpriteNum(true);
    }

    void HideGrowth()
    {
        ShowLevelSpriteNum(false);
        ShowEvolution(false);
        ShowFavoIcon(false);
        ShowClassIconImg(false);
        ShowTraining(false);
        ShowEmotion(false);
        ShowMaskBase(false);
    }
}
