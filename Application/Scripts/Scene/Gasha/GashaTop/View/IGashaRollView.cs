namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The panel from which a gacha is drawn.</summary>
public interface IGashaRollView
{
    SceneObject Object { get; }

    void UpdateGashaInfo(GashaModel gashaModel, Sprite? logoSprite);
}
