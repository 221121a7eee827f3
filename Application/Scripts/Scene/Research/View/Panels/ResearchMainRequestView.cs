/*
 * Sends the Request command from its button and shows the state of a reservation: the button's
 * colours say that one exists, the balloon that it is achieved.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Opens the requests, and tells when the reserved one can be taken.</summary>
public sealed class ResearchMainRequestView : ResearchMainButtonPanel
{
    /// <summary>
    /// Index of the colour set for a reserved request; index 0 is used otherwise.
    /// </summary>
    const int ReservedColors = 2;

    [Field] OskorButton buttonRequest = null!;
    [Field] OskorColorSetController colorSetController = null!;
    [Field] SceneObject _objectBallon = null!;

    protected override (OskorButton, CommandAction)[] Buttons => [(buttonRequest, CommandAction.Request)];

    public void SetButtonReserve(bool isReserved) => colorSetController.applyingColorSetIndex = isReserved ? ReservedColors : 0;
    public void ActiveBallon(bool isShown) => _objectBallon.SetActive(isShown);
}
