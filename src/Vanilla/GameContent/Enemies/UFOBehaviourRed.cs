namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Drops a zombie.</summary>
public class UFOBehaviourRed() : UFOBehaviour(UndeadFlyingObject.VARIANT_RED)
{
    public const int STAY_TIME = 90;
    public const int ACT_TIME = 60;
    public const int RELEASE_ZOMBIE_TIME = 30;

    private const int COLUMNS = 4;
    private const int FLASH_TIME = 30;

    private static readonly NamespaceID[] enemyPool =
        [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ironHelmettedZombie];

    public override bool CanSpawn(LevelEngine level, int faction) => true;

    public override void GetPossibleSpawnGrids(LevelEngine level, int faction, List<LawnGrid> results)
    {
        var columns = level.GetMaxColumnCount();
        if (faction == level.Option.LeftFaction)
            AddColumns(level, 0, COLUMNS, results);
        else
            AddColumns(level, columns - COLUMNS, columns, results);
    }

    public override void UpdateActionState(Entity entity, int state)
    {
        switch (state)
        {
            case STATE_STAY:
                EnterUpdate(entity);
                var stay = GetOrInitStateTimer(entity, STAY_TIME);
                if (!stay.RunToExpired())
                    break;
                SetUFOState(entity, STATE_ACT);
                stay.ResetTime(ACT_TIME);
                break;
            case STATE_ACT:
                EnterUpdate(entity);
                var act = GetOrInitStateTimer(entity, ACT_TIME);
                act.Run();
                if (act.PassedFrameFromMax(RELEASE_ZOMBIE_TIME))
                    ReleaseZombie(entity);
                if (act.Expired)
                    SetUFOState(entity, STATE_LEAVE);
                break;
            case STATE_LEAVE:
                LeaveUpdate(entity);
                break;
        }
    }

    private static void ReleaseZombie(Entity ufo)
    {
        var zombie = ufo.Level.IsIZombie() ? VanillaEnemyID.zombie : enemyPool.Random(ufo.RNG);
        var param = ufo.GetSpawnParams();
        param.OnApply += static enemy =>
        {
            enemy.AddBuff<SummonedByUFOBuff>();
            WhiteFlashBuff.AddToEntity(enemy, FLASH_TIME);
        };
        ufo.Spawn(zombie, ufo.Position, param);
    }
}
