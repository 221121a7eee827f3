/*
 * Builds an open jacket or coat in up to three pieces: a drape on the trunk, a skirt part if the
 * hem is long, and a collar. Add runs them in that order and returns the drape. Gap is shared by
 * the pieces, so their front edges stay in line when it changes.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A jacket or coat that is worn open.</summary>
sealed class JacketCloth(Sculpture clay, StatueBody body, Costume wear, Jacket jacket, Fabrics fabrics, Vector3 wind)
{
    /// <summary>Half of what it leaves open, as a share of the girth.</summary>
    const float Gap = .085f;

    /// <returns>what lies on the trunk now</returns>
    public Drape Add()
    {
        // over a skirt it ends where that begins to spread
        var hem = wear.Skirted ? .235f : jacket.Hem < 430 ? .24f : jacket.Hem < 480 ? .17f : .12f;
        var cloth = new Drape(body, hem, .835f, 2.2f, false, wear.Skirted ? 1.6f : .6f);
        cloth.Add(clay, Look, Gap, fabrics.Lining);
        // The skirt part starts above the end of the drape, .26 over .235 or .17 over .12, so no
        // slit opens between them. A hem of 640 without a skirt below gives (640 - 470) / 6.8 = 25
        // as its length.
        if (jacket.Hem > 600)
            clay.Skirt(body, StatueWear.Trimmed(fabrics.Jacket, fabrics.JacketTrim, .8f), wear.Skirted ? .26f : .17f, .25f + Gap, 1.25f - Gap,
                _ => (jacket.Hem - (wear.Skirted ? 410 : 470)) / 6.8f, wear.Skirted ? 26 : 7, wind, 4, wear.Skirted ? 4 : 3, fabrics.Lining);
        Collar();
        return cloth;
    }

    /// <summary>
    /// The first match wins: with a yoke, the trim of the front edge stops at .62, otherwise at .8.
    /// </summary>
    Stuff Look(Vector3 at)
    {
        if (jacket.Kind == JacketKind.Rib && at.X < .2f) return fabrics.JacketTrim;
        if (at.X > .62f && jacket.Yoke != null) return fabrics.Yoke;
        return at.Z < (jacket.Kind == JacketKind.Shawl ? 4.2f : .9f) && at.X < .8f ? fabrics.JacketTrim : fabrics.Jacket;
    }

    void Collar()
    {
        var (stuff, high, wide) = jacket.Kind switch
        {
            JacketKind.Lapel => (fabrics.Jacket, .12f, 3.6f),
            JacketKind.Hood => (fabrics.Jacket, .13f, 8f),
            JacketKind.Shawl => (fabrics.JacketTrim, .1f, 3.2f),
            JacketKind.Rib => (fabrics.JacketTrim, .04f, 2),
            _ => (fabrics.Jacket, .05f, 2.4f),
        };
        clay.Sheet(StatueWear.Trimmed(stuff, fabrics.JacketTrim, .5f), (u, v) =>
        {
            // The front is at .25, and the collar stays .7 of Gap away from it on both sides, from
            // about .31 to 1.19, so its ends reach a little past the edges of the cloth.
            var turn = .25f + Gap * .7f + (1 - 1.4f * Gap) * v;
            // This is 1 at both ends and 0 at the back; the fourth power keeps it small until near
            // the front, being .41 at v = .1. There the collar hangs lower and stands out less.
            var front = MathF.Pow(MathF.Abs(v * 2 - 1), 4);
            return body.On(.87f - u * high * (.45f + .9f * front) - .04f * front, turn, 2 + wide * u * (1 - .35f * front));
        }, .6f, fabrics.Lining, 20, 90);
    }
}
