namespace Pelso.Scene.Research;

/// <summary>Hands a record's values to every view that shows values, at once and without an effect.</summary>
public sealed class ResearchModelParamValue : ModelBase
{
    Action<ResearchParameter>? _actions;

    public void SetViewActions(Action<ResearchParameter> action) => _actions += action;
    public void SetParamaterValue(ResearchParameter parameter) => _actions?.Invoke(parameter);
}
