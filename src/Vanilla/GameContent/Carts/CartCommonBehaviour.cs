namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>Rolls in, waits, rolls over everything in its lane, and is worth money when it was never needed.</summary>
[AutoEntityBehaviourDefinition("cart_common")]
public class CartCommonBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<int> FIELD_TRIGGER_CHARGE = new("TriggerCharge");
    public static readonly VanillaEntityPropertyMeta<bool> FIELD_TRIGGER_CHARGING = new("TriggerCharging");

    private const float WAITING_X = 220;
    private const float TRIGGER_DISTANCE = 28;
    private const int MAX_TRIGGER_CHARGE = 30;
    private const int DEFAULT_CONVERT_MONEY = 50;
    private const float PITCH_PER_LANE = 0.1f;

    private static readonly DamageEffectList crushEffects = new(
        VanillaDamageEffects.DAMAGE_BOTH_ARMOR_AND_BODY,
        VanillaDamageEffects.MUTE,
        VanillaDamageEffects.INSTA_KILL,
        VanillaDamageEffects.NO_REVIVAL);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.SetCanUpdateBeforeGameStart(true);
        entity.AddBuff<CartFadeInBuff>();
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.IsCartTriggered())
            RollingUpdate(entity);
        else
            WaitingUpdate(entity);
        TriggerChargeUpdate(entity);
        TurnToMoneyUpdate(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (!entity.WillRemoveOnDeath(deathInfo))
            entity.CreateFragmentAndPlay();
        entity.Remove();
    }

    public static void ChargeUpTrigger(Entity entity)
    {
        entity.SetBehaviourField(FIELD_TRIGGER_CHARGING, true);
        var charge = entity.GetBehaviourField(FIELD_TRIGGER_CHARGE) + 1;
        if (charge >= MAX_TRIGGER_CHARGE)
        {
            entity.TriggerCart();
            charge = 0;
        }

        entity.SetBehaviourField(FIELD_TRIGGER_CHARGE, charge);
    }

    public static int GetMoney(LevelEngine level) =>
        level.Content.GetDifficultyDefinition(level.Difficulty)?.GetCartConvertMoney() ?? DEFAULT_CONVERT_MONEY;

    private static void WaitingUpdate(Entity entity)
    {
        var arrived = entity.Position.X >= WAITING_X;
        if (arrived)
            entity.Position = entity.Position with { X = WAITING_X };
        entity.Velocity = entity.Velocity with { X = arrived ? 0 : VanillaCartExt.CART_SPEED };
        if (HasEnemyNear(entity))
            entity.TriggerCart();
    }

    private static bool HasEnemyNear(Entity cart)
    {
        foreach (var enemy in cart.Level.EnumerateEntities(EntityTypes.ENEMY))
        {
            if (enemy.Position.X <= cart.Position.X + TRIGGER_DISTANCE && enemy.GetLane() == cart.GetLane()
                && !enemy.IsDead && !enemy.IsHarmless() && enemy.IsHostile(cart))
                return true;
        }

        return false;
    }

    private static void RollingUpdate(Entity entity)
    {
        using (ListPool<Entity>.Rent(out var crushed))
        {
            entity.Level.FindEntitiesNonAlloc(entity.CanCartCrush, crushed);
            foreach (var other in crushed)
            {
                other.TakeDamage(VanillaMod.INSTA_DAMAGE_AMOUNT, crushEffects, entity);
                foreach (var behaviour in entity.Definition.GetBehaviours<ICartBehaviour>())
                    behaviour.PostCrush(entity, other);
            }
        }

        entity.Velocity = entity.Velocity with { X = VanillaCartExt.CART_SPEED };
        var bounds = entity.GetBounds();
        if (bounds.Center.X - bounds.Extents.X >= LevelPositions.GetBorderX(true))
            entity.Remove();
    }

    private static void TriggerChargeUpdate(Entity entity)
    {
        if (!entity.GetBehaviourField(FIELD_TRIGGER_CHARGING))
            entity.SetBehaviourField(FIELD_TRIGGER_CHARGE, 0);
        entity.SetBehaviourField(FIELD_TRIGGER_CHARGING, false);
        entity.SetModelProperty("Charge", entity.GetBehaviourField(FIELD_TRIGGER_CHARGE) / (float)MAX_TRIGGER_CHARGE);
    }

    private static void TurnToMoneyUpdate(Entity entity)
    {
        if (!entity.GetTurnToMoneyTimer().RunToExpiredAndNotNull())
            return;
        var level = entity.Level;
        // From here on its gems bring what it has carried since the victory.
        var carried = level.GetDelayedMoney();
        level.RemoveDelayedMoney(entity);
        level.AddMoney(level.GetDelayedMoney() - carried);
        var pitch = 1 + PITCH_PER_LANE * (level.GetMaxLaneCount() - 1 - entity.GetLane());
        foreach (var gem in GemEffect.SpawnGemEffects(level, GetMoney(level), entity.Position, entity, true, 0))
            gem.PlaySound(VanillaSoundID.points, pitch);
        level.ShowMoney();
        entity.Remove();
    }
}
