using static Lumo.Vanilla.Properties.VanillaDifficultyLevelProps;

namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>What easy means.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.levelEasy)]
public class LevelEasyBuff : BuffDefinition
{
    private const float TWO_THIRDS = 2 / 3f;

    public LevelEasyBuff(string nsp, string name) : base(nsp, name)
    {
        AddAura(new BlueprintAura());
        AddAura(new ContraptionAura());
        AddAura(new ArmorAura());

        AddModifier(new FloatModifier(LogicStageProps.CONVEY_SPEED, NumberOperator.Multiply, 1.5f, 0));
        AddModifier(new FloatModifier(GUNPOWDER_DAMAGE_MULTIPLIER, NumberOperator.Multiply, TWO_THIRDS, 0));
        AddModifier(new IntModifier(ZUDAVEZEDOV_PARALYSIS_TIME, IntegerOperator.Add, -22, 0));
        AddModifier(new IntModifier(MOTHER_TERROR_EGG_COUNT, IntegerOperator.Add, -1, 0));
        AddModifier(new IntModifier(PARASITIZED_TERROR_COUNT, IntegerOperator.Add, -1, 0));
        AddModifier(new FloatModifier(REVERSE_SATELLITE_DAMAGE_MULTIPLIER, NumberOperator.AddMultiple, -1, 0));
        AddModifier(new IntModifier(SKELETON_HORSE_JUMP_TIMES, IntegerOperator.Add, -1, 0));
        AddModifier(new IntModifier(WICKED_HERMIT_ZOMBIE_STUN_TIME, IntegerOperator.Add, 75, 0));
        AddModifier(new FloatModifier(WISP_FLY_DAMAGE_MULTIPLIER, NumberOperator.Multiply, TWO_THIRDS, 0));
        AddModifier(new BooleanModifier(FRANKENSTEIN_NO_STEEL, true, 0));
        AddModifier(new IntModifier(SLENDERMAN_FATE_CHOICE_COUNT, IntegerOperator.Add, 1, 0));
        AddModifier(new IntModifier(SLENDERMAN_MAX_FATE_TIMES, IntegerOperator.Add, -1, 0));
        AddModifier(new FloatModifier(CRUSHING_WALLS_SPEED, NumberOperator.Add, -1, 0));
        AddModifier(new FloatModifier(NIGHTMAREAPER_SPIN_DAMAGE, NumberOperator.Add, -10, 0));
        AddModifier(new IntModifier(NIGHTMAREAPER_TIMEOUT, IntegerOperator.Add, 900, 0));
        AddModifier(new FloatModifier(WITHER_REGENERATION, NumberOperator.Set, 0, 0));
        AddModifier(new NamespaceIDModifier(
            LOCKED_CHEST_SPIT_BLUEPRINT_ID, SetOperator.Set, LogicBlueprintID.FromEntity(VanillaEnemyID.zombie), 0));
        AddModifier(new FloatModifier(STARSHARD_CARRIER_COUNTER_INCREAMENT, NumberOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(REDSTONE_CARRIER_COUNTER_INCREAMENT, NumberOperator.Multiply, 2, 0));
    }

    /// <summary>Blueprints recharge faster.</summary>
    public class BlueprintAura() : AuraEffectDefinition(VanillaBuffID.SeedPack.easyBlueprint, 30)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            foreach (var pack in auraEffect.Level.GetAllSeedPacks())
            {
                if (pack is not null)
                    results.Add(pack);
            }
        }
    }

    /// <summary>Contraptions make more, and light farther.</summary>
    public class ContraptionAura() : AuraEffectDefinition(VanillaBuffID.Contraption.easyContraption, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            foreach (var contraption in auraEffect.Level.EnumerateEntities(EntityTypes.PLANT))
                results.Add(contraption);
        }
    }

    /// <summary>Helmets are worth half.</summary>
    public class ArmorAura() : AuraEffectDefinition(VanillaBuffID.Armor.easyArmor)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            foreach (var enemy in auraEffect.Level.EnumerateEntities(EntityTypes.ENEMY))
            {
                if (enemy.GetMainArmor() is { } armor)
                    results.Add(armor);
            }
        }
    }
}
