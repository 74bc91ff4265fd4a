/*
 * Keeps a buff on the contraptions around it through an aura, and ends when an entity of the
 * required kind stands on its grid. Spawn stores the required ID on the new shackle; Update checks
 * the grid against it and shows the model that entity's icon as a hint. The aura finds its own
 * targets, so Update never touches the bound contraptions.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Binds the contraptions around it until the right one is planted on it.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.psychicShackle)]
public class PsychicShackle : EffectBehaviour
{
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_REQUIRED_ENTITY_ID = new("required_entity_id");

    public PsychicShackle(string nsp, string name) : base(nsp, name) => AddAura(new ShackleAura());

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // With no required ID, or off the grid, the check fails and the shackle stays.
        if (GetRequiredEntityID(entity) is { } required && entity.GetGrid() is { } grid && grid.GetEntities().Any(e => e.IsEntityOf(required)))
        {
            entity.PlaySound(VanillaSoundID.chainsBreak);
            entity.Remove();
        }
        // The icon keeps the required ID's namespace: a path of "abc" becomes
        // "model_icon/entity.abc". A null ID clears the hint.
        entity.SetModelProperty("ShadowSprite", GetShadowSprite(entity));
    }

    public static Entity? Spawn(LevelEngine level, Vector3 position, NamespaceID? requiredEntityID, Entity? source)
    {
        var param = new SpawnParams();
        // Passed in the spawn parameters, so the ID travels with the spawn call and needs no
        // setter afterwards.
        param.SetProperty(PROP_REQUIRED_ENTITY_ID, requiredEntityID);
        return level.Spawn(VanillaEffectID.psychicShackle, position, source, param);
    }

    /// <summary>What must be planted here.</summary>
    public static SpriteReference? GetShadowSprite(Entity entity) => GetRequiredEntityID(entity) is { } required
        ? new SpriteReference(new NamespaceID(required.SpaceName, $"model_icon/entity.{required.Path}"))
        : null;

    public static NamespaceID? GetRequiredEntityID(Entity entity) => entity.GetBehaviourField(PROP_REQUIRED_ENTITY_ID);
    public static void SetRequiredEntityID(Entity entity, NamespaceID? value) => entity.SetBehaviourField(PROP_REQUIRED_ENTITY_ID, value);

    public class ShackleAura() : AuraEffectDefinition(VanillaBuffID.Contraption.psychicShackled, 4)
    {
        /// <summary>
        /// Takes plants of any faction, so contraptions on both sides are bound.
        /// </summary>
        private readonly Detector detector = new BoxDetector(new Vector3(200, 80, 200), Vector3.Zero, true)
        {
            mask = EntityCollisionHelper.MASK_PLANT,
            factionTarget = FactionTarget.Any,
        };

        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is not { } shackle)
                return;
            using var lease = ListPool<Entity>.Rent(out var detected);
            detector.DetectEntities(shackle, detected);
            // Contraptions that cannot be deactivated are left out. The results are added to the
            // caller's list because the detected one is only rented.
            results.AddRange(detected.Where(static entity => entity.CanDeactive()));
        }
    }
}
