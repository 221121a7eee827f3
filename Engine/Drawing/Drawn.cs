namespace Pelso.Engine.Drawing;

/// <summary>A component that puts something on the screen.</summary>
public abstract class Drawn : Component
{
    [Field] SKColor _color = SKColors.White;

    public SKColor Color
    {
        get => _color;
        set
        {
            if (_color == value) return;
            _color = value;
            World.Touch();
        }
    }

    protected internal abstract void Draw(Pen pen);
}

/// <summary>Something in the world that stands in no canvas: a sprite, a figure, particles.</summary>
public abstract class WorldDrawn : Drawn
{
    /// <summary>Higher ones are in front; equal ones go by their place in the hierarchy.</summary>
    public int SortingOrder { get; set; }
}

/// <summary>Changes how everything below its object is drawn: a group's opacity, a mask, a hole.</summary>
public interface IDrawScope
{
    bool IncludesOwnObject { get; }
    void Begin(Pen pen);
    void End(Pen pen);
}
