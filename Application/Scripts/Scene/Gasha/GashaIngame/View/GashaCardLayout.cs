using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>One card on the whole screen, with the timelines that bring it in, hold it and take it away.</summary>
public sealed record GashaCardLayout(
    SceneObject Root, Director Start, Director Wait, Director End, OskorImage CardImage, Text NickName, Text CharaName, SceneObject NewObj,
    SceneObject WhiteOut)
{
    public void Show(GashaRollData card, Sprite? picture)
    {
        Root.SetActive(true);
        // The last one may have been tapped while it swayed.
        Wait.Rewind();
        NewObj.SetActive(card.IsNew);
        (CardImage.Sprite, NickName.Value, CharaName.Value) = (picture, card.CardModel.CardName, card.CardModel.CharaModel.CharaName);
    }

    public void Hide()
    {
        Root.SetActive(false);
        WhiteOut.SetActive(false);
    }
}
