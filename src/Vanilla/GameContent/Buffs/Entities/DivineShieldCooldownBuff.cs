/*
 * Marks its entity for five seconds by its presence; TimerBuffDefinition gets the timer property
 * and the length in ticks.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>No new shield for now.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.divineShieldCooldown)]
public class DivineShieldCooldownBuff(string nsp, string name)
    : TimerBuffDefinition(nsp, name, PROP_TIMER, Ticks.FromSeconds(COOLDOWN_SECONDS))
{
    public const float COOLDOWN_SECONDS = 5;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
}
