namespace Lumo.Engine.Entities;

/// <summary>A saved damage to an entity's own health.</summary>
public class SerializableBodyDamageResult : SerializableDamageResult
{
    public SerializableBodyDamageResult() { }
    public SerializableBodyDamageResult(BodyDamageResult result) : base(result) { }

    public override DamageResult ToDeserialized(LevelEngine level) => new BodyDamageResult(level, this);
}
