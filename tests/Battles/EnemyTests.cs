using Lumo.Vanilla.GameContent.Bosses;

namespace Lumo.Battles.Tests;

/// <summary>What enemies do with the numbers that the game gives them.</summary>
public class EnemyTests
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

    [Fact]
    public void Frozen_flier_falls()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.dream, with: [new EndlessNight()]);
        var ghast = battle.Spawn(VanillaEnemyID.ghast, 7, 0);
        battle.RunUntil(() => ghast.GetRelativeY() > 70);
        ghast.SetProperty(VanillaEntityProps.AI_FROZEN, true);
        battle.RunUntil(() => ghast.IsOnGround, 60);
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
