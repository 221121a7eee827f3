/*
 * Carries the payloads that effects are played with. A DataEffect names its kind and holds the
 * payload for that kind; the factory methods of ResearchParameter fill it and leave the rest
 * unset. Payloads built on Pausable also take a pause flag and callbacks after creation, so the
 * object that is played is also the one through which playing is steered. SupportSkill and
 * TargetCheck settle voice, face and motion in their constructors, while AttributeAmount and
 * GetSkill can take further entries after they are made.
 */
using Pelso.Engine.Rigs;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The data of each kind of effect.</summary>
public sealed partial class ResearchParameter
{
    /// <summary>
    /// The kind and the payloads are fixed at creation; ActionPrepare alone can be replaced later.
    /// A reader has to go by PlayEffect first, since a payload that does not belong to the kind is
    /// null.
    /// </summary>
    public sealed class DataEffect(PlayEffect kind)
    {
        public PlayEffect PlayEffect => kind;
        public Action? ActionPrepare { get; set; }
        public Enegry? Enegy { get; init; }
        public SupportSkill? SupportSkill { get; init; }
        /// <summary>
        /// A value tuple, so it cannot be null: for kinds other than Mental it reads as the default
        /// mood with IsUp false, which looks like real data unless PlayEffect is checked.
        /// </summary>
        public (CResearchMentalType MentalType, bool IsUp) Mental { get; init; }
        public PartTurnParam? PartTurnParam { get; init; }
        public AttributeAmount? AttributeAmount { get; init; }
        public TargetCheck? TargetCheck { get; init; }
        public RequestEffect? RequestEffect { get; init; }
        public Inheritance? Inheritance { get; init; }
        public AreaResult? AreaResult { get; init; }
        public AreaSupportEpisode? AreaSupportEpisode { get; init; }
        public ChrBondExp? ChrBondExp { get; init; }
        public PartSkill? PartSkill { get; init; }
        public DropItem? DropItem { get; init; }
        public GetSkill? GetSkill { get; init; }
        public Heart? Heart { get; init; }
        public BonusZone? BonusZone { get; init; }
        public PlaceLevelUp? PlaceLevelUp { get; init; }
        public ClassEventDropItem? ClassEventDropItem { get; init; }
    }

    /// <summary>
    /// The flag and callbacks count in record equality, so setting one changes the hash code of the
    /// payload. Don't use a derived record as a dictionary key while it is being played.
    /// </summary>
    public abstract record Pausable : IResearchParameterIntercept
    {
        public bool IsTriggerPause { get; set; }
        public Action? ActionPausedTrigger { get; set; }
        public Action? ActionRelease { get; set; }
    }

    public sealed record RequestEffect(bool IsSuccess, CChara Chara);
    /// <summary>
    /// Wraps a whole parameter, with its own kind and payload, inside another effect.
    /// </summary>
    public sealed record Inheritance(ResearchParameter Parameter);
    public sealed record PartSkill(List<(ResearchPartSkillModel Skill, (Sprite? Icon, Sprite? Frame) Sprites)> SkillData);
    public sealed record PlaceLevelUp(CAttributeType AttributeType);
    public sealed record AreaSupportEpisode(Sprite? Sprite) : Pausable;
    public sealed record ChrBondExp(List<ResearchAreaSupportCard> SupportCards) : Pausable;
    public sealed record Heart(List<CAttributeType> AttributeTypes) : Pausable;

    public sealed record BonusZone(bool IsStart)
    {
        public Func<bool, Task>? FuncTaskPlayBackBonusZone { get; set; }
    }

    public sealed record AreaResult(AreaPlaceEffectType ResultType, List<AreaResult.Data> Datas, CChara Chara, BondLevel BondLevel) : Pausable
    {
        public sealed record Data(CChara Chara, bool IsMain, Rig? SkeletonDataAsset);
    }

    /// <summary>
    /// Two stores work together: _amounts keeps the full list of gains and _queue is the copy used
    /// up while they are shown. SetQueueData has to run before the first GetAttributeValues or
    /// GetPeekAttribute, because the queue starts empty.
    /// </summary>
    public sealed record AttributeAmount : Pausable
    {
        /// <summary>
        /// The list handed to the constructor is kept, not copied, so AddEmotion also changes the
        /// caller's list. CreateAttributeAmount passes a fresh one for that reason to be harmless.
        /// </summary>
        readonly List<(CAttributeType Type, short Amount)> _amounts;
        Queue<(CAttributeType Type, short Amount)> _queue = [];

        public AttributeAmount(List<(CAttributeType Type, short Amount)> amounts, IAttributeValueSet after) => (_amounts, AttributeValueSet) = (amounts, after);

        public IAttributeValueSet AttributeValueSet { get; }

        /// <summary>The line that can be paused; -1 for none.</summary>
        public int TriggerTargetIndex { get; set; } = -1;
        /// <summary>
        /// Stays the same while gains are taken. With three gains, after SetQueueData and one
        /// GetAttributeValues this is 3 and AttributeQueueCount is 2, so the difference tells how
        /// many have been taken.
        /// </summary>
        public int AttributeTargetCount => _amounts.Count;
        public int AttributeQueueCount => _queue.Count;

        /// <summary>
        /// Appends without merging, so a type already listed gets a second entry. A gain added
        /// after SetQueueData reaches the queue only when SetQueueData runs again.
        /// </summary>
        public void AddEmotion(CAttributeType type, short amount) => _amounts.Add((type, amount));
        /// <summary>
        /// Copies the list, so taking from the queue leaves _amounts whole and a second call starts
        /// again from the first gain.
        /// </summary>
        public void SetQueueData() => _queue = new(_amounts);
        /// <summary>
        /// Removes the front gain, in the order of the list. Check AttributeQueueCount first: an
        /// empty queue throws InvalidOperationException.
        /// </summary>
        public (CAttributeType Type, short Amount) GetAttributeValues() => _queue.Dequeue();
        /// <summary>
        /// Looks at the type of the next gain without taking it; like GetAttributeValues, it throws
        /// when the queue is empty.
        /// </summary>
        public CAttributeType GetPeekAttribute() => _queue.Peek().Type;
    }

    /// <summary>
    /// Created empty by both CreateGetChaoskillRight and CreateSkillLevelUpEffect, then filled
    /// through SetGetResearchChaoskill. Each call appends, so calling twice with the same skill
    /// lists it twice.
    /// </summary>
    public sealed record GetSkill : Pausable
    {
        readonly List<SkillData> _skills = [];

        /// <summary>
        /// Keeps the order of the skills and asks for the sprites by ChaoskillId once per skill. An
        /// empty sequence adds nothing.
        /// </summary>
        public void SetGetResearchChaoskill(IEnumerable<ResearchChaoskillModel> skills, Func<long, (Sprite? Icon, Sprite? Frame)> sprites)
        {
            foreach (var skill in skills) Add(skill.SkillName, skill.GetSkillDetail(), skill.ChaoskillLv, sprites(skill.ChaoskillId));
        }

        /// <summary>
        /// This model is listed at level 1, and the detail text is asked for at level 1 too, so
        /// that text and number agree.
        /// </summary>
        public void SetGetResearchChaoskill(ChaoskillModel skill, Func<long, (Sprite? Icon, Sprite? Frame)> sprites) =>
            Add(skill.SkillName, skill.GetSkillDetail(1), 1, sprites(skill.ChaoskillId));

        /// <summary>
        /// Returns a new list, so a caller may sort or shorten it without touching the entries held
        /// here.
        /// </summary>
        public List<SkillData> GetSkillDatas() => [.. _skills];

        void Add(string name, string info, int level, (Sprite? Icon, Sprite? Frame) sprites) =>
            _skills.Add(new(name, info, level, sprites.Icon, sprites.Frame));

        public sealed record SkillData(string SkillName, string SkillInfo, int SkillLevel, Sprite? Icon, Sprite? Frame);
    }

    public sealed record SupportSkill : Pausable
    {
        /// <summary>The supporter is given a pose: by even odds the card's own, where it has one, or the one for this sort of effect.</summary>
        public SupportSkill(ISupportEffectInfoWithCardModel effect, ResearchLive2dParameter live2DParameter, Sprite? cardSprite)
        {
            var card = effect.CardModel;
            (SkillName, SkillInfo, Level, Rarity) = (effect.EffectName, effect.EffectDetail, (byte)effect.EffectLv, card.Rarity);
            (Live2DParameter, CardSprite) = (live2DParameter, cardSprite);
            // The character's general pose is looked up when the draw is 1, and also when it is 0
            // but the card has no row of its own. A card without one therefore ends at the general
            // pose on either draw.
            var pose = (Dice.Shared.Next(2) == 0 ? ServerDataManager.GetDResearchSupportEffectPerformanceType3(card.CardId) : null)
                ?? ServerDataManager.GetDResearchSupportEffectPerformance(card.CharaModel.CharaId, SortOf(effect.EffectType));
            // When neither lookup finds a row, motion, face and cue are set to empty strings
            // rather than left null.
            live2DParameter.SetParameter(pose?.Motion ?? "", pose?.Face ?? "", pose?.CueName ?? "");
        }

        public string SkillName { get; }
        public byte Level { get; }
        public string SkillInfo { get; }
        public ResearchLive2dParameter Live2DParameter { get; }
        public Sprite? CardSprite { get; }
        public CCardRarity Rarity { get; }

        /// <summary>
        /// The result is the second key of the general pose lookup, so it has to agree with the
        /// numbering in that data. HolidayEnergyBonus gives 2, AttributeBonus gives 1, and a type
        /// not listed here gives 0.
        /// </summary>
        static int SortOf(CSupportEffectType type) => type switch
        {
            CSupportEffectType.InitialAttributeBonus or CSupportEffectType.AttributeBonus or CSupportEffectType.ResearchGreatSuccessAttributeBonus
                or CSupportEffectType.ResearchBondAttributeBonus or CSupportEffectType.ResearchSuccessProbabilityBonus
                or CSupportEffectType.RequestTargetPtBonus or CSupportEffectType.DropProbabilityBonus => 1,
            CSupportEffectType.ResearchGreatSuccessProbabilityBonus or CSupportEffectType.HolidayGreatSuccessProbabilityBonus
                or CSupportEffectType.HolidayEnergyBonus or CSupportEffectType.HolidayMentalProbabilityBonus => 2,
            _ => 0,
        };
    }

    /// <summary>
    /// The result of a target check together with what the character says about it. IsSuccess is
    /// worked out once from the result; the spoken line depends on the part as well.
    /// </summary>
    public sealed class TargetCheck
    {
        public TargetCheck(ResearchProgressUserData.DataAttribute values, APIResearchTargetCheck.Result result, CResearchPart part)
        {
            (DataAttribute, CheckResult, IsSuccess) = (values, result, result.TargetCheckResult == CResearchTargetCheckResultType.Success);
            var line = part != CResearchPart.Part1 ? 0 : IsSuccess ? 1 : 2;
            (CueName, Face, Motion) = line switch
            {
                1 => ("Voice01_1001_0101_0019", "e_002", "m_c002_forward"),
                2 => ("Voice01_1001_0101_0038", "e_010", "m_c006_forward"),
                _ => ("", "", ""),
            };
            TextSerif = line == 0 ? "" : StringCategory.SpecialResearchRequestCharaText.Text($"SpecialResearchRequestCharaText{line}");
        }

        /// <summary>
        /// Starts true and goes one way: WaitEnd clears it and nothing sets it again, so a new
        /// check needs a new object.
        /// </summary>
        public bool IsWait { get; private set; } = true;
        public Func<Task>? FuncTaskNextEffect { get; set; }
        public string TextSerif { get; }
        public bool IsSuccess { get; }
        public string CueName { get; }
        public string Motion { get; }
        public string Face { get; }
        public ResearchProgressUserData.DataAttribute DataAttribute { get; }
        /// <summary>
        /// Comes from the shared CTargetCheckCondition and not from the result given to the
        /// constructor.
        /// </summary>
        public int TargetAttributeValue => CTargetCheckCondition.TargetCheckCondition;
        public APIResearchTargetCheck.Result CheckResult { get; }

        public void WaitEnd() => IsWait = false;
    }
}
