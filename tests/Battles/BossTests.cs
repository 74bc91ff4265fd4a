using Lumo.Vanilla.GameContent.Bosses;

namespace Lumo.Battles.Tests;

/// <summary>A boss is beaten by the player and by nobody else, and all that it can do happens.</summary>
public partial class BossTests
{
    private const float DOOR_X = 180;
    private const float BEHIND_LAWN_X = 1110;
    private const float BEHIND_LAWN_Z = 680;

    private static readonly Dictionary<string, EntityStateMachine> machines = new()
    {
        [VanillaBossNames.frankenstein] = new Frankenstein.FrankensteinStateMachine(),
        [VanillaBossNames.nightmareaper] = new Nightmareaper.NightmareaperStateMachine(),
        [VanillaBossNames.daziz] = new Daziz.DazizStateMachine(),
        [VanillaBossNames.wither] = new Wither.WitherStateMachine(),
        [VanillaBossNames.theGiant] = new TheGiant.TheGiantStateMachine(),
        [VanillaBossNames.redDragon] = new RedDragon.RedDragonStateMachine(),
        [VanillaBossNames.lockedChest] = new LockedChest.LockedChestStateMachine(),
    };

    [Theory]
    [InlineData(VanillaBossNames.frankenstein, "halloween")]
    [InlineData(VanillaBossNames.slenderman, "dream")]
    [InlineData(VanillaBossNames.nightmareaper, "dream")]
    [InlineData(VanillaBossNames.daziz, "castle")]
    [InlineData(VanillaBossNames.wither, "castle")]
    [InlineData(VanillaBossNames.theGiant, "mausoleum")]
    [InlineData(VanillaBossNames.redDragon, "ship")]
    [InlineData(VanillaBossNames.lockedChest, "palace")]
    public void Alone_it_loses_no_health_and_stays_at_the_lawn(string name, string area)
    {
        var battle = NewBattle(area);
        var boss = battle.Spawn(VanillaBossID.Get(name), 8, 2);
        for (var second = 0; second < 80; second++)
        {
            battle.RunSeconds(1);
            Assert.Equal(boss.GetMaxHealth(), boss.Health);
            Assert.InRange(boss.Position.X, DOOR_X, BEHIND_LAWN_X);
            Assert.InRange(boss.Position.Z, 0, BEHIND_LAWN_Z);
        }
    }

    [Theory]
    [InlineData(100, 0, true), InlineData(130, 0, false), InlineData(100, 500, false)]
    public void The_reapers_wheel_reaches_who_is_near_and_as_high(float distance, float height, bool isReached)
    {
        var battle = NewBattle("dream");
        var boss = battle.Spawn(VanillaBossID.nightmareaper, 4, 2);
        var target = battle.Spawn(VanillaContraptionID.obsidian, 4, 2);
        target.Position = boss.Position + new Vector3(distance, height, 0);
        Assert.Equal(isReached, Nightmareaper.IsInWheelRange(boss, target));
    }

    [Theory]
    [InlineData(VanillaBossNames.frankenstein, "halloween")]
    [InlineData(VanillaBossNames.nightmareaper, "dream")]
    [InlineData(VanillaBossNames.daziz, "castle")]
    [InlineData(VanillaBossNames.wither, "castle")]
    [InlineData(VanillaBossNames.theGiant, "mausoleum")]
    [InlineData(VanillaBossNames.redDragon, "ship")]
    [InlineData(VanillaBossNames.lockedChest, "palace")]
    public void All_that_it_does_comes_to_an_end(string name, string area)
    {
        var machine = machines[name];
        foreach (var number in Enumerable.Range(0, VanillaBossStates.PRIVATE_NUMBER + 100))
        {
            // The reaper's rage ends with the player.
            if (machine.GetState(number) is not SteppedState || number == Nightmareaper.STATE_ENRAGE && name == VanillaBossNames.nightmareaper)
                continue;
            using var battle = NewBattle(area);
            var boss = battle.Spawn(VanillaBossID.Get(name), 8, 2);
            machine.StartState(boss, number);
            battle.RunUntil(() => boss.State != number || !boss.Exists(), 1200);
        }
    }

    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void Hammer_of_daziz_hits_whom_she_leaps_at(int column)
    {
        var battle = NewBattle("castle");
        var victim = battle.Spawn(VanillaContraptionID.obsidian, column, 2);
        var daziz = battle.Spawn(VanillaBossID.daziz, column + 2, 2);
        daziz.Target = victim;
        Daziz.StartState(daziz, Daziz.STATE_HAMMER);
        battle.RunUntil(() => victim.Health < victim.GetMaxHealth(), 30);
    }

    [Theory]
    [InlineData(VanillaBossNames.daziz, Daziz.STATE_CAMERA)]
    [InlineData(VanillaBossNames.lockedChest, LockedChest.STATE_CAMERA)]
    public void Photographed_contraption_stands_still(string name, int state)
    {
        var battle = NewBattle("castle");
        var contraption = battle.Spawn(VanillaContraptionID.furnace, 5, 2);
        machines[name].StartState(battle.Spawn(VanillaBossID.Get(name), 8, 2), state);
        battle.RunUntil(contraption.IsAIFrozen, 120);
    }

    [Fact]
    public void Locked_chest_lands_where_it_jumps()
    {
        var battle = NewBattle("palace");
        var chest = battle.Spawn(VanillaBossID.lockedChest, 6, 2);
        var target = battle.Level.GetEntityGridPosition(4, 3);
        LockedChest.JumpTo(chest, target, LockedChest.STATE_IDLE);
        battle.RunUntil(() => chest.State != LockedChest.STATE_JUMP, 30);
        battle.Run(8);
        Assert.InRange((chest.Position - target).Magnitude, 0, 10);
    }

    [Fact]
    public void Locked_chest_summons_a_pink_wither()
    {
        var battle = NewBattle("palace");
        var chest = battle.Spawn(VanillaBossID.lockedChest, 8, 2);
        LockedChest.SwitchState(chest, LockedChest.STATE_SUMMON_WITHER);
        battle.RunUntil(() => battle.Level.EntityExists(VanillaBossID.pinkWither), 400);
        battle.RunUntil(() => !battle.Level.EntityExists(VanillaEffectID.witherSummoningBlocks), 30);
    }

    [Fact]
    public void Enraged_reaper_waits_in_the_middle()
    {
        var battle = NewBattle("dream");
        var reaper = battle.Spawn(VanillaBossID.nightmareaper, 8, 2);
        reaper.Velocity = new Vector3(30, 0, 30);
        Nightmareaper.Enrage(reaper);
        battle.Run(60);
        Assert.InRange((reaper.Position - Nightmareaper.CENTER_POSITION).XZ.Magnitude, 0, 5);
    }

    [Theory]
    [InlineData(VanillaBossNames.slenderman, "dream")]
    [InlineData(VanillaBossNames.lockedChest, "palace")]
    public void Whoever_leaves_instead_of_choosing_a_fate_is_asked_again(string name, string area)
    {
        using var left = NewBattle(area);
        var boss = left.Spawn(VanillaBossID.Get(name), 8, 2);
        if (name == VanillaBossNames.lockedChest)
            LockedChest.SetNextJoke(boss, LockedChest.JOKE_CHOOSE_YOUR_FATE);
        left.RunUntil(() =>
        {
            if (boss.Health > boss.GetMaxHealth() / 2)
                boss.TakeDamageNoSource(100, new DamageEffectList());
            return left.UI.Dialogs.Count > 0;
        });

        using var battle = left.Restore(left.Save());
        battle.RunUntil(() => battle.UI.Dialogs.Count > 0);
        Assert.Equal(left.UI.Dialogs[0].Title, battle.UI.Dialogs[0].Title);
        // The chest only plays with them.
        if (name == VanillaBossNames.slenderman)
            Assert.Equal(left.UI.Dialogs[0].Options, battle.UI.Dialogs[0].Options);
    }

    private static Battle NewBattle(string area) => new(EndlessNight.ID, VanillaAreaID.Get(area), with: [new EndlessNight()]);
}
