namespace Lumo.Vanilla.GameContent.Bosses;

public partial class SlenderMan
{
    public const int FATE_PANDORAS_BOX = 0;
    public const int FATE_BIOHAZARD = 1;
    public const int FATE_DECREPIFY = 2;
    public const int FATE_INSANITY = 3;
    public const int FATE_COME_TRUE = 4;
    public const int FATE_THE_LURKER = 5;
    public const int FATE_BLACK_SUN = 6;

    public const string CHOOSE_FATE_TITLE = "选择你的命运";
    public const string CHOOSE_FATE_DESCRIPTION = "选吧。";
    public const string FATE_TEXT_PANDORAS_BOX = "潘多拉的魔盒";
    public const string FATE_TEXT_BIOHAZARD = "尸潮";
    public const string FATE_TEXT_DECREPIFY = "衰老";
    public const string FATE_TEXT_INSANITY = "疯狂";
    public const string FATE_TEXT_COME_TRUE = "成真";
    public const string FATE_TEXT_THE_LURKER = "深潜者";
    public const string FATE_TEXT_BLACK_SUN = "黑太阳";

    public static readonly VanillaEntityPropertyMeta<int> PROP_SELECTED_FATE_TIMES = new("SelectedFateTimes");
    public static readonly VanillaEntityPropertyMeta<int> PROP_READY_FATE_TIMES = new("ReadyFateTimes");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_FATE_OPTION_RNG = new("FateOptionRNG");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_EVENT_RNG = new("EventRNG");

    private const int PAUSE_LEVEL = 100;
    private const int MAX_INSANE = 5;
    private const int BLACK_SUN_TIME = 300;

    private static readonly int[] fateOptions =
        [FATE_PANDORAS_BOX, FATE_BIOHAZARD, FATE_DECREPIFY, FATE_INSANITY, FATE_COME_TRUE, FATE_THE_LURKER, FATE_BLACK_SUN];
    private static readonly string[] fateTexts =
    [
        FATE_TEXT_PANDORAS_BOX, FATE_TEXT_BIOHAZARD, FATE_TEXT_DECREPIFY, FATE_TEXT_INSANITY, FATE_TEXT_COME_TRUE, FATE_TEXT_THE_LURKER,
        FATE_TEXT_BLACK_SUN,
    ];

    // A fate for each of so many equal parts of its health.
    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        var boss = result.Entity;
        if (boss.IsDead)
            return;
        var steps = GetMaxFateTimes(boss.Level) + 2;
        var lost = (int)MathF.Floor(steps - boss.Health / (boss.GetMaxHealth() / steps));
        var selected = boss.GetBehaviourField(ID, PROP_SELECTED_FATE_TIMES);
        if (lost <= selected)
            return;
        boss.SetBehaviourField(ID, PROP_SELECTED_FATE_TIMES, lost);
        SetReadyFateTimes(boss, GetReadyFateTimes(boss) + lost - selected);
    }

    public static int GetMaxFateTimes(LevelEngine level) => level.GetSlendermanMaxFateTimes();
    public static string GetFateOptionText(int fate) => Global.Localization.GetText(fateTexts[fate]);

    /// <summary>Stops the game until the player has chosen. Who asks lets it go on.</summary>
    public static void ChooseFate(Entity entity, RandomGenerator? rng, Action<int> onSelected)
    {
        var level = entity.Level;
        level.PauseGame(PAUSE_LEVEL);
        var options = Draw(fateOptions, level.GetSlendermanFateChoiceCount(), rng);
        level.ShowDialog(
            Global.Localization.GetText(CHOOSE_FATE_TITLE),
            Global.Localization.GetText(CHOOSE_FATE_DESCRIPTION),
            [.. options.Select(GetFateOptionText)],
            index => onSelected(options[index]));
    }

    private static void ChooseFate(Entity boss)
    {
        var rng = (RandomGenerator?)boss.GetBehaviourField(ID, PROP_FATE_OPTION_RNG)?.Clone();
        ChooseFate(boss, rng, fate =>
        {
            // Not before: whoever leaves instead of choosing is asked the same again.
            boss.SetBehaviourField(ID, PROP_FATE_OPTION_RNG, rng);
            SetReadyFateTimes(boss, GetReadyFateTimes(boss) - 1);
            DoFate(boss, fate);
            boss.Level.ResumeGameDelayed(PAUSE_LEVEL);
        });
    }

    private static void DoFate(Entity boss, int fate)
    {
        switch (fate)
        {
            case FATE_PANDORAS_BOX: PandorasBox(boss); break;
            case FATE_BIOHAZARD: Biohazard(boss); break;
            case FATE_DECREPIFY: Decrepify(boss); break;
            case FATE_INSANITY: Insanity(boss); break;
            case FATE_COME_TRUE: ComeTrue(boss); break;
            case FATE_THE_LURKER: TheLurker(boss); break;
            case FATE_BLACK_SUN: BlackSun(boss); break;
        }
    }

    /// <summary>Shuffles the contraptions over the lawn.</summary>
    private static void PandorasBox(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.odd);
        if (boss.GetBehaviourField(ID, PROP_EVENT_RNG) is not { } eventRNG)
            return;
        var rng = new RandomGenerator(eventRNG.Next());
        var level = boss.Level;
        var contraptions = level.FindEntities(entity => entity.Type == EntityTypes.PLANT && entity.IsHostile(boss));
        foreach (var contraption in contraptions)
            contraption.ClearTakenGrids();
        foreach (var contraption in contraptions)
        {
            var definition = contraption.GetDefinitionID();
            var grids = level.Content.GetPlacementDefinition(contraption.Definition.GetPlacementID()) is null
                ? []
                : level.GetAllGrids().OfType<LawnGrid>().Where(grid => grid.CanSpawnEntity(definition)).ToArray();
            if (grids.Length > 0)
                contraption.Position = grids.Random(rng).GetEntityPosition();
            // Who finds no place stays where it was, and keeps it.
            contraption.UpdateTakenGrids();
        }
    }

    public static void Biohazard(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.biohazard);
        boss.PlaySound(VanillaSoundID.nightmarePortal);
        var level = boss.Level;
        for (var i = 1; i <= PORTAL_COLUMNS; i++)
        {
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
                SpawnPortal(boss, level.GetEntityGridPosition(level.GetMaxColumnCount() - i, lane), VanillaEnemyID.ironHelmettedZombie);
        }
    }

    private static void Decrepify(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.decrepify);
        boss.Level.AddBuff<NightmareDecrepifyBuff>();
    }

    private static void Insanity(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.confuse);
        var victims = boss.Level.FindEntities(entity => entity.Type == EntityTypes.PLANT && entity.IsHostile(boss) && !entity.IsLoyal());
        foreach (var victim in Draw(victims, MAX_INSANE, boss.GetBehaviourField(ID, PROP_EVENT_RNG)))
            victim.CharmPermanent(boss.GetFaction(), new EntitySourceReference(boss));
    }

    private static void ComeTrue(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.nyaightmareScream);
        foreach (var enemy in boss.Level.FindEntities(
            entity => entity.Type == EntityTypes.ENEMY && entity.IsFriendly(boss) && !entity.IsEntityOf(VanillaEnemyID.ghast)))
        {
            boss.SpawnWithParams(VanillaEnemyID.ghast, enemy.Position)?.AddBuff(VanillaBuffID.Enemy.nightmareComeTrue);
            enemy.Remove();
        }
    }

    /// <summary>Something takes half of what stands on the water.</summary>
    private static void TheLurker(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.splashBig);
        boss.PlaySound(VanillaSoundID.lurker);
        boss.Level.ShakeScreen(50, 0, 30);
        var floating = boss.Level.FindEntities(static entity => entity.Type == EntityTypes.PLANT && entity.IsOnWater());
        foreach (var victim in Draw(floating, (floating.Length + 1) / 2, boss.GetBehaviourField(ID, PROP_EVENT_RNG)))
            victim.Die(boss);
    }

    private static void BlackSun(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.powerOff);
        boss.PlaySound(VanillaSoundID.reverseVampire);
        boss.PlaySound(VanillaSoundID.confuse);
        foreach (var victim in boss.Level.FindEntities(static entity => entity.Type == EntityTypes.PLANT && entity.CanDeactive()))
            victim.ShortCircuit(BLACK_SUN_TIME, new EntitySourceReference(boss));
    }

    private static T[] Draw<T>(T[] items, int count, RandomGenerator? rng) =>
        rng is null ? [.. items.Take(count)] : [.. items.RandomTake(count, rng)];

    public static int GetReadyFateTimes(Entity boss) => boss.GetBehaviourField(ID, PROP_READY_FATE_TIMES);
    public static void SetReadyFateTimes(Entity boss, int value) => boss.SetBehaviourField(ID, PROP_READY_FATE_TIMES, value);
}
