namespace Pelso.ContentBuild.Heroes;

/// <summary>The hare that lives on the moon. It sits up and reaches for what shines, seventeen centimetres high without its ears.</summary>
static class MoonHare
{
    static readonly Stuff _fur = Stuff.Of("FFF8FC", glow: .5f) with { Kind = "hare" }, _rose = Stuff.Of("F59ABC"), _eye = Stuff.Of("5A1440", Finish.Leather),
        _glint = Stuff.Of("FFFFFF", glow: 1);

    public static void Sit(Sculpture clay, Place at)
    {
        var body = clay.NewGroup();
        clay.Ball(_fur, at.To(0, 5, -2.4f), 4.8f, 5.2f, 5.6f, body);
        clay.Ball(_fur, at.To(0, 7.4f, 1.6f), 3.5f, 5, 3.4f, body);
        clay.Ball(_fur, at.To(0, 4, -8), 2, 2, 2);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(_fur, at.To(side * 3.3f, 3.9f, -1.8f), 2.4f, 3.7f, 4.2f);
            clay.Ball(_fur, at.To(side * 3.6f, .9f, 1.6f), 1.5f, 1, 3.2f);
            var paw = at.At(side * 1.9f, 9.2f - 1.8f * side, 10);
            clay.Tube(_fur, at.Up, [new(at.At(side * 1.9f, 8, 3), 1.6f), new(at.At(side * 2.2f, 7.8f, 6), 1.3f), new(paw, 1.25f),
                new(paw + at.Way(0, 1.2f, .9f), .5f)], null, 0, 24, 20);
            // tufts stand out from its cheeks, and from its chest
            for (var i = 0; i < 3; i++)
                clay.Tube(_fur, at.Front, [new(at.At(side * 2, 12.6f - 1.5f * i, 3.4f), 1.5f),
                    new(at.At(side * (5.8f - 1.1f * i), 11.4f - 1.9f * i, 3.2f), .05f)], null, body, 12, 16);
        }
        Head(clay, at.To(0, 13.6f, 3).Turned(10, -14));
    }

    static void Head(Sculpture clay, Place at)
    {
        var group = clay.NewGroup();
        foreach (var side in new[] { -1, 1 })
        {
            var ear = at.To(side * 1.7f, 2.6f, -.8f).Turned(side * 24, -12, side * 9);
            clay.Tube(_fur, ear.Front, [new(ear.At(0, -1, 0), 1.2f, .9f, .9f), new(ear.At(0, 3, 0), 1.9f, .8f, .8f), new(ear.At(0, 7, -.3f), 1.8f, .7f, .7f),
                new(ear.At(0, 11, -1), .3f)], null, group, 32, 24);
            clay.Tube(_rose, ear.Front, [new(ear.At(0, 1.5f, .7f), .6f, .3f, .3f), new(ear.At(0, 5, .6f), 1.1f, .3f, .3f), new(ear.At(0, 9, .1f), .2f)], null,
                0, 16, 16);
            var eye = at.Turned(side * 36).To(0, .5f, 3.5f);
            clay.Ball(_eye, eye, .95f, 1.3f, .5f);
            clay.Ball(_glint, eye.To(-.3f, .5f, .4f), .34f, .4f, .2f);
        }
        clay.Ball(_fur, at, 3.7f, 3.6f, 4, group);
        clay.Ball(_fur, at.To(0, -1, 2.6f), 2.3f, 1.8f, 2.1f, group);
        clay.Ball(_rose, at.To(0, -.4f, 4.6f), .6f, .45f, .4f);
        foreach (var side in new[] { -1, 1 }) clay.Ball(_fur, at.To(side * 1.9f, -1.5f, 1.2f), 2.5f, 2.1f, 2.4f, group);
    }
}
