using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a hero has put down to set a foot on it or to sit on it. Painted with the middle of its foot at 0,0.</summary>
sealed class Footrest(Puppet puppet, Frame frame)
{
    static readonly Shades Tin = Shades.Of(Tone.Hex("D8572E")), Steel = Shades.Of(Tone.Hex("AEBCCB"));

    public void Toolbox() => Put(264, Toolbox);

    public void Pot() => Put(0, Pot);

    void Put(float x, Action<SKCanvas> paint)
    {
        puppet.Node("footrest", puppet.HasNode("ground") ? "ground" : null, x, frame.Sole);
        puppet.Parameter("Footrest", 0, 1, steps: true);
        puppet.Part("footrest", 12, puppet.On("footrest"), c => c.Move(x, frame.Sole, () => paint(c))).In("Footrest", 1);
    }

    static void Toolbox(SKCanvas c)
    {
        using var box = Curve.Closed("-128,-108! 128,-108! 134,-84! 134,0! -134,0! -134,-84!");
        c.Part(box, Tin, 2.8f, 0);
        c.Inside(box, () =>
        {
            c.Turned(Tin, Cloth.Leather, $"58,-120! 74,-50 62,10! 200,10! 200,-120!");
            c.Turned(Tin, Cloth.Leather, $"-200,-100! 200,-100! 200,-74! -200,-74!");
        });
        c.Part($"-136,-126! 136,-126! 136,-86! -136,-86!", Shades.Of(Tin.Base.Mix(Tone.Paper, .25f)), .7f);
        foreach (var x in new[] { -84, 84 }) c.Part($"{x - 15},-100! {x + 15},-100! {x + 15},-62! {x - 15},-62!", Steel, .4f);
        c.Stroke($"-122,-10 0,-6 122,-10", 5, Tin.Shade, .5f, .8f);
    }

    static void Pot(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 }) c.Cord($"{side * 176},-378 {side * 226},-372 {side * 226},-328 {side * 176},-322", Steel, 24, 17);
        using var pot = Curve.Both($"0,6 140,0 172,-16 182,-48! 182,-464! 0,-456");
        c.Part(pot, Steel, 3.4f, 0);
        c.Inside(pot, () =>
        {
            c.Turned(Steel, Cloth.Leather, $"70,-480! 84,-200 70,20! 260,20! 260,-480!");
            c.Stroke($"-132,-440 -138,-200 -130,-30", 26, Steel.Light, .5f, .4f);
            c.Stroke($"-200,-30 0,-12 200,-30", 5, Steel.Line.Thin(.5f), .5f, .8f);
            // who sits on it throws a shadow there
            c.Turned(Steel, Cloth.Leather, $"-260,-480! 260,-480! 260,-380! 0,-350 -260,-380!");
        });
        c.Icon("heart", -20, -230, 120, Tone.Paper, Steel.Line, 5);
        c.Part($"-194,-474! 0,-462 194,-474! 194,-446! 0,-434 -194,-446!", Steel, .5f);
    }
}
