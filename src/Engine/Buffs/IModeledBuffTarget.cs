namespace Lumo.Engine.Buffs;

/// <summary>A target with a model, to which its buffs can add models.</summary>
public interface IModeledBuffTarget : IHasModel, IBuffTarget
{
    IModelInterface? GetInsertedModel(NamespaceID key) => this.GetChildModel(key);
}
