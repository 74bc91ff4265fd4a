/*
 * Runs definitions of the full game through small staged battles and checks that nothing is lost,
 * broken or turned into NaN on the way. NewBattle builds the lawn, a test puts its subject on it,
 * and SaveAndRestore makes a second battle from the saved state. The two are then either driven
 * through the same moves side by side or stepped once, and AssertSame compares their serialized
 * levels. Before a test touches a level directly it calls Game.Enter on that battle, since two
 * battles may be alive at once.
 */
namespace Lumo.Battles.Tests;

/// <summary>
/// Everything that the game has, on a lawn: it appears, lives, is hurt, saved, loaded and goes. The host fails at the first error in the
/// log, and nothing may become a value that is not a number.
/// </summary>
public class SweepTests
{
    public static IEnumerable<TheoryDataRow<string>> Entities => Names<EntityDefinition>();
    public static IEnumerable<TheoryDataRow<string>> Armors => Names<ArmorDefinition>();
    public static IEnumerable<TheoryDataRow<string>> Artifacts => Names<ArtifactDefinition>();
    public static IEnumerable<TheoryDataRow<string>> Events => Names<VelmoraEventDefinition>();

    /// <summary>
    /// The entity is found by ID in each run, because the copy holds its own objects under the same
    /// IDs. Both runs get the same steps and blows in the same order; otherwise the comparison
    /// after the loop would mean nothing.
    /// </summary>
    [Theory]
    [MemberData(nameof(Entities))]
    public void Entity_lives_and_goes(string name)
    {
        var battle = NewBattle();
        var entity = battle.Spawn(NamespaceID.ParseStrict(name), 4, 2);
        battle.Run(90);
        var copy = SaveAndRestore(battle);
        foreach (var run in new[] { battle, copy })
        {
            run.Run(30);
            Hurt(run, entity.ID);
            run.Run(90);
            AssertNumbers(run);
        }
        AssertSame(battle, copy);

        // The copy ran last, so this battle is entered again. The blows may already have taken the
        // entity off the level, and then Remove is called on the old reference, which has to be
        // harmless.
        battle.Game.Enter();
        (battle.Level.FindEntityByID(entity.ID) ?? entity).Remove();
        battle.Run(60);
        AssertNumbers(battle);
    }

    /// <summary>
    /// Plays one battle for each ID, so a failure names the definition that stayed. The type filter
    /// is a numeric range and relies on the order of the EntityTypes constants.
    /// </summary>
    [Fact]
    public void Nobody_lies_dead_for_ever()
    {
        // Daziz only faints.
        var names = FullGame.All<EntityDefinition>().Where(static definition => definition.Type is >= EntityTypes.PLANT and <= EntityTypes.BOSS)
            .Select(static definition => definition.GetID()).Where(static id => id != VanillaBossID.daziz);
        Assert.DoesNotContain(names, static id =>
        {
            var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
            var entity = battle.Spawn(id, 6, 2);
            battle.Run();
            entity.Die();
            battle.RunSeconds(30);
            // Only an entity that is dead and still on the level counts as found; one that was
            // removed, or is alive again after thirty seconds, passes.
            return entity is { IsDead: true, Removed: false };
        });
    }

    [Theory]
    [MemberData(nameof(Armors))]
    public void Armor_is_worn_and_breaks(string name)
    {
        // Both slots are tried in this one battle, so the shield round begins with whatever the
        // first round left behind.
        var battle = NewBattle();
        var id = NamespaceID.ParseStrict(name);
        foreach (var slot in new[] { LogicArmorSlots.main, LogicArmorSlots.shield })
        {
            var enemy = battle.Spawn(VanillaEnemyID.zombie, 7, 1);
            enemy.EquipArmorTo(slot, id);
            battle.Run(30);
            var copy = SaveAndRestore(battle);
            copy.Run(1);
            battle.Run(1);
            AssertSame(battle, copy);
            battle.Game.Enter();
            var armor = enemy.GetArmorAtSlot(slot);
            Assert.NotNull(armor);
            // One point more than the armor has left, so armor with 100 health takes 101. A hit on
            // the main slot is passed as null, one on the shield by its slot.
            enemy.TakeDamageNoSource(armor.Health + 1, new DamageEffectList(), slot == LogicArmorSlots.main ? null : slot);
            battle.Run(30);
            AssertNumbers(battle);
        }
    }

    [Theory]
    [MemberData(nameof(Artifacts))]
    public void Artifact_is_carried_through_a_battle(string name)
    {
        var artifact = FullGame.Find<ArtifactDefinition>(NamespaceID.ParseStrict(name));
        // Two of a kind, since most add up.
        var battle = NewBattle(level => level.ReplaceArtifacts([artifact, artifact]));
        battle.GiveBlueprints(VanillaContraptionID.dispenser, VanillaContraptionID.tnt);
        // Blueprint 1 is the TNT, the second one given above; it goes to column 5, lane 2.
        battle.Player.Plant(1, 5, 2);
        battle.Run(120);
        var copy = SaveAndRestore(battle);
        foreach (var run in new[] { battle, copy })
        {
            run.Game.Enter();
            // The dispenser must have survived to this point or the test fails here, while the
            // zombie may already be gone.
            run.Level.FindFirstEntity(VanillaContraptionID.dispenser)!.Evoke();
            run.Level.FindFirstEntity(VanillaEnemyID.zombie)?.Die();
            run.Run(120);
            run.Level.Clear();
            run.Run(30);
            AssertNumbers(run);
        }
        AssertSame(battle, copy);
    }

    [Theory]
    [MemberData(nameof(Events))]
    public void Random_event_happens(string name)
    {
        var battle = NewBattle();
        battle.GiveBlueprints(VanillaContraptionID.dispenser, VanillaContraptionID.obsidian, VanillaContraptionID.furnace);
        var source = battle.Spawn(VanillaContraptionID.velmora, 2, 3);
        // Saved after the source is spawned, so the later inequality can only come from the event
        // itself and not from the spawn.
        var before = battle.Save();
        battle.Game.Enter();
        FullGame.Find<VelmoraEventDefinition>(NamespaceID.ParseStrict(name))!.Run(source, new RandomGenerator(5));
        Assert.NotEqual(before, battle.Save());
        battle.Run(60);
        var copy = SaveAndRestore(battle);
        battle.Run(240);
        copy.Run(240);
        AssertSame(battle, copy);
        AssertNumbers(battle);
    }

    /// <summary>
    /// The caller's preparation runs before PrepareForBattle, so artifacts are in place when the
    /// battle is set up. The fixed seed gives each call the same start.
    /// </summary>
    internal static Battle NewBattle(Action<LevelEngine>? prepare = null)
    {
        var battle = new Battle(seed: 7, prepare: battle =>
        {
            prepare?.Invoke(battle.Level);
            battle.Level.PrepareForBattle();
        });
        // Friends and enemies in its lane and beside, so that it has somebody to meet.
        battle.Spawn(VanillaContraptionID.dispenser, 1, 2);
        battle.Spawn(VanillaContraptionID.obsidian, 3, 2);
        battle.Spawn(VanillaContraptionID.furnace, 4, 1);
        battle.Spawn(VanillaEnemyID.zombie, 6, 2);
        battle.Spawn(VanillaEnemyID.leatherCappedZombie, 5, 3);
        return battle;
    }

    /// <summary>
    /// Deals five blows, each of 30% of the maximum health at that moment and each with another
    /// effect. An entity that takes them in full is past its maximum at the fourth, 4 x 0.3 = 1.2.
    /// It is looked up before each blow because the one before may have removed it.
    /// </summary>
    internal static void Hurt(Battle battle, long id)
    {
        NamespaceID[][] blows =
        [
            [], [VanillaDamageEffects.FIRE], [VanillaDamageEffects.EXPLOSION], [VanillaDamageEffects.LIGHTNING], [VanillaDamageEffects.ICE],
        ];
        foreach (var blow in blows)
        {
            battle.Game.Enter();
            if (battle.Level.FindEntityByID(id) is { Removed: false } entity)
                entity.TakeDamageNoSource(entity.GetMaxHealth() * 0.3f, new DamageEffectList(blow));
            battle.Run(5);
        }
    }

    /// <summary>
    /// Compares at once, before either battle runs on, so a failure here points to saving or
    /// loading and not to later play.
    /// </summary>
    private static Battle SaveAndRestore(Battle battle)
    {
        var copy = battle.Restore(battle.Save());
        AssertSame(battle, copy);
        return copy;
    }

    private static void AssertSame(Battle expected, Battle actual) =>
        Assert.Null(StateInspector.FindDifference(expected.Level.ToSerializable(), actual.Level.ToSerializable()));

    /// <summary>
    /// Looks at the printed form of the saved fields, so it depends on how StateInspector writes a
    /// float that is not a number.
    /// </summary>
    private static void AssertNumbers(Battle battle) =>
        Assert.DoesNotContain(StateInspector.List(battle.Level.ToSerializable()), static field => field.EndsWith("= NaNf", StringComparison.Ordinal));

    /// <summary>
    /// Rows carry the ID as text, which the tests turn back into an ID with ParseStrict.
    /// </summary>
    private static IEnumerable<TheoryDataRow<string>> Names<T>() where T : Definition =>
        FullGame.All<T>().Select(static definition => new TheoryDataRow<string>(definition.GetID().ToString()));
}
