using Pelso.ContentBuild;
using Pelso.ContentBuild.Atlases;
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Measuring;
using Pelso.ContentBuild.Enemies;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs;
using Pelso.ContentBuild.StoryArt;
using Pelso.Engine.Assets;

var commands = new Dictionary<string, (string Words, Action<string[]> Run)>
{
    ["pack"] = ("", _ => ContentPack.Build(Checkout.Find())),
    ["look atlases"] = ("OUT.png [WORD]", words => ContactSheet.Save(new AtlasMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look cards"] = ("OUT.png [WORD]", words => ContactSheet.Save(new CardMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look enemies"] = ("OUT.png [WORD]", words => ContactSheet.Save(new EnemyIconMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look loading"] = ("OUT.png [WORD]", words => ContactSheet.Save(new LoadingAtlasMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look heroes"] = ("OUT.png [WORD]", words => ContactSheet.Save(new HeroMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look motions"] = ("OUT.png RIG", words => MotionSheet.Save(Checkout.Find(), words[0], words[1])),
    ["look scenery"] = ("OUT.png [WORD]", words => ContactSheet.Save(new SceneryMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look posters"] = ("OUT.png [WORD]", words => ContactSheet.Save(new PosterMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look signs"] = ("OUT.png [WORD]", words => ContactSheet.Save(new SignMaker(), words[0], words.ElementAtOrDefault(1))),
    ["look stories"] = ("OUT.png [WORD]", words => ContactSheet.Save(new StoryArtMaker(), words[0], words.ElementAtOrDefault(1))),
    ["listen"] = ("FOLDER [WORD]", words => new SoundCheck(new SoundTexts(Checkout.Find()), words[0]).Listen(words.ElementAtOrDefault(1) ?? "")),
};

var line = args.Length == 0 ? ["pack"] : args;
var name = commands.Keys.FirstOrDefault(c => string.Join(' ', line).StartsWith(c, StringComparison.Ordinal));
var words = line[(name?.Split(' ').Length ?? 0)..];
if (name == null || words.Length < commands[name].Words.Split(' ').Count(w => w.Length > 0 && w[0] != '['))
{
    Console.Error.WriteLine("Usage:\n" + string.Join('\n', commands.Select(c => $"  {c.Key} {c.Value.Words}")));
    return 2;
}
try
{
    commands[name].Run(words);
    return 0;
}
catch (Exception e) when (e is TextFileException or ContentException or IOException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
