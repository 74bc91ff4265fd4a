namespace Lumo.Metas;

/// <summary>Behaviours and properties that several entries of a document share.</summary>
public interface IMetaTemplate
{
    IReadOnlyList<BehaviourItem> GetBehaviours();
    /// <summary>The values by full property name.</summary>
    IReadOnlyDictionary<string, object?> GetProperties();
}
