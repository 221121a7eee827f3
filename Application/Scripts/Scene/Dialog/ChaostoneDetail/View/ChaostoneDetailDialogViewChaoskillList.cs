/*
 * Gives the Chaoskill list its own type; its behaviour comes from PanelListViewBase.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneDetailDialogViewChaoskillList : PanelListViewBase;
