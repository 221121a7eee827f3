using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>What of a suit stands up behind the hero: what is on the back, or the weapon.</summary>
enum PridePart { Back, Weapon }

/// <summary>A hero of whom one knows which forms are the pride of the suit.</summary>
sealed class ProudStatue(Statue statue, PridePart part) : ChangedStatue(statue)
{
    readonly HashSet<Form> _proud = [];

    public bool IsProud(Form form) => _proud.Contains(form);

    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        _proud.UnionWith(part == PridePart.Back ? clay.Pride : clay.Forms.Where(static form => form.Part == FigurePart.Weapon));
    }
}
