namespace Pelso.ContentBuild.Heroes;

/// <summary>Gives each cell of a surface a value from 0 to 1, without any pattern.</summary>
static class Grit
{
    public static float At(float x, float y, int layer = 0)
    {
        var mixed = (uint)((int)MathF.Floor(x) * 374761393 + (int)MathF.Floor(y) * 668265263 + layer * 1442695041);
        mixed = (mixed ^ mixed >> 13) * 1274126177;
        return ((mixed ^ mixed >> 16) & 0xFFFF) / 65535f;
    }

    /// <summary>Round grains, some dark and some pale.</summary>
    public static float Speck(float x, float z, float cell)
    {
        var (column, row) = (MathF.Floor(x / cell), MathF.Floor(z / cell));
        var (kind, size) = (At(column, row, 2), .18f + .26f * At(column, row, 3));
        var (right, down) = (x / cell - column - .5f, z / cell - row - .5f);
        return right * right + down * down > size * size ? 0 : kind < .3f ? -.09f : kind > .8f ? .1f : 0;
    }
}
