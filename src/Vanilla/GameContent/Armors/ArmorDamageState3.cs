namespace Lumo.Vanilla.GameContent.Armors;

/// <summary>Shows how battered it is.</summary>
[AutoArmorBehaviourDefinition(VanillaArmorBehaviourNames.damageState3)]
public class ArmorDamageState3(string nsp, string name) : ArmorBehaviourDefinition(nsp, name)
{
    public override void PostUpdate(Armor armor)
    {
        base.PostUpdate(armor);
        armor.SetModelDamagePercent();
    }
}
