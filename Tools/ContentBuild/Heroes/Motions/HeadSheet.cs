using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>All heads on one ground: large, as small as in a story, and as black shapes.</summary>
static class HeadSheet
{
    const int Cell = 400, Across = 6;
    const float Density = 2, Small = .34f;

    /// <param name="turn">how far they look aside, and after a stroke how far down; none: as each hero does</param>
    /// <param name="heroes">their numbers with commas between; none: all</param>
    public static void Save(string root, string file, string face = "idle", string? turn = null, string? heroes = null)
    {
        var book = new LookBook(root);
        var ids = heroes?.Split(',').Select(int.Parse).ToArray() ?? [.. book.Heroes.Select(h => h.Id)];
        var pictures = new SKImage[ids.Length];
        Parallel.For(0, ids.Length, i => pictures[i] = Head(book, book.Hero(ids[i]), face, turn));
        var (columns, rows) = (Math.Min(ids.Length, Across), (ids.Length + Across - 1) / Across);
        var (low, strip) = (Cell * rows, (int)(Cell * Small));
        using var sheet = Picture.Draw(Cell * columns, low + strip * 2 * rows, c =>
        {
            c.Clear(Tone.Hex("DDE3F0"));
            for (var i = 0; i < ids.Length; i++)
            {
                var (x, y) = (i % Across, i / Across);
                c.DrawImage(pictures[i], x * Cell, y * Cell, SKSamplingOptions.Default);
                c.Text(book.Hero(ids[i]).Name, x * Cell + 8, y * Cell + 16, TextStyle.Note, Tone.Ink);
                foreach (var dark in new[] { false, true })
                    c.Move(x * Cell + (dark ? strip * 1.3f : 0), low + y * strip * 2 + strip * .3f, () =>
                    {
                        if (dark) c.Silhouette(pictures[i], Tone.Ink, 0);
                        else c.DrawImage(pictures[i], SKRect.Create(Cell, Cell), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                    }, Small * 1.3f);
            }
        });
        ContactSheet.Write(sheet, file);
    }

    static SKImage Head(LookBook book, HeroLook look, string face, string? turn)
    {
        var puppet = new Puppet(Density);
        new Frame(look.Build).AddJoints(puppet);
        HeadParts.Add(puppet, look, look.Team.Color().Mix(Tone.White, .62f), book.Wear(look.Id, 1).Metal);
        HeadTurn.Apply(puppet);
        using var player = new RigPlayer(puppet.Build()) { Blinks = false, Sways = false };
        foreach (var (name, value) in book.Face(face).Values) player[player.Rig.FindParameter(name)] = value;
        string[] ways = ["Turn", "Nod"];
        foreach (var (way, i) in ways.Select((way, i) => (way, i)))
            player[player.Rig.FindParameter(way)] = turn == null ? book.Pose("stand", look.Id).Values[way]
                : turn.Split('/').ElementAtOrDefault(i) is { } value ? float.Parse(value, CultureInfo.InvariantCulture) : 0;
        player.Solve(0);
        return Studio.Shoot(player, Cell, Cell, new(Cell / 2f, Cell * .56f), .84f / look.Build.Head);
    }
}
