namespace Lumo.Engine.Modifiers;

/// <summary>Walks modifiers priority by priority without sorting or allocating: there are few, and often one priority only.</summary>
internal static class PriorityGroups
{
    /// <summary>Goes to the next higher priority; from null to the lowest.</summary>
    public static bool Ascend(IReadOnlyList<ModifierSourceItem> modifiers, ref int? priority)
    {
        int? next = null;
        for (var i = 0; i < modifiers.Count; i++)
        {
            var candidate = Of(modifiers[i]);
            if ((priority is null || candidate > priority) && (next is null || candidate < next))
                next = candidate;
        }
        priority = next;
        return next is not null;
    }

    /// <summary>Goes to the next lower priority; from null to the highest.</summary>
    public static bool Descend(IReadOnlyList<ModifierSourceItem> modifiers, ref int? priority)
    {
        int? next = null;
        for (var i = 0; i < modifiers.Count; i++)
        {
            var candidate = Of(modifiers[i]);
            if ((priority is null || candidate < priority) && (next is null || candidate > next))
                next = candidate;
        }
        priority = next;
        return next is not null;
    }

    private static int Of(ModifierSourceItem item) => item.modifier?.Priority ?? 0;
}
