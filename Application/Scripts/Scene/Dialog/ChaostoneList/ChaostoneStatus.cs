namespace Pelso.Scene.Dialog.ChaostoneList;

/// <summary>How a stone stands to the deck that is being edited.</summary>
public enum ChaostoneStatus { None, Setting, Remove, Disable, Same }
