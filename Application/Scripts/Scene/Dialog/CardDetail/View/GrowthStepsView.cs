using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>A row of limit breaks or trainings: those reached are lit, those aimed at glimmer.</summary>
public sealed class GrowthStepsView : Component
{
    [Field] OskorColorSetController _reached = null!, _aimed = null!;

    public void SetSteps(int reached) => _reached.applyingColorSetIndex = reached;
    public void SetAim(int total) => _aimed.applyingColorSetIndex = total;
    public void ShowAim(bool isShown) => _aimed.Object.SetActive(isShown);
}
