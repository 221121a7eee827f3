using System.Text;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Tells the game how the light of each painted place falls on the living heroes before it.</summary>
public sealed class HeroLightMaker : IMaker
{
    const string Table = "Application/Resource/UI/Kit/HeroLights.txt";

    /// <summary>So much of the place's tint reaches a hero, who must still stand out. At night more of it would leave the face grey.</summary>
    const float Share = 1 / 3f, NightShare = 1 / 14f;

    /// <summary>As the pictures of a place are numbered.</summary>
    static readonly Hour[] Hours = [Hour.Day, Hour.Evening, Hour.Night];

    static readonly SKColor Bulb = Tone.Hex("FFE2A0"), NightPaper = Tone.Hex("CFC8F4");

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Scenery", .. BrushSources.All];

    public IEnumerable<Product> Products(string root)
    {
        var rows = from place in new Atlas(root).Places
                   from hour in Hours.Index()
                   select Row($"Bg02_{place.Picture:D4}_01_01_{hour.Index + 1:D2}", place, Light.At(hour.Item));
        var table = string.Join('\n', ["picture\ttint\tlamp\tstrength\tside\tpaper", .. rows, ""]);
        return [new(Table, table, () => Encoding.UTF8.GetBytes(table))];
    }

    static string Row(string picture, Place place, Light light)
    {
        var tint = Tone.White.Mix(light.Shade(place.Kind).Tint, light.Hour == Hour.Night ? NightShare : Share);
        var lamp = place.Kind switch
        {
            Kind.Stone => place.Colour.Color().Mix(Tone.White, .5f),
            Kind.Open when light.Lamps > .5f => Bulb,
            Kind.Closed => light.Beam,
            _ => light.Sun,
        };
        var side = (place.Kind == Kind.Street ? light.Fall : Light.RoomFall).X > 0 ? -1 : 1;
        var paper = light.Hour == Hour.Night ? NightPaper : Tone.White;
        return FormattableString.Invariant($"{picture}\t{Hex(tint)}\t{Hex(lamp)}\t{.7f + .2f * light.Lamps:0.##}\t{side}\t{Hex(paper)}");
    }

    static string Hex(SKColor color) => $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
}
