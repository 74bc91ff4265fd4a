using System.Collections;

namespace Lumo.Engine.Levels;

/// <summary>Live entities in ascending order of identifiers, walked in place: nothing may spawn or be removed meanwhile.</summary>
public readonly struct EntitySequence : IEnumerable<Entity>
{
    private readonly List<Entity> entities;

    internal EntitySequence(List<Entity> entities) => this.entities = entities;

    public int Count => entities.Count;

    public List<Entity>.Enumerator GetEnumerator() => entities.GetEnumerator();
    IEnumerator<Entity> IEnumerable<Entity>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
