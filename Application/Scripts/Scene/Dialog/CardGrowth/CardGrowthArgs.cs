namespace Pelso.Scene.Dialog;

/// <summary>Each growth dialog has the card for its argument, and leaves the opener to look at the card again.</summary>
public sealed record CardGrowthArgs(CardModel CardModel) : IDialogArgs;
