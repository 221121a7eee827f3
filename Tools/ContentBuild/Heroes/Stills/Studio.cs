using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has every costume painted once in full sharpness, and lets heroes pose in it.</summary>
sealed class Studio(LookBook book, Scenery.Atlas places)
{
    /// <summary>Pixels per unit; the largest pictures show about as many.</summary>
    public const float Density = 1.6f;

    readonly Kept<(int Hero, int Costume), Rig> _rigs = new(10, who => Figure.Of(book, book.Hero(who.Hero), who.Costume, Density));

    readonly Kept<(int Place, Hour Hour, int Width, int Height), SKImage> _backdrops = new(12, view =>
    {
        var (place, width, height) = (places.Picture(view.Place), view.Width, view.Height);
        using var scene = Picture.Draw(width / 2, height / 2, c =>
        {
            var fit = MathF.Max(width / Space.Width, height / Space.Height) * 1.06f / 2;
            c.Translate(width / 4f - (Space.Width / 2 + (width < height ? place.Shift : 0)) * fit, -height * .015f);
            c.Scale(fit);
            place.Paint(c, view.Hour);
        });
        using var blur = SKImageFilter.CreateBlur(2.3f, 2.3f, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur };
        using var far = Picture.Draw(width / 2, height / 2, c => c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, soft));
        return Picture.Draw(width, height, c => c.DrawImage(far, SKRect.Create(width, height), new SKSamplingOptions(SKCubicResampler.Mitchell)));
    });

    public LookBook Book => book;
    public Place Place(int picture) => places.Picture(picture);

    /// <summary>A place out of focus, as far away as it is behind somebody who is looked at.</summary>
    public SKImage Backdrop(int place, Hour hour, int width, int height) => _backdrops.Get((place, hour, width, height));

    /// <summary>Draws a figure alone. What is shown small is drawn larger first, else its lines would break up.</summary>
    /// <param name="at">where the place between the eyes lies on the picture</param>
    /// <param name="scale">pixels per unit</param>
    public static SKImage Shoot(RigPlayer player, int width, int height, SKPoint at, float scale, float turn = 0)
    {
        var finer = Math.Clamp((int)MathF.Ceiling(Density / scale - .3f), 1, 4);
        var large = Picture.Draw(width * finer, height * finer, c =>
        {
            c.Scale(finer);
            c.Translate(at.X, at.Y);
            c.RotateDegrees(turn, 0, 110);
            c.Scale(scale);
            player.Draw(c);
        });
        if (finer == 1) return large;
        using (large)
            return Picture.Draw(width, height, c => c.DrawImage(large, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }

    /// <summary>A figure in a pose. The caller releases it.</summary>
    /// <param name="wind">blows hair and cloth to the left, as if the figure had just set off; 1 is a gale</param>
    public RigPlayer Pose(int hero, int costume, string pose, string face, float wind = 0)
    {
        const float step = 1 / 60f, gale = 5200;
        const int steps = 18;
        var player = new RigPlayer(_rigs.Get((hero, costume)));
        foreach (var (name, value) in book.Pose(pose).Values.Concat(book.Face(face).Values))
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
