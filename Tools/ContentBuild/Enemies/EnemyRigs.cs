/*
 * Puts an enemy together from a figure chosen by its kind and the motions that go with its id.
 * Callers go through Of, whose cache runs Build with the book, kind, colour and size as key. Build
 * fills one puppet step by step: first the figure's parts, then the shared clips, then the clips
 * for breaking and falling, and last the finished rig.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Those of World/enemies.tsv.</summary>
enum EnemyKind { Wisp = 2001, Bird, Golem, Ball }

/// <summary>Enemies as the game loads them, with all their motions.</summary>
static class EnemyRigs
{
    /// <summary>Played when an enemy is beaten.</summary>
    public const string Break = "01_Btlmtn_013_Break";

    /// <summary>Played when a blow has thrown it to the ground.</summary>
    public const string Fallen = "01_Btlmtn_014_Fallen";

    /// <summary>
    /// Clips with this in their name are left out in Build.
    /// </summary>
    const string Armed = ".armed";
    /// <summary>
    /// Scale comes to about .0171, and a large enemy to .0171 * 1.12, about .0192. The two times
    /// are in seconds.
    /// </summary>
    const float Scale = 7.5f / 614 * 1.4f, Density = 1, Grown = 1.12f, BreakSeconds = .9f, FallSeconds = .3f;

    /// <summary>Models, icons and stories show the same ones.</summary>
    static readonly Kept<(LookBook Book, EnemyKind Enemy, SKColor Colour, bool IsLarge), Rig> _rigs =
        new(static one => Build(one.Book, one.Enemy, one.Colour, one.IsLarge));

    /// <param name="isLarge">for those who lead others, and for events</param>
    public static Rig Of(LookBook book, EnemyKind enemy, SKColor colour, bool isLarge = false) => _rigs.Get((book, enemy, colour, isLarge));

    static Rig Build(LookBook book, EnemyKind enemy, SKColor colour, bool isLarge)
    {
        var puppet = new Puppet(Density);
        // Ball has no arm of its own: it takes the last one, as would an id from the table that
        // the enum does not name.
        EnemyFigure figure = enemy switch
        {
            EnemyKind.Wisp => new UmbrellaFigure(puppet, colour),
            EnemyKind.Bird => new LetterBirdFigure(puppet, colour),
            EnemyKind.Golem => new TrunkFigure(puppet, colour),
            _ => new CordFigure(puppet, colour),
        };
        figure.Add(isLarge);
        puppet.Clips(new Motions(book, (int)enemy).Small(puppet, FightStyle.Beast).Where(static clip => !clip.Name.Contains(Armed)));
        // Each motion is needed twice, plain and under its name with Motions.Inverted, where only
        // the sign of Mirror differs.
        puppet.Clips([Breaking(puppet, Break, 1), Breaking(puppet, Break + Motions.Inverted, -1)]);
        puppet.Clips([Falling(puppet, Fallen, 1), Falling(puppet, Fallen + Motions.Inverted, -1)]);
        return puppet.Build() with { Origin = new(0, Footing.Ground), Scale = Scale * (isLarge ? Grown : 1) };
    }

    /// <summary>
    /// Fall starts at .3 and not at 0, so the enemy is already tipping in the first frame; after
    /// .15 s it is at .65. Face and Mirror have one stepped key and hold it.
    /// </summary>
    static RigClip Falling(Puppet puppet, string name, float mirror) => new(name, FallSeconds,
    [
        new(puppet.ParameterOf("Fall"), -1, default, [new(0, .3f, RigEase.Linear), new(FallSeconds, 1, RigEase.Linear)]),
        new(puppet.ParameterOf("Face"), -1, default, [new(0, Array.IndexOf(SmallHead.Faces, "pain"), RigEase.Step)]),
        new(puppet.ParameterOf("Mirror"), -1, default, [new(0, mirror, RigEase.Step)]),
    ], []);

    /// <summary>
    /// Break runs evenly from 0 to 1, so it is at .5 after .45 s. "pain" must stay in
    /// SmallHead.Faces, since IndexOf gives -1 for a name it does not find.
    /// </summary>
    static RigClip Breaking(Puppet puppet, string name, float mirror) => new(name, BreakSeconds,
    [
        new(puppet.ParameterOf("Break"), -1, default, [new(0, 0, RigEase.Linear), new(BreakSeconds, 1, RigEase.Linear)]),
        new(puppet.ParameterOf("Face"), -1, default, [new(0, Array.IndexOf(SmallHead.Faces, "pain"), RigEase.Step)]),
        new(puppet.ParameterOf("Mirror"), -1, default, [new(0, mirror, RigEase.Step)]),
    ], []);
}
