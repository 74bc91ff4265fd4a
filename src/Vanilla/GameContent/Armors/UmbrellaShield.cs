namespace Lumo.Vanilla.GameContent.Armors;

/// <summary>Carries its bearer down, then shields him.</summary>
[AutoArmorBehaviourDefinition(VanillaArmorBehaviourNames.umbrellaShield)]
public class UmbrellaShield(string nsp, string name) : FallingShield(nsp, name)
{
    public override void PostUpdate(Armor armor)
    {
        base.PostUpdate(armor);
        armor.SetModelProperty("Raised", armor.Owner is { } owner && ParatroopBuff.IsParachuting(owner));
    }
}
