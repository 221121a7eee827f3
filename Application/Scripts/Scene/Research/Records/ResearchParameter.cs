/*
 * Builds the messages by which models tell the views what to show. The constructor is left open,
 * but the three contents can be set only inside this class, so the static factories are the way to
 * make a filled message. Most fill one side through Of; CreateEnegyHealHoliday fills both Ui and
 * Effect, and CreatePartCharaBackEffect fills CharaBackEffect alone. Some effects, such as a new
 * skill, are handed out unfinished, and the caller completes the payload before sending it to be
 * played.
 */
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchProgressUserData;

namespace Pelso.Scene.Research;

using MoodChange = (CResearchMentalType Before, CResearchMentalType After);

/// <summary>Something that a model wants shown: values for the screen's fixed parts, an effect, or both.</summary>
public sealed partial class ResearchParameter
{
    public DataUi? Ui { get; private init; }
    public DataEffect? Effect { get; private init; }
    public DataCharaBackEffect? CharaBackEffect { get; private init; }

    /// <summary>Runs at the moment in which the effect starts.</summary>
    public ResearchParameter SetEffectPreapreAction(Action? action)
    {
        // Call this on a parameter that has an effect; one with Ui alone throws
        // NullReferenceException here. The action replaces one given at creation, and null removes
        // it.
        Effect!.ActionPrepare = action;
        // Returns the same object, not a copy, so the call can be chained onto a factory.
        return this;
    }

    /// <summary>
    /// IsUp compares enum values, so CResearchMentalType has to be ordered from worse to better. An
    /// unchanged mood counts as not up.
    /// </summary>
    public static ResearchParameter CreateMentalUi(MoodChange mood) =>
        Of(new DataUi { PlayUi = PlayUi.Mental, Mental = new(mood.After, mood.After > mood.Before) });

    /// <summary>
    /// There is no earlier mood to compare with, so IsUp is false, and PlayUi is left unset because
    /// nothing is to be animated.
    /// </summary>
    public static ResearchParameter CreateMentalUi(CResearchMentalType mood) => Of(new DataUi { Mental = new(mood, false) });

    /// <summary>
    /// PseudoEnegy must already include the heal, since Enegry takes it as the level after the
    /// change and reckons back from it.
    /// </summary>
    public static ResearchParameter CreateEnegyUI(DataEnegy energy, bool isDecreaseEqual, short heal) =>
        Of(new DataUi { Enegry = new(energy.PseudoEnegy, energy.Max, heal, isDecreaseEqual) });

    public static ResearchParameter CreateTextBox(string text, bool isTypeWait) => Of(new DataUi { PlayUi = PlayUi.TextBox, TextBox = new(text, isTypeWait) });
    public static ResearchParameter CreatePartTurnUi(byte part, byte turn) => Of(new DataUi { PartTurnParam = new(part, turn, false) });
    public static ResearchParameter CreateCharaAttribute(DataAttribute values) => Of(new DataUi { CharaAttribute = new(values) });
    public static ResearchParameter CreateRequestStatus() => Of(new DataUi { Request = new(true) });
    public static ResearchParameter CreateHint(string text) => Of(new DataUi { Hint = new(text) });
    public static ResearchParameter CreateDropItemUI(CResearchItemDropRarity rarity, int num) => Of(new DataUi { DropItem = new(rarity, num, null) });
    public static ResearchParameter CreateTargetEmotionUI(bool isFirst, ResearchModel run) => Of(new DataUi { TargetEmotion = new(run, isFirst) });
    /// <summary>
    /// Only the count is known here. The caller adds the drops through SetDefaultDropRarity and
    /// IsEventDrop.
    /// </summary>
    public static ResearchParameter CreateClassEventDropItemUI(int num) => Of(new DataUi { ClassEventDropItem = new() { Num = num } });
    /// <summary>
    /// The layer behind the characters is told the turn; the part is sent as 0 and carries no
    /// information.
    /// </summary>
    public static ResearchParameter CreatePartCharaBackEffect(byte turn) => new() { CharaBackEffect = new(new(0, turn, false)) };

    /// <summary>
    /// Screen and effect get separate Enegry objects with the same numbers, so a change to one does
    /// not reach the other. With isDecreaseEqual true neither shows a band to be lost.
    /// </summary>
    public static ResearchParameter CreateEnegyHealHoliday(DataEnegy energy, short heal) => new()
    {
        Ui = new() { Enegry = new(energy.PseudoEnegy, energy.Max, heal, true) },
        Effect = new(PlayEffect.Heal) { Enegy = new(energy.PseudoEnegy, energy.Max, heal, true) },
    };

    /// <summary>
    /// For kinds that need no payload. Using it for a kind that has one would leave that payload
    /// null.
    /// </summary>
    public static ResearchParameter CreateEffectParamenter(PlayEffect kind, Action? prepare = null) => Of(new DataEffect(kind) { ActionPrepare = prepare });
    public static ResearchParameter CreateMentalEffect(MoodChange mood) =>
        Of(new DataEffect(PlayEffect.Mental) { Mental = (mood.After, mood.After > mood.Before) });

    /// <summary>
    /// The pose is drawn while the payload is being built, so two calls for the same effect can
    /// give different poses. Build it once and pass that object on.
    /// </summary>
    public static ResearchParameter CreateSupportSkill(ISupportEffectInfoWithCardModel effect, DataLive2D live2D, Sprite? cardSprite) =>
        Of(new DataEffect(PlayEffect.supportSkill) { SupportSkill = new(effect, live2D.GetParameter(effect.CardModel.CharaModel.Chara), cardSprite) });

    /// <summary>
    /// The kind tells a new part from a new turn; the payload has the same shape for both.
    /// </summary>
    public static ResearchParameter CreatePartTurnEffect(byte part, byte turn, bool isPartStart, bool isBonusZone) =>
        Of(new DataEffect(isPartStart ? PlayEffect.PartStart : PlayEffect.TurnStart) { PartTurnParam = new(part, turn, isBonusZone) });

    /// <param name="after">the run's values once the gains are added</param>
    public static ResearchParameter CreateAttributeAmount(IEnumerable<IAttributeValue> gains, IAttributeValueSet after) =>
        Of(new DataEffect(PlayEffect.StatusUpDown) { AttributeAmount = new([.. gains.Select(static gain => (gain.AttributeType, (short)gain.Value))], after) });

    public static ResearchParameter CreateTargetCheck(DataAttribute values, APIResearchTargetCheck.Result result, CResearchPart part) =>
        Of(new DataEffect(PlayEffect.TargetCheck) { TargetCheck = new(values, result, part) });

    public static ResearchParameter CreateRequestSuccessEffect(bool isSuccess, CChara chara) =>
        Of(new DataEffect(PlayEffect.Request) { RequestEffect = new(isSuccess, chara) });

    /// <summary>
    /// The inner parameter is kept as it is, so its own effect and callbacks stay reachable through
    /// the wrapper.
    /// </summary>
    public static ResearchParameter CreateInheritanceParameter(ResearchParameter inner) =>
        Of(new DataEffect(PlayEffect.Inheritance) { Inheritance = new(inner) });

    public static ResearchParameter CreateAreaResultParameter(AreaPlaceEffectType type, List<AreaResult.Data> datas, CChara chara, BondLevel bondLevel) =>
        Of(new DataEffect(PlayEffect.AreaPlaceResult) { AreaResult = new(type, datas, chara, bondLevel) });

    public static ResearchParameter CreateAreaSupportEpisode(Sprite? sprite) =>
        Of(new DataEffect(PlayEffect.AreaSupportEpisode) { AreaSupportEpisode = new(sprite) });

    public static ResearchParameter CreateChrBondExp(List<ResearchAreaSupportCard> cards) =>
        Of(new DataEffect(PlayEffect.ChrBondExp) { ChrBondExp = new(cards) });

    public static ResearchParameter CreatePartSkill(List<(ResearchPartSkillModel Skill, (Sprite? Icon, Sprite? Frame) Sprites)> skills) =>
        Of(new DataEffect(PlayEffect.RSkill) { PartSkill = new(skills) });

    /// <summary>
    /// The count is 0 because it travels separately, through CreateDropItemUI.
    /// </summary>
    public static ResearchParameter CreateDropItemEffect(CResearchItemDropRarity rarity, Action? atEnd) =>
        Of(new DataEffect(PlayEffect.DropItem) { DropItem = new(rarity, 0, atEnd) });

    /// <summary>
    /// The skill list is still empty. Fill it through Effect.GetSkill before the effect is played.
    /// </summary>
    public static ResearchParameter CreateGetChaoskillRight() => Of(new DataEffect(PlayEffect.GetSkill) { GetSkill = new() });
    /// <summary>
    /// Uses the same payload as a newly gained skill, also empty at first; the kind is what tells
    /// the two apart.
    /// </summary>
    public static ResearchParameter CreateSkillLevelUpEffect() => Of(new DataEffect(PlayEffect.SkillLevelUp) { GetSkill = new() });
    /// <summary>
    /// Takes single types or a whole sequence, and copies them into a new list with order and
    /// duplicates kept.
    /// </summary>
    public static ResearchParameter CreateHeartEffect(params IEnumerable<CAttributeType> types) =>
        Of(new DataEffect(PlayEffect.Heart) { Heart = new([.. types]) });
    public static ResearchParameter CreateBonusZoneEffect(bool isStart) => Of(new DataEffect(PlayEffect.BonusZone) { BonusZone = new(isStart) });
    public static ResearchParameter CreatePlaceLevelUpEffect(CAttributeType type) => Of(new DataEffect(PlayEffect.PlaceLevelUp) { PlaceLevelUp = new(type) });

    /// <summary>
    /// The callback is set here; which drops took place is added later on the payload, and Num
    /// stays 0.
    /// </summary>
    public static ResearchParameter CreateClassEventDropItemEffect(Action? atEnd) =>
        Of(new DataEffect(PlayEffect.ClassEventDrop) { ClassEventDropItem = new() { ActionEffectEnd = atEnd } });

    /// <summary>
    /// The two overloads are told apart by the type of the argument, and each leaves the other side
    /// null.
    /// </summary>
    static ResearchParameter Of(DataUi ui) => new() { Ui = ui };
    static ResearchParameter Of(DataEffect effect) => new() { Effect = effect };
}
