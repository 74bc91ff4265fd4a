/*
 * Counts down from the level's reaper timeout and calls EnrageReapers on the tick that reaches
 * zero. Each Update also hands the model the remaining time and a colour that reddens near the
 * end.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>At its end the reapers lose their patience.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.nightmareaperTimer)]
public class NightmareaperTimer(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaEffectID.nightmareaperTimer;
    public static readonly VanillaEntityPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const float WARNING_TIME = 900;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetTimeout(entity, entity.Level.GetNightmareaperTimeout());
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var timeout = GetTimeout(entity);
        if (timeout > 0)
        {
            // Tested before the decrement, so it fires once, as 1 becomes 0. A timer that starts
            // at zero or below never enrages anyone.
            if (timeout == 1)
                EnrageReapers(entity);
            SetTimeout(entity, --timeout);
        }
        // The float constant keeps the fraction: 900 or more gives white, 450 gives (1, 0.5, 0.5),
        // and 0 gives pure red.
        var calm = Math.Clamp(timeout / WARNING_TIME, 0, 1);
        entity.SetModelProperty("Color", new Color(1, calm, calm, 1));
        entity.SetModelProperty("Timeout", timeout);
    }

    public static void EnrageReapers(Entity entity)
    {
        var level = entity.Level;
        var godMode = level.IsGodMode();
        if (!godMode)
            level.StopMusic();
        foreach (var reaper in level.FindEntities(VanillaBossID.nightmareaper))
        {
            // God mode kills the reapers instead of enraging them, and the music plays on.
            if (godMode)
            {
                reaper.Die();
                continue;
            }
            Nightmareaper.Enrage(reaper);
            reaper.AddBuff<NightmareaperEnragedBuff>();
        }
    }

    public static int GetTimeout(Entity entity) => entity.GetBehaviourField(ID, PROP_TIMEOUT);
    public static void SetTimeout(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_TIMEOUT, value);
}
