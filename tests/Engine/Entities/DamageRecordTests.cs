/*
 * Covers the records that describe damage and death: how results take amounts from an input, how
 * an output sums them up, and how saved records find their entity again. Saved forms hold just
 * IDs, so loading needs the level and fails with a telling message when it has no such entity.
 */
namespace Lumo.Engine.Tests.Entities;

public class DamageRecordTests
{
    private static readonly NamespaceID fire = new NamespaceID("test", "fire");

    private readonly LevelEngine level = new TestGame(new TestEntity("plant", EntityTypes.PLANT)).CreateLevel();

    [Fact]
    public void A_result_takes_the_amount_as_it_is_now()
    {
        var entity = level.Spawn("plant");
        var input = new DamageInput(10, new DamageEffectList(fire), entity, null);
        input.Multiply(2);
        input.Add(5);
        // The result reads the changed amount, 10 * 2 + 5 = 25, while the original 10 stays beside
        // it.
        var result = new BodyDamageResult(input, null);
        Assert.Equal((10, 25, 0), (result.OriginalAmount, result.Amount, result.SpendAmount));
        Assert.True(result.HasEffect(fire));
        // No effect list means no effect, not an error.
        Assert.False(new DamageInput(1, null, entity, null).HasEffect(fire));
    }

    [Fact]
    public void An_output_sums_up_its_results()
    {
        var entity = level.Spawn("plant");
        var output = new DamageOutput(entity);
        // Without results nothing is fatal, so HasAnyNotFatal is already true.
        Assert.Equal((false, false, true, 0, 0), Sum());
        Assert.Empty(output.GetAllResults());

        output.BodyResult = new BodyDamageResult(new DamageInput(3, null, entity, null), null) { SpendAmount = 2, Fatal = true };
        output.ArmorResult = new ArmorDamageResult(new DamageInput(0, null, entity, null), null!, null);
        // One fatal result turns HasAnyNotFatal to false, although the armor's result isn't fatal.
        // The sums are 3 + 0 and 2 + 0.
        Assert.Equal((true, true, false, 3, 2), Sum());
        // Armor comes before the body, whichever was set first.
        Assert.Equal([output.ArmorResult, output.BodyResult], output.GetAllResults());

        (bool, bool, bool, float, float) Sum() => (output.HasDamageAmount(), output.HasAnyFatal(), output.HasAnyNotFatal(),
            output.GetTotalAmount(), output.GetTotalSpendAmount());
    }

    [Fact]
    public void Saved_records_come_back_while_their_entity_is_there()
    {
        var (entity, killer) = (level.Spawn("plant"), level.Spawn("plant"));
        var input = new DamageInput(7, new DamageEffectList(fire), entity, new EntitySourceReference(killer));
        var damage = new BodyDamageResult(input, null) { Fatal = true }.ToSerializable();
        var death = new SerializableDeathInfo(new DeathInfo(entity, new DamageEffectList(fire), input.Source, damage.values));

        var result = Assert.IsType<BodyDamageResult>(damage.ToDeserialized(level));
        Assert.Equal((entity, 7, true, true), (result.Entity, result.Amount, result.Fatal, result.HasEffect(fire)));
        var info = new DeathInfo(level, death);
        Assert.Same(killer, info.Source.GetEntity(level));
        Assert.Equal(7, info.Damage?.amount);

        // No entity has this number; both records must name it and themselves.
        damage.entityID = death.entityID = 99;
        var missing = Assert.Throws<NullReferenceException>(() => damage.ToDeserialized(level));
        Assert.Equal("Cannot find the entity with id 99 while loading SerializableDamageResult.", missing.Message);
        missing = Assert.Throws<NullReferenceException>(() => new DeathInfo(level, death));
        Assert.Equal("Cannot find the entity with id 99 while loading SerializableDeathInfo.", missing.Message);
    }

    [Fact]
    public void A_saved_damage_to_an_armor_needs_the_armor()
    {
        var entity = level.Spawn("plant");
        // The entity exists but wears nothing on that slot, so the search gets past the entity and
        // fails at the armor.
        var saved = new SerializableArmorDamageResult { entityID = entity.ID, armorSlot = new NamespaceID("test", "hat") };
        var missing = Assert.Throws<NullReferenceException>(() => saved.ToDeserialized(level));
        Assert.Equal("Cannot find the armor on slot test:hat on entity 1(test:plant) while loading SerializableArmorDamageResult.", missing.Message);
    }
}
