/*
 * Drives the flight of a collected pickup and its look on the way. Each tick PickupFlight moves it
 * towards the money panel or the energy slot and returns an alpha, which is stored in a field on
 * the entity. The modifiers added in the constructor apply that field and the shadow flag to the
 * entity's real properties.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Flies a collected pickup to the panel that it pays into.</summary>
[AutoEntityBehaviourDefinition("pickup_motion")]
public class PickupMotionBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULT = new("tint_mult", Color.White);
    public static readonly VanillaEntityPropertyMeta<bool> PROP_SHADOW_HIDDEN = new("shadow_hidden");

    private const float MONEY_PANEL_Z = -100;
    private const float ENERGY_SLOT_Z = 480;
    private const int COLLECTED_SORTING_ORDER = 9999;

    public PickupMotionBehaviour(string nsp, string name) : base(nsp, name)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULT, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.SHADOW_HIDDEN, PROP_SHADOW_HIDDEN, 0));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var alpha = 1f;
        var collected = entity.IsCollected();
        if (collected)
        {
            // Matches a single value of the collected time, so the delayed energy and money are
            // released on arrival, before the fade. Both calls are made whatever the pickup pays.
            if (PickupFlight.HasJustArrived(entity))
            {
                entity.Level.RemoveEnergyDelayedEntity(entity);
                entity.Level.RemoveDelayedMoney(entity);
            }

            // This may remove the pickup on its last tick; the lines below still run then.
            alpha = PickupFlight.Update(entity, GetMoveTargetPosition(entity));
            entity.SetSortingOrder(COLLECTED_SORTING_ORDER);
            entity.SetSortingLayer(PaysMoney(entity) ? SortingLayers.money : SortingLayers.frontUI);
        }

        // Replaces the alpha and keeps the colour. An uncollected pickup is written back to 1.
        SetTintMultiplier(entity, GetTintMultiplier(entity) with { A = alpha });
        SetShadowAlpha(entity, collected);
    }

    /// <summary>
    /// Any destination other than MONEY goes to the energy slot.
    /// </summary>
    public static Vector3 GetMoveTargetPosition(Entity entity) => PaysMoney(entity)
        ? GetMoveTargetPosition(entity.Level.GetMoneyPanelEntityPosition(), MONEY_PANEL_Z)
        : GetMoveTargetPosition(entity.Level.GetEnergySlotEntityPosition(), ENERGY_SLOT_Z);

    /// <summary>
    /// The depth makes up for the height: for a target Y of 500, height 480 gives Y = 500 - 480 -
    /// 15 = 5, and height -100 gives 585.
    /// </summary>
    public static Vector3 GetMoveTargetPosition(Vector2 target, float targetZ) => PickupFlight.GetPosition(target, targetZ);

    private static bool PaysMoney(Entity entity) => entity.GetPickupDestination() == PickupDestination.MONEY;

    public static Color GetTintMultiplier(Entity entity) => entity.GetBehaviourField(PROP_TINT_MULT);
    public static void SetTintMultiplier(Entity entity, Color value) => entity.SetBehaviourField(PROP_TINT_MULT, value);
    public static bool IsShadowHidden(Entity entity) => entity.GetBehaviourField(PROP_SHADOW_HIDDEN);
    /// <summary>
    /// Takes a flag, not an alpha: true hides the shadow.
    /// </summary>
    public static void SetShadowAlpha(Entity entity, bool value) => entity.SetBehaviourField(PROP_SHADOW_HIDDEN, value);
}
