namespace Lumo.Engine.Entities;

/// <summary>
/// A piece of what entities do, shared by every kind of entity that lists it. It holds nothing of a single entity: what an entity
/// remembers are its properties.
/// </summary>
public abstract class EntityBehaviourDefinition(string nsp, string name) : Definition(nsp, name)
{
    private readonly List<AuraEffectDefinition> auraDefinitions = [];
    private readonly List<PropertyModifier> modifiers = [];

    public sealed override string GetDefinitionType() => EngineDefinitionTypes.ENTITY_BEHAVIOUR;

    public virtual void Init(Entity entity) { }
    public virtual void Update(Entity entity) { }

    /// <summary>False cancels the damage.</summary>
    public virtual void PreTakeDamage(DamageInput input, CallbackResult result) { }
    public virtual void PostTakeDamage(DamageOutput result) { }

    /// <summary>The velocity is the one with which the entity landed.</summary>
    public virtual void PostContactGround(Entity entity, Vector3 velocity) { }
    public virtual void PostLeaveGround(Entity entity) { }

    /// <summary>False means that the contact does not count.</summary>
    public virtual void PreCollision(EntityCollision collision, CallbackResult result) { }
    /// <summary>The state is one of <see cref="EntityCollisionHelper"/>: entering, staying or leaving.</summary>
    public virtual void PostCollision(EntityCollision collision, int state) { }

    /// <summary>False keeps the entity alive.</summary>
    public virtual void PreDeath(Entity entity, DeathInfo deathInfo, CallbackResult result) { }
    public virtual void PostDeath(Entity entity, DeathInfo deathInfo) { }
    public virtual void PostRemove(Entity entity) { }

    public virtual void PostEquipArmor(Entity entity, NamespaceID slot, Armor armor) { }
    /// <summary>The armor stays on until somebody removes it.</summary>
    public virtual void PostDestroyArmor(Entity entity, NamespaceID slot, Armor armor, ArmorDestroyInfo result) { }
    public virtual void PostRemoveArmor(Entity entity, NamespaceID slot, Armor armor) { }

    /// <summary>The model to show in place of the given one.</summary>
    public virtual NamespaceID GetModelID(NamespaceID origin) => origin;

    public AuraEffectDefinition[] GetAuras() => [.. auraDefinitions];
    public PropertyModifier[] GetModifiers() => [.. modifiers];

    public void AddAura(AuraEffectDefinition aura) => auraDefinitions.Add(aura);
    public void AddModifier(PropertyModifier modifier) => modifiers.Add(modifier);
}
