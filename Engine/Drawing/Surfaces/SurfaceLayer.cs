namespace Pelso.Engine.Drawing;

/// <summary>One thing that is painted in or round the outline of a surface.</summary>
public abstract record SurfaceLayer
{
    /// <summary>The only colours upon which this layer is painted; without any it is upon all.</summary>
    public IReadOnlyList<SKColor> OnlyOn { get; init; } = [];

    /// <summary>Colours upon which this layer is left out.</summary>
    public IReadOnlyList<SKColor> NotOn { get; init; } = [];

    public bool IsOn(SKColor main) => (OnlyOn.Count == 0 || OnlyOn.Contains(main)) && !NotOn.Contains(main);

    /// <summary>How far it goes beyond the outline.</summary>
    public virtual float Reach => 0;

    public abstract void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under);

    public sealed record Shadow(float Drop, float Blur, ColorWords Color) : SurfaceLayer
    {
        public override float Reach => Drop + Blur * 2.5f;

        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under)
        {
            var color = Color.On(main, under);
            canvas.Shadow(shape, Drop, Blur, color.Alpha / 255f);
        }
    }

    /// <summary>Round the outline, so wide outside of it. What is painted later covers the inner half.</summary>
    public sealed record Line(float Width, ColorWords Color) : SurfaceLayer
    {
        public override float Reach => Width;
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under) =>
            canvas.Line(shape, Color.On(main, under), Width * 2);
    }

    /// <summary>
    /// Round a sign, in the measure of the grid that it is drawn on. Small ones have none in the colour beneath, like the letters beside them.
    /// </summary>
    public sealed record SignLine(float Grid, ColorWords Color) : SurfaceLayer
    {
        /// <summary>Smaller signs are plain.</summary>
        public const float LeastOutlined = 40;

        const float Width = 7;

        public override float Reach => 8;

        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under)
        {
            if (Color.IsFixed || area.Height >= LeastOutlined) canvas.Line(shape, Color.On(main, under), Width * Math.Min(area.Width, area.Height) / Grid);
        }
    }

    /// <summary>One colour, or a run from the top down or towards the lower right.</summary>
    public sealed record Fill(IReadOnlyList<ColorWords> Colors, bool IsDiagonal) : SurfaceLayer
    {
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under)
        {
            if (Colors.Count == 1) canvas.Fill(shape, Colors[0].On(main, under));
            else canvas.Fill(shape, new SKPoint(area.Left, area.Top), new SKPoint(IsDiagonal ? area.Right : area.Left, area.Bottom),
                [.. Colors.Select(color => color.On(main, under))]);
        }
    }

    /// <summary>Along the outline, so wide inside of it, in a run towards the lower right; the middle stays open.</summary>
    public sealed record Rim(float Width, IReadOnlyList<ColorWords> Colors) : SurfaceLayer
    {
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under) => canvas.Inside(shape, () =>
        {
            using var builder = new SKPathBuilder();
            using var paint = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = Width * 2, StrokeJoin = SKStrokeJoin.Round };
            paint.GetFillPath(shape, builder);
            using var outline = builder.Detach();
            canvas.Fill(outline, new SKPoint(area.Left, area.Top), new SKPoint(area.Right, area.Bottom),
                Colors.Count == 1 ? [Colors[0].On(main, under), Colors[0].On(main, under)] : [.. Colors.Select(color => color.On(main, under))]);
        });
    }

    /// <summary>A flat part inside the outline, such as a shade at the foot or a light along the upper rim.</summary>
    public sealed record Part(SurfaceShape Shape, ColorWords Color) : SurfaceLayer
    {
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under) => canvas.Inside(shape, () =>
        {
            using var part = Shape.In(area);
            canvas.Fill(part, Color.On(main, under));
        });
    }

    /// <summary>Halftone that grows towards the lower right.</summary>
    public sealed record Dots(float Pitch, ColorWords Color) : SurfaceLayer
    {
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under) => canvas.Dots(shape,
            new(area.Left + area.Width * .45f, area.Top), new(area.Right + area.Width * .1f, area.Bottom), Color.On(main, under), Pitch);
    }

    public sealed record Stripes(SurfaceShape? Inside, float Width, float Gap, ColorWords Color) : SurfaceLayer
    {
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under)
        {
            if (Inside == null)
            {
                canvas.Stripes(shape, Color.On(main, under), Width, Gap);
                return;
            }
            canvas.Inside(shape, () =>
            {
                using var part = Inside.In(area);
                canvas.Stripes(part, Color.On(main, under), Width, Gap);
            });
        }
    }

    /// <summary>A sign in the middle, outlined.</summary>
    public sealed record Sign(SKPath Path, float Size, ColorWords Color, ColorWords Edge) : SurfaceLayer
    {
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under)
        {
            var place = SKRect.Create(area.MidX - Size / 2, area.MidY - Size / 2, Size, Size);
            using var sign = new SurfaceShape.Sign(Path, Look.SignGrid).In(place);
            canvas.Line(sign, Edge.On(main, under), 8 * Size / Look.SignGrid);
            canvas.Fill(sign, Color.On(main, under));
        }
    }

    /// <summary>Soft light inside the outline; its middle and its reach are hundredths of the area.</summary>
    public sealed record Light(float X, float Y, float Far, ColorWords Color) : SurfaceLayer
    {
        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under) => canvas.Inside(shape, () =>
        {
            canvas.Translate(area.Left + area.Width * X / 100, area.Top + area.Height * Y / 100);
            canvas.Scale(area.Width * Far / 100, area.Height * Far / 100);
            canvas.Glow(0, 0, 1, Color.On(main, under));
        });
    }

    /// <summary>Light round the outline.</summary>
    public sealed record Glow(float Radius, ColorWords Color) : SurfaceLayer
    {
        public override float Reach => Radius;

        public override void Paint(SKCanvas canvas, SKPath shape, SKRect area, SKColor main, SKColor under)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = Color.On(main, under) };
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Radius / 2.5f);
            paint.MaskFilter = blur;
            canvas.DrawPath(shape, paint);
        }
    }
}
