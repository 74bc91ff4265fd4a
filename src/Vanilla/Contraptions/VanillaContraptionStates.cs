/*
 * Gives names to state numbers; the numbers repeat (10000 and 10001 each occur twice), so one
 * means something only together with its contraption.
 */
namespace Lumo.Vanilla.Contraptions;

/// <summary>States of contraptions that others and models know.</summary>
public static class VanillaContraptionStates
{
    public const int IDLE = 0;
    public const int PISTENSER_SEED = 10000;
    public const int TESLA_COIL_ATTACK = 10001;
    public const int TRANSFENSER_SHOOTER = 0;
    public const int TRANSFENSER_TO_AIMER = 10000;
    public const int TRANSFENSER_AIMER = 10001;
    public const int TRANSFENSER_TO_SHOOTER = 10002;
}
