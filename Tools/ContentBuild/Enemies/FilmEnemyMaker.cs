using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Paints the enemy of the films before a fight, which could still be any, as it waits for the hero.</summary>
public sealed class FilmEnemyMaker : IMaker
{
    const int Width = 860, Height = 720;
    const float Ground = 640, Size = 1.14f, Until = .6f;

    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        yield return new($"{PelsoPathGetter.ResourceBasePath}Movies/Enemies/Waiting.png", book.MotionSource, () =>
        {
            using var player = MotionSheet.Play(EnemyRigs.Of(book, EnemyKind.Shadow, Tone.HoloPink), "01_Btlmtn_001_Idol" + Motions.Inverted, Until);
            return Picture.Photo(Width, Height, c =>
            {
                c.Translate(Width / 2f, Ground);
                c.Scale(Size / player.Rig.Scale);
                player.Draw(c);
            });
        });
    }
}
