using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>A row of limit breaks or trainings: those reached are lit, those aimed at glimmer.</summary>
public sealed class GrowthStepsView : Component
{
    [Field] OskorColorSetController _reached = null!, _aimed = null!;

    public void SetSteps(int reached, int aimed = 0) => (_reached.applyingColorSetIndex, _aimed.applyingColorSetIndex) = (reached, aimed);
}
