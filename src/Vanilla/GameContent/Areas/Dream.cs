namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>A dream with a pool, which turns into a nightmare with the player's deeds.</summary>
[AutoAreaDefinition(VanillaAreaNames.dream)]
public class Dream : AreaDefinition
{
    public static readonly VanillaLevelPropertyMeta<float> PROP_POOL_WAVE = new("PoolWave");

    private const float WAVE_SPEED = 0.01f;
    private static readonly Color waterColor = new(0, 0.48f, 0.89f);

    public Dream(string nsp, string name) : base(nsp, name)
    {
        SetProperty(VanillaAreaProps.WATER_COLOR, waterColor);
        SetProperty(VanillaAreaProps.WATER_COLOR_CENSORED, waterColor);
    }

    public override void Setup(LevelEngine level)
    {
        base.Setup(level);
        level.Spawn(VanillaEffectID.miner, new Vector3(600, 0, 40), null);
        UpdateNightmare(level);
    }

    public override void PrepareForBattle(LevelEngine level)
    {
        base.PrepareForBattle(level);
        if (level.StageID == VanillaStageID.Get(VanillaStageNames.dream5))
            level.ShowTip(VanillaStrings.ADVICE_LOW_ENEMIES);
    }

    public override void PostLoad(LevelEngine level)
    {
        base.PostLoad(level);
        UpdateNightmare(level);
    }

    public override void PostHugeWaveEvent(LevelEngine level)
    {
        base.PostHugeWaveEvent(level);
        level.AddBuff<TaintedSunBuff>();
        level.PlaySound(VanillaSoundID.reverseVampire);
        level.PlaySound(VanillaSoundID.confuse);
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        level.SetProperty(PROP_POOL_WAVE, (level.GetProperty(PROP_POOL_WAVE) + WAVE_SPEED) % 1);
    }

    public override float GetGroundY(LevelEngine level, float x, float z)
    {
        if (!level.IsWaterAt(x, z))
            return 0;
        return MathF.Sin(((x + z) * 0.01f + level.GetProperty(PROP_POOL_WAVE)) * 4 * MathF.PI) - 1;
    }

    public static bool IsNightmare(LevelEngine level) => level.HasBuff<NightmareLevelBuff>();

    public static void SetToNightmare(LevelEngine level)
    {
        level.SetAreaModelPreset("nightmare");
        if (!IsNightmare(level))
            level.AddBuff<NightmareLevelBuff>();
        ExchangeMusic(level, VanillaMusicID.dreamLevel, VanillaMusicID.nightmareLevel);
    }

    public static void SetToDream(LevelEngine level)
    {
        level.SetAreaModelPreset("default");
        if (IsNightmare(level))
            level.RemoveBuffs<NightmareLevelBuff>();
        ExchangeMusic(level, VanillaMusicID.nightmareLevel, VanillaMusicID.dreamLevel);
    }

    private static void UpdateNightmare(LevelEngine level)
    {
        if (Global.Saves.DreamIsNightmare())
            SetToNightmare(level);
        else
            SetToDream(level);
    }

    private static void ExchangeMusic(LevelEngine level, NamespaceID before, NamespaceID after)
    {
        if (level.GetMusicID() == before)
            level.SetMusicID(after);
        if (level.IsPlayingMusic(before))
            level.SetPlayingMusic(after);
    }
}
