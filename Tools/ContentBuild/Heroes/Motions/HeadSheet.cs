using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>All heads on one ground: large, as small as in a story, and as black shapes.</summary>
static class HeadSheet
{
    const int Usual = 400, Across = 6;
    const float Density = 2, Small = .34f;

    /// <summary>How far to either side hair may reach in units of the figure, and above which height it counts.</summary>
    const float Room = 250, Shoulders = 200;

    /// <summary>What of a stance is seen in head and shoulders.</summary>
    static readonly string[] Held = ["Lean", "Hips", "Chest", "BodyTurn", "Neck", "Tilt", "Turn", "Nod"];

    /// <param name="turn">how far they look aside, and after a stroke how far down; none or "own": as each hero does</param>
    /// <param name="heroes">their numbers with commas between; none: all</param>
    /// <param name="cell">pixels from one head to the next</param>
    public static void Save(string root, string file, string face = "idle", string? turn = null, string? heroes = null, int cell = Usual)
    {
        var book = new LookBook(root);
        int[] ids = heroes is null or "all" ? [.. book.Heroes.Select(h => h.Id)] : [.. heroes.Split(',').Select(int.Parse)];
        var pictures = new SKImage[ids.Length];
        Parallel.For(0, ids.Length, i => pictures[i] = Head(book, book.Hero(ids[i]), face, turn, cell));
        var (columns, rows) = (Math.Min(ids.Length, Across), (ids.Length + Across - 1) / Across);
        var (low, strip) = (cell * rows, (int)(cell * Small));
        using var sheet = Picture.Draw(cell * columns, low + strip * 2 * rows, c =>
        {
            c.Clear(Tone.Hex("DDE3F0"));
            for (var i = 0; i < ids.Length; i++)
            {
                var (x, y) = (i % Across, i / Across);
                c.DrawImage(pictures[i], x * cell, y * cell, SKSamplingOptions.Default);
                c.Text(book.Hero(ids[i]).Name, x * cell + 8, y * cell + 16, TextStyle.Note, Tone.Ink);
                foreach (var dark in new[] { false, true })
                    c.Move(x * cell + (dark ? strip * 1.3f : 0), low + y * strip * 2 + strip * .3f, () =>
                    {
                        if (dark) c.Silhouette(pictures[i], Tone.Ink, 0);
                        else c.DrawImage(pictures[i], SKRect.Create(cell, cell), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                    }, Small * 1.3f);
            }
        });
        ContactSheet.Write(sheet, file);
    }

    static SKImage Head(LookBook book, HeroLook look, string face, string? turn, int cell)
    {
        var rig = Figure.Of(book, look, 1, Density * MathF.Max(1, cell / (Usual * 1.3f)));
        using var player = new RigPlayer(rig) { Blinks = false, Sways = false };
        foreach (var (name, value) in book.Face(face, look.Id).Values) player[player.Rig.FindParameter(name)] = value;
        var stance = book.Pose("stand", look.Id).Values;
        if (turn is null or "own")
        {
            foreach (var way in Held) player[rig.FindParameter(way)] = stance[way];
        }
        else
            foreach (var (way, value) in new[] { "Turn", "Nod" }.Zip(turn.Split('/')))
                player[rig.FindParameter(way)] = float.Parse(value, CultureInfo.InvariantCulture);
        player.Solve(0);
        // who wears long hair to one side stands more on the other, and a little further off
        SKPoint[] hair = [.. look.Hair.Parts.SelectMany(static part => Curve.Points(part.Line)).Where(static p => p.Y < Shoulders)];
        var (left, right) = (hair.Min(static p => p.X), hair.Max(static p => p.X));
        var aside = (MathF.Max(Room, right) - MathF.Max(Room, -left)) / 2;
        var scale = .74f * MathF.Min(1, 2.1f * Room / (right - left)) * cell / Usual;
        return Studio.Shoot(player, new(cell, cell), Studio.View(player, new(cell / 2f - aside * scale, cell * .55f), scale / look.Build.Head, 0), 4);
    }
}
