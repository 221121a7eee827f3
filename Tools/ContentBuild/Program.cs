/*
 * Turns the command line into one action of the content build: the first word picks an entry of
 * the table, and the rest go to it as its arguments. Without arguments it packs. The process
 * returns 0 when the command ran through, 1 when it ended in an error about texts, content or
 * files, whose message is printed, and 2 when the command is unknown or has too few words.
 */
using Pelso.ContentBuild;
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Measuring;
using Pelso.ContentBuild.Enemies;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Packing;
using Pelso.Engine.Assets;

var commands = new Dictionary<string, (string Words, Action<string[]> Run)>
{
    ["pack"] = ("", _ => ContentPack.Build(Checkout.Find())),
    ["look"] = ("MAKER OUT.png [WORD]", words => ContactSheet.Save(ContentSources.FindMaker(words[0]), words[1], words.ElementAtOrDefault(2))),
    ["motions"] = ("OUT.png RIG [MOTION]", words => MotionSheet.Save(Figures(Checkout.Find()), words[0], words[1], words.ElementAtOrDefault(2) ?? "")),
    ["cast"] = ("OUT.png [MOTIONS] [HEROES] [COSTUME]", words => CastSheet.Save(Checkout.Find(), words[0], words.ElementAtOrDefault(1) ?? "idle",
        words.ElementAtOrDefault(2), int.Parse(words.ElementAtOrDefault(3) ?? "1"))),
    ["hands"] = ("OUT.png [HERO]", words => HandSheet.Save(Checkout.Find(), words[0], int.Parse(words.ElementAtOrDefault(1) ?? "1"))),
    ["heads"] = ("OUT.png [FACE] [TURN/NOD] [HEROES] [SIZE]", words => HeadSheet.Save(Checkout.Find(), words[0], words.ElementAtOrDefault(1) ?? "idle",
        words.ElementAtOrDefault(2), words.ElementAtOrDefault(3), int.Parse(words.ElementAtOrDefault(4) ?? "400"))),
    ["listen"] = ("FOLDER [WORD]", words => new SoundCheck(new SoundTexts(Checkout.Find()), words[0]).Listen(words.ElementAtOrDefault(1) ?? "")),
};

string[] line = args.Length == 0 ? ["pack"] : args;
var words = line[1..];
if (!commands.TryGetValue(line[0], out var command) || words.Length < command.Words.Split(' ').Count(w => w.Length > 0 && w[0] != '['))
{
    Console.Error.WriteLine("Usage:\n" + string.Join('\n', commands.Select(c => $"  {c.Key} {c.Value.Words}")));
    return 2;
}
try
{
    command.Run(words);
    return 0;
}
catch (Exception e) when (e is TextFileException or ContentException or IOException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

static IEnumerable<Product> Figures(string root) => [.. new ModelMaker().Products(root), .. new EnemyModelMaker().Products(root)];
