namespace Lumo.Engine.Buffs;

/// <summary>An aura of one source, and the buffs it has given.</summary>
public class AuraEffect(AuraEffectDefinition definition, int id, IAuraSource source)
{
    private FrameTimer updateTimer = new(definition.UpdateInterval);

    /// <summary>Its place among the auras of its source.</summary>
    public int ID { get; } = id;
    public AuraEffectDefinition Definition { get; } = definition;
    public IAuraSource Source { get; } = source;
    public LevelEngine Level => Source.GetLevel()!;

    public void PostAdd() => throw new NotImplementedException("starting an aura");
    public void PostRemove() => throw new NotImplementedException("stopping an aura");
    public void UpdateAuraInterval() => throw new NotImplementedException("updating an aura");
    public void UpdateAura() => throw new NotImplementedException("updating an aura");
    public void ClearBuffs() => throw new NotImplementedException("clearing an aura");

    public Buff? GetTargetBuff(IBuffTarget target) => throw new NotImplementedException("targets of an aura");
    public Buff AddTargetBuff(IBuffTarget target) => throw new NotImplementedException("targets of an aura");
    public IBuffTarget? GetFirstTarget() => throw new NotImplementedException("targets of an aura");
    public int GetTargetCount() => throw new NotImplementedException("targets of an aura");

    public SerializableAuraEffect ToSerializable() => throw new NotImplementedException("saving an aura");
    public void LoadFromSerializable(LevelEngine level, SerializableAuraEffect seri) => throw new NotImplementedException("restoring an aura");
}
