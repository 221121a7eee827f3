namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>A plane of a place, on which something flat is drawn: its origin, and where x and y of the drawing lead.</summary>
readonly record struct Face(V Origin, V Right, V Down)
{
    public bool IsLevel => Right.Y == 0 && Down.Y == 0;
    public bool IsFloor => IsLevel && Origin.Y == 0;
    public bool IsCeiling => IsLevel && Origin.Y > Stage.Eye;

    /// <summary>Not the floor, nor a wall that begins there and leads down to the water.</summary>
    public bool Rises => Origin.Y > 0 || Origin.Y == 0 && !IsLevel && Right.Z == 0;

    /// <summary>Leads from the drawing to the screen.</summary>
    /// <param name="middle">the vanishing point</param>
    public SKMatrix Seen(float middle)
    {
        const float focus = Stage.Focus, horizon = Stage.Horizon;
        var (o, right, down) = this;
        var k = 1 / MathF.Max(1, MathF.Abs(o.Z));
        return new(
            (focus * right.X + middle * right.Z) * k, (focus * down.X + middle * down.Z) * k, (focus * o.X + middle * o.Z) * k,
            (horizon * right.Z - focus * right.Y) * k, (horizon * down.Z - focus * down.Y) * k, (focus * (Stage.Eye - o.Y) + horizon * o.Z) * k,
            right.Z * k, down.Z * k, o.Z * k);
    }

    /// <summary>Every point moved by its height times <paramref name="way"/>: with a y of -1 onto the floor, with -2 into its mirror.</summary>
    public Face Thrown(V way)
    {
        return new(Throw(Origin), Throw(Right), Throw(Down));

        V Throw(V p) => new(p.X + p.Y * way.X, p.Y + p.Y * way.Y, p.Z + p.Y * way.Z);
    }
}
