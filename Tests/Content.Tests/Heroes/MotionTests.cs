/*
 * Checks that the motions made from the sheets have the clip names and cues that are listed here,
 * and that a sheet lacking them stops the build. Some tests take the clips straight from Motions
 * through the Clips helper. Others run ModelMaker over a whole root folder, either the checkout or
 * a temporary copy with one text spoilt. The last one compares the finished rig with the text
 * files that lie beside it.
 */
using System.Text;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Animation;
using Pelso.Engine.Assets;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.Content.Tests.Heroes;

/// <summary>The staging of battles waits for these names and cues; without them it stands still.</summary>
public sealed class MotionTests
{
    /// <summary>
    /// Names without their prefix: the test puts 01_Btlmtn_ before these and 02_Resmtn_ before the
    /// research ones, then asks for each again with _Invert at the end.
    /// </summary>
    static readonly string[] _battle =
    [
        "001_Idol", "002_Dash", "003_Win", "005_AttackSp", "006_Attack", "007_Damage_In", "007_Damage_Out", "008_BackStep", "009_Pose_In", "009_Pose_Loop",
        "010_FrontStep", "011_ResultWin_In", "011_ResultWin_Loop", "012_ResultLose_In", "012_ResultLose_Loop",
    ];

    static readonly string[] _research = ["001_Idol", "003_Joy", "004_Anger", "005_Sad", "006_Fun", "007_Fail"];

    static readonly LookBook _book = new(Checkout.Find());

    [Fact]
    public void Small_figures_know_every_motion_in_both_directions()
    {
        var names = Clips(1).Select(c => c.Name).ToHashSet();
        Assert.All([.. _battle.Select(n => "01_Btlmtn_" + n), .. _research.Select(n => "02_Resmtn_" + n)], name =>
        {
            Assert.Contains(name, names);
            Assert.Contains(name + "_Invert", names);
        });
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(6, 2, 2)]
    [InlineData(9, 1, 2)]
    [InlineData(15, 1, 2)]
    [InlineData(17, 1, 1)]
    public void A_special_attack_zooms_as_often_as_its_hero_has_steps_and_explodes_once(int hero, int zoomsIn, int zoomsOut)
    {
        // Single also demands that the hero has exactly one clip of this name. The cues keep the
        // order of the clip, which the last check relies on.
        var cues = Clips(hero).Single(c => c.Name == "01_Btlmtn_005_AttackSp").Cues.Select(c => c.Name).ToList();

        Assert.Equal((zoomsIn, zoomsOut), (cues.Count("camera/Zoom_In".Equals), cues.Count("camera/Zoom_Out".Equals)));
        Assert.Single(cues, "effect/Btleff_Exp");
        Assert.Contains("effect/Btleff_Hit_01", cues);
        Assert.Contains($"se/Sound03_{hero:D4}_0001_0004", cues);
        Assert.True(cues.IndexOf("motion/Damage_In") < cues.IndexOf("motion/Damage_Out"));
    }

    /// <summary>
    /// An empty replacement takes the name out of the sheet altogether. The messages differ by what
    /// is broken: an unknown cue, a missing one, a wrong count for one hero or a missing id.
    /// </summary>
    [Theory]
    [InlineData("01_Btlmtn_008_BackStep", "01_Btlmtn_008_StepBack", "no motion 01_Btlmtn_008_BackStep")]
    [InlineData("effect/Btleff_Exp", "effect/Btleff_Boom", "nobody knows the cue 'effect/Btleff_Boom'")]
    [InlineData("effect/Btleff_Hit_01", "", "006_Attack needs effect/Btleff_Hit_01")]
    [InlineData("motion/Damage_Out", "", "motion/Damage_Out after it")]
    [InlineData("\t6 9 15", "\t6 9", "camera/Zoom_Out twice (for 15)")]
    [InlineData("t_e003\t3", "t_e003\t", "no transformation has the id 3")]
    public void A_sheet_without_what_the_screens_wait_for_fails_the_build(string right, string wrong, string message)
    {
        // Every table below World is copied under its old relative path, because ModelMaker is
        // given the temporary folder as its root.
        using var folder = new TemporaryFolder();
        foreach (var sheet in Directory.GetFiles(Path.Combine(Checkout.Find(), "World"), "*.tsv", SearchOption.AllDirectories))
            folder.Write(Path.GetRelativePath(Checkout.Find(), sheet), File.ReadAllText(sheet));
        var motions = Path.Combine(folder.Path, "World/looks/motions.tsv");
        File.WriteAllText(motions, File.ReadAllText(motions).Replace(right, wrong, StringComparison.Ordinal));

        // Nobody enumerates the result, so the sheets have to be checked within the call of
        // Products itself. A check put off until the first product is asked for would not be seen
        // here.
        Assert.Contains(message, Assert.Throws<ContentException>(() => new ModelMaker().Products(folder.Path)).Message);
    }

    [Fact]
    public void Every_clip_that_the_files_beside_a_model_name_is_in_its_rig()
    {
        var model = PelsoPathGetter.GetCostumeLive2DLoadPath(1, 1);
        var files = new ModelMaker().Products(Checkout.Find()).ToDictionary(p => p.Path);
        // The rig is made and read back from its bytes, so the clips are looked for in what is
        // really written.
        var rig = RigFile.Read(files[model + "Rig.asset"].Make());
        // A row may leave begin or end empty; such cells name no clip and are passed over.
        var listed = TextTable.Parse("clips", Text(model + "Asset.asset")).Rows.SelectMany(row => new[] { row["begin"], row["end"] })
            .Where(name => name.Length > 0);
        // Four ids with a forward and a backward animation each give eight clips to compare.
        var led = Enumerable.Range(1, 4)
            .SelectMany(id => new[] { PelsoPathGetter.GetQuarvelEffectLive2DAnimationForward(id), PelsoPathGetter.GetQuarvelEffectLive2DAnimationBackward(id) })
            .Select(file => ClipReader.Read(file, Text(model[..model.LastIndexOf('/')] + file)));

        Assert.All(listed, name => Assert.NotNull(rig.FindClip(name)));
        // The name of the led clip is what follows the prefix in the first track's property:
        // Figure.clip.abc leads abc. If the rig lacks it, the length is null and the comparison
        // fails.
        Assert.All(led, clip => Assert.Equal(clip.Length, rig.FindClip(clip.Tracks[0].Property["Figure.clip.".Length..])?.Length));

        string Text(string path) => Encoding.UTF8.GetString(files[path].Make());
    }

    static IEnumerable<RigClip> Clips(int hero)
    {
        // Names and cues can be read without a painted figure, so the puppet is given nothing here
        // but the Mirror parameter.
        var puppet = new Puppet(1);
        puppet.Parameter("Mirror", -1, 1, 1);
        return new Motions(_book, hero).Small(puppet);
    }
}
