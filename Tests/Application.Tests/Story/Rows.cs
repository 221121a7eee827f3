using Pelso.ServerData;

namespace Pelso.Application.Tests.Story;

/// <summary>Scripts for tests: rows parted by ';', each "command|arg1|arg2|text|pageCtrl". A row of one cell that is no keyword is a line.</summary>
static class Rows
{
    // It lends its title row, its speakers and its sounds.
    const string Lender = "AdvR01_0001_0001_01_01";

    public static List<AdvScenarioData> Parse(string rows) =>
    [
        .. from row in ("*StartLabel;" + rows).Split(';').Index()
           let cells = row.Item.Split('|').Concat(["", "", "", ""]).ToArray()
           select char.IsLower(cells[0].FirstOrDefault())
               ? new AdvScenarioData($"{row.Index + 1}", text: cells[0])
               : new AdvScenarioData($"{row.Index + 1}", cells[0], cells[1], cells[2], text: cells[3], pageCtrl: cells[4]),
    ];

    public static Task PlayRows(this StoryStage stage, string rows) => stage.Play(Lender, script => new()
    {
        storyScenarioData = new(Lender, Parse(rows)), storyCharaDataList = [], storySoundDataList = script.storySoundDataList,
    });

    /// <summary>Every row that has a text is spoken too.</summary>
    public static Task PlaySpoken(this StoryStage stage, string rows) => stage.Play("AdvS01_0001_0001_0004", script => new()
    {
        storyScenarioData = new("", Parse(rows).ConvertAll(row => row.text == "" ? row : row with { voice = script.storySoundDataList[^1].label })),
        storyCharaDataList = script.storyCharaDataList, storySoundDataList = script.storySoundDataList,
    });

    public static void OnStage(bool isResearch, Func<StoryStage, Walk, Task> test)
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            using var stage = await StoryStage.Open(walk, isResearch);
            await test(stage, walk);
        });
    }
}
