/*
 * Adds nothing to DialogStateModel but a type of its own, by which GetModel finds it.
 */
namespace Pelso.Scene.Dialog;

public sealed class WebViewDialogModelDialogState : DialogStateModel;
