/*
 * Checks how an aura finds targets, gives them its buff and takes it back. A tower carries the
 * source buff with a scripted aura, and the tests steer it by changing the list near, which the
 * aura reads again at each search. Changes to that list therefore show only at the next search, up
 * to three updates later.
 */
using Lumo.Engine.Tests.Game;

namespace Lumo.Engine.Tests.Buffs;

public class AuraTests
{
    private readonly ScriptedBuff chill = new("chill");
    private readonly ScriptedBuff source = new("source");
    private readonly ScriptedAura aura = new("chill", 3);
    private readonly List<Entity> near = [];
    private readonly TestGame game;
    private readonly LevelEngine level;
    private readonly Entity tower;
    private readonly Entity[] enemies;

    public AuraTests()
    {
        // Entities are looked up by ID in the effect's own level, so one definition serves both a
        // level and its restored copy. A removed entity gives null, which OfType drops.
        aura.Targets = effect => near.Select(entity => effect.Level.FindEntityByID(entity.ID)).OfType<Entity>();
        source.AddAura(aura);
        var plant = new TestEntity("tower", EntityTypes.PLANT);
        var enemy = new TestEntity("enemy", EntityTypes.ENEMY);
        game = new TestGame(plant, enemy, chill, source);
        level = game.CreateLevel();
        tower = level.Spawn(plant, default, null);
        enemies = [.. Enumerable.Range(0, 4).Select(_ => level.Spawn(enemy, default, null))];
    }

    [Fact]
    public void Looks_for_targets_when_it_starts_and_then_at_its_interval()
    {
        var searches = new List<long>();
        // One target means one entry for each search.
        aura.BuffUpdated = (_, _, _) => searches.Add(level.GetLevelTime());
        near.Add(enemies[0]);

        tower.AddBuff(source);
        Update(9);

        // AddBuff searches at once, at time 0. The third, sixth and ninth updates follow, at times
        // 2, 5 and 8.
        Assert.Equal([0, 2, 5, 8], searches);
    }

    [Fact]
    public void Takes_back_what_it_gave_and_nothing_else()
    {
        var own = enemies[0].AddBuff(chill);
        near.AddRange(enemies[..2]);
        var buff = tower.AddBuff(source);
        // One buff is its own, the other comes from the aura.
        Assert.Equal(2, enemies[0].GetBuffCount(chill));

        near.Remove(enemies[0]);
        near.Add(enemies[2]);
        // Three updates are sure to contain one search.
        Update(3);
        Assert.Equal([own], enemies[0].GetBuffs(chill));
        Assert.Equal([1, 1, 1], enemies[..3].Select(enemy => enemy.GetBuffCount(chill)));

        buff.Remove();
        Assert.Equal([1, 0, 0], enemies[..3].Select(enemy => enemy.GetBuffCount(chill)));
    }

    [Fact]
    public void Gives_the_buff_again_when_something_else_took_it()
    {
        near.Add(enemies[0]);
        var effect = tower.AddBuff(source).GetAuraEffects()[0];
        enemies[0].RemoveBuffs(chill);
        // The lost buff no longer counts, even before the next search.
        Assert.Equal((0, null), (effect.GetTargetCount(), effect.GetFirstTarget()));

        Update(3);

        Assert.Equal((1, enemies[0]), (effect.GetTargetCount(), effect.GetFirstTarget()));
        // The lost buff had ID 1, so a 2 proves that a new one was made.
        Assert.Equal(2, Assert.Single(enemies[0].GetBuffs(chill)).ID);
    }

    [Fact]
    public void Leaves_nothing_behind_when_a_target_ends_the_source()
    {
        near.AddRange(enemies);
        // The tower goes while the aura is still handing out buffs: the first two enemies have
        // theirs, the last two do not. None may keep or still receive one.
        chill.Added = buff =>
        {
            if (buff.Target == enemies[1])
                tower.Remove();
        };

        tower.AddBuff(source);

        Assert.All(enemies, enemy => Assert.False(enemy.HasBuff(chill)));
    }

    [Fact]
    public void A_restored_aura_goes_on_as_if_nothing_had_been()
    {
        var buff = tower.AddBuff(source);
        // The targets come after the first search, so the third update is the one that finds them.
        near.AddRange(enemies);
        Update(4);
        // The save is taken while the aura still has one target without its buff and one that is
        // gone, which is the hardest state to restore.
        enemies[1].RemoveBuffs(chill);
        enemies[2].Remove();

        var restored = game.Restore(level.ToSerializable());
        Assert.Null(StateInspector.FindDifference(level.ToSerializable(), restored.ToSerializable()));
        Assert.True(restored.FindEntityByID(enemies[0].ID)!.GetFirstBuff(chill)!.IsFromAura);

        for (var tick = 0; tick < 9; tick++)
        {
            // The searches fall on ticks 1, 4 and 7, so this removal takes effect at tick 7 in
            // both levels.
            if (tick == 6)
                near.Remove(enemies[0]);
            level.Update();
            restored.Update();
            Assert.Null(StateInspector.FindDifference(level.ToSerializable(), restored.ToSerializable()));
        }

        // The restored aura must still know which buffs it gave, or this would leave them behind.
        restored.FindEntityByID(tower.ID)!.RemoveBuffs(source);
        Assert.DoesNotContain(restored.FindEntityByID(enemies[3].ID)!.GetBuffs(chill), left => left.IsFromAura);
    }

    [Fact]
    public void A_steady_aura_allocates_nothing()
    {
        // A fixed array replaces the query over near, whose own allocations would be counted.
        var targets = new IBuffTarget[] { enemies[0], enemies[1] };
        aura.Targets = _ => targets;
        tower.AddBuff(source);

        Assert.Equal(0, Allocations.Of(tower.GetFirstBuff(source)!.GetAuraEffects()[0].UpdateAura));
    }

    private void Update(int ticks)
    {
        for (var i = 0; i < ticks; i++)
            level.Update();
    }
}
