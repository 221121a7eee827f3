/*
 * Writes the rows that tell each screen which line, motion and face a hero shows. Compile adds the
 * patterns shared by all heroes, then calls OnRuns, AtHome, OnBirthdays, InPrivate and AddEyes for
 * each hero, and ends with the guide and the talks. The lines come from world.Lines by hero and
 * moment, and many are picked by position, so a moment needs enough lines in a fixed order.
 * Heroes, cards, areas, gifts and teams are read from world.Masters and must be there beforehand.
 * Ids are mostly built from the hero's number plus a running count, which keeps heroes apart only
 * while the count stays within its digits.
 */
using System.Globalization;
using Api.App.Classes.PartsResponse;
using Pelso.ContentBuild.Finale;
using Pelso.Definitions;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Chooses from a hero's sentences those for every screen on which the hero may speak.</summary>
static class Performances
{
    /// <summary>The variation of a model in which the hero has transformed.</summary>
    const int InSuit = 9001;

    /// <summary>
    /// The hero whose lines OfTheGuide uses.
    /// </summary>
    const int Guide = 1001;

    // Groups of situations on the run's main screen: the tired ones, the others, and the supporters' two.
    const int LastTiredGroup = 7, LastGroup = 16, TiredSupporters = 17, FreshSupporters = 18;

    // Situations of the home screen.
    const int BirthdayOfPlayer = 1, BirthdayOfHero = 2, Rite = 3, Login = 4, Morning = 5, Noon = 6, Evening = 7, Night = 8;
    const int Event = 9, Present = 10, Notices = 11, OwnCard = 12, Basic = 13, Season = 14, Leaving = 15;
    /// <summary>
    /// CloseLevel is the level at which the "close" line opens; the last birthday year is itself
    /// included.
    /// </summary>
    const int CloseLevel = 10, LastBirthdayYear = 2075;

    /// <summary>What is said on the same days of every year.</summary>
    static readonly (int Situation, string Moment, string From, string Until)[] _yearly =
    [
        (Rite, "newyear", "01/01", "01/07"), (Season, "winter", "01/01", "02/28"), (Season, "spring", "03/01", "05/31"),
        (Season, "summer", "06/01", "08/31"), (Season, "autumn", "09/01", "11/30"), (Season, "winter", "12/01", "12/31"),
    ];

    /// <summary>
    /// The keys are the words allowed in the "motion" column of the talks; the code itself also
    /// asks for "Joy" and "Fun".
    /// </summary>
    static readonly Dictionary<string, string> _smallMotions = new()
    {
        ["Idol"] = "02_Resmtn_001_Idol", ["Joy"] = "02_Resmtn_003_Joy", ["Anger"] = "02_Resmtn_004_Anger", ["Sad"] = "02_Resmtn_005_Sad",
        ["Fun"] = "02_Resmtn_006_Fun",
    };

    public static void Compile(World world)
    {
        // Three rows for each of the 18 groups. Groups 1 to 7 and 17 take 11, 10 and 13, the rest
        // 4, 5 and 6. For the supporters' groups, 17 and 18, the number moves to the fourth
        // argument and -1 fills the second.
        for (var group = 1; group <= FreshSupporters; group++)
            foreach (var performance in group is <= LastTiredGroup or TiredSupporters ? (int[])[11, 10, 13] : [4, 5, 6])
                world.Directions.Add(group <= LastGroup
                    ? new DResearchCommandCharaPattern(group, performance, false, -1, false)
                    : new DResearchCommandCharaPattern(group, -1, false, performance, false));
        foreach (var hero in world.Masters.Of<MChara>())
        {
            var id = (int)hero.CharaId;
            OnRuns(world, id);
            AtHome(world, id);
            OnBirthdays(world, hero);
            InPrivate(world, id);
            world.Directions.Add(
                new DQuarvelColor(id, id, Colour(world, "looks/heroes", id, "accent"), Colour(world, "signs/teams", (int)hero.ClassId, "deep")));
            AddEyes(world, id);
        }
        world.Directions.Add(new DMissionCharaGroup(1, 1, Day(Calendar.Opening), Day(Calendar.Never)));
        OfTheGuide(world);
        // The row's place in the sheet, from 1, is the id, the order and the text number at once.
        // OneOf is given the keys of _smallMotions, so the lookup after it finds its entry.
        foreach (var (i, row) in world.Sheets["talks"].Index())
            world.Directions.Add(new DDearnessTopClass(i + 1, world.Known<MClass>(row.Int("team"), row), row.Int("level"), row.Int("talk"), i + 1,
                world.Known<MChara>(row.Int("hero"), row), world.Texts.Add(StringCategory.DearnessClassText, i + 1, row["text"]),
                _smallMotions[row.OneOf("motion", [.. _smallMotions.Keys])]));
    }

    /// <summary>How the eyes shine in a transformation: costume 0 stands for that of all lesser cards.</summary>
    static void AddEyes(World world, int hero)
    {
        // In units of the large figure, from the middle of the picture, which shows both eyes.
        const float x = 47, y = -12;
        // Six hexadecimal digits, split below into red, green and blue: FF8000 gives 255, 128 and
        // 0. A hero without a row in looks/heroes stops the build here.
        var glow = Convert.ToInt32(world.Sheets["looks/heroes"].First(r => r.Int("id") == hero)["eyeGlow"], 16);
        var picture = $"CharaVFX_Eye_{hero:0000}";
        // Two costumes in four colours make eight rows; hero 1001 in costume 1 and colour 3 has
        // the id 100113.
        foreach (var costume in new[] { 0, 1 })
            foreach (var colour in Enumerable.Range(1, 4))
                world.Directions.Add(new DQuarvelEyeGlow(hero * 100 + costume * 10 + colour, hero, costume, $"t_e{colour:000}",
                    0, 0, -x, y, 0, 0, x, y, picture, picture, glow >> 16, glow >> 8 & 0xFF, glow & 0xFF));
    }

    /// <summary>
    /// The sheets keep colours without the leading sign. An id that the sheet lacks throws.
    /// </summary>
    static string Colour(World world, string sheet, int id, string column) => "#" + world.Sheets[sheet].First(r => r.Int("id") == id)[column];

    /// <summary>
    /// In a date format the slash stands for the culture's own separator; the invariant culture
    /// keeps it a slash on every machine.
    /// </summary>
    static string Day(DateTimeOffset date) => date.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);

    static void OnRuns(World world, int hero)
    {
        // Runs on through all five moments, so it depends on their order and on how many lines
        // each has. With three lines each, the taps would be 4 to 6 and the evening would begin at
        // 13.
        var number = 0;
        foreach (var moment in (string[])["greeting", "tap", "success", "failure", "evening"])
            foreach (var line in world.Lines.Of(hero, moment))
            {
                // Hero 1001 starts at 100101. The same number serves the row and its text, and
                // leaves room for 99 lines.
                var id = hero * 100 + ++number;
                // A hero who waits for the next command says what a tap brings out, and would look startled for whole turns.
                var (pose, look) = moment == "tap" ? world.Lines.Look("waiting") : (line.Motion, line.Face);
                world.Directions.Add(new DResearchCommandCharaPerformance(id, hero, number, line.Cue,
                    world.Texts.Add(StringCategory.ResearchCommandCharaPerformanceCharaText, id, line.Text), pose, look));
            }
        Line greeting = world.Lines.Of(hero, "greeting")[0], tap = world.Lines.Of(hero, "tap")[0], success = world.Lines.Of(hero, "success")[0];
        // Every area has four places but only three greetings are used in turn, so the fourth
        // place repeats the first one's: 3 % 3 is 0. A hero needs at least three greetings.
        foreach (var area in world.Masters.Of<MResearchArea>())
            foreach (var (i, place) in new[] { area.ResearchPlaceId1, area.ResearchPlaceId2, area.ResearchPlaceId3, area.ResearchPlaceId4 }.Index())
            {
                var line = world.Lines.Of(hero, "greeting")[i % 3];
                // Hero 1001, area 2, fourth place: 100100 + 8 + 3 = 100111. Area 24 would reach
                // the ending 99, which the row without an area takes below, so area ids must stay
                // under 24.
                var id = hero * 100 + (int)area.ResearchAreaId * 4 + i;
                world.Directions.Add(new DResearchPlaceChoicePerformance(id, hero, 1, area.ResearchAreaId, place, line.Cue, line.Motion, line.Face,
                    world.Texts.Add(StringCategory.ResearchPlaceCharaText, id, line.Text)));
            }
        world.Directions.Add(new DResearchPlaceChoicePerformance(hero * 100 + 99, hero, 2, 0, 0, greeting.Cue, greeting.Motion, greeting.Face,
            world.Texts.Add(StringCategory.ResearchPlaceCharaText, hero * 100 + 99, greeting.Text)));
        world.Directions.Add(new DResearchStartCharaPerformance(hero, hero, greeting.Cue, greeting.Motion, greeting.Face));
        world.Directions.Add(new DResearchStartPartPerformance(hero, hero, tap.Cue, tap.Motion, tap.Face));
        world.Directions.Add(new DResearchInheritancePerformance(hero, hero, success.Cue, success.Motion, success.Face));
        // One digit is left for the line, so a hero can have ten evening lines at most.
        foreach (var (i, line) in world.Lines.Of(hero, "evening").Index())
            world.Directions.Add(new DResearchRestResult(hero * 10 + i, hero, line.Cue, line.Motion, line.Face));
        world.Directions.Add(new DResearchEmotionResult(hero, hero, success.Motion, success.Face));
        world.Directions.Add(new DResearchDeckCharaPerformance(hero, hero, greeting.Motion, greeting.Face));
        // Uses the second line, at index 1, of the taps for type 1 and of the successes for type
        // 2, so both moments need two lines.
        for (var type = 1; type <= 2; type++)
        {
            var line = world.Lines.Of(hero, type == 1 ? "tap" : "success")[1];
            world.Directions.Add(new DResearchSupportEffectPerformance(hero * 10 + type, hero, -1, type, line.Cue, line.Motion, line.Face));
        }
        world.Directions.Add(new DResearchBattleStart(hero, hero, InSuit, Outcry.Suit, $"Voice01_{hero:0000}_0001_0063", Outcry.Motion, Outcry.Motion));
    }

    /// <summary>A line is open by dates, so a birthday needs a row for each year.</summary>
    static void OnBirthdays(World world, MChara hero)
    {
        var id = (int)hero.CharaId;
        // Both texts share a category with those of AtHome, which count up from hero * 100 + 1.
        // These two are counted from the top, with the endings 99 and 98, to stay out of their
        // way.
        foreach (var (place, moment) in new[] { "birthday", "feast" }.Index())
        {
            // A hero without such a line simply gets no rows for it.
            if (world.Lines.Only(id, moment) is not { } line) continue;
            var text = world.Texts.Add(StringCategory.HomeCharaText, id * 100 + 99 - place, line.Text);
            for (var year = Calendar.Opening.Year; year <= LastBirthdayYear; year++)
            {
                // The birthday is four digits, the month first: "0415" gives 2030/04/15 in the
                // year 2030.
                var day = $"{year}/{hero.CharaBirthday![..2]}/{hero.CharaBirthday[2..]}";
                // Hero 1001 in 2030 gets 20301001 for "birthday" and 20301101 for "feast". The
                // second place is told apart by adding 100, so no two heroes' numbers may differ
                // by exactly 100. All years share one text; only the dates differ.
                world.Directions.Add(new DHomePeformance(year * 10000 + place * 100 + id, id, BirthdayOfHero, -1, -1, 0, line.Cue, $"{text}", line.Motion,
                    line.Face, day, day + " 23:59:59", 0));
            }
        }
    }

    static void AtHome(World world, int hero)
    {
        var id = hero * 100;
        // Takes null for a line the hero doesn't have, and then adds nothing and uses up no id.
        // Otherwise one number serves both row and text. Without dates the line is open from the
        // opening for good; without a card both the card and its hero are -1.
        void Add(int situation, Line? line, int level = 0, long card = -1, string? from = null, string? until = null)
        {
            if (line == null) return;
            id++;
            var text = world.Texts.Add(StringCategory.HomeCharaText, id, line.Text);
            world.Directions.Add(new DHomePeformance(id, hero, situation, card, card < 0 ? -1 : hero, level, line.Cue, $"{text}", line.Motion, line.Face,
                from ?? Day(Calendar.Opening), until ?? Day(Calendar.Never), 0));
        }
        foreach (var line in world.Lines.Of(hero, "tap")) Add(Basic, line);
        // A greeting that speaks of the morning comes last, so that it is kept for the morning.
        var greetings = world.Lines.Of(hero, "greeting").OrderBy(static line => line.Text.Contains("おは") || line.Text.Contains('朝')).ToList();
        // Zip stops at the shorter list: a greeting beyond the third is left out, and a missing
        // one leaves its situation without a row. With three greetings the last, which is the
        // morning's if there is one, falls to Morning.
        foreach (var (situation, line) in ((int[])[Login, Noon, Morning]).Zip(greetings)) Add(situation, line);
        foreach (var (situation, line) in ((int[])[Evening, Night, Leaving]).Zip(world.Lines.Of(hero, "evening"))) Add(situation, line);
        Add(BirthdayOfPlayer, world.Lines.Only(hero, "congrats"));
        Add(Event, world.Lines.Only(hero, "event"));
        Add(Present, world.Lines.Only(hero, "parcel"));
        Add(Notices, world.Lines.Only(hero, "notice"));
        Add(Basic, world.Lines.Only(hero, "close"), CloseLevel);
        // The letters yyyy are written out as they are in place of a year, as in "yyyy/12/01".
        // Winter crosses the new year and so has two entries in the table, each within one year.
        foreach (var (situation, moment, from, until) in _yearly) Add(situation, world.Lines.Only(hero, moment), from: "yyyy/" + from, until: "yyyy/" + until);
        // Only the first SSR card found for the hero gets the line; a hero without one has no such
        // row.
        if (world.Masters.Of<MCard>().Find(card => card.CharaId == hero && card.CardRarity == (int)CCardRarity.SSR) is { } best)
            Add(OwnCard, world.Lines.Only(hero, "card"), card: best.CardId);

        foreach (var (i, line) in greetings.Take(2).Index())
            world.Directions.Add(new DLoginChara(hero * 10 + i, hero, i + 1, $"{world.Texts.Add(StringCategory.LoginBonusCharaText, hero * 10 + i, line.Text)}",
                line.Cue, _smallMotions["Joy"]));
        // Unlike on the home screen, this row is needed for every hero, so the first success line
        // stands in for a missing "congrats". Its text number ends in 9, clear of the 0 and 1 used
        // for the greetings just above.
        var feast = world.Lines.Only(hero, "congrats") ?? world.Lines.Of(hero, "success")[0];
        world.Directions.Add(new DLoginBirthdayChara(hero, hero, world.Texts.Add(StringCategory.LoginBonusCharaText, hero * 10 + 9, feast.Text), feast.Cue,
            feast.Motion, feast.Face));
        foreach (var (i, moment) in ((string[])["greeting", "evening", "success"]).Index())
        {
            var line = world.Lines.Of(hero, moment)[1];
            world.Directions.Add(new DMissionChara(hero * 10 + i, 1, i + 1, hero, line.Cue, line.Motion, line.Face, 1));
        }
        // The second greeting is what the hero's SSR card says behind the door.
        world.Directions.Add(new DGashaMessage(hero, hero, world.Texts.Add(StringCategory.GashaLimeMessage, hero, world.Lines.Of(hero, "greeting")[0].Text)));
    }

    static void InPrivate(World world, int hero)
    {
        // One count runs through all the tables of this method. C# evaluates arguments from left
        // to right, so a row takes the id as it stood before Text raised it: hero 1001's first row
        // is 100100 and its text 100101. Moving the id behind the call to Text would change that.
        var id = hero * 100;
        int Text(StringCategory category, Line line) => world.Texts.Add(category, ++id, line.Text);
        // Only the lines of the highest level reached are heard, so a later level brings the earlier ones along.
        var (taps, close) = (world.Lines.Of(hero, "tap"), world.Lines.Only(hero, "close")!);
        // With three taps, level 1 has three lines and level 10 four, the close one first. Unlike
        // AtHome, this method uses the "close" and "gift" lines without a test for null, so every
        // hero must have both.
        foreach (var (level, lines) in new[] { (1, taps), (CloseLevel, [close, .. taps]) })
            foreach (var (i, line) in lines.Index())
            {
                world.Directions.Add(new DDearnessTop(id, hero, level, Text(StringCategory.DearnessCharaText, line), _smallMotions["Fun"]));
                world.Directions.Add(new DVipTouch(id, hero, level, i + 1, Text(StringCategory.VIPRoomCharaText, line), line.Cue, line.Motion, line.Face));
            }
        // The three greetings open at levels 1, 4 and 7, and the close line at 20.
        foreach (var (level, line) in ((int[])[1, 4, 7]).Zip(world.Lines.Of(hero, "greeting")).Append((2 * CloseLevel, close)))
            world.Directions.Add(new DVipVisit(id, hero, level, Text(StringCategory.VIPRoomCharaText, line), line.Cue, line.Motion, line.Face));
        // A gift with a row of its own is marked as the favourite; 0 answers all others.
        var group = world.Masters.Of<MChara>().Find(chara => chara.CharaId == hero)!.CharaGroupId;
        // Favourites are matched by the hero's group, so heroes of one group share them.
        var favourites = world.Masters.Of<MDearnessItem>().Where(item => item.MDearnessItemChara!.Exists(who => who.CharaGroupId == group && who.IsFavorite));
        var thanksForAny = world.Lines.Only(hero, "gift")!;
        foreach (var item in favourites.Select(item => item.DearnessItemId).Append(0))
        {
            // A favourite without a line of its own is answered with the ordinary thanks.
            var line = item == 0 ? thanksForAny : world.Lines.Only(hero, "favourite") ?? thanksForAny;
            world.Directions.Add(new DVipPresent(id, hero, item, Text(StringCategory.VIPRoomCharaText, line), line.Cue, line.Motion, line.Face));
        }
        // Counts from the end: rise 1 takes the last success line, rise 2 the one before it. With
        // three lines the first is left for the reward below.
        for (var rise = 1; rise <= 2; rise++)
        {
            var line = world.Lines.Of(hero, "success")[^rise];
            world.Directions.Add(new DVipLvup(id, hero, rise, Text(StringCategory.VIPRoomCharaText, line), line.Cue, line.Motion, line.Face));
        }
        var thanks = world.Lines.Of(hero, "success")[0];
        world.Directions.Add(new DVipReward(id, hero, Text(StringCategory.VIPRoomCharaText, thanks), thanks.Cue, thanks.Motion, thanks.Face));
    }

    /// <summary>The guide keeps the exchange, the menu of the heroes and the beginner's missions.</summary>
    static void OfTheGuide(World world)
    {
        // Her hand shows the list beside her.
        var (show, smile) = world.Lines.Look("offer");
        foreach (var (condition, moment) in new[] { (1, "greeting"), (2, "tap"), (3, "success") })
            foreach (var (i, said) in world.Lines.Of(Guide, moment).Index())
            {
                // The copy changes only motion and face of a greeting; voice and text stay the
                // guide's own. Ids are the condition and the line's index: the third tap is 22.
                var (id, line) = (condition * 10 + i, moment == "greeting" ? said with { Motion = show, Face = smile } : said);
                world.Directions.Add(
                    new DExchange(id, condition, line.Cue, $"{world.Texts.Add(StringCategory.ExchangeCharaText, id, line.Text)}", line.Face, line.Motion));
                // Each may be said as the screen opens, when nobody has touched hers yet.
                if (condition == 1 || condition == 2 && i == 2)
                    world.Directions.Add(
                        new DTorixTop(id, condition, line.Cue, $"{world.Texts.Add(StringCategory.TorixTopCharaText, id, line.Text)}", line.Face, line.Motion));
            }
        foreach (var (i, moment) in ((string[])["greeting", "evening", "success", "success"]).Index())
        {
            // The remainder gives greeting 0, evening 1, success 2 and then success 0, so the two
            // rows for success say different things.
            var line = world.Lines.Of(Guide, moment)[i % 3];
            world.Directions.Add(new DBeginnersMission(i + 1, i + 1, line.Cue, line.Face, moment == "greeting" ? show : line.Motion));
        }
    }
}
