using System.Numerics;
using Pelso.Live2D;

namespace Pelso.SystemManager;

/// <summary>Finds the guide a place beside what she talks about, on no face, and on no more controls and words than she must.</summary>
public sealed class GuidePlace
{
    /// <summary>Between the places that are compared, and from the screen's edge.</summary>
    const float Step = 20, Margin = 36;
    /// <summary>A face or a lit thing is worth more than anything else that she may cover.</summary>
    const float Lit = 30, Face = 30, Control = 2.5f, Words = 2.5f;
    /// <summary>A clear control with less area than this lies over a picture; a larger one over the place.</summary>
    const float CardArea = 150_000;
    /// <summary>What is drawn into a smaller picture than this is a small figure, whose head and trunk fill its middle.</summary>
    const float SmallFigure = 500;
    /// <summary>Of most words.</summary>
    const float UsualSize = 22;
    /// <summary>For each unit of the way to what is lit or else to her usual place, and what a better place must be worth to leave the present one.</summary>
    const float ToAim = 9, ToHome = 3, Calm = 6000;

    readonly RectTransform _screen;
    readonly List<(Area Area, float Worth)> _things = [];
    Vector2? _aim;

    /// <param name="own">the overlay, whose own texts don't count</param>
    public GuidePlace(RectTransform screen, Transform own, IEnumerable<RectTransform> lit)
    {
        _screen = screen;
        foreach (var thing in lit) AddLit(thing);
        foreach (var face in FilmController.Faces) Add(face.Min, face.Max, Face, 8);
        var isCovered = DialogManager.Waiting.Count > 0;
        foreach (var root in World.Roots)
        foreach (var part in root.GetComponentsInChildren<Graphic>())
        {
            var isControl = part.Object.GetComponent<OskorButton>() != null;
            var isFigure = part is OskorRawImage { RenderTexture: not null } && part.Rect.Area.Size.X < SmallFigure;
            if (!isControl && !isFigure && part is not Text { Value.Length: > 0 } && !IsDigit(part)) continue;
            var layer = part.Object.Layer;
            var isClear = part.Color.Alpha == 0 && !(isControl && part.Rect.Size.X * part.Rect.Size.Y < CardArea);
            if (!part.IsActive || isClear || isCovered && layer < (int)Layer._80_Window || IsBelow(part.Transform, own)) continue;
            if (part.Object.GetComponentInParent<CanvasGroup>() is { AlphaInHierarchy: < .3f }) continue;
            if (isControl && layer == (int)Layer._90_Effect02) AddLit(part.Rect);
            else if (isFigure) Add(Part(part.Rect, .3f, .3f), Part(part.Rect, .7f, .75f), Face, 0);
            else Add(part.Rect, isControl ? Control : Words * Loudness(part));
        }
    }

    /// <summary>What she points at, in holes and above the filter.</summary>
    public List<RectTransform> LitThings { get; } = [];

    /// <summary>The lower left corner of the best place on the screen.</summary>
    /// <param name="home">where she would be if nothing were in the way</param>
    /// <param name="now">where she is, if she is there already</param>
    public Vector2 Find(Vector2 size, Vector2 home, Vector2? now)
    {
        var (min, max) = (_screen.Area.Min + new Vector2(Margin), _screen.Area.Max - new Vector2(Margin) - size);
        home = Vector2.Clamp(home, min, Vector2.Max(min, max));
        var (best, least) = (home, Cost(home));
        for (var x = min.X; x <= max.X; x += Step)
        for (var y = min.Y; y <= max.Y; y += Step)
        {
            var cost = Cost(new(x, y));
            if (cost < least) (best, least) = (new(x, y), cost);
        }
        return now is { } place && Vector2.Clamp(place, min, max) == place && Cost(place) < least + Calm ? place : best;

        float Cost(Vector2 place)
        {
            var cost = _aim is { } aim ? Gap(place, size, aim) * ToAim : Vector2.Distance(place, home) * ToHome;
            foreach (var (area, worth) in _things)
            {
                var overlap = Vector2.Min(place + size, area.Max) - Vector2.Max(place, area.Min);
                if (overlap is { X: > 0, Y: > 0 }) cost += overlap.X * overlap.Y * worth;
            }
            return cost;
        }
    }

    /// <summary>What is written larger matters more.</summary>
    static float Loudness(Graphic words)
    {
        var size = words is Text text ? text.Size : words.Rect.Size.Y;
        return MathF.Max(1, size * size / (UsualSize * UsualSize));
    }

    static bool IsDigit(Graphic part) => part is OskorImage && part.Transform.Parent?.Object.GetComponent<SpriteNumRow>() != null;

    static Vector2 Part(RectTransform rect, float x, float y) => rect.ToWorld(rect.Area.Min + rect.Area.Size * new Vector2(x, y));

    static float Gap(Vector2 place, Vector2 size, Vector2 aim) => Vector2.Distance(Vector2.Clamp(aim, place, place + size), aim);

    static bool IsBelow(Transform? place, Transform top)
    {
        for (; place != null; place = place.Parent)
            if (place == top) return true;
        return false;
    }

    void AddLit(RectTransform thing)
    {
        LitThings.Add(thing);
        _aim = _screen.ToLocal(thing.ToWorld(thing.Area.Center));
        Add(thing, Lit, 24);
    }

    void Add(RectTransform thing, float worth, float margin = 0) => Add(thing.ToWorld(thing.Area.Min), thing.ToWorld(thing.Area.Max), worth, margin);

    void Add(Vector2 min, Vector2 max, float worth, float margin)
    {
        (min, max) = (_screen.ToLocal(min), _screen.ToLocal(max));
        (min, max) = (Vector2.Min(min, max) - new Vector2(margin), Vector2.Max(min, max) + new Vector2(margin));
        _things.Add((new(min, max - min), worth));
    }
}
