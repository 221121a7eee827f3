/*
 * Takes real content through a running game: files are made, packed into the folder that a
 * ShellHost serves, and read back through the game's managers. The tests run inside the host's
 * Play and wait for IsReadyDirectionData or the content server before they read, since the data
 * arrives while frames go by. Two tests change the content: Serve shuts the game down, packs other
 * files and boots again, while Pack alone changes what is served under the running game.
 */
using MemoryPack;
using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Tables;
using Pelso.ServerData;

namespace Pelso.Application.Tests.ServerData;

/// <summary>Tables, texts and scripts on their whole way: packed, served, downloaded and loaded.</summary>
public sealed class PackedTableTests : IDisposable
{
    /// <summary>
    /// Pack overwrites this host's Served folder, so these tests need content that no other host
    /// reads.
    /// </summary>
    readonly ShellHost _shell = new(hasOwnContent: true);

    public void Dispose() => _shell.Dispose();

    [Fact]
    public void Presentation_rows_are_found_by_their_keys() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ServerDataManager.IsReadyDirectionData, "have the presentation tables");

        // One row is asked for in two ways, by the number 2 and by the colour Red. Both lookups
        // must end at the same object, not at equal copies.
        var second = ServerDataManager.GetDQuarvelEdEpType(1, 2)!;
        Assert.Same(second, ServerDataManager.GetDQuarvelEmotion(1, (int)CAttributeType.Red));
        Assert.Null(ServerDataManager.GetDQuarvelEmotion(1, (int)CAttributeType.Green));
        // A row that is not found turns into default, (0, 0, null), so the test fails with a
        // readable comparison instead of a null reference.
        Assert.Equal((3, 0, "t_e002"), ServerDataManager.GetDQuarvelEyeGlow(3, 0, 2) is { } eyes ? (eyes.CharaId, eyes.CostumeId, eyes.Animation) : default);
        // The costume belongs to the key: the same character and last argument find a row with 0
        // and none with -1.
        Assert.Null(ServerDataManager.GetDQuarvelEyeGlow(3, -1, 2));
        // Adding 1L << 32 changes nothing in the low 32 bits of the id, and the text must still be
        // found.
        Assert.Equal("もしもし！ もう向かってる！", StringManager.GetString(second.OpeningLinesText + (1L << 32)));
        // Fifty draws have to bring at least two different results; a pick that stays on one row
        // would give a count of 1.
        Assert.True(Enumerable.Range(0, 50).Select(_ => ServerDataManager.GetRandomDLoginChara()).Distinct().Count() > 1);
        // An unknown key has no common outcome: this lookup throws and names itself, the help list
        // below comes back empty, and the lookups above give null.
        Assert.Contains("GetDBattleBg", Assert.Throws<MissingRowException>(static () => ServerDataManager.GetDBattleBg(-1)).Message);
        Assert.Empty(ServerDataManager.GetDHelpCarouselContentList(-1));
        // Callers may change the list they get: clearing it must not empty the table behind it.
        ServerDataManager.GetAllDVipTouchList().Clear();
        Assert.NotEmpty(ServerDataManager.GetAllDVipTouchList());
    });

    [Fact]
    public void Stories_and_messages_come_back_as_their_records() => _shell.Play(async driver =>
    {
        // The downloads can only start once the content server is known, and the loads further
        // down need the files that they bring.
        await driver.Until(static () => ResourceManager.IsSetupDownloadServer, "meet the content server");
        await ResourceManager.DownloadDirectory(PelsoPathGetter.ScenarioDataBasePath, false, false, default);
        await ResourceManager.DownloadDirectory(PelsoPathGetter.TorixPhoneDataBasePath, false, false, default);

        var master = await ResourceManager.LoadFromStorage<AdvBasicDataSet>(AdvBasicDataSet.MasterPath, default, default);
        var story = await ResourceManager.LoadFromStorage<AdvScenarioDataSet>(PelsoPathGetter.GetAdvS01Path(1, 0, 1), default, default);
        var talk = await ResourceManager.LoadFromStorage<TorixPhoneTalkData>(TorixPhoneTalkData.GetPath(1, 1, 1), default, default);

        // The title is not in the story itself. It is joined from the master data, where
        // scenarioTitle equals the story's sheetName, and Single fails on no match as well as on
        // two.
        Assert.Equal("落としもの課", master!.storyTitleDataList.Single(title => title.scenarioTitle == story!.storyScenarioData.sheetName).text);
        Assert.Equal("ペルカ", Assert.Single(story!.storyCharaDataList).label);
        // The name mark stays in the record as written; loading does not put a player's name in
        // its place.
        Assert.Contains(story.storyScenarioData.scenarioDataList, row => row is { arg2: "《FirstName》", text: "だいじょうぶです。" });
        Assert.Equal((1, "着いた！"), (talk!.CommandData[0].IconId, talk.CommandData[0].Text));
    });

    [Fact]
    public void A_missing_presentation_table_is_told_and_the_game_starts_anew_once_it_is_there() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ServerDataManager.IsReadyDirectionData, "have the presentation tables");
        // As the first scene does; a failure that comes after the boot is told without it.
        try { await Serve(Tables().Where(static file => file.Path != DirectionDataAsset<DTips>.AssetPath)); }
        catch (InvalidOperationException fault) { _ = BootManager.ReportFailure(fault, canStay: false); }
        await driver.Until(() => _shell.Errors.Exists(static error => error.Contains("DTips")) && ScreenTapManager.IsEnabledTap, "tell the player");
        Assert.False(ServerDataManager.IsReadyDirectionData);

        // Only the served files are put right here, with no boot from the test, so the tap on the
        // button has to bring about the new start by itself.
        Pack(Tables());
        await driver.Tap("タイトルへ");
        await driver.Until(static () => ServerDataManager.IsReadyDirectionData, "have them again");
    });

    [Fact]
    public void A_text_that_stands_twice_or_a_table_that_is_missing_costs_no_other_text() => _shell.Play(async driver =>
    {
        await driver.Until(static () => ServerDataManager.IsReadyDirectionData, "have the presentation tables");
        // "Key" stands twice, with the ids 1 and 2, and "key" differs from it only in case. 0xFFFF
        // is the highest id that fits in the low 16 bits.
        var twice = new StringTableAsset((int)StringCategory.UIHome, [new("Key", 1, "first"), new("Key", 2, "second"), new("key", 0xFFFF, "last")]);
        await Serve([.. Tables(), new(PelsoPathGetter.GetStringTablePath(StringCategory.UIHome), typeof(StringTableAsset).ToString(), "twice",
            () => MemoryPackSerializer.Serialize(twice))]);
        await driver.Until(static () => ServerDataManager.IsReadyDirectionData, "have the new ones");
        await ResourceManager.DownloadDirectory(PelsoPathGetter.StringTableBasePath, false, false, default);

        await ResourceManager.SwitchToDownloadResource(default);
        await StringManager.SwitchToDownloadResource(default);

        // The first of the two rows wins for "Key". The category shifted left by 16 and joined
        // with 0xFFFF finds the last row, so the doubled key did not stop the reading. An unknown
        // id and a text whose table was not packed both give an empty string.
        Assert.Equal(["first", "last", "", ""],
            [StringManager.GetString(StringCategory.UIHome, "Key"), StringManager.GetString((int)StringCategory.UIHome << 16 | 0xFFFF),
            StringManager.GetString(int.MinValue), StringManager.GetDialogStringOk()]);
    });

    static IEnumerable<ContentFile> Tables() => new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder)).MadeBy(new DirectionTableMaker());

    void Pack(IEnumerable<ContentFile> files) => new ContentPack(_shell.Served, new PathPatterns([])).Write([.. files], "other");

    /// <summary>
    /// The pack has to be written between the shutdown and the boot, so that the new start meets
    /// the new files. A failure of the boot goes on to the caller, which the test of the missing
    /// table relies on.
    /// </summary>
    async Task Serve(IEnumerable<ContentFile> files)
    {
        await BootManager.ShutdownApplication(default);
        World.Clear();
        Pack(files);
        await _shell.Boot(static residents => residents);
    }
}
