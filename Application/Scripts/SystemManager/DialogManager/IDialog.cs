namespace Pelso.SystemManager;

/// <summary>What a dialog is opened with.</summary>
public interface IDialogArgs;

/// <summary>What the player's choice in a dialog amounts to.</summary>
public interface IDialogResult;

/// <summary>Which of the buttons was tapped, from 0.</summary>
public interface IDialogButtonResult : IDialogResult
{
    int ButtonIndex { get; }
}

public interface IDialog
{
    DialogSize DialogSize { get; }
    string TitleText { get; }
    DialogButtonType TopButtonType { get; }
    DialogButtonType BotButtonType { get; }
    string DialogBodyPath { get; }
    IDialogFacilitator CreateFacilitator();
}

/// <summary>One opening of a dialog, step by step.</summary>
public interface IDialogFacilitator
{
    void SetDialogArgs(IDialogArgs? dialogArgs);
    Task Download(CancellationToken cancellationToken);
    Task Load(CancellationToken cancellationToken);
    void SetDialogFrame(IDialogFrame dialogFrame);
    Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken);
    Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken);
    Task AfterDialogIn(CancellationToken cancellationToken);
    Task<IDialogResult> DialogMain(CancellationToken cancellationToken);
    void SetBackKeyAction(CancellationToken cancellationToken);
    Task BeforeDialogOut(CancellationToken cancellationToken);
    Task AfterDialogOut(CancellationToken cancellationToken);
    Task Unload(CancellationToken cancellationToken);
}
