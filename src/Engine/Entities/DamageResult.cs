namespace Lumo.Engine.Entities;

/// <summary>What a damage did to one part of an entity: its body or an armor.</summary>
public abstract class DamageResult
{
    private readonly DamageResultValues values;

    protected DamageResult(DamageInput input, ShellDefinition? shell)
    {
        values = new DamageResultValues(input.OriginalAmount, input.Amount, 0);
        Source = input.Source;
        Effects = input.Effects;
        ShellDefinition = shell;
        Entity = input.Entity;
    }

    protected DamageResult(LevelEngine level, SerializableDamageResult seri)
    {
        Entity = level.FindEntityByID(seri.entityID)
            ?? throw new NullReferenceException($"Cannot find the entity with id {seri.entityID} while loading SerializableDamageResult.");
        values = seri.values ?? new DamageResultValues();
        Source = seri.source?.ToDeserialized(level);
        Effects = new DamageEffectList(seri.effects ?? []);
        ShellDefinition = level.Content.GetShellDefinition(seri.shellID);
        Fatal = seri.fatal;
    }

    public ILevelSourceReference? Source { get; set; }
    public DamageEffectList? Effects { get; set; }

    /// <summary>The material that took the hit.</summary>
    public ShellDefinition? ShellDefinition { get; set; }

    /// <summary>Whether this hit used up the health of the part.</summary>
    public bool Fatal { get; set; }
    public Entity Entity { get; set; }

    public float OriginalAmount { get => values.originalAmount; set => values.originalAmount = value; }
    public float Amount { get => values.amount; set => values.amount = value; }
    /// <summary>What health really took of the amount.</summary>
    public float SpendAmount { get => values.spendAmount; set => values.spendAmount = value; }

    public abstract Vector3 GetPosition();
    public abstract SerializableDamageResult ToSerializable();

    public bool HasDamageAmount() => values.amount > 0;
    public DamageResultValues GetValues() => values;
    public bool HasEffect(NamespaceID effect) => Effects?.HasEffect(effect) ?? false;
}
