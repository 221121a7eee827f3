/*
 * Turns each row of the cards sheet into a card, its two stones, an album picture, two
 * transformations and a greeting. Heroes and their lines must be in the world before Compile runs.
 * The card's id runs through all of this: texts and album use it as it is, while stones and
 * transformations use it times ten plus the ending.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The cards and the stones that are made from them.</summary>
static class Cards
{
    // First and second colour, then the other two.
    static readonly Dictionary<CCardRarity, (int First, int Second, int Others)> _values = new()
    {
        [CCardRarity.R] = (80, 65, 40),
        [CCardRarity.SR] = (100, 85, 50),
        [CCardRarity.SSR] = (125, 105, 60),
    };

    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["cards"])
        {
            var (id, hero, variation) = (row.Int("id"), (int)world.Known<MChara>(row.Int("hero"), row), row.Int("variation"));
            // The rarity stands with the picture and not in the row of the card, so a card without
            // a picture can't be made.
            var look = world.Sheets["looks/cards"].FirstOrDefault(l => l.Int("hero") == hero && l.Int("variation") == variation)
                ?? throw row.Wrong($"looks/cards.tsv has no picture {variation} of hero {hero}");
            // Case is ignored, so "sr" is read as SR.
            if (!Enum.TryParse<CCardRarity>(look["rarity"], true, out var rarity)) throw look.Wrong($"'{look["rarity"]}' is no rarity");
            var colours = row.Colours("colours", 2);
            var values = _values[rarity];
            // An SR card in red and green gets 100 red, 85 green and 50 each of blue and yellow.
            int Value(CAttributeType colour) => (int)colour == colours[0] ? values.First : (int)colour == colours[1] ? values.Second : values.Others;
            var effects = SupportEffects.Of(world, hero, variation);
            // The row can replace only the second of the four effects; otherwise the one from
            // SupportEffects stays.
            effects[1] = row.Int("effect", effects[1]);
            world.Masters.Add(new MCard
            {
                CardId = id,
                NameStringId = world.Texts.Add(StringCategory.CardName, id, row["name"]),
                CharaId = hero,
                CardRarity = (int)rarity,
                Attribute1 = colours[0],
                Attribute2 = colours[1],
                Red = Value(CAttributeType.Red),
                Blue = Value(CAttributeType.Blue),
                Yellow = Value(CAttributeType.Yellow),
                Green = Value(CAttributeType.Green),
                SupportEffectId1 = effects[0],
                SupportEffectId2 = effects[1],
                SupportEffectId3 = effects[2],
                SupportEffectId4 = effects[3],
                CardImgVariationId = variation,
                Live2DVariationId = 1,
                SDVariationId = 1,
                SortNo = id,
            });
            // The first ending belongs to the hero of the card, the second to the hero in
            // "second", or to the same one again if none is named.
            long[] faces = [hero, world.Known<MChara>(row.Int("second", hero), row)];
            for (var ending = 1; ending <= 2; ending++)
                world.Masters.Add(new MChaostone { ChaostoneId = id * 10 + ending, CardId = id, CharaId = faces[ending - 1], EdEpType = ending });
            AddPicture(world, row, id, hero, variation);
            AddTransformation(world, id, hero, rarity, colours);
            // The remainder spreads the cards of a hero over the greetings: with three of them,
            // variation 4 takes the second. There must be at least one, since a remainder by zero
            // throws.
            var greeting = world.Lines.Of(hero, "greeting");
            var line = greeting[variation % greeting.Count];
            world.Directions.Add(new DGashaVoice(id, id, world.Texts.Add(StringCategory.GashaGetCharaText, id, line.Text), line.Cue));
        }
    }

    /// <summary>The album keeps the whole picture, with the sentence that knows more than the picture.</summary>
    static void AddPicture(World world, TextRow row, int id, int hero, int variation)
    {
        // Hero 7 in variation 2 gives Card/0007/0007_0002/Card02_0007_0002 for kind 02.
        string Picture(string kind) => $"Application/Resource/Card/{hero:0000}/{hero:0000}_{variation:0000}/Card{kind}_{hero:0000}_{variation:0000}";
        // The entry takes the card's own id, so card ids must keep clear of those that AlbumIds
        // gives. Kind 02 serves as thumbnail, 06 as the picture itself.
        Album.Add(world, id, CAlbumCategory.AnotherStill, $"{row["name"]}\n{row["text"]}", Picture("02"), Picture("06"));
    }

    static void AddTransformation(World world, int id, int hero, CCardRarity rarity, int[] colours)
    {
        // One text for each card, shared by both endings.
        var picksUp = world.Texts.Add(StringCategory.QuarvelDirectionOpeningLinesText, id,
            world.Sheets["characters"].First(r => r.Int("id") == hero)["picksUp"]);
        // The rarest cards have spoken their line by then; the others say it as they transform.
        var call = rarity == CCardRarity.SSR ? "0003_0002" : "0002_0001";
        // The endings differ only in id, number and colour: the first takes the card's first
        // colour, the second its second, also in the name that starts with t_e.
        for (var ending = 1; ending <= 2; ending++)
            world.Directions.Add(new DQuarvel(id * 10 + ending, id, ending, hero, 1, 0, "", "", "", "", "", "", true, true, 1, colours[ending - 1],
                $"Voice01_{hero:0000}_0003_0001", picksUp, $"Voice01_{hero:0000}_{call}", $"t_e{colours[ending - 1]:000}"));
    }
}
