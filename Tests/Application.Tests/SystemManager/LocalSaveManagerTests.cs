/*
 * Checks that local saves survive restarts, damage, power cuts, full disks and a killed process.
 * The save lives in three copies, listed in `_copies` in the order in which they are written, and
 * each test works in a temporary folder of its own. `Start` plays the restart: it drops the
 * manager with its values in memory and makes one that reads the files again, so checks after it
 * speak of the disk. `Write` builds a copy directly, and EndlessSaver provides a separate process
 * that can really be killed.
 */
using Pelso.SystemManager.Data;

namespace Pelso.Application.Tests.SystemManager;

public sealed class LocalSaveManagerTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-").FullName;
    readonly string[] _copies;

    public LocalSaveManagerTests()
    {
        PelsoFileSystemUtility.UseDataFolder(_folder);
        // The tests pick copies by index and rely on this order.
        _copies = [.. new[] { "clashdump", "errordump", "warningdump" }.Select(name => $"{PelsoFileSystemUtility.SecretPath}/SystemDump/{name}.dump")];
    }

    public void Dispose()
    {
        // The manager goes first, so that the folder is not removed under it.
        LocalSaveManager.DeleteManager(CancellationToken.None);
        Directory.Delete(_folder, recursive: true);
    }

    static void Start()
    {
        LocalSaveManager.DeleteManager(CancellationToken.None);
        LocalSaveManager.CreateManager().Initialize();
    }

    static void Write(string copy, int value, uint saves)
    {
        var data = new LocalSaveData();
        data.SetInt("value", value);
        // Each `OnSave` raises the count by which the newest copy is found.
        for (var i = 0; i < saves; i++) data.OnSave();
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.WriteAllBytes(copy, data.GetMemory());
    }

    [Fact]
    public void First_start_writes_three_empty_images()
    {
        Start();
        foreach (var copy in _copies)
        {
            var image = File.ReadAllBytes(copy);
            Assert.Equal("Pelso\x20\0"u8, image.AsSpan(0, 7));
            // The slice runs to the end, so this also fixes the length of an empty image at 49
            // bytes.
            Assert.Equal(new byte[] { 1, 0, 0, 0, 0, 0, 0, 0, 0, 0 }, image[39..]);
        }
    }

    [Fact]
    public void Values_of_every_kind_come_back_and_lie_mixed_in_the_image()
    {
        Start();
        LocalSaveManager.SetInt("abc", 1);
        LocalSaveManager.SetFloat("abc", -.5f);
        LocalSaveManager.SetString("abc", "四千百十二");
        LocalSaveManager.Save();
        // Looks at the raw bytes, because values read through the manager come back plain and
        // could not show the mixing.
        Assert.Equal(new byte[] { 1, 0, 3, 0x9C, 0x9D, 0x9E, 0xFF, 0xFF, 0xFF, 0xFE }, File.ReadAllBytes(_copies[0])[43..53]);
        Start();
        // One key holds an int, a float and a string side by side, so the kinds must not overwrite
        // each other.
        Assert.Equal((1, -.5f, "四千百十二"), (LocalSaveManager.GetInt("abc", 0), LocalSaveManager.GetFloat("abc", 0), LocalSaveManager.GetString("abc", null)));
    }

    /// <summary>
    /// The first three numbers are the save counts of the copies, with 0 for a damaged one; the
    /// last is the number of the copy that must win. In the first row two copies have 9 and the
    /// earlier, 2, wins. With all three damaged the default of -1 comes back.
    /// </summary>
    [Theory]
    [InlineData(7, 9, 9, 2)]
    [InlineData(9, 8, 7, 1)]
    [InlineData(0, 5, 4, 2)]
    [InlineData(0, 0, 1, 3)]
    [InlineData(0, 0, 0, -1)]
    public void Newest_whole_copy_counts(int alpha, int bravo, int charie, int expected)
    {
        foreach (var (copy, saves, value) in _copies.Zip([alpha, bravo, charie], [1, 2, 3]))
        {
            // Written with at least 20 saves first, so a damaged copy claims to be newer than the
            // whole ones, which have 9 at most. Choosing by count without checking wholeness would
            // fail here.
            Write(copy, value, (uint)Math.Max(saves, 20));
            if (saves > 0) Write(copy, value, (uint)saves);
            else Damage(copy);
        }
        Start();
        Assert.Equal(expected, LocalSaveManager.GetInt("value", -1));

        static void Damage(string copy)
        {
            var image = File.ReadAllBytes(copy);
            image[^1] ^= 1;
            File.WriteAllBytes(copy, image);
        }
    }

    [Fact]
    public async Task Save_beside_the_frames_never_covers_a_later_one()
    {
        Start();
        for (var value = 1; value <= 50; value++)
        {
            LocalSaveManager.SetInt("value", -value);
            // Sends the negative value on its way while the positive one is saved right after; if
            // the slower write landed last, the negative one would be on disk.
            LocalSaveManager.SaveBeside();
            LocalSaveManager.SetInt("value", value);
            LocalSaveManager.Save();
        }
        while (!Work.IsIdle) await Task.Yield();
        // Only once no work is left is the content of the files final.
        Start();
        Assert.Equal(50, LocalSaveManager.GetInt("value", 0));
    }

    [Fact]
    public void Save_ends_only_when_what_was_on_its_way_beside_the_frames_is_stored()
    {
        Start();
        for (var value = 1; value <= 50; value++)
        {
            LocalSaveManager.SetInt("value", value);
            LocalSaveManager.SaveBeside();
            // Nothing has changed since `SaveBeside`, so this call has nothing new of its own to
            // store, yet it must not return before the other write is done.
            LocalSaveManager.Save();
            Start();
            Assert.Equal(value, LocalSaveManager.GetInt("value", 0));
        }
    }

    [Fact]
    public void Power_cut_anywhere_in_a_save_leaves_the_values_before_or_after_it()
    {
        // The fixed seed makes every run cut at the same places.
        var random = new Random(4112);
        var last = 0;
        Start();
        for (var save = 1; save <= 200; save++)
        {
            var before = _copies.Select(File.ReadAllBytes).ToArray();
            LocalSaveManager.SetInt("save", save);
            // The length of the text equals the number, so a mixture of two saves would show.
            LocalSaveManager.SetString("text", new string('石', save));
            LocalSaveManager.Save();
            // No helper file may stay beside the copies after a save.
            Assert.Empty(Directory.GetFiles(Path.GetDirectoryName(_copies[0])!).Except(_copies));

            // The copies are written one after the other: those from here on never were, this one only in part.
            var reached = random.Next(_copies.Length);
            var image = File.ReadAllBytes(_copies[reached]);
            // With `reached` at 1, copy 0 is new, copy 1 cut and copy 2 old, so the new save must
            // be found. At 0 only old copies are whole and the one before counts.
            for (var i = reached; i < _copies.Length; i++) File.WriteAllBytes(_copies[i], before[i]);
            // `Next` stays below the length, so at least one byte is missing.
            File.WriteAllBytes(_copies[reached], image[..random.Next(image.Length)]);

            Start();
            var found = LocalSaveManager.GetInt("save", 0);
            Assert.Contains(found, new[] { last, save });
            last = found;
            Assert.Equal(found, LocalSaveManager.GetString("text", "")!.Length);
            LocalSaveManager.SetInt("again", save);
            // A complete save makes the three copies whole again before the next round cuts one.
            LocalSaveManager.Save();
        }
    }

    [Fact]
    public async Task Process_killed_at_random_moments_loses_no_save_that_it_had_finished()
    {
        const int kills = 25, savesBetween = 8;
        var random = new Random(4112);
        for (var kill = 0; kill < kills; kill++)
        {
            var finished = await EndlessSaver.Kill(_folder, savesBetween, random.NextDouble());
            Start();
            var found = LocalSaveManager.GetInt(EndlessSaver.Count, 0);
            // One more than was told is allowed, since the process can die after storing a save
            // but before printing its number.
            Assert.InRange(found, finished, finished + 1);
            Assert.Equal(EndlessSaver.TextOf(found), LocalSaveManager.GetString(EndlessSaver.Text, null));
            Assert.All(_copies, copy => Assert.True(new LocalSaveData().SetMemory(File.ReadAllBytes(copy))));
        }
        // The count goes on from kill to kill in the same folder, so it reaches at least 25 times
        // 8, which is 200.
        Assert.True(LocalSaveManager.GetInt(EndlessSaver.Count, 0) >= kills * savesBetween);
    }

    /// <summary>
    /// If copy 0 cannot be written, the restart finds the old value 1; from copy 1 on, copy 0
    /// already holds the 2.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    [InlineData(2, 2)]
    public void Full_disk_leaves_every_copy_whole(int fullAt, int expected)
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "needs a device that is always full");
        Start();
        LocalSaveManager.SetInt("value", 1);
        LocalSaveManager.Save();

        // New content is first written to a `.new` file beside the copy; the link makes just that
        // step run out of room.
        File.CreateSymbolicLink(_copies[fullAt] + ".new", "/dev/full");
        LocalSaveManager.SetInt("value", 2);
        LocalSaveManager.Save();

        Assert.Equal(2, LocalSaveManager.GetInt("value", 0));
        // The link must be gone too, leaving nothing but the three copies.
        Assert.Equal(_copies.Order(), Directory.GetFiles(Path.GetDirectoryName(_copies[0])!).Order());
        Assert.All(_copies, copy => Assert.True(new LocalSaveData().SetMemory(File.ReadAllBytes(copy))));
        Start();
        Assert.Equal(expected, LocalSaveManager.GetInt("value", 0));
    }

    [Fact]
    public async Task Options_outlive_a_restart_but_not_the_deletion_of_the_player()
    {
        var options = await Options();
        (options.BgmVolume, options.SeUnMute, options.TextSpeed, options.IsRest, options.VoiceDownloadCheck) = (9, 0, 3, 0, 2);
        // Resets the message options only: text speed and `IsRest` return to their defaults, while
        // the volume, the mute and the voice choice keep what was set.
        options.DefaultMessage();
        OptionSettingManager.Save();
        LocalSaveManager.SetString("HonorListFilter", "{}");
        LocalSaveManager.Save();

        options = await Options();
        Assert.Equal((9, 0, 0f, 1, 2), (options.BgmVolume, options.SeUnMute, options.GetTextSpeed(), options.IsRest, options.VoiceDownloadCheck));
        Assert.Equal(0, LocalSaveManager.GetInt("OptionSoundSeUnMute", -1));

        // The options fall back to their defaults, but the list filter, which is not among them,
        // stays.
        LocalSaveManager.DeleteAllData();
        Assert.Equivalent(new OptionSetting(), await Options());
        Assert.True(LocalSaveManager.ContainsString("HonorListFilter"));
        // `Dispose` takes care of LocalSaveManager alone, so the option manager is removed here.
        await OptionSettingManager.DeleteManager(default);

        static async Task<OptionSetting> Options()
        {
            // The save must be read anew before the option manager is made from it.
            Start();
            await OptionSettingManager.DeleteManager(default);
            await OptionSettingManager.CreateManager().Initialize();
            return OptionSettingManager.OptionSettingData;
        }
    }

    [Fact]
    public void Nothing_is_written_without_a_change_and_a_failed_write_is_repeated()
    {
        Start();
        LocalSaveManager.SetInt("value", 1);
        LocalSaveManager.Save();
        // Copy 2 is written last, so its time tells whether a save went all the way through.
        var written = File.GetLastWriteTimeUtc(_copies[2]);
        LocalSaveManager.SetInt("value", 1);
        LocalSaveManager.Save();
        Assert.Equal(written, File.GetLastWriteTimeUtc(_copies[2]));

        File.Delete(_copies[1]);
        // A directory that is not empty cannot be replaced by a file, so the save fails at copy 1.
        Directory.CreateDirectory(_copies[1] + "/blocked");
        LocalSaveManager.SetInt("value", 2);
        LocalSaveManager.Save();
        Directory.Delete(_copies[1], recursive: true);
        // The value is unchanged since the failed attempt, but the save must not be skipped.
        LocalSaveManager.Save();
        // With the other two gone, the value can only come from copy 1, the one that had failed.
        File.Delete(_copies[0]);
        File.Delete(_copies[2]);
        Start();
        Assert.Equal(2, LocalSaveManager.GetInt("value", 0));
    }
}
