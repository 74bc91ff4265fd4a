/*
 * Keeps a crystal invincible while it heals the friendly entities around it. The countdown base
 * class holds the time in PROP_TIMEOUT, and Update does the healing.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Heals everybody around for five seconds.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.dreamCrystalEvocation)]
public class DreamCrystalEvocationBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const int TIME = 150;
    /// <summary>
    /// Given on every healing update, not spread over the buff: a friend in range for 150 updates
    /// is offered 150 * 20 = 3000.
    /// </summary>
    private const float HEALING = 20;
    private const float RADIUS = 100;

    private readonly Detector healDetector = new SphereDetector(RADIUS) { factionTarget = FactionTarget.Friendly, canDetectInvisible = true };

    public DreamCrystalEvocationBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, TIME) =>
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));

    protected override void Update(Buff buff, int remaining)
    {
        if (buff.GetEntity() is not { } crystal)
            return;
        // The list is rented, so it must not be kept once the lease ends with this method.
        using var lease = ListPool<Entity>.Rent(out var healBuffer);
        healDetector.DetectEntities(crystal, healBuffer);
        foreach (var entity in healBuffer)
            entity.HealEffects(HEALING, crystal);
        base.Update(buff, remaining);
    }
}
