/*
 * Shows damage on the model and, once evoked, refills health under an armor buff. UpdateLogic
 * takes the buff off when health falls to 40% of the maximum, and CanEvoke refuses while it is on.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>A wall. Evoked, it wears armor until most of its health is gone.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.obsidian)]
public class Obsidian(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    private const float ARMOR_BREAK_HEALTH = 0.4f;

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var armored = entity.HasBuff(VanillaBuffID.Contraption.obsidianArmor);
        var maxHealth = entity.GetMaxHealth();
        if (armored && entity.Health <= maxHealth * ARMOR_BREAK_HEALTH)
        {
            // Health is saved before the buff goes and written back after, so removing the buff
            // cannot change it.
            var health = entity.Health;
            entity.RemoveBuffs(VanillaBuffID.Contraption.obsidianArmor);
            entity.Health = health;
            armored = false;
        }

        if (armored)
            entity.SetModelDamagePercent(GetArmoredDamagePercent(entity, maxHealth));
        else
            entity.SetModelDamagePercent();
        entity.SetModelProperty("Netherite", armored);
    }

    public override bool CanEvoke(Entity entity) => !entity.HasBuff(VanillaBuffID.Contraption.obsidianArmor) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.AddBuff(VanillaBuffID.Contraption.obsidianArmor);
        // The maximum is read after the buff is added, so the refill counts whatever the buff does
        // to it.
        entity.Health = entity.GetMaxHealth();
        entity.Level.PlaySound(VanillaSoundID.armorUp);
    }

    /// <summary>
    /// Maps the armored span of health to 0 through 1: full health gives 0, 70% gives 0.5, 40%
    /// gives 1. A zero maximum gives 0 instead of a division by zero.
    /// </summary>
    public static float GetArmoredDamagePercent(Entity contraption, float maxHP) =>
        maxHP == 0 ? 0 : 1 - (contraption.Health / maxHP - ARMOR_BREAK_HEALTH) / (1 - ARMOR_BREAK_HEALTH);
}
