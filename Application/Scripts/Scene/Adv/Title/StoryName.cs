namespace Pelso.Scene.Adv;

/// <summary>Says in its label which story is playing.</summary>
public sealed class StoryName : Component
{
    [Field] Text _text = null!;

    protected override void OnEnabled() => _text.Value = AdvView.Instance?.MasterData.TitleData is { } title ? $"「{title.text}」" : "";
}
