/*
 * Turns the boss into its steel form once its health is down to half. The faint state asks
 * CanTransformPhase, then calls EnterSteelPhase for the lasting change and DoTransformationEffects
 * for the blast and arcs. Attack choice and sounds then follow the stored phase through
 * IsSteelPhase.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Frankenstein
{
    private const float STEEL_HEALTH = 0.5f;
    private const float BLAST_RADIUS = 60;
    private const int ARCS = 8;
    private const float ARC_LENGTH = 100;
    private const float TRANSFORMATION_SHAKE = 20;
    private const int TRANSFORMATION_SHAKE_TIME = 15;

    private static readonly Vector3 awakeOffset = new(-50, 0, 0);
    private static readonly Vector3 goreOffset = new(-50, 80, 0);

    /// <summary>
    /// Exactly half counts: with 5000 maximum health, 2500 passes and 2501 doesn't. Being steel
    /// already rules it out, so waking from a later faint doesn't repeat the change.
    /// </summary>
    public static bool CanTransformPhase(Entity boss) =>
        !boss.Level.FrankensteinNoSteelPhase() && boss.Health <= boss.GetMaxHealth() * STEEL_HEALTH && !IsSteelPhase(boss);

    public static void EnterSteelPhase(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.bloody);
        boss.Spawn(VanillaEffectID.gore, boss.Position + goreOffset);
        boss.Spawn(VanillaEffectID.bloodParticles, boss.Position + goreOffset)?.SetTint(boss.GetBloodColor());
        SetSteelPhase(boss, true);
    }

    public static bool IsSteelPhase(Entity boss) => boss.GetBehaviourField(ID, PROP_STEEL_PHASE);

    /// <summary>
    /// Field, buff and animation flag have to agree, so change the phase through here and not by
    /// writing the field.
    /// </summary>
    public static void SetSteelPhase(Entity boss, bool value)
    {
        boss.SetBehaviourField(ID, PROP_STEEL_PHASE, value);
        if (value)
            boss.AddBuff<FrankensteinSteelBuff>();
        else
            boss.RemoveBuffs<FrankensteinSteelBuff>();
        boss.SetAnimationBool("Steel", value);
    }

    /// <summary>Thunder, and arcs to all sides.</summary>
    public static void DoTransformationEffects(Entity boss)
    {
        var center = boss.Position + awakeOffset;
        boss.Level.Thunder();
        boss.PlaySound(VanillaSoundID.thunder);
        boss.PlaySound(VanillaSoundID.smash);
        boss.Spawn(VanillaEffectID.thunderBolt, center);
        Explosion.Spawn(boss, center, BLAST_RADIUS);
        for (var i = 0; i < ARCS; i++)
        {
            // Eight arcs, 45 degrees apart on the ground plane: i = 0 points along +Z, i = 2 along
            // +X, each ending 100 from the center.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / ARCS);
            SpawnArc(boss, center + Vector3.Up, center + new Vector3(sin, 0, cos) * ARC_LENGTH);
        }

        boss.Level.ShakeScreen(TRANSFORMATION_SHAKE, 0, TRANSFORMATION_SHAKE_TIME);
    }

    private static void SpawnArc(Entity boss, Vector3 start, Vector3 end)
    {
        if (boss.Spawn(VanillaEffectID.electricArc, start) is not { } arc)
            return;
        ElectricArc.Connect(arc, end);
        ElectricArc.UpdateArc(arc);
    }
}
