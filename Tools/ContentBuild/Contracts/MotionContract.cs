/*
 * Holds the motions of each figure against fixed names, ids and cues, and throws a single
 * ContentException that lists all breaches; when there are none, Check just returns. Breaches
 * yields plain messages for one figure, first on its large rig and then on its small one. Check
 * runs it for each id and merges equal messages, so the texts must not mention the id themselves.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.Definitions;
using Pelso.Utility;

namespace Pelso.ContentBuild.Contracts;

/// <summary>The motions that screens call by name, and the cues that the staging of battles counts on.</summary>
static class MotionContract
{
    const string Battle = "01_Btlmtn_", Research = "02_Resmtn_", Hit = "effect/Btleff_Hit_01", Explosion = "effect/Btleff_Exp";
    const string Hurt = "motion/Damage_In", Recover = "motion/Damage_Out", ZoomIn = "camera/Zoom_In", ZoomOut = "camera/Zoom_Out";
    const int Transformations = 4;

    /// <summary>
    /// Matched exactly against the keys of the small rig's motions, as in "01_Btlmtn_001_Idol".
    /// Only missing names are reported; a motion that is not listed here passes, though its cues
    /// are still checked.
    /// </summary>
    static readonly string[] _motions =
    [
        .. new[]
        {
            "001_Idol", "002_Dash", "003_Win", "005_AttackSp", "006_Attack", "007_Damage_In", "007_Damage_Out", "008_BackStep", "009_Pose_In", "009_Pose_Loop",
            "010_FrontStep", "011_ResultWin_In", "011_ResultWin_Loop", "012_ResultLose_In", "012_ResultLose_Loop",
        }.Select(static name => Battle + name),
        .. new[] { "001_Idol", "003_Joy", "004_Anger", "005_Sad", "006_Fun", "007_Fail" }.Select(static name => Research + name),
    ];

    /// <summary>
    /// The cues allowed by their full text. Numbered ones, such as "se:12", are recognised by their
    /// form in Breaches instead.
    /// </summary>
    static readonly string[] _cues = [Hit, Explosion, "effect/Btleff_Trial", Hurt, Recover, ZoomIn, ZoomOut];

    /// <param name="figures">the ids of heroes and enemies</param>
    /// <exception cref="ContentException">with everything that is amiss</exception>
    public static void Check(LookBook book, IEnumerable<int> figures)
    {
        // If ids 1 and 2 both lack a motion, one line comes out that ends in "(for 1 2)". ToList
        // runs the lazy checks here, before anything is thrown.
        var breaches = figures.SelectMany(id => Breaches(new Motions(book, id), id), static (id, breach) => (Id: id, Breach: breach))
            .GroupBy(static one => one.Breach, static one => one.Id)
            .Select(static same => $"World/looks/motions.tsv: {same.Key} (for {string.Join(' ', same)})").ToList();
        if (breaches.Count > 0) throw new ContentException(string.Join('\n', breaches));
    }

    static IEnumerable<string> Breaches(Motions motions, int id)
    {
        // The large rig is judged by id alone, so the grouping by key is flattened away. Id 1 must
        // exist as an ordinary motion and again as a transformation.
        var large = motions.Of(RigKind.Large).SelectMany(static motion => motion).ToList();
        if (!large.Exists(static m => m is { Id: 1, IsTransformation: false })) yield return "no large motion has the id 1";
        foreach (var number in Enumerable.Range(1, Transformations))
            if (!large.Exists(m => m.IsTransformation && m.Id == number)) yield return $"no transformation has the id {number}";

        // Motions that share a key have their cues joined in sequence, so the checks of order and
        // number below see one list per name.
        var small = motions.Of(RigKind.Small).ToDictionary(static motion => motion.Key, static motion => motion.SelectMany(static m => m.Cues).ToList());
        foreach (var name in _motions.Except(small.Keys)) yield return $"no motion {name}";
        foreach (var (name, cues) in small)
        {
            // A numbered cue has exactly two parts, the second an integer: "own:3" passes, while
            // "se:", "se:x" and "se:1:2" are reported.
            foreach (var cue in cues.Where(static cue => !_cues.Contains(cue)
                && !(cue.Split(':') is ["se" or "own", var number] && int.TryParse(number, out _))))
                yield return $"{name}: nobody knows the cue '{cue}'";
            // Other motions need only known cues; what follows is for the two attacks.
            if (name is not (Battle + "005_AttackSp" or Battle + "006_Attack")) continue;
            if (!cues.Contains(Hit)) yield return $"{name} needs {Hit}";
            // The last recovery must follow the last hurt, so hurt, recover, hurt fails. A missing
            // Recover gives -1, which lies before any hurt and is caught as well.
            if (!cues.Contains(Hurt) || cues.LastIndexOf(Recover) < cues.LastIndexOf(Hurt)) yield return $"{name} needs {Hurt}, and {Recover} after it";
            if (name != Battle + "005_AttackSp") continue;
            // An enemy has no staging of its own, and shares the motion of the heroes with one step.
            var staging = PelsoBattleAttackStagingUitlity.GetAttackStagingData((CChara)id);
            // The number must match exactly. Two entries in staging.ZoomIn ask for two zooms, and
            // an empty list still asks for one because of Math.Max.
            foreach (var (cue, times) in new[] { (Explosion, 1), (ZoomIn, Math.Max(1, staging.ZoomIn.Count)), (ZoomOut, Math.Max(1, staging.ZoomOut.Count)) })
                if (cues.Count(cue.Equals) != times) yield return $"{name} needs {cue} {(times == 1 ? "once" : "twice")}";
        }
    }
}
