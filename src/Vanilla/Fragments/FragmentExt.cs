/*
 * Manages the fragment and healing particle entities that belong to an entity, with their IDs and
 * running totals stored as properties on the owner. The GetOrCreate methods return the remembered
 * effect while it exists and otherwise spawn another. Healing is collected with AddTickHealing and
 * turned into particles by UpdateHealParticles, which then empties the total.
 * CreateFragmentAndPlay stands apart: its fragment is neither remembered nor made a child of the
 * entity.
 */
namespace Lumo.Vanilla.Fragments;

/// <summary>Pieces that fly off when an entity is hurt, and the glow when it is healed. Both follow their owner.</summary>
[PropertyRegistryRegion("entity")]
public static class FragmentExt
{
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_FRAGMENT = new("Fragment");
    public static readonly VanillaEntityPropertyMeta<float> PROP_TICK_DAMAGE = new("TickDamage");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_NO_DAMAGE_FRAGMENTS = new("noDamageFragments");
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_HEALING_PARTICLES = new("HealingParticles");
    public static readonly VanillaEntityPropertyMeta<float> PROP_TICK_HEALING = new("TickHealing");

    internal const float DEATH_EMIT_SPEED = 500;

    private const float HEALING_EMIT_SPEED = 0.4f;

    /// <summary>
    /// Does not store the new fragment on the entity; GetOrCreateFragment does that. Null if the
    /// spawn fails.
    /// </summary>
    public static Entity? CreateFragment(this Entity entity)
    {
        if (entity.Spawn(VanillaEffectID.fragment, entity.Position) is not { } fragment)
            return null;
        // The parent is set before UpdateFragmentID, which is given only the fragment and so has
        // no other link to the owner from here.
        fragment.SetParent(entity);
        Fragment.UpdateFragmentID(fragment);
        return fragment;
    }

    public static EntityID? GetFragment(this Entity entity) => entity.GetProperty(PROP_FRAGMENT);
    public static void SetFragment(this Entity entity, EntityID? value) => entity.SetProperty(PROP_FRAGMENT, value);

    public static Entity? GetOrCreateFragment(this Entity entity)
    {
        // A stored ID can outlive its fragment, so it counts only while the entity behind it
        // exists.
        if (entity.GetFragment()?.GetEntity(entity.Level) is { } existing && existing.Exists())
            return existing;
        var fragment = entity.CreateFragment();
        // After a failed spawn the old ID stays, and the next call tries again.
        if (fragment is not null)
            entity.SetFragment(new EntityID(fragment));
        return fragment;
    }

    public static float GetFragmentTickDamage(this Entity entity) => entity.GetProperty(PROP_TICK_DAMAGE);
    public static void SetFragmentTickDamage(this Entity entity, float value) => entity.SetProperty(PROP_TICK_DAMAGE, value);
    /// <summary>
    /// Adds to the total, so several hits sum up: 20 and then 15 make 35.
    /// </summary>
    public static void AddFragmentTickDamage(this Entity entity, float value) =>
        entity.SetFragmentTickDamage(entity.GetFragmentTickDamage() + value);
    public static bool NoDamageFragments(this Entity entity) => entity.GetProperty(PROP_NO_DAMAGE_FRAGMENTS);

    /// <summary>Throws pieces once, for something that breaks.</summary>
    public static Entity? CreateFragmentAndPlay(this Entity entity, float emitSpeed = DEATH_EMIT_SPEED, NamespaceID? fragmentID = null) =>
        entity.CreateFragmentAndPlay(entity.Position, fragmentID, emitSpeed);
    /// <summary>
    /// The overload without a position uses the entity's own and takes the speed before the ID, so
    /// unnamed arguments differ in order between the two.
    /// </summary>
    public static Entity? CreateFragmentAndPlay(
        this Entity entity, Vector3 position, NamespaceID? fragmentID = null, float emitSpeed = DEATH_EMIT_SPEED)
    {
        if (entity.Spawn(VanillaEffectID.fragment, position) is not { } fragment)
            return null;
        // An ID given by the caller wins, then the entity's own fragment ID, and last its
        // definition ID.
        Fragment.SetFragmentID(fragment, fragmentID ?? entity.GetFragmentID() ?? entity.GetDefinitionID());
        Fragment.AddEmitSpeed(fragment, emitSpeed);
        return fragment;
    }

    /// <summary>
    /// Stores the ID itself, unlike CreateFragment, so GetOrCreateHealParticles has nothing left to
    /// save.
    /// </summary>
    public static Entity? CreateHealParticles(this Entity entity)
    {
        var particles = entity.Spawn(VanillaEffectID.healParticles, entity.Position);
        particles?.SetParent(entity);
        entity.SetHealParticles(new EntityID(particles));
        return particles;
    }

    public static EntityID? GetHealParticles(this Entity entity) => entity.GetProperty(PROP_HEALING_PARTICLES);
    public static void SetHealParticles(this Entity entity, EntityID? value) => entity.SetProperty(PROP_HEALING_PARTICLES, value);
    public static Entity? GetOrCreateHealParticles(this Entity entity) =>
        entity.GetHealParticles()?.GetEntity(entity.Level) is { } existing && existing.Exists() ? existing : entity.CreateHealParticles();

    public static float GetTickHealing(this Entity entity) => entity.GetProperty(PROP_TICK_HEALING);
    public static void SetTickHealing(this Entity entity, float value) => entity.SetProperty(PROP_TICK_HEALING, value);
    public static void AddTickHealing(this Entity entity, float value) => entity.SetTickHealing(entity.GetTickHealing() + value);

    /// <summary>Each tick: shows what was healed since the last.</summary>
    public static void UpdateHealParticles(this Entity entity)
    {
        var healing = entity.GetTickHealing();
        // Without new healing no particles are looked up or spawned.
        if (healing <= 0)
            return;
        // The emission grows with the amount: 50 healed since the last call adds a speed of 20.
        if (entity.GetOrCreateHealParticles() is { } particles)
            HealParticles.AddEmitSpeed(particles, healing * HEALING_EMIT_SPEED);
        // The total is cleared even if no particles could be spawned, so that healing is not shown
        // later. Without this step the same healing would be shown again on each call.
        entity.SetTickHealing(0);
    }
}
