/*
 * Turns an enemy's bite into a change of sides. The constructor hooks the callback raised after a
 * melee attack, and the handler picks out bites on this contraption by its id, charms the winner
 * for good and uses the apple up. An unevoked apple charms the biter itself; an evoked one puts a
 * mutant zombie in the biter's place.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

/// <summary>The first to bite it changes sides.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.goldenApple)]
public class GoldenApple : ContraptionBehaviour
{
    private static readonly NamespaceID id = VanillaContraptionID.goldenApple;

    public GoldenApple(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_ENEMY_MELEE_ATTACK, PostEnemyMeleeAttackCallback);

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("Evoked", entity.IsEvoked());
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        entity.PlaySound(VanillaSoundID.sparkle);
    }

    private static void PostEnemyMeleeAttackCallback(VanillaLevelCallbacks.EnemyMeleeAttackParams param, CallbackResult result)
    {
        var (enemy, apple) = (param.enemy, param.target);
        // The callback hears of other targets too, so the id is tested first. Bites from the
        // apple's own side, or on a frozen apple, change nothing.
        if (!apple.IsEntityOf(id) || !apple.IsHostile(enemy) || apple.IsAIFrozen())
            return;
        enemy.Neutralize();
        var source = new EntitySourceReference(apple);
        var winner = apple.IsEvoked() ? apple.Spawn(VanillaEnemyID.mutantZombie, enemy.Position) : enemy;
        winner?.CharmPermanent(apple.GetFaction(), source);
        enemy.Spawn(VanillaEffectID.mindControlLines, enemy.GetCenter());
        // Unevoked, the biter is itself the winner and has to stay.
        if (apple.IsEvoked())
            enemy.Remove();
        enemy.PlaySound(VanillaSoundID.charmed);
        enemy.PlaySound(apple.IsEvoked() ? VanillaSoundID.odd : VanillaSoundID.floop);
        apple.Remove();
    }
}
