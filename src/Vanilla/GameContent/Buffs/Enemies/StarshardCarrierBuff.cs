/*
 * Pulses a green color offset on an enemy that carries a starshard, and supplies the starshard
 * pickup that CarrierBuff's Drop is to leave behind. When the buff is added, the first glow is set
 * and, if the carrier is vulnerable, every desire pot sends out a lump. PostUpdate then moves the
 * pulse on; its phase is stored in the buff, so each carrier pulses by itself.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Glows green with the starshard it carries, and calls the desire pots.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.starshardCarrier)]
public class StarshardCarrierBuff : CarrierBuff
{
    public const int MAX_TIME = 60;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR_OFFSET = new("ColorOffset");

    private const float MAX_GLOW = 0.8f;

    public StarshardCarrierBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR_OFFSET, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        UpdateGlow(buff);
        if (buff.GetEntity() is { } carrier && carrier.IsVulnerableEntity())
            CallDesirePots(carrier);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        UpdateGlow(buff);
    }

    protected override void Drop(Entity enemy) => enemy.Spawn(VanillaPickupID.starshard, enemy.Position);

    private static void UpdateGlow(Buff buff)
    {
        // Wraps after 59, so the stored phase stays between 0 and 59.
        var time = (buff.GetProperty(PROP_TIME) + 1) % MAX_TIME;
        // One cosine wave in 60 updates, shifted into 0 to 1: time 0 gives 0, 15 gives 0.5 and 30
        // gives 1, which makes the strongest alpha 0.8.
        var glow = (1 - MathF.Cos(time / (float)MAX_TIME * MathF.Tau)) / 2;
        buff.SetProperty(PROP_COLOR_OFFSET, new Color(0, 1, 0, glow * MAX_GLOW));
        buff.SetProperty(PROP_TIME, time);
    }

    private static void CallDesirePots(Entity carrier)
    {
        foreach (var pot in carrier.Level.FindEntities(VanillaContraptionID.desirePot))
        {
            // A pot whose lump fails to spawn makes no sound either.
            if (pot.Spawn(VanillaEffectID.desireLump, carrier.GetCenter()) is not { } lump)
                continue;
            lump.SetParent(pot);
            pot.PlaySound(VanillaSoundID.shadowCast);
        }
    }
}
