/*
 * Checks the model of a training run: which lines its characters speak, what a place promises and
 * from when its parts exist. Tests write their values into the sample rows first, mostly into the
 * single `UResearch` row behind `Run`, and then call `Resume`, which builds the models in stages
 * and returns the run. Values written after that call would come too late for the models already
 * built.
 */
using Pelso.ServerData;

namespace Pelso.Application.Tests.DomainModel;

public sealed class TrainingRunModelTests : StoreTests
{
    /// <summary>
    /// An id that names nothing, used for pattern columns and for an empty skill slot.
    /// </summary>
    const long None = -1;

    /// <summary>
    /// The row itself and not a copy, so assigning to its properties changes the table.
    /// </summary>
    UResearch Run => Tables.Rows<UResearch>()[0];

    /// <summary>
    /// The rows stand at the edges. A sluggish character changes group between energy 10 and 11. In
    /// the normal mood, 80 energy gives group 10 even with 500 red; at 81, red decides between 11
    /// at 499 and 12 at 500. In part 2, turns 8 and 9 differ.
    /// </summary>
    [Theory]
    [InlineData(CResearchPart.Part1, 1, CResearchMentalType.Sluggish, 10, 0, 1)]
    [InlineData(CResearchPart.Part1, 1, CResearchMentalType.Sluggish, 11, 0, 2)]
    [InlineData(CResearchPart.Part1, 1, CResearchMentalType.Sluggish, 31, 0, 4)]
    [InlineData(CResearchPart.Part1, 1, CResearchMentalType.Sluggish, 51, 0, 8)]
    [InlineData(CResearchPart.Part1, 7, CResearchMentalType.Normal, 80, 500, 10)]
    [InlineData(CResearchPart.Part1, 7, CResearchMentalType.Normal, 81, 499, 11)]
    [InlineData(CResearchPart.Part1, 7, CResearchMentalType.Normal, 81, 500, 12)]
    [InlineData(CResearchPart.Part2, 8, CResearchMentalType.Normal, 81, 0, 14)]
    [InlineData(CResearchPart.Part2, 9, CResearchMentalType.Normal, 81, 0, 16)]
    public async Task Characters_speak_as_the_run_goes(CResearchPart part, int turn, CResearchMentalType mood, int energy, int red, int group)
    {
        Tables.Set<UResearchActivatedSupportEffect>([]);
        // Each pattern carries its own number in both leading columns, so the returned id tells
        // which of the 18 was chosen.
        Tables.Set(Enumerable.Range(1, 18).Select(i => new DResearchCommandCharaPattern(i, i, false, None, false)).ToList());
        Tables.Rows<MSupportEffect>().ForEach(e => e.SupportEffectType = (int)CSupportEffectType.AttributeBonus);
        // Card 1 is made the main card below, and red is the one training value that is not
        // zeroed, so the cases on either side of 500 turn on red alone.
        Tables.Rows<MCard>()[0].Attribute1 = (int)CAttributeType.Red;
        (Run.ResearchPart, Run.ResearchTurn, Run.Mental, Run.Energy, Run.Red, Run.MainCardId) = ((int)part, turn, (int)mood, energy, red, 1);
        (Run.Blue, Run.Yellow, Run.Green) = (0, 0, 0);

        Assert.Equal(group, (await Resume()).GetPerformanceId(firstTime: true));
    }

    [Fact]
    public async Task A_place_tells_what_training_there_will_bring()
    {
        // The bare yield of the place before any bonus: 10 red and 5 blue for 20 energy.
        Tables.Set<MResearchPlaceGrowth>([new() { ResearchPlaceId = 1, ResearchPlaceLv = 1, EnergyCost = 20, Red = 10, Blue = 5 }]);
        Tables.Rows<UResearchResearchPlace>()[0].ResearchCount = 0;
        Tables.Rows<MResearchPlace>()[0].Attribute = (int)CAttributeType.Red;
        Tables.Rows<MResearchArea>().ForEach(a => (a.Attribute1, a.Attribute2) = ((int)CAttributeType.Red, (int)CAttributeType.Yellow));
        Tables.Rows<MCardEvolution>()[0].CardRarity = (int)CCardRarity.SSR;
        Tables.Rows<MCardConversion>()[0].CardRarity = (int)CCardRarity.SSR;
        // Cards 1 and 2 go to place 1 and the other two supports to place 2, so only the first
        // pair can take part. Their bonds of 75 and 20 are meant to fall on different sides of the
        // bond bonus.
        var cards = Tables.Rows<MCard>();
        (cards[0].CardRarity, cards[0].Attribute1, cards[0].Attribute2) = ((int)CCardRarity.SSR, (int)CAttributeType.Red, (int)CAttributeType.Green);
        (cards[1].CardRarity, cards[1].Attribute1, cards[1].Attribute2) = ((int)CCardRarity.SR, (int)CAttributeType.Blue, (int)CAttributeType.Green);
        (Run.Support1CardId, Run.Support1CardLv, Run.Support1Bond, Run.Support1PlaceId) = (1, 80, 75, 1);
        (Run.Support2CardId, Run.Support2CardLv, Run.Support2Bond, Run.Support2PlaceId) = (2, 50, 20, 1);
        (Run.Support3PlaceId, Run.Support4PlaceId, Run.Mental, Run.ChaostoneNo) = (2, 2, (int)CResearchMentalType.Good, 1);
        // The stone brings one skill, a red bonus with the value 10, and its second slot is empty.
        var stone = Tables.Rows<UChaostone>()[0];
        (stone.ResearchPartSkillId1, stone.ResearchPartSkillId2) = (1, None);
        var skill = Tables.Rows<MResearchPartSkill>()[0];
        (skill.ResearchPartSkillEffectType, skill.EffectValue) = ((int)CResearchPartSkillEffectType.EmotionBonusRed, 10);

        var prediction = (await Resume()).ResearchPlaceModel1.GetResearchResultPredication();

        Assert.Equal(20, prediction.ConsumeEnergy);
        // With cards, mood and stone counted in, red rises from 10 to 21 and blue from 5 to 13,
        // while the energy cost stays at 20.
        Assert.Equal(new AttributeValue(CAttributeType.Red, 21), prediction.MainAttributeReward);
        Assert.Equal(new AttributeValue(CAttributeType.Blue, 13), prediction.SubAttributeReward);
        Assert.Equal([1, 2], prediction.CollaboratedCardCollection.Select(c => c.CardId));
        Assert.Equal([1], prediction.BondBonusCardCollection.Select(c => c.CardId));
    }

    [Fact]
    public async Task A_run_is_known_from_the_start_and_complete_once_it_is_resumed()
    {
        await Manager.Initialize();
        // Initializing alone gives a run with its main card but no support cards; these come with
        // the later stages in `Resume`.
        var run = DomainModelManager.GetResearchModel()!;
        Assert.True(DomainModelManager.IsCreatedResearchModel);
        Assert.NotNull(run.MainCardModel);
        Assert.Null(run.SupportCardModel1);

        Assert.NotNull((await Resume()).SupportCardModel1);

        await DomainModelManager.DeleteResearchModel(default);
        Assert.False(DomainModelManager.IsCreatedResearchModel);
    }

    async Task<ResearchModel> Resume()
    {
        // A test may have initialized the store already, and that step must not be repeated here.
        if (!DomainModelManager.IsReady)
        {
            await Manager.Initialize();
        }
        // The run comes first, then its support cards and places, and the relations last, when the
        // models they connect are there.
        await DomainModelManager.CreateResearchModel(default);
        await DomainModelManager.CreateResearchSupportCardModels(default);
        await DomainModelManager.CreateResearchPlaceModels(default);
        await DomainModelManager.UpdateResearchRelations(default);
        return DomainModelManager.GetResearchModel()!;
    }
}
