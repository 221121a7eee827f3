using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>
/// Paints the shadow in which the enemy hides in the films before a fight: how it waits for the hero, and how the first blow bends it and cracks its mask.
/// </summary>
public sealed class FilmEnemyMaker : IMaker
{
    const int Width = 860, Height = 720;
    const float Ground = 640, Size = 1.14f;

    static readonly (string Name, string Motion, float Until, float Aside)[] _moments =
        [("Waiting", "01_Btlmtn_001_Idol", .6f, 0), ("Struck", "01_Btlmtn_007_Damage_In", .16f, -100)];

    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        return _moments.Select(moment => new Product($"{PelsoPathGetter.ResourceBasePath}Movies/Enemies/{moment.Name}.png", book.MotionSource, () =>
        {
            var enemy = EnemyRigs.Of(book, EnemyKind.Shadow, Tone.HoloPink);
            using var player = MotionSheet.Play(enemy, moment.Motion + Motions.Inverted, moment.Until);
            return Picture.Photo(Width, Height, c =>
            {
                c.Translate(Width / 2f + moment.Aside, Ground);
                c.Scale(Size / player.Rig.Scale);
                player.Draw(c);
            });
        }));
    }
}
