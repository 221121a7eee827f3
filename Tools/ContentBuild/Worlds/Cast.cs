using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The teams, the heroes with their costumes, and everything that their profiles say.</summary>
static class Cast
{
    const int GuideId = 1001;

    // Where the program names hero 9 it asks for this entry, and its guide calls the heroes by a list of others.
    const int OtherNameOf9 = 19;
    static readonly int[] _callNames = [26, 27, 28, 29, 30, 31, 32, 33, 34, 36, 37, 38, 39, 40, 41, 42, 35];

    public static IEnumerable<TextRow> Heroes(Sheets sheets) => sheets["characters"].Where(r => r.Int("id") != GuideId);

    public static void Compile(World world)
    {
        foreach (var team in world.Sheets["signs/teams"])
        {
            world.Texts.Add(StringCategory.ClassAlphabetName, team.Int("id"), team["latin"]);
            world.Masters.Add(new MClass
            {
                ClassId = team.Int("id"),
                StringId = world.Texts.Add(StringCategory.ClassName, team.Int("id"), team["name"]),
                ResearchAreaId = world.Sheets.Find("areas", "team", team["id"], team).Int("id"),
                SortNo = team.Int("id"),
            });
        }
        foreach (var hero in world.Sheets["characters"])
            if (hero.Int("id") == GuideId) world.Texts.Add(StringCategory.CharaFullName, GuideId, hero["name"]);
            else AddHero(world, hero);
    }

    static void AddHero(World world, TextRow hero)
    {
        var id = hero.Int("id");
        if (id < 1 || id > _callNames.Length) throw hero.Wrong($"the game knows the heroes 1 to {_callNames.Length}, and the guide {GuideId}");
        var colours = hero.Colours("colours", 2);
        world.Masters.Add(new MChara
        {
            CharaId = id,
            CharaGroupId = id,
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
        long name = world.Texts.Add(StringCategory.CostumeName, id, "ふだん着"), detail = world.Texts.Add(StringCategory.CostumeDetail, id, $"{hero["short"]}のいつもの服。");
        world.Masters.Add(new MCostumeLive2D
        {
            CostumeLive2DId = id, CharaId = id, NameStringId = name, DetailStringId = detail,
            Live2DVariationId = 1, CardImgVariationId = 1, DearnessIconVariationId = 1, SortNo = id,
        });
        world.Masters.Add(new MCostumeSd
        {
            CostumeSDId = id, CharaId = id, NameStringId = name, DetailStringId = detail, SDVariationId = 1, DearnessIconVariationId = 1, SortNo = id,
        });
        if (id == 9) world.Texts.Add(StringCategory.CharaFullName, OtherNameOf9, hero["name"]);
        world.Texts.Add(StringCategory.Others, _callNames[id - 1], $"{hero["short"]}さん");
        AddProfile(world, hero, id);
    }

    static void AddProfile(World world, TextRow hero, int id)
    {
        if (!DateOnly.TryParseExact($"2024{hero["born"]}", "yyyyMMdd", out var born)) throw hero.Wrong($"'{hero["born"]}' is no month and day such as 0720");
        int Text(StringCategory category, string text) => world.Texts.Add(category, id, text);
        var (torix, profile, deathblow) = (Text(StringCategory.TorixName, hero["torix"]), Text(StringCategory.CharaProfileText, hero["profile"]), Text(StringCategory.Deathblow, hero["deathblow"]));
        var (height, age, blood, actor) = (Text(StringCategory.Height, $"{hero.Int("height")}cm"), Text(StringCategory.Age, $"{hero.Int("age")}歳"), Text(StringCategory.Blood, $"{hero["blood"]}型"), Text(StringCategory.VoiceActor, "本人"));
        var greeting = world.Lines.Of(id, "greeting")[0];
        world.Directions.Add(new DLoadingProfile(id, id, $"TitleDownloadBg_{id:0000}_01", torix, profile,
            world.Texts.Add(StringCategory.OnewordCharaText, id, greeting.Text), $"Voice05_0001_0001_{id:0000}", blood, height, age, deathblow, actor));
        world.Directions.Add(new DDearnessProfile(id, id, $"DearnessBg02_{id:0000}_01", torix, profile,
            Text(StringCategory.Birthday, $"{born.Month}月{born.Day}日"), Text(StringCategory.Hobby, hero["hobby"]),
            Text(StringCategory.SpecialSkill, hero["skill"]), height, Text(StringCategory.Weight, "ないしょ"), age, deathblow, actor));
    }
}
