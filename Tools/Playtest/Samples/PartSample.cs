namespace Pelso.Playtest.Samples;

/// <summary>Widgets or effects on a plain ground.</summary>
public abstract class PartSample : Sample
{
    ResourceSet _resources = null!;
    SceneObject _ground = null!;

    /// <summary>Ends with the sample.</summary>
    protected CancellationToken Token => _ground.Token;

    public override bool IsPiece => true;

    public sealed override Task Open(Walk walk)
    {
        _ground = Backdrop.Create();
        _resources = new();
        Token.Register(_resources.Dispose);
        return Lay();
    }

    protected abstract Task Lay();

    /// <summary>An instance of a template, so far from the middle of the screen, or where the template puts it.</summary>
    protected async Task<T> Place<T>(string path, float? x = null, float y = 0) where T : Component
    {
        await _resources.Load<Engine.Templates.Template>(path, Token);
        var part = _resources.Create(path, _ground.Transform);
        if (x != null) part.Rect.AnchoredPosition = new(x.Value, y);
        return part.GetComponentsInChildren<T>(true).First();
    }
}
