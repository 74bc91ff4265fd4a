namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.skywardBeaconNight)]
public class SkywardBeaconNightBuff : BuffDefinition
{
    public SkywardBeaconNightBuff(string nsp, string name) : base(nsp, name) => AddModifier(new NamespaceIDModifier(
        VanillaContraptionProps.FRAGMENT_ID, SetOperator.SetIfNotNull, VanillaFragmentID.skywardBeaconNight, 0));
}
