/*
 * Takes the player from the stone list to the sale.
 */
using Pelso.Scene.Torix.TorixChaostoneSell;

namespace Pelso.Scene.Torix.TorixChaostoneList;

public sealed class TorixChaostoneListModelScene : ModelBase
{
    public void MoveChaostoneSell() => TorixChaostoneSellScene.ToNextScene();
}
