using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Composing.Speech;

namespace Pelso.ContentBuild.Composing;

/// <summary>Makes the cue sheets: a table of sounds and the sounds themselves for each.</summary>
public sealed class Composer : IMaker
{
    const string Folder = "Application/Resource/CRI/";

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Composing", "Engine/Sound/Banks"];

    public IEnumerable<Product> Products(string root)
    {
        var texts = new SoundTexts(root);
        var studio = new Lazy<Studio>(() => new Studio(texts));

        foreach (var sheet in texts.Music().GroupBy(music => music.Cue[..music.Cue.LastIndexOf('_')]))
            foreach (var product in Sheet($"BGM/{sheet.Key}", texts.ReadMusic(),
                () => Task.WhenAll(sheet.Select(Record)).GetAwaiter().GetResult())) yield return product with { BeginsFirst = true };

        foreach (var sheet in texts.EffectSheets())
            foreach (var product in Sheet($"SE/{sheet.Name}", texts.Read("instruments.txt", "heroes.txt", "Effects"),
                () => [.. sheet.Cues.Select(cue => (cue.Cue, Press.Code(studio.Value.Effect(cue.Effect))))])) yield return product;

        var voices = texts.Read("voices.txt");
        foreach (var sheet in new VoiceLines(root).Read().GroupBy(line => line.Sheet))
            foreach (var product in Sheet($"Voice/{sheet.Key}", voices + string.Join('\n', sheet),
                () => [.. sheet.Select(line => (line.Cue, studio.Value.Say(line)))])) yield return product;

        // Each on a thread of its own: those of the pool are busy with other files, and whoever waited for them would add to it.
        Task<(string, Pressing)> Record((string Cue, string Score) music) =>
            Task.Factory.StartNew(() => (music.Cue, studio.Value.Piece(music.Score)), TaskCreationOptions.LongRunning);
    }

    static IEnumerable<Product> Sheet(string name, string inputs, Func<(string, Pressing)[]> record)
    {
        // Both files come out of one recording session.
        var pressed = new Lazy<(byte[] Table, byte[] Waves)>(() => Press.Bind(record()));
        yield return new Product($"{Folder}{name}.acb.bytes", inputs, () => pressed.Value.Table) { Batch = name };
        yield return new Product($"{Folder}{name}.awb.bytes", inputs, () => pressed.Value.Waves) { Batch = name };
    }
}
