namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Tiny zombies, and from the second half on now and then a huge one.</summary>
[AutoStageDefinition(VanillaStageNames.bigTroubleAndLittleZombie)]
public class LittleZombieStage : StageDefinition
{
    public const string REGION_NAME = "little_zombie_stage";
    public const int MAX_BIG_COUNTER = 6;

    [LevelPropertyRegistry(REGION_NAME)]
    public static readonly VanillaLevelPropertyMeta<int> FIELD_BIG_COUNTER = new("BigCounter");

    private const int FIRST_BIG_WAVE = 11;

    public LittleZombieStage(string nsp, string name) : base(nsp, name)
    {
        AddBehaviour(new WaveStageBehaviour(this));
        AddBehaviour(new FinalWaveClearBehaviour(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new StarshardStageBehaviour(this));
        AddBehaviour(new ConveyorStageBehaviour(this));
        AddTrigger(LevelCallbacks.POST_ENTITY_INIT, (param, _) => PostEnemyInit(param.entity), 0, CallbackFilter.Of(EntityTypes.ENEMY));
    }

    public override void OnPostWave(LevelEngine level, int wave)
    {
        base.OnPostWave(level, wave);
        if (wave == FIRST_BIG_WAVE)
            level.PlaySound(VanillaSoundID.growBig);
    }

    private void PostEnemyInit(Entity enemy)
    {
        if (enemy.Level.StageDefinition != this)
            return;
        if (IsBig(enemy.Level))
            enemy.AddBuff<BigTroubleBuff>();
        else
            enemy.AddBuff<LittleZombieBuff>();
    }

    private static bool IsBig(LevelEngine level)
    {
        if (level.CurrentWave < FIRST_BIG_WAVE)
            return false;
        var count = GetBigCounter(level);
        var isBig = count > MAX_BIG_COUNTER;
        SetBigCounter(level, isBig ? count - MAX_BIG_COUNTER : count + 1);
        return isBig;
    }

    public static int GetBigCounter(LevelEngine level) => level.GetProperty(FIELD_BIG_COUNTER);
    public static void SetBigCounter(LevelEngine level, int value) => level.SetProperty(FIELD_BIG_COUNTER, value);
}
