namespace Lumo.Battles.Tests;

/// <summary>Whom a player meets, and when.</summary>
public class MeetingTests
{
    public static IEnumerable<TheoryDataRow<string>> Arcade => Story.Arcade.Select(static stage => new TheoryDataRow<string>(stage.Path));

    /// <summary>A machine of the arcade opens when the story has shown everybody who is in it.</summary>
    [Theory]
    [MemberData(nameof(Arcade))]
    public void Arcade_shows_nobody_before_the_story(string name)
    {
        var stage = VanillaStageID.Get(name);
        var battle = new Battle(stage, Story.GetArea(stage), prepare: static battle => battle.Level.PrepareForBattle());
        var level = battle.Level;
        battle.Run(30);
        battle.Game.Enter();
        var there = (level.GetEnemyPool() ?? []).Select(id => level.Content.GetSpawnDefinition(id)?.GetSpawnEntity())
            .Concat(level.GetAllSeedPacks().Select(static card => card?.GetSeedEntityID()))
            .Concat(level.FindEntities(static entity => entity.Type == EntityTypes.ENEMY).Select(static enemy => enemy.GetDefinitionID()));

        var saves = new TestGame(Battle.Content.Mods, []).Saves;
        var days = new Queue<NamespaceID>(Story.Days);
        while (!level.StageDefinition.GetUnlockConditions()!.MeetsConditions(saves))
            saves.Unlock(LogicUnlockID.GetLevelClearUnlock(days.Dequeue()));
        Assert.DoesNotContain(there.OfType<NamespaceID>(),
            id => FullGame.Find<EntityDefinition>(id) is { Type: EntityTypes.ENEMY } enemy && !enemy.GetEntityUnlock()!.MeetsConditions(saves));
    }

    [Fact]
    public void Endless_nights_bring_only_who_can_be_beaten()
    {
        var battle = new Battle(VanillaStageID.halloween1, VanillaAreaID.halloween);
        battle.Level.SetGodMode(true);
        var drawn = FullGame.All<SpawnDefinition>().Where(spawn => spawn.CanAppearInEndless(battle.Level)).Select(static spawn => spawn.GetID()).ToArray();
        Assert.Contains(VanillaSpawnID.zombie, drawn);
        Assert.All(drawn, id =>
        {
            var enemy = battle.Spawn(id, 6, 2);
            battle.RunUntil(() => enemy.IsDead || Hit(enemy));
        });

        static bool Hit(Entity enemy)
        {
            enemy.TakeDamageNoSource(enemy.GetMaxHealth(), new DamageEffectList(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.WHACK));
            return enemy.IsDead;
        }
    }
}
