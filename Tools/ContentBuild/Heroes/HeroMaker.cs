using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the cast: cards, icons and panels of every hero.</summary>
public sealed class HeroMaker : IMaker
{
    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Heroes", "Tools/ContentBuild/Brushes"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Load(root);
        return book.Heroes.SelectMany((h, i) => book.Poses.Skip(i % 9).Take(1).Select(pose => new Product($"test_{h.Id}{pose.Name}.png", "", () => Stand(h, book.Wear(h.Id, 1), pose))));
    }

    static byte[] Stand(HeroLook look, Costume wear, Pose pose)
    {
        var rig = Figure.Of(look, wear, 1);
        using var player = new RigPlayer(rig) { Sways = false };
        return Picture.Photo(640, 900, c =>
        {
            c.Clear(SKColor.Parse("#DAD5FF"));
            c.Translate(320, 180);
            c.Scale(.6f);
            foreach (var (name, value) in pose.Values) player[rig.FindParameter(name)] = value;
            player.Solve(0);
            player.Draw(c);
        });
    }
}
