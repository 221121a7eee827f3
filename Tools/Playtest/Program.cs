/*
 * Turns the command line into samples shown, roads toured or wanderings sent, and ends with an
 * exit code. The options are first taken out of one shared list of words, so that the switch
 * matches only what is left. The work then goes as named jobs to Crowd.Run, whose result is the
 * exit code; a sample in an open window is shown directly. An unknown player or a malformed number
 * prints its message and gives 1, words that fit no command print the usage and give 2.
 */
using System.Globalization;
using Pelso.Playtest;
using Pelso.Playtest.Roads;
using Pelso.Playtest.Samples;
using Pelso.Playtest.Wandering;

const string Usage = """
    look SAMPLES [OUT.png] [--player KIND] [--frames N]    without a picture's name it stays open in a window
    play --tour [ROADS] [--window | --sound]               pictures, and what would be heard, go to artifacts/tour/
    play --wander SAMPLES SEED [--player KIND] [--seconds N]    the sample New is a new installation

    Several names have commas between them, and * stands for any letters; their pictures come on one sheet.
    --frames shows the motion in N pictures, --every S seconds apart. --workers N limits how many play side by side.
    """;

var words = args.ToList();
var (isWindowed, isRecorded) = (words.Remove("--window"), words.Remove("--sound"));
try
{
    FirstPlayer? player = Option("--player") is { } kind
        ? Pelso.Server.ServerOptions.PlayerNamed(kind) ?? throw new PlayFailure($"there is no player '{kind}'")
        : null;
    var (frames, every) = (Number("--frames", 0), Number("--every", .2));
    var (seconds, workers) = (Number("--seconds", 60), (int)Number("--workers", Environment.ProcessorCount));
    Setup SetupOf(Sample sample) => sample.Setup with { Player = player ?? sample.Setup.Player };

    switch (words)
    {
        case ["--look", var name]:
            var only = Samples(name)[0];
            // This wait never ends by itself, which keeps the sample open.
            using (var game = new PlayedGame(SetupOf(only) with { IsWindowed = true })) only.Show(game, static _ => Frames.Until(static () => false));
            return 0;
        case ["--look", var names, var file]:
            List<SKImage> pictures = [];
            // One worker, because the jobs add to the same plain list. The sheet is saved whatever
            // the code, if there is any picture.
            var code = Crowd.Run([.. Samples(names).Select(sample => (sample.Name, (Action)(() => Draw(sample, pictures))))], 1);
            if (pictures.Count > 0) Pictures.SaveSheet(pictures, file);
            return code;
        case ["--tour", .. var names] when names.Count < 2:
            var roads = Catalogue.Named<Road>(names.FirstOrDefault() ?? "*", static road => road.Name);
            return Crowd.Run([.. roads.Select(road => (road.Name, (Action)(() => road.Tour(isWindowed, isRecorded))))], isWindowed ? 1 : workers);
        case ["--wander", "New", var seed]:
            return Crowd.Run([("New", () => Wanderer.Send(null, Setup.Fresh, int.Parse(seed), seconds))], 1);
        case ["--wander", var names, var seed]:
            return Crowd.Run([.. Samples(names).Select(s => (s.Name, (Action)(() => Wanderer.Send(s, SetupOf(s), int.Parse(seed), seconds))))], workers);
    }

    void Draw(Sample sample, List<SKImage> pictures)
    {
        // Walk.Picture disposes its capture as soon as the album returns, so the list holds what
        // Pictures.Keep gives back.
        using var game = new PlayedGame(SetupOf(sample)) { Album = (_, picture) => pictures.Add(Pictures.Keep(picture)) };
        sample.Show(game, frames == 0 ? null : async walk =>
        {
            // With 3 frames and .2 the pictures come about 0, .2 and .4 s in, and a last wait
            // follows the third.
            for (var i = 0; i < frames; i++, await walk.Wait(every)) walk.Picture(sample.Name);
        });
    }
}
catch (Exception fault) when (fault is PlayFailure or FormatException or ArgumentException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
Console.Error.WriteLine(Usage);
return 2;

static List<Sample> Samples(string names) => Catalogue.Named<Sample>(names, static sample => sample.Name);

// Invariant, so that ".2" reads the same under any machine's culture.
double Number(string name, double otherwise) => Option(name) is { } value ? double.Parse(value, CultureInfo.InvariantCulture) : otherwise;

string? Option(string name)
{
    // Removes the name together with its value: "--look A a.png --frames 4" leaves three words for
    // the switch. Null if the name is missing or last.
    var at = words.IndexOf(name);
    if (at < 0 || at == words.Count - 1) return null;
    var value = words[at + 1];
    words.RemoveRange(at, 2);
    return value;
}
