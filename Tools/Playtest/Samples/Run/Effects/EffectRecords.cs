/*
 * Builds the ResearchParameter records that effect samples play, with fixed figures in place of a
 * run. The plain ones are made at once; the extension methods on EffectStage are asynchronous,
 * since they first load sprites or rigs through the stage. There stage.Cards[0] is the main card
 * and the rest are the supports.
 */
using Pelso.Engine.Rigs;
using Pelso.Scene.Research;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Playtest.Samples;

/// <summary>Effect records that need pictures or models, made of the cards of a stage.</summary>
public static class EffectRecords
{
    /// <summary>
    /// Deals the amounts out to attribute types 1 to 4 in turn: Gains(26, 8, 120, -5) gives one to
    /// each, and a fifth amount would go to type 1 again.
    /// </summary>
    public static ResearchParameter Gains(params int[] amounts) => CreateAttributeAmount(
        amounts.Select(static (amount, i) => new AttributeValue((CAttributeType)(i % 4 + 1), amount)), Specimens.Stone(3).AttributeValueSet);

    public static ResearchParameter Heal(short amount) => CreateEnegyHealHoliday(new(MAX_ENEGY, null), amount);

    /// <summary>
    /// Supports are taken from the second card on, so at most the four of the stage appear; with 0
    /// the list of figures stays empty and no rig is loaded for it.
    /// </summary>
    public static async Task<ResearchParameter> Training(this EffectStage stage, AreaPlaceEffectType type, int supports = 0)
    {
        List<AreaResult.Data> figures = [];
        foreach (var card in stage.Cards.Skip(1).Take(supports)) figures.Add(new(card.CharaModel.Chara, false, await stage.Load<Rig>(card.GetSD01Path())));
        return CreateAreaResultParameter(type, figures, stage.Cards[0].CharaModel.Chara, BondLevel.Level2);
    }

    /// <summary>Each bond grows by 15, the last to the full.</summary>
    public static async Task<ResearchParameter> Bonds(this EffectStage stage)
    {
        List<ResearchAreaSupportCard> cards = [];
        foreach (var (card, bond) in stage.Cards.Skip(1).Zip([10, 35, 60, 85]))
        {
            // The count is read before the card is added, so the last argument runs from 1 to 4.
            cards.Add(new(card, bond, await stage.Load<Sprite>(card.GetSDIcon01Path()), new(card, false), cards.Count + 1));
            cards[^1].SetSupporEpBondEffectValue(bond + 15, bond);
        }
        return CreateChrBondExp(cards);
    }

    /// <summary>
    /// Adds to the given record and returns that same one, which must have been created with a
    /// GetSkill part. The sprites are declared inside the loop, so each callback keeps the pair of
    /// its own skill.
    /// </summary>
    public static async Task<ResearchParameter> WithSkills(this EffectStage stage, ResearchParameter record, int count)
    {
        foreach (var skill in DomainModelManager.GetAllChaoskillModelCollection().Take(count))
        {
            var sprites = (await stage.Load<Sprite>(skill.GetChaoskillIconPath()), await stage.Load<Sprite>(skill.GetChaoskillIconFramePath()));
            record.Effect!.GetSkill!.SetGetResearchChaoskill(skill, _ => sprites);
        }
        return record;
    }

    public static async Task<ResearchParameter> PartSkills(this EffectStage stage)
    {
        var skill = DomainModelManager.GetAllResearchPartSkillModelCollection()[0];
        var sprites = (await stage.Load<Sprite>(skill.GetResearchPartSkillIconPath()), await stage.Load<Sprite>(skill.GetResearchPartSkillFramePath()));
        return CreatePartSkill([(skill, sprites)]);
    }

    public static async Task<ResearchParameter> Support(this EffectStage stage)
    {
        var (card, characters) = (stage.Cards[1], new ResearchProgressUserData.DataLive2D());
        characters.Add(card, false);
        return CreateSupportSkill(card.GetCurrentSupportEffectInfoList()[0], characters, await stage.Load<Sprite>(card.GetCard01Path()));
    }

    public static async Task<ResearchParameter> Episode(this EffectStage stage) =>
        CreateAreaSupportEpisode(await stage.Load<Sprite>(stage.Cards[1].GetCard05Path()));

    public static ResearchParameter EventDrop(Action? arrived = null)
    {
        var record = CreateClassEventDropItemEffect(arrived);
        record.Effect!.ClassEventDropItem!.SetDefaultDropRarity(CResearchItemDropRarity.N);
        record.Effect.ClassEventDropItem.IsEventDrop = true;
        return record;
    }

    /// <summary>
    /// Sets both values on one side of the 500 that are asked for: 612 and 540 for a success, 388
    /// and 97 for a failure. The result type is not worked out from them, so change the two
    /// together.
    /// </summary>
    public static ResearchParameter Check(bool isSuccess)
    {
        var values = new ResearchProgressUserData.DataAttribute(null);
        (values.DataRed.Val, values.DataBlue.Val) = isSuccess ? ((ushort)612, (ushort)540) : ((ushort)388, (ushort)97);
        var result = new APIResearchTargetCheck.Result(null!, new AttributeValue(CAttributeType.Red, 500), new AttributeValue(CAttributeType.Blue, 500),
            isSuccess ? CResearchTargetCheckResultType.Success : CResearchTargetCheckResultType.Failure, [], null);
        return CreateTargetCheck(values, result, CResearchPart.Part1);
    }
}
