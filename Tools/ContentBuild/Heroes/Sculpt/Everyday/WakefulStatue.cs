/*
 * Lays the figure down with a phone before its face; the phone is placed from Eyes, and one hand
 * from the phone, so both move together.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Cannot sleep for the message on her phone.</summary>
sealed class WakefulStatue(HeroLook look, Costume wear) : LyingStatue(look, wear, -56)
{
    protected override void Lie(Sculpture clay, DressedBody body)
    {
        var phone = View.Turned(14, -24, 8) with { Origin = Eyes + View.Way(14, -25, 26) };
        // Holds for the shapes that follow, so it must be reset after the second arm.
        clay.IsBefore = true;
        clay.Phone(phone.Turned(180));
        body.Arm(1, phone.At(5, -13, -2), View.Way(1, -1, -.1f), phone.Way(-.2f, 1, .1f), phone.Way(.5f, .1f, 1)).Relax(14, 5);
        body.Arm(-1, Eyes + View.Way(-6, -26, 12), View.Way(-1, -.8f, .1f), View.Way(.45f, 1, 0), View.Way(-.2f, .1f, 1)).Relax(12);
        clay.IsBefore = false;
    }
}
