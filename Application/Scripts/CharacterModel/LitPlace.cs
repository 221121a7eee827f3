namespace Pelso.Live2D;

/// <summary>A background whose light falls on the living heroes who stand before it.</summary>
public sealed class LitPlace : Component
{
    static readonly List<LitPlace> Seen = [];

    /// <summary>Its own one, if none is named.</summary>
    [Field(Optional = true)] Image? _image;

    /// <summary>Of all that are seen, those in front over those behind, so that it changes as they fade.</summary>
    public static PlaceLight Light
    {
        get
        {
            Seen.Sort(static (a, b) => a.Transform.SiblingIndex.CompareTo(b.Transform.SiblingIndex));
            var light = PlaceLight.None;
            foreach (var place in Seen) light = PlaceLight.Mix(light, place.Own, place._image!.Color.Alpha / 255f);
            return light;
        }
    }

    /// <summary>A place in the colours of a feeling has no lamps.</summary>
    PlaceLight Own => _image!.Material == null && _image.ShownSprite is { } picture ? PlaceLight.Of(picture.Name) : PlaceLight.None;

    protected override void OnCreated() => _image ??= Object.GetComponent<Image>() ?? throw new InvalidOperationException($"{Object.Path} shows no place");
    protected override void OnEnabled() => Seen.Add(this);
    protected override void OnDisabled() => Seen.Remove(this);
}
