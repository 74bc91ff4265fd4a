using Lumo.Vanilla.GameContent.Bosses;

namespace Lumo.Battles.Tests;

/// <summary>What enemies do with the numbers that the game gives them.</summary>
public partial class EnemyTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Satellite_hangs_about_over_the_lawn_and_leaves(int seed)
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.castle, seed, [new EndlessNight()]);
        var satellite = battle.Spawn(VanillaEnemyID.reverseSatellite, 8, 2);
        battle.RunUntil(() =>
        {
            Assert.True(satellite.Position.X > battle.Level.GetEntityColumnX(0));
            return satellite.Removed;
        });
    }

    /// <summary>Each time it is written, the oldest backup is lost.</summary>
    [Fact]
    public void Achievement_is_written_once()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.halloween, with: [new EndlessNight()]);
        for (var lane = 0; lane < 3; lane++)
            battle.Spawn(VanillaEnemyID.ghost, 7, lane).Die();
        Assert.True(battle.Game.Saves.IsUnlocked(VanillaUnlockID.ghostBuster));
        Assert.Equal(1, battle.Game.Saves.Writes);
    }

    [Fact]
    public void Frozen_flier_falls()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.dream, with: [new EndlessNight()]);
        var ghast = battle.Spawn(VanillaEnemyID.ghast, 7, 0);
        battle.RunUntil(() => ghast.GetRelativeY() > 70);
        ghast.SetProperty(VanillaEntityProps.AI_FROZEN, true);
        battle.RunUntil(() => ghast.IsOnGround, 60);
    }

    [Theory]
    [InlineData(VanillaEnemyNames.ghast, "fire_charge")]
    [InlineData(VanillaEnemyNames.mesmerizer, "compelling_orb")]
    public void Shooter_aims_at_whom_it_sees_far_ahead(string name, string projectile)
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        battle.Spawn(VanillaContraptionID.obsidian, 1, 2);
        var enemy = battle.Spawn(VanillaEnemyID.Get(name), 8, 2);
        battle.RunUntil(() => battle.Level.EntityExists(VanillaProjectileID.Get(projectile)), 330);
        Assert.True(enemy.GetColumn() > 5);
    }

    [Theory]
    [InlineData(VanillaEnemyNames.rollingHayBale)]
    [InlineData(VanillaEnemyNames.rollingWood)]
    [InlineData(VanillaEnemyNames.rollingStone)]
    public void Block_rolls_over_its_lane_and_is_gone(string name)
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var victim = battle.Spawn(VanillaContraptionID.dispenser, 3, 2);
        var (block, broken) = (battle.Spawn(VanillaEnemyID.Get(name), 8, 2), battle.Spawn(VanillaEnemyID.Get(name), 6, 0));
        battle.Run(10);
        broken.Die();
        battle.RunUntil(() => broken.Removed, 40);
        battle.RunUntil(() => block.Removed, 900);
        Assert.True(victim.IsDead);
    }

    [Fact]
    public void Balloon_carries_its_load_along()
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var load = battle.Spawn(VanillaEnemyID.zombie, 8, 2);
        battle.Spawn(VanillaEnemyID.lockedChestBalloon, 8, 2).SetParent(load);
        battle.RunUntil(() => load.GetColumn() < 6, 900);
        Assert.True(load.GetRelativeY() > 40);
    }

    [Theory]
    [InlineData(VanillaEnemyNames.mutantZombie, 150)]
    [InlineData(VanillaEnemyNames.megaMutantZombie, 150)]
    [InlineData(VanillaEnemyNames.popCaptain, 75)]
    public void Giant_falls_slowly(string name, int ticks)
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var giant = battle.Spawn(VanillaEnemyID.Get(name), 8, 2);
        battle.Run();
        giant.Die();
        battle.Run(ticks - 2);
        Assert.False(giant.Removed);
        battle.RunUntil(() => giant.Removed, 4);
    }

    /// <summary>Thrown over half the lawn, or shaken out of the sky.</summary>
    [Theory]
    [InlineData(VanillaEnemyNames.mutantZombie, VanillaEnemyNames.imp)]
    [InlineData(VanillaEnemyNames.anubisand, VanillaEnemyNames.soulsand)]
    public void Who_comes_from_above_lands_whole(string sender, string sent)
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        battle.Spawn(VanillaEnemyID.Get(sender), 8, 2).Health *= 0.4f;
        battle.RunUntil(() => battle.Level.EntityExists(VanillaEnemyID.Get(sent)));
        var flier = battle.Level.FindFirstEntity(VanillaEnemyID.Get(sent))!;
        battle.RunUntil(() => flier.IsOnGround, 60);
        battle.Run();
        Assert.Equal(flier.GetMaxHealth(), flier.Health);
    }

    [Fact]
    public void Talisman_zombie_stands_between_its_hops()
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var zombie = battle.Spawn(VanillaEnemyID.talismanZombie, 8, 2);
        var start = zombie.Position.X;
        battle.RunUntil(() => !zombie.IsOnGround, 60);
        Assert.Equal(start, zombie.Position.X, 2f);
        battle.RunUntil(() => zombie.Position.X < start - 80, 400);
    }

    [Fact]
    public void Daziz_lands_after_her_leap()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.castle, with: [new EndlessNight()]);
        var daziz = battle.Spawn(VanillaBossID.daziz, 8, 2);
        Daziz.StartState(daziz, Daziz.STATE_FRONTFLIP);
        battle.RunUntil(() => !daziz.IsOnGround, 2);
        battle.RunUntil(() => daziz.IsOnGround, 30);
    }

    [Fact]
    public void Bone_wall_holds_up_nobody_who_has_won()
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        battle.Spawn(VanillaEnemyID.boneWall, 0, 2).Position = new Vector3(200, 0, battle.Level.GetEntityLaneZ(2));
        battle.Level.CheckGameOver();
        Assert.False(battle.Logic.IsOver);
        Assert.True(battle.Level.HasNoAliveEnemy());
    }

    [Fact]
    public void Presses_hold_the_crushing_walls()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.dream, with: [new EndlessNight()]);
        var walls = battle.Spawn(VanillaEffectID.crushingWalls, 4, 2);
        battle.RunSeconds(10);
        var progress = CrushingWalls.GetProgress(walls);
        Assert.True(progress > 0.3f);
        for (var i = 0; i < 10; i++)
            battle.Player.Click(MouseButtons.LEFT);
        Assert.Equal(progress - 0.1f, CrushingWalls.GetProgress(walls), 0.001f);
    }
}
