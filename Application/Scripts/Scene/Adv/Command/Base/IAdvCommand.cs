namespace Pelso.Scene.Adv.Command;

/// <summary>One row of a script, as the view runs and undoes it.</summary>
public interface IAdvCommand
{
    /// <summary>Holds the story.</summary>
    bool IsCommandWait { get; }
    bool IsExecuted { get; set; }
    /// <summary>The keyword.</summary>
    string Command { get; }
    int Seq { get; }

    /// <summary>A command that still holds the story takes the question as a tap.</summary>
    bool CanNextCommand();
    void MoveCommand();
    void BackButtonCommand();
    /// <summary>Whether a step back ends here.</summary>
    bool BackButtonCommandWait();
    void AdvWaitClear();
    void OutSoundStop();
    void NextPrevMoveCommand();
    void AdvEndProcess();
    IAdvCommand CloneCommand();
}
