/*
 * Builds the battles that Replays compares, as lazy iterators that advance only while a caller
 * pulls moments from them. PlayStage lets a Gardener play a stage, Fight strikes down whatever a
 * stage sends, and Meet puts one entity into an otherwise scripted night. Each starts from a fixed
 * seed and swaps its battle for a restored copy on the way, so later moments also depend on saving
 * and loading. The yielded level is the live one, to be read before the next moment is pulled.
 */
namespace Lumo.Replays;

/// <summary>Lessons and stages under a careful player, boss fights, and everything that the game has among friends and enemies.</summary>
public static class Trials
{
    private static readonly string[] played =
    [
        VanillaStageNames.tutorial, VanillaStageNames.starshardTutorial, VanillaStageNames.triggerTutorial, VanillaStageNames.prologue,
        VanillaStageNames.halloween3, VanillaStageNames.halloween6, VanillaStageNames.dream5, VanillaStageNames.castle4,
        VanillaStageNames.mausoleum6, VanillaStageNames.ship4, VanillaStageNames.palace5, VanillaStageNames.whackAGhost,
        VanillaStageNames.breakout, VanillaStageNames.bigTroubleAndLittleZombie, VanillaStageNames.ufoBlitz, VanillaStageNames.heavyWeapon,
    ];

    private static readonly string[] fought =
    [
        VanillaStageNames.halloween11, VanillaStageNames.dream11, VanillaStageNames.castle6, VanillaStageNames.castle11,
        VanillaStageNames.mausoleum11, VanillaStageNames.ship11, VanillaStageNames.palace11, VanillaStageNames.frankensteinsRevenge,
        VanillaStageNames.nightmaresRevenge, VanillaStageNames.withersRevenge, VanillaStageNames.theGiantsRevenge,
        VanillaStageNames.redDragonsRevenge, VanillaStageNames.lockedChestsRevenge, VanillaStageNames.puzzleIZombie,
        VanillaStageNames.puzzleUnbreakable,
    ];

    /// <summary>
    /// Each boss gets one trial per area here, so three in all; other entities are met by day only.
    /// </summary>
    private static readonly string[] bossAreas = ["castle", "mausoleum", "ship"];
    private static readonly NamespaceID[] friends = [VanillaContraptionID.furnace, VanillaContraptionID.dispenser, VanillaContraptionID.obsidian];
    private static readonly DamageEffectList blow = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.WHACK);

    /// <summary>
    /// Built anew on each access, but no battle starts until a trial's Play is enumerated. The
    /// names are the keys of the kept lines, so renaming a trial cuts it off from what was kept.
    /// </summary>
    public static IEnumerable<Trial> All =>
    [
        .. played.Select(static name => new Trial($"play {name}", () => PlayStage(VanillaStageID.Get(name)))),
        .. fought.Select(static name => new Trial($"fight {name}", () => Fight(VanillaStageID.Get(name)))),
        .. from entity in FullGame.All<EntityDefinition>()
           where entity.Type != EntityTypes.PICKUP
           from area in entity.Type == EntityTypes.BOSS ? bossAreas : ["day"]
           select new Trial($"meet {entity.GetID()} {area}", () => Meet(entity, VanillaAreaID.Get(area))),
    ];

    private static IEnumerable<(int, LevelEngine)> PlayStage(NamespaceID stage)
    {
        var game = new StageGame(stage, 5);
        var gardener = new Gardener(game);
        for (var tick = 1; tick <= 3000 && !game.IsOver; tick++)
        {
            gardener.Act();
            game.Tick();
            if (tick % 250 == 0)
                yield return (tick, game.Level);
            // 1375 lies between the looks at 1250 and 1500, so the one at 1500 is the first to
            // show the restored game.
            if (tick != 1375)
                continue;
            game = game.SaveAndRestore();
            // The old gardener was made for the game before the save, so the restored one needs
            // its own.
            gardener = new Gardener(game);
        }
    }

    /// <summary>All that comes falls at once, but bosses are worn down slowly, so that they show what they can do.</summary>
    private static IEnumerable<(int, LevelEngine)> Fight(NamespaceID stage)
    {
        var battle = new Battle(stage, Story.GetArea(stage), seed: 3, prepare: static battle => battle.Level.PrepareForBattle());
        battle.Level.SetGodMode(true);
        // The counter moves by 15 to match Run(15), and a moment is labelled with the tick at
        // which its step began: the one called 0 is taken after the first run.
        for (var tick = 0; tick <= 6000 && !battle.Level.IsCleared; tick += 15)
        {
            if (tick % 600 == 0)
                PlantFriends(battle);
            battle.Run(15);
            battle.Game.Enter();
            // A boss loses 0.6% of its full health per step, so about 167 steps, or 2505 ticks,
            // wear it down if nothing else changes its health. Others take their whole maximum at
            // once.
            foreach (var enemy in battle.Level.FindEntities(static entity => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && entity.IsHostileEntity()))
                enemy.TakeDamageNoSource(enemy.GetMaxHealth() * (enemy.Type == EntityTypes.BOSS ? 0.006f : 1), blow);
            if (tick % 450 == 0)
                yield return (tick, battle.Level);
            // Must be a multiple of 15, or the counter skips it and nothing is restored. 3015
            // comes after the planting at 3000 and before the look at 3150.
            if (tick == 3015)
                battle = battle.Restore(battle.Save());
        }
    }

    private static IEnumerable<(int, LevelEngine)> Meet(EntityDefinition definition, NamespaceID area)
    {
        var battle = new Battle(EndlessNight.ID, area, seed: 7, with: [new EndlessNight()]);
        battle.Level.SetGodMode(true);
        PlantFriends(battle);
        // Only a plant gets zombies to deal with, two in each of lanes 0 to 3.
        for (var lane = 0; definition.Type == EntityTypes.PLANT && lane < 4; lane++)
        {
            battle.Spawn(VanillaEnemyID.zombie, 6, lane);
            battle.Spawn(VanillaEnemyID.ironHelmettedZombie, 8, lane);
        }
        var (column, ticks) = definition.Type switch
        {
            EntityTypes.BOSS => (8, 3000),
            EntityTypes.ENEMY => (6, 300),
            EntityTypes.PLANT => (3, 600),
            _ => (3, 300),
        };
        // Keep the ID, not the entity: the restore below replaces the battle, and the entity has
        // to be looked up in the new level.
        var id = battle.Spawn(definition.GetID(), column, 2).ID;
        for (var tick = 1; tick <= ticks; tick++)
        {
            battle.Run();
            battle.Game.Enter();
            if (tick % 100 == 0)
                yield return (tick, battle.Level);
            // Ticks 100, 200 or 1000, for runs of 300, 600 or 3000. The look at that same tick
            // comes first and shows the state before the save; Use comes after, so a plant evokes
            // at 200 in the restored battle.
            if (tick == ticks / 3)
                battle = battle.Restore(battle.Save());
            if (definition.Type == EntityTypes.BOSS && tick % 400 == 0)
                PlantFriends(battle);
            if (battle.Level.FindEntityByID(id) is { } entity)
                Use(entity, tick);
        }
    }

    private static void Use(Entity entity, int tick)
    {
        // Forty blows of 2.5% add up to full health at tick 2400, within the 3000 a boss is given.
        // The plant ticks 200 and 450 fit its 600.
        if (entity.Type == EntityTypes.BOSS && tick % 60 == 0)
            entity.TakeDamageNoSource(entity.GetMaxHealth() * 0.025f, blow);
        else if (entity.Type == EntityTypes.PLANT && tick == 200 && entity.CanEvoke())
            entity.Evoke();
        else if (entity.Type == EntityTypes.PLANT && tick == 450 && entity.CanTrigger())
            entity.Trigger();
    }

    /// <summary>Where none stands any more.</summary>
    private static void PlantFriends(Battle battle)
    {
        var level = battle.Level;
        battle.Game.Enter();
        for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
        {
            for (var i = 0; i < friends.Length; i++)
            {
                // Even lanes get columns 0, 2 and 4, odd lanes 1, 3 and 5, which leaves columns 6
                // and 8 to the enemies and bosses that Meet spawns.
                var column = i * 2 + lane % 2;
                if ((column, lane) != (3, 2) && level.GetGrid(column, lane)?.GetEntities().Any(static entity => entity.Type == EntityTypes.PLANT) != true)
                    battle.Spawn(friends[i], column, lane);
            }
        }
    }
}
