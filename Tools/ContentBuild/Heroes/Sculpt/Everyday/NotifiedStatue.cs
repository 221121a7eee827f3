namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies in bed and cannot believe what her phone says.</summary>
sealed class NotifiedStatue(HeroLook look, Costume wear) : BedStatue(look, wear, -56, "E8F0FF")
{
    protected override void Lie(Sculpture clay, DressedBody body)
    {
        var phone = (View with { Origin = Eyes + View.Way(27, -4, 14) }).Turned(-28, 8, -12);
        clay.Phone(phone);
        body.Arm(1, phone.At(7.4f, -10, -2.7f), View.Way(1, -.6f, -.2f), phone.Way(-.8f, .7f, 0), -phone.Front).Carry(1.6f);
        body.Arm(-1, Eyes + View.Way(-7, -39, 9), View.Way(-1, -.7f, 0), View.Way(.8f, .7f, .1f), View.Way(-.1f, .1f, 1)).Relax(12, 8);
    }
}
