namespace Lumo.Battles.Tests;

/// <summary>Every stage can be won: its waves come, its boss comes, and when both are beaten, the reward is there.</summary>
public class StageSweepTests
{
    private const int MOST_TICKS = 30 * 60 * 6;

    public static IEnumerable<TheoryDataRow<string>> Battles => Names(static stage => stage.HasBehaviour<WaveStageBehaviour>());
    public static IEnumerable<TheoryDataRow<string>> Belts => Names(static stage => stage.GetProperty(LogicStageProps.CONVEYOR_POOL) is { Length: > 0 });
    public static IEnumerable<TheoryDataRow<string>> Puzzles =>
        Names(static stage => stage.GetStageType() is StageTypes.TYPE_PUZZLE or StageTypes.TYPE_PUZZLE_ENDLESS);

    [Theory]
    [MemberData(nameof(Battles))]
    public void Battle_ends(string name)
    {
        var battle = NewBattle(name);
        var level = battle.Level;
        var mostTicks = level.IsEndless() ? 3000 : MOST_TICKS;
        HashSet<EntityDefinition> met = [];
        for (var ticks = 0; !IsWon(level) && ticks < mostTicks; ticks += 15)
        {
            battle.Run(15);
            battle.Game.Enter();
            // A beaten chest is better left alone.
            if (level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaPickupID.lockedChestPickup) && entity.GetVariant() == 0) is { } chest)
                battle.Player.PressEntity(chest);
            foreach (var enemy in level.FindEntities(static entity => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && entity.IsHostileEntity()))
            {
                met.Add(enemy.Definition);
                var share = enemy.Type == EntityTypes.BOSS ? 0.02f : 1;
                enemy.TakeDamageNoSource(enemy.GetMaxHealth() * share, new DamageEffectList(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.WHACK));
            }
        }

        Assert.Equal(!level.IsEndless(), IsWon(level));
        Assert.True(level.IsEndless() || level.CurrentFlag == level.GetTotalFlags());
        if (!Story.Days.Contains(level.StageID))
            return;
        // The almanac tells of whoever came, from now on.
        Story.Tell(level.StageID, battle.Game.Saves);
        battle.Game.Saves.Unlock(LogicUnlockID.GetLevelClearUnlock(level.StageID));
        Assert.DoesNotContain(met, enemy => enemy.GetEntityUnlock()?.MeetsConditions(battle.Game.Saves) == false);
    }

    [Theory]
    [InlineData("castle_7", "castle")]
    [InlineData("palace_11", "palace")]
    public void Boss_comes_when_the_level_was_left_while_it_spoke(string stage, string area)
    {
        using var left = new Battle(VanillaStageID.Get(stage), VanillaAreaID.Get(area));
        left.Talks.GoesOn = true;
        left.Level.WaveState = VanillaLevelStates.STATE_FINAL_WAVE;
        left.RunUntil(() => left.Talks.IsTelling);
        left.RunSeconds(1);
        Assert.Single(left.Talks.Told);

        using var battle = left.Restore(left.Save());
        battle.RunUntil(() => battle.Level.EntityExists(static entity => entity.Type == EntityTypes.BOSS));
        Assert.Equal(left.Talks.Told, battle.Talks.Told);
    }

    [Theory]
    [MemberData(nameof(Battles))]
    public void First_wave_brings_somebody(string name)
    {
        var battle = NewBattle(name);
        battle.RunUntil(() => battle.Level.CurrentWave == 1);
        battle.Run(5);
        Assert.True(battle.Level.EntityExists(static entity => entity.Type == EntityTypes.ENEMY && entity.IsHostileEntity()));
    }

    /// <summary>What can be planted nowhere would stay on the belt and stop it. Some cards need another one below them.</summary>
    [Theory]
    [MemberData(nameof(Belts))]
    public void Belt_brings_what_finds_a_place(string name)
    {
        var battle = NewBattle(name);
        var level = battle.Level;
        battle.Game.Enter();
        var cards = level.GetConveyorPool()!.Select(entry => level.Content.GetSeedDefinition(entry.ID)!.GetSeedEntityID()!).ToList();
        while (cards.RemoveAll(PlantSomewhere) > 0)
        {
        }

        Assert.Empty(cards);

        bool PlantSomewhere(NamespaceID card) => level.GetAllGrids().OfType<LawnGrid>().FirstOrDefault(cell => cell.CanPlaceBlueprint(card, out _)) is { } cell
            && cell.PlaceEntity(card, new PlaceParams()).entity is not null;
    }

    /// <summary>The second track has the drums.</summary>
    [Theory]
    [InlineData("halloween_11", "frankenstein")]
    [InlineData("dream_11", "slenderman")]
    [InlineData("castle_11", "wither")]
    [InlineData("ship_11", "red_dragon")]
    [InlineData("palace_11", "locked_chest")]
    public void Drums_lead_a_boss_fight(string stage, string boss)
    {
        var battle = new Battle(VanillaStageID.Get(stage), VanillaAreaID.day);
        battle.Spawn(VanillaBossID.Get(boss), 7, 2);
        battle.Level.WaveState = VanillaLevelStates.STATE_BOSS_FIGHT;
        battle.RunSeconds(5);
        Assert.Equal(1, battle.Level.GetComponent<IMusicComponent>()!.GetSubtrackWeight(), 2);
    }

    [Fact]
    public void Fight_begins_without_the_talk_that_a_player_skips()
    {
        var battle = new Battle(VanillaStageID.Get("castle_7"), VanillaAreaID.castle);
        battle.Talks.Skips = true;
        battle.Level.WaveState = VanillaLevelStates.STATE_FINAL_WAVE;
        battle.Run(2);
        Assert.Empty(battle.Talks.Told);
        Assert.NotNull(battle.Level.FindFirstEntity(VanillaBossID.daziz));
    }

    [Theory]
    [MemberData(nameof(Puzzles))]
    public void Puzzle_is_lost_without_energy(string name)
    {
        var battle = NewBattle(name);
        battle.Level.SetGodMode(false);
        battle.Level.SetPickaxeActive(false);
        battle.RunSeconds(20);
        battle.Level.SetEnergy(0);
        battle.Run();
        Assert.True(battle.Logic.IsOver);
    }

    [Fact]
    public void Puzzle_is_lost_when_nobody_gets_any_further()
    {
        var battle = NewBattle("lumo:puzzle_break_apart");
        battle.Level.SetGodMode(false);
        battle.Level.SetEnergy(0);
        // It is pushed out each time, falls apart out there and gets up again.
        var statue = battle.Spawn(VanillaEnemyID.skeletonStatue, 6, 0);
        battle.RunSeconds(120);
        Assert.False(battle.Logic.IsOver);
        battle.RunUntil(() => battle.Logic.IsOver, 30 * 60 * 10);
        Assert.True(statue.ExistsAndAlive());
    }

    [Theory]
    [MemberData(nameof(Puzzles))]
    public void Puzzle_ends(string name)
    {
        var battle = NewBattle(name);
        var level = battle.Level;
        var rounds = level.IsEndless() ? 7 : 3;
        for (var round = 0; round < rounds && !IsWon(level); round++)
        {
            Assert.True(level.EntityExists(static entity => entity.Type == EntityTypes.PLANT));
            Assert.NotNull(level.GetSeedPackAt(0));
            battle.Run(30);
            battle.Game.Enter();
            foreach (var observer in level.FindEntities(VanillaEffectID.izObserver))
                observer.SetBehaviourField(IZObserver.PROP_PASS, true);
            battle.Run(IZombieBehaviour.ROUND_COOLDOWN + 2);
        }

        Assert.Equal(!level.IsEndless(), IsWon(level));
    }

    private static Battle NewBattle(string name)
    {
        var stage = NamespaceID.ParseStrict(name);
        var battle = new Battle(stage, Story.GetArea(stage), seed: 3, prepare: static battle => battle.Level.PrepareForBattle());
        battle.Level.SetGodMode(true);
        return battle;
    }

    private static bool IsWon(LevelEngine level) => level.IsCleared || level.EntityExists(VanillaPickupID.clearPickup);

    private static IEnumerable<TheoryDataRow<string>> Names(Func<StageDefinition, bool> filter) =>
        FullGame.All<StageDefinition>().Where(filter).Select(static stage => new TheoryDataRow<string>(stage.GetID().ToString()));
}
