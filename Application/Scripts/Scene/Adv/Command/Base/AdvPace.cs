namespace Pelso.Scene.Adv.Command;

/// <summary>When the story goes on after a command.</summary>
public enum AdvPace
{
    Immediate,
    NextFrame,
    /// <summary>When its effect has ended; with "NoWait" at once.</summary>
    UnlessNoWait,
    /// <summary>At once; with "Wait" when its effect has ended.</summary>
    OnWait,
    /// <summary>When its effect has ended, whatever the row says.</summary>
    Finish,
    /// <summary>When the command itself says so, or is forced to.</summary>
    Hold,
}
