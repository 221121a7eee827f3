/*
 * Tells from which of four kinds of model an entry was built.
 */
namespace Pelso.Scene.InventoryList;

public enum ItemType { Item, GashaTicket, Dearness, Sticker }
