/*
 * Gathers the finished stone, the gains of every gauge and the run's rewards into one object that
 * the pages read. The constructor works out all values at once, and its order matters, because
 * some properties read others that were set before them. Pictures come later: AddPictures pairs
 * each path with a callback that stores the loaded sprite, so the sprites are null until loading
 * is done. The three factory functions are also filled from outside, before the data reaches the
 * views that call them.
 */
using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Scene.ResearchResult;

/// <summary>All that the views of the result show.</summary>
public sealed partial class ResearchResultProgressData
{
    /// <param name="result">none when the run's end was reported elsewhere: then nothing has dropped and no value has a bonus</param>
    public ResearchResultProgressData(ChaostoneModel chaostone, ResearchResultLevelRankAddData gains, APIResearchResult.Result? result, CardModel mainCard,
        List<CardModel> supportCards)
    {
        var (rank, values) = (chaostone.RankInfo, chaostone.AttributeValueSet);
        (Chaostone, ChaostoneRankCurrent, ChaostoneRankNext) = (chaostone, new(rank.CurrentChaostoneRank), new(rank.NextChaostoneRank));
        // IsGaugeFull reads ChaostoneRankCurrent, so the line above has to come first. The cast
        // keeps the fraction: 150 points into a rank that runs from 200 to 500 give 150 / 300 =
        // 0.5. From rank SS on the division is skipped.
        GaugeEndFill = IsGaugeFull ? 1 : (float)rank.CurrentScoreInRank / (rank.NextRankMinScore - rank.CurrentRankMinScore);
        // The pages match these to their widgets by place, so the order of colours must stay. Only
        // a value of the stone's own attribute type carries the run's increase; for the others,
        // and without a result, Add is 0.
        Attributes = [.. new[] { values.Red, values.Blue, values.Yellow, values.Green }.Select(value =>
            new ChaostoneAttribute(value.Value, value.AttributeType == chaostone.AttributeType ? result?.IncreaseAttributeValue ?? 0 : 0))];
        // A missing bonus and one of 0 end alike, as an inactive record, so readers need no null
        // check.
        InheritanceBonusData = chaostone.InheritanceBonus is { Value: not 0 } bonus ? new(bonus.Value, bonus.AttributeType) : new(0, CAttributeType.Non);
        Chaoskills = [.. chaostone.AcquiredChaoskillList.OrderBy(static skill => skill.ChaoskillId).Select(static skill => new Chaoskill(skill))];
        Partskills = Partskill.Of(chaostone.GetAllResearchPartSkillModelCollection().OfType<ResearchPartSkillModel>());
        // Voice rewards are left out of the drops. Without a result the list is empty rather than
        // null.
        DropItems = [.. from drop in result?.ItemRewardInfoList ?? [] where drop.RewardType != CCommonRewardType.Voice select new DropItem(drop)];
        // Must be set before Hero is used below, since Hero is read through MainCard.
        MainCard = new(mainCard, gains.MainCard);
        // Card and gain are matched by place and the surplus of the longer list falls away, so
        // supportCards has to name the same cards in the same order as the gains.
        SupportCards = [.. supportCards.Zip(gains.SupportCards, static (card, gain) => new CardData(card, gain))];
        (Deames, DearnessClass, UserRank) =
            (new(gains.Dearness, Hero.CharaName), new(gains.DearnessClass, chaostone.CardModel.CharaModel.ClassModel.ClassName), new(gains.UserRank));
    }

    public ChaostoneModel Chaostone { get; }
    public int Score => Chaostone.RankInfo.CurrentScore;
    public ChaostoneRank ChaostoneRankCurrent { get; }
    public ChaostoneRank ChaostoneRankNext { get; }
    /// <summary>
    /// Compares the enum by number, so any rank placed above SS counts as full too.
    /// </summary>
    public bool IsGaugeFull => ChaostoneRankCurrent.Rank >= CChaostoneRank.SS;
    public float GaugeEndFill { get; }

    /// <summary>Red, blue, yellow, green.</summary>
    public List<ChaostoneAttribute> Attributes { get; }
    public int AttributeTotal => Attributes.Sum(static attribute => attribute.Val);
    public InheritanceBonus InheritanceBonusData { get; }
    public List<Chaoskill> Chaoskills { get; }
    public List<Partskill> Partskills { get; }
    public List<DropItem> DropItems { get; }
    public CardData MainCard { get; }
    public List<CardData> SupportCards { get; }
    public DearnessData Deames { get; }
    public DearnessClassData DearnessClass { get; }
    public UserRankData UserRank { get; }
    public CharaModel Hero => MainCard.CardModel.CharaModel;

    /// <summary>The stone of a rarest card that has broken its limit comes alive.</summary>
    public bool IsEvoLive2d => Chaostone.CardModel is { Rarity: CCardRarity.SSR, Evolution: > 0 };
    public Sprite? IconSprite { get; private set; }
    public Sprite? ChrSprite { get; private set; }
    public Sprite? CardSprite { get; private set; }

    /// <summary>The hero, glad to see the player.</summary>
    public Sprite? HeroSprite { get; private set; }

    /// <summary>
    /// These three are called while the stone's page and others build their lists, so they have to
    /// be filled before the data is handed over.
    /// </summary>
    public Func<Transform, ChaoskillPanel03View> FuncCreateChaoskillPanel03 { get; set; } = null!;
    public Func<Transform, ResearchSkillPanel03View> FuncCreateResearchSkillPanel03 { get; set; } = null!;
    public Func<Transform, IconItemView> FuncCreateIconItem { get; set; } = null!;

    /// <summary>Names each picture, with the place where it is kept once it has been loaded.</summary>
    public void AddPictures(Action<string, Action<Sprite>> add)
    {
        add(Chaostone.GetChaostone01Path(), sprite => IconSprite = sprite);
        add(Chaostone.GetChaostone05Path(), sprite => ChrSprite = sprite);
        // A stone that comes alive is shown by its Live2D model, so CardSprite stays null for it
        // and readers must allow for that.
        if (!IsEvoLive2d) add(Chaostone.GetChaostone06Path(), sprite => CardSprite = sprite);
        add(Hero.GetPanelStory02_02Path(), sprite => HeroSprite = sprite);
        add(Hero.ClassModel.GetLogoClass01Path(), sprite => DearnessClass.Sprite = sprite);
        // Both ranks are named even when they are equal, because each record keeps a sprite of its
        // own. The loop variable is new on every turn, so each callback fills the right record;
        // the loops below rely on the same.
        foreach (var rank in new[] { ChaostoneRankCurrent, ChaostoneRankNext }) add(rank.ChaostoneRankPath, sprite => rank.Sprite = sprite);
        foreach (var drop in DropItems) add(IconItemView.GetIconPath(drop.ItemRewardInfo), sprite => drop.Sprite = sprite);
        foreach (var card in SupportCards.Prepend(MainCard)) add(card.CardModel.GetCard01Path(), sprite => card.CardSprite = sprite);
        foreach (var skill in Chaoskills)
        {
            add(skill.ChaoskillWithLevel.ChaoskillModel.GetChaoskillIconPath(), sprite => skill.ChaoskillIcon = sprite);
            add(skill.ChaoskillWithLevel.ChaoskillModel.GetChaoskillIconFramePath(), sprite => skill.ChaoskillFrame = sprite);
        }
        foreach (var skill in Partskills)
        {
            add(skill.ResearchSkillModel.GetResearchPartSkillIconPath(), sprite => skill.PartSkillIcon = sprite);
            add(skill.ResearchSkillModel.GetResearchPartSkillFramePath(), sprite => skill.PartSkillFrame = sprite);
        }
    }
}
