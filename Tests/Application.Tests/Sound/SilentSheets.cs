using Pelso.Engine.Sound;

namespace Pelso.Application.Tests.Sound;

/// <summary>Cue sheets of sounds that only last, in a folder that goes with them.</summary>
sealed class SilentSheets : IDisposable
{
    public string Folder { get; } = Directory.CreateTempSubdirectory("sheets").FullName;

    /// <summary>Width and opening of the mouth while a cue is spoken.</summary>
    public byte[] Mouth { get; init; } = [];

    /// <param name="cues">names, each with its seconds, or less than 0 for a loop</param>
    public SilentSheets Add(string sheet, params (string Name, double Seconds)[] cues)
    {
        var path = Path.Combine(Folder, sheet);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var table = File.Create(path + ".acb");
        new SoundBank(cues.Select(cue => new Cue(cue.Name, 1, 0, 1, 0, (int)(Math.Abs(cue.Seconds) * SoundBank.Rate), cue.Seconds < 0 ? 0 : -1, Mouth)))
            .Write(table);
        File.WriteAllBytes(path + ".awb", [0]);
        SoundSheets.Folder = Folder;
        return this;
    }

    public void Dispose()
    {
        SoundSheets.Clear();
        Directory.Delete(Folder, true);
    }
}
