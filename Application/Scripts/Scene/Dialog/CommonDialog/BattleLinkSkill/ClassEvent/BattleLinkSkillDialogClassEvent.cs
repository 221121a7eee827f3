/*
 * Opens the skill dialog in its event form by replacing a few parts of the normal one. The
 * arguments carry a ClassEventModel, the facilitator takes it from them to build the event's model
 * control, and that one brings the resource handler for the event's row prefab. The rest of the
 * flow is inherited.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;

/// <summary>The skills of a deck, of which those that an event raises are marked and show their raised value.</summary>
public sealed class BattleLinkSkillDialogClassEvent() : BattleLinkSkillDialog(Prefabs + "Dialog_LinkSkill_ClassEvent.prefab")
{
    /// <summary>
    /// Ends in a slash because the file names of the dialog and of the row are appended directly.
    /// </summary>
    public const string Prefabs = "Application/Resource/UI/Scene/StandardBattleDeck/Prefab/PrefabParts/ClassEvent/";

    public override IDialogFacilitator CreateFacilitator() => new BattleLinkSkillDialogFacilitatorClassEvent();

    public static Task Open(DialogArgsClassEvent args, CancellationToken token) => DialogManager.Open<BattleLinkSkillDialogClassEvent>(args, token);

    public sealed record DialogArgsClassEvent(IReadOnlyList<BattleLinkSkillModel> BattleLinkSkillModels, IReadOnlyList<BattleDeckChaostone> ChaostoneModels,
        int EffectiveAttribute, ClassEventModel ClassEventModel) : DialogArgs(BattleLinkSkillModels, ChaostoneModels, EffectiveAttribute);
}

public sealed class BattleLinkSkillDialogFacilitatorClassEvent : BattleLinkSkillDialogFacilitator
{
    /// <summary>
    /// The cast throws if the dialog was opened with plain DialogArgs, so it has to be opened with
    /// DialogArgsClassEvent.
    /// </summary>
    protected override BattleLinkSkillDialogModelControl CreateModel() =>
        new BattleLinkSkillDialogModelControlClassEvent(((BattleLinkSkillDialogClassEvent.DialogArgsClassEvent)Args).ClassEventModel);
}

public sealed class BattleLinkSkillDialogResourceHandlerClassEvent : BattleLinkSkillDialogResourceHandler
{
    protected override string GetPanelPath() => BattleLinkSkillDialogClassEvent.Prefabs + "Panel_Chaoskill_Dialog_ClassEvent.prefab";
}
