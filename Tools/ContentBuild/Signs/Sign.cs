using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Signs;

static class Sign
{
    /// <summary>A cut-out sign. Its inputs are its size and the lines of the sheets it was made from.</summary>
    public static Product Of(string path, int width, int height, string inputs, Action<SKCanvas> paint) =>
        new(path, $"{width} {height} {inputs}", () => Picture.Cutout(width, height, paint));

    /// <summary>A picture that fills its frame to the edges.</summary>
    public static Product Full(string path, int width, int height, string inputs, Action<SKCanvas> paint) =>
        new(path, $"{width} {height} {inputs}", () => Picture.Photo(width, height, paint));
}
