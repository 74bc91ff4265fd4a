/*
 * Gives 90 frames of invincibility behind a shield model, with the time handed to the countdown
 * base class.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.dreamButterflyShield)]
public class DreamButterflyShieldBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const int TIME = 90;

    public DreamButterflyShieldBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, TIME)
    {
        // Uses the same model and key as DreamKeyShieldBuff, so the two shields look alike.
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.dreamKeyShield, VanillaModelID.dreamKeyShield);
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}
