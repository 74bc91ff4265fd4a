namespace Lumo.Metas;

/// <summary>A behaviour in a list that is being put together; those of a low priority run first.</summary>
public readonly record struct BehaviourItem(NamespaceID id, int priority);
