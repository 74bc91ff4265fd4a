using Lumo.Vanilla.GameContent.Bosses;

namespace Lumo.Battles.Tests;

/// <summary>The only boss that turns into others, and whose death is not its end.</summary>
public class GiantTests
{
    private const float MIDDLE = 620;

    private readonly Battle battle = new();
    private readonly Entity giant;

    public GiantTests()
    {
        giant = battle.Spawn(VanillaBossID.theGiant, 8, 2);
        TheGiant.SetAppear(giant);
    }

    [Fact]
    public void It_is_a_snake_to_the_right_and_a_blipper_to_the_left()
    {
        TheGiant.SetPhase(giant, TheGiant.PHASE_2);
        TheGiant.SetAttackFlag(giant, 3);

        battle.RunUntil(() => TheGiant.IsSnake(giant));
        Assert.Equal(2, Count(VanillaBossID.theGiantSnakeTail));
        battle.RunUntil(() => giant.State == TheGiant.STATE_IDLE);
        Assert.True(giant.Position.X > MIDDLE);
        Assert.Equal(0, Count(VanillaBossID.theGiantSnakeTail) + Count(VanillaEffectID.zombieBlock));

        battle.RunUntil(() => TheGiant.IsBlipper(giant));
        giant.Health -= 1000;
        var (hurt, prey) = (giant.Health, battle.Spawn(VanillaContraptionID.obsidian, 4, 2));
        battle.RunUntil(() => giant.State == TheGiant.STATE_IDLE);
        Assert.True(giant.Position.X < MIDDLE);
        Assert.True(prey.Health < prey.GetMaxHealth() && giant.Health > hurt);
    }

    [Fact]
    public void It_faints_before_it_dies()
    {
        battle.RunUntil(() => giant.State == TheGiant.STATE_IDLE);
        var health = giant.GetMaxHealth();
        giant.Die();
        battle.RunUntil(() => TheGiant.GetPhase(giant) == TheGiant.PHASE_3 && !giant.IsDead);
        Assert.Equal(health * 0.4f, giant.GetMaxHealth(), 1f);

        battle.RunUntil(() => giant.State == TheGiant.STATE_CHASE);
        giant.Die();
        battle.RunUntil(() => giant.Removed);
        Assert.Equal(50, battle.Level.FindEntities(entity => entity.GetProperty(LogicEnemyProps.HARMLESS)).Length);
    }

    private int Count(NamespaceID id) => battle.Level.FindEntities(id).Length;
}
