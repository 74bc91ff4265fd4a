/*
 * Hides an enemy by multiplying its tint with zero alpha and switching off its shadow, height
 * indicator and health bar. Armour is a buff target of its own, so an aura carries a separate buff
 * to the worn pieces. After game over RevealAll takes the buff off its bearers across the level,
 * and the modifiers go with it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Nobody sees it, nor what it wears, until the game is lost.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.darkMatterInvisible)]
public class DarkMatterInvisibleBuff : BuffDefinition
{
    public DarkMatterInvisibleBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, new Color(1, 1, 1, 0), 0));
        AddModifier(new BooleanModifier(LogicEntityProps.SHOW_HEIGHT_INDICATOR, false, 0));
        AddModifier(new IntModifier(LogicEntityProps.HP_BAR_VISIBILITY, IntegerOperator.Set, HPBarVisibility.HIDDEN, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.SHADOW_HIDDEN, true, 0));
        AddAura(new ArmorInvisibleAura());
        AddTrigger(LevelCallbacks.POST_GAME_OVER, static (param, _) => RevealAll(param.level));
    }

    private static void RevealAll(LevelEngine level)
    {
        foreach (var entity in level.FindEntities(static entity => entity.HasBuff<DarkMatterInvisibleBuff>()))
            entity.RemoveBuffs<DarkMatterInvisibleBuff>();
    }

    public class ArmorInvisibleAura() : AuraEffectDefinition(VanillaBuffID.Armor.darkMatterArmorInvisible)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            // A source that is no entity yields no targets. Empty slots are passed over below, so
            // no null gets into the list.
            if (auraEffect.Source.GetEntity() is not { } entity)
                return;
            foreach (var slot in entity.GetActiveArmorSlots())
            {
                if (entity.GetArmorAtSlot(slot) is { } armor)
                    results.Add(armor);
            }
        }
    }
}
