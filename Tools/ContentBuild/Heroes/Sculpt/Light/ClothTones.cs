using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints cloth in a few flat planes with clean borders, as hair has them: light, one shade, and an accent where it is deepest.</summary>
sealed class ClothTones(GloryLight light)
{
    readonly Vector3 _key = light.Key.ToVector(), _dusk = light.Dusk.ToVector();

    /// <param name="facing">how much it looks at the lamp, from -1 to 1</param>
    /// <param name="lit">whether it lies in the light, from 0 to 1</param>
    /// <param name="skyward">how much it looks at the sky on the other side</param>
    /// <param name="groundward">how much it looks at the lit ground there</param>
    /// <param name="border">how near it is to where the light on its limb ends, from 0 to 1</param>
    public Vector3 Of(Stuff stuff, float facing, float lit, float skyward, float groundward, float border)
    {
        if (stuff.Ground is { } ground) return Woven(stuff, ground, Of(ground, facing, lit, skyward, groundward, border));
        var pale = stuff.Pale;
        var (isPale, isWhite, isDark) = (Vectors.Step(.5f, .9f, pale), Vectors.Step(.6f, .9f, pale), IsDark(stuff));
        // cream wool is no white, whose shade is violet
        if (stuff.IsMatt) isWhite *= 1 - Vectors.Step(.15f, .3f, stuff.Base.X - stuff.Base.Z);
        var shade = Vector3.Lerp(stuff.Shade, stuff.Shade * (_dusk * .7f + new Vector3(.32f)), .36f);
        shade = Vector3.Lerp(shade, stuff.Base * new Vector3(.74f, .68f, .86f), .55f * isWhite);
        // yellow and sandy wool would turn brown, as if half of it were another garment
        var golden = stuff.IsMatt ? Golden(stuff.Base) : 0;
        shade = Vector3.Lerp(shade, stuff.Base * new Vector3(.96f, .84f, .74f), .9f * golden);
        shade *= Vector3.Lerp(Vector3.One, new(.8f, .77f, .98f), (1 - light.Bounce) * isWhite);
        if (light.Reflex is { } reflex) shade = Vector3.Lerp(shade, stuff.Base * reflex.ToVector(), isWhite);
        // shade is as full of colour as light is
        shade = Fuller(shade, 1 + .1f * (1 - isWhite));
        // a fold is drawn in the light and in the shade
        var fold = stuff.Depth * (stuff.IsGlove ? MathF.Max(1 - lit, isDark) : .5f + .5f * MathF.Max(1 - lit, isDark));
        var deep = MathF.Max(1 - Above(stuff, -.1f, facing), fold) * (1 - .2f * isWhite) * (1 - .7f * golden);
        shade *= Vector3.Lerp(Vector3.One, new(.74f, .7f, .82f), deep);
        // leather is too stiff for deep ones
        var most = stuff.IsGlove ? 0 : stuff.Finish == Finish.Leather ? .4f : 1;
        shade *= Vector3.Lerp(Vector3.One, new(.64f, .57f, .75f), stuff.Depth * most * (1 - .6f * isWhite) * (1 - .4f * golden));
        // the sky draws a cool band along limbs, on the side that the lamp leaves alone
        var cool = Vectors.Step(.3f, 1, skyward) * (1 - .5f * Vectors.Step(.12f, .4f, pale)) * (1 - isWhite);
        shade = Vector3.Lerp(shade, stuff.Light * .45f + Vector3.Lerp(_dusk, Vector3.One, .25f) * .5f, .4f * cool);
        shade += (_dusk * .6f + stuff.Base * .4f) * ((.22f + .18f * light.Bounce) * (1 - deep) * (1 - isWhite)
            * Vectors.Step(.35f + .15f * light.Bounce, 1 - .26f * light.Bounce, groundward));
        if (stuff.IsDrawn) return Vector3.Lerp(stuff.Line, shade * .4f, .35f);
        lit *= 1 - stuff.Depth;

        var full = Vector3.Lerp(stuff.Light, stuff.Base * 2.7f + _key * .05f + _dusk * .07f, isDark);
        // leather gleams in a way of its own
        var high = stuff.IsMatt || stuff.IsDull || stuff.Finish == Finish.Leather ? 0 : (.12f + .16f * isDark - .04f * isPale) * Above(stuff, .64f, facing);
        // dark cloth needs more light for one to see where its shade ends
        var bright = Vector3.Lerp(Plain(stuff), full, high);
        if (stuff.IsRaised) (bright, shade) = (Vector3.Lerp(bright, full, .4f + .4f * isDark), shade * (1.16f + .5f * isDark));
        bright *= Vector3.Lerp(Vector3.One, _key, .22f);
        // cloth turns softly into its shade
        bright = Vector3.Lerp(bright, shade, .35f * (1 - isWhite) * (1 - Vectors.Step(.1f, .68f, facing)));
        var color = Vector3.Lerp(shade, bright, lit);
        // just before it does its colour is fullest, and warm
        return border > 0 ? Vector3.Lerp(color, Fuller((shade + bright) / 2, 1.4f) * new Vector3(1.1f, .96f, .94f), .4f * (1 - isPale) * border * lit) : color;
    }

    /// <summary>A thread is as much darker than in full light as the cloth beside it, and fuller of its colour there.</summary>
    Vector3 Woven(Stuff thread, Stuff ground, Vector3 beside)
    {
        // it stands a little above the cloth, and is never quite as dark
        var plain = Plain(ground);
        var share = MathF.Min(.14f + .86f * Pale(beside) / MathF.Max(.02f, Pale(plain)), 1.25f);
        var shade = 1 - MathF.Min(1, share);
        // pale cloth shows the colour of its shade, dark cloth hardly has one
        var tint = Vector3.Lerp(new(share), beside / Vector3.Max(plain, new(.2f)), Vectors.Step(.35f, .65f, ground.Pale));
        return Vector3.Lerp(Fuller(Plain(thread) * tint, 1 + .3f * shade), beside * 1.3f, .6f * shade * (1 - Vectors.Step(.35f, .65f, ground.Pale)));
    }

    /// <summary>What lies in the light, but does not gleam.</summary>
    Vector3 Plain(Stuff stuff) => Vector3.Lerp(stuff.Base, stuff.Base * 1.45f + _dusk * .09f + _key * .04f, IsDark(stuff));

    static float IsDark(Stuff stuff) => 1 - Vectors.Step(.1f, .35f, stuff.Pale);

    static float Pale(Vector3 colour) => Vector3.Dot(colour, new(.3f, .55f, .15f));

    /// <summary>The same colour, so many times as far from grey.</summary>
    static Vector3 Fuller(Vector3 colour, float by)
    {
        var grey = new Vector3(Pale(colour));
        return Vector3.Max(Vector3.Zero, grey + (colour - grey) * by);
    }

    static float Golden(Vector3 colour) => Vectors.Step(.24f, .44f, colour.X - colour.Z) * Vectors.Step(.45f, .6f, colour.Y);

    /// <param name="facing">how much it looks at the lamp, from -1 to 1</param>
    /// <param name="open">how much of the lamp reaches it</param>
    public static float Lit(Stuff stuff, float facing, float open) => Above(stuff, stuff.IsMatt ? .3f : .16f, facing) * Vectors.Step(.35f, .65f, open);

    /// <summary>A hand is too small for hard borders.</summary>
    static float Above(Stuff stuff, float border, float x) => stuff.IsGlove ? Vectors.Step(border - .2f, border + .2f, x)
        : Vectors.Step(border - .015f, border + .015f, x);
}
