namespace Lumo.ContentCheck;

/// <summary>Groups of unlocks that ask for themselves through others, and so can never open.</summary>
internal static class UnlockCycles
{
    public static IEnumerable<UnlockGroupMeta> Find(UnlockMetaList? list)
    {
        var groups = (list?.groups ?? []).DistinctBy(g => g.ID).ToDictionary(g => g.ID);
        return groups.Values.Where(g => Reaches(g, g.ID, []));

        bool Reaches(UnlockGroupMeta from, string id, HashSet<string> seen) =>
            GetGroups(from).Select(group => group.Path)
                .Any(next => next == id || (seen.Add(next) && groups.TryGetValue(next, out var group) && Reaches(group, id, seen)));
    }

    /// <summary>The groups that this one asks for.</summary>
    public static IEnumerable<NamespaceID> GetGroups(UnlockGroupMeta group) =>
        (group.Conditions?.Conditions ?? []).SelectMany(c => (c.RequiredGroups ?? []).Concat(c.RequiredNotGroups ?? []));
}
