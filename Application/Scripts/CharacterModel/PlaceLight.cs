using System.Numerics;
using Pelso.Engine.Assets;

namespace Pelso.Live2D;

/// <summary>What the light of a place does to a hero who stands there.</summary>
/// <param name="Tint">everything is multiplied by it</param>
/// <param name="Lamp">colour and strength of the rim</param>
/// <param name="Side">-1 when the lamp is on the left, 1 on the right</param>
/// <param name="Paper">what white paper looks like there</param>
public readonly record struct PlaceLight(Vector4 Tint, Vector4 Lamp, float Side, Vector4 Paper)
{
    public const string Table = "UI/Kit/HeroLights.txt";

    /// <summary>As bright as they were painted.</summary>
    public static readonly PlaceLight None = new(Vector4.One, default, -1, Vector4.One);

    static Dictionary<string, PlaceLight> _places = [];

    /// <summary>
    /// What makes white as dark as the tint does when it lies over a figure. Black gets a little of the light's colour, as outlines do in such air.
    /// </summary>
    public SKColor Veil
    {
        get
        {
            var density = 1 - MathF.Min(Tint.X, MathF.Min(Tint.Y, Tint.Z));
            if (density < .5f / 255) return default;
            var color = (Tint - new Vector4(1 - density)) / density * 255;
            return new((byte)MathF.Round(color.X), (byte)MathF.Round(color.Y), (byte)MathF.Round(color.Z), (byte)MathF.Round(density * 255));
        }
    }

    /// <param name="table">a line for each picture of a place</param>
    public static void Read(string table) => _places = TextTable.Parse(Table, table).Rows.ToDictionary(static row => row["picture"],
        static row => new PlaceLight(Color(row, "tint"), Color(row, "lamp") with { W = row.Float("strength") }, row.Float("side"), Color(row, "paper")));

    public static PlaceLight Of(string picture) => _places.GetValueOrDefault(picture, None);

    public static PlaceLight Mix(PlaceLight a, PlaceLight b, float share) =>
        new(Vector4.Lerp(a.Tint, b.Tint, share), Vector4.Lerp(a.Lamp, b.Lamp, share), float.Lerp(a.Side, b.Side, share),
            Vector4.Lerp(a.Paper, b.Paper, share));

    /// <param name="share">of the shade's depth</param>
    public PlaceLight Behind(Vector4 shade, float share) => this with { Tint = Tint * Vector4.Lerp(Vector4.One, shade, share) };

    static Vector4 Color(TextRow row, string column)
    {
        var color = SKColor.Parse(row[column]);
        return new Vector4(color.Red, color.Green, color.Blue, 255) / 255;
    }
}
