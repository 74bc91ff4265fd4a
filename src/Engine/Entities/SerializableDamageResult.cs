/*
 * Flattens a damage result for saving: the entity and the shell become identifiers, and the source
 * takes its own saved form. Subclasses decide in ToDeserialized which kind of result is rebuilt.
 */
namespace Lumo.Engine.Entities;

/// <summary>A saved damage result.</summary>
public abstract class SerializableDamageResult
{
    public ISerializableSourceReference? source;
    public NamespaceID[]? effects;
    public NamespaceID? shellID;
    public long entityID;
    public bool fatal;
    public DamageResultValues? values;

    protected SerializableDamageResult() { }

    protected SerializableDamageResult(DamageResult result)
    {
        source = result.Source?.ToSerializable();
        // Missing effects become an empty array, whereas a missing source or shell stays null.
        effects = result.Effects?.GetEffects() ?? [];
        shellID = result.ShellDefinition?.GetID();
        entityID = result.Entity.ID;
        fatal = result.Fatal;
        values = result.GetValues();
    }

    public abstract DamageResult ToDeserialized(LevelEngine level);
}
