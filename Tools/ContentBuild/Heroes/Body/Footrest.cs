using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a hero has put down to set a foot on it or to sit on it. Painted with the middle of its foot at 0,0.</summary>
sealed class Footrest(Puppet puppet, Frame frame)
{
    static readonly Shades Tin = Shades.Of(Tone.Hex("D8572E")), Steel = Shades.Of(Tone.Hex("AEBCCB")),
        Wood = Shades.Of(Tone.Hex("C98E54"));

    public void Toolbox() => Put(264, Toolbox);

    public void Stool() => Put(24, Stool);

    void Put(float x, Action<SKCanvas> paint)
    {
        puppet.Node("footrest", puppet.HasNode("ground") ? "ground" : null, x, frame.Sole);
        puppet.Parameter("Footrest", 0, 1, steps: true);
        puppet.Part("footrest", 12, puppet.On("footrest"), c => c.Move(x, frame.Sole, () => paint(c))).In("Footrest", 1);
    }

    /// <summary>Seen from a little above, so that a sole has something to stand on.</summary>
    static void Toolbox(SKCanvas c)
    {
        using var box = Curve.Closed("-134,-150! 134,-150! 134,0! -134,0!");
        c.Part(box, Tin, 2.8f, 0);
        c.Inside(box, () =>
        {
            c.Turned(Tin, Cloth.Leather, $"58,-160! 74,-70 62,10! 200,10! 200,-160!");
            c.Turned(Tin, Cloth.Leather, $"-200,-160! 200,-160! 200,-112! -200,-112!");
        });
        var lid = Shades.Of(Tin.Base.Mix(Tone.Paper, .25f));
        c.Part($"-112,-206! 112,-206! 138,-150! -138,-150!", lid, .7f);
        c.Part($"-138,-150! 138,-150! 138,-122! -138,-122!", Tin, .7f);
        foreach (var x in new[] { -84, 84 }) c.Part($"{x - 15},-136! {x + 15},-136! {x + 15},-92! {x - 15},-92!", Steel, .4f);
        c.Stroke($"-122,-10 0,-6 122,-10", 5, Tin.Shade, .5f, .8f);
    }

    /// <summary>One sees between its legs, so that it and whoever sits on it have a shape each.</summary>
    static void Stool(SKCanvas c)
    {
        const float top = -448, half = 172, deep = 27, thick = 30;
        foreach (var (x, foot, y, tone) in new[] { (-74, -98, -34, Wood.Deep), (84, 108, -34, Wood.Deep), (-128, -168, 0, Wood), (134, 176, 0, Wood) })
            c.Part($"{x - 13},{top + 20}! {x + 13},{top + 20}! {foot + 11},{y}! {foot - 11},{y}!", tone);
        c.Part($"-156,-150! 164,-150! 167,-128! -159,-128!", Wood);
        using var seat = Curve.Closed($"{-half},{top}! {half},{top}! {half - 3},{top + thick} 0,{top + thick + deep} {3 - half},{top + thick}");
        c.Part(seat, Wood, 2.8f, 0);
        c.Inside(seat, () => c.Turned(Wood, Cloth.Leather, $"40,{top - 40}! 52,{top + 90}! 200,{top + 90}! 200,{top - 40}!"));
        using var lid = Geo.Oval(0, top, half, deep);
        c.Part(lid, Shades.Of(Wood.Light), 2.4f, 0);
        // who sits on it throws a shadow there
        c.Inside(lid, () => c.Turned(Wood, Cloth.Leather, $"-200,{top - 40}! 200,{top - 40}! 200,{top + 40}! 90,{top + 16} -90,{top + 16} -200,{top + 40}!"));
    }
}
