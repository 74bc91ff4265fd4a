using Lumo.Vanilla.GameContent.Bosses;
using Lumo.Vanilla.GameContent.Effects;
using Lumo.Vanilla.GameContent.Enemies;

namespace Lumo.Battles.Tests;

// What a player has to fear from each of them, and what helps.
public partial class BossTests
{
    private static readonly Dictionary<string, Deed> deeds = new()
    {
        ["it survives any single blow"] = static battle =>
        {
            var boss = battle.Spawn(VanillaBossID.frankenstein, 8, 2);
            boss.TakeDamageNoSource(boss.GetMaxHealth(), new DamageEffectList());
            return () => !boss.IsDead && boss.Health < boss.GetMaxHealth();
        },
        ["charged dynamite paralyses Frankenstein"] = static battle =>
        {
            var boss = battle.Spawn(VanillaBossID.frankenstein, 8, 2);
            var dynamite = battle.Spawn(VanillaContraptionID.tnt, 7, 2);
            TNT.Charge(dynamite);
            dynamite.BehaviourExplode(dynamite.GetRange(), dynamite.GetDamage());
            return () => Frankenstein.IsParalyzed(boss);
        },
        ["SlenderMan opens portals"] = static battle =>
        {
            battle.Spawn(VanillaBossID.slenderman, 8, 2);
            return () => battle.Level.EntityExists(VanillaEffectID.nightmarePortal);
        },
        ["SlenderMan swaps the cards on the belt"] = static battle =>
        {
            battle.Level.SetConveyorMode(true);
            var card = battle.Level.AddConveyorSeedPack(LogicBlueprintID.FromEntity(VanillaContraptionID.dispenser))!;
            battle.Spawn(VanillaBossID.slenderman, 8, 2);
            return () => card.GetSeedEntityID() != VanillaContraptionID.dispenser;
        },
        ["the reaper brings the dark"] = static battle =>
        {
            Start(battle, VanillaBossNames.nightmareaper, Nightmareaper.STATE_DARKNESS);
            return battle.Level.HasBuff<NightmareaperDarknessBuff>;
        },
        ["the reaper wakes the fallen"] = static battle =>
        {
            var reaper = battle.Spawn(VanillaBossID.nightmareaper, 8, 2);
            battle.Spawn(VanillaEnemyID.zombie, 4, 2).Die();
            machines[VanillaBossNames.nightmareaper].StartState(reaper, Nightmareaper.STATE_REVIVE);
            return () => battle.Level.EntityExists(VanillaEnemyID.skeleton);
        },
        ["the reaper's walls close when the time is up"] = static battle =>
        {
            battle.Spawn(VanillaBossID.nightmareaper, 8, 2);
            NightmareaperTimer.SetTimeout(battle.Level.FindFirstEntity(VanillaEffectID.nightmareaperTimer)!, 1);
            return () => battle.Logic.IsOver;
        },
        ["the walls go with the reaper"] = static battle =>
        {
            battle.Spawn(VanillaBossID.nightmareaper, 8, 2).Die();
            return () => !battle.Level.EntityExists(VanillaEffectID.crushingWalls);
        },
        ["Daziz slips away from heavy fire"] = static battle =>
        {
            var daziz = battle.Spawn(VanillaBossID.daziz, 8, 2);
            daziz.TakeDamageNoSource(500, new DamageEffectList());
            return () => daziz.State == Daziz.STATE_FABRIC;
        },
        ["Daziz is free when her mesmerizer dies"] = static battle =>
        {
            var daziz = battle.Spawn(VanillaBossID.daziz, 8, 2);
            var mesmerizer = battle.Spawn(VanillaEnemyID.mesmerizer, 8, 0);
            mesmerizer.AddBuff<DazizMesmerizerBuff>();
            mesmerizer.Die();
            return () => daziz.IsDead;
        },
        ["a golden apple disagrees with the wither"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.goldenApple, 6, 2);
            var wither = Start(battle, VanillaBossNames.wither, Wither.STATE_EAT);
            return () => wither.Health < wither.GetMaxHealth();
        },
        ["a hit stops the charging wither"] = static battle =>
        {
            var wither = Start(battle, VanillaBossNames.wither, Wither.STATE_CHARGE);
            battle.RunSeconds(1);
            wither.TakeDamageNoSource(10, new DamageEffectList());
            return () => wither.State == Wither.STATE_STUN;
        },
        ["arrows bounce off the wither's armor"] = static battle =>
        {
            var wither = battle.Spawn(VanillaBossID.wither, 8, 2);
            Wither.SetPhase(wither, Wither.PHASE_2);
            battle.Spawn(VanillaContraptionID.dispenser, 5, 2);
            battle.RunUntil(() => battle.Level.EntityExists(VanillaProjectileID.arrow));
            return () =>
            {
                Assert.Equal(wither.GetMaxHealth(), wither.Health);
                return !battle.Level.EntityExists(VanillaProjectileID.arrow);
            };
        },
        ["who hits the snake's tail hurts the giant"] = static battle =>
        {
            var giant = Start(battle, VanillaBossNames.theGiant, TheGiant.STATE_SNAKE);
            battle.RunUntil(() => TheGiant.IsSnake(giant));
            battle.Run();
            battle.Level.FindFirstEntity(VanillaBossID.theGiantSnakeTail)!.TakeDamageNoSource(100, new DamageEffectList());
            return () => giant.Health < giant.GetMaxHealth();
        },
        ["the ghost of a devourer ends the blipper"] = static battle =>
        {
            var giant = Start(battle, VanillaBossNames.theGiant, TheGiant.STATE_BLIPPER);
            battle.RunUntil(() => TheGiant.IsBlipper(giant));
            battle.Spawn(VanillaContraptionID.furnace, 4, 2);
            var ghost = battle.Spawn(VanillaContraptionID.devourer, 4, 2);
            ghost.Evoke();
            giant.Position = ghost.Position;
            return () => giant.HasBuff<TheGiantBlipperKilledBuff>();
        },
        ["dynamite disagrees with the dragon"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.tnt, 4, 2);
            var dragon = Start(battle, VanillaBossNames.redDragon, RedDragon.STATE_EAT);
            return () => dragon.State == RedDragon.STATE_STUNNED;
        },
        ["burning cells blow up when the dragon lands"] = static battle =>
        {
            var victim = battle.Spawn(VanillaContraptionID.obsidian, 4, 2);
            var dragon = battle.Spawn(VanillaBossID.redDragon, 8, 2);
            dragon.SpawnWithParams(VanillaEffectID.gridFire, victim.Position);
            RedDragon.FlyState.DetonateFireGrids(dragon);
            return () => victim.Health < victim.GetMaxHealth();
        },
        ["the chest locks cards"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.dispenser, VanillaContraptionID.furnace);
            Start(battle, VanillaBossNames.lockedChest, LockedChest.STATE_LOCK);
            return () => battle.Level.GetSeedPackAt(0)!.HasBuff<BlueprintLockBuff>();
        },
        ["the chest takes money"] = static battle =>
        {
            battle.Level.AddMoney(LockedChest.PayToWinState.MONEY_COST);
            battle.Spawn(VanillaContraptionID.obsidian, 4, 2);
            Start(battle, VanillaBossNames.lockedChest, LockedChest.STATE_PAY_TO_WIN);
            battle.RunUntil(() => battle.UI.Dialogs.Count > 0);
            battle.UI.Dialogs[0].Choose(0);
            return () => battle.Level.GetMoney() == 0;
        },
        ["the chest crushes whom it charges over"] = static battle =>
        {
            foreach (var cell in battle.Level.GetAllGrids().OfType<LawnGrid>())
                battle.Spawn(VanillaContraptionID.furnace, cell.Column, cell.Lane);
            var count = battle.Level.GetEntityCount(VanillaContraptionID.furnace);
            var chest = Start(battle, VanillaBossNames.lockedChest, LockedChest.STATE_CHARGE);
            battle.RunUntil(() => chest.State != LockedChest.STATE_CHARGE);
            return () => battle.Level.GetEntityCount(VanillaContraptionID.furnace) < count;
        },
        ["the right contraption opens a shackle"] = static battle =>
        {
            var neighbour = battle.Spawn(VanillaContraptionID.furnace, 5, 2);
            PsychicShackle.Spawn(battle.Level, battle.Level.GetEntityGridPosition(4, 2), VanillaContraptionID.dispenser, null);
            battle.RunUntil(neighbour.IsAIFrozen);
            battle.Spawn(VanillaContraptionID.dispenser, 4, 2);
            return () => !neighbour.IsAIFrozen();
        },
        ["a pylon pricks the falling chest"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.amethystPylon, 4, 2);
            var chest = Start(battle, VanillaBossNames.lockedChest, LockedChest.STATE_SMASH);
            return () => chest.Health < chest.GetMaxHealth();
        },
        ["a chest that is stunned in its leap lies on the lawn"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.furnace, 0, 0);
            var rising = Start(battle, VanillaBossNames.lockedChest, LockedChest.STATE_SMASH);
            var falling = Start(battle, VanillaBossNames.lockedChest, LockedChest.STATE_SMASH);
            battle.RunUntil(() => rising.GetRelativeY() > 500);
            LockedChest.Stun(rising, 5);
            battle.RunUntil(() => falling.Velocity.Y < 0);
            LockedChest.Stun(falling, 5);
            return () => Lies(rising) && Lies(falling);

            static bool Lies(Entity chest) => chest is { IsOnGround: true, State: LockedChest.STATE_STUNNED } && chest.GetGrid() is not null;
        },
        ["a giant chest that is beaten in its leap does not leave"] = static battle =>
        {
            var chest = Start(battle, VanillaBossNames.lockedChest, LockedChest.STATE_GIANTIZE);
            battle.RunUntil(() => chest.Velocity.Y > 50, 600);
            chest.Die();
            battle.RunSeconds(1);
            return () => chest.GetRelativeY() < 500;
        },
        ["a chest that turns to stone in its leap drops"] = static battle => TurnToStone(battle, LockedChest.STATE_SMASH),
        ["a giant chest that turns to stone in its leap drops"] = static battle => TurnToStone(battle, LockedChest.STATE_GIANTIZE),
    };

    private static readonly Dictionary<string, Predicate<Entity>> secondPhases = new()
    {
        [VanillaBossNames.frankenstein] = Frankenstein.IsSteelPhase,
        [VanillaBossNames.wither] = Wither.HasArmor,
        [VanillaBossNames.theGiant] = static boss => TheGiant.GetPhase(boss) == TheGiant.PHASE_2,
        [VanillaBossNames.redDragon] = static boss => RedDragon.GetPhase(boss) == RedDragon.PHASE_2,
        [VanillaBossNames.lockedChest] = static boss => LockedChest.GetPhase(boss) == LockedChest.PHASE_2,
    };

    /// <summary>What each fate does to the player's side.</summary>
    private static readonly Dictionary<string, Func<Battle, Entity, bool>> fates = new()
    {
        [SlenderMan.FATE_TEXT_PANDORAS_BOX] = static (_, contraption) => contraption.GetColumn() != 4 || contraption.GetLane() != 2,
        [SlenderMan.FATE_TEXT_BIOHAZARD] = static (battle, _) => battle.Level.EntityExists(VanillaEnemyID.ironHelmettedZombie),
        [SlenderMan.FATE_TEXT_DECREPIFY] = static (battle, _) => battle.Level.HasBuff<NightmareDecrepifyBuff>(),
        [SlenderMan.FATE_TEXT_INSANITY] = static (_, contraption) => contraption.IsHostileEntity(),
        [SlenderMan.FATE_TEXT_COME_TRUE] = static (battle, _) => battle.Level.EntityExists(VanillaEnemyID.ghast),
        [SlenderMan.FATE_TEXT_THE_LURKER] = static (_, contraption) => contraption.IsDead,
        [SlenderMan.FATE_TEXT_BLACK_SUN] = static (_, contraption) => contraption.IsAIFrozen(),
    };

    public static TheoryData<string> Deeds => [.. deeds.Keys];
    public static TheoryData<string> SecondPhases => [.. secondPhases.Keys];
    public static TheoryData<string> Fates => [.. fates.Keys];

    [Theory]
    [MemberData(nameof(Deeds))]
    public void It_is_known_that(string name)
    {
        using var battle = NewBattle("castle");
        battle.RunUntil(deeds[name](battle), 360);
    }

    [Theory]
    [MemberData(nameof(SecondPhases))]
    public void Half_beaten_it_changes(string name)
    {
        using var battle = NewBattle("castle");
        var boss = battle.Spawn(VanillaBossID.Get(name), 8, 2);
        boss.Health *= 0.45f;
        battle.RunUntil(() => secondPhases[name](boss), 300);
    }

    [Theory]
    [InlineData(VanillaBossNames.wither, Wither.STATE_EAT, 6)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_EAT, 4)]
    public void Eating_does_it_good(string name, int state, int column)
    {
        using var battle = NewBattle("castle");
        var boss = Start(battle, name, state, battle.Spawn(VanillaContraptionID.furnace, column, 2));
        boss.Health /= 2;
        var hurt = boss.Health;
        battle.RunUntil(() => boss.Health > hurt + 200, 150);
    }

    /// <summary>With a contraption in its lane.</summary>
    [Theory]
    [InlineData(VanillaBossNames.frankenstein, Frankenstein.STATE_GUN, VanillaProjectileNames.bullet)]
    [InlineData(VanillaBossNames.frankenstein, Frankenstein.STATE_MISSILE, VanillaProjectileNames.missile)]
    [InlineData(VanillaBossNames.daziz, Daziz.STATE_DANMAKU, VanillaProjectileNames.dazizBullet)]
    [InlineData(VanillaBossNames.daziz, Daziz.STATE_GAP_BOMB, VanillaProjectileNames.dazizMagicBomb)]
    [InlineData(VanillaBossNames.wither, Wither.STATE_IDLE, VanillaProjectileNames.witherSkull)]
    [InlineData(VanillaBossNames.wither, Wither.STATE_SWITCH, VanillaEnemyNames.dullahan)]
    [InlineData(VanillaBossNames.wither, Wither.STATE_SUMMON, VanillaEnemyNames.bedserker)]
    [InlineData(VanillaBossNames.theGiant, TheGiant.STATE_EYES, VanillaProjectileNames.reflectionBullet)]
    [InlineData(VanillaBossNames.theGiant, TheGiant.STATE_BREATH, VanillaEffectNames.mummyGas)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_SPIT, VanillaProjectileNames.fireCharge)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_FIRE_BREATH, VanillaEffectNames.dragonFireBreath)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_LARGE_FIREBALL, VanillaProjectileNames.explosiveLargeFireball)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_SPIT_UP, VanillaProjectileNames.beaconMeteor)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_SPIT_TRASH, VanillaProjectileNames.lockedChestTrash)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_COUGH, VanillaPickupNames.blueprintPickup)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_FOUR_SOULS, VanillaProjectileNames.explosiveSoul)]
    public void Much_comes_of_it(string name, int state, string what)
    {
        using var battle = NewBattle("castle");
        Start(battle, name, state, battle.Spawn(VanillaContraptionID.dispenser, 4, 2));
        battle.RunUntil(() => battle.Level.EntityExists(VanillaBossID.Get(what)), 300);
    }

    /// <summary>They are hurt, switched off, lifted, or thrown into another lane.</summary>
    [Theory]
    [InlineData(VanillaBossNames.frankenstein, Frankenstein.STATE_JUMP, 8, 0)]
    [InlineData(VanillaBossNames.frankenstein, Frankenstein.STATE_PUNCH, 7, 2)]
    [InlineData(VanillaBossNames.frankenstein, Frankenstein.STATE_SHOCK, 4, 2)]
    [InlineData(VanillaBossNames.nightmareaper, Nightmareaper.STATE_JAB, 4, 2)]
    [InlineData(VanillaBossNames.nightmareaper, Nightmareaper.STATE_SPIN, 1, 2)]
    [InlineData(VanillaBossNames.wither, Wither.STATE_CHARGE, 4, 2)]
    [InlineData(VanillaBossNames.theGiant, TheGiant.STATE_CHASE, 7, 2)]
    [InlineData(VanillaBossNames.theGiant, TheGiant.STATE_ARMS, 6, 2)]
    [InlineData(VanillaBossNames.theGiant, TheGiant.STATE_ROAR, 4, 2)]
    [InlineData(VanillaBossNames.theGiant, TheGiant.STATE_DISASSEMBLY, 4, 2)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_EAT, 4, 2)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_FLAP_WINGS, 5, 2)]
    [InlineData(VanillaBossNames.redDragon, RedDragon.STATE_TAIL_SWIPE, 4, 2)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_SMASH, 4, 2)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_FIVE_SMASHES, 4, 2)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_CRUSHING_LOCK, 4, 2)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_HYPERBEAM, 4, 2)]
    public void Contraptions_suffer_from_it(string name, int state, int column, int lane)
    {
        using var battle = NewBattle("castle");
        var victim = battle.Spawn(VanillaContraptionID.furnace, column, lane);
        var boss = Start(battle, name, state, victim);
        battle.RunUntil(() => Suffers() || boss.State != state);
        battle.RunUntil(Suffers, 60);

        bool Suffers() =>
            victim.IsDead || victim.Health < victim.GetMaxHealth() || victim.IsAIFrozen() || !victim.IsOnGround || victim.GetLane() != lane;
    }

    [Theory]
    [MemberData(nameof(Fates))]
    public void Chosen_fate_is_suffered(string fate)
    {
        // Not every player is offered every fate.
        for (var seed = 1; seed <= 50; seed++)
        {
            using var battle = new Battle(EndlessNight.ID, VanillaAreaID.dream, seed, [new EndlessNight()]);
            battle.Spawn(VanillaContraptionID.lilyPad, 4, 2);
            var contraption = battle.Spawn(VanillaContraptionID.dispenser, 4, 2);
            battle.Spawn(VanillaEnemyID.zombie, 8, 2);
            var boss = battle.Spawn(VanillaBossID.slenderman, 8, 0);
            boss.Health *= 0.7f;
            boss.TakeDamageNoSource(1, new DamageEffectList());
            battle.Run();
            var dialog = battle.UI.Dialogs[0];
            if (!dialog.Options.Contains(fate))
                continue;
            dialog.Choose(Array.IndexOf(dialog.Options, fate));
            battle.RunUntil(() => fates[fate](battle, contraption), 60);
            return;
        }
        Assert.Fail("Nobody was offered it.");
    }

    private static Func<bool> TurnToStone(Battle battle, int leap)
    {
        var eye = battle.Spawn(VanillaContraptionID.stoneEye, 4, 2);
        eye.AddBuff<StoneEyeChargedBuff>();
        var chest = Start(battle, VanillaBossNames.lockedChest, leap);
        battle.RunUntil(() => chest.GetRelativeY() > 500);
        eye.Evoke();
        battle.RunUntil(() => chest.IsOnGround, 60);
        return chest.IsAIFrozen;
    }

    private static Entity Start(Battle battle, string name, int state, Entity? target = null)
    {
        var boss = battle.Spawn(VanillaBossID.Get(name), 8, 2);
        boss.Target = target;
        machines[name].StartState(boss, state);
        return boss;
    }
}
