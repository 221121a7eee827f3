/*
 * Builds the user data that a new player begins with, and the list of login rewards. Compile
 * gathers U rows in a Masters of its own, first the fixed ones, then those of the start sheet
 * through Add, then those that follow from the compiled master tables, and takes a BasicUser
 * snapshot at the end. It reads heroes, teams, voices, rooms and tunes from world.Masters, so
 * those must be compiled before; World sees to that by calling it only when Game is first asked
 * for.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What players find on their first day, and on every day after it.</summary>
static class Start
{
    const int Decks = 6, FirstHero = 1;

    public static BasicUser Compile(World world)
    {
        var status = new UStatus { BP = CBPMax.BPMax };
        var user = new Masters();
        user.Add(new UUser { UserRank = 1, FirstPersonType = (int)CFirstPersonType.Watashi, HonorId2 = -1,
            PlayerProfileIllustType = (int)CPlayerProfileIllustType.Card, IsBeginner = true });
        // Add gets this same object as well, because diamond and coin rows set fields of it where
        // the other kinds add rows.
        user.Add(status);
        user.Add(new UActivityStatus());
        foreach (var row in world.Sheets["start"]) Add(world, row, user, status);
        foreach (var hero in world.Masters.Of<MChara>())
        {
            // Every hero is there from the start with both default costumes, and Supplies counts
            // these costumes as obtainable.
            user.Add(new UDearnessChara { CharaId = hero.CharaId, CostumeLive2DId = hero.DefaultCostumeLive2DId, CostumeSDId = hero.DefaultCostumeSDId,
                IsVIP = hero.CharaId == FirstHero });
            user.Add(new UCostumeLive2D { CostumeLive2DId = hero.DefaultCostumeLive2DId });
            user.Add(new UCostumeSD { CostumeSDId = hero.DefaultCostumeSDId });
        }
        // This level is kept by group, not by hero, unlike the UDearnessChara rows above.
        foreach (var hero in Cast.Groups(world)) user.Add(new UDearnessLvChara { CharaGroupId = hero.CharaGroupId, DearnessLv = 1 });
        foreach (var team in world.Masters.Of<MClass>()) user.Add(new UDearnessLvClass { ClassId = team.ClassId, DearnessLv = 1 });
        foreach (var voice in world.Masters.Of<MVoice>().Where(v => v.VoiceGetType == (int)CVoiceGetType.StartDate))
            user.Add(new UVoice { VoiceId = voice.VoiceId });
        for (var deck = 1; deck <= Decks; deck++)
        {
            user.Add(new UResearchDeck { DeckNo = deck, DeckName = $"調査デッキ{deck}" });
            user.Add(new UBattleDeck { DeckNo = deck, DeckName = $"バトルデッキ{deck}", ChaostoneNo1 = -1, ChaostoneNo2 = -1, ChaostoneNo3 = -1, ChaostoneNo4 = -1 });
        }
        user.Add(new UDearnessDeck { CharaId1 = 1, CharaId2 = 2, CharaId3 = 3, CharaId4 = 4 });
        // The costume, room and tune come from the first row of their tables, so hero 1 has to be
        // the first MChara row for hero and costume to belong together.
        user.Add(new UHome
        {
            CharaId = FirstHero, CostumeLive2DId = world.Masters.Of<MChara>()[0].DefaultCostumeLive2DId,
            BgId = world.Masters.Of<MBg>()[0].BgId, BGMId = world.Masters.Of<MBGM>()[0].BGMId,
        });
        // The start sheet needs at least one honor and one card, or the index throws. The first of
        // each becomes the one shown, and the first card also the leader.
        user.Of<UUser>()[0].HonorId1 = user.Of<UHonor>()[0].HonorId;
        user.Of<UUser>()[0].FavoriteCardId = user.Of<UCard>()[0].CardId;
        user.Of<UCard>()[0].IsLeader = true;
        // Has to come after the sheet rows, since each card a player starts with is entered in the
        // album under its own id.
        foreach (var card in user.Of<UCard>()) user.Add(new UAlbum { AlbumId = card.CardId });
        return user.Snapshot<BasicUser>();
    }

    /// <summary>
    /// Reads id and num for every kind, also where the kind uses only one of them. Known stops the
    /// build with the sheet's row when the id is in no master table.
    /// </summary>
    static void Add(World world, TextRow row, Masters user, UStatus status)
    {
        var (id, num) = (row.Long("id"), row.Int("num"));
        switch (row["kind"])
        {
            // Sets the amount and does not add to it, so of two diamond rows the last one counts.
            case "diamond": status.DiamondFree = num; break;
            case "coin": status.Coin = num; break;
            case "item": user.Add(new UItem { ItemId = world.Known<MItem>(id, row), Num = num }); break;
            case "gift": user.Add(new UDearnessItem { DearnessItemId = world.Known<MDearnessItem>(id, row), Num = num }); break;
            case "card": user.Add(new UCard { CardId = world.Known<MCard>(id, row), CardLv = 1 }); break;
            case "honor": user.Add(new UHonor { HonorId = world.Known<MHonor>(id, row) }); break;
            case "music": user.Add(new UBGM { BGMId = world.Known<MBGM>(id, row) }); break;
            case "sticker": user.Add(new UExchangeSticker { ExchangeStickerId = world.Known<MExchangeSticker>(id, row), Num = num }); break;
            case "background":
                // Known compares the key of a row, while a background is named here by its
                // BgGroupId, which is searched for directly.
                if (!world.Masters.Of<MBg>().Exists(b => b.BgGroupId == id)) throw row.Wrong($"no room has the picture {id}");
                user.Add(new UBgGroup { BgGroupId = id });
                break;
            default: throw row.Wrong($"'{row["kind"]}' is nothing that a player can have");
        }
    }

    /// <summary>
    /// Nothing is read until the result is enumerated, so a wrong row shows up only when World
    /// gathers the rewards into its list.
    /// </summary>
    public static IEnumerable<LoginReward> LoginRewards(World world) => world.Sheets["logins"].Select(row =>
    {
        var (type, id, num) = Rewards.One(world, row, "reward");
        return new LoginReward(row.OneOf("kind", "normal", "beginner", "total", "birthday", "snack", "supper"), row.Int("day"), (int)type, id, num);
    });
}
