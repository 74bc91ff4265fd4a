using System.Collections.Immutable;

namespace Lumo.Engine.Definitions;

/// <summary>All loaded definitions; <see cref="ContentProviderHelper"/> has a typed look-up for each kind.</summary>
public interface IGameContent
{
    T? GetDefinition<T>(string type, NamespaceID? defRef) where T : Definition;
    ImmutableArray<T> GetDefinitions<T>(string type) where T : Definition;
    ImmutableArray<Definition> GetDefinitions();
}
