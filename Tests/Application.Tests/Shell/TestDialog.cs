/*
 * A dialog for tests that runs the base work of its steps and throws in the one that FailsAt
 * names. The facilitator sends its steps through Step, which awaits the base task before it
 * compares the name. DialogMain waits for no input, so without a failure the dialog runs through
 * from opening to closing.
 */
using Pelso.Scene;

namespace Pelso.Application.Tests.Shell;

/// <summary>A dialog that may fail in one of its steps.</summary>
sealed class TestDialog() : DialogBase(DialogSize.DialogM, DialogButtonType.Single,
    $"Application/Resource/UI/Common/Prefab/Dialog_Text/{(FailsAt == "Template" ? "Missing" : "Dialog_TextM")}.prefab")
{
    /// <summary>
    /// Static, so it outlives a dialog and a test; a test that sets it must clear it again.
    /// "Template" is read while the dialog is constructed and leads to a prefab path ending in
    /// Missing.prefab, so it has to be set before that. Step names are read when the step ends.
    /// </summary>
    public static string FailsAt { get; set; } = "";

    public override string TitleText => "Test";
    public override IDialogFacilitator CreateFacilitator() => new Facilitator();

    sealed record Result : IDialogResult;

    sealed class Facilitator : DialogFacilitatorBase
    {
        public override Task Download(CancellationToken token) => Step(nameof(Download), base.Download(token));
        public override Task Load(CancellationToken token) => Step(nameof(Load), base.Load(token));
        public override Task OnCreate(SceneObject dialogBody, CancellationToken token) => Step(nameof(OnCreate), base.OnCreate(dialogBody, token));
        public override Task BeforeDialogIn(IDialogArgs? args, IDialogFrame frame, CancellationToken token) =>
            Step(nameof(BeforeDialogIn), base.BeforeDialogIn(args, frame, token));
        public override Task AfterDialogIn(CancellationToken token) => Step(nameof(AfterDialogIn), base.AfterDialogIn(token));
        public override Task BeforeDialogOut(CancellationToken token) => Step(nameof(BeforeDialogOut), base.BeforeDialogOut(token));
        public override Task AfterDialogOut(CancellationToken token) => Step(nameof(AfterDialogOut), base.AfterDialogOut(token));
        public override Task Unload(CancellationToken token) => Step(nameof(Unload), base.Unload(token));

        public override async Task<IDialogResult> DialogMain(CancellationToken token)
        {
            await Step(nameof(DialogMain), Task.CompletedTask);
            return new Result();
        }

        static async Task Step(string name, Task work)
        {
            await work;
            if (FailsAt == name) throw new InvalidDataException($"{name} fails");
        }
    }
}
