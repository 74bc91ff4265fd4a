namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Lays its eggs into the first warm body it meets. If it dies before, they hatch.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.motherTerror)]
public class MotherTerror(string nsp, string name) : AIEntityBehaviour(nsp, name), IDeathEffectsBehaviour
{
    public static readonly NamespaceID ID = VanillaEnemyID.motherTerror;

    private const int EGGS_LEFT = 1;
    private const int EGGS_GONE = -1;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskFriendly |= EntityCollisionHelper.MASK_ENEMY;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (state == EntityCollisionHelper.STATE_EXIT || !collision.Collider.IsForMain() || !collision.OtherCollider.IsForMain())
            return;
        var mother = collision.Entity;
        var other = collision.Other;
        if (HasEggs(mother) && other != mother && Detection.CanDetect(other) && mother.IsFriendly(other) && CanLayEgg(other))
            LayEgg(mother, other);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationInt("EggState", GetEggState(entity));
    }

    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        if (!HasEggs(entity))
            return;
        var count = entity.Level.GetMotherTerrorEggCount();
        for (var i = 0; i < count; i++)
            entity.SpawnWithParams(VanillaEnemyID.parasiteTerror, entity.GetCenter());
        entity.PlaySound(VanillaSoundID.bloody);
        entity.EmitBlood();
    }

    public static bool HasEggs(Entity spider) => !spider.HasBuff<MotherTerrorLaidBuff>();

    public static bool CanLayEgg(Entity target) =>
        !target.IsDead
        && !target.IsEntityOf(VanillaEnemyID.motherTerror)
        && !target.IsEntityOf(VanillaEnemyID.parasiteTerror)
        && target.GetShellID() == VanillaShellID.flesh
        && !target.HasBuff<TerrorParasitizedBuff>();

    public static void LayEgg(Entity spider, Entity target)
    {
        target.AddBuff<TerrorParasitizedBuff>();
        target.PlaySound(VanillaSoundID.parasitize);
        spider.AddBuff<MotherTerrorLaidBuff>();
    }

    public static int GetEggState(Entity entity) => HasEggs(entity) ? EGGS_LEFT : EGGS_GONE;
}
