/*
 * Fills in the levels of affinity for heroes and teams, their rewards, and the voices each hero
 * gives away. Compile reads heroes, teams, cards and lines from the world, so these have to be
 * there before it runs. AddReward numbers a reward by level, group and how many that group already
 * has at that level, which leaves room for ten: the second one of group 3 at level 5 gets 5031.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>How much the heroes dare to tell: levels, what they bring, and the voices that one may hear again.</summary>
static class Affinity
{
    /// <summary>
    /// It also sets the level for the line "close", which is half of it.
    /// </summary>
    const int HighestLv = 20;

    /// <summary>
    /// Keys of the lines, paired by position with the titles below; Zip would drop whatever has no
    /// partner.
    /// </summary>
    static readonly string[] _moments = ["greeting", "tap", "success", "failure", "evening"];
    static readonly string[] _titles = ["あいさつ", "ノック", "うまくいった日", "いかなかった日", "夕方"];

    public static void Compile(World world)
    {
        for (var lv = 1; lv <= HighestLv; lv++)
        {
            // Points in total, not per step: 0, 200, 600 and so on up to 38000 at level 20. Teams
            // need five times as many.
            var points = 100 * lv * (lv - 1);
            world.Masters.Add(new MDearnessLvChara { DearnessLvCharaId = lv, DearnessLv = lv, DearnessPt = points });
            world.Masters.Add(new MDearnessLvClass { DearnessLvClassId = lv, DearnessLv = lv, DearnessPt = 5 * points });
            // Level 1 needs no points and brings no reward.
            if (lv == 1) continue;
            // Levels 5, 10, 15 and 20 bring 100, the others 30.
            foreach (var hero in Cast.Groups(world)) AddReward(world, hero.CharaGroupId, lv, new(CCommonRewardType.DiamondFree, 0, lv % 5 == 0 ? 100 : 30));
            // The id is level times ten plus team, so it stays unique only while team ids are
            // below ten.
            foreach (var team in world.Masters.Of<MClass>())
                world.Masters.Add(new MDearnessLvClassRewardContent
                {
                    DearnessLvClassRewardContentId = lv * 10 + team.ClassId, DearnessLvClassId = lv, ClassId = team.ClassId,
                    CommonRewardType = (int)CCommonRewardType.Coin, Num = 1000 * lv,
                });
        }
        foreach (var hero in world.Masters.Of<MChara>()) AddVoices(world, (int)hero.CharaId);
    }

    /// <summary>The list of rewards goes by id, so the id goes by level.</summary>
    public static void AddReward(World world, long group, long lv, Reward reward) => world.Masters.Add(new MDearnessLvCharaRewardContent
    {
        DearnessLvCharaRewardContentId = lv * 1000 + group * 10
            + world.Masters.Of<MDearnessLvCharaRewardContent>().Count(other => other.CharaGroupId == group && other.DearnessLvCharaId == lv),
        DearnessLvCharaId = lv, CharaGroupId = group, CommonRewardType = (int)reward.Type, OptionId = reward.Id, Num = reward.Num,
    });

    static void AddVoices(World world, int hero)
    {
        // Counts only voices that exist. It gives both the id and the place in the list, so a line
        // put in between shifts the numbers of all that follow.
        var number = 0;
        // The first line of a moment is open from the start; a later one needs the level equal to
        // its own number. With three greetings these are 0, 2 and 3, and the second "tap" line,
        // fifth in all, needs 5.
        foreach (var (moment, title) in _moments.Zip(_titles))
            foreach (var (i, line) in world.Lines.Of(hero, moment).Index())
                Add($"{title} {i + 1}", line, i == 0 ? CVoiceGetType.StartDate : CVoiceGetType.DearnessLvChara, i == 0 ? 0 : number + 1);
        Add("自分の誕生日", world.Lines.Only(hero, "birthday"), CVoiceGetType.BirthDayChara);
        Add("あなたの誕生日", world.Lines.Only(hero, "congrats"), CVoiceGetType.BirthDayUser);
        Add("当番の週", world.Lines.Only(hero, "event"), CVoiceGetType.ChaostoneRankChara, (int)CChaostoneRank.A);
        // The last card in the list counts as the newest; a hero without cards gets no such voice.
        if (world.Masters.Of<MCard>().FindLast(card => card.CharaId == hero) is { } newest)
            Add("届けもの", world.Lines.Only(hero, "parcel"), CVoiceGetType.CardGet, thing: (int)newest.CardId);
        Add("ふたりのとき", world.Lines.Only(hero, "close"), CVoiceGetType.DearnessLvChara, HighestLv / 2);

        void Add(string name, Line? line, CVoiceGetType way, int least = 0, int thing = 0)
        {
            // Leaves before the number is raised, so a missing line makes no gap.
            if (line == null) return;
            var id = Stories.IdOf(hero, ++number);
            world.Masters.Add(new MVoice
            {
                VoiceId = id, VoiceDirectionId = id, CharaId = hero, SortNo = hero * 100 + number, StartDate = Calendar.Opening,
                NameStringId = world.Texts.Add(StringCategory.VoiceName, id, name),
                VoiceGetType = (int)way, VoiceGetOptionNum = least, VoiceGetOptionId = thing,
            });
            var text = world.Texts.Add(StringCategory.DatabaseVoiceText, id, line.Text);
            // The sheet of a cue is its name without the last five characters:
            // Voice01_0007_0003_0001 gives Voice01_0007_0003.
            world.Directions.Add(new DDearnessVoice(id, hero, text, line.Cue[..^5], line.Cue, line.Motion, line.Face));
        }
    }
}
