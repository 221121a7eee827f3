using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Figure = Pelso.ContentBuild.Heroes.Figure;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hand that closes round the weapon, or the feet that come down: the drawn hero in the suit, so near that a part fills the picture.</summary>
sealed class DrawnCloseUp(LookBook book, int hero)
{
    public const string Seizing = "seize", Alighting = "alight";

    /// <summary>Pixels per unit of the figure.</summary>
    const float OfHand = 2.7f, OfFeet = 2.1f;

    /// <summary>How much smaller the far end of the weapon may be than the hand, and how far it stays away from the picture's edge.</summary>
    const float Farthest = 2, Edge = 170;

    static readonly string[] _forearm = ["fore", "hand", "weapon", "stripes", "bag"], _arm = [.. _forearm, "arm", "elbow"];

    /// <summary>The weapon leads away from us to the upper right, where its end is still seen.</summary>
    public SKImage Hand(SKSizeI size) => Shoot(Seizing, "clenchR", size, new(size.Width * .33f, size.Height * .62f), OfHand,
        static name => Is(name, _forearm) && !name.EndsWith('L'), (at, end) =>
        {
            var shrinks = MathF.Max(end.X / (size.Width - Edge - at.X), -end.Y / (at.Y - Edge));
            return (Math.Clamp(shrinks, 1, Farthest) - 1) / (end.X - end.Y);
        });

    public SKImage Feet(SKSizeI size) => Shoot(Alighting, "ankleL", size, new(size.Width * .48f, size.Height * .55f), OfFeet,
        static name => !Is(name, _arm), static (_, _) => 0);

    static bool Is(string name, string[] parts) => Array.Exists(parts, part => name.StartsWith(part, StringComparison.Ordinal));

    /// <param name="joint">what the picture shows at a place</param>
    /// <param name="scale">pixels per unit of the figure</param>
    /// <param name="recedes">from the joint's place and the way to the upper right corner of all that is seen: by how much a pixel in that direction is farther
    /// away</param>
    SKImage Shoot(string pose, string joint, SKSizeI size, SKPoint at, float scale, Func<string, bool> isSeen, Func<SKPoint, SKPoint, float> recedes)
    {
        var look = book.Hero(hero);
        look = look with { Build = look.Build.Heroic() };
        var values = book.Pose(FilmHero.OwnPose(book, pose, hero)).Values;
        var puppet = new Puppet(scale, (name, _) => isSeen(name), still: values) { IsLit = true };
        var frame = new Frame(look.Build, book.Pose("stand", hero, true).Free);
        frame.AddJoints(puppet);
        Figure.Dress(puppet, frame, book, look, Suit.Number, hasHead: false);
        var rig = puppet.Build();
        using var atlas = rig.Atlas;
        using var player = new RigPlayer(rig) { Sways = false };
        foreach (var (name, value) in values)
            if (rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        player.Solve(0);
        var (middle, whole) = (player.Place(rig.FindNode(joint)), player.Bounds);
        var depth = recedes(at, new SKPoint(whole.Right - middle.X, whole.Top - middle.Y).Times(scale));
        var view = SKMatrix.CreateScale(scale, scale).PreConcat(SKMatrix.CreateTranslation(-middle.X, -middle.Y))
            .PostConcat(new(1, 0, 0, 0, 1, 0, depth, -depth, 1)).PostConcat(SKMatrix.CreateTranslation(at.X, at.Y));
        return Picture.Draw(size.Width, size.Height, c =>
        {
            c.Concat(view);
            player.Draw(c);
        });
    }
}
