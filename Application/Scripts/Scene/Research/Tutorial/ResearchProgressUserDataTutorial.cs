/*
 * Holds the data of the practice run in one place. Cards, area and skill are looked up by fixed
 * ids, and the attribute values come from a table instead of being worked out. The constructor
 * picks the effect card by the main card's class, then joins the cards to the Live2D holder and
 * the log to the Adv data. TaskLoadResource fills the Sprite and SkeletonDataAsset holders through
 * the file handler, and CreateSupports takes its icons from the same Sprite.
 */
using Pelso.Live2D;
using static Pelso.Scene.Research.ResearchProgressUserData;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The practice run, of which the server knows nothing until it is over.</summary>
public sealed class ResearchProgressUserDataTutorial
{
    const long LearntSkill = 1, SkillCard = 16, SkillCardForFirstTeam = 20, GuideCharaId = 1001;

    readonly TutorialCast _cast = new();

    public ResearchProgressUserDataTutorial()
    {
        var team = MainCard.CharaModel.ClassModel.ClassType;
        // Class type 1 gets card 20, every other class card 16. The card is looked up on its own,
        // so it may or may not be one of SupportCards.
        SupportCard = DomainModelManager.GetCardModel((int)team == 1 ? SkillCardForFirstTeam : SkillCard)!;
        Live2DParameterMain = new(MainCard, true);
        Live2D.Add(SupportCard, false);
        // The property initializers have run before this body, so AreaModel is already there for
        // the template.
        Log.SetAreaSpotWindowTextTemplate(AreaModel);
        (Adv.Log, Adv.ClassType) = (Log, team);
    }

    public CardModel MainCard => _cast.MainCard;
    public CChara MainChara => MainCard.CharaModel.Chara;
    public List<CardModel> SupportCards => _cast.SupportCards;
    /// <summary>Whose effect is shown in the second turn; not always one of the four.</summary>
    public CardModel SupportCard { get; }
    public AreaModel AreaModel { get; } = DomainModelManager.GetAreaModel((long)CResearchArea.Education_Area)!;
    public ChaoskillModel Chaoskill { get; } = DomainModelManager.GetChaoskillModel(LearntSkill)!;
    public DataSprite Sprite { get; } = new();
    public DataSkeletonDataAsset SkeletonDataAsset { get; } = new();
    public DataMental Mental { get; } = new(null);
    public DataEnegy Enegy { get; } = new(ResearchDefinition.MAX_ENEGY, null);
    public DataAttribute Attribute { get; } = new();
    public DataAdv Adv { get; } = new();
    public DataLog Log { get; } = new(null);
    public DataLive2D Live2D { get; } = new();
    public ResearchLive2dParameter Live2DParameterMain { get; }

    /// <summary>
    /// Positions count from 1: the card at index 0 becomes supporter 1. Each call builds new
    /// objects, so changes made to an earlier list are not carried over.
    /// </summary>
    public List<ResearchAreaSupportCardTutorial> CreateSupports() =>
        [.. SupportCards.Select((card, index) => new ResearchAreaSupportCardTutorial(card, Sprite.GetSupportCardSdIcon(card.CardId), index + 1))];

    public void SetRequestListResource(ResearchResourceHandler files, List<IResearchRequest> requests) =>
        requests.ForEach(request => files.AddRequest(request, Sprite));

    public Task TaskLoadResource(ResearchResourceHandler files, CancellationToken token)
    {
        files.AddCard(MainCard, true, Sprite, SkeletonDataAsset);
        // SupportCard may also be among the supporters; taking each card id once keeps it from
        // being requested twice.
        foreach (var card in SupportCards.Append(SupportCard).DistinctBy(static card => card.CardId)) files.AddCard(card, false, Sprite, SkeletonDataAsset);
        files.AddArea(AreaModel, Sprite);
        files.AddChaoskill(Chaoskill, Sprite);
        // Comes after the requests above and before TaskAllLoad below, so that the handler object
        // is made with the full list.
        files.CreateHandlerObject();
        // The loads run side by side, and the task ends when the last has ended; one that fails
        // makes the whole task fail.
        return Task.WhenAll(
        [
            files.TaskAllLoad(token), ResearchCommon.TaskLoadLive2D(Live2DParameterMain, token), .. Live2D.GetLoadTask(token),
            Live2dController.LoadModel(PelsoPathGetter.GetCostumeLive2DLoadPath(GuideCharaId, 1), token),
        ]);
    }

    public sealed class DataAttribute() : ResearchProgressUserData.DataAttribute(null)
    {
        /// <summary>
        /// The values before the first outcome. Fix puts a whole new set here, and the four colour
        /// properties read whatever set is current.
        /// </summary>
        public IAttributeValueSet AttributeValueSet { get; private set; } = new AttributeValueSet(120, 165, 200, 180);
        public override ushort Red => (ushort)AttributeValueSet.Red.Value;
        public override ushort Blue => (ushort)AttributeValueSet.Blue.Value;
        public override ushort Yellow => (ushort)AttributeValueSet.Yellow.Value;
        public override ushort Green => (ushort)AttributeValueSet.Green.Value;

        /// <summary>
        /// Gives totals, not gains: Spot turns the starting 120, 165, 200, 180 into 130, 165, 200,
        /// 200, which is 10 more in the first and 20 more in the last. Being static, it can be
        /// asked for the coming values before Fix applies them.
        /// </summary>
        public static AttributeValueSet After(AreaEffectType outcome) => outcome switch
        {
            AreaEffectType.Spot => new(130, 165, 200, 200),
            AreaEffectType.Skill => new(170, 165, 200, 200),
            AreaEffectType.Replay => new(190, 175, 200, 200),
            AreaEffectType.ResearchRequest => new(200, 175, 200, 200),
            _ => new(250, 200, 200, 200),
        };

        /// <summary>
        /// Overwrites the set, so a second call with the same outcome adds nothing.
        /// </summary>
        public void Fix(AreaEffectType outcome) => AttributeValueSet = After(outcome);
    }

    public sealed class DataAdv : ResearchProgressUserData.DataAdv
    {
        public void SetTutorialSupportEp(ResearchAreaSupportCard supporter)
        {
            SetSupport(supporter.SupportCard.CharaModel.Chara, 0, 1, null);
            (EpCardId, IsTutorial) = (supporter.SupportCard.CardId, true);
        }

        public async Task TaskTutorialAdv(CancellationToken token)
        {
            // The hold lasts until the method is left, also when the scene is cancelled or fails.
            using var hold = ScreenTapManager.HoldTap();
            await TaskMoveAdv(CEpCategory.SupportEp, token, true);
        }
    }
}
