/*
 * Uses the base rules unchanged: any card that passes the filter is offered.
 */
namespace Pelso.Scene.Dialog.ListCard01;

public sealed class ListCard01DialogModelControlTypeAll(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args);
