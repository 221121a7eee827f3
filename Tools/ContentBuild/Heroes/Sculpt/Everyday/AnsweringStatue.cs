using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has both hands round a lit bulb, as it has something to tell her. In its light a pink hoodie would look like skin.</summary>
sealed class AnsweringStatue(HeroLook look, Costume wear) : TableStatue(look, wear with
{
    Top = wear.Top with { Color = Tone.Hex("3CC4B4"), Print = PrintKind.Bolt, Sleeves = SleeveKind.Long },
}, -24, 14, 22)
{
    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var cup = View.Turned(14, 0, -8) with { Origin = Eyes + new Vector3(15, -26, 21) };
        clay.IsBefore = true;
        clay.Bulb(cup.To(0, -1, 0));
        body.Arm(-1, cup.At(-6.4f, -4.5f, -5.2f), View.Way(-1, -1, .1f), cup.Way(.2f, .2f, .95f), cup.Way(-1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (40, 48, 26));
        body.Arm(1, cup.At(7.4f, -6, -2.4f), View.Way(.7f, -1, .1f), cup.Way(-.2f, .2f, .95f), cup.Way(1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (40, 48, 26));
        clay.IsBefore = false;
    }
}
