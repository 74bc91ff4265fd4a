namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

[AutoBuffDefinition(VanillaBuffNames.SeedPack.tutorialDisable)]
public class TutorialDisableBuff : BuffDefinition
{
    public TutorialDisableBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new NamespaceIDModifier(EngineSeedProps.DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.tutorial, 0));
}
