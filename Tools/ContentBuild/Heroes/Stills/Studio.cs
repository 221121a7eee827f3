using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has every costume painted once in full sharpness, and lets heroes pose in it.</summary>
sealed class Studio(LookBook book)
{
    /// <summary>Pixels per unit; the largest pictures show about as many.</summary>
    public const float Density = 1.6f;

    public const float NoseBelowEyes = 20;

    /// <summary>How far the eyes of a head that is turned by 1 go back to the viewer.</summary>
    const float Back = .45f;

    static readonly Kept<(LookBook Book, int Hero, int Costume), Rig> _rigs =
        new(static who => Figure.Of(who.Book, who.Book.Hero(who.Hero), who.Costume, Density));

    /// <summary>Draws a figure alone. What is shown small is drawn larger first, else its lines would break up.</summary>
    /// <param name="at">where the place between the eyes lies on the picture</param>
    /// <param name="scale">pixels per unit</param>
    public static SKImage Shoot(RigPlayer player, int width, int height, SKPoint at, float scale, float turn = 0)
    {
        var finer = Math.Clamp((int)MathF.Ceiling(Density / scale - .3f), 1, 4);
        return Shoot(player, new(width, height), View(player, at, scale, turn), finer);
    }

    /// <param name="view">from the figure to the picture</param>
    /// <param name="finer">how many times larger it is drawn first: a cheek that turns away is narrower than it was painted</param>
    public static SKImage Shoot(RigPlayer player, SKSizeI size, SKMatrix view, int finer = 2)
    {
        var large = Picture.Draw(size.Width * finer, size.Height * finer, c =>
        {
            c.Scale(finer);
            c.Concat(view);
            player.Draw(c);
        });
        if (finer == 1) return large;
        // half-way between four points is their mean
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, finer == 2 ? SKMipmapMode.None : SKMipmapMode.Linear);
        using (large) return Picture.Draw(size.Width, size.Height, c => c.DrawImage(large, SKRect.Create(size.Width, size.Height), sampling));
    }

    /// <summary>From a posed figure to a picture on which its face lies at a given place.</summary>
    public static SKMatrix View(RigPlayer player, SKPoint at, float scale, float turn)
    {
        var face = player.Place(player.Rig.FindNode("face"));
        return SKMatrix.CreateTranslation(-face.X, NoseBelowEyes - face.Y).PostConcat(SKMatrix.CreateRotationDegrees(turn))
            .PostConcat(SKMatrix.CreateScaleTranslation(scale, scale, at.X, at.Y));
    }

    /// <summary>They shut when the player is next solved.</summary>
    public static void CloseEyes(RigPlayer player)
    {
        foreach (var eye in new[] { "EyeL", "EyeR" }) player[player.Rig.FindParameter(eye)] = 0;
    }

    /// <summary>Draws a hero with a white rim.</summary>
    public void Show(SKCanvas c, int hero, Framing framing, int width, int height, float rim)
    {
        using var player = Pose(hero, framing.Costume, framing.Pose, framing.Face);
        using var figure = Shoot(player, width, height, new(width * framing.X, height * framing.Y), width / framing.View);
        c.Silhouette(figure, Tone.White, rim);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
    }

    public Rig Dressed(int hero, int costume) => _rigs.Get((book, hero, costume));

    /// <summary>A figure in a pose. The caller releases it.</summary>
    public RigPlayer Pose(int hero, int costume, string pose, string face) => Pose(Dressed(hero, costume), pose, book.Face(face), 0);

    /// <summary>As on a card, and looking where it says, with the face that is the hero's own.</summary>
    public RigPlayer Pose(Rig rig, CardLook card)
    {
        var player = Pose(rig, card.Pose, book.Face(card.Face, card.Hero), 0);
        var gaze = rig.FindParameter("GazeX");
        // the eyes stay on the viewer when the head turns away
        player[gaze] = card.Gaze - Back * MathF.Max(0, 1 - MathF.Abs(card.Gaze)) * player[rig.FindParameter("Turn")];
        if (rig.FindParameter(Glance.Aside) is >= 0 and var glance) player[glance] = card.Gaze - Math.Clamp(card.Gaze, -1, 1);
        var rows = book.SceneOf(card.Scene).Where(layer => card.IsGuest ? layer.Who?.Hero == card.Hero : layer.What == "me");
        foreach (var (name, value) in rows.SelectMany(static layer => layer.Values))
            if (rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        player.Solve(0);
        return player;
    }

    public RigPlayer Pose(Rig rig, string pose, string face, float wind) => Pose(rig, pose, book.Face(face), wind);

    RigPlayer Pose(Rig rig, string pose, FaceMood face, float wind)
    {
        const float step = 1 / 60f, gale = 5200;
        const int steps = 18;
        var player = new RigPlayer(rig);
        foreach (var (name, value) in book.Pose(pose).Values.Concat(face.Values))
            if (player.Rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        var (x, place) = (player.Rig.FindParameter("BodyX"), book.Pose(pose).Values["BodyX"]);
        for (var i = 0; i <= steps && wind != 0; i++)
        {
            player[x] = place + .5f * wind * gale * step * step * (i * i - steps * steps);
            player.Solve(step);
        }
        player.Sways = false;
        player.Solve(0);
        return player;
    }
}
