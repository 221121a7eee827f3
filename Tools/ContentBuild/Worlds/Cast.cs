/*
 * Turns the sheets of teams, characters and costumes into master rows, texts and profile
 * directions. Compile keeps an order that later steps lean on: teams first, then heroes, whose
 * team must be known, then further costumes, whose hero must be known. AddHero writes a hero's row
 * and hands on to AddCostume for the default costume and to AddProfile for the two profile pages.
 * Heroes and Members read the sheet and so work before anything is compiled, while Groups and
 * KnownGroup read the master rows and see just the heroes added so far.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The teams, the heroes with their costumes, and everything that their profiles say.</summary>
static class Cast
{
    /// <summary>
    /// The guide has a row in the characters sheet but is no hero: Heroes leaves her out, and
    /// Compile gives her a full name and no master row, costume or profile.
    /// </summary>
    const int GuideId = 1001;

    // Where the program names the two who share a phone it asks for this entry, and its guide calls the heroes by a list of others.
    const int SharedPhone = 9, NameOfSharedPhone = 19;
    /// <summary>
    /// Indexed by hero id - 1, so the order matters: hero 10 has entry 36 and hero 17 has entry 35.
    /// Its length is also the highest hero id that AddHero accepts.
    /// </summary>
    static readonly int[] _callNames = [26, 27, 28, 29, 30, 31, 32, 33, 34, 36, 37, 38, 39, 40, 41, 42, 35];

    // The story selection asks for a team's name under entries of its own.
    static readonly int[][] _latinNames = [[1, 6, 10], [2], [3, 7, 11], [4, 8, 12], [5, 9, 13]];

    public static IEnumerable<TextRow> Heroes(Sheets sheets) => sheets["characters"].Where(r => r.Int("id") != GuideId);

    /// <summary>The first hero of every group: affinity and all that comes of it go by these.</summary>
    public static IEnumerable<MChara> Groups(World world) => world.Masters.Of<MChara>().Where(hero => hero.CharaId == hero.CharaGroupId);

    /// <summary>
    /// Gives the id back when a hero already compiled leads that group, and otherwise blames the
    /// asking row. An id of a hero who belongs to someone else's group is refused too.
    /// </summary>
    public static long KnownGroup(World world, long id, TextRow asking) =>
        Groups(world).Any(hero => hero.CharaId == id) ? id : throw asking.Wrong($"there is no group of heroes {id}");

    /// <summary>
    /// Needs an empty cast and the sheets alone; the master rows written here are what the other
    /// compilers look heroes and teams up in.
    /// </summary>
    public static void Compile(World world)
    {
        foreach (var team in world.Sheets["signs/teams"])
        {
            // Team ids index the list from 1, so they must run from 1 to 5; team 1 writes its
            // latin name under entries 1, 6 and 10.
            foreach (var entry in _latinNames[team.Int("id") - 1]) world.Texts.Add(StringCategory.ClassAlphabetName, entry, team["latin"]);
            // The link to the district is read backwards: the areas sheet names its team, and the
            // row whose team cell equals this id supplies the area.
            world.Masters.Add(new MClass
            {
                ClassId = team.Int("id"),
                StringId = world.Texts.Add(StringCategory.ClassName, team.Int("id"), team["name"]),
                ResearchAreaId = world.Sheets.Find("areas", "team", team["id"], team).Int("id"),
                SortNo = team.Int("id"),
            });
        }
        // Row order counts here: a hero with a group cell is checked against the heroes already
        // added, so the first of the group must stand above the others in the sheet.
        foreach (var hero in world.Sheets["characters"])
            if (hero.Int("id") == GuideId) world.Texts.Add(StringCategory.CharaFullName, GuideId, hero["name"]);
            else AddHero(world, hero);
        // The short names of the whole group are joined into one text, in the order of the sheet.
        world.Texts.Add(StringCategory.CharaFullName, NameOfSharedPhone, string.Join('・', Members(world, SharedPhone).Select(hero => hero["short"])));
        foreach (var row in world.Sheets["costumes"])
            AddCostume(world, row.Int("id"), world.Known<MChara>(row.Int("hero"), row), row.Int("costume"), row["name"], row["text"]);
    }

    static void AddHero(World world, TextRow hero)
    {
        var id = hero.Int("id");
        // Checked before anything is added, because the id later indexes the call names, where 0
        // or 18 would fall outside.
        if (id < 1 || id > _callNames.Length) throw hero.Wrong($"the game knows the heroes 1 to {_callNames.Length}, and the guide {GuideId}");
        var colours = hero.Colours("colours", 2);
        // An empty group cell makes the hero the first of a group of their own, with CharaGroupId
        // equal to CharaId, which is the test that Groups applies. Both default costumes take the
        // hero's id, and AddCostume below creates them under it.
        world.Masters.Add(new MChara
        {
            CharaId = id,
            CharaGroupId = hero["group"].Length > 0 ? KnownGroup(world, hero.Int("group"), hero) : id,
            ClassId = world.Known<MClass>(hero.Int("team"), hero),
            NameStringId = world.Texts.Add(StringCategory.CharaFullName, id, hero["name"]),
            ShortNameStringId = world.Texts.Add(StringCategory.CharaShortName, id, hero["short"]),
            DefaultCostumeLive2DId = id,
            DefaultCostumeSDId = id,
            Attribute1 = colours[0],
            Attribute2 = colours[1],
            CharaBirthday = hero["born"],
            SortNo = id,
        });
        // The default costume uses the hero's id as its costume id, so the costumes sheet shares
        // one range of ids with the heroes and has to stay clear of theirs.
        AddCostume(world, id, id, 1, "ふだん着", $"{hero["short"]}のいつもの服。");
        world.Texts.Add(StringCategory.Others, _callNames[id - 1], $"{hero["short"]}さん");
        AddProfile(world, hero, id);
    }

    /// <summary>
    /// Writes one costume twice, as a Live2D and as an SD row, under the same id and with the same
    /// two texts. The variation picks the look and the icon, while the card picture stays at 1.
    /// </summary>
    static void AddCostume(World world, int id, long hero, int variation, string title, string text)
    {
        long name = world.Texts.Add(StringCategory.CostumeName, id, title), detail = world.Texts.Add(StringCategory.CostumeDetail, id, text);
        world.Masters.Add(new MCostumeLive2D
        {
            CostumeLive2DId = id, CharaId = hero, NameStringId = name, DetailStringId = detail,
            Live2DVariationId = variation, CardImgVariationId = 1, DearnessIconVariationId = variation, SortNo = id,
        });
        world.Masters.Add(new MCostumeSd
        {
            CostumeSDId = id, CharaId = hero, NameStringId = name, DetailStringId = detail,
            SDVariationId = variation, DearnessIconVariationId = variation, SortNo = id,
        });
    }

    /// <summary>
    /// A hero without a group cell counts under their own id, so the first of a group is among its
    /// members. This reads the sheet, since AddProfile asks for members who are not compiled yet.
    /// </summary>
    static IEnumerable<TextRow> Members(World world, int group) => Heroes(world.Sheets).Where(hero => hero.Int("group", hero.Int("id")) == group);

    /// <summary>The first of a group stands for it on the profile pages, and so tells of all its members.</summary>
    static void AddProfile(World world, TextRow hero, int id)
    {
        // A hero with a group cell tells of themselves alone; one without tells of all whose group
        // they lead, which is just themselves when nobody else names them.
        var told = hero["group"].Length > 0 ? [hero] : Members(world, id).ToList();
        int Text(StringCategory category, string text) => world.Texts.Add(category, id, text);
        // Equal values are told once and the unit follows the last: heights 150 and 155 give
        // "150・155cm", while 150 twice gives "150cm".
        int Each(StringCategory category, Func<TextRow, string> value, string unit = "") =>
            Text(category, string.Join('・', told.Select(value).Distinct()) + unit);
        // These texts are made once, ahead of the two rows, because both profile pages show them.
        var (torix, deathblow) = (Each(StringCategory.TorixName, row => row["torix"]), Each(StringCategory.Deathblow, row => row["deathblow"]));
        var (height, age) = (Each(StringCategory.Height, row => $"{row.Int("height")}", "cm"), Each(StringCategory.Age, row => $"{row.Int("age")}", "歳"));
        var (profile, actor) = (Text(StringCategory.CharaProfileText, hero["profile"]), Text(StringCategory.VoiceActor, "本人"));
        world.Directions.Add(new DLoadingProfile(id, id, $"TitleDownloadBg_{id:0000}_01", torix, profile,
            Text(StringCategory.OnewordCharaText, world.Lines.Of(id, "greeting")[0].Text), $"Voice05_0001_0001_{id:0000}",
            Each(StringCategory.Blood, row => row["blood"], "型"), height, age, deathblow, actor));
        world.Directions.Add(new DDearnessProfile(id, id, $"DearnessBg02_{id:0000}_01", torix, profile,
            Each(StringCategory.Birthday, Birthday), Each(StringCategory.Hobby, row => row["hobby"]),
            Each(StringCategory.SpecialSkill, row => row["skill"]), height, Text(StringCategory.Weight, "ないしょ"), age, deathblow, actor));
    }

    /// <summary>
    /// The year 2024 is put in front because it is a leap year, so that 0229 parses as well. A cell
    /// of 0720 gives 7月20日; the year itself is dropped.
    /// </summary>
    static string Birthday(TextRow hero) => DateOnly.TryParseExact($"2024{hero["born"]}", "yyyyMMdd", out var born)
        ? $"{born.Month}月{born.Day}日"
        : throw hero.Wrong($"'{hero["born"]}' is no month and day such as 0720");
}
