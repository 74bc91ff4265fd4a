/*
 * Builds a game that stresses the engine with random but repeatable interference. Imps and pots
 * share one behaviour whose hooks call Act, which now and then picks a deed and another entity
 * from the level and lets the first act upon the second. Deeds can spawn, kill, remove, revive,
 * buff or move entities, so they set off further hooks while the first is still running. In-game
 * choices draw from the entity's own generator or the level's spawn generator, so the order of
 * draws is part of the outcome.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>A game whose entities do anything to one another, in any hook.</summary>
[PropertyRegistryRegion("chaos")]
public static class Chaos
{
    private static readonly PropertyMeta<float> powerKey = new("power", 1f);
    private static readonly PropertyMeta<EntityID> friendKey = new("friend");
    private static readonly NamespaceID[] slots = [ID("hat"), ID("shield")];
    private static readonly NamespaceID[] layers = [ID("soil"), ID("air")];

    /// <summary>
    /// The other may be the acting entity itself, and may be dead or about to go, so each deed has
    /// to bear any target. Changing the number or order of deeds changes what a given seed leads
    /// to.
    /// </summary>
    private static readonly Action<Entity, Entity>[] deeds =
    [
        (self, other) => Spawn(self),
        (self, other) => other.Remove(),
        (self, other) => other.Die(self),
        (self, other) => other.Revive(),
        (self, other) => other.Target = self,
        (self, other) => self.SetParent(other),
        (self, other) => self.SetProperty(friendKey, new EntityID(other)),
        (self, other) => other.AddBuff(ID("strong")),
        (self, other) => other.AddBuff(ID("leader")),
        (self, other) => other.AddBuff(ID("prophet")),
        (self, other) => other.RemoveBuffs(ID("strong")),
        (self, other) => other.EquipArmorTo(slots[self.RNG.Next(2)], ID("hat")),
        (self, other) => other.RemoveArmor(slots[self.RNG.Next(2)]),
        (self, other) => other.TakeGrid(self.Level.GetGrid(self.RNG.Next(45))!, layers[self.RNG.Next(2)]),
        (self, other) => other.ClearTakenGrids(),
        (self, other) => other.Position = GetPlace(self.RNG),
        (self, other) => other.Velocity = new Vector3(self.RNG.Next(-30f, 30f), self.RNG.Next(0f, 10f), 0),
        (self, other) => other.SetScale(new Vector3(self.RNG.Next(0.5f, 2f), 1, 1)),
        (self, other) => other.SetFlipX(self.RNG.Next(2) == 0),
        (self, other) => other.SetFaction(self.RNG.Next(2)),
        (self, other) => other.GetCollider(EntityCollisionHelper.NAME_MAIN)?.SetEnabled(self.RNG.Next(2) == 0),
        (self, other) => other.SetProperty(EngineEntityProps.COLLISION_INTERVAL, self.RNG.Next(4)),
        (self, other) => other.SetProperty(EngineEntityProps.COLLISION_DETECTION, self.RNG.Next(4)),
    ];

    public static TestGame CreateGame()
    {
        // The number given to Act is the rarity: an imp acts on each update, on average every
        // second time at death, every fifth at removal and every tenth at its start.
        var behaviour = new TestBehaviour("imp")
        {
            InitAction = imp =>
            {
                imp.CollisionMaskHostile = EntityCollisionHelper.MASK_ALL;
                imp.CollisionMaskFriendly = EntityCollisionHelper.MASK_ENEMY;
                Act(imp, 10);
            },
            UpdateAction = imp => Act(imp, 1),
            RemoveAction = imp => Act(imp, 5),
            DeathAction = imp => Act(imp, 2),
            PreCollisionAction = (collision, result) =>
            {
                Act(collision.Entity, 20);
                // Refuses about one collision in nine, after the deed above may already have
                // changed either side.
                result.SetValue(collision.Entity.RNG.Next(9) > 0);
            },
            PostCollisionAction = (collision, state) =>
            {
                // The end of a contact may come late, and then a restored battle has forgotten who it was with.
                if (collision.Entity.Level.FindEntityByID(collision.Other.ID) is not null)
                    Act(collision.Entity, 20 + state);
            },
        };
        // The three auras form a chain: a prophet makes leaders of those very near, and a leader
        // makes those within 120 strong. Blessed comes from each imp and pot without any deed.
        behaviour.AddAura(new Nearby("blessed", 3, 100));
        // Adds the entity's own power to its gravity, so a child spawned with power 2 falls
        // differently from its elders.
        behaviour.AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Add, powerKey, 0));
        var prophet = new TestBuff("prophet");
        prophet.AddAura(new Nearby("leader", 2, 1));
        var leader = new TestBuff("leader");
        leader.AddAura(new Nearby("strong", 4, 120));
        return new TestGame(
            new TestEntity("imp", EntityTypes.ENEMY, behaviour), new TestEntity("pot", EntityTypes.PLANT, behaviour),
            new ArmorDefinition("test", "hat", [new("brim", null, new Vector3(20, 20, 20), new Vector3(0, 40, 0), default)]),
            new TestBuff("strong", new MaxHealthModifier(NumberOperator.AddMultiple, 1, 0)),
            new TestBuff("blessed", new MaxHealthModifier(NumberOperator.Multiply, powerKey, 0)), leader, prophet);
    }

    /// <summary>
    /// Starts things off from outside, with no spawner and without the limit of the private
    /// overload.
    /// </summary>
    public static void Spawn(LevelEngine level) => level.Spawn(ID("imp"), GetPlace(level.GetSpawnRNG()), null);

    private static void Spawn(Entity self)
    {
        var param = new SpawnParams { EntityParent = self };
        param.SetProperty(powerKey, 2f);
        // A newborn may act in its own InitAction and spawn again, so the limit of 40 keeps the
        // crowd from growing without end. Nothing is drawn from the generator once it is reached.
        if (self.Level.GetEntities().Length < 40)
            self.Level.Spawn(ID(self.RNG.Next(2) == 0 ? "imp" : "pot"), GetPlace(self.RNG), self, param);
    }

    // Once in so many times.
    private static void Act(Entity self, int rarity)
    {
        // With an empty level nothing is drawn, since there would be nobody to pick.
        var others = self.Level.GetEntities();
        if (others.Length > 0 && self.RNG.Next(rarity) == 0)
            deeds[self.RNG.Next(deeds.Length)](self, others[self.RNG.Next(others.Length)]);
    }

    private static Vector3 GetPlace(RandomGenerator rng) => new(rng.Next(200f, 1100f), rng.Next(0f, 50f), rng.Next(0f, 400f));
    private static NamespaceID ID(string name) => new("test", name);

    /// <summary>Reaches all around an entity, and its hat.</summary>
    private sealed class Nearby(string buff, int interval, float radius) : AuraEffectDefinition(ID(buff), interval)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is not { } entity)
                return;
            var everybody = OverlapParams.AnyFaction(EntityCollisionHelper.MASK_ALL);
            // The sphere returns colliders, and an entity with a hat can be hit by more than one,
            // so duplicates are dropped to list each entity once.
            results.AddRange(entity.Level.OverlapSphere(entity.Position, radius, everybody).Select(collider => collider.Entity).Distinct());
            // Armor is a buff target of its own, so the hat of the source is added separately; the
            // shield slot is not looked at.
            if (entity.GetArmorAtSlot(slots[0]) is { } hat)
                results.Add(hat);
        }

        /// <summary>
        /// Gives each buff a power from 1 to 1.4 by its ID: buff 7 gets 1 + 2 x 0.1 = 1.2. Blessed
        /// multiplies maximum health by it.
        /// </summary>
        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff) =>
            buff.SetProperty(powerKey, 1 + buff.ID % 5 * 0.1f);
    }
}
