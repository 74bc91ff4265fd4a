namespace Lumo.Vanilla.GameContent.Armors;

/// <summary>A cannon on the back, loaded with zombies.</summary>
[AutoArmorBehaviourDefinition(VanillaArmorBehaviourNames.cannon)]
public class Cannon : ArmorBehaviourDefinition
{
    public static readonly VanillaArmorPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    private const int SHOOT_INTERVAL = 240;
    private const float MUZZLE_DISTANCE = 20;
    private const float MUZZLE_DROP = 12;
    private const float RECOIL = 5;

    public Cannon(string nsp, string name) : base(nsp, name)
    {
        AddAura(new HeavyAura());
        AddTrigger(LevelCallbacks.POST_DESTROY_ARMOR, PostDestroyArmor);
    }

    public override void PostUpdate(Armor armor)
    {
        base.PostUpdate(armor);
        var owner = armor.Owner;
        if (!owner.ExistsAndAlive() || owner.IsAIFrozen() || owner.State is LogicEnemyStates.IDLE or LogicEnemyStates.MELEE_ATTACK)
            return;
        var timer = armor.GetProperty(PROP_TIMER);
        if (timer is null)
            armor.SetProperty(PROP_TIMER, timer = new FrameTimer(SHOOT_INTERVAL));
        if (!timer.RunToExpired())
            return;
        timer.ResetTime(SHOOT_INTERVAL);
        Shoot(armor, owner);
    }

    private static void Shoot(Armor armor, Entity owner)
    {
        var facing = owner.GetFacingDirection();
        var muzzle = owner.Position + owner.GetArmorOffset(armor.Slot, armor.Definition.GetID())
            + facing * MUZZLE_DISTANCE - new Vector3(0, MUZZLE_DROP, 0);
        owner.SpawnWithParams(VanillaEnemyID.cannonballZombie, muzzle);
        owner.Velocity -= facing * (RECOIL * owner.GetWeakKnockbackMultiplier());
        owner.PlaySound(VanillaSoundID.smallExplosion);
    }

    private void PostDestroyArmor(LevelCallbacks.PostArmorDestroyParams param, CallbackResult result)
    {
        if (param.armor.Definition.HasBehaviour(this))
            ArmorFragments.Play(param.entity, VanillaFragmentID.cannon);
    }

    /// <summary>It weighs its bearer down.</summary>
    public class HeavyAura() : AuraEffectDefinition(VanillaBuffID.Enemy.heavyCannon, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source is Armor armor)
                results.Add(armor.Owner);
        }
    }
}
