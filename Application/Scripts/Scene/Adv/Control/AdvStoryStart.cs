namespace Pelso.Scene.Adv;

/// <summary>Opens a story, and does in every frame what it has been given to do.</summary>
public sealed class AdvStoryStart : AdvItemBase
{
    Procedure? procedure;

    public void SetProcedure(Action action) => procedure = new(action);

    public void ReleaseProcedure() => procedure = null;

    protected override void OnLateUpdate() => procedure?.Update();
}
