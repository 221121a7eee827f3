namespace Pelso.DomainModel;

/// <summary>The player's row for a paragraph, from whichever of the four story tables it comes.</summary>
public sealed record StoryProgress(int ReadState, bool IsFavorite);

/// <summary>A paragraph of a story. Without the player's row it is locked; a row alone does not yet allow reading.</summary>
public abstract class StoryParagraphModelBase<TModel>(StoryProgress? progress, string paragraphName) : DomainModelBase<TModel>
    where TModel : StoryParagraphModelBase<TModel>
{
    public string ParagraphName => paragraphName;
    public abstract int Paragraph { get; }
    public abstract int OpenCondition { get; }
    public bool IsLock => progress == null;
    public CReadState ReadState => progress?.ReadState.As<CReadState>() ?? CReadState.CanNotRead;
    public bool IsOpen => ReadState != CReadState.CanNotRead;
    public bool IsNew => ReadState == CReadState.CanRead;
    public bool IsFavorite => IsOpen && progress!.IsFavorite;

    public abstract string GetAdvScriptPath();

    protected void SetProgress(StoryProgress? row) => progress = row;
}
