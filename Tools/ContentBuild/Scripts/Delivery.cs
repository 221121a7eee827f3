using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Scripts;

/// <summary>How a line is said: a face, perhaps a motion, and words with a plus for its window and voice.</summary>
sealed class Delivery
{
    const string Shake = "x=9 y=6 time=0.35";
    static readonly string[] _windows = ["+loud", "+machine", "+bare"], _others = ["+shake", "+mute", "+off", "+phone"];

    readonly string[] _marks;

    public Delivery(TextRow row)
    {
        var words = row.Words("how").ToLookup(word => word[0] == '+');
        (Look, _marks) = ([.. words[false]], [.. words[true]]);
        if (_marks.Except([.. _windows, .. _others]).FirstOrDefault() is { } odd)
            throw row.Wrong($"'{odd}' is none of {string.Join(' ', [.. _windows, .. _others])}");
    }

    public string[] Look { get; }
    public string Mood => Look.FirstOrDefault("normal");
    public string Window => Array.FindIndex(_windows, _marks.Contains) is >= 0 and var window ? $"{window + 2}" : Mood == "shout" ? "2" : "";
    public string WindowShake => _marks.Contains("+shake") ? Shake : "";
    public bool IsMute => _marks.Contains("+mute");
    public bool IsOnPhone => _marks.Contains("+phone");
    /// <summary>The figure neither comes on nor changes its face.</summary>
    public bool IsOff => _marks.Contains("+off");
}
