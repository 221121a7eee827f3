/*
 * Gives the research skill list its own type; its behaviour comes from PanelListViewBase.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneDetailDialogViewResearchPartSkillList : PanelListViewBase;
