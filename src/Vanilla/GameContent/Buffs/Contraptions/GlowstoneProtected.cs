namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Nobody talks it over in the light.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.glowstoneProtected)]
public class GlowstoneProtected : BuffDefinition
{
    public GlowstoneProtected(string nsp, string name) : base(nsp, name) => AddModifier(new BooleanModifier(VanillaEntityProps.LOYAL, true, 0));
}
