/*
 * The frame waits until its timeout reaches the flash tick, then detects everything in view once
 * and treats each target by type and variant. Projectiles are removed under either variant, while
 * plants that can be deactivated are short-circuited or petrified. A flag passed by reference
 * through the loop keeps the sounds to one set per flash.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A photograph that switches off, or turns to stone, what it shows.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.dazizCameraFrame)]
public class DazizCameraFrame(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public const int VARIANT_SHORT_CIRCUIT = 0;
    public const int VARIANT_PETRIFY = 1;

    private const int FLASH_TIMEOUT = 30;
    private const int SHORT_CIRCUIT_TIME = 300;
    private const int PETRIFY_TIME = 900;
    private static readonly Color smokeTint = new(0.5f, 0.5f, 0.5f, 1);

    /// <summary>
    /// One detector serves all frames of this behaviour; the frame is handed to it on each call.
    /// </summary>
    private readonly Detector detector = new CameraFlashDetector();

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Testing for equality makes the flash a single event as the timeout counts down; a frame
        // that starts below 30 never flashes.
        if (entity.Timeout == FLASH_TIMEOUT)
            Flash(entity);
    }

    private void Flash(Entity frame)
    {
        // The list is borrowed from a pool and goes back when the method ends, so it must not be
        // kept.
        using var lease = ListPool<Entity>.Rent(out var detected);
        detector.DetectEntities(frame, detected);
        var variant = frame.GetVariant();
        var first = true;
        foreach (var target in detected)
        {
            if (target.Type == EntityTypes.PROJECTILE)
                target.Remove();
            else if (target.Type == EntityTypes.PLANT && target.CanDeactive() && variant == VARIANT_SHORT_CIRCUIT)
                ShortCircuit(frame, target, ref first);
            else if (target.Type == EntityTypes.PLANT && target.CanDeactive() && variant == VARIANT_PETRIFY)
                Petrify(frame, target, ref first);
        }
        frame.TriggerAnimation("Flash");
        frame.PlaySound(VanillaSoundID.shutter);
    }

    private static void ShortCircuit(Entity frame, Entity target, ref bool first)
    {
        target.ShortCircuit(SHORT_CIRCUIT_TIME, new EntitySourceReference(frame));
        // Only the first target makes the sound, so a photograph of many plants does not stack
        // copies of it.
        if (first)
            target.PlaySound(VanillaSoundID.powerOff);
        first = false;
    }

    private static void Petrify(Entity frame, Entity target, ref bool first)
    {
        // A stone eye charges instead of turning to stone. It returns before the flag is cleared,
        // so the next petrified target still plays the sounds.
        if (target.IsEntityOf(VanillaContraptionID.stoneEye))
        {
            ChargeStoneEye(target);
            return;
        }
        target.InflictPetrified(PETRIFY_TIME, new EntitySourceReference(frame));
        target.SpawnWithParams(VanillaEffectID.smokeCluster, target.GetCenter())?.SetTint(smokeTint);
        if (first)
        {
            target.PlaySound(VanillaSoundID.petrified);
            target.PlaySound(VanillaSoundID.giantSpike);
        }
        first = false;
    }

    /// <summary>The second flash is too much for it.</summary>
    private static void ChargeStoneEye(Entity eye)
    {
        // The buff is the only memory between flashes: the first adds it, the second removes it
        // and fires the beam, and a third starts over.
        if (eye.HasBuff<StoneEyeChargedBuff>())
        {
            eye.RemoveBuffs<StoneEyeChargedBuff>();
            StoneEye_Evoke.FireUltimatePetrifyBeam(eye);
        }
        else
        {
            eye.AddBuff<StoneEyeChargedBuff>();
        }
        eye.PlaySound(VanillaSoundID.growBig);
    }
}
