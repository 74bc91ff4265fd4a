/*
 * Runs a zombie that carries a staff and plants it once, when its health is down to half. Init
 * grants the staff flag, UpdateAI spends it through SpawnStaff, and UpdateLogic mirrors it to the
 * model.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Plants its staff when it is half dead.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.shikaisenZombie)]
public class ShikaisenZombie(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_HAS_STAFF = new("HasStaff");

    private const float PLANT_HEALTH = 0.5f;
    private const float PLANT_DISTANCE = 30;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStaff(entity, true);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // Exactly half counts: with 200 max health it plants at 100. In the air it waits, and
        // plants on a later update once it is on the ground.
        if (!HasStaff(entity) || entity.Health > entity.GetMaxHealth() * PLANT_HEALTH || !entity.IsOnGround)
            return;
        SpawnStaff(entity);
        // Clearing the flag keeps the next update from planting another staff.
        SetStaff(entity, false);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("NoStaff", !HasStaff(entity));
    }

    /// <summary>
    /// Places the staff 30 units ahead in the facing direction and returns null if none was
    /// spawned. The flag is left to the caller.
    /// </summary>
    public static Entity? SpawnStaff(Entity entity)
    {
        var staff = entity.SpawnWithParams(VanillaEnemyID.shikaisenStaff, entity.Position + entity.GetFacingDirection() * PLANT_DISTANCE);
        staff?.PlaySound(VanillaSoundID.wood);
        return staff;
    }

    public static bool HasStaff(Entity entity) => entity.GetBehaviourField(PROP_HAS_STAFF);
    public static void SetStaff(Entity entity, bool value) => entity.SetBehaviourField(PROP_HAS_STAFF, value);
}
