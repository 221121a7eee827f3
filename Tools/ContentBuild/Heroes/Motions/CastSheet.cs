using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The whole cast on one ground, to be compared: as they are, and as black shapes.</summary>
static class CastSheet
{
    const int Height = 960, Floor = Height - 66;
    const float Scale = .54f;

    /// <summary>Of the picture of one figure, whatever it reaches out with; neighbours lie over its empty sides.</summary>
    const int Room = 1720;

    /// <summary>Figures are drawn larger and then made smaller, as fine lines would break otherwise.</summary>
    const int Fine = 3;

    /// <summary>More pixels than are drawn of it, as weapons grow that come near; but lines that lose many would break.</summary>
    const float Density = 1.6f;

    /// <summary>What hangs near the floor does not stand on it.</summary>
    static readonly string[] _hems = [ArmParts.Trail, "gown", "curtain", "cloak", "boatCloak", "coat", "tail", "hakama"];

    /// <param name="motions">their names with commas between, each in its last moment; "idle" shows how each hero stands</param>
    /// <param name="heroes">their numbers with commas between; none: all</param>
    public static void Save(string root, string file, string motions = "idle", string? heroes = null, int costume = 1)
    {
        var book = new LookBook(root);
        var ids = heroes?.Split(',').Select(int.Parse).ToArray() ?? [.. book.Heroes.Select(h => h.Id)];
        var rigs = new Rig[ids.Length];
        Parallel.For(0, ids.Length, i => rigs[i] = Figure.Of(book, book.Hero(ids[i]), costume, Density));
        var pictures = ids.SelectMany((id, i) => motions.Split(',').Select(clip =>
            Whole(rigs[i], book.Hero(id).Build, clip, costume == Suit.Number ? book.Suit(id).Face : "idle"))).ToArray();
        // what they hold needs air, and weapons and cloaks more
        var (pitch, margin, across) = costume == Suit.Number ? (924, 40, 5) : (632, 0, 9);
        var (columns, rows) = (Math.Min(pictures.Length, across), (pictures.Length + across - 1) / across);
        using var sheet = Picture.Draw(pitch * columns + 2 * margin, Height * rows * 2, c =>
        {
            c.Clear(Tone.Hex("DDE3F0"));
            for (var i = 0; i < pictures.Length; i++)
            {
                var (x, y) = (i % across * pitch + (pitch - Room) / 2 + margin, i / across * Height);
                c.DrawImage(pictures[i].Figure, x, y, SKSamplingOptions.Default);
                c.DrawImage(pictures[i].Shape, x, y + Height * rows, SKSamplingOptions.Default);
            }
        });
        ContactSheet.Write(sheet, file);
    }

    static (SKImage Figure, SKImage Shape) Whole(Rig rig, Build build, string clip, string face)
    {
        using var large = Large(rig);
        // nobody is known by what a weapon leaves in the air
        using var solid = Large(rig.Only(i => !rig.Parts[i].Name.StartsWith(ArmParts.Trail, StringComparison.Ordinal)));
        using var standing = Large(rig.Only(i => !_hems.Any(hem => rig.Parts[i].Name.StartsWith(hem, StringComparison.Ordinal))));
        // the second time, not even the brightest glow is left
        using var dark = Picture.Draw(large.Width, large.Height, c => c.Silhouette(solid, Tone.Ink, 0));
        using var black = Picture.Draw(large.Width, large.Height, c => c.Silhouette(dark, Tone.Ink, 0));
        var ((left, right), (heel, toe)) = (Extent(solid, 0), Extent(solid, (Floor - 80) * Fine));
        return (Smaller(large, c => Ground(c, standing, heel, toe)), Smaller(black));

        SKImage Large(Rig shown)
        {
            using var player = MotionSheet.Play(shown, clip, clip == "idle" ? 0 : shown.Clips.First(c => c.Name == clip).Length);
            player.Play(1, Motions.Face + face, false);
            player.Advance(1);
            player.Solve(0);
            return Picture.Draw(Room * Fine, Height * Fine, c =>
            {
                c.Scale(Fine);
                c.Translate(Room / 2f, Floor);
                c.Scale(Scale * build.Size);
                c.Translate(0, -new Frame(build).Sole);
                player.Draw(c);
            });
        }

        SKImage Smaller(SKImage picture, Action<SKCanvas>? ground = null) => Picture.Draw(Room, Height, c =>
        {
            c.Translate((Room - (left + right) / (float)Fine) / 2, 0);
            ground?.Invoke(c);
            c.DrawImage(picture, SKRect.Create(Room, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });
    }

    /// <summary>A soft shadow that falls away from the light, and a small dark one under all that stands on the floor.</summary>
    static void Ground(SKCanvas c, SKImage picture, int heel, int toe)
    {
        const int floor = Floor - 6, near = 26;
        using var pixels = picture.PeekPixels();
        // who stands nearer to us stands lower in the picture
        int Low(int x) => Enumerable.Range((floor - near) * Fine, (Height - floor + near) * Fine).LastOrDefault(y => pixels.GetPixelColor(x, y).Alpha > 200);
        var soles = new List<(float Middle, float Half, float Low)>();
        var from = -1;
        for (var x = heel; x <= toe + 1; x++)
        {
            var stands = x <= toe && Low(x) > 0;
            if (stands && from < 0) from = x;
            if (stands || from < 0) continue;
            // a claw or a blade touches the ground with its tip alone
            const int tip = 18;
            var (middle, half) = x - from < tip * Fine ? (Enumerable.Range(from, x - from).MaxBy(Low), 4f) : ((from + x) / 2, (x - from) / 2f / Fine);
            soles.Add(((float)middle / Fine, half, (float)Low(middle) / Fine));
            from = -1;
        }
        c.Spot((heel + toe) / 2f / Fine + 10, soles.Count > 0 ? soles.Average(s => s.Low) : floor, (toe - heel) / 1.8f / Fine + 10, 15,
            Tone.Dusk.Fade(.2f), .05f);
        if (soles.Count > 1) Join(c, new(soles[0].Middle, soles[0].Low - 3), new(soles[^1].Middle, soles[^1].Low - 3));
        foreach (var (x, half, low) in soles) c.Spot(x + MathF.Min(5, half * .3f), low - 1, half * 1.3f + 6, 8.5f, Tone.Ink.Fade(.62f), .45f);
    }

    /// <summary>The shadows of both feet run into one another, and are weakest between them.</summary>
    static void Join(SKCanvas c, SKPoint left, SKPoint right)
    {
        var (near, between) = (Tone.Dusk.Fade(.5f), Tone.Dusk.Fade(.2f));
        using var shape = new Ribbon([left, right], _ => 9).Outline;
        using var shader = SKShader.CreateLinearGradient(left, right, [near, between, between, near], [0, .35f, .65f, 1], SKShaderTileMode.Clamp);
        using var soft = new SKPaint { Shader = shader, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        c.DrawPath(shape, soft);
    }

    /// <summary>How far a figure reaches to both sides, from a height down.</summary>
    static (int Left, int Right) Extent(SKImage picture, int top)
    {
        using var pixels = picture.PeekPixels();
        var columns = Enumerable.Range(0, pixels.Width)
            .Where(x => Enumerable.Range(top / 8, (pixels.Height - top) / 8).Any(y => pixels.GetPixelColor(x, y * 8).Alpha > 200)).ToList();
        return columns is [var first, .., var last] ? (first, last) : (pixels.Width / 2, pixels.Width / 2);
    }
}
