using Pelso.ContentBuild;
using Pelso.ContentBuild.Heroes;

var commands = new Dictionary<string, (string Words, Action<string[]> Run)>
{
    ["look heroes"] = ("OUT.png [WORD]", words => ContactSheet.Save(new HeroMaker(), words[0], words.ElementAtOrDefault(1))),
};

if (args.Length > 2 && commands.TryGetValue($"{args[0]} {args[1]}", out var command)) command.Run(args[2..]);
else Console.Error.WriteLine("Usage:\n" + string.Join('\n', commands.Select(c => $"  {c.Key} {c.Value.Words}")));
