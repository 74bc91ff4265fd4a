/*
 * Adds no data to the common damage result; it only supplies the entity's position and the
 * matching saved form, while both constructors leave the work to the base.
 */
namespace Lumo.Engine.Entities;

/// <summary>What a damage did to an entity's own health.</summary>
public class BodyDamageResult : DamageResult
{
    public BodyDamageResult(DamageInput input, ShellDefinition? shell) : base(input, shell) { }
    public BodyDamageResult(LevelEngine level, SerializableBodyDamageResult seri) : base(level, seri) { }

    public override Vector3 GetPosition() => Entity.Position;
    public override SerializableDamageResult ToSerializable() => new SerializableBodyDamageResult(this);
}
