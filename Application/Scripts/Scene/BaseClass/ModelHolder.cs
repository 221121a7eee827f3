/*
 * Keeps models by exact class, with the order and duplicate rules of RoleHolder, and exposes them
 * under model names.
 */
namespace Pelso.Scene;

public sealed class ModelHolder : RoleHolder<ModelBase>
{
    public IReadOnlyList<ModelBase> Models => Parts;
    public void AddModels(params ModelBase[] models) => AddParts(models);
    public TModel? GetModel<TModel>() where TModel : ModelBase => GetPart<TModel>();
    public bool TrySetModel<TModel>(ref TModel model) where TModel : ModelBase => TrySetPart(ref model);
}
