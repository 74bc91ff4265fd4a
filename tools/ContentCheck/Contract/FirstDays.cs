using Lumo.Engine.Entities;

namespace Lumo.ContentCheck.Contract;

/// <summary>On which day of the story each enemy is first met: in its waves, or with somebody who comes there.</summary>
internal sealed class FirstDays
{
    private readonly Dictionary<NamespaceID, NamespaceID> first = [];
    private readonly List<NamespaceID> days;

    /// <param name="companions">Who comes without a wave, and with whom.</param>
    public FirstDays(ModResource mod, IEnumerable<(NamespaceID Enemy, NamespaceID With)> companions)
    {
        var stages = (mod.StageMetaList?.metas ?? []).DistinctBy(stage => stage.ID).ToDictionary(stage => new NamespaceID(mod.Namespace, stage.ID));
        days = OrderDays(stages, (mod.MapMetaList?.metas ?? []).SelectMany(map => map.stages).Select(stage => stage.stage));
        var spawns = (mod.SpawnMetaList?.Metas ?? []).DistinctBy(spawn => spawn.ID)
            .ToDictionary(spawn => new NamespaceID(mod.Namespace, spawn.ID), spawn => spawn.Entity);
        foreach (var day in days)
        {
            foreach (var enemy in (stages[day].Spawns ?? []).Select(id => spawns.GetValueOrDefault(id)).OfType<NamespaceID>())
                first.TryAdd(enemy, day);
        }
        // Machines call somebody, too: whoever has earned one may know whom.
        foreach (var machine in (mod.EntityMetaList?.metas ?? []).Where(entity => entity.Type == EntityTypes.PLANT))
        {
            if (days.Find(day => Opens(machine.Unlock, day)) is { } day)
                first.TryAdd(new NamespaceID(mod.Namespace, machine.ID), day);
        }
        var others = companions.ToArray();
        while (Array.Exists(others, Bring))
        {
        }
    }

    public NamespaceID? Of(NamespaceID enemy) => first.GetValueOrDefault(enemy);

    /// <summary>Whether a list asks for nothing but that the day is won.</summary>
    public static bool Opens(XMLConditionList? unlock, NamespaceID day) =>
        unlock?.Conditions is [{ Required: [var id], RequiredGroups: null, RequiredNot: null, RequiredNotGroups: null }]
            && id == LogicUnlockID.GetLevelClearUnlock(day);

    private bool Bring((NamespaceID Enemy, NamespaceID With) pair)
    {
        var day = days.Contains(pair.With) ? pair.With : Of(pair.With);
        if (day is null || Of(pair.Enemy) is { } known && days.IndexOf(known) <= days.IndexOf(day))
            return false;
        first[pair.Enemy] = day;
        return true;
    }

    // Each day opens the next one, from the first, which is on no map.
    private static List<NamespaceID> OrderDays(Dictionary<NamespaceID, StageMeta> stages, IEnumerable<NamespaceID> onMaps)
    {
        List<NamespaceID> days = [];
        foreach (var stage in onMaps)
            Add(stage);
        return days;

        void Add(NamespaceID id)
        {
            if (days.Contains(id) || !stages.TryGetValue(id, out var stage))
                return;
            foreach (var before in stages.Keys.Where(other => Opens(stage.UnlockConditions, other)))
                Add(before);
            days.Add(id);
        }
    }
}
