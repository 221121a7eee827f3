using System.Globalization;
using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>Reads the cells of a row. A blank one gives the default; one that is no number keeps the script from loading.</summary>
public static class AdvColumn
{
    extension(string? cell)
    {
        public bool IsBlank => string.IsNullOrWhiteSpace(cell);

        public string Or(string blank) => cell.IsBlank ? blank : cell!;

        public int Int(int blank = 0) => cell.IsBlank ? blank : int.Parse(cell!, CultureInfo.InvariantCulture);

        public float Float(float blank = 0) => cell.IsBlank ? blank : float.Parse(cell!, CultureInfo.InvariantCulture);

        /// <summary>What is no number counts as 0.</summary>
        public float LenientFloat(float blank = 0) => cell.IsBlank ? blank : float.TryParse(cell, CultureInfo.InvariantCulture, out var value) ? value : 0;

        /// <summary>"1_2"; both parts have to be there.</summary>
        public (int First, int Second) IntPair(int blank = 0) => cell.IsBlank
            ? (blank, blank)
            : cell!.Split('_') is [var first, var second, ..] ? (first.Int(), second.Int()) : throw new FormatException($"'{cell}' is not two numbers");

        /// <summary>"1_2"; a single number counts as blank.</summary>
        public Vector2 Pair(float blank = 0) => cell?.Split('_') is [var x, var y, ..] ? new(x.Float(), y.Float()) : new(blank);

        public Vector3 Triple(float blank = 0) => cell?.Split('_') is [_, _, ..] parts ? new(parts[0].Float(), parts[1].Float(), parts[2].Float()) : new(blank);

        /// <summary>The cell says where the picture is to come; the camera goes the opposite way.</summary>
        public Vector3 SetParameterMove(float z = 0) => cell?.Contains('_') == true ? new(-cell.Pair(), z) : default;

        /// <summary>Labels or names, parted by commas or line breaks.</summary>
        public string[] Labels() => cell?.Split([',', '\n'], StringSplitOptions.RemoveEmptyEntries) ?? [];

        /// <summary>Six hexadecimal digits, with or without "#".</summary>
        public SKColor Color(string blank = "000000") => SKColor.Parse(cell.Or(blank).TrimStart('#')[..6]);
    }
}
