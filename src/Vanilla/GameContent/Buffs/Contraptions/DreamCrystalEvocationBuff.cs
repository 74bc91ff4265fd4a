namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Heals everybody around for five seconds.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.dreamCrystalEvocation)]
public class DreamCrystalEvocationBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const int TIME = 150;
    private const float HEALING = 20;
    private const float RADIUS = 100;

    private readonly Detector healDetector = new SphereDetector(RADIUS) { factionTarget = FactionTarget.Friendly, canDetectInvisible = true };

    public DreamCrystalEvocationBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMEOUT, TIME);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } crystal)
            return;
        using var lease = ListPool<Entity>.Rent(out var healBuffer);
        healDetector.DetectEntities(crystal, healBuffer);
        foreach (var entity in healBuffer)
            entity.HealEffects(HEALING, crystal);
        if (buff.CountDown(PROP_TIMEOUT) <= 0)
            buff.Remove();
    }
}
