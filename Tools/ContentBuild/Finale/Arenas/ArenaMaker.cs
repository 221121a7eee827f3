using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Scenery.Places;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The inside of a stone as the place of a fight: out of focus, its light behind the enemy, and all else so cool and dark
/// that the heroes' colours are the brightest.
/// </summary>
public sealed class ArenaMaker : IMaker
{
    const int Width = SceneryMaker.Width, Height = SceneryMaker.Height, StoneRooms = 1;

    /// <summary>Where the light is in the scenery, and where the enemy stands before it.</summary>
    const float Light = 667, Enemy = 468, Growth = 1.31f, Horizon = 370;

    /// <summary>Above and below the horizon, where wall and floor pass into each other.</summary>
    const float Haze = 40;

    static readonly SKColor Dark = Tone.Hex("1E1640");

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Finale/Arenas", .. new SceneryMaker().Sources, "Tools/ContentBuild/Heroes/Stills/Lens.cs"];

    public IEnumerable<Product> Products(string root) => new Scenery.Atlas(root).Stones.Select(static stone => new Product(PathOf((int)stone.World.Kind),
        stone.Source, () => Picture.Photo(Width, Height, c => Paint(c, stone.World))));

    public static string PathOf(int colour) => $"{PelsoPathGetter.BgBasePath}BtlBg01/BtlBg01_{StoneRooms:D4}/Img/BtlBg01_{StoneRooms:D4}_{colour:D4}_Arena.png";

    static void Paint(SKCanvas c, InnerWorld world)
    {
        c.Scale(Width / Space.Width, Height / Space.Height);
        using var blur = SKImageFilter.CreateBlur(5, 5, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur };
        c.SaveLayer(soft);
        c.Translate(Enemy, Horizon);
        c.Scale(Growth);
        c.Translate(-Light, -Horizon);
        world.PaintBack(new(c, Scenery.Light.Day, Kind.Stone, 1));
        c.Restore();

        var colour = world.Kind.Color();
        var dusk = Tone.Hex(world.Kind switch { Attr.Red => "6A2A66", Attr.Blue => "4A50B8", Attr.Yellow => "84406E", _ => "2E6A80" });
        c.Wash(SKBlendMode.Multiply, new SKPoint(0, Horizon - Haze), new SKPoint(0, Horizon + Haze), Tone.Hex("A292E4"), Tone.White);
        c.Wash(SKBlendMode.Multiply, new SKPoint(0, Horizon - Haze), new SKPoint(0, Horizon + Haze), Tone.White, dusk.Mix(Tone.White, .2f));
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, Horizon - Haze), new SKPoint(0, Horizon + Haze), dusk.Fade(0), dusk.Fade(.5f));
        Boards(c, colour.Mix(Tone.White, .6f));
        c.Spot(Enemy - 20, 560, 330, 130, colour.Mix(Tone.White, .5f).Fade(.5f));
        c.Spot(Space.Width * .56f, 585, 560, 120, colour.Mix(Tone.White, .7f).Fade(.42f));
        c.Wash(SKBlendMode.Multiply, new SKPoint(Enemy, 250), 900, Tone.White, Tone.White, Tone.Hex("C49CC8"), Tone.Hex("9A78B4"));
        c.Wash(SKBlendMode.SrcOver, new SKPoint(Enemy, 250), 900, dusk.Fade(0), dusk.Fade(0), dusk.Mix(Dark, .2f).Fade(.34f), dusk.Mix(Dark, .4f).Fade(.62f));
    }

    /// <summary>Lines that run towards the enemy, and others across, nearer and nearer to each other.</summary>
    static void Boards(SKCanvas c, SKColor colour)
    {
        var (far, near) = (new SKPoint(0, Horizon + Haze / 2), new SKPoint(0, Space.Height));
        for (var i = -14; i <= 18; i++)
        {
            using var line = Engine.Drawing.Geo.Poly(0, new(Enemy + i * 22, Horizon), new(Enemy + i * 150 - 3, Space.Height), new(Enemy + i * 150 + 3, Space.Height));
            c.Fill(line, far, near, colour.Fade(0), colour.Fade(.5f));
        }
        for (var i = 1; i <= 6; i++)
        {
            var y = Horizon + (Space.Height - Horizon) * i * i / 40f + 14;
            using var line = Engine.Drawing.Geo.Round(Engine.Drawing.Geo.Box(0, y, Space.Width, .8f + i * .4f), 0);
            c.Fill(line, far, near, colour.Fade(0), colour.Fade(.45f));
        }
    }
}
