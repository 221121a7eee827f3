/*
 * Reads rewards out of a sheet's column, for example "coin 0 500, item 12 3", into typed values
 * that other tables can store. In splits the column at the commas and has Read turn each piece
 * into a Reward; One does the same where exactly one is wanted. Bad input is reported through the
 * row and stops the build.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <param name="Id">of the thing; 0 for currencies</param>
readonly record struct Reward(CCommonRewardType Type, long Id, int Num);

/// <summary>Rewards as the sheets write them: a kind, the id of the thing and how many, divided by commas.</summary>
static class Rewards
{
    /// <summary>
    /// Empty pieces are dropped, so an empty column gives an empty list and a trailing comma does
    /// no harm. The words are split at single spaces without such care: two spaces in a row make a
    /// fourth, empty word, which Read refuses.
    /// </summary>
    public static IReadOnlyList<Reward> In(World world, TextRow row, string column) =>
        [.. row[column].Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(words => Read(world, row, words.Split(' ')))];

    /// <summary>
    /// The pattern fits a list of exactly one element, so both none and several are refused.
    /// </summary>
    public static Reward One(World world, TextRow row, string column) =>
        In(world, row, column) is [var reward] ? reward : throw row.Wrong($"'{row[column]}' in column '{column}' is not one reward");

    static Reward Read(World world, TextRow row, string[] words)
    {
        // All three words are needed even for currencies, whose id is written as 0.
        if (words.Length != 3 || !long.TryParse(words[1], out var id) || !int.TryParse(words[2], out var num))
            throw row.Wrong("a reward is a kind, an id and a number");
        // Ids of things are passed to world.Known with the table of their kind; currencies keep
        // theirs as written. Two kinds differ. A background is named by its group, not by the id
        // of a room, so any room of that group will do, and the second arm is reached only when
        // there is none. A suit's id is looked up among the Live2D costumes first and the result
        // then among the SD ones, so it has to be in both tables.
        return words[0] switch
        {
            "diamond" => new(CCommonRewardType.DiamondFree, id, num),
            "coin" => new(CCommonRewardType.Coin, id, num),
            "item" => new(CCommonRewardType.Item, world.Known<MItem>(id, row), num),
            "gift" => new(CCommonRewardType.DearnessItem, world.Known<MDearnessItem>(id, row), num),
            "ticket" => new(CCommonRewardType.GashaTicket, world.Known<MGashaTicket>(id, row), num),
            "sticker" => new(CCommonRewardType.Sticker, world.Known<MExchangeSticker>(id, row), num),
            "honor" => new(CCommonRewardType.Honor, world.Known<MHonor>(id, row), num),
            "paiddiamond" => new(CCommonRewardType.DiamondPaid, id, num),
            "paidticket" => new(CCommonRewardType.GashaTicketPaid, world.Known<MGashaTicketPaid>(id, row), num),
            "points" => new(CCommonRewardType.GashaPt, world.Known<MGasha>(id, row), num),
            "card" => new(CCommonRewardType.Card, world.Known<MCard>(id, row), num),
            "background" when world.Masters.Of<MBg>().Exists(room => room.BgGroupId == id) => new(CCommonRewardType.BG, id, num),
            "background" => throw row.Wrong($"no room has the picture {id}"),
            "music" => new(CCommonRewardType.BGM, world.Known<MBGM>(id, row), num),
            "costume" => new(CCommonRewardType.CostumeLive2D, world.Known<MCostumeLive2D>(id, row), num),
            "figure" => new(CCommonRewardType.CostumeSD, world.Known<MCostumeSd>(id, row), num),
            "suit" => new(CCommonRewardType.CostumeSuit, world.Known<MCostumeSd>(world.Known<MCostumeLive2D>(id, row), row), num),
            "voice" => new(CCommonRewardType.Voice, world.Known<MVoice>(id, row), num),
            "album" => new(CCommonRewardType.Album, world.Known<MAlbum>(id, row), num),
            "herostory" => new(CCommonRewardType.DearnessStory, world.Known<MDearnessStory>(id, row), num),
            "teamstory" => new(CCommonRewardType.ClassStory, world.Known<MClassStory>(id, row), num),
            "eventstory" => new(CCommonRewardType.EventStory, world.Known<MEventStoryParagraph>(id, row), num),
            "message" => new(CCommonRewardType.LimeMessage, world.Known<MLimeMessage>(id, row), num),
            _ => throw row.Wrong($"'{words[0]}' is no kind of reward"),
        };
    }
}
