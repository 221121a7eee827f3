using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Every motion of a figure as a row of moments, to be looked at.</summary>
static class MotionSheet
{
    const int Width = 2200;

    /// <param name="word">part of the path of a rig, such as SD02_0001</param>
    /// <param name="motion">part of a motion's name, to see it large</param>
    public static void Save(IEnumerable<Product> figures, string file, string word, string motion = "")
    {
        var (moments, height) = motion.Length > 0 ? (5, 560) : (11, 260);
        var product = figures.FirstOrDefault(p => p.ClassName == nameof(Rig) && p.Path.Contains(word, StringComparison.Ordinal))
            ?? throw new ContentException($"no figure has '{word}' in its path");
        var rig = RigFile.Read(product.Make());
        using var resting = new RigPlayer(rig);
        resting.Solve(0);
        var tall = resting.Bounds.Height * 1.2f;
        string[] doubles = [Motions.Inverted, Motions.Back];
        // the shorter ones are faces, which last a fifth of a second
        var clips = rig.Clips.Where(c => c.Length > .21f && c.Name.Contains(motion, StringComparison.Ordinal)
            && !doubles.Any(end => c.Name.EndsWith(end, StringComparison.Ordinal))).ToList();
        using var sheet = Picture.Draw(Width, height * clips.Count, c =>
        {
            c.Clear(Tone.Mist);
            for (var row = 0; row < clips.Count; row++)
            {
                c.Text(clips[row].Name, 12, row * height + 16, TextStyle.Note, Tone.Ink);
                for (var i = 0; i < moments; i++)
                    Draw(c, rig, clips[row], i / (moments - 1f), new((i + .5f) * Width / moments, (row + .94f) * height), height * .73f / tall);
            }
        });
        ContactSheet.Write(sheet, file);
    }

    /// <summary>A figure in the midst of a motion, with all that swings. The caller releases it.</summary>
    public static RigPlayer Play(Rig rig, string clip, float until)
    {
        const float step = 1 / 60f;
        var player = new RigPlayer(rig) { Blinks = false };
        player.Play(0, clip, false);
        player.Advance(0);
        player.Solve(step);
        for (var time = 0f; time < until; time += step)
        {
            player.Advance(step);
            player.Solve(step);
        }
        return player;
    }

    static void Draw(SKCanvas c, Rig rig, RigClip clip, float share, SKPoint at, float scale)
    {
        using var player = Play(rig, clip.Name, clip.Length * share);
        c.Save();
        c.Translate(at.X, at.Y);
        c.Scale(scale);
        player.Draw(c);
        c.Restore();
    }
}
