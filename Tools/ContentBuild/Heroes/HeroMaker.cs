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
        return new[] { 2, 1 }.SelectMany(i => book.Faces.Select(face => new Product($"test_{i}{face.Name}.png", "", () => Stand(book.Hero(i), book.Wear(i, 1), book.Poses[0], face))));
    }

    static byte[] Stand(HeroLook look, Costume wear, Pose pose, FaceMood face)
    {
        var rig = Figure.Of(look, wear, 1);
        using var player = new RigPlayer(rig) { Sways = false };
        return Picture.Photo(380, 380, c =>
        {
            c.Clear(SKColor.Parse("#DAD5FF"));
            c.Translate(190, 200);
            c.Scale(.96f);
            foreach (var (name, value) in pose.Values.Concat(face.Values)) player[rig.FindParameter(name)] = value;
            player.Solve(0);
            player.Draw(c);
        });
    }
}
