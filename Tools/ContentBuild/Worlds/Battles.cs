/*
 * Sets up the battle stages, the battles of the sheet and one research battle for each card.
 * Compile needs the cards to be there already. Each battle gets its enemies through AddEnemies,
 * which writes them as a row of four places and returns the row's id for the battle to refer to.
 */
using Api.App.Classes.PartsResponse;
using Pelso.ContentBuild.Scenery;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Battles, and who waits in them before which background.</summary>
static class Battles
{
    /// <summary>The forms in which an enemy appears.</summary>
    public const int Usual = 1, Grown = 2;

    /// <summary>
    /// From this level on, the first enemy of a listed battle appears grown.
    /// </summary>
    const int LevelOfGrown = 9;

    public static void Compile(World world)
    {
        // Stage, attribute and background share the number of the colour, which is why a battle
        // can name its colour as its stage.
        for (var colour = 1; colour <= 4; colour++)
        {
            world.Masters.Add(new MBattleStage { BattleStageId = colour, Attribute = colour, BgDirectionId = colour });
            world.Directions.Add(new DBattleBg(colour, SceneryMaker.StoneRooms, colour));
        }
        // Enemy rows are numbered as they come, so those of the sheet precede those of the cards.
        foreach (var row in world.Sheets["battles"]) AddOfList(world, row);
        foreach (var card in world.Masters.Of<MCard>())
            world.Directions.Add(new DResearchBattle(card.CardId, card.CardId, card.Attribute1, AddEnemies(world, [EnemyOf(world, card.Attribute1)])));
    }

    /// <summary>
    /// The first enemy of that colour in the sheet is taken, so the order of its rows matters.
    /// Without one the build stops.
    /// </summary>
    public static int EnemyOf(World world, int colour) => world.Sheets["enemies"].FirstOrDefault(r => r.Colours("colour", 1)[0] == colour)?.Int("id")
        ?? throw new ContentException($"World/enemies.tsv: no enemy is {(CAttributeType)colour}");

    /// <param name="isLed">the first of them is a grown one</param>
    public static long AddEnemies(World world, int[] enemies, TextRow? asking = null, bool isLed = false)
    {
        // The result is dropped; the call is there for the lookup itself. Where the caller has no
        // row of its own, the first enemy row is passed instead.
        foreach (var enemy in enemies) world.Sheets.Find("enemies", "id", $"{enemy}", asking ?? world.Sheets["enemies"][0]);
        (long, long) Place(int i) => i < enemies.Length ? (enemies[i], isLed && i == 0 ? Grown : Usual) : (-1, -1);
        // Empty places hold -1 twice. Enemies 3 and 5, led, give (3, 2), (5, 1), (-1, -1), (-1,
        // -1). No more than four may be passed, as a fifth would be left out.
        var ((e1, v1), (e2, v2), (e3, v3), (e4, v4)) = (Place(0), Place(1), Place(2), Place(3));
        // Count plus one stays unique as long as rows of this type are added only here.
        var id = world.Directions.Of<DBattleEnemy>().Count() + 1;
        world.Directions.Add(new DBattleEnemy(id, e1, v1, e2, v2, e3, v3, e4, v4));
        return id;
    }

    static void AddOfList(World world, TextRow row)
    {
        // The level also sets the amounts dropped. Whole division rounds so that level 1 still
        // gives one of each: level 9 gives 5 scales, 9 small and 3 middle items.
        var (id, colour, level) = (row.Int("id"), row.Colours("colour", 1)[0], row.Int("level"));
        var scale = Growth.ScaleOf(colour);
        world.Masters.Add(new MStandardBattle
        {
            StandardBattleId = id,
            BattleStageId = colour,
            BattleLv = level,
            Emotion = row.Int("emotion"),
            EnemyDirectionId = AddEnemies(world, row.Numbers("enemies", 1, 4), row, level >= LevelOfGrown),
            FirstWinReward = [new ItemEventInfo { CommonRewardType = (int)CCommonRewardType.DiamondFree, Num = row.Int("reward") }],
            DropReward =
            [
                new ItemEventInfoRarity { CommonRewardType = (int)CCommonRewardType.Item, OptionId = scale, Num = (level + 1) / 2,
                    Rarity = (int)CStandardBattleDropRewardRarity.N },
                new ItemEventInfoRarity { CommonRewardType = (int)CCommonRewardType.Item, OptionId = (int)CItemEffectType.ItemStrengCardSmall, Num = level,
                    Rarity = (int)CStandardBattleDropRewardRarity.N },
                new ItemEventInfoRarity { CommonRewardType = (int)CCommonRewardType.Item, OptionId = (int)CItemEffectType.ItemStrengCardMiddle,
                    Num = (level + 2) / 3, Rarity = (int)CStandardBattleDropRewardRarity.R },
                new ItemEventInfoRarity
                {
                    CommonRewardType = (int)CCommonRewardType.Item, OptionId = Growth.ValuableOf(colour), Num = 1,
                    Rarity = (int)CStandardBattleDropRewardRarity.R,
                },
            ],
            StartDate = Calendar.Opening,
            EndDate = Calendar.End(row),
            SortNo = id,
        });
    }
}
