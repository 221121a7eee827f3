/*
 * Paints the Ssr card of one hero, prints how long that took and writes it to path as a PNG; First
 * throws if the hero has no such card.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

static class SculptSheet
{
    public static void Save(string root, string path, int hero)
    {
        var book = new LookBook(root);
        var card = book.Cards.First(card => card.Hero == hero && card.Rarity == Rarity.Ssr);
        var watch = System.Diagnostics.Stopwatch.StartNew();
        // Processor time sums all threads, so it can exceed the elapsed time.
        var cpu = System.Diagnostics.Process.GetCurrentProcess().TotalProcessorTime;
        using var image = new GloryPainter(book, new Studio(book)).Paint(card).Picture;
        Console.WriteLine($"{watch.ElapsedMilliseconds} ms, processor {(System.Diagnostics.Process.GetCurrentProcess().TotalProcessorTime - cpu).TotalMilliseconds:0} ms");
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, data.ToArray());
    }
}
