/*
 * Gives the shared details dialog a type of its own, by which this list's presenter looks it up.
 */
namespace Pelso.Scene.Torix.TorixChaostoneList;

public sealed class TorixChaostoneListModelDialog : TorixChaostoneModelDialogBase;
