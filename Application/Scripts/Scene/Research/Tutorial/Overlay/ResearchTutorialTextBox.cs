using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

public sealed class ResearchTutorialTextBox : ResearchTutorialViewBase
{
    [Field] OskorText _text = null!;

    public override TargetType TargetType => TargetType.TextBox;

    /// <summary>The guide speaks while the first page is open.</summary>
    public void SetText(string text) => _text.Value = ResearchMainTextBoxView.Pages(text).FirstOrDefault("");
}
