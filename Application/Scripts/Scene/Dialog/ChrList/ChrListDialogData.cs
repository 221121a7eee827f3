using Pelso.Engine.Rigs;

namespace Pelso.Scene.Dialog.ChrList;

/// <param name="IsSwitch">one of the two forms that share a cell</param>
public sealed record ChrListDialogData(CharaModel CharaModel, ChrListDialogDefines.CharacterStatus Status, Rig? SkeletonDataAsset, bool IsSwitch);
