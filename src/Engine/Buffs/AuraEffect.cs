namespace Lumo.Engine.Buffs;

/// <summary>An aura of one source, and the buffs it has given.</summary>
public class AuraEffect(AuraEffectDefinition definition, int id, IAuraSource source)
{
    private readonly OrderedDictionary<IBuffTarget, GivenBuff> buffCaches = [];
    private FrameTimer updateTimer = new(definition.UpdateInterval);
    private int searches;

    /// <summary>Its place among the auras of its source.</summary>
    public int ID { get; } = id;
    public AuraEffectDefinition Definition { get; } = definition;
    public IAuraSource Source { get; } = source;
    public LevelEngine Level => Source.GetLevel()!;

    public void PostAdd()
    {
        UpdateAura();
        Definition.PostAdd(this);
    }

    public void PostRemove()
    {
        ClearBuffs();
        Definition.PostRemove(this);
    }

    /// <summary>One tick of the source.</summary>
    public void UpdateAuraInterval()
    {
        updateTimer.Run();
        if (!updateTimer.Expired)
            return;
        updateTimer.ResetTime(Definition.UpdateInterval);
        UpdateAura();
    }

    /// <summary>Looks for the targets now: the new ones get the buff, and those that are none any more lose it.</summary>
    public void UpdateAura()
    {
        if (!Source.Exists())
            return;
        var search = ++searches;
        using (ListPool<IBuffTarget>.Rent(out var targets))
        {
            Definition.GetAuraTargets(this, targets);
            foreach (var target in targets)
                UpdateTarget(target, search);
        }
        TakeBackFromOthers(search);
    }

    public void ClearBuffs()
    {
        using (ListPool<Buff>.Rent(out var given))
        {
            for (var i = 0; i < buffCaches.Count; i++)
                given.Add(buffCaches.GetAt(i).Value.Buff);
            buffCaches.Clear();
            foreach (var buff in given)
                buff.Remove();
        }
    }

    /// <summary>Null also when something else took the buff away.</summary>
    public Buff? GetTargetBuff(IBuffTarget target) =>
        buffCaches.TryGetValue(target, out var given) && given.Buff.Exists() ? given.Buff : null;

    public Buff AddTargetBuff(IBuffTarget target)
    {
        var buff = target.NewBuff(Definition.BuffID);
        buff.IsFromAura = true;
        // Before it is added, since its hooks may end the aura, which must find it then.
        Remember(target, buff);
        target.AddBuff(buff);
        return buff;
    }

    public IBuffTarget? GetFirstTarget()
    {
        for (var i = 0; i < buffCaches.Count; i++)
        {
            if (buffCaches.GetAt(i).Value.Buff.Exists())
                return buffCaches.GetAt(i).Key;
        }
        return null;
    }

    /// <summary>Of those that have the buff now.</summary>
    public int GetTargetCount()
    {
        var count = 0;
        for (var i = 0; i < buffCaches.Count; i++)
        {
            if (buffCaches.GetAt(i).Value.Buff.Exists())
                count++;
        }
        return count;
    }

    public SerializableAuraEffect ToSerializable() => new()
    {
        id = ID,
        buffs = [.. buffCaches.Select(given => SaveReference(given.Key, given.Value.Buff)).OfType<BuffReference>()],
        updateTimer = updateTimer.Clone(),
    };

    /// <summary>Takes up the buffs that are on their targets already.</summary>
    public void LoadFromSerializable(LevelEngine level, SerializableAuraEffect seri)
    {
        if (seri.updateTimer is not null)
            updateTimer = seri.updateTimer.Clone();
        buffCaches.Clear();
        foreach (var reference in seri.buffs ?? [])
        {
            if (reference.GetTarget(level) is not { } target || reference.GetBuff(level) is not { } buff)
                continue;
            buff.IsFromAura = true;
            Remember(target, buff);
        }
    }

    // A buff that is gone with its target has no reference, or one that leads to another by now: new armor counts its buffs anew.
    private BuffReference? SaveReference(IBuffTarget target, Buff buff)
    {
        var reference = target.GetBuffReference(buff);
        return reference.GetBuff(Level) == buff ? reference : null;
    }

    private void UpdateTarget(IBuffTarget target, int search)
    {
        // The source may have gone with what its buffs did to the targets before.
        if (!Source.Exists())
            return;
        var buff = GetTargetBuff(target) ?? AddTargetBuff(target);
        if (buffCaches.TryGetValue(target, out var entry))
            entry.LastSearch = search;
        Definition.UpdateTargetBuff(this, target, buff);
    }

    private void TakeBackFromOthers(int search)
    {
        for (var i = 0; i < buffCaches.Count;)
        {
            var (target, given) = buffCaches.GetAt(i);
            if (given.LastSearch >= search && target.Exists())
            {
                i++;
                continue;
            }
            buffCaches.RemoveAt(i);
            target.RemoveBuff(given.Buff);
        }
    }

    // At the end, also when the target had one before: the order is that of the buffs, as after loading.
    private void Remember(IBuffTarget target, Buff buff)
    {
        buffCaches.Remove(target);
        buffCaches.Add(target, new GivenBuff(buff));
    }

    private sealed class GivenBuff(Buff buff)
    {
        public readonly Buff Buff = buff;
        /// <summary>The last search that came across the target.</summary>
        public int LastSearch;
    }
}
