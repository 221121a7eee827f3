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
}
