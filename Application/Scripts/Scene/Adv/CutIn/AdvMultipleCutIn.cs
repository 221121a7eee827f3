namespace Pelso.Scene.Adv;

/// <summary>One of several panels that stand side by side, perhaps with a character in it.</summary>
public sealed class AdvMultipleCutIn : AdvStatefulItem
{
    [Field] SceneObject charaParant = null!;
    [Field] Canvas canvas = null!;

    public SceneObject CharaParent => charaParant;
    public AdvLive2dChr? AdvLive2DChr { get; private set; }
    public int CutInOrder => canvas.SortingOrder;

    public void SetSortLayer(int order) => canvas.SortingOrder = order;

    public void SetLive2dChara(AdvLive2dChr chara) => AdvLive2DChr = chara;

    public void PlayLastAnimEnd() => Play(AnimName, 1f);

    /// <summary>A panel that is hidden gives its character's camera to others.</summary>
    public override void SetActive(bool enable)
    {
        base.SetActive(enable);
        if (enable) AdvLive2DChr?.Appear();
        else AdvLive2DChr?.Live2dHide(false);
    }
}
