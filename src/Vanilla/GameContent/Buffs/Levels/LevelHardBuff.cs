using static Lumo.Vanilla.Properties.VanillaDifficultyLevelProps;

namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>What hard means.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.levelHard)]
public class LevelHardBuff : BuffDefinition
{
    public LevelHardBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicLevelProps.NO_CARTS, true, 0));
        AddModifier(new FloatModifier(GUNPOWDER_DAMAGE_MULTIPLIER, NumberOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(ELASTIC_CLOUD_BOUNCE_DAMAGE_MULTIPLIER, NumberOperator.Multiply, 1.5f, 0));
        AddModifier(new FloatModifier(LogicLevelProps.SPAWN_POINTS_POWER, NumberOperator.AddMultiple, 0.2f, 0));
        AddModifier(new IntModifier(ZUDAVEZEDOV_PARALYSIS_TIME, IntegerOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(GHAST_DAMAGE_MULTIPLIER, NumberOperator.Add, 1, 0));
        AddModifier(new IntModifier(MOTHER_TERROR_EGG_COUNT, IntegerOperator.Add, 1, 0));
        AddModifier(new IntModifier(PARASITIZED_TERROR_COUNT, IntegerOperator.Add, 1, 0));
        AddModifier(new FloatModifier(REVERSE_SATELLITE_DAMAGE_MULTIPLIER, NumberOperator.AddMultiple, 1, 0));
        AddModifier(new IntModifier(SKELETON_HORSE_JUMP_TIMES, IntegerOperator.Add, 1, 0));
        AddModifier(new IntModifier(WICKED_HERMIT_ZOMBIE_STUN_TIME, IntegerOperator.Add, -75, 0));
        AddModifier(new FloatModifier(WISP_FLY_DAMAGE_MULTIPLIER, NumberOperator.Multiply, 2, 0));
        AddModifier(new BooleanModifier(FRANKENSTEIN_INSTANT_STEEL, true, 0));
        AddModifier(new FloatModifier(FRANKENSTEIN_SPEED, NumberOperator.Multiply, 2, 0));
        AddModifier(new BooleanModifier(SLENDERMAN_MIND_SWAP_ZOMBIES, true, 0));
        AddModifier(new IntModifier(SLENDERMAN_FATE_CHOICE_COUNT, IntegerOperator.Add, -1, 0));
        AddModifier(new IntModifier(SLENDERMAN_MAX_FATE_TIMES, IntegerOperator.Add, 1, 0));
        AddModifier(new FloatModifier(CRUSHING_WALLS_SPEED, NumberOperator.Add, 1, 0));
        AddModifier(new FloatModifier(NIGHTMAREAPER_SPIN_DAMAGE, NumberOperator.Add, 10, 0));
        AddModifier(new IntModifier(NIGHTMAREAPER_TIMEOUT, IntegerOperator.Add, -900, 0));
        AddModifier(new BooleanModifier(WITHER_SKULL_WITHERS_TARGET, true, 0));
        AddModifier(new BooleanModifier(THE_GIANT_IS_MALLEABLE, true, 0));
        AddModifier(new FloatModifier(RED_DRAGON_FIRE_EXPLOSION_RADIUS, NumberOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(RED_DRAGON_GIANT_FIREBALL_SPEED, NumberOperator.Multiply, 3, 0));
        AddModifier(new IntModifier(RED_DRAGON_TORNADO_COUNT, IntegerOperator.Set, 3, 0));
        AddModifier(new NamespaceIDModifier(
            LOCKED_CHEST_SPIT_BLUEPRINT_ID, SetOperator.Set, LogicBlueprintID.FromEntity(VanillaEnemyID.ironHelmettedZombie), 0));
        AddModifier(new IntModifier(LOCKED_CHEST_REQUIRED_STARSHARDS, IntegerOperator.Add, 1, 0));

        AddAura(new EnemyAura());
    }

    /// <summary>Enemies attack faster.</summary>
    public class EnemyAura() : AuraEffectDefinition(VanillaBuffID.Enemy.hardEnemy, 30)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            foreach (var enemy in auraEffect.Level.EnumerateEntities(EntityTypes.ENEMY))
                results.Add(enemy);
        }
    }
}
