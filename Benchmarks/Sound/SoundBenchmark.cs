using System.Diagnostics;
using System.Runtime.InteropServices;
using Concentus;
using Pelso.ContentBuild;
using Pelso.Engine.Sound;

namespace Pelso.Benchmarks;

/// <summary>What music costs, and whether it ever breaks off while the game loads. Both play what was packed last.</summary>
static class SoundBenchmark
{
    const int Second = SoundBank.Rate * 2;

    static readonly string _content = Path.Combine(Checkout.Find(), "artifacts", "content");

    public static void Run()
    {
        Decode();
        var folder = Directory.CreateTempSubdirectory("pelso-").FullName;
        try
        {
            Listen(Record(folder));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static void Decode()
    {
        var path = Path.Combine(_content, "builtin", "BGM", "Sound02_0101");
        using var sheet = SoundSheet.Open("title", path + ".acb", path + ".awb");
        var (cue, waves, samples) = (sheet.Bank.Cues[0], File.ReadAllBytes(path + ".awb"), new float[Second]);
        var mixer = new Mixer();
        mixer.Play(sheet, cue, new(1));
        // as the game does, without the system's library
        OpusCodecFactory.AttemptToUseNativeLibrary = false;
        var decoder = OpusCodecFactory.CreateDecoder(SoundBank.Rate, 2);
        var packet = 0;
        var spent = Figure.Print("a second of music decoded and mixed", () => mixer.Mix(samples), "decoded alone", () =>
        {
            for (var i = 0; i < SoundBank.Rate / SoundBank.PacketLength; i++)
                decoder.Decode(waves.AsSpan(packet++ % cue.Packets * cue.PacketSize, cue.PacketSize), samples, SoundBank.PacketLength, false);
        });
        Console.WriteLine($"that is {spent / 1000:0.0%} of one core; wanted: under 2%");
    }

    /// <summary>The game plays itself from the splash through its whole download, and a file takes the place of the loudspeakers.</summary>
    static float[] Record(string folder)
    {
        var file = Path.Combine(folder, "heard.raw");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Playtest.dll"), "--tour", "Download", "--window"])
        {
            Environment = { ["SDL_AUDIO_DRIVER"] = "disk", ["SDL_AUDIO_DISK_OUTPUT_FILE"] = file, ["SDL_AUDIO_FORMAT"] = "F32" },
        };
        using var run = Process.Start(start)!;
        run.WaitForExit();
        if (run.ExitCode != 0) throw new InvalidOperationException("the game has not come through its tour");
        return MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(file)).ToArray();
    }

    /// <summary>What is stopped fades out first, so a leap into utter silence is a device that found nothing to play.</summary>
    static void Listen(float[] heard)
    {
        const int shortest = Second / 2000;
        var (gaps, lost, silent) = (0, 0, 0);
        for (int from = 0, length; from < heard.Length; from += length + 1)
        {
            length = heard.AsSpan(from).IndexOfAnyExcept(0);
            if (length < 0) length = heard.Length - from;
            silent += length;
            if (length < shortest || from < 8 || from + length == heard.Length || heard[(from - 8)..from].Max(Math.Abs) < .004) continue;
            gaps++;
            lost += length;
        }
        if (silent == heard.Length) throw new InvalidOperationException("nothing was heard");
        Console.WriteLine($"{(heard.Length - silent) / Second} s of sound in {heard.Length / Second} s, peak {20 * Math.Log10(heard.Max(Math.Abs)):0.0} dB: "
            + $"{gaps} gaps, {lost * 1000L / Second} ms together; wanted: none");
    }
}
