namespace Pelso.Scene;

/// <summary>What a presenter is made from: the models and views of its screen, and the token that ends with the screen.</summary>
public sealed record Roles(ModelHolder Models, ViewHolder Views, CancellationToken Token)
{
    public TModel Model<TModel>() where TModel : ModelBase => Models.GetModel<TModel>() ?? throw Missing<TModel>();
    public TView View<TView>() where TView : ViewBase => Views.GetView<TView>() ?? throw Missing<TView>();

    static InvalidOperationException Missing<TRole>() => new($"this screen has no {typeof(TRole).Name}");
}
