using System.Numerics;
using System.Runtime.CompilerServices;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

enum Finish { Cloth, Silk, Leather, Enamel, Wood, Metal, Skin, Crystal }

/// <summary>What a surface is made of.</summary>
sealed record Stuff(SKColor Colour, Finish Finish = Finish.Cloth, float Glow = 0)
{
    public static Stuff Of(string colour, Finish finish = Finish.Cloth, float glow = 0) => new(Tone.Hex(colour), finish, glow);

    /// <summary>How softly light ends on it, from 0 to 1.</summary>
    public float Soft { get; init; }

    /// <summary>How much of the ground shines through, from 0 to 1.</summary>
    public float Clear { get; init; }

    /// <summary>No line runs between stuffs of one kind.</summary>
    public string Kind { get; init; } = $"{Colour} {Finish}";

    /// <summary>The cloth that it is woven into or printed on, whose light and shade it has.</summary>
    public Stuff? Ground { get; private init; }

    /// <summary>A pattern on other cloth.</summary>
    public static Stuff On(Stuff ground, string colour) => On(ground, Tone.Hex(colour));

    public static Stuff On(Stuff ground, SKColor colour) => new(colour, ground.Finish, ground.Glow)
    {
        Kind = ground.Kind, Soft = ground.Soft, IsMatt = ground.IsMatt, IsDull = ground.IsDull, Ground = ground,
    };

    /// <summary>Steps from one colour to another, without lines between them.</summary>
    /// <param name="kind">if others belong to it</param>
    public static Stuff[] Run(string from, string to, Finish finish, int steps = 24, string? kind = null) =>
        [.. Enumerable.Range(0, steps).Select(i => new Stuff(Tone.Hex(from).Mix(Tone.Hex(to), i / (steps - 1f)), finish) { Kind = kind ?? from + to })];

    /// <summary>One of such steps, from 0 to 1.</summary>
    public static Stuff Of(Stuff[] run, float at) => run[(int)(Math.Clamp(at, 0, 1) * (run.Length - 1))];

    /// <summary>A hand tells as much as a face, and is as light.</summary>
    public bool IsGlove { get; init; }

    /// <summary>Wool and cotton never gleam.</summary>
    public bool IsMatt { get; init; }

    /// <summary>Its lit side is of one tone, on which a gleam would look like a cloud.</summary>
    public bool IsDull { get; init; }

    /// <summary>Whether the shade of a hand would look like a stain on it.</summary>
    public bool IsPaper { get; init; }

    /// <summary>Cloth, or what is sewn like it.</summary>
    public bool IsWoven => Finish is Finish.Cloth or Finish.Silk or Finish.Leather or Finish.Enamel;

    // All that ask for one get the same, since no line runs within a stuff; and a copy that is changed gets one of its own.
    static readonly ConditionalWeakTable<Stuff, Stuff> _creases = [], _ridges = [];
    static readonly ConditionalWeakTable<Stuff, Stuff[]> _folds = [];

    /// <summary>The same in the depth of a fold, where hardly any light comes.</summary>
    public Stuff Fold => Folded(1);

    /// <param name="depth">from 0 to 1, where the fold is deepest</param>
    public Stuff Folded(float depth)
    {
        const int steps = 8;
        return IsWoven && depth > 0 ? _folds.GetValue(this, static stuff =>
            [.. Enumerable.Range(1, steps).Select(step => step / (float)steps).Select(deep =>
                stuff with { Depth = deep, Ground = stuff.Ground?.Folded(deep) })])[(int)MathF.Ceiling(depth * steps) - 1] : this;
    }

    public float Depth { get; private init; }

    /// <summary>The line that is drawn where a fold is deepest.</summary>
    public Stuff Crease => IsWoven ? _creases.GetValue(this, static stuff => stuff with { IsDrawn = true, Ground = null }) : this;

    public bool IsDrawn { get; private init; }

    /// <summary>The same where it rises beside a fold, and catches the light.</summary>
    public Stuff Ridge => IsWoven ? _ridges.GetValue(this, static stuff => stuff with { IsRaised = true, Ground = stuff.Ground?.Ridge }) : this;

    public bool IsRaised { get; private init; }

    /// <summary>How light it seems, from 0 to 1.</summary>
    public float Pale => Base.X * .3f + Base.Y * .55f + Base.Z * .15f;

    /// <summary>White, or the palest tint of a colour.</summary>
    public bool IsWhitish => MathF.Min(Base.X, MathF.Min(Base.Y, Base.Z)) > .65f;

    public Vector3 Base { get; } = Colour.ToVector();
    public Vector3 Shade { get; } = Shades(Colour, Finish).Shade.ToVector();
    public Vector3 Light { get; } = Shades(Colour, Finish).Light.ToVector();
    public Vector3 Line { get; } = Shades(Colour, Finish).Line.ToVector();

    static Shades Shades(SKColor colour, Finish finish) => finish == Finish.Skin ? Heroes.Shades.Skin(colour) : Heroes.Shades.Of(colour);
}
