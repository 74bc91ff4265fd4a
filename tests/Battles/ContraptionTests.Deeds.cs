using Lumo.Vanilla.GameContent.Contraptions.Chapter5;

namespace Lumo.Battles.Tests;

// Those that need a scene of their own.
public partial class ContraptionTests
{
    private static readonly Dictionary<string, Deed> deeds = new()
    {
        ["a flash of glowstone frees friends and stuns enemies"] = static battle =>
        {
            var (friend, zombie) = (battle.Spawn(VanillaContraptionID.dispenser, 3, LANE), battle.Spawn(VanillaEnemyID.zombie, 7, LANE));
            friend.CharmPermanent(battle.Level.Option.RightFaction, null);
            Evoke(battle, VanillaContraptionID.glowstone);
            return () => !friend.IsCharmed() && zombie.IsAIFrozen();
        },
        ["nobody in the light changes sides"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.glowstone, 4, LANE + 1);
            var (lit, dark) = (battle.Spawn(VanillaContraptionID.obsidian, 4, LANE), battle.Spawn(VanillaContraptionID.obsidian, 0, LANE));
            battle.Spawn(VanillaEnemyID.mesmerizer, 7, LANE);
            return () => dark.IsCharmed() && !lit.IsCharmed();
        },
        ["a chest swallows one, pays and is gone"] = static battle =>
        {
            var (chest, zombie) = (battle.Spawn(VanillaContraptionID.magichest, 4, LANE), battle.Spawn(VanillaEnemyID.zombie, 5, LANE));
            return () => chest.Removed && zombie.Removed && battle.Level.EntityExists(VanillaPickupID.starshard);
        },
        ["a mine in the ground waits until it is up"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.mineTNT, 4, LANE);
            var wall = battle.Spawn(VanillaEnemyID.boneWall, 4, LANE);
            battle.RunSeconds(10);
            Assert.False(IsHurt(wall));
            return () => wall.IsDead;
        },
        ["armor of netherite makes a wall stand more"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 4, LANE);
            var health = wall.Health;
            wall.Evoke();
            return () => wall.Health > health;
        },
        ["a fist throws back whom it hits, and grows again"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.punchton, 3, LANE);
            var giant = battle.Spawn(VanillaEnemyID.mutantZombie, 5, LANE);
            battle.RunUntil(() => IsHurt(giant));
            var x = giant.Position.X;
            battle.RunUntil(() => giant.Position.X > x + 30, 30);
            giant.Remove();
            battle.RunSeconds(22);
            var wall = battle.Spawn(VanillaEnemyID.boneWall, 4, LANE);
            return () => IsHurt(wall);
        },
        ["knives hang around an enemy"] = static battle =>
        {
            battle.Spawn(VanillaEnemyID.boneWall, 7, LANE);
            Evoke(battle, VanillaContraptionID.silvenser);
            return () => battle.Level.GetEntityCount(VanillaProjectileID.knife) > 20;
        },
        ["a soul furnace burns what stands in front of it, and then out"] = static battle =>
        {
            var furnace = battle.Spawn(VanillaContraptionID.soulFurnace, 2, LANE);
            battle.Spawn(VanillaContraptionID.smallDispenser, 3, LANE);
            battle.Spawn(VanillaEnemyID.boneWall, 6, LANE);
            battle.RunUntil(() => battle.Level.EntityExists(VanillaProjectileID.soulfireBall));
            return () => !battle.Level.EntityExists(VanillaContraptionID.smallDispenser) && !furnace.IsFire();
        },
        ["lightning charges dynamite for everybody"] = static battle =>
        {
            var (tnt, wall) = (battle.Spawn(VanillaContraptionID.tnt, 1, LANE), battle.Spawn(VanillaEnemyID.boneWall, 8, 4));
            tnt.TakeDamageNoSource(1, new DamageEffectList(VanillaDamageEffects.LIGHTNING));
            tnt.Trigger();
            return () => IsHurt(wall);
        },
        ["dynamite in a blast goes off"] = static battle =>
        {
            var (tnt, wall) = (battle.Spawn(VanillaContraptionID.tnt, 4, LANE), battle.Spawn(VanillaEnemyID.boneWall, 5, LANE));
            tnt.TakeDamageNoSource(tnt.GetMaxHealth(), new DamageEffectList(VanillaDamageEffects.EXPLOSION));
            return () => wall.IsDead;
        },
        ["a crystal heals itself, and after a starshard its neighbours"] = static battle =>
        {
            var (crystal, wall) = (battle.Spawn(VanillaContraptionID.dreamCrystal, 3, LANE), battle.Spawn(VanillaContraptionID.obsidian, 4, LANE));
            Hurt(crystal, 100);
            Hurt(wall, 100);
            battle.RunUntil(() => !IsHurt(crystal));
            Assert.True(IsHurt(wall));
            crystal.Evoke();
            return () => !IsHurt(wall);
        },
        ["who is wrapped in silk sleeps, and wakes beside a starshard"] = static battle =>
        {
            var sleeper = battle.Spawn(VanillaContraptionID.dispenser, 3, LANE);
            battle.Spawn(VanillaContraptionID.dreamSilk, 3, LANE);
            Assert.True(sleeper.IsAIFrozen() && !sleeper.CanEvoke());
            return () => !sleeper.IsAIFrozen() && battle.Level.EntityExists(VanillaPickupID.starshard);
        },
        ["another drivenser on top adds an arrow"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.drivenser);
            battle.Level.SetEnergy(1000);
            battle.Player.Plant(0, 3, LANE);
            battle.Level.FullRechargeAll();
            battle.Player.Plant(0, 3, LANE);
            battle.Spawn(VanillaEnemyID.boneWall, 5, LANE);
            return () => battle.Level.GetEntityCount(VanillaContraptionID.drivenser) == 1 && battle.Level.GetEntityCount(VanillaProjectileID.arrow) == 2;
        },
        ["a pad pulls down shots"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.gravityPad, 2, LANE);
            var arrow = battle.Spawn(VanillaProjectileID.arrow, 2, LANE);
            arrow.Position += Vector3.Up * 50;
            return () => arrow.GetRelativeY() < 40;
        },
        ["a stone dropper throws boulders, which burst"] = static battle =>
        {
            var dropper = battle.Spawn(VanillaContraptionID.stoneDropper, 3, LANE);
            battle.Spawn(VanillaEnemyID.boneWall, 5, LANE);
            battle.RunUntil(() => battle.Level.EntityExists(VanillaProjectileID.boulder));
            dropper.Remove();
            battle.RunUntil(() => !battle.Level.EntityExists(VanillaProjectileID.boulder));
            return () => battle.Level.EntityExists(VanillaProjectileID.cobble);
        },
        ["a shield keeps out explosions, and after a starshard everything"] = static battle =>
        {
            var (behind, beside) = (battle.Spawn(VanillaContraptionID.obsidian, 4, LANE), battle.Spawn(VanillaContraptionID.obsidian, 3, LANE));
            var shield = battle.Spawn(VanillaContraptionID.stoneShield, 4, LANE);
            battle.Run(5);
            behind.TakeDamageNoSource(100, new DamageEffectList(VanillaDamageEffects.EXPLOSION));
            shield.Evoke();
            battle.Run();
            Hurt(beside, 100);
            return () => !IsHurt(behind) && !IsHurt(beside);
        },
        ["a bowl gathers starshards until it breaks"] = static battle =>
        {
            var bowl = battle.Spawn(VanillaContraptionID.giantBowl, 4, LANE);
            battle.RunSeconds(61);
            bowl.Evoke();
            bowl.Die();
            return () => battle.Level.GetEntityCount(VanillaPickupID.starshard) == 2;
        },
        ["who bites an evoked golden apple becomes a friendly giant"] = static battle =>
        {
            // A second starshard would be wasted.
            Assert.False(Evoke(battle, VanillaContraptionID.goldenApple, 4).CanEvoke());
            battle.Spawn(VanillaEnemyID.zombie, 5, LANE);
            return () => battle.Level.FindFirstEntity(VanillaEnemyID.mutantZombie)?.IsFriendlyEntity() == true
                && !battle.Level.EntityExists(VanillaEnemyID.zombie);
        },
        ["arrows feed a lightning orb"] = static battle =>
        {
            var orb = battle.Spawn(VanillaContraptionID.lightningOrb, 4, LANE);
            Hurt(orb, 300);
            battle.Spawn(VanillaEnemyID.skeleton, 7, LANE);
            return () => !IsHurt(orb);
        },
        ["an evoked lightning orb gives back what it took"] = static battle =>
        {
            var (orb, wall) = (Evoke(battle, VanillaContraptionID.lightningOrb), battle.Spawn(VanillaEnemyID.boneWall, 7, 4));
            Hurt(orb, 200);
            return () => !IsHurt(orb) && wall.GetMaxHealth() - wall.Health == 200;
        },
        ["a loud note block fills its lane"] = static battle =>
        {
            battle.Spawn(VanillaEnemyID.boneWall, 8, LANE);
            Evoke(battle, VanillaContraptionID.noteBlock);
            battle.RunUntil(() => battle.Level.GetEntityCount(VanillaProjectileID.note) >= 5, 90);
            return () => true;
        },
        ["a note block answers a roar"] = static battle =>
        {
            var (block, zombie) = (battle.Spawn(VanillaContraptionID.noteBlock, 2, LANE), battle.Spawn(VanillaEnemyID.mutantZombie, 7, 4));
            block.AddBuff(VanillaBuffID.Contraption.noteBlockCharged);
            block.Evoke();
            return () => IsHurt(zombie) && zombie.IsAIFrozen();
        },
        ["everybody jumps at a drum, once a minute"] = static battle =>
        {
            var (drum, zombie) = (battle.Spawn(VanillaContraptionID.thunderDrum, 2, LANE), battle.Spawn(VanillaEnemyID.zombie, 7, 4));
            drum.Trigger();
            battle.Run(5);
            Assert.True(!zombie.IsOnGround && !drum.CanTrigger());
            return () => drum.CanTrigger();
        },
        ["an evoked firework dispenser sends big ones"] = static battle =>
        {
            Evoke(battle, VanillaContraptionID.fireworkDispenser);
            battle.Spawn(VanillaEnemyID.ghast, 6, LANE);
            return () => battle.Level.EntityExists(VanillaProjectileID.fireworkBig);
        },
        ["a pot of desire copies the last two cards, and takes energy when none are left"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.furnace, VanillaContraptionID.obsidian, VanillaContraptionID.dispenser);
            battle.Level.SetEnergy(100);
            var pot = Evoke(battle, VanillaContraptionID.desirePot);
            Assert.Equal(
                [VanillaContraptionID.obsidian, VanillaContraptionID.dispenser],
                battle.Level.FindEntities(VanillaPickupID.blueprintPickup).Select(BlueprintPickup.GetBlueprintID));
            pot.Evoke();
            return () => battle.Level.Energy < 100;
        },
        ["an evoked devourer haunts the lawn"] = static battle =>
        {
            var wall = battle.Spawn(VanillaEnemyID.boneWall, 7, 4);
            battle.Spawn(VanillaContraptionID.obsidian, 3, LANE);
            Evoke(battle, VanillaContraptionID.devourer, 3);
            return () => IsHurt(wall);
        },
        ["a barrel takes its friends along"] = static battle =>
        {
            var (barrel, wall) = (battle.Spawn(VanillaContraptionID.gunpowderBarrel, 4, LANE), battle.Spawn(VanillaContraptionID.obsidian, 5, LANE));
            barrel.Die();
            return () => IsHurt(wall);
        },
        ["a meteor curses the brazier that called it"] = static battle =>
        {
            var hellfire = Evoke(battle, VanillaContraptionID.hellfire);
            return () => Hellfire.IsCursed(hellfire);
        },
        ["a cell of ice puts out a brazier, and fire lights it again"] = static battle =>
        {
            var hellfire = battle.Spawn(VanillaContraptionID.hellfire, 4, LANE);
            battle.Spawn(VanillaContraptionID.coolingCell, 4, LANE);
            Assert.True(Hellfire.IsExtinguished(hellfire));
            battle.Spawn(VanillaContraptionID.furnace, 4, LANE);
            return () => !Hellfire.IsExtinguished(hellfire);
        },
        ["a repeatenser has two arrows"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.repeatenser, 3, LANE);
            battle.Spawn(VanillaEnemyID.boneWall, 5, LANE);
            return () => battle.Level.GetEntityCount(VanillaProjectileID.arrow) == 2;
        },
        ["a cloud throws back arrows"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.elasticCloud, 4, LANE);
            var skeleton = battle.Spawn(VanillaEnemyID.skeleton, 7, LANE);
            return () => IsHurt(skeleton);
        },
        ["a cloud throws back who runs into it, and wears down"] = static battle =>
        {
            var (cloud, zombie) = (battle.Spawn(VanillaContraptionID.elasticCloud, 4, LANE), battle.Spawn(VanillaEnemyID.zombie, 5, LANE));
            return () => zombie.GetColumn() >= 6 && IsHurt(cloud);
        },
        ["a pagoda pays for the cells it burns"] = static battle =>
        {
            var pagoda = battle.Spawn(VanillaContraptionID.jeweledPagoda, 4, LANE);
            return () => pagoda.Removed && battle.Level.EntityExists(VanillaPickupID.starshard)
                && !battle.Level.GetGrid(2, LANE)!.CanPlaceBlueprint(VanillaContraptionID.dispenser, out _);
        },
        ["a transfenser turns into a lamp that burns its lane, and back"] = static battle =>
        {
            var (transfenser, wall) = (battle.Spawn(VanillaContraptionID.transfenser, 2, LANE), battle.Spawn(VanillaEnemyID.boneWall, 7, LANE));
            transfenser.Trigger();
            battle.RunUntil(() => Transfenser.IsAimerMode(transfenser) && IsHurt(wall), 60);
            Assert.False(battle.Level.EntityExists(VanillaProjectileID.arrow));
            var health = wall.Health;
            transfenser.Evoke();
            battle.RunUntil(() => wall.Health < health - 100, 10);
            transfenser.Trigger();
            return () => battle.Level.EntityExists(VanillaProjectileID.arrow);
        },
        ["who bites an evoked candle blows up all around"] = static battle =>
        {
            Evoke(battle, VanillaContraptionID.cursedCandle, 4);
            var (zombie, wall) = (battle.Spawn(VanillaEnemyID.zombie, 5, LANE), battle.Spawn(VanillaEnemyID.boneWall, 6, LANE));
            battle.RunUntil(() => IsHurt(zombie));
            zombie.Die();
            return () => IsHurt(wall);
        },
        ["light makes a pylon stronger, and a starshard takes its breath"] = static battle =>
        {
            var pylon = battle.Spawn(VanillaContraptionID.amethystPylon, 2, LANE);
            battle.Run(10);
            var damage = pylon.GetDamage();
            battle.Spawn(VanillaContraptionID.glowstone, 3, LANE);
            battle.RunUntil(() => pylon.GetDamage() > damage, 30);
            pylon.Evoke();
            return () => pylon.IsAIFrozen();
        },
        ["a nuke leaves a hole"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.nuke, 4, LANE).Trigger();
            return () => battle.Level.GetGrid(4, LANE)!.IsEmpty() && !battle.Level.GetGrid(4, LANE)!.CanPlaceBlueprint(VanillaContraptionID.dispenser, out _);
        },
        ["a reactor makes starshards in the right pattern"] = static battle =>
        {
            for (var column = 3; column <= 5; column++)
            {
                for (var lane = LANE - 1; lane <= LANE + 1; lane++)
                    battle.Spawn((column + lane) % 2 == 0 ? VanillaContraptionID.obsidian : VanillaContraptionID.glowstone, column, lane);
            }
            battle.Level.GetGrid(4, LANE)!.GetMainEntity()!.Remove();
            battle.Spawn(VanillaContraptionID.netherReactorCore, 4, LANE);
            return () => battle.Level.EntityExists(VanillaPickupID.starshard);
        },
        ["small machines spread among enemies, and go off at a starshard"] = static battle =>
        {
            var (infectenser, wall) = (battle.Spawn(VanillaContraptionID.infectenser, 2, LANE), battle.Spawn(VanillaEnemyID.boneWall, 4, LANE));
            battle.RunUntil(battle.Spawn(VanillaEnemyID.boneWall, 6, LANE).HasBuff<ParabotBuff>);
            var health = wall.Health;
            infectenser.Evoke();
            battle.RunUntil(() => wall.Health < health - 300, 40);
            return () => true;
        },
        ["a turned pad sends enemies and arrows into another lane"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.forcePad, 4, LANE).Trigger();
            battle.Spawn(VanillaContraptionID.dispenser, 2, LANE);
            var (zombie, wall) = (battle.Spawn(VanillaEnemyID.zombie, 5, LANE), battle.Spawn(VanillaEnemyID.boneWall, 4, LANE + 1));
            return () => zombie.GetLane() == LANE + 1 && IsHurt(wall);
        },
        ["a pad puts enemies where the player says"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 5, LANE);
            Evoke(battle, VanillaContraptionID.forcePad, 4);
            battle.Player.PressCell(8, 4);
            return () => zombie.GetColumn() == 8 && zombie.GetLane() == 4;
        },
        ["a pad still waits for a cell when the level was left meanwhile"] = static battle =>
        {
            battle.Spawn(VanillaEnemyID.zombie, 5, LANE);
            Evoke(battle, VanillaContraptionID.forcePad, 4);
            var later = battle.Restore(battle.Save());
            later.Game.RunCallback(LogicLevelCallbacks.POST_RESUME, new(later.Level));
            later.Player.PressCell(8, 4);
            later.Run(30);
            return () => later.Level.FindFirstEntity(VanillaEnemyID.zombie) is { } zombie && zombie.GetColumn() == 8 && zombie.GetLane() == 4;
        },
        ["a beacon strikes where the player says"] = static battle =>
        {
            var (beacon, wall) = (battle.Spawn(VanillaContraptionID.skywardBeacon, 2, LANE), battle.Spawn(VanillaEnemyID.boneWall, 7, 4));
            battle.Player.PressEntity(beacon);
            battle.Player.PressCell(7, 4);
            return () => IsHurt(wall);
        },
        ["a pulse dispenser has four arrows, and more after a starshard"] = static battle =>
        {
            battle.Spawn(VanillaEnemyID.boneWall, 6, LANE);
            var dispenser = battle.Spawn(VanillaContraptionID.highFrequencyPulseDispenser, 2, LANE);
            battle.RunUntil(() => battle.Level.GetEntityCount(VanillaProjectileID.arrow) == 4);
            dispenser.Evoke();
            return () => battle.Level.GetEntityCount(VanillaProjectileID.arrow) >= 6;
        },
        ["a cannon hits where the player says, and after a starshard all around"] = static battle =>
        {
            var (cannon, wall) = (Evoke(battle, VanillaContraptionID.brickCannon), battle.Spawn(VanillaEnemyID.boneWall, 7, 4));
            battle.RunUntil(cannon.CanEmptyHandClick);
            battle.Player.PressEntity(cannon);
            battle.Player.PressCell(7, 4);
            battle.RunUntil(() => battle.Level.EntityExists(VanillaProjectileID.fireCharge));
            return () => wall.IsDead;
        },
        ["a block remembers the starshard that it got"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.commandBlock, 2, LANE, CommandBlock.GetImitateSpawnParams(VanillaContraptionID.gravityPad)).Evoke();
            return () => battle.Level.EntityExists(VanillaContraptionID.anvil);
        },
        ["a block remembers the flash that it got"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.commandBlock, 4, LANE, CommandBlock.GetImitateSpawnParams(VanillaContraptionID.tnt)).Trigger();
            var wall = battle.Spawn(VanillaEnemyID.boneWall, 5, LANE);
            return () => wall.IsDead;
        },
        ["an anvil crushes what it lands on"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 4, LANE);
            var anvil = battle.Spawn(VanillaContraptionID.anvil, 4, LANE);
            anvil.Position += Vector3.Up * 600;
            return () => wall.IsDead && anvil.ExistsAndAlive();
        },
        ["a gun that spreads has more bullets"] = static battle =>
        {
            var gun = battle.Spawn(VanillaContraptionID.snipenser, 2, LANE);
            Snipenser.UpgradeSpread(gun);
            Snipenser.Shoot(gun);
            return () => battle.Level.GetEntities().Count(static entity => entity.Type == EntityTypes.PROJECTILE) == 2;
        },
        ["knives go through everybody"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.silvenser, 2, LANE);
            Entity[] zombies = [battle.Spawn(VanillaEnemyID.zombie, 6, LANE), battle.Spawn(VanillaEnemyID.zombie, 7, LANE)];
            battle.RunUntil(() => battle.Level.EntityExists(VanillaProjectileID.knife));
            battle.Level.FindFirstEntity(VanillaContraptionID.silvenser)!.Remove();
            return () => zombies.All(static zombie => IsHurt(zombie));
        },
        ["a large arrow flies on through whom it kills"] = static battle =>
        {
            Entity[] zombies = [battle.Spawn(VanillaEnemyID.zombie, 5, LANE), battle.Spawn(VanillaEnemyID.zombie, 6, LANE)];
            var param = new SpawnParams();
            param.SetProperty(VanillaEntityProps.DAMAGE, 600);
            battle.Spawn(VanillaProjectileID.largeArrow, 3, LANE, param).Velocity = Vector3.Right;
            return () => zombies.All(static zombie => zombie.IsDead);
        },
        ["arrows catch fire over burning ground"] = static battle =>
        {
            battle.Spawn(VanillaEffectID.gridFire, 4, LANE);
            battle.Spawn(VanillaContraptionID.dispenser, 2, LANE);
            battle.Spawn(VanillaEnemyID.boneWall, 7, LANE);
            return () => battle.Level.FindEntities(VanillaProjectileID.arrow).Any(static arrow => arrow.HasBuff<HellfireIgnitedBuff>());
        },
        ["a fan is gone when it has blown"] = static battle =>
        {
            var fan = battle.Spawn(VanillaContraptionID.woodenFan, 3, LANE);
            fan.Trigger();
            return () => fan.Removed;
        },
        ["notes come back"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.noteBlock, 3, LANE);
            battle.Spawn(VanillaEnemyID.boneWall, 5, LANE);
            return () => battle.Level.FindEntities(VanillaProjectileID.note).Any(static note => note.Velocity.X < 0);
        },
        ["a pot of desire doubles three starshards, and breaks"] = static battle =>
        {
            var pot = battle.Spawn(VanillaContraptionID.desirePot, 2, LANE);
            for (var i = 0; i < 3; i++)
            {
                var carrier = battle.Spawn(VanillaEnemyID.zombie, 6, LANE);
                carrier.AddBuff<StarshardCarrierBuff>();
                carrier.Die();
            }
            return () => pot.IsDead && battle.Level.GetEntityCount(VanillaPickupID.starshard) == 6;
        },
    };
}
